import type { Word } from '@/syllabus/base';
import { cut } from '@/syllabus/base/cut';
import { formsOf } from '@/syllabus/base/lexicon';
import { rank } from '@/syllabus/base/official';
import type { Lesson, Line } from './course';
import type { Taught } from './taught';

type Example = Pick<Line, 'source' | 'fr' | 'en'>;

/**
 * The sentences of a lesson's words, the most familiar first. Where all hold something new, a line of the lesson itself leads
 * on to them, each time another one.
 */
export function examplesIn(lesson: Lesson, words: readonly Word[], taught: Taught): Map<Word, Example[]> {
  const level = rank(lesson.level as Word['level']);
  const strange = ({ source }: Example) => taught.unknownIn([source], level).length;
  const lines = lesson.scenes
    .flatMap((scene) => scene.lines)
    .filter((line) => line.source.length < 15 && !strange(line))
    .map((line) => ({ line, texts: cut(line.source, level).map(({ text }) => text), given: 0 }))
    .sort((a, b) => b.line.source.length - a.line.source.length);

  return new Map(
    words.map((word) => {
      const sentences = word.sentences.toSorted((a, b) => strange(a) - strange(b));
      if (sentences.some((sentence) => !strange(sentence))) return [word, sentences];
      const forms = formsOf(word.text).map(([form]) => form);
      const [own] = lines
        .filter(({ texts }) => texts.some((text) => forms.includes(text)))
        .sort((a, b) => a.given - b.given);
      if (!own) return [word, sentences];
      own.given++;
      return [word, [own.line, ...sentences]];
    }),
  );
}
