/** What a question is about, in whatever words it is put. */
import { once } from '@/lib/once';
import { hasChinese, plain } from '@/lib/text';
import { findForeign } from '../reading/dictionary';
import { aspects, notions, small } from './notions';

export type Understood = {
  /** Names of notions. */
  about: Set<string>;
  /** What somebody told beside the question: “I have a fever and I'm in Wuhan. Where should I go?” */
  situation: Set<string>;
  /** Words of the question that stand for no notion, and aren't small ones. */
  rest: string[];
};

/** Words alone, parted by one blank; « où » would be “ou” without its accent. */
const wordsOf = (text: string) =>
  ` ${plain(text.replace(/\boù(?!\p{L})/giu, 'where').replace(/AI老师/g, '老师'))
    .replace(/[^\p{L}\d]+/gu, ' ')
    // What works is seldom at work: “How do schools work?”
    .replace(
      /((?:do|does|did|will|doesn t|don t|how) .{1,40}?)(?<! (?:find|get|to|for|a|my|i|we|you|they|people)) works?(?! (?:permit|visa))\b/,
      '$1',
    )
    .trim()} `;

const ending = '(?:e?e?s?|x|ed|d|ing|er|ez)';

/** A word of the list as a pattern. */
function patternOf(word: string): string {
  if (hasChinese(word)) return word;
  const open = word
    .replace(/(?<=[a-z\d])\*/g, '[a-z]*')
    .replace(/_\*/g, '_')
    .replaceAll('_', ' ');
  return `(?<= )${open}${/[a-z]{4}$/.test(open) ? ending : ''}(?= )`;
}

const patterns = once(() =>
  notions
    .trim()
    .split('\n')
    .map((line) => {
      const [name = '', words = ''] = line.split(': ');
      return { name, pattern: new RegExp(words.split(' ').filter(Boolean).map(patternOf).join('|'), 'gu') };
    }),
);

/** The beginnings of the words that notions have, for those that are misspelt. */
const spellings = once(() => {
  const known = new Set([...small].filter((word) => word.length > 4));
  for (const [word] of notions.matchAll(/(?<![a-z_(|?])[a-z]{5,}(?=[ *\n])/g)) known.add(word);
  return [...known];
});

/** Whether one letter too many, too few or wrong, or two that changed places, part two words. */
function isNear(a: string, b: string): boolean {
  if (Math.abs(a.length - b.length) > 1) return false;
  let start = 0;
  while (start < a.length && a[start] === b[start]) start++;
  const [restA, restB] = [a.slice(start), b.slice(start)];
  return (
    restA.slice(1) === restB ||
    restA === restB.slice(1) ||
    restA.slice(1) === restB.slice(1) ||
    (restA[0] === restB[1] && restA[1] === restB[0] && restA.slice(2) === restB.slice(2))
  );
}

const isWord = (word: string) => findForeign(word, 'fr').length > 0 || findForeign(word, 'en').length > 0;

const mended = (word: string): string | undefined => {
  if (word.length < 5 || hasChinese(word) || isWord(word)) return undefined;
  return spellings().find(
    (known) => known[0] === word[0] && (isNear(word, known) || isNear(word.replace(/s$/, ''), known)),
  );
};

type Read = Omit<Understood, 'situation'>;

function read(said: string): Read {
  const about = new Set<string>();
  let rest = said;
  for (const { name, pattern } of patterns())
    for (const [found] of said.matchAll(pattern)) {
      about.add(name);
      rest = rest.replace(found, found.replace(/\S/g, ' '));
    }
  const words = rest.match(/\p{Script=Latin}{2,}/gu) ?? [];
  return { about, rest: words.filter((word) => !small.has(word)) };
}

/** The notions of a text that is known to be well written. */
export const notionsIn = (text: string): Set<string> => read(wordsOf(text)).about;

function readMended(text: string): Read {
  const said = wordsOf(text);
  const first = read(said);
  const misspelt = first.rest.flatMap((word) => {
    const meant = mended(word);
    return meant ? [[word, meant] as const] : [];
  });
  if (!misspelt.length) return first;
  return read(misspelt.reduce((all, [word, meant]) => all.replace(` ${word} `, ` ${meant} `), said));
}

/** Names within a sentence: of somebody, a school, the town where one lives. They change no answer. */
const namesIn = (message: string): Set<string> =>
  new Set(message.match(/(?<=[\p{Ll},] )\p{Lu}\p{Ll}+/gu)?.map(plain));

const asks =
  /[?？]|^\W*(?:how|what|which|where|when|why|who|can|could|do|does|is|are|should|will|comment|quel|quand|combien|pourquoi|est-ce|c['’]est quoi|peut-on|faut-il)/i;

/** Nobody needs more to ask something. */
const longest = 600;

export function understand(message: string): Understood {
  const sentences = message
    .slice(0, longest)
    .split(/(?<=[.!?。！？;])\s+|\n+/)
    .filter((sentence) => /\p{L}/u.test(sentence));
  const questions = sentences.filter((sentence) => asks.test(sentence));
  const asked = readMended((questions.length ? questions : sentences).join(' '));
  const told = questions.length
    ? readMended(sentences.filter((one) => !questions.includes(one)).join(' '))
    : asked;
  const names = namesIn(message);
  return {
    about: asked.about,
    rest: asked.rest.filter((word) => !names.has(word)),
    situation: new Set([...told.about].filter((notion) => !asked.about.has(notion))),
  };
}

/** An answer without these doesn't answer. */
const asked = new Set(['when', 'duration', 'price', 'why']);

/** Whoever names these means them, whatever else is said. */
const strong = new Set([
  'supplier',
  'scholarship',
  'visa',
  'lost',
  'allergy',
  'mistakes',
  'password',
  'delete',
  'lucky',
]);

/** How much a notion says about what is asked. */
export const weightOf = (notion: string): number =>
  asked.has(notion) ? 0.6 : aspects.has(notion) ? 0.5 : strong.has(notion) ? 1.2 : 1;
