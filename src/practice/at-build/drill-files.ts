/** The questions of the unit drills: one file a level, in Chinese and English, with what French speakers get instead. */
import { combined } from '@/lib/combined';
import { grouped } from '@/lib/grouped';
import type { Level } from '@/syllabus/at-build/official';
import { questionsByType } from '@/syllabus/items';
import { diceOf, type LiteQuestionRecord, type Question } from '@/syllabus/items/item';
import type { DrillFile, DrillItem } from '../drills/item';

/** A drill fetches its file afresh at every visit. */
const most = { items: 6000, bytes: 2_000_000 };

/** Instructions that speak of English, or that carry a meaning, differ in French; drills can translate all others. */
const ownStem = /英文|句意思|属于/;

const isSame = (a: unknown, b: unknown) => a === b || JSON.stringify(a) === JSON.stringify(b);

function withFrench(question: Question): DrillItem {
  const [item, french] = [question('zh')!, question('fr')!];
  const own = Object.entries(french).filter(
    ([name, value]) =>
      !isSame(value, item[name as keyof LiteQuestionRecord]) && (name !== 'stem' || ownStem.test(item.stem)),
  );
  return combined(item, { fr: Object.fromEntries(own) });
}

/** Questions that go together share a name: a dictation may be answered in pinyin, which stands in the item beside it. */
const partner = ({ type, sourceRef, id }: LiteQuestionRecord) =>
  type === 'listen_dictation_input' || type === 'write_pinyin_input' ? `${sourceRef} written` : id;

/** What is needed to choose a question, which is worded again if it is taken. */
type Asked = { question: Question; group: string; word: string };

const asked = (question: Question): Asked[] => {
  const item = question('zh');
  return item && question('fr') ? [{ question, group: partner(item), word: item.words[0]! }] : [];
};

/** As many as a file may hold. Words take turns, so that each has its share. */
function chosen(questions: Asked[]): DrillItem[] {
  const turns = new Map<string, number>();
  const inTurn = [...grouped(questions, ({ group }) => [group])]
    .map(([id, group]) => ({ group, chance: diceOf(id)() }))
    .sort((a, b) => a.chance - b.chance)
    .map(({ group }) => {
      const { word } = group[0]!;
      const turn = turns.get(word) ?? 0;
      turns.set(word, turn + 1);
      return { group, turn };
    })
    .sort((a, b) => a.turn - b.turn);
  const taken = new Map<Asked, DrillItem>();
  let bytes = 1000;
  for (const { group } of inTurn) {
    const items = group.map(({ question }) => withFrench(question));
    bytes += Buffer.byteLength(JSON.stringify(items));
    if (bytes > most.bytes || taken.size + group.length > most.items) break;
    for (const [i, one] of group.entries()) taken.set(one, items[i]!);
  }
  return questions.flatMap((one) => taken.get(one) ?? []);
}

export function drillFile(level: Level): DrillFile {
  const items = chosen(Object.values(questionsByType(level)).flat().flatMap(asked));
  const byType: Record<string, number> = {};
  for (const { type } of items) byType[type] = (byType[type] ?? 0) + 1;
  return { items, counts: { total: items.length, byType } };
}
