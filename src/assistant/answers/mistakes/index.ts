import type { Line, Meaning } from '../talk';
import { wrongMeasure } from './measure-words';
import { wrongOrder } from './order';
import { mistakes } from './rules';

export type Correction = { text: string; why: Meaning };

function againstRules(text: string): Correction | undefined {
  let right = text;
  let why: Meaning | undefined;
  for (const mistake of mistakes) {
    const mended = right.replace(mistake.found, mistake.right as string);
    if (mended === right) continue;
    right = mended;
    why ??= mistake.why;
  }
  return why && { text: right, why };
}

/** The sentence as it should be, with the reason for its first mistake; nothing where no rule finds one. */
export function correct(text: string): Correction | undefined {
  let mended: Correction | undefined;
  for (const mend of [wrongOrder, againstRules, wrongOrder, wrongMeasure]) {
    const found = mend(mended?.text ?? text);
    if (found) mended = { text: found.text, why: mended?.why ?? found.why };
  }
  return mended;
}

/** How the teacher puts it: she says the sentence as it should be, and tells why when she is asked. */
export const mendedLine = ({ text }: Correction): Line => [`（我们说：${text}）`, '', ''];
export const noMistake: Line = [
  '我没看到常见的错误。',
  'Je n’y vois aucune faute courante.',
  'I see no common mistake in it.',
];
