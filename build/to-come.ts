/** Addresses that pages already link to and that nobody serves yet. The list only shrinks. */
export const toCome: readonly string[] = [];
