/** The questions of the unit drills: one file a level, in Chinese and English, with what French speakers get instead. */
import { combined } from '@/lib/combined';
import { grouped } from '@/lib/grouped';
import type { Level } from '@/syllabus/at-build/official';
import { questionsByType } from '@/syllabus/items';
import { diceOf, type LiteQuestionRecord } from '@/syllabus/items/item';
import type { DrillFile, DrillItem } from '../drills/item';

/** A drill fetches its file afresh at every visit. */
const most = { items: 6000, bytes: 2_000_000 };

/** Instructions that speak of English, or that carry a meaning, differ in French; drills can translate all others. */
const ownStem = /英文|句意思|属于/;

type Pair = { item: LiteQuestionRecord; french: LiteQuestionRecord };

const isSame = (a: unknown, b: unknown) => a === b || JSON.stringify(a) === JSON.stringify(b);

function withFrench({ item, french }: Pair): DrillItem {
  const own = Object.entries(french).filter(
    ([name, value]) =>
      !isSame(value, item[name as keyof LiteQuestionRecord]) && (name !== 'stem' || ownStem.test(item.stem)),
  );
  return combined(item, { fr: Object.fromEntries(own) });
}

/** Groups of items that go together: a dictation may be answered in pinyin, which stands in the item beside it. */
const partner = ({ type, sourceRef, id }: LiteQuestionRecord) =>
  type === 'listen_dictation_input' || type === 'write_pinyin_input' ? `${sourceRef} written` : id;

/** As many as a file may hold. Words take turns, so that each has its share. */
function chosen(pairs: Pair[]): DrillItem[] {
  const groups = grouped(pairs, ({ item }) => [partner(item)]);
  const turns = new Map<string, number>();
  const inTurn = [...groups]
    .map(([id, group]) => ({ group, chance: diceOf(id)() }))
    .sort((a, b) => a.chance - b.chance)
    .map(({ group }) => {
      const word = group[0]!.item.words[0]!;
      const turn = turns.get(word) ?? 0;
      turns.set(word, turn + 1);
      return { group, turn };
    })
    .sort((a, b) => a.turn - b.turn);
  const taken = new Map<Pair, DrillItem>();
  let bytes = 1000;
  for (const { group } of inTurn) {
    const items = group.map(withFrench);
    bytes += Buffer.byteLength(JSON.stringify(items));
    if (bytes > most.bytes || taken.size + group.length > most.items) break;
    for (const [i, pair] of group.entries()) taken.set(pair, items[i]!);
  }
  return pairs.flatMap((pair) => taken.get(pair) ?? []);
}

export function drillFile(level: Level): DrillFile {
  const items = chosen(
    Object.values(questionsByType(level))
      .flat()
      .flatMap((question) => {
        const [item, french] = [question('zh'), question('fr')];
        return item && french ? { item, french } : [];
      }),
  );
  const byType: Record<string, number> = {};
  for (const { type } of items) byType[type] = (byType[type] ?? 0) + 1;
  return { items, counts: { total: items.length, byType } };
}
