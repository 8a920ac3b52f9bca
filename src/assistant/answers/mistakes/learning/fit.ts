/** How much each sign tells, so that the right way to mend a sentence is the likeliest one. */
import { diceFor, shuffled } from '@/lib/chance';
import type { Lesson } from './index';

const rounds = 4;
const speed = 0.2;
/**
 * How much an example counts, by what it is: to correct a right sentence is worse than to miss a mistake, and what learners say
 * tells more than what was spoilt for them.
 */
const counts = { spoilt: 1, right: 20, slip: 50 };
export type Origin = keyof typeof counts;
export const origins = Object.keys(counts) as Origin[];
/** How much has to speak for a sign before it counts: few examples prove nothing. */
const doubt = 30;
/** What tells less isn't worth its line. */
const least = 0.1;

/** A sentence, and where each way to mend it begins. */
type Example = { numbers: Int32Array; ways: number[]; count: number };

function examplesIn({ numbers }: Lesson): Example[] {
  const examples: Example[] = [];
  for (let at = 0; at < numbers.length; ) {
    const ways: number[] = [];
    const count = counts[origins[numbers[at++]!]!];
    let left = numbers[at++]!;
    for (; left; left--) {
      ways.push(at);
      at += 5 + numbers[at + 4]!;
    }
    examples.push({ numbers, ways, count });
  }
  return examples;
}

export function fit(lessons: Lesson[]): [sign: string, weight: number][] {
  const all = new Map(['word', 'kind', 'colloquial', 'any'].map((name, i) => [name, i]));
  const examples = lessons.flatMap(examplesIn);
  const namesOf = new Map(lessons.map(({ signs, numbers }) => [numbers, signs]));
  for (const { numbers, ways } of examples)
    for (const way of ways)
      for (let i = way + 5; i < way + 5 + numbers[way + 4]!; i++) {
        const name = namesOf.get(numbers)![numbers[i]!]!;
        let sign = all.get(name);
        if (sign === undefined) all.set(name, (sign = all.size));
        numbers[i] = sign;
      }

  const weights = new Float64Array(all.size);
  weights.set([0.2, 0.2, 0.2, -5]);
  const slopes = new Float64Array(all.size);
  const changed = new Float64Array(all.size).fill(0.01);
  const dice = diceFor('mistakes', 'order');
  for (let round = 1; round <= rounds; round++) {
    const change = (sign: number, slope: number) => {
      const before = Math.sqrt(changed[sign]!);
      changed[sign]! += slope * slope;
      const now = Math.sqrt(changed[sign]!);
      if (sign < 4) {
        weights[sign]! -= ((speed / round) * slope) / now;
        return;
      }
      slopes[sign]! += slope - ((now - before) / speed) * weights[sign]!;
      const sure = Math.max(0, Math.abs(slopes[sign]!) - doubt);
      weights[sign] = (-Math.sign(slopes[sign]!) * sure * speed) / now;
    };
    let missed = 0;
    for (const { numbers, ways, count } of shuffled(examples, dice)) {
      const odds = ways.map((way) => {
        let sum =
          (weights[0]! * numbers[way + 1]! +
            weights[1]! * numbers[way + 2]! +
            weights[2]! * numbers[way + 3]!) /
            100 +
          weights[3]!;
        for (let i = way + 5; i < way + 5 + numbers[way + 4]!; i++) sum += weights[numbers[i]!]!;
        return Math.exp(sum);
      });
      const total = odds.reduce((sum, one) => sum + one, 1);
      const right = odds.reduce((sum, one, i) => sum + (numbers[ways[i]!] ? one : 0), 0);
      missed += Math.log(total / (right || 1));
      ways.forEach((way, i) => {
        const wanted = numbers[way] ? odds[i]! / right : 0;
        const slope = (odds[i]! / total - wanted) * count;
        if (Math.abs(slope) < 1e-4) return;
        change(0, (slope * numbers[way + 1]!) / 1000);
        change(1, (slope * numbers[way + 2]!) / 1000);
        change(2, (slope * numbers[way + 3]!) / 1000);
        change(3, slope);
        for (let k = way + 5; k < way + 5 + numbers[way + 4]!; k++) change(numbers[k]!, slope);
      });
    }
    console.log(`Round ${round}: ${(missed / examples.length).toFixed(3)}`);
  }
  return [...all].flatMap(([name, i]): [string, number][] =>
    i < 4 || Math.abs(weights[i]!) >= least ? [[name, weights[i]!]] : [],
  );
}
