/** Explains words, sentences and texts in the reader's language. */
import type { Language } from '@/lib/locale';
import { fill } from '@/lib/text';
import type { GrammarPoint } from '@/syllabus/base';
import { cut, isChinese } from '@/syllabus/base/cut';
import { rank } from '@/syllabus/base/official';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { bandOf } from '@/syllabus/levels';
import { correct } from '../mistakes';
import { type Entry, findChinese, findForeign } from '../reading/dictionary';
import { foreignOf } from '../reading/hear';
import { texts } from './texts';

/** Whoever reads Chinese wants both of the others. */
const meaningOf = ({ fr, en }: Entry, reader: Language) =>
  reader === 'fr' ? fr : reader === 'en' ? en : `${en} / ${fr}`;

/**
 * French has a space before its colon, and Chinese a full-width colon without spaces.
 */
const colon = { fr: ' : ', en: ': ', zh: '：' };

/** 苹果 (píngguǒ): apple */
export const inBrief = (entry: Entry, reader: Language) =>
  `${entry.text} (${entry.pinyin})${entry.fr ? `${colon[reader]}${meaningOf(entry, reader)}` : ''}`;

export function explainWord(entry: Entry, reader: Language): string {
  const { level, example } = texts[reader];
  // The two shortest sentences serve as examples. `sort` works in place, so a copy is sorted and
  // the entry keeps its own order.
  const shown = [...entry.sentences].sort((a, b) => a.zh.length - b.zh.length).slice(0, 2);
  const sentences = shown.map(
    ({ source, zh, fr, en }) =>
      `· ${zh} (${pinyinOf(source, entry.level)})${reader === 'zh' ? '' : ` ${reader === 'fr' ? fr : en}`}`,
  );
  // A level of 0 isn't shown, and without sentences their heading is left out as well.
  return [
    inBrief(entry, reader) + (entry.level ? ` (${level} ${bandOf(entry.level)})` : ''),
    ...(sentences.length ? [example, ...sentences] : []),
  ].join('\n');
}

/** What a point of grammar says, with two sentences that show it. */
export const explainPoint = ({ level, sentences, ...point }: GrammarPoint, reader: Language): string =>
  [
    `· ${reader === 'zh' ? `${point.name}：${point.en}` : point[reader]}`,
    ...sentences
      .slice(0, 2)
      .map(
        ({ source, zh, ...sentence }) =>
          `  ${zh} (${pinyinOf(source, rank(level))})${reader === 'zh' ? '' : ` ${sentence[reader]}`}`,
      ),
  ].join('\n');

/**
 * Counted in different words, not in characters.
 */
const longest = 24;

/** Every word of a sentence, once. */
function wordByWord(text: string, reader: Language): string[] {
  // The set drops repeated words but keeps the order in which they first appear. Punctuation and
  // foreign words yield an empty array, which `flatMap` removes.
  const words = new Set(cut(text, 6).flatMap((piece) => (isChinese(piece.text) ? piece.text : [])));
  return [...words].slice(0, longest).map((word) => {
    // A word that the dictionary lacks is still listed, with its pinyin but no meaning.
    const [entry] = findChinese(word);
    return `· ${entry ? inBrief(entry, reader) : `${word} (${pinyinOf(word, 6)})`}`;
  });
}

/** What a sentence says, word by word. */
export const explainSentence = (text: string, reader: Language): string =>
  [text, pinyinOf(text, 6), texts[reader].wordByWord, ...wordByWord(text, reader)].join('\n');

/** Says what is wrong with a message, and what it says. */
export function checkMessage(text: string, reader: Language): string {
  const { better, noMistake } = texts[reader];
  const reasons = new Set<string>();
  // End marks and line breaks aren't matched, so they stay where they were: in 我去北京明天。 only the
  // part before 。 is replaced.
  const mended = text.replace(/[^。！？!?\n]+/g, (sentence) => {
    // The sentence is trimmed only for the check. Where nothing is found it goes back with its
    // spaces, or the comparison below would take a lost space for a mistake.
    const found = correct(sentence.trim());
    // Being a set, it tells a reason once even if several sentences share it. Chinese readers get
    // the better text without reasons.
    if (found && reader !== 'zh') reasons.add(found.why[reader]);
    return found?.text ?? sentence;
  });
  const verdict = mended === text ? [noMistake] : [...reasons, better];
  return [...verdict, explainSentence(mended, reader)].join('\n');
}

/** What somebody has to know to read a text. */
function explainChinese(text: string, reader: Language): string {
  const { chineseText, reach, hardWords, begins } = texts[reader];
  const words = cut(text, 6).filter((piece) => isChinese(piece.text));
  // A word without a level counts as 7, above every level tried below, so it lowers the share at
  // each of them. Repeated words count each time.
  const levels = words.map(({ word }) => word?.level ?? 7);
  const shareAt = (level: number) =>
    Math.floor((levels.filter((one) => one <= level).length / levels.length) * 100);
  // The lowest level at which nine words in ten are known. Of 20 words, 17 up to level 2 make 85%
  // and 18 up to level 3 make 90%, so it's 3. If even 5 isn't enough, 6 is named with its real
  // share, which may be under 90.
  const level = [1, 2, 3, 4, 5].find((one) => shareAt(one) >= 90) ?? 6;
  // Keyed by the word, so each is listed once. Words of level 1 or without a level are left out.
  const hard = new Map(
    words.flatMap(({ text, word }) => (word && word.level >= 2 ? [[text, word.level] as const] : [])),
  );
  // The hardest come first, and those of the same level stay in the order of the text. Single
  // characters and entries without a French meaning go before the cut to 8, so they take no
  // places.
  const entries = [...hard]
    .sort((a, b) => b[1] - a[1])
    .flatMap(([word]) => findChinese(word)[0] ?? [])
    .filter(({ text, fr }) => fr && text.length > 1)
    .slice(0, 8);
  // Starts at the first Chinese character and runs to the end of its sentence, or stops after 60
  // more characters if that is longer.
  const [first = ''] = text.match(/\p{Script=Han}[^。！？\n]{0,60}[。！？]?/u) ?? [];
  return [
    `${chineseText} ${fill(reach, { level, share: shareAt(level) })}`,
    begins,
    first,
    pinyinOf(first, 6),
    ...(entries.length ? [hardWords, ...entries.map((entry) => `· ${inBrief(entry, reader)}`)] : []),
  ].join('\n');
}

/** Later words are rarely what a text means. */
const commonLevel = 3;

export function explainText(text: string, reader: Language): string {
  const chinese = text.match(/\p{Script=Han}/gu)?.length ?? 0;
  // More than one character in eight makes a text Chinese: of 80 characters, 11 are enough and 10
  // aren't. A Chinese text with many foreign names or figures still counts as one.
  if (chinese > text.length / 8) return explainChinese(text, reader);
  const { foreignText, noWords } = texts[reader];
  const language = foreignOf(text, reader);
  // Words under four letters are skipped, and capitals don't make a second word.
  const words = new Set(text.toLowerCase().match(/\p{L}{4,}/gu) ?? []);
  // Only the first entry found is looked at: if its level is above `commonLevel`, the word is
  // dropped, even if a later entry is easier.
  const found = [...words].flatMap((word) => {
    const [entry] = findForeign(word, language);
    return entry && entry.level <= commonLevel
      ? [`· ${word}${colon[reader]}${entry.text} (${entry.pinyin})`]
      : [];
  });
  return found.length ? [foreignText, ...found.slice(0, 8)].join('\n') : noWords;
}
