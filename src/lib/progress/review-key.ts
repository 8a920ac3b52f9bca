/** Under what name spaced repetition knows a word of the official list; homographs share one. */
export const wordKey = (word: string) => `hsk-vocab-${word.replace(/\d+$/, '')}`;
