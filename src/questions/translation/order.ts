/** What two sentences have in common, word by word in their order. */
import { plainly, wordsIn } from './keywords';
import { isLight, isPlain } from './plain-words';
import { type Language, type Said, wordsOf } from './said';
import { stemOf } from './stems';

/** “Me” is who “I” is. */
const persons: Record<Language, Record<string, string>> = {
  zh: {},
  en: { me: 'i', him: 'he', us: 'we', them: 'they' },
  fr: { j: 'je', m: 'je', me: 'je', moi: 'je', t: 'tu', te: 'tu', toi: 'tu' },
};
const isPerson = /^(?:i|he|we|they|every(?:on|body)|je|tu)$/;

/** The words of a sentence that tell who does what with what. “Tu te lèves” has one person. */
function inOrder(one: Said, keywords: string[]): string[] {
  const { language } = one;
  const words =
    language === 'zh'
      ? // Longer words first: 学校 has 学.
        (plainly(one.text).match(
          new RegExp(
            [...new Set(wordsIn(keywords))]
              .sort((a, b) => b.length - a.length)
              .concat('[^，。！？]')
              .join('|'),
            'gu',
          ),
        ) ?? [])
      : wordsOf(one).map((word) => persons[language][word] ?? stemOf(word, language));
  // Whatever says the same thing counts as one word.
  const things = keywords.map((keyword) => keyword.split('|'));
  return words
    .filter((word) => !isLight(word))
    .map((word) => things.find((thing) => thing.includes(word))?.[0] ?? word)
    .filter((word, i, all) => word !== all[i - 1]);
}

const pairsOf = (words: string[]) => words.map((word, i) => `${words[i - 1] ?? ''} ${word}`);

/** How many words a thing has at most: my little brother. */
const longest = 3;

/** Whether an answer is nearly the model once two things have changed places in it: 医生送给病人 for 病人送给医生. */
export function isTurned(own: Said, right: Said, keywords: string[]): boolean {
  // French and English questions come in many orders.
  if (right.language !== 'zh' && right.text.includes('?')) return false;
  const [answer, model] = [own, right].map((one) => inOrder(one, keywords)) as [string[], string[]];
  const asked = wordsIn(keywords);
  const mayTurn = (word: string) =>
    own.language === 'zh' || !isPlain(word, own.language) || isPerson.test(word) || asked.includes(word);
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
