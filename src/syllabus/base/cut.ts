/** How a Chinese sentence is cut into words. */

import { syllablesOf, withoutTones } from '../syllables';
import { characterLevel, lexicon, surnames, type Word } from './lexicon';

export type Piece = {
  text: string;
  /** Missing for signs, and for characters that no list knows. */
  word?: Word;
  /** How it is read, where the writer says so. */
  reading?: string;
};

export const isChinese = (text: string) => /^[\u4e00-\u9fff]+$/.test(text);

/** Words that mostly arise by chance where simpler ones meet: 四十分, 四个人, 他都会. */
const byChance = new Set(
  '十分 个人 再说 就是 最好 都会 会意 地道 对家 人流 上手 下手 不时 学会 出血 大家伙 来年 得以 都市 过时 天天 有数 上火 要好 得了 不见'.split(
    ' ',
  ),
);
/** Somebody whose 的话 are what they say, as in 听了他的话; elsewhere they mean "if". */
const somebody = `[${[...surnames.keys()].join('')}]?([我你您他她它]们?|别人|先生|女士|老师|经理|父亲|母亲|孩子|(?<half>[爸妈爷奶哥姐弟妹])\\k<half>)`;
/**
 * What stands around some words when they aren't meant, `_` in their place: 三个 人, 三点 十分, 记得 了, 可以 来, 晚上 去,
 * 出现 在, 离这儿最 近.
 */
const strangerAmid: Record<string, RegExp> = {
  个人: /[一二三四五六七八九十百千万两几多这那哪每]_/,
  十分: /[一二三四五六七八九点]_/,
  少年: /多_/,
  得了: /._/,
  家人: /一_/,
  以来: /可_/,
  千万: /[一二三四五六七八九十两几]_/,
  上去: /[晚马]_/,
  上学: /[晚网脑]_/,
  用来: /不_/,
  有的: /所_/,
  动人: /运_/,
  现在: /出_/,
  到来: /想_/,
  出门: /走_/,
  路上: /山_/,
  路边: /山_/,
  双手: /[一这那]_/,
  河水: /条_/,
  不要: /要_/,
  要不: /_要/,
  最近: /离(?!开).*_/,
  最好: /_的|._$/,
  的话: new RegExp(`[说讲](不完)?_|(^|从|听了?|打断|相信了?|懂得|根据)${somebody}_|_[题里是]`),
};
const longest = Math.max(...[...lexicon.keys()].map((text) => text.length));

/** 高高兴兴 is 高兴 with each of its syllables said twice. */
function doubled(text: string): Word | undefined {
  const [a, b, c, d] = text;
  const word = a === b && c === d && a !== c ? lexicon.get(`${a}${c}`) : undefined;
  if (!word || !/形|动/.test(word.classes)) return;
  const [first, second] = syllablesOf(`${a}${c}`, word.readings[0]!) ?? [];
  return { ...word, readings: [`${first}${first}${second}${second}`] };
}

/** What a piece adds to a cut. */
function priceOf(text: string, word: Word | undefined, level: number): number {
  if (!word) return 100;
  const late = word.level - level;
  if (late <= 0) return 1;
  // A word of a much later level is rarely meant where its characters meet; a single character always is.
  if (text.length === 1) return 3;
  return late <= 3 && !byChance.has(text) ? 1.1 : 2.2;
}

/** The cheapest cut: few words, those of the level before later ones, and nothing unknown where it can be helped. */
function cutRun(run: string, level: number): Piece[] {
  const best: { cost: number; pieces: Piece[] }[] = [{ cost: 0, pieces: [] }];
  for (let end = 1; end <= run.length; end++) {
    let found: (typeof best)[number] | undefined;
    for (let start = Math.max(0, end - longest); start < end; start++) {
      const text = run.slice(start, end);
      const word = lexicon.get(text) ?? (text.length === 4 ? doubled(text) : undefined);
      if (!word && text.length > 1) continue;
      if (strangerAmid[text]?.test(`${run.slice(0, start)}_${run.slice(end)}`)) continue;
      const cost = best[start]!.cost + priceOf(text, word, level);
      if (!found || cost < found.cost)
        found = { cost, pieces: [...best[start]!.pieces, word ? { text, word } : { text }] };
    }
    best.push(found!);
  }
  return best[run.length]!.pieces;
}

const syllablesIn = (pinyin: string) => withoutTones(pinyin).match(/[aeiouü]+/gi)?.length ?? 0;

/** Most sentences are cut again and again: for their level, their pinyin, their questions. */
const known = new Map<string, Piece[]>();
export function cut(source: string, level: number): Piece[] {
  const key = `${level}${source}`;
  let pieces = known.get(key);
  if (!pieces) known.set(key, (pieces = cutAnew(source, level)));
  return pieces;
}

/**
 * The pieces of a sentence as its writer wrote it: a blank parts two words that the cut would join, and `还[huán]` says how
 * the word before it is read. Learners see neither.
 */
function cutAnew(source: string, level: number): Piece[] {
  const pieces: Piece[] = [];
  for (const [part, run, reading] of source.matchAll(
    /(\p{Script=Han}+)(?:\[([^\]]+)\])?|(?:(?!\p{Script=Han})[\p{L}\d_])+|./gu,
  )) {
    if (!run) {
      if (part !== ' ') pieces.push({ text: part });
      continue;
    }
    // The reading belongs to as many characters as it has syllables.
    const own = reading ? run.slice(-syllablesIn(reading)) : '';
    if (own.length < run.length) pieces.push(...cutRun(run.slice(0, run.length - own.length), level));
    if (own)
      pieces.push({ text: own, word: lexicon.get(own) ?? { level, readings: [], classes: '' }, reading });
  }
  return pieces;
}

/** The sentence as learners see it. */
export const shown = (source: string) => source.replace(/\[[^\]]*\]| (?=[\u4e00-\u9fff])/g, '');

/** What of a sentence lies beyond a level, and the level at which it would come. 儿 may end any word. */
export const beyond = (source: string, level: number) =>
  cut(source, level).filter(
    ({ text, word }) =>
      isChinese(text) &&
      text !== '儿' &&
      (!word || word.level > level) &&
      !(text.length === 1 && (characterLevel.get(text) ?? 99) <= level),
  );
