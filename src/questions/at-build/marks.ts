/** Marks that a writer sets in a text: `{…}` around the words that prove an answer, and `（right/wrong/…）` for a gap. */

/** Of several questions or gaps, `{2…}` proves the second one, and `{13…}` the first and the third. */
export type Marked = { text: string; proofs: string[][] };

const gap = /（([^（）]*\/[^（）]*)）/g;

/** The words of each gap, the right one first. */
export const gapsIn = (text: string): string[][] =>
  [...text.matchAll(gap)].map(([, words = '']) => words.split('/'));

/** Gaps as `show` tells, by their place. */
export function withGaps(text: string, show: (words: string[], place: number) => string): string {
  let place = 0;
  return text.replace(gap, (_, words: string) => show(words.split('/'), place++));
}

/** Takes the braces out of a text, and gives the words between them to the questions that they prove. */
export function unmarked(source: string): Marked {
  const proofs: string[][] = [];
  const open: { of: number[]; from: number }[] = [];
  let text = '';
  for (const [part, digits] of source.matchAll(/\{(\d*)|\}|[^{}]+/g)) {
    if (digits !== undefined)
      open.push({ of: digits ? [...digits].map((digit) => Number(digit) - 1) : [0], from: text.length });
    else if (part !== '}') text += part;
    else {
      const { of, from } = open.pop() ?? { of: [], from: 0 };
      const words = withGaps(text.slice(from), ([right = '']) => right);
      for (const question of of) (proofs[question] ??= []).push(words);
    }
  }
  return { text, proofs };
}

/** Whether each brace that opens is closed. */
export function isClosed(source: string): boolean {
  let depth = 0;
  for (const sign of source) {
    if (sign === '{') depth++;
    if (sign === '}' && --depth < 0) return false;
  }
  return depth === 0;
}
