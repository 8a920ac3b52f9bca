/** Runs before anything shows: the page takes the reader's language, and its texts wait until they stand in it. */
import { expectedLocale } from './localisation';
import { raiseVeil } from './veil';

document.documentElement.lang = expectedLocale();
raiseVeil();
