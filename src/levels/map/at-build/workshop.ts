/** What the makers of questions share: meanings, pinyin, and the checks of all that a learner reads. */

import { checkLevel, checkSigns, checkTranslated } from '@/syllabus/at-build/check';
import { baseMeanings } from '@/syllabus/base';
import { shown } from '@/syllabus/base/cut';
import { rank } from '@/syllabus/base/official';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { remembered } from '../../../../build/reads.ts';
import { firstReaders } from '../level-data';
import { type VillageRules, villageRules } from './rules';
import type { Meaning, OwnWord, Report, Village, WrittenItem } from './written';

const firstSense = (meaning: string) => meaning.split(/\s*;/)[0]!;

/** What the words of the base mean. Of two that are written alike, the one learned first. */
const meanings = remembered(
  (_: void) =>
    new Map(
      [...baseMeanings()]
        .reverse()
        .filter(({ fr, en }) => fr && en)
        .map((word): [string, Meaning] => [word.text, { fr: firstSense(word.fr), en: firstSense(word.en) }]),
    ),
);

/** The places of the answers to choose from. */
export const letters = 'ABCD';

export type Workshop = ReturnType<typeof workshopOf>;

export function workshopOf({ v, words }: Village, report: Report) {
  const rules: VillageRules = villageRules[v]!;
  const level = rank(rules.level);
  const own = new Map<string, OwnWord>(words.map((word) => [word.text, word]));

  const sets = rules.sets.split(' ');

  const brought = words
    .filter(({ en }) => en)
    .map(({ text }) => text)
    .sort((a, b) => b.length - a.length);

  /** Words that the village brings with their meaning may come from anywhere. */
  const withoutBrought = (text: string) => brought.reduce((left, word) => left.replaceAll(word, '，'), text);

  /** Says how the village's own words are read, wherever they stand. */
  const readable = (source: string) =>
    words.reduce(
      (left, { text, reading }) => (reading ? left.replaceAll(text, `${text}[${reading}]`) : left),
      source,
    );

  function meaningOf(text: string): Meaning | undefined {
    const { fr, en } = own.get(text) ?? {};
    return fr && en ? { fr, en } : meanings().get(text);
  }

  return {
    rules,
    own,
    /** Its learners can’t read explanations in Chinese yet. */
    isFirst: v < firstReaders,
    meaningOf,
    /** The places of so many right answers. Each set of places is given to one question. */
    nextSet(size: number): string {
      const place = sets.findIndex((set) => set.length === size);
      return place < 0 ? letters.slice(0, size) : sets.splice(place, 1)[0]!;
    },
    /** The longest word that the village explains and that stands in a text. */
    keyIn: (sentence: string) =>
      words
        .map(({ text }) => text)
        .filter((text) => sentence.includes(text))
        .sort((a, b) => b.length - a.length)[0],

    /** Small letters, and an apostrophe only between syllables, as one types it. */
    pinyin: (source: string) =>
      pinyinOf(readable(source), level)
        .toLowerCase()
        .replace(/[.?!]$/, '')
        .replace(/-(?=[aāáǎàeēéěèoōóǒò])/g, "'")
        .replaceAll('-', '')
        .replaceAll('’', "'"),

    /** Whether a learner of the village can read a Chinese text. */
    checkRead({ place }: WrittenItem, ...texts: string[]): void {
      for (const text of texts)
        checkLevel(withoutBrought(text), level, (problem) => report(place, `${shown(text)} ${problem}`));
    },

    /** Explanations may go one level further, and speak about words and sentences. */
    checkExplained({ place }: WrittenItem, text: string): void {
      const rest = withoutBrought(text).replace(/动作|地方|就是|最后|不用|用/g, '，');
      checkLevel(rest, level + 1, (problem) => report(place, `${text} ${problem}`));
    },

    checkMeaning(place: string, text: string, meaning: Meaning | undefined): Meaning {
      if (!meaning?.fr || !meaning.en) {
        report(place, `what does “${text}” mean? The base doesn’t say. Write it in French and English`);
        return { fr: '', en: '' };
      }
      checkSigns(meaning.fr, 'fr', (problem) => report(place, problem));
      checkSigns(meaning.en, 'en', (problem) => report(place, problem));
      return meaning;
    },

    /** A sentence and its translations say the same. */
    checkSentence({ place }: WrittenItem, source: string, fr: string, en: string): void {
      // These sentences go without their last sign; only the translations tell a question.
      const sign = /\?$/.test(fr) && /\?$/.test(en) ? '？' : '';
      checkTranslated({ source: readable(source) + sign, fr, en }, level, (problem) =>
        report(place, problem),
      );
    },

    count: (text: string) => (shown(text).match(/\p{Script=Han}/gu) ?? []).length,
  };
}
