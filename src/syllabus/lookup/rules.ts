/** Finds words and points of grammar by their signs, their pinyin without tones, or what they mean. */
import { hasChinese, plain } from '@/lib/text';

/**
 * As the files of `data/lookup` write it, in one line: number, Chinese, pinyin, meaning, and other words for it. Points of
 * grammar have no pinyin.
 */
export type Entry = { level: string; n: number; zh: string; pinyin: string; meaning: string };

type Indexed = Entry & { signs: string; sound: string; words: string; senses: string[]; said: string[] };

/** Names of grammar points have marks in them: “把”字句. */
const signsOf = (text: string) => text.replace(/\P{Script=Han}/gu, '');

const wordsIn = (text: string) =>
  plain(text)
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();

/** “(to) eat; (a) meal”: each by itself, as people look for them. */
const sensesIn = (text: string) =>
  text.split(/[;,]/).map((sense) => wordsIn(sense.replace(/\(.*?\)/g, '')).replace(/^(?:to|the|an?) /, ''));

/** Lines below a line with their level. */
export function readIndex(source: string): Indexed[] {
  let level = '';
  return source.split('\n').flatMap((line) => {
    const [n, zh, pinyin = '', meaning = '', said] = line.split('|');
    if (!zh) {
      level = line;
      return [];
    }
    // Whatever opens a word of the meaning follows a blank.
    const words = ` ${wordsIn(meaning)} `;
    return {
      level,
      n: Number(n),
      zh,
      pinyin,
      meaning,
      signs: signsOf(zh),
      sound: plain(pinyin).replace(/[^a-z]/g, ''),
      words,
      senses: sensesIn(meaning),
      said: said ? sensesIn(said) : [],
    };
  });
}

/** What stands around the word that somebody needs: “où sont les toilettes ?”, “how do I say cat”. */
const around =
  /^(?:(?:comment )?(?:dit on|dire)|how (?:do|to|can) (?:i |you )?say|(?:ou|where) (?:est|sont|is|are)|je cherche|i need|i want|(?:the|an?|to|le|la|les|l|un|une|des|du|de|d|mon|ma|mes|my)) (?=.)/;

function wordMeant(query: string): string {
  const shorter = query.replace(around, '');
  return shorter === query ? query : wordMeant(shorter);
}

/** How near an entry comes to a query, from 1; 0 when it doesn't. */
function nearness({ signs, sound, words, senses, said }: Indexed, query: string, chinese: boolean): number {
  if (chinese) return signs === query ? 4 : signs.startsWith(query) ? 3 : signs.includes(query) ? 2 : 0;
  const asked = wordsIn(query);
  if (!asked) return 0;
  const meant = wordMeant(asked);
  const spoken = query.replace(/[^a-z]/g, '');
  // Whoever looks for “thanks” or “dogs” means “thank you” and “dog”.
  const one = meant.length > 3 ? meant.replace(/s$/, '') : meant;
  const sense = senses.findIndex((each) => each === meant || each === one);
  if (said.includes(asked) || said.includes(meant) || senses.includes(asked)) return 7;
  if (sense >= 0) return sense ? 5 : 6;
  if (words.startsWith(` ${meant} `) || (spoken && sound === spoken)) return 4;
  if (words.includes(` ${meant} `) || words.startsWith(` ${one} `)) return 3;
  return words.includes(` ${one}`) && meant.length > 2
    ? 2
    : spoken.length > 2 && sound.startsWith(spoken)
      ? 1
      : 0;
}

/** The nearest first, and of equals those that are learned first. */
export function lookUp(index: readonly Indexed[], query: string, most: number): Entry[] {
  const chinese = hasChinese(query);
  const wanted = chinese ? signsOf(query) : plain(query.trim());
  return index
    .map((entry) => ({ entry, near: wanted ? nearness(entry, wanted, chinese) : 0 }))
    .filter(({ near }) => near)
    .sort((a, b) => b.near - a.near)
    .slice(0, most)
    .map(({ entry }) => entry);
}
