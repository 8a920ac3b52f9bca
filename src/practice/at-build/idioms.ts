import { meaningFor, type Reader } from '@/syllabus/items/item';
import type { Idiom } from '../texts';
import { type Line, linesOf, partsFor } from './lines';

/** Their sentences are for learners of this level, and idioms may stand in them. */
const idiomLevel = 4;

type Written = Line & { pinyin: string; sentence: Line };

/** The idioms of `idioms.txt`, each with its sentence, in which the reading of the idiom is given. */
export function readIdioms(): Written[] {
  const lines = linesOf('idioms').filter(({ source }) => source);
  return lines.flatMap((line, i) => {
    if (i % 2) return [];
    const [source = '', pinyin = ''] = line.source.split(' ');
    const sentence = lines[i + 1]!;
    const read = sentence.source.replace(source, `${source}[${pinyin}]`);
    return { ...line, source, pinyin, sentence: { ...sentence, source: read } };
  });
}

export const idiomsFor = (reader: Reader): Idiom[] =>
  readIdioms().map((idiom) => ({
    zh: idiom.source,
    pinyin: idiom.pinyin,
    meaning: meaningFor(idiom, reader),
    sentence: partsFor(idiom.sentence, idiomLevel, reader),
  }));
