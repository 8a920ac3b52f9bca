/** Puts French and English names of things into Chinese: “two cats” is 两只猫. */
import { plain } from '@/lib/text';
import { correct } from '../mistakes';
import type { Foreign } from '../talk';
import { findForeign } from './dictionary';

const articles = /^(?:l[ea]s?|the|some|du|de la|de l'|des|l')(?: |(?<='))/;
const counted = /^(an?|une?|one|two|deux|three|trois|four|quatre) /;
const numbers: Record<string, string> = {
  two: '两',
  deux: '两',
  three: '三',
  trois: '三',
  four: '四',
  quatre: '四',
};
const owners: [RegExp, string][] = [
  [/^(?:my|mon|ma|mes) /, '我'],
  [/^(?:your|ton|ta|tes|votre|vos) /, '你'],
  [/^his /, '他'],
  [/^her /, '她'],
  [/^(?:our|notre|nos) /, '我们'],
];
const relatives = /^(?:爸爸?|妈妈?|哥哥|姐姐|弟弟|妹妹|爷爷|奶奶|家|朋友|老师|男朋友|女朋友|丈夫|妻子)$/;

/** Beyond these levels, a word is rarely what a beginner means; a thing has one name. */
const highest = (kind: RegExp) => (kind === things ? 6 : 3);
const things = /名|代/;
export const wordsFor = (text: string, language: Foreign, kind: RegExp) =>
  findForeign(text, language).filter(
    ({ level, classes }) => level <= highest(kind) && kind.test(classes.replace(/（.*?）/g, '')),
  );
export const find = (...asked: Parameters<typeof wordsFor>) => wordsFor(...asked)[0]?.text;

/** “My dog” is 我的狗, “a dog” 一只狗; a name stays as it is. */
export function nounPhrase(text: string, language: Foreign): string | undefined {
  const said = text.trim();
  const small = plain(said).replace(/[‘’]/g, "'");
  const owner = owners.find(([word]) => word.test(small));
  if (owner) {
    const thing = nounPhrase(said.replace(/^\S+ /, ''), language);
    return thing && `${owner[1]}${relatives.test(thing) ? '' : '的'}${thing}`;
  }
  const pair = said.split(/ (?:and|et) /);
  if (pair.length === 2) {
    const both = pair.map((one) => nounPhrase(one, language));
    return both.every(Boolean) ? both.join('和') : undefined;
  }
  const count = small.match(counted)?.[1];
  const rest = said.slice(said.length - small.replace(count ? counted : articles, '').length);
  const found = find(rest, language, things);
  if (!found) return /^\p{Lu}[\p{L}-]+(?: \p{Lu}[\p{L}-]+)*$/u.test(rest) ? rest : undefined;
  if (!count) return found;
  const many = `${numbers[count] ?? '一'}个${found}`;
  return correct(many)?.text ?? many;
}
