/** What the published library of the database holds: the words and the grammar of the first level, and the list of levels. */
import { readGrammar, wordsOfLevel } from '../base';
import { levels } from '../base/official';

/**
 * Takes the faults that `readGrammar` reports and drops them, so a faulty point does not stop the
 * rows from being made.
 */
const quiet = () => undefined;
const isFirst = ({ level }: { level: string }) => level === '1';

/**
 * Made once, when the module is loaded. Word keys are built from the word itself, so a changed
 * word gets a new key, while a grammar point keeps its id. A point without sentences gets an empty
 * example. `sort_order` counts from 1, and 7-9 is listed but not published.
 */
export const rows: [table: string, rows: Record<string, unknown>[]][] = [
  [
    'vocab_entry',
    wordsOfLevel('1').map(({ word, pinyin, fr, en }) => ({
      stable_key: `hsk1-${word}`,
      hsk_level: '1',
      word,
      pinyin,
      meaning: { fr, en },
      is_published: true,
    })),
  ],
  [
    'grammar_point',
    readGrammar(quiet)
      .filter(isFirst)
      .map(({ id, name, fr, en, sentences }) => ({
        stable_key: id,
        hsk_level: '1',
        name,
        explanation: { fr, en },
        example: sentences[0]?.zh ?? '',
        is_published: true,
      })),
  ],
  [
    'curriculum_level',
    levels.map((level, index) => ({
      code: `hsk${level}`,
      display_name: { fr: `HSK ${level}`, en: `HSK ${level}`, 'zh-CN': `HSK ${level} 级` },
      sort_order: index + 1,
      metadata: { content_type: 'level_map' },
      is_published: level !== '7-9',
    })),
  ],
];
