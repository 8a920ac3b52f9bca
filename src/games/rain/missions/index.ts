/** All missions, in the order in which the settings offer them. A new one is a folder and a line. */
import type { RainText } from '../texts';
import { copy } from './copy';
import { example } from './example';
import { listen } from './listen';
import type { Mission } from './mission';
import { readAll } from './read-all';
import { readTranslate } from './read-translate';
import { say } from './say';
import { translate } from './translate';
import { write } from './write';

/** Those that have texts. */
type Name = RainText extends infer Text ? (Text extends `missions.${infer Id}.name` ? Id : never) : never;

export const missions: Record<string, Mission> = {
  say,
  translate,
  write,
  copy,
  readTranslate,
  example,
  readAll,
  listen,
} satisfies Record<Name, Mission>;
