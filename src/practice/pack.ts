/**
 * How items travel. Of one sentence there are many, so each file tells once what they have in common, and they point at
 * it: 0 is its Chinese, 1 its pinyin, 2 its meaning.
 */

import { type Parts, partsOf } from '@/questions/explained';
import type { Item, Material } from './item';
import type { Way } from './ways';

type Text = string | 0 | 1 | 2;
type Source = [ref: string, zh: string, pinyin: string, meaning: string, ...words: string[]];
type Kind = [type: string, way: Way, stem: string];
type Rest = Pick<Item, 'grading' | 'why'>;
type Packed = [
  kind: number,
  source: number,
  id: string,
  /** What is said stands in a list of its own. */
  materials: (Text | [Text])[],
  correct: Text | Text[],
  options?: string[] | 0,
  rest?: Rest,
];
export type Pack = { level: number; sources: Source[]; kinds: Kind[]; items: Packed[] };

const keysOf = (way: Way) => (way === 'order' ? '123456789' : 'ABCDEFGHI');

export function packed(items: Item[]): Pack {
  const sources = new Map<string, { place: number; source: Source }>();
  const kinds = new Map<string, { place: number; kind: Kind }>();
  /** The parts of each explanation, which many items share. */
  const explained = new Map<string, Parts>();
  const put = items.map((item): Packed => {
    const { id, type, rm, stem, materials, correct, options, grading, why, sourceRef, words, analysis } =
      item;
    const parts = explained.get(analysis.text) ?? partsOf(analysis.text);
    explained.set(analysis.text, parts);
    const { zh, pinyin, meaning } = parts;
    const own: Source = [sourceRef, zh, pinyin, meaning, ...words];
    const [text, task] = [own.join('|'), type + rm + stem];
    const source = sources.get(text) ?? { place: sources.size, source: own };
    sources.set(text, source);
    const kind = kinds.get(task) ?? { place: kinds.size, kind: [type, rm, stem] };
    kinds.set(task, kind);

    const texts = [zh, pinyin, meaning];
    const pointed = (text: string): Text =>
      text && texts.includes(text) ? (texts.indexOf(text) as 0 | 1 | 2) : text;
    const rest: Rest = { ...(grading && { grading }), ...(why && { why }) };
    const hasRest = !!(grading || why);
    return [
      kind.place,
      source.place,
      id.startsWith(sourceRef) ? `+${id.slice(sourceRef.length)}` : id,
      materials.flatMap((material): (Text | [Text])[] =>
        'say' in material ? [[pointed(material.say)]] : 'text' in material ? [pointed(material.text)] : [],
      ),
      Array.isArray(correct) ? correct.map(pointed) : pointed(String(correct)),
      ...((options || hasRest ? [options?.map(({ content }) => content) ?? 0] : []) as [string[]]),
      ...((hasRest ? [rest] : []) as [Rest]),
    ];
  });
  return {
    level: items[0]?.level ?? 1,
    sources: [...sources.values()].map(({ source }) => source),
    kinds: [...kinds.values()].map(({ kind }) => kind),
    items: put,
  };
}

export const unpacked = ({ level, sources, kinds, items }: Pack): Item[] =>
  items.map(([kind, source, id, materials, correct, options, rest]) => {
    const [type, rm, stem] = kinds[kind]!;
    const [sourceRef, zh, pinyin, meaning, ...words] = sources[source]!;
    const text = (of: Text) => (typeof of === 'string' ? of : [zh, pinyin, meaning][of]!);
    return {
      id: id.startsWith('+') ? sourceRef + id.slice(1) : id,
      type,
      rm,
      stem,
      materials: materials.map(
        (of): Material =>
          Array.isArray(of) ? { kind: 'audio', refId: '', say: text(of[0]) } : { text: text(of) },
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
