export type Role = 'learner' | 'teacher';

/** What lets somebody into a room, as long as its door is open. */
export type Entry = { lesson: number; role: Role; userId: string };

/** In minutes; no lesson runs over so long. */
export const entryLife = 12 * 60;
