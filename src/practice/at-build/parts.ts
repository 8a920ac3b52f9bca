import { commonStamp } from '@/syllabus/at-build/base';
import { stored } from '@/syllabus/at-build/stored';
import type { Pool } from '@/syllabus/items/pool';

/**
 * What is made of some words of a level, made anew only when one of their sentences has changed, or what any word means.
 * Whatever else it depends on comes as `others`. `module` and `name` are those of `stored`.
 */
export function madeOf<T>(words: Pool, module: string, name: string, make: () => T, others?: unknown): T {
  const numbers = words.words.map(({ n }) => n);
  const sentences = words.examples.map(({ nth, source, fr, en }) => [nth, source, fr, en]);
  return stored(module, name, [], make, JSON.stringify([commonStamp(), numbers, sentences, others]));
}
