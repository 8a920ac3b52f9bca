/** Says a learner's own words back, as one does who has listened: 我周末看电影 becomes 哦，你周末看电影。 */
import { type Dice, pick } from '@/lib/chance';
import type { Line, Memory } from '../talk';

const swap: Record<string, string> = { 我: '你', 你: '我', 您: '我' };
const opening = /^(?:因为|所以|但是|可是|不过|虽然|而且|然后|还有|平时|其实)/;
const longest = 14;
const openings = ['哦，', '嗯，', '是吗，'];

/** The longest part that tells something by itself. */
export function echo(text: string, dice: Dice = Math.random): Line | undefined {
  const parts = text
    .split(/[，。！!；,.\n]/)
    .map((part) => part.trim().replace(opening, ''))
    .filter(
      (part) =>
        /^(?:我|你的|跟|公司|老板|同事|孩子|学校|它|他|她|今天|昨天|明天|星期|周末|早上|晚上|下午|最近|去年|每天|常常|有时候)/.test(
          part,
        ) &&
        part.length >= 3 &&
        part.length <= longest &&
        !/(.)\1\1/u.test(part) &&
        !/[？?]|吗$|呢$|吧$/.test(part),
    );
  const [part] = parts.sort((a, b) => b.length - a.length);
  return part
    ? [`${pick(openings, dice)}${part.replace(/[我你您]/g, (one) => swap[one]!)}。`, '', '']
    : undefined;
}

/** What one asks who wants to hear more, and the level from which it is understood. */
const further: [pattern: RegExp, ask: Line, level: number][] = [
  [
    /历史|朝代/,
    ['你最喜欢哪个朝代？', 'Quelle dynastie préfères-tu ?', 'Which dynasty do you like best?'],
    4,
  ],
  [
    /觉得|认为|应该|影响|虽然/,
    ['能说一个例子吗？', 'Tu peux donner un exemple ?', 'Can you give an example?'],
    4,
  ],
  [
    /觉得|认为|应该|影响|可能/,
    ['你的朋友也这样想吗？', 'Tes amis pensent-ils comme toi ?', 'Do your friends think so too?'],
    4,
  ],
  [
    /^(?!.*(?:[今明后]天|[今明后]年|周|星期|月|号|晚上|下午)).*(?:打算|准备|想|要).*[去来回]/,
    ['什么时候去？', 'Quand pars-tu ?', 'When are you going?'],
    2,
  ],
  [/打算|决定|觉得|喜欢|爱|想/, ['为什么呢？', 'Pourquoi ?', 'Why?'], 2],
  [/(?:去|看|吃|玩|爬|参加|参观).*了/, ['跟谁一起？', 'Avec qui ?', 'Who with?'], 2],
  [/我.*(?:工作|上班|公司)/, ['累不累？', 'C’est fatigant ?', 'Is it tiring?'], 2],
  [/我.*(?:学(?![生校])|练)/, ['难不难？', 'C’est difficile ?', 'Is it difficult?'], 2],
];

/** Nothing that was asked already, or told by itself. */
export const askFurther = (told: string, { seen, level }: Memory): Line | undefined =>
  further.find(
    ([pattern, [ask], from]) =>
      from <= level && pattern.test(told) && !seen.includes(ask) && !/因为|累|难|[跟和]/.test(told),
  )?.[1];
