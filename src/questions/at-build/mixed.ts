import { createHash } from 'node:crypto';

/** A mixed order that is the same in every build for the same name. */
export function mixed<T>(list: readonly T[], name: string): T[] {
  const ranked = list.map((item) => {
    const rank = createHash('sha1')
      .update(name + JSON.stringify(item))
      .digest('hex');
    return { item, rank };
  });
  return ranked.sort((a, b) => (a.rank < b.rank ? -1 : 1)).map(({ item }) => item);
}

/** Never in the order that is asked for. */
export function scrambled(parts: string[], name: string): string[] {
  const shown = mixed(parts, name);
  return shown.join() === parts.join() ? shown.toReversed() : shown;
}

/** Of four questions in a row, the right answers take each place once, in mixed order. */
const placeOf = (number: number, paper: string) =>
  mixed([0, 1, 2, 3], `${paper} ${Math.floor(number / 4)}`)[number % 4]!;

/** The four answers of a question as they are shown; they come with the right one first. */
export function answersIn([right = '', ...wrong]: string[], number: number, paper: string) {
  return { right, options: mixed(wrong, `${paper} ${number}`).toSpliced(placeOf(number, paper), 0, right) };
}
