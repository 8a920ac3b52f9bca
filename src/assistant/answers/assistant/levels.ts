/** How many words a level of the exam asks for, and how long it takes to learn them. */
import type { Language } from '@/lib/locale';
import { fill, plain } from '@/lib/text';
import { type Level, officialWords, rank, table } from '@/syllabus/base/official';
import { linkTo } from './pages';

/**
 * One match can hold two levels: “hsk 3 to 5” gives 3 and 5. The g flag is required by matchAll.
 */
const named =
  /(?:hsk|levels?|niveaux?|等级|水平) ?(\d)(?:(?: ?(?:-|to|and|a|et|au|到|和) ?)(?:hsk ?)?(\d))?/g;
const asksLong =
  /how long|how much time|how many (?:days|weeks|months|years)|combien de (?:temps|jours|semaines|mois)|多长时间|多久/;
/** Of the exam itself. */
const asksDuration = /how long (?:is|does) (?:the )?(?:hsk|exam|test)|\bdur(?:e|ee)\b|考试.*多长时间/;
/**
 * A bare “vocabulary” is enough here, since the question is known to name a level by the time this
 * is tested.
 */
const asksWords =
  /how many (?:new )?words|vocabulary|(?:words|word list|mots)(?: (?:of|for|du|de|pour|le|the))* hsk|hsk ?\d (?:words|mots)|combien de mots|vocabulaire|多少(?:个)?(?:词|单词|生词)/;

const asksCharacters = /how many (?:new )?characters|combien de caracteres|多少(?:个)?(?:汉字|字)/;

/**
 * Each language needs the same keys, and the names in braces have to match those handed to fill.
 * The sentence for level 1 has no count of new words, because there all of them are new.
 */
const texts = {
  fr: {
    characters: 'Le niveau {{to}} du HSK demande de reconnaître {{all}} caractères en tout.',
    first: 'Le niveau {{to}} du HSK demande {{all}} mots. En voici la liste :',
    words: 'Le niveau {{to}} du HSK demande {{all}} mots en tout, dont {{own}} nouveaux.',
    way: 'Du HSK {{from}} au HSK {{to}}, il y a {{count}} mots nouveaux à apprendre.',
    start: 'Pour le HSK {{to}}, il y a {{count}} mots à apprendre depuis le début.',
    pace: 'À dix par jour, comptez environ {{months}} mois, sans les jours de pause. La grammaire et l’écoute avancent en même temps.',
  },
  en: {
    characters: 'HSK {{to}} asks you to recognise {{all}} characters in all.',
    first: 'HSK {{to}} asks for {{all}} words. Here is the list:',
    words: 'HSK {{to}} asks for {{all}} words in all, {{own}} of them new.',
    way: 'From HSK {{from}} to HSK {{to}} there are {{count}} new words to learn.',
    start: 'For HSK {{to}} there are {{count}} words to learn from the beginning.',
    pace: 'At ten a day, that takes about {{months}} months, without days off. Grammar and listening come along at the same time.',
  },
  zh: {
    characters: 'HSK {{to}}级一共要认识{{all}}个汉字。',
    first: 'HSK {{to}}级要会{{all}}个词。词表在这里：',
    words: 'HSK {{to}}级一共要会{{all}}个词，其中{{own}}个是新的。',
    way: '从HSK {{from}}级到{{to}}级，要学{{count}}个新词。',
    start: '从零到HSK {{to}}级，要学{{count}}个词。',
    pace: '每天学十个，大概要{{months}}个月，不算休息的日子。语法和听力可以一起练。',
  },
};

/** Nothing for a question about something else. */
export function aboutLevels(question: string, reader: Language): string | undefined {
  const said = plain(question);
  const levels = [...said.matchAll(named)].flatMap(([, ...found]) => found.filter(Boolean).map(Number));
  // The highest level named is the goal and the lowest the start, in whatever order they come.
  // With one level, both are the same.
  const to = Math.max(...levels);
  const from = Math.min(...levels);
  // Without levels, Math.max gives -Infinity, so nothing may be counted before this check. A goal
  // outside 1 to 6 is left unanswered, even if a lower level is named beside it.
  if (!levels.length || to < 1 || to > 6) return undefined;
  // Counts add up: the words of a level include those of all levels below it.
  const wordsUpTo = (level: number) => officialWords.filter((word) => rank(word.level) <= level).length;
  const { characters, first, words, way, start, pace } = texts[reader];
  if (asksCharacters.test(said)) {
    const signs = table('characters-read').filter(([level]) => rank(level as Level) <= to);
    return fill(characters, { to, all: signs.length });
  }
  const all = wordsUpTo(to);
  if (asksWords.test(said))
    return `${fill(to > 1 ? words : first, { to, all, own: all - wordsUpTo(to - 1) })}\n${linkTo('reference', reader)}`;
  // Two levels count only what lies between them: from 2 to 4, the words of 3 and 4. A single
  // level counts from the very beginning.
  const count = from < to ? all - wordsUpTo(from) : all;
  // Whoever asks for the difference gets the count without the months, so this comes before the
  // test for time.
  if (from < to && /differen|区别/.test(said)) return fill(way, { from, to, count });
  // “How long is the HSK 4 exam?” fits both patterns; the second keeps it from being answered with
  // months of study.
  if (!asksLong.test(said) || asksDuration.test(said)) return undefined;
  // Ten words a day, thirty days a month: 600 words make 2 months. 100 words would round to 0,
  // hence the minimum of 1.
  const months = Math.max(1, Math.round(count / 10 / 30));
  return `${fill(from < to ? way : start, { from, to, count })} ${fill(pace, { months })}`;
}
