/** The sentences of each level as screens fetch them, and the list that tells where they stand. */

import { sentencesOfLevel } from '@/syllabus/at-build/sentences';
import { readGrammar } from '@/syllabus/base';
import { type Level, levels, rank } from '@/syllabus/base/official';

const digits = (level: Level) => level.replace('-', '');

export const registry = () => ({
  index: {
    core_sentences: Object.fromEntries(
      levels.map((level) => [
        String(rank(level)),
        { dataUrl: `data/hsk30/hsk${digits(level)}-core-sentences-v1.json` },
      ]),
    ),
  },
});

/** There are no recordings of sentences: the device speaks them. A tag is the id of a grammar point and its name. */
export function coreSentences(level: Level) {
  const names = new Map(readGrammar(() => undefined, level).map(({ id, name }) => [id, name]));
  const items = sentencesOfLevel(level).map(({ id, zh, pinyin, fr, en, gap, grammar }) => ({
    id,
    zh,
    pinyin,
    translations: { fr, en },
    audio_url: '',
    gap,
    grammar: grammar.map((point) => `${point}-${names.get(point)}`),
  }));
  return { [digits(level)]: { items } };
}
