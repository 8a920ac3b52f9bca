/** What games know of a level, made from the base of words. */

import { recordingOf } from '@/syllabus/at-build/recordings';
import { sentencesOfLevel } from '@/syllabus/at-build/sentences';
import { readGrammar, readSame, wordsOfLevel } from '@/syllabus/base';
import { characterEntries } from '@/syllabus/base/characters';
import type { Level } from '@/syllabus/base/official';
import { untold } from '@/syllabus/items/item';
import { candidate, meanAlike } from '@/syllabus/items/pool';
import type { LevelPackageRecord } from '../packages/level-package';

/**
 * Each list is read anew for the one level and reshaped into the names of the package. A word
 * numbered 7 at level 1 gets the id vocab:HSK1:0007, as numbers are padded to four digits. A word
 * without a recording has an empty audio_url, and so has every sentence. Without its hyphen, a
 * level 7-9 becomes the hsk_level 79.
 */
export function levelPackage(level: Level): LevelPackageRecord {
  return {
    words: wordsOfLevel(level).map(({ n, text, pinyin, fr, en }) => ({
      word_id: `vocab:HSK${level}:${String(n).padStart(4, '0')}`,
      hanzi: text,
      pinyin,
      translations: untold({ fr, en }),
      audio_url: recordingOf(text) ?? '',
    })),
    characters: [...characterEntries().values()]
      .filter((character) => character.level === level)
      .map(({ sign, readings }) => ({ hanzi: sign, pinyin: readings })),
    sentences: sentencesOfLevel(level).map(({ id, zh, pinyin, fr, en, grammar }) => ({
      sentence_id: id,
      hsk_level: Number(level.replace('-', '')),
      chinese: zh,
      pinyin,
      translations: { fr, en },
      audio_url: '',
      grammar_ids: grammar,
    })),
    grammar_points: readGrammar(() => undefined, level).map(({ id, name }) => ({ grammar_id: id, name })),
    alike: alikeWords(level),
  };
}

/**
 * Each word is compared only with those after it, so a pair isn't told again the other way round.
 * If A, B and C are all alike, this gives "A B C" and "B C"; a word without a later match gives no
 * line.
 */
function alikeWords(level: Level): string[] {
  const same = readSame();
  const words = wordsOfLevel(level).map(candidate);
  return words.flatMap((word, index) => {
    const others = words.slice(index + 1).filter((other) => meanAlike(word, other, same));
    return others.length ? [[word, ...others].map(({ text }) => text).join(' ')] : [];
  });
}
