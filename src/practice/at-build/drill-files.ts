/** The questions of the unit drills: one file a level, in Chinese and English, with what French speakers get instead. */
import { type Level, levels, rank } from '@/syllabus/at-build/official';
import { questionsOf } from '@/syllabus/items';
import { diceOf, type LiteQuestionRecord } from '@/syllabus/items/item';
import type { DrillFile, DrillItem } from '../drills/item';

/** A drill fetches its file afresh at every visit. */
const most = { items: 6000, bytes: 2_000_000 };

/** Instructions that speak of English, or that carry a meaning, differ in French; drills can translate all others. */
const ownStem = /英文|句意思|属于/;

function withFrench(item: LiteQuestionRecord, french: LiteQuestionRecord): DrillItem {
  const own = Object.entries(french).filter(
    ([name, value]) =>
      JSON.stringify(value) !== JSON.stringify(item[name as keyof LiteQuestionRecord]) &&
      (name !== 'stem' || ownStem.test(item.stem)),
  );
  return { ...item, fr: Object.fromEntries(own) };
}

/** Groups of items that go together: a dictation may be answered in pinyin, which stands in the item beside it. */
const partner = ({ type, sourceRef, id }: LiteQuestionRecord) =>
  type === 'listen_dictation_input' || type === 'write_pinyin_input' ? `${sourceRef} written` : id;

/** As many as a file may hold. Words take turns, so that each has its share. */
function chosen(items: DrillItem[]): DrillItem[] {
  const groups = new Map<string, DrillItem[]>();
  for (const item of items) groups.set(partner(item), [...(groups.get(partner(item)) ?? []), item]);
  const turns = new Map<string, number>();
  const inTurn = [...groups]
    .map(([id, group]) => ({ group, chance: diceOf(id)() }))
    .sort((a, b) => a.chance - b.chance)
    .map(({ group }) => {
      const word = group[0]!.words[0]!;
      const turn = turns.get(word) ?? 0;
      turns.set(word, turn + 1);
      return { group, turn };
    })
    .sort((a, b) => a.turn - b.turn);
  const taken = new Set<DrillItem>();
  let bytes = 1000;
  for (const { group } of inTurn) {
    bytes += Buffer.byteLength(JSON.stringify(group));
    if (bytes > most.bytes || taken.size + group.length > most.items) break;
    for (const item of group) taken.add(item);
  }
  return items.filter((item) => taken.has(item));
}

function fileOf(level: Level): DrillFile {
  const french = new Map(questionsOf(level, 'fr').map((item) => [item.id, item]));
  const items = chosen(
    questionsOf(level, 'zh').flatMap((item) => {
      const own = french.get(item.id);
      return own ? withFrench(item, own) : [];
    }),
  );
  const byType: Record<string, number> = {};
  for (const { type } of items) byType[type] = (byType[type] ?? 0) + 1;
  return { items, counts: { total: items.length, byType } };
}

/** By the number in the name of the file. Levels without words have none. */
export function drillFiles(): Record<string, DrillFile> {
  const files = levels
    .filter((level) => rank(level) >= 3)
    .map((level) => [String(rank(level)), fileOf(level)] as const);
  return Object.fromEntries(files.filter(([, { items }]) => items.length));
}
