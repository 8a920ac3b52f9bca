/** Every sentence of a level, with the grammar points that it shows. */

import { remembered } from '../../../build/reads.ts';
import { type GrammarPoint, readGrammar, wordsOfLevel } from '../base';
import { cut } from '../base/cut';
import { type Level, rank } from '../base/official';
import { pinyinOf } from '../base/pinyin';

export type BaseSentence = {
  id: string;
  zh: string;
  pinyin: string;
  fr: string;
  en: string;
  /** The words that it was written for. */
  words: string[];
  /** The word that an exercise may hide. */
  gap: string;
  /** Ids of grammar points. */
  grammar: string[];
};

const quiet = () => undefined;

/** Points whose word has one use at their level, so that any sentence with the word shows them. */
const byWord = new Set(
  'g002 g003 g007 g010 g012 g013 g014 g015 g016 g017 g020 g022 g024 g025 g033 g034 g035 g036 g037 g039 g041 g042 g044 g051 g053 g054 g055'.split(
    ' ',
  ),
);

/** The words that the name of a point quotes: “哪、哪些”, “有（一）点儿”. */
const quoted = (name: string): string[] =>
  (name.match(/“(.*?)”/)?.[1] ?? '')
    .replaceAll('—', '')
    .split('、')
    .flatMap((word) => [word.replace(/（.*?）/g, ''), word.replace(/[（）]/g, '')]);

type Shows = { id: string; test(pieces: string[]): boolean };

function shownBy({ id, name }: GrammarPoint): Shows[] {
  const short = id.split('-').at(-1)!;
  // 小王 is one word.
  if (short === 'g001') return [{ id, test: (pieces) => pieces.some((piece) => /^小[王李张]$/.test(piece)) }];
  if (!byWord.has(short)) return [];
  const words = quoted(name);
  return [{ id, test: (pieces) => pieces.some((piece) => words.includes(piece)) }];
}

export const sentencesOfLevel = remembered((level: Level): BaseSentence[] => {
  const points = readGrammar(quiet, level);
  const rules = points.flatMap(shownBy);
  return [...wordsOfLevel(level), ...points].flatMap((entry) =>
    entry.sentences.map(({ id, source, zh, fr, en }) => {
      const pieces = cut(source, rank(level)).map(({ text }) => text);
      const isWord = 'text' in entry;
      const named = isWord ? [entry.text] : quoted(entry.name);
      const shown = rules.flatMap((rule) => (rule.test(pieces) ? rule.id : []));
      return {
        id,
        zh,
        pinyin: pinyinOf(source, rank(level), isWord ? entry : undefined),
        fr,
        en,
        words: isWord ? [entry.text] : [],
        gap: named.find((word) => word && pieces.includes(word)) ?? '',
        grammar: isWord ? shown : [...new Set([entry.id, ...shown])],
      };
    }),
  );
});
