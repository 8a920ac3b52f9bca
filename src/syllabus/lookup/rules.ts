/** Finds words and points of grammar by their signs, their pinyin without tones, or what they mean. */
import { hasChinese, plain } from '@/lib/text';

/** As the files of `data/lookup` write it, in one line: number, Chinese, pinyin, meaning. Points of grammar have no pinyin. */
export type Entry = { level: string; n: number; zh: string; pinyin: string; meaning: string };

type Indexed = Entry & { signs: string; sound: string; words: string };

/** Names of grammar points have marks in them: “把”字句. */
const signsOf = (text: string) => text.replace(/\P{Script=Han}/gu, '');

/** Lines below a line with their level. */
export function readIndex(source: string): Indexed[] {
  let level = '';
  return source.split('\n').flatMap((line) => {
    const [n, zh, pinyin = '', meaning = ''] = line.split('|');
    if (!zh) {
      level = line;
      return [];
    }
    // Whatever opens a word of the meaning follows a blank.
    const words = ` ${plain(meaning).replace(/[^\p{L}\p{N}]+/gu, ' ')} `;
    return {
      level,
      n: Number(n),
      zh,
      pinyin,
      meaning,
      signs: signsOf(zh),
      sound: plain(pinyin).replace(/[^a-z]/g, ''),
      words,
    };
  });
}

/** How near an entry comes to a query, from 1; 0 when it doesn't. */
function nearness({ signs, sound, words }: Indexed, query: string, chinese: boolean): number {
  if (chinese) return signs === query ? 4 : signs.startsWith(query) ? 3 : signs.includes(query) ? 2 : 0;
  const meant = query.replace(/[^\p{L}\p{N}]+/gu, ' ').trim();
  if (!meant) return 0;
  const spoken = query.replace(/[^a-z]/g, '');
  if (words.startsWith(` ${meant} `) || (spoken && sound === spoken)) return 4;
  // Whoever looks for “thanks” or “dogs” means “thank you” and “dog”.
  const one = meant.length > 3 ? meant.replace(/s$/, '') : meant;
  if (words.includes(` ${meant} `) || words.startsWith(` ${one} `)) return 3;
  return words.includes(` ${meant}`) && meant.length > 2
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
