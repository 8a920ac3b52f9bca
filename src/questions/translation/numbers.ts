import { numbersOf, type Said } from './said';

/** Eight in the evening is 20h. */
const onTheClock = /点|heure|\dh|\d h(?!\p{L})|o’clock|\d ?[ap]\.?m|\bat /u;

/** Each number of a sentence with the word behind it, which tells what is counted. */
function counts(one: Said) {
  let rest = one.text;
  return numbersOf(one).map(({ text, value }, i, all) => {
    rest = rest.slice(rest.indexOf(text) + text.length);
    const [between = ''] = rest.split(all[i + 1]?.text ?? /$/);
    const [thing = ''] = between.match(one.language === 'zh' ? /\p{Script=Han}{2}/u : /[a-z]{3,}/) ?? [];
    // “Un” is “a”, too, and “un ordinateur neuf” is a new one.
    return { value, thing: thing.replace(/s$/, ''), isVague: /^(?:une?|one|1|一|neuf)$/.test(text) };
  });
}

/** Whether an answer has other numbers than its model, or has exchanged them: two sons and a daughter. */
export function changesNumbers(answer: Said, model: Said): boolean {
  const [own, right] = [counts(answer), counts(model)];
  const shifts = [answer, model].some(({ text }) => onTheClock.test(text)) ? [0, 12, -12] : [0];
  const has = (all: typeof own, number: number) =>
    all.some(({ value }) => shifts.some((shift) => value + shift === number));
  const isOther = (all: typeof own) => (one: (typeof own)[number]) => !one.isVague && !has(all, one.value);
  return (
    own.some(isOther(right)) ||
    right.some(isOther(own)) ||
    own.some(({ value, thing, isVague }) => {
      const isSingle = new RegExp(`\\b(?:an?|une?) ${thing}\\b`).test(model.text);
      const isOtherwise = isSingle || right.some((one) => one.thing === thing && one.value !== value);
      return (
        thing && !isVague && isOtherwise && right.some((one) => one.value === value && one.thing !== thing)
      );
    })
  );
}
