/** The things that a translation has to say. `|` parts the words that say one, and `+` joins those of one expression. */
import { type Said, wordsOf } from './said';
import { stemOf } from './stems';

/** 花儿 is 花, but 儿子, 女儿 and 这儿 are no such words. */
export const plainly = (chinese: string) =>
  chinese
    // 洗一洗
    .replace(/(\p{Script=Han})一\1/gu, '$1')
    .replace(/([^\P{Script=Han}女婴幼少孤胎这那哪])儿(?![子童女媳科歌])/gu, '$1');

/** Tells of each keyword whether a sentence says it. Of other keywords in Chinese, none counts twice: 大学 doesn’t say 学. */
export function saidIn(one: Said, others: string[] = []): (keyword: string) => boolean {
  const { language } = one;
  if (language === 'zh') {
    const text = plainly(one.text);
    // 小路 is a small 路.
    const isOne = (word: string, _: number, same: string[]) =>
      !same.some((other) => other !== word && word.includes(other));
    const longer = others
      .flatMap((keyword) => wordsIn([keyword]).filter(isOne))
      .sort((a, b) => b.length - a.length);
    const says = (word: string) =>
      longer
        .filter((other) => other !== word && other.includes(word))
        .reduce((rest, other) => rest.replaceAll(other, ' '), text)
        .includes(word);
    return (keyword) => keyword.split('|').some((words) => words.split('+').every(says));
  }
  const stems = new Set(wordsOf(one).map((word) => stemOf(word, language)));
  return (keyword) => keyword.split('|').some((words) => words.split('+').every((word) => stems.has(word)));
}

/** All words of some keywords. */
export const wordsIn = (keywords: string[]): string[] => keywords.flatMap((keyword) => keyword.split(/[|+]/));
