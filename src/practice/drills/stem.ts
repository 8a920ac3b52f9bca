/** Says the instructions of items in French or English. They come in a few forms, so that no item needs a translation. */
import { storedLocale } from '@/i18n/preference';
import { type Store, safeStore } from '@/lib/device/storage';

declare global {
  interface Window {
    KorvStem?: ReturnType<typeof stemTranslation>;
  }
}

/**
 * Tried from the top, and the first match wins. The patterns are anchored at both ends and allow
 * extra white space at the end but not at the start. $1 and $2 stand for what the groups of the
 * pattern caught.
 */
const rules: [stem: RegExp, fr: string, en: string][] = [
  [/^这个词是什么意思？\s*$/, 'Que signifie ce mot ?', 'What does this word mean?'],
  [/^哪个词是这个意思？\s*$/, 'Quel mot correspond à ce sens ?', 'Which word has this meaning?'],
  [
    /^请写出下面这句话的拼音：\s*$/,
    'Écrivez le pinyin de cette phrase :',
    'Write the pinyin for this sentence:',
  ],
  [
    /^听录音，把你听到的句子写下来：\s*$/,
    'Écoutez, puis écrivez la phrase entendue :',
    'Listen, then write the sentence you hear:',
  ],
  [
    /^请把这句话翻译成英文：\s*$/,
    'Traduisez cette phrase en anglais :',
    'Translate this sentence into English:',
  ],
  [
    /^请把这句话翻译成中文：\s*$/,
    'Traduisez cette phrase en chinois :',
    'Translate this sentence into Chinese:',
  ],
  [
    /^根据英文意思，把下面的词排成一句通顺的中文：\s*$/,
    'Avec le sens anglais donné, remettez les mots dans l’ordre :',
    'Using the English meaning, put the words in order:',
  ],
  [
    /^下面哪些词属于「(.+?)」？（多选，选\s*(\d+)\s*个）\s*$/s,
    'Quels mots appartiennent à « $1 » ? (plusieurs réponses, $2 à choisir)',
    'Which words belong to “$1”? (multiple answers, choose $2)',
  ],
  [
    /^选择正确的词填进空格（该句意思是：(.*)）：\s*$/s,
    'Choisissez le mot correct pour la case (sens : $1)',
    'Choose the correct word for the gap (meaning: $1)',
  ],
];

export function stemTranslation(
  store: Store | undefined = safeStore(),
  { documentElement } = document,
  browser = navigator,
) {
  // Worked out anew for each translation, so a newly stored choice counts at once. `||` passes
  // over an empty string as well as a missing value.
  const locale = () => storedLocale(store) || documentElement.lang || browser.language || 'zh-CN';

  return {
    rules: rules.length,
    translate<T>(stem: T): T | string {
      if (!stem) return '';
      // Just the first two letters count, in either case: 'EN-us' gives 'EN', lowered before it is
      // compared. 'zh-CN' and 'de' give no language, and the stem is returned untouched.
      const [, language] = locale().match(/^(en|fr)/i) ?? [];
      if (typeof stem !== 'string' || !language) return stem;
      for (const [pattern, fr, en] of rules) {
        // The template is filled in one pass by a function, so text caught from the stem goes in
        // literally: a meaning of '$2' stays '$2' and is not read as a group.
        const parts = stem.match(pattern);
        if (parts)
          return (language.toLowerCase() === 'en' ? en : fr).replace(/\$(\d)/g, (_, n) => parts[n] ?? '');
      }
      return stem;
    },
  };
}
