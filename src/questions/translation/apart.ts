/** Words of which none can stand for another: who reads 昨天 and writes “tomorrow” has said something else. */
import type { Language, Said } from './said';
import { unaccented } from './unaccented';
import { wordsApart } from './words-apart';

type Member = Record<Language, RegExp>;
type Apart = { isFirm: boolean; members: Member[] };

/** Texts come without accents, and `\p{L}` takes a phone long to prepare. */
const letter = '[a-z]';

/** 大 says how something is in 很大 and 大了, not in 大家. */
const after = '(?=[了的！，。？、一些吗呢吧水]|点儿?|$)';
const described = (sign: string) => `(?:[很太真更最得么又还好]|非常|特别|有点儿?)${sign}|${sign}${after}`;

const inChinese = (words: string, areOpposites: boolean) =>
  words
    .split('/')
    .map((word) => (areOpposites && word.length === 1 ? described(word) : word))
    .join('|');

/** A plural is the same word. */
export const inLetters = (words: string) =>
  `\\b(?:${unaccented(words)
    .split('/')
    .map((word) => {
      const text = word.replace(/_/g, ' ').replace(/\*/g, `${letter}*`);
      return /[*’]$/.test(word) ? text : `${text}${word.length > 2 ? 's?' : ''}(?!${letter})`;
    })
    .join('|')})`;

/** 不贵, pas très cher, moins cher, not that expensive. */
const denied: Record<Language, (word: string) => string> = {
  zh: (word) =>
    `[不没别](?:有那么|有很|有太|那么|太|很|怎么|是很|算|会|能|想|要|可以|该)?(?:${word})(?:(?=人)|${after})`,
  fr: (word) =>
    `\\b(?:pas (?:tres |si |trop |bien |vraiment |tellement |du tout |aussi )?|moins |peu )(?:${word})`,
  en: (word) =>
    `(?:(?:n’t|\\b(?:not|never|cannot)) (?:ever |very |so |that |too |really |all that |particularly )?|\\bless )(?:${word})`,
};

const languages = ['zh', 'fr', 'en'] as const;
/** Words, and what says the same as a denial of them. */
const turns: Record<Language, { from: string; to: string }[]> = { zh: [], fr: [], en: [] };

const sets: Apart[] = wordsApart
  .trim()
  .split(/\n+/)
  .map((line) => {
    const areOpposites = line.startsWith('= ');
    const words = line
      .replace(/^[=+] /, '')
      .split(' ; ')
      .map((member) => member.split(' '));
    const patterns = words.map(([zh = '', fr = '', en = '']) => ({
      zh: inChinese(zh, areOpposites),
      fr: inLetters(fr),
      en: inLetters(en),
    }));
    if (areOpposites)
      for (const [column, language] of languages.entries())
        for (const i of [0, 1])
          turns[language].push({
            from: language === 'zh' ? words[i]![0]!.replace(/\//g, '|') : patterns[i]![language],
            to:
              (language === 'zh' ? '' : ' ') +
              unaccented(words[1 - i]![column]!.split('/')[0]!)
                .replace(/_/g, ' ')
                .replace('*', ''),
          });
    const members = patterns.map(({ zh, fr, en }) => ({
      // 不开门 is 关门.
      zh: new RegExp(areOpposites ? zh : `(?:^|[^不没])(?:${zh})`),
      fr: new RegExp(fr),
      en: new RegExp(en),
    }));
    return { isFirm: line.startsWith('+ '), members };
  });

/** All at once, since a phone takes long to prepare many expressions. */
const anyDenied = new Map<Language, RegExp>();

/** Each denial of a word that has an opposite, and which of the words that is. */
function replaceDenied({ text, language }: Said, replace: (found: string, nth: number) => string): string {
  const own = turns[language];
  const any =
    anyDenied.get(language) ??
    new RegExp(denied[language](own.map(({ from }) => `(${from})`).join('|')), 'g');
  anyDenied.set(language, any);
  return text.replace(any, (found: string, ...words: string[]) =>
    replace(
      found,
      words.slice(0, own.length).findIndex((word) => word !== undefined),
    ),
  );
}

/** 不贵 is 便宜. */
export const withoutTurns = (one: Said): Said => ({
  text: replaceDenied(one, (_, nth) => turns[one.language][nth]!.to),
  language: one.language,
});

/** An answer that has 近 where its model has 不远, in the words of the model. */
export function inWordsOf(model: Said, { text, language }: Said): Said {
  let own = text;
  replaceDenied(model, (found, nth) => {
    // Opposites stand next to each other.
    const opposite = turns[language][nth % 2 ? nth - 1 : nth + 1]!.from;
    if (!text.includes(found)) own = own.replace(new RegExp(opposite), found);
    return found;
  });
  return { text: own, language };
}

/** Whether an answer names one thing in the place of another, or adds what changes everything. `given` are texts that say what it should. */
export const exchanges = (answer: Said, given: Said[]): boolean =>
  sets.some(({ isFirm, members }) => {
    const isIn = (member: Member) => (one: Said) => member[one.language].test(one.text);
    const isAsked = (member: Member) => (isFirm ? given.every(isIn(member)) : given.some(isIn(member)));
    const named = members.filter((member) => isIn(member)(answer));
    return (
      named.some((member) => !given.some(isIn(member))) &&
      (members.length === 1 || members.some((member) => isAsked(member) && !named.includes(member)))
    );
  });

/** Whether two texts both speak of “I” or “we”, and of “you”. “His” may go without saying. */
export const haveSamePeople = (a: Said, b: Said): boolean =>
  sets[0]!.members
    .slice(0, 2)
    .every((member) => member[a.language].test(a.text) === member[b.language].test(b.text));
