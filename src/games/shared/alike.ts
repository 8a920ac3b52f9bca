/** Whether the meaning of one word would do for the other. */
export type Alike = (a: string, b: string) => boolean;

/** Reads lines of a word and all that it can be taken for. */
export function alikeIn(lines: readonly string[] = []): Alike {
  const pairs = new Set(
    lines.flatMap((line) => {
      const [first, ...others] = line.split(' ');
      return others.map((other) => `${first} ${other}`);
    }),
  );
  return (a, b) => pairs.has(`${a} ${b}`) || pairs.has(`${b} ${a}`);
}
