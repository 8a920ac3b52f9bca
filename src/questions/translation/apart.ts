/** Words of which none can stand for another: who reads 昨天 and writes “tomorrow” has said something else. */
import { type Language, type Said, unaccented } from './said';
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
const inLetters = (words: string) =>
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
  fr: (word) => `\\b(?:pas (?:tres |si |trop |bien )?|moins )(?:${word})`,
  en: (word) =>
    `(?:(?:n’t|\\b(?:not|never|cannot)) (?:ever |very |so |that |too |really |all that |particularly )?|\\bless )(?:${word})`,
};

const languages = ['zh', 'fr', 'en'] as const;
type Turn = { from: RegExp; to: string };
const turns: Record<Language, Turn[]> = { zh: [], fr: [], en: [] };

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
            from: new RegExp(
              denied[language](
                language === 'zh' ? words[i]![0]!.replace(/\//g, '|') : patterns[i]![language],
              ),
              'g',
            ),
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

/** 不贵 is 便宜. */
export const withoutTurns = ({ text, language }: Said): Said => ({
  text: turns[language].reduce((plain, { from, to }) => plain.replace(from, to), text),
  language,
});

/** Whether an answer names one thing in the place of another. `given` are texts that say what it should. */
export const exchanges = (answer: Said, given: Said[]): boolean =>
  sets.some(({ isFirm, members }) => {
    const isIn = (member: Member) => (one: Said) => member[one.language].test(one.text);
    const isAsked = (member: Member) => (isFirm ? given.every(isIn(member)) : given.some(isIn(member)));
    const named = members.filter((member) => isIn(member)(answer));
    return (
      named.some((member) => !given.some(isIn(member))) &&
      members.some((member) => isAsked(member) && !named.includes(member))
    );
  });
