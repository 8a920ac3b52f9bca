/** Makes the file that pages fetch for a lesson, from its source and the base of words. */
import type { GrammarPoint, Word } from '@/syllabus/at-build/base';
import type { CharacterEntry } from '@/syllabus/at-build/characters';
import { shown } from '@/syllabus/at-build/cut';
import { rank } from '@/syllabus/at-build/official';
import { pinyinOfEach } from '@/syllabus/at-build/pinyin';
import type { LessonLine, Scene, Song, Story } from '../lesson';
import type { Block, Lesson, Line } from './course';

export type Base = {
  words: ReadonlyMap<string, Word>;
  grammar: ReadonlyMap<string, GrammarPoint>;
  characters: ReadonlyMap<string, CharacterEntry>;
};

type RingItem = { kind: 'word' | 'char'; t: string; py?: string; fr?: string; ref?: string };

const signsOf = (text: string) => [...new Set(text.match(/[\u4e00-\u9fff]/g))];

/** What stands around a word on its map: the words of the lesson that share a character with it, then its characters. */
function ringOf(word: Word, lesson: Word[], base: Base): RingItem[] {
  const signs = signsOf(word.text);
  const family = lesson.filter((other) => other !== word && signs.some((sign) => other.text.includes(sign)));
  return [
    ...family
      .slice(0, 5)
      .map(({ id, text, pinyin, fr }): RingItem => ({ kind: 'word', t: text, py: pinyin, fr, ref: id })),
    ...signs.map((sign): RingItem => ({ kind: 'char', t: sign, fr: base.characters.get(sign)?.fr })),
  ];
}

export function lessonFile(lesson: Lesson, base: Base) {
  const level = rank(lesson.level as Word['level']);
  const line = ({ source, fr, en }: Pick<Line, 'source' | 'fr' | 'en'>): LessonLine => ({
    zh: shown(source),
    py: pinyinOfEach(source, level).join(' '),
    fr,
    en,
  });
  const titles = ({ source, fr, en }: Block) => ({ title: shown(source), title_fr: fr, title_en: en });
  const words = lesson.words.flatMap((name) => base.words.get(name) ?? []);
  const { story, scenes, song } = lesson;

  const content: { story?: Story; dialogue?: Scene[]; song?: Song } = {};
  if (story)
    content.story = {
      ...titles(story),
      paragraphs: story.lines.map(line),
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
  if (song) content.song = { ...titles(song), lyrics: song.lines.map(line) };

  return {
    id: lesson.id,
    hsk_level: lesson.level,
    lesson: lesson.number,
    title_fr: lesson.title.fr,
    title_zh: lesson.title.source,
    status: 'available',
    duration_min: 5 + 2 * words.length,
    words: words.map((word) => ({
      id: word.id,
      hanzi: word.text,
      py: word.pinyin,
      pos: word.classes,
      fr: word.fr,
      en: word.en,
      examples: word.sentences.map(line),
      chars: signsOf(word.text).map((sign) => {
        const { fr, originFr } = base.characters.get(sign) ?? {};
        return { c: sign, fr, hint: originFr || undefined };
      }),
      ring: ringOf(word, words, base),
    })),
    grammar: lesson.grammar.flatMap(({ id, title }) => {
      const point = base.grammar.get(id);
      if (!point) return [];
      const examples = point.sentences.map(line);
      return [
        {
          id: point.id,
          name_fr: title,
          name_zh: point.name,
          pattern: '',
          explanation_fr: point.fr,
          examples,
          key_words_in_lesson: keysOf(point).map((hanzi) => ({ hanzi })),
        },
      ];
    }),
    mini_text: story?.lines.map(line) ?? [],
    content,
  };
}

/** The words of its name that stand in a sentence of the point: 都, or 因为 and 所以. */
export const keysOf = ({ name, sentences }: GrammarPoint): string[] =>
  (name.match(/[\u4e00-\u9fff]+/g) ?? []).filter((part) => sentences.some(({ zh }) => zh.includes(part)));
