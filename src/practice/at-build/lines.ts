import { french } from '@/lib/french';
import type { Parts } from '@/questions/explained';
import { recordingOf } from '@/syllabus/at-build/recordings';
import { shown } from '@/syllabus/base/cut';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { meaningFor, type Reader } from '@/syllabus/items/item';
import { textOf } from '../../../build/reads.ts';

/** Chinese with its translations, as people write it. */
export type Line = { place: string; source: string; fr: string; en: string };

/** The lines of a file below this folder's; those that begin with # are for its writers. */
export function linesOf(name: string): Line[] {
  const file = `src/practice/${name}.txt`;
  return textOf(file)
    .split('\n')
    .flatMap((line, i) => {
      if (line.startsWith('#')) return [];
      const [source = '', fr = '', en = ''] = line.split('|').map((column) => column.trim());
      return { place: `${file}:${i + 1}`, source, fr: french(fr), en };
    });
}

/** “unit 3” belongs to what follows. Learners' units count from 0. */
export const unitIn = (source: string): number | undefined => {
  const [, number] = source.match(/^unit (\d)$/) ?? [];
  return number ? Number(number) - 1 : undefined;
};

export const partsFor = (line: Pick<Line, 'source' | 'fr' | 'en'>, level: number, reader: Reader): Parts => ({
  zh: shown(line.source),
  audio: recordingOf(shown(line.source)),
  pinyin: pinyinOf(line.source, level),
  meaning: meaningFor(line, reader),
});
