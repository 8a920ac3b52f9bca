/*
 * Produces an SVG for each emoji written in the discover sources. It scans the text of the code
 * and JSON files, reduces the matches to unique codes, and looks each code up in the icon set's
 * table of names. An emoji used in a source is thus drawn without being listed anywhere.
 */
import { createRequire } from 'node:module';
import { codeOf } from '@/discover/emoji';
import { drawing } from '../../../../../../build/pictures';
import { filesBelow, textOf } from '../../../../../../build/reads';

const names = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/chars.json');
/**
 * Keeps a sequence whole: two pictographs joined by U+200D give one match, not two, and a
 * following U+FE0F or skin tone stays attached.
 */
const emojis = /\p{Extended_Pictographic}(?:\u200d\p{Extended_Pictographic}|[\ufe0f\p{Emoji_Modifier}])*/gu;

const texts = filesBelow('src/discover')
  .filter((file) => /\.(tsx?|json)$/.test(file))
  .map(textOf);
/**
 * match returns null for a text without emoji, hence the empty array; the Set drops repeats across
 * files.
 */
const codes = new Set(texts.flatMap((text) => text.match(emojis) ?? []).map(codeOf));

/**
 * Codes that the icon set does not know are left out silently.
 */
export default Object.fromEntries(
  [...codes]
    .filter((code) => code in names)
    .map((code) => {
      const { body, size } = drawing(`fluent-emoji-flat/${names[code]}`);
      return [code, `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}">${body}</svg>`];
    }),
);
