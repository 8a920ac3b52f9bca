import type { TextKey, TextValues } from '../../.data/types/text-key.ts';

/** Every dotted key of the texts. `npm start` and `npm run check` write the list. */
export type { TextKey, TextValues };

/** What the keys below a branch are called there: `title` for `nav.home.title` below `nav.home`. */
export type TextBelow<Branch extends string, Key = TextKey> = Key extends `${Branch}.${infer Name}`
  ? Name
  : never;
