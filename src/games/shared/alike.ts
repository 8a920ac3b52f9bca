/** Whether the meaning of one word would do for the other. */
export type Alike = (a: string, b: string) => boolean;

/** Reads the lines that the build has put into the page: a word, then all that it can be taken for. */
export function readAlike(lines = document.body.dataset['alike'] ?? ''): Alike {
  const pairs = new Set(
    lines.split('|').flatMap((line) => {
      const [first, ...others] = line.split(' ');
      return others.map((other) => `${first} ${other}`);
    }),
  );
  return (a, b) => pairs.has(`${a} ${b}`) || pairs.has(`${b} ${a}`);
}
