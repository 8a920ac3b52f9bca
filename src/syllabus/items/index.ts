import { remembered } from '../../../build/reads.ts';
import { meaningsOfLevel, readGroups, readSame, type Word, wordsOfLevel } from '../base';
import { type Level, levels, rank } from '../base/official';
import { stored } from '../base/stored';
import { translations } from '../translations';
import { commonMultiSelect } from './common-multi-select';
import type { EngineCode, GroupGenerator, LiteQuestionRecord, Question, Wording } from './item';
import { listenDictationInput } from './listen-dictation-input';
import { orderInput } from './order-input';
import { type Candidate, createPool, type Pool } from './pool';
import { readClozePick } from './read-cloze-pick';
import { translateCnToForeignInput } from './translate-cn-to-foreign-input';
import { translateForeignToCnInput } from './translate-foreign-to-cn-input';
import { vocabPick } from './vocab-pick';
import { writePinyinInput } from './write-pinyin-input';

/** What makes the questions of each type. */
const generators: Record<EngineCode, GroupGenerator> = {
  write_pinyin_input: writePinyinInput,
  listen_dictation_input: listenDictationInput,
  vocab_pick: vocabPick,
  order_input: orderInput,
  read_cloze_pick: readClozePick,
  translate_cn_to_foreign_input: translateCnToForeignInput,
  translate_foreign_to_cn_input: translateForeignToCnInput,
  common_multi_select: commonMultiSelect,
};

const poolWith = (level: Level, words: readonly Word[], rivals?: Parameters<typeof createPool>[5]): Pool => {
  const before = levels[levels.indexOf(level) - 1];
  return createPool(
    rank(level),
    words,
    before ? meaningsOfLevel(before) : [],
    readGroups(),
    readSame(),
    rivals,
  );
};

/** The words of a level without their sentences, beside those that could be wrong answers. */
export const wordPoolOf = remembered((level: Level) => poolWith(level, meaningsOfLevel(level)));

const rivalsIn = (level: Level) =>
  stored(import.meta.url, `rivals-${level}`, () => {
    const { words, rivals } = wordPoolOf(level);
    return new Map(words.map((word) => [word.n, rivals(word)]));
  });

/** The words of a level beside those that could be wrong answers. */
export const poolOf = remembered((level: Level) =>
  poolWith(level, wordsOfLevel(level), () => rivalsIn(level)),
);

const types = Object.keys(generators) as EngineCode[];
/** Groups of words have members everywhere in a level. All other questions are made from one word or sentence. */
export const ofGroups = 'common_multi_select';
export const ofOne = types.filter((type) => type !== ofGroups);

/** Each word by itself, and what was asked about it. */
const asked = new Map<Candidate, { alone: Pool; questions: Partial<Record<EngineCode, Question[]>> }>();

/** Every question of a type that the base gives for some words. Whoever asks them in other words shares them. */
export function questionsAbout(words: Pool, type: EngineCode): Question[] {
  // Those that are known were made with them.
  translations();
  if (type === ofGroups) return generators[type](words);
  return words.words.flatMap((word) => {
    const known = asked.get(word) ?? { alone: words.part([word]), questions: {} };
    asked.set(word, known);
    return (known.questions[type] ??= generators[type](known.alone));
  });
}

export const questionsOf = (level: Level, reader: Wording = 'all'): LiteQuestionRecord[] =>
  types.flatMap((type) => questionsAbout(poolOf(level), type)).flatMap((question) => question(reader) ?? []);
