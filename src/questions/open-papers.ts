/** This edition has the papers of HSK 1 only. */
export const isOpenPaper = (key: string) => key === 'hsk1' || key.startsWith('hsk1_');
