/** How many there are, and of what. */
import type { Said } from './said';

/** Eight in the evening is 20h. */
const onTheClock = /点|heure|\dh|\d h(?!\p{L})|o’clock|\d ?[ap]\.?m|\bat /u;

type Count = {
  value: number;
  /** The word behind it tells what is counted. */
  thing: string;
  /** “Un” is “a”, too. */
  isVague: boolean;
};

function countsIn({ text, language, numbers }: Said): Count[] {
  let rest = text;
  return numbers.map(({ text: number, value }, i) => {
    rest = rest.slice(rest.indexOf(number) + number.length);
    const [between = ''] = rest.split(numbers[i + 1]?.text ?? /$/);
    const [thing = ''] = between.match(language === 'zh' ? /\p{Script=Han}{2}/u : /[a-z]{3,}/) ?? [];
    return { value, thing: thing.replace(/s$/, ''), isVague: /^(?:une?|one|1|一)$/.test(number) };
  });
}

/** Whether an answer has other numbers than its model, or has exchanged them: two sons and a daughter. */
export function changesNumbers(answer: Said, model: Said): boolean {
  const [own, right] = [countsIn(answer), countsIn(model)];
  const shifts = [answer, model].some(({ text }) => onTheClock.test(text)) ? [0, 12, -12] : [0];
  const hasMore = (one: Count[], other: Count[]) =>
    one.some(
      ({ value, isVague }) => !isVague && !other.some((count) => shifts.includes(count.value - value)),
    );
  const isExchanged = ({ value, thing, isVague }: Count) =>
    !!thing &&
    !isVague &&
    right.some((count) => count.thing !== thing && count.value === value) &&
    (right.some((count) => count.thing === thing && count.value !== value) ||
      new RegExp(`\\b(?:an?|une?) ${thing}\\b`).test(model.text));
  return hasMore(own, right) || hasMore(right, own) || own.some(isExchanged);
}
