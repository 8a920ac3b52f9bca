/** Puts French and English qualities into Chinese: “very tired” is 很累. */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import type { Foreign } from '../talk';
import { type Found, remember, type Text, wordsOf } from './words';

export type Quality = {
  /**
   * The quality by itself, without its degree. attribute() builds on it what stands before a
   * thing, and comparison() in slots.ts puts it after 比 or 一样.
   */
  zh: string;
  /** How it's said of something: 很, 太…了. */
  told: string;
  /** « Meilleur » is 最好 before a thing. */
  top?: true;
};

/**
 * Each rule is tried on the word, and one that doesn't match gives the word back unchanged, so the
 * list holds repeats and forms that aren't French. The doubling rule matches the empty place at
 * the end and adds the last letter again with an e: “bon” gives “bonne”, “gros” gives “grosse”.
 */
const feminine = (word: string) => [
  word,
  `${word}e`,
  word.replace(/eux$/, 'euse'),
  word.replace(/er$/, 'ere'),
  word.replace(/if$/, 'ive'),
  word.replace(/eur$/, 'euse'),
  word.replace(/(?<=[eo]n|[eo]s|el|il|et)$/, (_, at: number) => `${word[at - 1]}e`),
  word.replace(/c$/, 'che'),
  word.replace(/ux$/, 'uce'),
];
const adjectives = once(() => {
  const all = { fr: new Map<string, string>(), en: new Map<string, string>() };
  const put = (name: string, zh: string, language: Foreign) => {
    // The first line that has a name keeps it, so the order of the list decides between two
    // translations.
    if (!all[language].has(name)) all[language].set(name, zh);
  };
  const lines = readFileSync('src/assistant/answers/translate/qualities.txt', 'utf8').trim().split('\n');
  const words = lines.flatMap((line) => {
    const [zh = '', en = '', fr = ''] = line.split(/ ?\| ?/);
    return [
      ...en.split(', ').map((name) => ({ zh, name: wordsOf(name, 'en').join(' '), language: 'en' as const })),
      ...fr.split(', ').map((name) => ({ zh, name: wordsOf(name, 'fr').join(' '), language: 'fr' as const })),
    ];
  });
  // All listed names go in before any built form, so that a feminine or plural can't take the
  // place of a name that has its own line.
  for (const { zh, name, language } of words) put(name, zh, language);
  for (const { zh, name, language } of words)
    if (language === 'fr')
      for (const form of feminine(name)) for (const end of ['', 's', 'x']) put(form + end, zh, 'fr');
  return all;
});

/**
 * Each pattern is tried, so « trop » gives both 太…了 and 很…. The ^ after 很 marks a degree that was
 * really said: attribute() compares with 很 and the quality, and so keeps “very big house” as 很大的房子
 * while “big house” is 大房子.
 */
const degrees: [RegExp, (how: string) => string][] = [
  [/^(?:too|trop|far too|way too|beaucoup trop) /, (how) => `太${how}了`],
  [/^(?:a bit too|a little too|un peu trop) /, (how) => `有点儿太${how}了`],
  [/^(?:so|tellement|si) /, (how) => `真${how}`],
  [
    /^(?:very|really|quite|pretty|tres|toute?|vraiment|super|hyper|trop|plutot|assez|fort|extremely|incredibly|just|bien) /,
    (how) => `很^${how}`,
  ],
  [/^(?:a bit|a little|un peu|kinda|kind of|slightly) /, (how) => `有点儿${how}`],
  [/^(?:not very|not so|not that|not too|pas tres|pas trop|pas si) /, (how) => `不太${how}`],
  [/^(?:less|moins) /, (how) => `没那么${how}`],
  [/^(?:more|plus) /, (how) => `更${how}`],
  [/^(?:how|a quel point) /, (how) => `多${how}`],
  [/^(?:the most|the|le plus|la plus|les plus) (?=\S+)/, (how) => `最${how}`],
  [/^(?:more and more|de plus en plus) /, (how) => `越来越${how}了`],
];

/**
 * A name of more than three words in the list would not be found by qualities().
 */
const longestName = 3;

