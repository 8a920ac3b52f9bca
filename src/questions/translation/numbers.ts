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
  /** The second, not two. */
  isPlace: boolean;
  /** In two weeks, not for two weeks. */
  isAhead: boolean;
};

const place = /(?:th|first|second|third|eme|premiere?)$/;
/** Behind digits: 2nd, 2e. */
const placeEnding = /^(?:st|nd|rd|th|er|re|e|eme)\b/;
const days = /^(?:day|jour|week|semaine|month|moi|year|an)$/;

function countsIn({ text, language, numbers }: Said): Count[] {
  let rest = text;
  return numbers.map(({ text: number, value }, i) => {
    const at = rest.indexOf(number);
    const before = rest.slice(0, at);
    rest = rest.slice(at + number.length);
    const [between = ''] = rest.split(numbers[i + 1]?.text ?? /$/);
    const [counted = ''] = between.match(language === 'zh' ? /\p{Script=Han}{2}/u : /[a-z]{3,}/) ?? [];
    const thing = counted.replace(/s$/, '');
    return {
      value,
      thing,
      isVague: /^(?:une?|one|1|一)$/.test(number),
      isPlace: place.test(number) || placeEnding.test(rest),
      isAhead: /\b(?:in|dans) $/.test(before) && days.test(thing),
    };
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
  /** “Twice” for “the second”. */
  const isOtherwise = (one: Count, other: Count) =>
    !!other.thing && (one.isPlace !== other.isPlace || (one.isAhead && !other.isAhead));
  const isMisused = (one: Count) => {
    const same = right.filter(({ value }) => value === one.value);
    return one.value > 1 && !!one.thing && !!same.length && same.every((other) => isOtherwise(one, other));
  };
  return hasMore(own, right) || hasMore(right, own) || own.some(isExchanged) || own.some(isMisused);
}
