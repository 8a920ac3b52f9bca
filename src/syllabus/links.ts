/** The addresses of the sheets, from any syllabus screen. */
const address = (page: string, values: Record<string, string | number>) =>
  `${page}.html?${Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;

/**
 * The list sends the word's number along; without one, n=0 still stands in the address.
 */
export const wordHref = (word: { w: string; lv: string; n?: number }) =>
  address('officiel-mot', { w: word.w, lv: word.lv, n: word.n || 0 });

export const charHref = (c: string, k: 'read' | 'write' = 'read') => address('officiel-caractere', { c, k });

/**
 * Spreading false adds nothing, so nm is left out only for undefined; an empty name still gives
 * "nm=".
 */
export const pointHref = (lv: string, i: number, name?: string) =>
  address('officiel-point', { lv, i, ...(name !== undefined && { nm: name }) });
