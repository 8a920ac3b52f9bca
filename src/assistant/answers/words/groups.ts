/** Words that belong together, for whoever wants to learn colours or animals. */
import { once } from '@/lib/once';
import { plain } from '@/lib/text';
import { type Group, readGroups } from '@/syllabus/base';
import { findChinese } from '../reading/dictionary';
import { type Heard, type Line, openQuestion, type Reply, type Talk } from '../talk';

/**
 * Goes through `once`, since `groupIn` asks for the groups on every message it checks.
 */
const groups = once(readGroups);

/**
 * The last alternative lets a lone word through, with or without "les", so "animals?" by itself
 * counts as asking.
 */
const asks =
  /\b(?:teach|words? (?:for|about|on)|vocabulary|list of|names? (?:of|for)|count (?:in|to)|apprend(?:s|re|ez)[- ]moi|mots? (?:sur|pour|de)|vocabulaire|liste des?|noms? des?|compter (?:en|jusqu))\b|^\W*(?:les )?\w+\W*$/;
/**
 * The lookbehind guards only the first alternative: 想学颜色词 asks for words, while 我学颜色词 tells of
 * something and doesn't match.
 */
const asksInChinese = /(?<![我他她])(?:教我|学)[^，。！]{0,8}词|有哪些|单词|生词|的词/;
/** Whoever wants to count wants numbers. */
const otherwise = (text: string) =>
  text
    .replace(/\bcount(?:ing)?\b/, 'count numbers')
    .replace(/\bcompter\b|\bchiffres\b/, 'les nombres')
    .replace(/\bcolors?\b/, 'colours')
    .replace(/\bnourriture\b/, 'plats et aliments');

/** The group that a message asks for, in Chinese or in another language. */
export function groupIn({ zh, text }: Pick<Heard, 'zh' | 'text'>): Group | undefined {
  // A Chinese message is judged here alone and never reaches the French and English names below.
  if (zh) return asksInChinese.test(zh) ? groups().find((group) => zh.includes(group.zh)) : undefined;
  const said = otherwise(plain(text));
  if (!asks.test(said)) return undefined;
  // The first group that fits wins. Both sides go through `plain` so that they compare alike, and
  // `\b` keeps a name from matching inside a longer word.
  return groups().find(({ fr, en }) =>
    [fr, en].some((name) => new RegExp(`\\b${plain(name)}\\b`).test(said)),
  );
}

const shown = 10;
const yourTurn: Line = [
  '用一个词说一句话吧。',
  'À toi : une phrase avec l’un de ces mots.',
  'Your turn: a sentence with one of these words.',
];

export function teachGroup(talk: Talk): Reply | undefined {
  const group = groupIn(talk.heard);
  if (!group) return undefined;
  // Cut to ten before the lookup, so a word without an entry shortens the list and no later word
  // takes its place.
  const lines = group.words.slice(0, shown).flatMap((word): Line[] => {
    const [entry] = findChinese(word);
    return entry ? [[`${word}（${entry.pinyin}）：${entry[talk.language]}`, '', '']] : [];
  });
  // A question that is still open is put again in place of the new task, so the learner faces just
  // one.
  const then = talk.memory.pending ? openQuestion(talk) : [yourTurn];
  return { lines: [...lines, ...then], aside: true };
}
