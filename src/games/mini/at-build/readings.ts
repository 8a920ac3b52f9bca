import { characterEntries } from '@/syllabus/base/characters';
import { withoutTones } from '@/syllabus/syllables';

/** Each character that isn't always typed alike, with all that it can be: "行 xing hang|…". */
export const severalReadings = (): string =>
  [...characterEntries()]
    .map(([sign, { readings }]) => [sign, ...new Set(readings.map(withoutTones))])
    .filter(({ length }) => length > 2)
    .map((line) => line.join(' '))
    .join('|');
