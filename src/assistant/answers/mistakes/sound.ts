/** Which repairs are never shown, however likely: those that tell something else. */
import type { Marked } from './kinds';

const isPerson = (one?: Marked): one is Marked => !!one && /[ph]/.test(one.kind) && !/v/.test(one.kind);
const textOf = (sentence: Marked[]) => sentence.map(({ text }) => text).join('');
const people = (sentence: Marked[]) => sentence.filter(isPerson).map(({ text }) => text);

/** Nobody changes places with anybody else, or is parted from whom they belong to. */
export function tellsTheSame(said: Marked[], mended: Marked[]): boolean {
  const [before, after] = [people(said), people(mended)];
  // 朋友我哥哥的 becomes 我哥哥的朋友.
  const belongs = () =>
    mended.some(
      (one, i) =>
        isPerson(one) &&
        mended[i + 1]?.text === '的' &&
        !textOf(said).includes(textOf(mended.slice(i, i + 3))),
    );
  if (`${before}` !== `${after}` && `${before.sort()}` === `${after.sort()}` && !belongs()) return false;
  return said.every((one, i) => {
    const next = said[i + 1];
    if (!isPerson(next)) return true;
    // 我和妈妈 doesn't become 我妈妈.
    if (one.text === '和' && isPerson(said[i - 1])) return mended.some(({ text }) => /^[和跟，]$/.test(text));
    if (!/p/.test(one.kind) || !/h/.test(next.kind)) return true;
    return mended.some(
      ({ text }, j) => text === one.text && [next.text, '的', '叫'].includes(mended[j + 1]?.text ?? ''),
    );
  });
}
