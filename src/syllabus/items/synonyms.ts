/** Words that say the same, so that a translation may have either. */
import { add, grouped } from '@/lib/grouped';
import { baseWords, commonStamp, readSynonyms } from '../base';
import { stored } from '../base/stored';
import { sensesOf } from './pool';
import { tellingWords } from './telling-words';

type Same = (a: string, b: string) => boolean;
type Language = 'fr' | 'en';

export type Synonyms = {
  /** 采购 for 买. */
  of(word: string): string[];
  /** The telling words of what a word and its synonyms mean. */
  namesOf(word: string, language: Language): string[];
};

/** What each word means, and the words with each sense. */
type Senses = { ofWord: Map<string, string[]>; words: Map<string, string[]> };

function sensesIn(language: Language): Senses {
  const senses: Senses = { ofWord: new Map(), words: new Map() };
  for (const word of baseWords()) {
    const text = word.text.replace(/[（）]/g, '');
    for (const sense of sensesOf(word[language])) {
      add(senses.ofWord, text, sense);
      add(senses.words, sense, text);
    }
  }
  return senses;
}

/** 买 and 购买. */
const haveSign = (a: string, b: string) => [...a].some((sign) => b.includes(sign));

/** Words with a sense in common in both languages, or in one of them and a character, or where they pass for one another. */
export function createSynonyms(same: Same): Synonyms {
  let all: Record<Language, Senses> | undefined;
  const read = () => ({ fr: sensesIn('fr'), en: sensesIn('en') });
  const sensesOfAll = () => (all ??= stored(import.meta.url, 'senses', [], read, commonStamp()));
  let everyday: Map<string, string[][]> | undefined;
  const sharing = (word: string, { ofWord, words }: Senses) =>
    new Set(ofWord.get(word)?.flatMap((sense) => words.get(sense)!));

  const known = new Map<string, string[]>();
  function of(word: string): string[] {
    let own = known.get(word);
    if (own) return own;
    const senses = sensesOfAll();
    const [french, english] = [sharing(word, senses.fr), sharing(word, senses.en)];
    const near = [...french, ...english].filter(
      (other) => (french.has(other) && english.has(other)) || same(word, other) || haveSign(word, other),
    );
    everyday ??= grouped(readSynonyms(), (set) => set);
    const others = new Set([...near, ...(everyday.get(word) ?? []).flat()]);
    others.delete(word);
    own = [...others];
    known.set(word, own);
    return own;
  }
  const names = { fr: new Map<string, string[]>(), en: new Map<string, string[]>() };
  function namesOf(word: string, language: Language): string[] {
    let own = names[language].get(word);
    if (own) return own;
    const senses = [word, ...of(word)].flatMap((one) => sensesOfAll()[language].ofWord.get(one) ?? []);
    own = [...new Set(senses.flatMap((sense) => tellingWords(sense, language)))];
    names[language].set(word, own);
    return own;
  }
  return { of, namesOf };
}
