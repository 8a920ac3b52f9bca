/** Keeps French signs and the groups of long numbers on the line of their words. People write plain blanks. */
export const french = (text: string) =>
  text
    .replace(/« /g, '«\u00a0')
    .replace(/ (?=[»:;?!%])/g, '\u00a0')
    .replace(/(\d) (?=\d{3}(?!\d))/g, '$1\u00a0');

/** The s of a plural, which in French begins at two. */
export const s = (count: number) => (count > 1 ? 's' : '');
