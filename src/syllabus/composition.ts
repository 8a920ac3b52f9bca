/** How a character is put together, read from its ideographic description. */
import texts from 'texts:syllabus.structures';
import type { Locale } from '@/lib/locale';

/** Marks in a description that are no part: ※, and ？ for a part that is no character. */
const notParts = /[\u2ff0-\u2ffd※？?]/gu;

const structures: Record<string, string> = {
  '⿰': 'stLR',
  '⿱': 'stTB',
  '⿲': 'st3H',
  '⿳': 'st3V',
  '⿴': 'stEnv',
  '⿵': 'stSemi',
  '⿶': 'stSemi',
  '⿷': 'stSemi',
  '⿸': 'stCorner',
  '⿹': 'stCorner',
  '⿺': 'stBottom',
  '⿻': 'stCross',
};

export const partsOf = (description = ''): string[] => [...description.replace(notParts, '')];

/** The arrangement of the parts, in words; empty when the description doesn't tell. */
export function structureOf(description = '', locale: Locale = 'fr'): string {
  const sign = [...description].find((one) => structures[one]);
  return sign ? texts[locale][structures[sign]!] : '';
}
