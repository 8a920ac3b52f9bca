/** The levels of the official lists, in their order. Characters to write have one list for the first two. */
export const levelKeys = ['1', '2', '3', '4', '5', '6', '7-9'];
export const writeKeys = ['1-2', '3', '4', '5', '6', '7-9'];

/** A training level behind “HSK”, as learners read it: "7" stands for the band 7–9. */
export const bandOf = (level: string | number): string => String(level).replace(/^7(-9)?$/, '7–9');

export const levelLabel = (level: string) => (level === '1-2' ? 'HSK 1–2' : `HSK ${level}`);
