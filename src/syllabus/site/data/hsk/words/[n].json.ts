import { baseFiles, baseWords } from '@/syllabus/at-build/base';
import { levels, officialWords, rank } from '@/syllabus/at-build/official';
import { pinyinOf } from '@/syllabus/at-build/pinyin';
import { recordingOf } from '@/syllabus/at-build/recordings';
import { stored } from '@/syllabus/at-build/stored';
import { textsOf } from '@/syllabus/items';
import { fileOfWord, type WordUseRecord } from '@/syllabus/syllabus-record';

export const reads = baseFiles;

/** What the words of a level mean and how they are used, by their numbers. */
const usesOf = (level: (typeof levels)[number]): Record<number, WordUseRecord> =>
  stored(import.meta.url, `uses-${level}`, textsOf(level), () =>
    Object.fromEntries(
      baseWords()
        .filter((word) => word.level === level)
        .map((word) => {
          const sentences = word.sentences.map(({ source, zh, fr, en }) => ({
            zh,
            py: pinyinOf(source, rank(level), word),
            fr,
            en,
          }));
          return [word.n, { fr: word.fr, en: word.en, sentences }];
        }),
    ),
  );
const uses: Record<number, WordUseRecord> = Object.assign({}, ...levels.map(usesOf));

/** A hundred words a file. A word that nobody has written yet has no entry. */
const files: Record<string, Record<number, WordUseRecord>> = {};
for (const { n, text } of officialWords) {
  const file = (files[fileOfWord(n)] ??= {});
  const use = uses[n];
  if (use) file[n] = { fr: use.fr, en: use.en, audio: recordingOf(text), sentences: use.sentences };
}
export default files;
