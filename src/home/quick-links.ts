/*
 * Writes the names of the official reference into the links that ask for them. An element names
 * its text in `data-quick`, and the function fills in the wording for the current language.
 */
import { currentLocale } from '@/i18n/t';

/** Names of the official reference, by what stands in `data-quick`. */
export const quickTexts = {
  fr: {
    domTitle: 'Référentiel officiel',
    domNote: 'HSK 2025 · 2026-07',
    vocab: 'Vocabulaire',
    vocabSub: 'HSK 1 · 300 mots',
    hanzi: 'Caractères',
    hanziSub: 'HSK 1 · 246 caractères',
    grammar: 'Grammaire',
    grammarSub: 'HSK 1 · 70 points',
  },
  en: {
    domTitle: 'Official reference',
    domNote: 'HSK 2025 · 2026-07',
    vocab: 'Vocabulary',
    vocabSub: 'HSK 1 · 300 words',
    hanzi: 'Characters',
    hanziSub: 'HSK 1 · 246 characters',
    grammar: 'Grammar',
    grammarSub: 'HSK 1 · 70 points',
  },
  zh: {
    domTitle: '官方大纲',
    domNote: 'HSK 2025 · 2026-07',
    vocab: '词汇',
    vocabSub: 'HSK 1 · 300 词',
    hanzi: '汉字',
    hanziSub: 'HSK 1 · 246 字',
    grammar: '语法',
    grammarSub: 'HSK 1 · 70 点',
  },
};

/**
 * Taken from the French texts, so a new name has to be added there first and then in the other
 * languages.
 */
export type QuickName = keyof typeof quickTexts.fr;

export function labelQuickLinks(locale = currentLocale()): void {
  // Only the beginning of the locale counts, in either case: `en-GB` gives English. Anything other
  // than French or English gets Chinese.
  const texts = /^fr/i.test(locale) ? quickTexts.fr : /^en/i.test(locale) ? quickTexts.en : quickTexts.zh;
  for (const element of document.querySelectorAll<HTMLElement>('[data-quick]'))
    element.textContent = texts[element.dataset['quick'] as QuickName];
}
