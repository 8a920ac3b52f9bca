/** Makes the file that pages fetch for a lesson, from its source and the base of words. */

import { recordingOf } from '@/syllabus/at-build/recordings';
import type { GrammarPoint, readSame, Word } from '@/syllabus/base';
import type { CharacterEntry } from '@/syllabus/base/characters';
import { cut, shown } from '@/syllabus/base/cut';
import { rank } from '@/syllabus/base/official';
import { pinyinOfEach } from '@/syllabus/base/pinyin';
import type { LessonLine, Scene, Song, Story } from '../lesson';
import type { Block, Lesson, Line } from './course';
import { examplesIn } from './examples';
import { pointsIn } from './points';
import { rivalsOf } from './rivals';
import { sessionsOf, type Taught } from './taught';
import { ringOf, signsOf } from './word-ring';

/**
 * Lookups for everything a lesson refers to: `words` by the names that the lesson lists, `grammar`
 * by the id of a point, `characters` by single sign. `same` tells whether two words pass for one
 * another.
 */
export type Base = {
  words: ReadonlyMap<string, Word>;
  grammar: ReadonlyMap<string, GrammarPoint>;
  characters: ReadonlyMap<string, CharacterEntry>;
  same: ReturnType<typeof readSame>;
};

/**
 * Keeps the order of the lesson, which the sessions then follow. A name that the base lacks is
 * dropped without an error, so the result, and with it `duration_min`, can be shorter than the
 * lesson's list.
 */
export const wordsOf = (lesson: Lesson, words: Base['words']): Word[] =>
  lesson.words.flatMap((name) => words.get(name) ?? []);

/** `taught` holds the words of earlier lessons. */
export function lessonFile(lesson: Lesson, base: Base, taught: Taught) {
  const level = rank(lesson.level as Word['level']);
  // The recording is looked up by the text as shown, while pinyin is made from the source. `word`
  // is passed only for examples of a word, not for lines of the lesson.
  const line = ({ source, fr, en }: Pick<Line, 'source' | 'fr' | 'en'>, word?: Word): LessonLine => ({
    zh: shown(source),
    audio: recordingOf(shown(source)),
    py: pinyinOfEach(source, level, word).join(' '),
    fr,
    en,
  });
  const titles = ({ source, fr, en }: Block) => ({ title: shown(source), title_fr: fr, title_en: en });
  const words = wordsOf(lesson, base.words);
  // Each session carries its own copy of what is known by then, so the caller's `taught` stays as
  // it was.
  const sessions = sessionsOf(words, taught);
  const points = pointsIn(lesson, sessions, base);
  // The keys are the word objects themselves, not their texts: the lookup further down needs the
  // very objects held in `words`, and an entry for each.
  const examples = new Map(sessions.flatMap((one) => [...examplesIn(lesson, one.words, one.taught)]));
  const { story, scenes, song } = lesson;
  // One set for each line, so that `ringOf` can count the lines in which two words stand together;
  // a word said twice in a line counts once.
  const said = [story, ...scenes, song]
    .flatMap((block) => block?.lines ?? [])
    .map(({ source }) => new Set(cut(source, level).map(({ text }) => text)));

  const content: { story?: Story; dialogue?: Scene[]; song?: Song } = {};
  // The answer is 0 for every question, so the option that the source lists first is taken as the
  // right one.
  if (story)
    content.story = {
      ...titles(story),
      paragraphs: story.lines.map((one) => line(one)),
      questions: story.questions.map(({ source, fr, en, options, whyFr, whyEn }) => ({
        q_zh: shown(source),
        q_fr: fr,
        q_en: en,
        options: options.map(shown),
        answer: 0,
        explain_fr: whyFr,
        explain_en: whyEn,
      })),
    };
  if (scenes.length)
    content.dialogue = scenes.map((scene) => ({
      ...titles(scene),
      turns: scene.lines.map((turn) => ({ speaker: turn.speaker, ...line(turn) })),
    }));
  if (song) content.song = { ...titles(song), lyrics: song.lines.map((one) => line(one)) };

  // `examples` here are those of the point and hide the map of the same name above, which belongs
  // to words.
  const grammar = points.map(({ point, of, keys, session, examples }) => ({
    id: point.id,
    name_fr: of.title,
    name_zh: point.name,
    pattern: of.pattern,
    explanation_fr: point.fr,
    explanation_en: point.en,
    introduced_in_session: session,
    // Questions take the first.
    examples: examples.map(({ sentence, near }) => ({ ...line(sentence), near })),
    key_words_in_lesson: keys.map((hanzi) => ({ hanzi })),
  }));
  const keys = grammar.flatMap((point) => point.key_words_in_lesson.map(({ hanzi }) => hanzi));
  // A key of a grammar point may be a word of the lesson, too; without the set it would be listed
  // twice among the rivals.
  const asked = [...new Set([...words.map(({ text }) => text), ...keys])];

  return {
    id: lesson.id,
    hsk_level: lesson.level,
    lesson: lesson.number,
    title_fr: lesson.title.fr,
    title_zh: lesson.title.source,
    status: 'available',
    // A minute for each word.
    duration_min: words.length,
    words: words.map((word) => ({
      id: word.id,
      hanzi: word.text,
      py: word.pinyin,
      pos: word.classes,
      fr: word.fr,
      en: word.en,
      audio: recordingOf(word.text),
      like: rivalsOf(word.text, asked, base.same),
      examples: examples.get(word)!.map((example) => line(example, word)),
      chars: signsOf(word.text).map((sign) => {
        // A sign without an entry still gets its place, with `fr` and `hint` undefined; an empty
        // origin gives no hint either.
        const { fr, originFr } = base.characters.get(sign) ?? {};
        return { c: sign, fr, hint: originFr || undefined };
      }),
      ring: ringOf(word, words, said, base.characters),
    })),
    grammar,
    mini_text: content.story?.paragraphs ?? [],
    content,
  };
}
