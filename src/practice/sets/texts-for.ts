import { shuffled } from '@/lib/chance';
import type { Wanted } from './set';

/** What a level has of texts; while it has none, what the one below has. */
export async function textsFor<T>(
  { locale, level, levels }: Wanted,
  fetch: (locale: Wanted['locale'], level: string) => Promise<T[]>,
): Promise<{ text: T; level: string }[]> {
  const below = Object.keys(levels)
    .filter((one) => one <= level)
    .sort()
    .reverse();
  for (const one of below) {
    const found = await fetch(locale, one);
    if (found.length) return shuffled(found).map((text) => ({ text, level: one }));
  }
  return [];
}
