/** Makes what is to fall next from the lists that stand in the data at that moment. */
import type { Dice } from '@/lib/chance';
import type { ItemType, KorvaPluie, RainDataRecord, RainWordRecord } from '../contract';
import { pickW } from './weights';

export const itemTypes: readonly ItemType[] = ['char', 'word', 'pinyin', 'trans', 'sentence', 'grammar'];

export const isSentence = (type: ItemType): boolean => type === 'sentence' || type === 'grammar';

/** A kind of item exists at this level. */
export function typeAvailable(data: RainDataRecord, type: ItemType): boolean {
  if (type === 'trans') return data.words.some(({ trans }) => trans);
  if (type === 'sentence') return data.sentences.length > 0;
  if (type === 'grammar') return data.grammar.length > 0;
  return true;
}

/** `language` is the one that translations are shown in. */
export function makersOf(
  data: RainDataRecord,
  weight: (key: string) => number,
  language: () => 'fr' | 'en',
  dice: Dice = Math.random,
): KorvaPluie['makers'] {
  // Gives '' where the word has no translation in the language asked for at this call. As '' is
  // falsy, the same function serves `trans` as its filter.
  const meaningOf = (word: RainWordRecord) => word.trans?.[language()] ?? '';

  /** What is made of the words of a lesson alone comes first in its run, then the sentences with some of them. */
  function focus<T>(textOf: (one: T) => string): (one: T) => number {
    const { lesson } = data;
    // The arrays themselves are compared: the lesson counts only while `data.words` is that very
    // array, not a copy with the same words. Otherwise the review weight decides alone.
    if (!lesson || data.words !== lesson) return () => 1;
    const signs = new Set(lesson.flatMap(({ hanzi }) => [...hanzi]));
    return (one) => {
      const text = textOf(one);
      // Punctuation doesn't matter: with 你好 and 学生 in the lesson, 你学。 gets 10 000. A text without
      // Han signs goes on to the next line. There '', the default text, is part of every lesson
      // word, so all items get the same 100 and the odds stay as they were.
      if (text.match(/\p{Script=Han}/gu)?.every((sign) => signs.has(sign))) return 10_000;
      return lesson.some(({ hanzi }) => hanzi.includes(text) || text.includes(hanzi)) ? 100 : 1;
    };
  }
  function draw<T>(list: T[], keyOf: (one: T) => string, textOf: (one: T) => string = () => '') {
    const focused = focus(textOf);
    // Both factors multiply: a lesson item of weight 0.3 counts 3 000 against 1.5 for one of
    // weight 1.5 outside it. The latter becomes rare, not impossible.
    return pickW(list, (one) => weight(keyOf(one)) * focused(one), dice);
  }

  return {
    char(fits = () => true) {
      const char = draw(
        data.chars.filter(fits),
        ({ key }) => key,
        ({ hanzi }) => hanzi,
      );
      // Nothing is drawn from an empty list, also when `fits` has refused everything.
      if (!char) return null;
      const { key, hanzi, audioUrl } = char;
      return { type: 'char', key, text: hanzi, say: [hanzi], audioUrl };
    },
    word(fits = () => true) {
      const word = draw(data.words.filter(fits), ({ key }) => key);
      if (!word) return null;
      const { key, hanzi, audioUrl } = word;
      return { type: 'word', key, text: hanzi, say: [hanzi], word, audioUrl };
    },
    pinyin() {
      // The prefix gives the reading of a word a review record apart from the word's own; `trans`
      // does the same with `t`.
      const word = draw(data.words, ({ key }) => `p${key}`);
      if (!word) return null;
      const say = [...(data.byPinyin.get(word.pinyin) ?? [word.hanzi])];
      return { type: 'pinyin', key: `p${word.key}`, text: word.pinyin, say, word };
    },
    trans() {
      const word = draw(data.words.filter(meaningOf), ({ key }) => `t${key}`);
      if (!word) return null;
      return { type: 'trans', key: `t${word.key}`, text: meaningOf(word), say: [word.hanzi], word };
    },
    sentence() {
      const sent = draw(
        data.sentences,
        ({ sentence_id }) => sentence_id,
        ({ chinese }) => chinese,
      );
      if (!sent) return null;
      const { sentence_id: key, chinese, audio_url: audioUrl } = sent;
      return { type: 'sentence', key, text: chinese, say: [chinese], sent, audioUrl };
    },
    grammar() {
      // The sentences of a point are judged as one text: a single sign from outside the lesson
      // takes it from 10 000 down to 100 or 1.
      const point = draw(
        data.grammar,
        ({ key }) => key,
        ({ sents }) => sents.map(({ chinese }) => chinese).join(' '),
      );
      // Within the point the lesson alone decides, as the review weight belongs to the point's
      // key. Without a point the list is empty and `sent` is undefined too.
      const sent = pickW(
        point?.sents ?? [],
        focus(({ chinese }) => chinese),
        dice,
      );
      if (!point || !sent) return null;
      const { chinese } = sent;
      return { type: 'grammar', key: point.key, text: chinese, say: [chinese], tag: point.name, sent };
    },
  };
}
