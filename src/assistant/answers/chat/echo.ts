/** Says a learner's own words back, as one does who has listened: 我周末看电影 becomes 哦，你周末看电影。 */
import { type Dice, pick } from '@/lib/chance';
import type { Line } from '../talk';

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
        /^(?:我(?!们)|它|他|她|今天|昨天|明天|星期|早上|晚上|下午)/.test(part) &&
        part.length >= 3 &&
        part.length <= longest &&
        !/[？?]|吗$|呢$/.test(part),
    );
  const [part] = parts.sort((a, b) => b.length - a.length);
  return part
    ? [`${pick(openings, dice)}${part.replace(/[我你您]/g, (one) => swap[one]!)}。`, '', '']
    : undefined;
}
