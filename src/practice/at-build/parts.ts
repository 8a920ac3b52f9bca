import { createHash } from 'node:crypto';
import { commonStamp, officialStamp } from '@/syllabus/base';
import { stored } from '@/syllabus/base/stored';
import { meantInChinese, meantInForeign } from '@/syllabus/items/meant';
import type { Own } from '@/syllabus/items/pool';

const languages = ['fr', 'en'] as const;

/**
 * What follows for some words from the meanings of all: their wrong answers, the synonyms in their sentences, and the words
 * that translate these.
 */
function besides({ words, examples, synonyms, rivals }: Own): string {
  const texts = new Set(examples.flatMap(({ pieces }) => pieces.map(({ text }) => text)));
  const found = [
    words.map((word) => [word.fr, word.en, rivals(word)]),
    examples.map(({ others }) => others),
    Array.from(texts, (text) => synonyms.of(text)),
    examples.map((example) =>
      languages.map((language) => [
        meantInForeign(example, language, synonyms),
        meantInChinese(example, language, synonyms),
      ]),
    ),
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
  const more = stored(module, `${name}-besides`, [], () => besides(words), commonStamp() + own);
  return stored(module, name, [], make, JSON.stringify([officialStamp(), own, more, others]));
}
