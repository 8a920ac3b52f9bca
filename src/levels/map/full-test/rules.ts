/** The test over all villages: two questions of each type, from the sea upwards. */
import { type Dice, shuffled } from '@/lib/chance';
import { isRecord } from '@/lib/device/storage';
import type { Entry } from '../bank';
import { clearing, typeKeys } from '../level-data';
import { nextOf } from '../progress';

/** `items` name a village and a question in it: "3/single:5". */
export type FullTest = { items: string[]; answers: (0 | 1)[] };
export type Stage = { v: number; right: number; answered: number; total: number };

const perType = 2;
export const nameOf = ({ v, id }: Entry): string => `${v}/${id}`;
const villageOf = (name: string) => Number.parseInt(name, 10);

/** `villages` are the questions of each village, in their order. */
export function newTest(villages: readonly Entry[][], dice: Dice = Math.random): FullTest {
  const items = villages.flatMap((entries) => {
    const drawn = typeKeys.flatMap((type) =>
      shuffled(
        entries.filter(({ item }) => item.type === type),
        dice,
      ).slice(0, perType),
    );
    return shuffled(drawn, dice).map(nameOf);
  });
  return { items, answers: [] };
}

/** A test as it was kept, if it can go on with these questions. */
export function restored(kept: unknown, isKnown: (name: string) => boolean): FullTest | undefined {
  if (!isRecord(kept)) return undefined;
  const { items, answers } = kept as Partial<FullTest>;
  if (!Array.isArray(items) || !Array.isArray(answers) || answers.length >= items.length) return undefined;
  return items.every((name) => typeof name === 'string' && isKnown(name)) ? { items, answers } : undefined;
}

export const answered = ({ items, answers }: FullTest, right: boolean): FullTest => ({
  items,
  answers: [...answers, right ? 1 : 0],
});

export function stagesOf({ items, answers }: FullTest): Stage[] {
  const stages = new Map<number, Stage>();
  for (const [place, name] of items.entries()) {
    const v = villageOf(name);
    const stage = stages.get(v) ?? { v, right: 0, answered: 0, total: 0 };
    stages.set(v, stage);
    stage.total++;
    if (place >= answers.length) continue;
    stage.answered++;
    stage.right += answers[place]!;
  }
  return [...stages.values()];
}

/** The village that the last answer has finished. */
export const justFinished = (test: FullTest): Stage | undefined => {
  const last = villageOf(test.items[test.answers.length - 1] ?? '');
  const stage = stagesOf(test).find(({ v }) => v === last);
  return stage && stage.answered === stage.total ? stage : undefined;
};

const isPassed = ({ right, total }: Stage) => right >= clearing.accuracy * total;

/** The first village that still has to teach something; nothing as long as all went well. */
export const foundIn = (test: FullTest): number | undefined =>
  stagesOf(test).find((stage) => stage.answered === stage.total && !isPassed(stage))?.v;

/** Where to go on after the test. */
export function resultOf(test: FullTest): number {
  const passed = stagesOf(test).filter(({ answered, total }) => answered === total);
  return foundIn(test) ?? nextOf(passed.at(-1)?.v ?? -1);
}
