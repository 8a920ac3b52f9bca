/** Sentences of a grammar point without the word that it is about. */
import { diceFor } from '@/lib/chance';
import { type GrammarPoint, readGrammar } from '@/syllabus/base';
import { cut, type Piece } from '@/syllabus/base/cut';
import type { Level } from '@/syllabus/base/official';
import { isRead, pinyinOf } from '@/syllabus/base/pinyin';
import { stored } from '@/syllabus/base/stored';
import { wordPoolOf } from '@/syllabus/items';
import { choices, meaningFor, type Reader, stemFor } from '@/syllabus/items/item';
import type { Candidate, Pool } from '@/syllabus/items/pool';
import { alternatives } from './alternatives';
import { forReaders } from './readers';
import type { Unworded } from './unworded';

/** What a sentence means doesn't tell which of two measure words or particles is missing in it. */
const decided = /^[名动形副代数]/;

/** Whether a word stands once among the words of a sentence, and not one that is only written alike: 还 hái, huán. */
function standsIn(pieces: Piece[], { text, pinyin }: Candidate): boolean {
  const [place, other] = pieces.flatMap((piece, i) => (piece.text === text ? i : []));
  if (place === undefined || other !== undefined) return false;
  return isRead(pieces, place, pinyin);
}

/**
 * What a point says, behind the word or the pattern that it says it of. Where it tells several words apart, it names them
 * itself.
 */
export function reasonFor(
  point: Pick<GrammarPoint, 'name' | 'fr' | 'en'>,
  word: string,
  reader: Reader,
): string {
  const pattern = /……|[、／+A]/.test(point.name) ? point.name.replace('表示法', '') : word;
  const title = point.name.match(/“(.+?)”/)?.[1] ?? pattern;
  const meaning = meaningFor(point, reader);
  const told = title.split(/[、/]/).filter((one) => meaning.includes(one));
  return told.length > 1 && meaning.includes(word) ? meaning : `${title} = ${meaning}`;
}

const othersFor = (word: Candidate, pool: Pool, sentence: string): string[] =>
  alternatives.get(word.text) ??
  pool.others(word, diceFor('wrong words in a sentence', sentence)).map(({ text }) => text);

export const grammarItems = (level: Level, pool: Pool): Unworded[] =>
  readGrammar(() => undefined, level).flatMap((point) => {
    const named: string[] = point.name.match(/\p{Script=Han}+/gu) ?? [];
    const words = pool.words.filter(({ text, classes }) => named.includes(text) && decided.test(classes));
    return point.sentences.flatMap((sentence): Unworded[] => {
      const pieces = cut(sentence.source, pool.level);
      const word = words.find((one) => standsIn(pieces, one));
      const id = `${sentence.id}g`;
      const others = word ? othersFor(word, pool, sentence.id) : [];
      if (!word || others.length < 3 || sentence.zh.split(word.text).length !== 2) return [];
      const pinyin = pinyinOf(sentence.source, pool.level);
      return [
        (reader) => ({
          id,
          type: 'grammar_pick',
          rm: 'select_one',
          stem: stemFor(
            { fr: 'Quel mot convient ici ?', en: 'Which word fits here?', all: '选择合适的词' },
            reader,
          ),
          materials: [
            { text: sentence.zh.replace(word.text, '____') },
            { text: meaningFor(sentence, reader) },
          ],
          ...choices(word.text, others, id),
          analysis: { text: `${sentence.zh} (${pinyin}) ${meaningFor(sentence, reader)}` },
          why: reasonFor(point, word.text, reader),
          sourceRef: sentence.id,
          level: pool.level,
          words: [word.text],
        }),
      ];
    });
  });

/** Those of a level for each reader. Files that hold all levels make again only what has changed. */
export function grammarQuestions(level: Level) {
  const make = () => grammarItems(level, wordPoolOf(level)).map((unworded) => forReaders(unworded));
  return stored(import.meta.url, `grammar-${level}`, make);
}
