import { shuffled } from '@/lib/chance';
import type { Item } from '../item';
import { isWithin } from './fitting';
import type { Wanted } from './set';

/** With fewer questions than this, one would soon know them by heart. */
const few = 12;

/**
 * The questions about each text of a level that the learner can be asked; while there are few, those of the levels below follow.
 * Those on the subject of the unit that led here come first.
 */
export async function aboutTexts<T>(
  { locale, level, levels, met, unit }: Wanted,
  fetch: (locale: Wanted['locale'], level: string) => Promise<T[]>,
  make: (text: T, level: string) => Item[],
): Promise<Item[][]> {
  const below = Object.keys(levels)
    .filter((one) => one <= level)
    .sort()
    .reverse();
  const found: Item[][] = [];
  for (const one of below) {
    const isOnSubject = (text: T) =>
      one === level && unit !== undefined && ([text].flat()[0] as { unit?: number }).unit === unit;
    const texts = shuffled(await fetch(locale, one));
    for (const text of [...texts.filter(isOnSubject), ...texts.filter((one) => !isOnSubject(one))]) {
      const items = make(text, one).filter(isWithin(met));
      if (items.length) found.push(items);
    }
    if (found.flat().length >= few) break;
  }
  return found;
}
