import { createHash } from 'node:crypto';
import { recordingStamp } from '@/syllabus/at-build/recordings';
import { commonStamp, officialStamp } from '@/syllabus/base';
import { storedFor } from '@/syllabus/base/stored';
import type { Own } from '@/syllabus/items/pool';
import { waysOf } from '@/syllabus/translations';

/**
 * What follows for some words from the meanings of all: their wrong answers, and how their sentences can be translated.
 */
function besides({ words, examples, rivals }: Own): string {
  const found = [
    words.map((word) => [word.fr, word.en, rivals(word)]),
    examples.map(({ others }) => others),
    examples.map(waysOf),
  ];
  return createHash('sha1').update(JSON.stringify(found)).digest('hex');
}

/**
 * What is made of some words of a level, made anew only when one of their sentences has changed, or what follows for them from
 * what any word means. Whatever else it depends on comes as `others`. `module` and `name` are those of `stored`.
 */
export function madeOf<T>(words: Own, module: string, name: string, make: () => T, others?: unknown): T {
  const numbers = words.words.map(({ n }) => n);
  const sentences = words.examples.map(({ nth, source, fr, en }) => [nth, source, fr, en]);
  const own = JSON.stringify([numbers, sentences]);
  const more = storedFor(commonStamp() + own, module, `${name}-besides`, () => besides(words));
  return storedFor(JSON.stringify([officialStamp(), own, more, others, recordingStamp]), module, name, make);
}
