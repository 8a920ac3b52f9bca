/** What two sentences have in common, word by word in their order. */

const pairsOf = (words: string[]) => words.map((word, i) => `${words[i - 1] ?? ''} ${word}`);

/** How many words a thing has at most: my little brother. */
const longest = 3;

/** Whether an answer is nearly the model once two things have changed places in it: 医生送给病人 for 病人送给医生. */
export function isTurned(answer: string[], model: string[], mayTurn: (word: string) => boolean): boolean {
  const wanted = new Set(pairsOf(model));
  const now = new Set(pairsOf(answer).filter((pair) => wanted.has(pair))).size;
  const known = answer.map((word) => model.includes(word));
  const turns = answer.map(mayTurn);
  /** How many of some pairs, each told by the places of its words, are in the model. */
  const found = (pairs: [before: number, word: number][]) =>
    pairs.filter(
      ([before, word]) => word < answer.length && wanted.has(`${answer[before] ?? ''} ${answer[word]}`),
    ).length;
  for (let a = 0; a < answer.length; a++)
    for (let b = a + 1; b <= a + longest && known[b - 1]; b++) {
      if (!turns.slice(a, b).includes(true)) continue;
      for (let c = b + 1; c < answer.length; c++)
        for (let d = c + 1; d <= Math.min(c + longest, answer.length) && known[d - 1]; d++) {
          if (!turns.slice(c, d).includes(true)) continue;
          const gained =
            found([
              [a - 1, c],
              [d - 1, b],
              [c - 1, a],
              [b - 1, d],
            ]) -
            found([
              [a - 1, a],
              [b - 1, b],
              [c - 1, c],
              [d - 1, d],
            ]);
          const then = now + gained;
          if (then === wanted.size ? gained > 1 : gained > 2 && then >= 0.7 * wanted.size) return true;
        }
    }
  return false;
}

/** How much two lists have in common, in the same order, from each place of one and the other on. */
export function commonFrom(a: string[], b: string[]): number[][] {
  const table = Array.from({ length: a.length + 1 }, () => new Array<number>(b.length + 1).fill(0));
  for (let i = a.length - 1; i >= 0; i--)
    for (let j = b.length - 1; j >= 0; j--)
      table[i]![j] =
        a[i] === b[j] ? table[i + 1]![j + 1]! + 1 : Math.max(table[i + 1]![j]!, table[i]![j + 1]!);
  return table;
}

/** Where an answer has other words than the model, with the same before and after them. */
export function replacements(answer: string[], model: string[]): [is: string[], was: string[]][] {
  const table = commonFrom(answer, model);
  const found: [string[], string[]][] = [];
  let [i, j] = [0, 0];
  while (i < answer.length || j < model.length) {
    const [from, start] = [i, j];
    while ((i < answer.length || j < model.length) && (i === answer.length || answer[i] !== model[j]))
      if (j === model.length || (i < answer.length && table[i + 1]![j]! >= table[i]![j + 1]!)) i++;
      else j++;
    if (i > from && j > start) found.push([answer.slice(from, i), model.slice(start, j)]);
    i++;
    j++;
  }
  return found;
}
