/** Which words say the same, in Chinese and across languages, so that a translation may have any of them. */
import { isPlain } from '@/questions/translation/plain-words';
import { said, wordsOf } from '@/questions/translation/said';
import { type Foreign, stemOf } from '@/questions/translation/stems';
import { baseWords, commonStamp, readAlike, readRenderings, readSynonyms } from '../base';
import { formsOf, lexicon } from '../base/lexicon';
import { table } from '../base/official';
import { stored } from '../base/stored';
import { withoutTones } from '../syllables';
import { sensesOf } from './pool';

export type Synonyms = {
  /** 采购 for 买, of a level at most. Everyday words are known to all. */
  of(word: string, level?: number): string[];
  /** What a word may be in a translation, as stems; `+` joins those of one expression. */
  namesOf(word: string, language: Foreign): string[];
  /** The first of them. */
  meaningOf(word: string, language: Foreign): string[];
  /** “Purchase” for “buy”, as stems. */
  alike(stem: string, language: Foreign): string[];
  /** The Chinese words that a French or English one stands for first of all. */
  chineseOf(stem: string, language: Foreign): string[];
};

const languages = ['fr', 'en'] as const;
type ByLanguage = Record<Foreign, Map<string, string[]>>;
const empty = (): ByLanguage => ({ fr: new Map(), en: new Map() });

/** To get off work isn’t to work, and not to remember is to forget. */
const particle = /^(?:off|out|up|down|back|away|over|not|no|pas|sans|without)$/;

/** An expression by the stems of the words that carry its sense. */
function stemsOf(expression: string, language: Foreign): string {
  const words = wordsOf(said(expression, language));
  const telling = words.filter((word) => !isPlain(word, language) || particle.test(word));
  return [...new Set((telling.length ? telling : words).map((word) => stemOf(word, language)))].join('+');
}

function add(map: Map<string, string[]>, key: string, values: string[]): void {
  const known = map.get(key) ?? [];
  map.set(key, [...new Set([...known, ...values])].filter(Boolean));
}

/** 买 and 购买. */
const haveSign = (a: string, b: string) => [...a].some((sign) => b.includes(sign));

/** What all words mean, as it is written and as a dictionary has it. */
function read() {
  /** By their first meanings. */
  const first = empty();
  const names = empty();
  /** What stands in the list of words for an English sense. */
  const english = new Map<string, { text: string; fr: string[] }[]>();
  const rendered = readRenderings();
  const words = baseWords().flatMap(({ text, fr, en }) =>
    formsOf(text).map(([form]) => ({ text: form, fr, en })),
  );
  for (const { text, fr, en } of words) {
    for (const sense of sensesOf(en))
      english.set(sense, [...(english.get(sense) ?? []), { text, fr: sensesOf(fr) }]);
    for (const language of languages) {
      const stems = sensesOf(language === 'fr' ? fr : en).map((sense) => stemsOf(sense, language));
      add(first[language], text, stems);
      add(names[language], text, stems);
    }
  }
  for (const { text, ...own } of rendered)
    for (const language of languages)
      add(
        names[language],
        text,
        own[language].map((one) => stemsOf(one, language)),
      );
  for (const [text = '', meanings = ''] of table('senses')) {
    const senses = meanings.split('; ');
    add(
      names.en,
      text,
      senses.map((sense) => stemsOf(sense, 'en')),
    );
    // What a word means in English, others with a character of it mean, too, and they have a French meaning.
    const kin = senses
      .flatMap((sense) => english.get(sense) ?? [])
      .filter((other) => haveSign(text, other.text));
    add(
      names.fr,
      text,
      kin.flatMap(({ fr }) => fr).map((sense) => stemsOf(sense, 'fr')),
    );
  }
  // Names sound in other languages as they do in Chinese.
  for (const [text, { readings }] of lexicon)
    if (/^\p{Lu}/u.test(readings[0] ?? ''))
      for (const language of languages)
        add(names[language], text, [stemsOf(withoutTones(readings[0]!), language)]);
  const alike = empty();
  for (const language of languages)
    for (const set of readAlike(language)) {
      const stems = set.map((one) => stemsOf(one, language));
      for (const stem of stems)
        add(
          alike[language],
          stem,
          stems.filter((other) => other !== stem),
        );
    }
  const chinese = empty();
  for (const language of languages)
    for (const [text, stems] of first[language])
      for (const stem of stems) add(chinese[language], stem, [text]);
  return { first, names, alike, chinese };
}

export function createSynonyms(): Synonyms {
  let known: ReturnType<typeof read> | undefined;
  const all = () => (known ??= stored(import.meta.url, 'synonyms', [], read, commonStamp()));
  const everyday = new Map<string, string[]>();
  for (const set of readSynonyms()) for (const word of set) add(everyday, word, set);

  const found = new Map<string, string[]>();
  /** Words whose first meanings a word has in both languages, and characters of it that say the same: 店 for 商店. */
  function sharing(word: string): string[] {
    const { names, chinese } = all();
    const inLanguage = (language: Foreign) =>
      new Set(names[language].get(word)?.flatMap((stem) => chinese[language].get(stem) ?? []));
    const isAlone = (sign: string) =>
      languages.every((language) => {
        const stems = names[language].get(word) ?? [];
        return names[language].get(sign)?.some((stem) => stems.includes(stem));
      });
    const english = inLanguage('en');
    return [
      ...[...inLanguage('fr')].filter((other) => english.has(other)),
      ...[...word].filter((sign) => word.length > 1 && isAlone(sign)),
    ];
  }
  function of(word: string, level = 7): string[] {
    const own = found.get(word) ?? sharing(word);
    found.set(word, own);
    const known = own.filter((other) => (lexicon.get(other)?.level ?? 1) <= level);
    return [...new Set([...known, ...(everyday.get(word) ?? [])])].filter((other) => other !== word);
  }
  return {
    of,
    namesOf: (word, language) => all().names[language].get(word) ?? [],
    meaningOf: (word, language) => all().first[language].get(word) ?? [],
    alike: (stem, language) => all().alike[language].get(stem) ?? [],
    chineseOf: (stem, language) => all().chinese[language].get(stem) ?? [],
  };
}
