/** 我学习中文在中国明年: what French and English put last stands before the verb. */
import type { Rule } from './index';
import { unmarked } from './kinds';
import { compile } from './notation';

/** In their order before the verb. */
const tails: [name: string, RegExp][] = [
  ['time', compile('^ 在? time $')],
  ['age', compile('^ 在 number 岁 $')],
  ['ago', compile('^ number 年|天|个月 前|以前 $')],
  ['adverb', compile('^ 也|都|常常|经常|总是|已经 $')],
  ['origin', compile('^ 从 place $')],
  ['company', compile('^ 跟|和 who 一起? $')],
  ['together', compile('^ 一起 $')],
  ['place', compile('^ 在 place $')],
];
const clause = compile('^ told? time? group time? often? wish? wish? scene? act tail tail? tail? $');

/** 住在北京 and 看见他在公园 are right: the place belongs to these verbs, or to whom they are about. */
const keepsPlace =
  /^(?:睡(?!觉)|[住站坐放写躺生留活停等挂忘带去来回到还丢贴画听]|看[见到]|听[见到]|出生|诞生|证明|确信|发现|知道|相信|祝|希望)/;

/** What happens once in a while, and is no news. */
const milestone = /^(?:来|到|开始|结婚|认识|毕业|出生|搬)/;

export const rightOrder: Rule = (sentence) => {
  const found = sentence.match(clause);
  if (!found) return undefined;
  const parts = found.slice(1).map((part = '') => part);
  const [who, wish] = [parts.slice(0, 4), parts.slice(4, 7)];
  const [scene = '', act = '', ...last] = parts.slice(7);
  const moved = tails.map(([name, pattern]) => {
    const tail = last.find((one) => one && pattern.test(one)) ?? '';
    if (/time|age/.test(name)) return tail.replace(/^在<[^>]*>/, '');
    return name === 'company' ? tail.replace(/^和/, '跟') : tail;
  });
  const [time = '', age = '', ago = '', adverb = '', ...how] = moved;
  const wished = wish.join('').replace(/^也<[^>]*>/, '');
  const isPast = !!ago || /昨|前天|去年|^上(?!午)/.test(time);
  // 不 has to become 没 there, and that isn't all that may be wrong.
  if (isPast && wished.startsWith('不')) return undefined;
  // 我是去年来的 tells when it was, 我昨天看书了 what was done; 已经 goes with 了, too.
  const needsPast = isPast && !wished && !/[了过]</.test(act);
  const tellsWhen = needsPast && milestone.test(act);
  const needsLe = adverb.startsWith('已经') ? !/了<[^>]*>$/.test(act) : needsPast;
  // 你应该常常来, but 我常常想去.
  const often = /^(?:应该|可以|能|要)/.test(wished) ? [...wish, adverb] : [adverb, ...wish];
  const end = tellsWhen ? '的' : needsLe ? '了' : '';
  if ((how.at(-1) && keepsPlace.test(act)) || /^(?:没|以为|习惯)/.test(act)) return undefined;
  // One meets somebody without 跟.
  if (how[1] && /^(?:遇|碰)/.test(act)) return undefined;
  // 休息到两点 is right, and so are 看老师和我的同学 and 我都不吃.
  if (/到<[^>]*>$/.test(act) || (/<[^>]*[hp][^>]*>$/.test(act) && last[0]?.startsWith('和')))
    return undefined;
  if (adverb.startsWith('都') && !/们|和|跟/.test(who.join(''))) return undefined;
  return {
    found,
    part: unmarked(
      [...who, tellsWhen ? '是' : '', time, age, ago, ...often, ...how, scene, act, end].join(''),
    ),
    why: {
      fr: 'Quand, avec qui et où viennent avant le verbe, dans cet ordre.',
      en: 'When, with whom and where come before the verb, in this order.',
    },
  };
};
