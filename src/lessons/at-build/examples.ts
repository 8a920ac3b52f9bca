import type { Word } from '@/syllabus/base';
import { cut } from '@/syllabus/base/cut';
import { formsOf } from '@/syllabus/base/lexicon';
import { type Level, rank } from '@/syllabus/base/official';
import { isRead } from '@/syllabus/base/pinyin';
import type { Lesson, Line } from './course';
import type { Taught } from './taught';

type Example = Pick<Line, 'source' | 'fr' | 'en'>;

const most = 3;

/**
 * The sentences of some words of a lesson: those that hold nothing but taught words, then lines of the lesson itself, each time
 * others. Only where there are none comes what is the least strange.
 */
export function examplesIn(lesson: Lesson, words: readonly Word[], taught: Taught): Map<Word, Example[]> {
  const level = rank(lesson.level as Level);
  const strange = ({ source }: Example) => taught.unknownIn([source], level).length;
  const lines = lesson.scenes
    .flatMap((scene) => scene.lines)
    .filter((line) => line.source.length < 15)
    .map((line) => ({ line, pieces: cut(line.source, level), given: 0 }))
    .sort((a, b) => b.line.source.length - a.line.source.length);

  return new Map(
    words.map((word) => {
      const forms = formsOf(word.text).map(([form]) => form);
      const own = lines
        .filter(({ pieces }) =>
          pieces.some((piece, i) => forms.includes(piece.text) && isRead(pieces, i, word.pinyin)),
        )
        .sort((a, b) => a.given - b.given);
      const known = word.sentences.filter((sentence) => !strange(sentence));
      const ownKnown = own.filter(({ line }) => !strange(line)).slice(0, Math.max(0, most - known.length));
      for (const one of ownKnown) one.given++;
      const readable = [...known, ...ownKnown.map(({ line }) => line)];
      if (readable.length) return [word, readable];
      const all = [...own.map(({ line }) => line), ...word.sentences];
      return [word, all.toSorted((a, b) => strange(a) - strange(b)).slice(0, 1)];
    }),
  );
}
