/** The questions of the unit drills: one file a level, in Chinese and English, with what French speakers get instead. */
import { diceFor } from '@/lib/chance';
import { combined } from '@/lib/combined';
import { grouped } from '@/lib/grouped';
import { type Level, rank } from '@/syllabus/base/official';
import { ofGroups, ofOne, poolOf, questionsAbout } from '@/syllabus/items';
import type { EngineCode, LiteQuestionRecord, Question } from '@/syllabus/items/item';
import type { Pool } from '@/syllabus/items/pool';
import type { DrillFile, DrillItem } from '../drills/item';
import { madeOf } from './parts';

/** A drill fetches its file afresh at every visit. */
const most = { items: 6000, bytes: 2_000_000 };

/** Instructions that speak of English, or that carry a meaning, differ in French; drills can translate all others. */
const ownStem = /英文|句意思|属于/;

const isSame = (a: unknown, b: unknown) =>
  a === b || (typeof a === 'object' && JSON.stringify(a) === JSON.stringify(b));

function withFrench(question: Question): DrillItem | undefined {
  const [item, french] = [question('zh'), question('fr')];
  if (!item || !french) return;
  const own = Object.entries(french).filter(
    ([name, value]) =>
      !isSame(value, item[name as keyof LiteQuestionRecord]) && (name !== 'stem' || ownStem.test(item.stem)),
  );
  return combined(item, { fr: Object.fromEntries(own) });
}

/** Questions that go together share a name: a dictation may be answered in pinyin, which stands in the item beside it. */
const partner = ({ type, sourceRef, id }: LiteQuestionRecord) =>
  type === 'listen_dictation_input' || type === 'write_pinyin_input' ? `${sourceRef} written` : id;

/** A question as it stands in the file, with what is needed to choose it. */
type Asked = { type: EngineCode; group: string; word: string; text: Buffer };

const askedAbout = (words: Pool, types: EngineCode[]): Asked[] =>
  types.flatMap((type) =>
    questionsAbout(words, type).flatMap((question) => {
      const item = withFrench(question);
      return item
        ? { type, group: partner(item), word: item.words[0]!, text: Buffer.from(JSON.stringify(item)) }
        : [];
    }),
  );

/** So many words at a time. */
const together = 50;

function questionsFor(level: Level): Asked[] {
  const pool = poolOf(level);
  const parts = Array.from({ length: Math.ceil(pool.words.length / together) }, (_, i) => {
    const words = pool.part(pool.words.slice(i * together, (i + 1) * together));
    return madeOf(words, import.meta.url, `drills-${rank(level)}-${i}`, () => askedAbout(words, ofOne));
  });
  const byType = grouped(parts.flat(), ({ type }) => [type]);
  return [...ofOne.flatMap((type) => byType.get(type) ?? []), ...askedAbout(pool, [ofGroups])];
}

/** As many as a file may hold. Words take turns, so that each has its share. */
function chosen(questions: Asked[]): Asked[] {
  const turns = new Map<string, number>();
  const inTurn = [...grouped(questions, ({ group }) => [group])]
    .map(([id, group]) => ({ group, chance: diceFor('turns in a drill', id)() }))
    .sort((a, b) => a.chance - b.chance)
    .map(({ group }) => {
      const { word } = group[0]!;
      const turn = turns.get(word) ?? 0;
      turns.set(word, turn + 1);
      return { group, turn };
    })
    .sort((a, b) => a.turn - b.turn);
  const taken = new Set<Asked>();
  let bytes = 1000;
  for (const { group } of inTurn) {
    // Each with a comma or a bracket behind it, and the bracket before all.
    bytes += group.reduce((sum, { text }) => sum + text.length + 1, 1);
    if (bytes > most.bytes || taken.size + group.length > most.items) break;
    for (const one of group) taken.add(one);
  }
  return questions.filter((one) => taken.has(one));
}

/** A `DrillFile`, as text. */
export function drillFile(level: Level): string {
  const items = chosen(questionsFor(level));
  const byType: Record<string, number> = {};
  for (const { type } of items) byType[type] = (byType[type] ?? 0) + 1;
  const counts: DrillFile['counts'] = { total: items.length, byType };
  return `{"items":[${items.map(({ text }) => text)}],"counts":${JSON.stringify(counts)}}`;
}
