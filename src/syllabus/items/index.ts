import { readGroups, readSame, readWords, type Word } from '../at-build/base';
import { type Level, levels, rank } from '../at-build/official';
import { commonMultiSelect } from './common-multi-select';
import type { EngineCode, Generator, LiteQuestionRecord, Reader } from './item';
import { listenDictationInput } from './listen-dictation-input';
import { orderInput } from './order-input';
import { createPool } from './pool';
import { readClozePick } from './read-cloze-pick';
import { translateCnToForeignInput } from './translate-cn-to-foreign-input';
import { translateForeignToCnInput } from './translate-foreign-to-cn-input';
import { vocabPick } from './vocab-pick';
import { writePinyinInput } from './write-pinyin-input';

/** What makes the questions of each type. */
export const generators: Record<EngineCode, Generator> = {
  write_pinyin_input: writePinyinInput,
  listen_dictation_input: listenDictationInput,
  vocab_pick: vocabPick,
  order_input: orderInput,
  read_cloze_pick: readClozePick,
  translate_cn_to_foreign_input: translateCnToForeignInput,
  translate_foreign_to_cn_input: translateForeignToCnInput,
  common_multi_select: commonMultiSelect,
};

let base:
  | { words: Word[]; groups: ReturnType<typeof readGroups>; same: ReturnType<typeof readSame> }
  | undefined;

/** Every question that the base gives for a level, type by type. Levels that nobody has written yet have none. */
export function questionsOf(level: Level, reader: Reader = 'all'): LiteQuestionRecord[] {
  base ??= { words: readWords(() => undefined), groups: readGroups(), same: readSame() };
  const { words, groups, same } = base;
  const own = words.filter((word) => word.level === level);
  const before = words.filter((word) => word.level === levels[levels.indexOf(level) - 1]);
  const pool = createPool(rank(level), own, before, groups, same);
  return Object.values(generators).flatMap((generator) => generator(pool, reader));
}
