/** All missions, in the order in which the settings offer them. */
import { copy } from './copy';
import { example } from './example';
import { listen } from './listen';
import type { Mission } from './mission';
import { readAll } from './read-all';
import { readTranslate } from './read-translate';
import { say } from './say';
import { translate } from './translate';
import { write } from './write';

export const missions: Record<string, Mission> = {
  say,
  translate,
  write,
  copy,
  readTranslate,
  example,
  readAll,
  listen,
};