/** The qualities that the first words may tell, the longest first. */
export const qualities = (words: string[], text: Text): Found<Quality>[] =>
  remember(text, 'qualities', words, () => {
    const { language } = text;
    const found: Found<Quality>[] = [];
    if (text.people.has(words[0] ?? '')) return found;
    const add = (start: string[], put: (how: string) => string) => {
      for (let end = Math.min(longestName, start.length); end > 0; end--) {
        const name = start.slice(0, end).join(' ');
        // Each length that is listed gives a reading, so a caller can fall back on a shorter name
        // if the words after the long one make no sense.
        const zh = adjectives()[language].get(name);
        if (zh)
          found.push({
            value: { zh, told: zh.endsWith('色') ? `是${zh}的` : put(zh) },
            rest: start.slice(end),
          });
      }
    };
    for (const [pattern, put] of degrees) {
      const start = `${words.join(' ')} `.match(pattern)?.[0];
      // “The” alone matches the pattern for 最, as “the most” may be cut to it. Without this test
      // “the big house” would be the biggest one.
      if (start && !/^(?:the|le|la|les) $/.test(start)) add(words.slice(start.trim().split(' ').length), put);
    }
    // “Cheaper”, « moins cher »
    const more = baseOf(words[0] ?? '', text, 'er');
    // « Meilleur » is 更好 when told of something and 最好 before a thing, so the French reading
    // carries top. English “better” doesn't.
    if (more)
      found.push({
        value: { zh: more, told: `更${more}`, ...(language === 'fr' && { top: true }) },
        rest: words.slice(1),
      });
    // “My youngest son”
    const top = baseOf(words[0] ?? '', text, 'est');
    if (top) found.push({ value: { zh: top, told: `最${top}` }, rest: words.slice(1) });
    // At least two letters must stand before -est, so “the best” isn't read here. It is read by
    // the line for “youngest” once determiners() has taken “the” off.
    const most = words[0] === 'the' && /(?<=..)i?est$/.test(words[1] ?? '') && baseOf(words[1]!, text, 'est');
    if (most) found.push({ value: { zh: most, told: `最${most}` }, rest: words.slice(2) });
    if (/^(?:favou?rite|prefere)e?s?$/.test(words[0] ?? ''))
      found.push({ value: { zh: '最喜欢', told: '' }, rest: words.slice(1) });
    // The plain reading comes after those with a degree, as callers that want one reading take the
    // first that fits.
    add(words, (how) => `很${how}`);
    // “Big and hot” is 又大又热.
    for (const { value: one, rest } of [...found])
      if (/^(?:and|et)$/.test(rest[0] ?? '') && one.told)
        for (const { value: other, rest: after } of qualities(rest.slice(1), text)) {
          // Both must be plain or “very”, and both colours or neither. Three colours can chain,
          // since the told of a pair still begins with 是, but 又大又热 begins with neither 是 nor 很 and
          // takes no third.
          const isColour = one.zh.endsWith('色') && other.zh.endsWith('色');
          const zh = isColour ? `${one.zh}和${other.zh}` : `又${one.zh}又${other.zh}`;
          if (
            /^(?:是|很)/.test(one.told) &&
            /^(?:是|很)/.test(other.told) &&
            one.zh.endsWith('色') === other.zh.endsWith('色')
          )
            found.unshift({ value: { zh, told: isColour ? `是${zh}的` : zh }, rest: after });
        }
    return found;
  });

/** “Bigger” is big. */
export function baseOf(word: string, { language }: Text, ending: 'er' | 'est'): string | undefined {
  // The irregular words come before the test for French, which would otherwise turn « meilleur »
  // away.
  if (ending === 'er' && /^(?:better|meilleure?s?)$/.test(word)) return '好';
  if (ending === 'er' && word === 'worse') return '差';
  if (ending === 'est' && /^(?:best|worst)$/.test(word)) return word === 'best' ? '好' : '差';
  if (language === 'fr') return undefined;
  if (!word.endsWith(ending)) return undefined;
  const stem = word.slice(0, -ending.length);
  const all = adjectives()[language];
  // The stem is tried as it is, with e, with y for i, and without its doubled letter: “larger” is
  // found as large, “happier” as happy, “bigger” as big. A word whose stem isn't listed gives
  // nothing.
  return [stem, `${stem}e`, stem.replace(/i$/, 'y'), stem.replace(/(.)\1$/, '$1')]
    .map((one) => all.get(one))
    .find(Boolean);
}

/**
 * These go straight before a thing; other qualities need 的.
 */
const short = /^[大小新好老高长短热冷贵旧生]$/;
/** 大房子, but 漂亮的房子. */
export function attribute(
  { zh, told: said, top }: Quality,
  thing: string,
  kinds: string,
): string | undefined {
  // « Un beau jardin »
  if (zh === '帅' && !kinds.includes('h'))
    return attribute({ zh: '漂亮', told: said.replace('帅', '漂亮') }, thing, kinds);
  const told = top ? `最${zh}` : said;
  // Before a name of three or more characters the quality is doubled, and a shorter one such as 头发
  // goes on to the rules below: 长头发.
  if (/^[长短]$/.test(zh) && thing.length > 2) return `${zh}${zh}的${thing}`;
  // 黑色 loses its 色 here: 黑头发.
  if (/^(?:头发|眼睛)$/.test(thing) && /^[黑白红蓝绿灰]色$/.test(zh)) return zh[0] + thing;
  // Plain “good” has the told 很好 and doesn't match, so this is for 最好: the best tea is 最好喝的茶.
  // Where a thing is both food and drink, 吃 wins.
  if (/^最?好$/.test(told) && /[fd]/.test(kinds))
    return `${told}${kinds.includes('f') ? '吃' : '喝'}的${thing}`;
  // “My old job”, « un ancien professeur »
  if (/^[旧老]$/.test(zh) && /(?:工作|公司|学校)$/.test(thing)) return `以前的${thing}`;
  if (zh === '旧' && kinds.includes('h')) return undefined;
  // Among kin, age is told by size, and “older” and “oldest” come out alike: 更老 of a son gives
  // 最大的儿子.
  if (/^[最更]/.test(told) && kinds.includes('k'))
    return /年轻|小/.test(zh) ? `最小的${thing}` : /[老大]/.test(zh) ? `最大的${thing}` : undefined;
  if (/^又|和/.test(zh)) return `${zh}的${thing}`;
  if (/^(?:快|慢|早|晚|可能|一样|远|近)$/.test(zh)) return undefined;
  if (zh === '漂亮' && kinds.includes('x')) return `美好的${thing}`;
  if (/^[棒帅酷乖懒胖瘦]$/.test(zh)) return `很${zh}的${thing}`;
  if (/色$/.test(zh) || told === `很${zh}`) return short.test(zh) ? zh + thing : `${zh}的${thing}`;
  // What is left with 更, 太…了 or 有点儿 can't stand before a thing and gives undefined, at which
  // callers drop the reading.
  return /^[很最]/.test(told)
    ? `${told.replace('^', '')}的${thing}`
    : zh === '最喜欢'
      ? `${zh}的${thing}`
      : undefined;
}
