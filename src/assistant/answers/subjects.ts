/*
 * Gathers the subjects under the names by which they are known. isChatting in talk.ts spells out
 * five of these keys, so a key renamed here has to be renamed there.
 */
import { breakDown } from './break-down';
import { chat, chosen, hello } from './chat';
import { dialogues } from './dialogues';
import { goodbye, sorry, thanks } from './goodbye';
import { jokeSubject } from './jokes';
import { levelCheck } from './level-check';
import { pictures } from './pictures';
import { readAloud } from './read-aloud';
import { rest } from './rest';
import type { Subject } from './talk';
import { translation } from './translation';
import { newWords, words } from './words';

/** Everything that the teacher can talk about; of two that a message asks for, the first. */
export const subjects = {
  hello,
  goodbye,
  thanks,
  sorry,
  rest,
  translation,
  levelCheck,
  jokes: jokeSubject,
  dialogues,
  readAloud,
  breakDown,
  newWords,
  chosen,
  pictures,
  words,
  chat,
} satisfies Record<string, Subject>;

/**
 * Stays a union of the exact keys because satisfies checks the object without widening it to
 * Record<string, Subject>.
 */
export type SubjectName = keyof typeof subjects;
