/** What learners read about an answer that isn’t Chinese. Each line has a pattern, then the reason in French, English and Chinese. */
import type { Locale } from '@/lib/locale';

/**
 * Every locale needs its text: one more in `Locale` won't compile until each reason here has it.
 */
export type Reason = Record<Locale, string>;

/**
 * Put into the patterns of `sure` and `harmless`. Its group must not capture, or it would shift
 * what `$1` and `$2` stand for there. `[^小]时` keeps 小时, a length of time, from passing for a
 * moment, while 睡觉时 is one.
 */
const time =
  '(?:[今明昨去后前每][天年晚]|每个?(?:月|星期|周)|早上|早晨|上午|中午|下午|晚上|夜里|[\\d一两二三四五六七八九十][点月]|星期.|周[末一二三四五六日]|现在|[这上下]个?(?:学期|月|周末?|星期)|时候|[^小]时|[以之年天月课饭觉学业班赛][前后]|\\d年)';
/**
 * It doesn't capture either: the tables write `(${adverb}+)` around it, so that adverbs in a row,
 * such as 也都, fill `$1` together.
 */
const adverb =
  '(?:也|都|就|才|还|只|又|再|已经|常常?|经常|总是|一直|一起|马上|不|没|别|很|最|更|太|真|非常|也许|可能|大概|刚|突然)';
/**
 * Stands inside square brackets in `sure`, so each sign counts by itself and longer measure words
 * can't be added here. With it, `-张` is told as a missing measure word, not just as a missing
 * word.
 */
const units = '个本张条只位件辆台家把双场部首间棵座种份支块杯瓶套所句';

/** Changes, by the names that `change.ts` gives them, that an answer always needs. */
const sure = `
^\\^?(?:什么|谁|哪.?|怎么|多少|几.?)~ | Le mot interrogatif reste à la place de la réponse. | The question word stays where the answer would stand. | 疑问词要放在回答的位置上。
^\\^?(${adverb}+)~ | « $1 » se place juste devant le verbe ou l’adjectif. | “$1” goes right before the verb or the adjective. | “$1”要紧跟在动词或形容词前面。
~(${adverb}+)$ | « $1 » se place juste devant le verbe ou l’adjectif. | “$1” goes right before the verb or the adjective. | “$1”要紧跟在动词或形容词前面。
^[^^]\\S*~\\S{0,9}${time}$ | Le moment se dit avant le verbe. | The time goes before the verb. | 时间要放在动词前面。
^[^^]\\S*~在|^\\+在\\S+ $ | Le lieu se dit avant le verbe. | The place goes before the verb. | 地点要放在动词前面。
^[^^]\\S*~([从跟和给对用为向往把被比按]) | « $1 » et ce qui le suit se disent avant le verbe. | “$1” and what follows it go before the verb. | “$1”和它后面的词要放在动词前面。
^[^^]\\S*~[我你您他她大]\\S{0,3}$ | Qui fait l’action se dit avant le verbe. | Whoever does something goes before the verb. | 谁做，谁就放在动词前面。
^\\^?(\\S{1,6})~([多早晚])$ | « $2 » se place avant « $1 ». | “$2” goes before “$1”. | “$2”要放在“$1”前面。
~\\S+的$ | Ce qui décrit un nom se place devant lui, avec 的. | What describes a noun goes before it, with 的. | 定语要放在名词前面，用“的”连接。
^\\^?([了着过得的里上]|[以之][前后]|的?时候)~(\\S{1,8})$ | « $1 » vient après « $2 ». | “$1” comes after “$2”. | “$1”要放在“$2”后面。
^不>没 | 有 et ce qui n’a pas eu lieu se nient avec 没. | 有 and what didn’t happen take 没. | “有”和没发生的事用“没”。
^没有?>不 | 没 nie 有 et ce qui n’a pas eu lieu ; le reste se nie avec 不. | 没 is for 有 and what didn’t happen; the rest takes 不. | “没”只用于“有”和没发生的事，其他用“不”。
^[没不]>别 | Pour demander de ne pas faire, on dit 别. | To ask somebody not to do something, say 别. | 叫人不要做什么，要说“别”。
^[问做]>让 | Faire faire se dit 让. | To make somebody do something is 让. | 使别人做事要说“让”。
^二>两 | Quand on compte, deux se dit 两. | When you count, two is 两. | 数东西的时候说“两”。
^两>二 | Dans les dates et après 第, deux se dit 二. | In dates and after 第, two is 二. | 日期里和“第”后面说“二”。
^[的地得]>([的地得]) | De s’écrit 的, 地 ou 得 : ici, c’est « $1 ». | De is written 的, 地 or 得: here it’s “$1”. | “的、地、得”不一样，这里用“$1”。
^[也和]>([和也]) | 和 relie des noms, 也 des actions : ici, c’est « $1 ». | 和 joins nouns, 也 joins actions: here it’s “$1”. | “和”连接名词，“也”连接动作，这里用“$1”。
^\\+是 (?:很|真|太|非常|特别|最|更) | Un adjectif se passe de 是. | An adjective needs no 是. | 形容词前面不用“是”。
^(?:\\+和 |和>) | « 和 » ne relie que des noms. | “和” joins nouns only. | “和”只连接名词。
^\\+(${adverb}|会|能|可以) [我你您他她大每这那] | « $1 » se place juste devant le verbe. | “$1” goes right before the verb. | “$1”要放在动词前面。
^\\+[两三四几] \\S | Entre un nombre et son nom, il faut un spécificatif. | Between a number and its noun stands a measure word. | 数词和名词之间要用量词。
^\\+([我你他她它]们?) $ | Ce verbe ne prend pas d’objet : « $1 » est de trop. | This verb takes no object: “$1” is too much. | 这个动词后面不能带“$1”。
^\\+([吗对为被给离个觉]) | « $1 » est de trop. | “$1” is one word too many. | “$1”是多余的。
^-([${units}]) | Il manque le spécificatif « $1 ». | The measure word “$1” is missing. | 少了量词“$1”。
^-([的得了很在上完好到来去]) | Il manque « $1 ». | “$1” is missing. | 少了“$1”。
`;

