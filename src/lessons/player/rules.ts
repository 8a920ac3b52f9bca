/** The pass marks of the player: a fraction for questions, a percentage for reading aloud. */
export const PASS = 0.8;
export const READ_PASS = 70;
export const DEFAULT_ID = 'lecon-1';
