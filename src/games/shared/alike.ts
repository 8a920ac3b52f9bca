/** Whether the meaning of one word would do for the other. */
export type Alike = (a: string, b: string) => boolean;

/** Reads the lines that the build has put into the page: a word, then all that it can be taken for. */
export function readAlike(lines = document.body.dataset['alike'] ?? ''): Alike {
  const groups = lines.split('|').map((line) => line.split(' '));
  const has = (word: string, other: string) =>
    groups.some(([first, ...others]) => first === word && others.includes(other));
  return (a, b) => has(a, b) || has(b, a);
}