/** Others, which explain an answer where nothing else is wrong. */
const likely = `
^\\^?(\\S{1,8})~(\\S{1,8})$ | « $2 » se place avant « $1 ». | “$2” goes before “$1”. | “$2”要放在“$1”前面。
^\\+(\\S{1,4}) | « $1 » est de trop. | “$1” is too much. | “$1”是多余的。
^-(\\S{1,4}) | Il manque « $1 ». | “$1” is missing. | 少了“$1”。
^(\\S{1,4})>(\\S{1,4}) | Ici, on dit « $2 » et pas « $1 ». | Here it’s “$2”, not “$1”. | 这里说“$2”，不说“$1”。
`;

export const otherwise: Reason = {
  fr: 'Le sens y est, mais cela ne se dit pas ainsi en chinois.',
  en: 'The meaning’s there, but Chinese doesn’t put it that way.',
  'zh-CN': '意思对，但是中文不这么说。',
};

/** What is free in Chinese: some words more, the time before or after whoever does something, and this or that at the beginning. */
export const harmless = new RegExp(
  [
    '^\\+(?:我们?|你们?|您|大家|就|还|来|已经|一直|[这那]个|[我你他她]们?的|所有的) \\S',
    `^\\^(?![以之时])\\S{0,6}${time}~`,
    `^\\^\\S{1,4}~\\S{0,6}${time}$`,
    '^\\^?[这那]\\S{1,5}~[我你您他她]们?\\S{2,}$',
  ].join('|'),
  'u',
);

/** What is never right in an answer, however well its parts go together. */
const never = `
^(?:(?!知道|清楚|记得|告诉).)*?(\\S{1,2})[不没]\\1.*吗[？?]?$ | « $1不$1 » pose déjà la question, sans 吗. | “$1不$1” asks already, without 吗. | “$1不$1”已经是问句，不用“吗”。
(?:^|[^有了早晚快慢])一点儿?[贵疼累难远忙饿] | « Un peu » devant un adjectif se dit 有点儿. | “A bit” before an adjective is 有点儿. | 形容词前面说“有点儿”。
^([吗呢们]|吧(?!台)|的(?![士确])|了(?![解不])) | Aucune phrase ne commence par « $1 ». | No sentence begins with “$1”. | 句子不能用“$1”开头。
(?:^|[^首成得])([很也都从第])[。！？!?]?$ | Aucune phrase ne finit par « $1 ». | No sentence ends with “$1”. | 句子不能用“$1”结尾。
`;

/**
 * Makes one fault of each line and keeps their order. Without `trim`, the line breaks at both ends
 * of a table would give empty patterns, which match everything; a blank line between two rules
 * would do the same.
 */
const read = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((line) => {
      // Only a bar with a space on both sides parts the columns, so patterns may have bars of
      // their own: `^(?:\\+和 |和>)` stays whole because no space follows its bar. A fifth column
      // would be dropped, and a missing one is an empty text.
      const [pattern = '', fr = '', en = '', zh = ''] = line.split(' | ');
      return { pattern: new RegExp(pattern, 'u'), fr, en, zh };
    });
/**
 * Read as the module loads, so a malformed pattern fails on import and not at an answer. The
 * patterns of `likely` are broad and also fit much of what `sure` explains better: `-张` is in
 * both. Whoever uses both should ask `sureFaults` first.
 */
export const [neverRight, sureFaults, likelyFaults] = [read(never), read(sure), read(likely)];

/** The reason for the first of some faults that a change or an answer shows. */
export function reasonFor(name: string, faults: typeof sureFaults): Reason | undefined {
  // The order of the lines decides: `去~他现在` fits the rule about time and the later one about who
  // acts, and gets the first. A new rule belongs before any broader one.
  const fault = faults.find(({ pattern }) => pattern.test(name));
  if (!fault) return undefined;
  // The pattern has just matched, so there's a result. A pattern without groups leaves both empty,
  // and a third group would be ignored. `说~多` gives 说 and 多, which makes “多” goes before “说”.
  const [, one = '', other = ''] = name.match(fault.pattern)!;
  // A text may name a piece more than once, hence `replaceAll`: for 你去不去吗？, “$1不$1” becomes “去不去”.
  const fill = (text: string) => text.replaceAll('$1', one).replaceAll('$2', other);
  return { fr: fill(fault.fr), en: fill(fault.en), 'zh-CN': fill(fault.zh) };
}
