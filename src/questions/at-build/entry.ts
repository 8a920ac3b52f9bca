/** A question as its writer wrote it. */
import { french } from '@/lib/french';
import { checkTranslated } from '@/syllabus/at-build/check';
import { beyond } from '@/syllabus/base/cut';
import type { Entries, Explanation, Meaning, Template, Words } from '../paper-format';
import { type PictureName, pictures } from '../pictures';
import { faultsOfExplanation } from './explanation';
import { grammarBeyond } from './grammar';

/** Any entry, seen through the members that the kinds share. */
export type Entry = {
  /**
   * Lines that are heard. Where a question is spoken, it is the last line: chooseWords and the
   * checks for giveaways take it from there.
   */
  say?: string | string[];
  /**
   * May hold one gap, written ____, or a dialogue whose lines start with A： and B：.
   */
  read?: string;
  ask?: string;
  /**
   * With `fits`, the picture to be judged; without it, the right one among several.
   */
  picture?: PictureName;
  fits?: boolean;
  /**
   * Wrong pictures of this question alone. Without them, it shares the pictures of its group of
   * five, as it shares answers where `wrong` is left out.
   */
  others?: PictureName[];
  answer?: Words;
  wrong?: Words[];
  /**
   * A sentence to be judged against the text; it is shown after it, with a star.
   */
  claim?: string;
  /**
   * Translates the last text or the recording, not the pictures.
   */
  meaning?: Meaning;
  why: Explanation;
} & Partial<Pick<Entries['sentence_meaning_match'], 'means' | 'not' | 'first'>> &
  Partial<Pick<Entries['sentence_pair_match'], 'pairs'>>;

export const inChinese = (words: Words) => (typeof words === 'string' ? words : words.zh);

/** All the Chinese of an entry, a gap filled with its answer. */
function textsOf({ say, read, ask, claim, answer, wrong, pairs }: Entry): string[] {
  // The right answer must come first: the next line fills the gap with answers[0], so that
  // 我有两____中文书。 with 本 is checked as 我有两本中文书。
  const answers = [answer ?? [], wrong ?? []].flat().map(inChinese);
  const whole = read?.replace('____', answers[0] ?? '');
  return [say ?? [], whole ?? [], ask ?? [], claim ?? [], answers, pairs ?? []].flat(2);
}

function faultsOfLevel(entry: Entry, level: number): string[] {
  const texts = textsOf(entry);
  // The set names a word once however many texts have it; the map does the same for grammar, by
  // its name.
  const later = new Set(texts.flatMap((text) => beyond(text, level)).map(({ text }) => `“${text}”`));
  const grammar = new Map(texts.flatMap((text) => grammarBeyond(text, level)));
  return [
    ...(later.size
      ? [
          `${[...later].join(', ')} is beyond HSK ${level}; say it with words of the level, or add a name to src/syllabus/everyday.txt`,
        ]
      : []),
    ...[...grammar].map(([name, instead]) => `${name} is beyond HSK ${level}; ${instead}`),
  ];
}

/** What a picture can't prove of a phrase: 很多, 太大, 真漂亮. */
const debatable = /^[^。？！]*([很太真](?:多|少|大|小|远|近|长|贵|便宜|新|漂亮|好))[^。？！]*$/;

function faultsOfTask({ say, read, picture, others, fits, answer }: Entry, template: Template): string[] {
  const faults: string[] = [];
  for (const name of [picture ?? [], others ?? []].flat())
    if (!(name in pictures))
      faults.push(`there is no picture "${name}"; add it to src/questions/pictures.ts`);
  // Splitting at the gap gives two pieces only if there is exactly one. No text at all fails too,
  // as undefined isn't 2.
  if (template === 'cloze_choice' && read?.split('____').length !== 2)
    faults.push('needs one blank, written ____');
  // Only phrases that are judged by a picture can match: 很多苹果 is reported for 很多, while a text
  // with 。, ？ or ！ in it never matches.
  const [, opinion] = (picture && fits !== undefined && [say ?? read].join('').match(debatable)) || [];
  if (opinion) faults.push(`one can debate “${opinion}”; ask what the picture leaves no doubt about`);
  // Only the last line is looked at, since that is where the question stands; earlier lines may
  // speak of men and women.
  if (answer && /男的|女的|男人|女人/.test([say ?? []].flat().at(-1) ?? ''))
    faults.push('speakers have one voice; call the one who is asked about by a name');
  return faults;
}

function faultsOfMeaning({ say, read, ask, claim, answer, pairs, meaning }: Entry, level: number): string[] {
  if (!meaning) return [];
  const right = ask ?? (answer ? inChinese(answer) : '');
  // The meaning has to cover the solved text: a gap is filled, and where there is none, the
  // question or the answer is added after the text. Without `read`, the answer stays out of what
  // is compared.
  const whole = read?.includes('____') ? read.replace('____', right) : read && read + right;
  const faults: string[] = [];
  checkTranslated(
    {
      source: [say ?? [], whole ?? [], claim ?? [], pairs ?? []].flat(2).join(''),
      fr: french(meaning.fr),
      en: meaning.en,
    },
    level,
    (problem) => faults.push(`the meaning: ${problem}`),
  );
  return faults;
}

/** What one sees to be wrong with an entry by itself, and what to do. */
export const faultsOf = (entry: Entry, template: Template, level: number): string[] => [
  ...faultsOfLevel(entry, level),
  ...faultsOfTask(entry, template),
  ...faultsOfMeaning(entry, level),
  ...faultsOfExplanation(entry.why),
];
