/** The character dictionary of the syllabus screens, and the shapes of the strokes. */
import { characterEntries, drawingOf } from '../base/characters';
import type { CharDictFrRecord, CharDictRecord } from '../syllabus-record';

/** The names of the table, as the pages know them. */
const types: Record<string, CharDictRecord['ety']['type']> = {
  pictophonetic: 'pictophonetic',
  simplified: 'simplified',
  ideographic: 'semantic',
  pictographic: 'indic',
};

export const dictionary = (): Record<string, CharDictRecord> =>
  Object.fromEntries(
    [...characterEntries()].map(
      ([sign, { en, readings, radical, composition, origin, originEn, sense, sound }]) => [
        sign,
        {
          def: en,
          py: readings.join(' / '),
          rad: radical,
          dec: composition,
          ety: { type: types[origin], hint: originEn, semantic: sense, phonetic: sound },
        },
      ],
    ),
  );

export const frenchDictionary = (): Record<string, CharDictFrRecord> =>
  Object.fromEntries(
    [...characterEntries()].flatMap(([sign, { fr, originFr }]) =>
      fr || originFr ? [[sign, { d: fr, h: originFr }]] : [],
    ),
  );

/** Each character's strokes, by its code point. */
export const strokes = (): Record<string, string> =>
  Object.fromEntries(
    [...characterEntries().keys()].map((sign) => [
      sign.codePointAt(0)!.toString(16).padStart(4, '0'),
      drawingOf(sign),
    ]),
  );
