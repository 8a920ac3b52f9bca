/** Answers what learners ask about words. */
import { inSigns } from '@/lib/in-signs';
import { bare, plain } from '@/lib/text';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { wordByWord } from '../break-down';
import { explainPoints } from '../grammar';
import { isCountry } from '../reading/countries';
import { type Entry, findChinese, findForeign } from '../reading/dictionary';
import { usesOf } from '../reading/grammar';
import { foreignOf } from '../reading/hear';
import { inPhrasebook } from '../reading/phrasebook';
import { asFarAsKnown, inChinese, isPhrase } from '../reading/phrases';
import { wordQuestion } from '../reading/word-question';
import { type Foreign, type Line, openQuestion, type Reply, type Talk } from '../talk';
import { sentence, wordsInChinese } from '../translate';
import { card, example } from './card';
import { usefulWords, wordsIn } from './near';

const mark = (text: string, language: Foreign) => (language === 'fr' ? `« ${text} »` : `“${text}”`);

const notSaid: Line = [
  '这句话，我也不会说。',
  'Cette phrase, je ne sais pas la dire en chinois.',
  'I can’t put that sentence into Chinese.',
];
const whichOne: Line = ['哪个字？', 'Quel caractère ?', 'Which character?'];
/**
 * Two blanks make a sentence: “how are you” gets the line about sentences, “good night” the one
 * about an unknown word.
 */
export const unknownWord = (word: string): Reply<string> => ({
  lines: [
    / .* /.test(word)
      ? notSaid
      : [`「${word}」我不认识。`, `Je ne connais pas « ${word} ».`, `I don’t know “${word}”.`],
  ],
  aside: true,
});

/** “American” and « français » are people, too: 美国人. */
function peopleOf(word: string, entry: Entry, language: Foreign): string | undefined {
  // The first name in the entry is taken for the country, and the word has to equal one of the
  // others. The country's own name is turned down, so that it gets its ordinary card.
  const { text } = entry;
  const [country = '', ...others] = entry[language].split(', ');
  const isPeople = others.some(
    (name) => plain(name) === plain(word) && !/^(?:the |Britain|Holland|Royaume)/.test(name),
  );
  if (!isCountry(text) || !isPeople || plain(word) === plain(country)) return undefined;
  const said = sentence(`${language === 'fr' ? 'je suis' : 'I am'} ${word.toLowerCase()}`, language);
  return said === `我是${text}人。` ? `${text}人` : undefined;
}

/** “pm / afternoon”, « frère ou sœur » */
const alternatives = / ?\/ ?|, | (?:or|ou|and|et) /i;

/** Words that beginners know, or soon will. */
const common = 4;

/** “Good night to my girlfriend” */
const toWhom =
  / (?:to|à|on|au|for|pour) (?:my|mon|ma|mes|an?|une?|la|some|quelqu|her|him|them|the|t[ée]l).*$/i;

/**
 * Goes from the surest source to the weakest: numbers, peoples, the dictionary, whole phrases, the
 * parts of a list, the half that can be said, and at last single useful words. The first that
 * yields something answers, so moving a step changes which answer wins.
 */
export function sayInChinese(talk: Talk, word: string): Reply<string> {
  if (/^\d{1,5}$/.test(word)) {
    const number = inSigns(word);
    return { lines: [[`${word}是「${number}」（${pinyinOf(number, 6)}）。`, '', '']], aside: true };
  }
  const language = foreignOf(word, talk.language);
  // Several words that make up a phrase are not looked up in the dictionary, which leaves them to
  // the phrase steps below.
  const found = word.includes(' ') && isPhrase(word) ? [] : findForeign(word, language);
  // « Enchanté » is 很高兴认识你, and no rare word for joy.
  const [entry, other] = inPhrasebook(word, language) && (found[0]?.level ?? 9) > common ? [] : found;
  // Has to come before the card, which would give the name of the country for “American”.
  const people = entry && peopleOf(word, entry, language);
  if (people)
    return {
      lines: [[`${mark(word, language)}是「${people}」（${pinyinOf(people, 6)}）。`, '', '']],
      aside: true,
    };
  if (entry) {
    // Another word is offered if it is at most one level higher and shares the first word class,
    // so that a noun isn't given as another way to say a verb.
    const isCommon = other && other.level <= entry.level + 1 && other.classes[0] === entry.classes[0];
    const more = isCommon ? `，也可以说「${other.text}」（${other.pinyin}）` : '';
    const asked = mark(word, language);
    return card(talk, entry, [`${asked}是「${entry.text}」（${entry.pinyin}）${more}。`, asked, asked]);
  }
  // Each source is asked only when those before it gave null or undefined. Leaving out the person
  // lets “Good night to my girlfriend” be found as “Good night”, and the last try puts “at” or « à
  // » in front, so that a bare time can be read as part of a phrase.
  const chinese =
    inPhrasebook(word, language) ??
    inChinese(word, language) ??
    (toWhom.test(word) ? inChinese(word.replace(toWhom, ''), language) : undefined) ??
    wordsInChinese(word, language) ??
    // « 9h »
    inChinese(`${language === 'fr' ? 'à' : 'at'} ${word}`, language);
  const near = word.includes(' ') ? wordsIn(word, language) : [];
  // « Petit et joli », “1, 2, 3”
  const each = word
    .split(alternatives)
    .map((one) => [
      one,
      /^\d{1,5}$/.test(one)
        ? inSigns(one)
        : (findForeign(one, language)[0]?.text ?? inChinese(one, language)),
    ]);
  // The parts count only where the whole has no translation, and one known part is enough. “1, 2,
  // 3” gives three lines. Parts that weren't found are passed over in silence.
  if (!chinese && each.length > 1 && each.some(([, found]) => found)) {
    const said = each.flatMap(([one, found]) =>
      found ? `${mark(one!, language)}是「${found}」（${pinyinOf(found, 6)}）。` : [],
    );
    // The set drops equal lines, so that a part given twice is answered once.
    return { lines: [...new Set(said)].map((one): Line => [one, '', '']), aside: true };
  }
  // « Lille » has no other name that she knows.
  if (chinese && bare(chinese) === bare(word))
    return {
      lines: [
        [
          `名字可以不翻译：${word}。`,
          `Un nom peut rester tel quel : ${word}.`,
          `A name can stay as it is: ${word}.`,
        ],
      ],
      aside: true,
    };
  // “I'm American, from Texas”: the half that she can say is better than none.
  const half = chinese ? '' : asFarAsKnown(word, language).said;
  // The opening words differ: 中文说 stands before a full translation, 中文可以说 before a part of one.
  if (chinese || half)
    return {
      lines: [
        [
          `${chinese ? '中文说' : '中文可以说'}：${chinese || half}（${pinyinOf(chinese || half, 6)}）`,
          '',
          '',
        ],
      ],
      aside: true,
    };
  return near.length ? { lines: [usefulWords(near)], aside: true } : unknownWord(word);
}

