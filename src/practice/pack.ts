/**
 * How items travel. Of one sentence there are many, so each file tells once what they have in common, and they point at
 * it: 0 is its Chinese, 1 its pinyin, 2 its meaning.
 */

import { type Parts, partsOf } from '@/questions/explained';
import type { Item, Material } from './item';
import type { Way } from './ways';

/**
 * A string is the text itself. A number points at a part of the item's source.
 */
type Text = string | 0 | 1 | 2;
/**
 * The first four places are fixed and the words take up the rest, so a new field can't simply be
 * put at the end.
 */
type Source = [ref: string, zh: string, pinyin: string, meaning: string, ...words: string[]];
type Kind = [type: string, way: Way, stem: string];
type Rest = Pick<Item, 'grading' | 'why'>;
/**
 * The last two places are left off when empty. Options of 0 hold the place when there is a rest
 * but no options.
 */
type Packed = [
  kind: number,
  source: number,
  id: string,
  /** What is said stands in a list of its own, with its recording. */
  materials: (Text | [Text, recording?: string])[],
  correct: Text | Text[],
  options?: string[] | 0,
  rest?: Rest,
];
/**
 * Items refer to sources and kinds by index, so reordering or removing an entry of either list
 * would break them.
 */
export type Pack = { level: number; sources: Source[]; kinds: Kind[]; items: Packed[] };

/**
 * Options carry no key in the pack. It is given back by position: the third is 3 in an 'order'
 * item and C elsewhere. There are nine keys of each sort.
 */
const keysOf = (way: Way) => (way === 'order' ? '123456789' : 'ABCDEFGHI');

/** A pack that grows item by item. */
export function createPack(level: number): { pack: Pack; add(item: Item): void } {
  // The object that is returned is the one that add keeps filling, not a snapshot.
  const pack: Pack = { level, sources: [], kinds: [], items: [] };
  const kinds = new Map<string, number>();
  /** The last explanation of each source, which many items share. */
  const explained = new Map<string, Parts & { text: string; place: number }>();

  function placeOfKind({ type, rm, stem }: Item): number {
    const key = type + rm + stem;
    // push returns the new length, so one less is the index of the new entry.
    const place = kinds.get(key) ?? pack.kinds.push([type, rm, stem]) - 1;
    kinds.set(key, place);
    return place;
  }

  // Items with the same source, words and text share one entry. Only the latest text is
  // remembered: texts A, A, B, A get places 0, 0, 1, 2.
  function explain({ sourceRef, words, analysis: { text } }: Item) {
    const key = `${sourceRef} ${words}`;
    const known = explained.get(key);
    if (known?.text === text) return known;
    const parts = partsOf(text);
    const place = pack.sources.push([sourceRef, parts.zh, parts.pinyin, parts.meaning, ...words]) - 1;
    const own = { text, place, ...parts };
    explained.set(key, own);
    return own;
  }

  function add(item: Item): void {
    const { id, materials, correct, options, grading, why, sourceRef } = item;
    const { zh, pinyin, meaning, place } = explain(item);
    const texts = [zh, pinyin, meaning];
    // An empty text stays as it is and points nowhere. When two parts are alike, the lower number
    // wins.
    const pointed = (text: string): Text =>
      text && texts.includes(text) ? (texts.indexOf(text) as 0 | 1 | 2) : text;
    const rest: Rest = { ...(grading && { grading }), ...(why && { why }) };
    const hasRest = !!(grading || why);
    // The places must follow the order of Packed. An id that begins with its source reference is
    // cut short: 's1-3' of 's1' becomes '+-3'.
    pack.items.push([
      placeOfKind(item),
      place,
      id.startsWith(sourceRef) ? `+${id.slice(sourceRef.length)}` : id,
      materials.flatMap((material): Packed[3] => {
        if ('text' in material) return [pointed(material.text)];
        if (!('say' in material)) return [];
        // Even without a recording, what is said is wrapped in a list, since that shape alone
        // tells it from plain text when unpacked.
        return [material.refId ? [pointed(material.say), material.refId] : [pointed(material.say)]];
      }),
      Array.isArray(correct) ? correct.map(pointed) : pointed(String(correct)),
      ...((options || hasRest ? [options?.map(({ content }) => content) ?? 0] : []) as [string[]]),
      ...((hasRest ? [rest] : []) as [Rest]),
    ]);
  }
  return { pack, add };
}

/**
 * Turns the pack back into full items. The level is told once for the pack, so all its items come
 * back with that one.
 */
export const unpacked = ({ level, sources, kinds, items }: Pack): Item[] =>
  items.map(([kind, source, id, materials, correct, options, rest]) => {
    const [type, rm, stem] = kinds[kind]!;
    const [sourceRef, zh, pinyin, meaning, ...words] = sources[source]!;
    // The type is tested rather than the truth of the value, because 0 is a valid pointer, to the
    // Chinese.
    const text = (of: Text) => (typeof of === 'string' ? of : [zh, pinyin, meaning][of]!);
    // The explanation is put together again from its parts as 'zh (pinyin) meaning', or as the
    // meaning alone when there is no Chinese.
    return {
      id: id.startsWith('+') ? sourceRef + id.slice(1) : id,
      type,
      rm,
      stem,
      materials: materials.map(
        (of): Material =>
          Array.isArray(of) ? { kind: 'audio', refId: of[1] ?? '', say: text(of[0]) } : { text: text(of) },
      ),
      ...(options && {
        options: options.map((content, i) => ({ key: keysOf(rm)[i]!, content })),
      }),
      correct: Array.isArray(correct) ? correct.map(text) : text(correct),
      analysis: { text: zh ? `${zh} (${pinyin}) ${meaning}` : meaning },
      sourceRef,
      level,
      words,
      ...rest,
    };
  });
