import { numbersOf, type Said } from './said';

/** These are no numbers by themselves: midi, half, neuf. */
const vague =
  /midi|minuit|noon|midnight|mid-?day|moitie|half|半|demi|quart|second|aine$|dozen|neuf$|century|siecle/;

const onTheClock = /点|heure|\dh|\d h(?!\p{L})|o’clock|\d ?[ap]\.?m|\bat /u;
/** How far a number may be from the one that was asked for: eight in the evening is 20h. */
const shiftsOf = ({ text }: Said) => (onTheClock.test(text) ? [0, 12, -12] : [0]);

/** Another number in the place of the one that was asked for. */
export function changesNumbers(answer: Said, given: Said[]): boolean {
  const asked = given.flatMap(numbersOf).map(({ value }) => value);
  const named = numbersOf(answer);
  const shifts = shiftsOf(answer);
  const strange = named.filter(
    ({ value }) => value > 1 && !shifts.some((shift) => asked.includes(value + shift)),
  );
  // “Un” is “a”, too, but 一个 for 三个 is another number.
  const isOne = answer.language === 'zh' && named.some(({ value }) => value === 1) && !asked.includes(1);
  const isMissing = asked.some((one) => !named.some(({ value }) => value === one));
  // “Both” is “tous les deux”.
  return (
    (isOne && isMissing && named.length === numbersOf(given[1]!).length) ||
    strange.some(({ text, value }) => isMissing || (value > 2 && !vague.test(text)))
  );
}