/** What a small word like 了 does says more than what it means. */
const explainUse = (talk: Talk, word: string): Line[] => {
  // An empty list tells the callers that there is no use to explain, and they turn to the meaning
  // instead.
  const points = usesOf(word);
  return points.length
    ? [[`「${word}」（${pinyinOf(word, 6)}）`, '', ''], ...explainPoints(points, talk)]
    : [];
};

/** Each word by its use, or all by their meanings. */
function compare(talk: Talk, words: string[]): Line[] | undefined {
  // Uses are compared only if every word has some. One word without them sends all of them to
  // their meanings, so that the two kinds are not mixed.
  const uses = words.map((word) => explainUse(talk, word));
  // 二 and 两 are explained together.
  if (uses.every(({ length }) => length))
    return uses.flat().filter(([one], i, all) => all.findIndex(([other]) => other === one) === i);
  // Words without an entry vanish from this list, so the lengths are compared: two words with one
  // entry give undefined rather than half a comparison.
  const entries = words.flatMap((word) => findChinese(word)[0] ?? []);
  return entries.length === words.length && entries.every(({ fr }) => fr)
    ? entries.flatMap((one) => [[`「${one.text}」：${one[talk.language]}`, one.fr, one.en], ...example(one)])
    : undefined;
}

export function answerAboutWord(talk: Talk): Reply<string> | undefined {
  const question = wordQuestion(talk.heard.text);
  if (!question) return undefined;
  // Appends what `openQuestion` returns for this talk. Replies that don't pass through here, as
  // those of `sayInChinese`, go without it.
  const told = (lines: Line[]): Reply<string> => ({ lines: [...lines, ...openQuestion(talk)], aside: true });
  if (question.about === 'difference') {
    const lines = compare(talk, question.words);
    // 中国人和法国人最大的不一样 compares no words.
    return lines && told(lines);
  }
  const { about, word } = question;
  if (about === 'chinese') return sayInChinese(talk, word);

  // 这个字 names no character, and looking up the phrase itself would miss the question, so the
  // learner is asked which one is meant.
  if (/^[这那]个(?:汉?字|词)$/.test(word)) return { lines: [whichOne], aside: true };
  const [entry] = findChinese(word);
  if (about === 'sound') return told([[`「${word}」读：${entry?.pinyin || pinyinOf(word, 6)}`, '', '']]);
  // The use is explained when asked for, when there is no meaning to show, or when the meaning
  // begins with a bracket. If no use is known either, the steps below go on with the card.
  const use = about === 'use' || !entry?.fr || entry.fr.startsWith('(') ? explainUse(talk, word) : [];
  if (use.length) return told(use);
  if (entry?.fr) return card(talk, entry);
  // What no list has was said in a sentence that has its meaning beside it.
  const { aside = [], last } = talk.memory;
  // Lines of asides are searched before those of the last reply. A line without French is passed
  // over, as it has no meaning to show.
  const line = [...aside, ...(last?.lines ?? [])].find(([zh, fr]) => fr && zh.includes(word));
  // A line is a triple of Chinese, French and English, hence index 1 or 2. Without such a line the
  // word is taken apart.
  return told(
    line ? [[`${line[0]}（${line[talk.language === 'fr' ? 1 : 2]}）`, '', '']] : wordByWord(talk, word),
  );
}
