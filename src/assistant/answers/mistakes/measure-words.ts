/** 一个书 should be 一本书: the sentences of the base tell which word counts which thing. */
import { once } from '@/lib/once';
import { baseWords } from '@/syllabus/base';
import type { Rule } from './index';
import { marked, unmarked } from './kinds';

const number = '(?<![^>])(\\d+|[一二两三四五六七八九十几]+)<[^>]*>';
const noun = '([^<>]+)<n[^>q]*>';
/** 茶杯 isn't counted as 茶, and 五年级 is no five years. */
const alone = '(?![^<>]+<[^>]*[nqx]|的)';
const counted = new RegExp(`(?:${number}|[这那每哪]<[^>]*>)([^<>]+)<[^>]*q[^>]*>${noun}${alone}`, 'gu');
const uncounted = new RegExp(`${number}${noun}`, 'gu');

/** For other things, 个 passes too. */
const strict = /^[本只条件张杯辆双封棵匹支朵]$/;
/** And for these things, whatever else counts them. */
const either = /^(?:短信|广告|案子|酸奶|表|光盘|以上)$/;
/** These count few kinds of things. */
const narrow = /^[本辆位]$/;

/** How the base counts each thing, and what it also names without a measure word, like 三楼. */
const counts = once(() => {
  const of = new Map<string, Map<string, number>>();
  const bare = new Set<string>();
  for (const { sentences } of baseWords())
    for (const { zh } of sentences) {
      const sentence = marked(zh);
      for (const [, , measure = '', thing = ''] of sentence.matchAll(counted)) {
        const own = of.get(thing) ?? new Map<string, number>();
        of.set(thing, own.set(measure, (own.get(measure) ?? 0) + 1));
      }
      for (const [, , thing = ''] of sentence.matchAll(uncounted)) bare.add(thing);
    }
  return { of, bare };
});

/** The measure word that a thing needs in place of another, or of none. */
function rightFor(thing: string, given: string | undefined, count: string): string | undefined {
  const { of, bare } = counts();
  // 一星期 and 一小时 are said, too, and 302房间 is a room’s name.
  if (!given && (/^(?:星期|小时|之间|以上|以下)$/.test(thing) || /^\d{3}/.test(count))) return undefined;
  const own = of.get(thing);
  if (!own || (given && own.has(given))) return undefined;
  const [measure, often] = [...own].sort((a, b) => b[1] - a[1])[0]!;
  if (measure !== '个' && often < 2) return undefined;
  // 一地 and 一字 are said so.
  if (!given)
    return bare.has(thing) || (count === '一' && thing.length === 1 && !/[只本]/.test(measure))
      ? undefined
      : measure;
  if (given === '个' && either.test(thing)) return undefined;
  return strict.test(measure) && (given === '个' || narrow.test(given)) ? measure : undefined;
}

/** 很有意思的 in 一本很有意思的书. */
const described = '((?:[^<>]+<[^>]*d[^>]*>)?[^<>]+<[^>]*a[^>]*>的<[^>]*>)?';
const wrong = new RegExp(
  `(?<!(?:第|星期|周)<[^>]*>)${number}(?:([^<>]+)<[^>]*q[^>]*>${described})?${noun}${alone}`,
  'gu',
);

export const rightMeasure: Rule = (sentence) => {
  for (const found of sentence.matchAll(wrong)) {
    const [, count = '', given, how = '', thing = ''] = found;
    const measure = rightFor(thing, given, count);
    if (measure)
      return {
        found,
        part: `${count.replace(/^二$/, '两')}${measure}${unmarked(how)}${thing}`,
        why: {
          fr: `Le spécificatif de ${thing} est ${measure}.`,
          en: `The measure word for ${thing} is ${measure}.`,
        },
      };
  }
  return undefined;
};
