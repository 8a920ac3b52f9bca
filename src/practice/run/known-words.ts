import type { Locale } from '@/lib/locale';
import type { Readings } from '@/lib/speech/match';
import type { Parts } from '@/questions/explained';
import { syllablesOf } from '@/syllabus/syllables';
import { fetchWords } from '../data';

/** The words around a level: what was chosen wrongly is explained by them, and homophones are told. */
export function knownWords(locale: Locale) {
  const byText = new Map<string, Parts>();
  const byMeaning = new Map<string, Parts>();
  const doubles = new Set<string>();
  const readings = new Map<string, Set<string>>();

  /** A word by its characters or its meaning. */
  const find = (text: string): Parts | undefined =>
    byText.get(text.replace(/[（）]/g, '')) ?? byMeaning.get(text);

  return {
    readings: readings as Readings,
    find,
    /** A word that somebody chose, if its characters say which one it is. */
    chosen: (text: string): Parts | undefined => (doubles.has(text) ? undefined : find(text)),
    /** They may come while the learner thinks. */
    async learn(level: string): Promise<void> {
      for (const one of level === '1' ? [level] : [level, String(Number(level) - 1)])
        for (const { text, pinyin, meaning, isDouble } of await fetchWords(locale, one)) {
          if (isDouble) doubles.add(text);
          const parts = { zh: text, pinyin, meaning };
          if (!byText.has(text)) byText.set(text, parts);
          if (!byMeaning.has(meaning)) byMeaning.set(meaning, parts);
          for (const [i, syllable] of (syllablesOf(text, pinyin) ?? []).entries())
            readings.set(text[i]!, (readings.get(text[i]!) ?? new Set()).add(syllable));
        }
    },
  };
}
