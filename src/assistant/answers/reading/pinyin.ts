/** Reads a message that was typed in pinyin, with or without tones: "wo xiang he cha" is 我想喝茶. */

import { once } from '@/lib/once';
import { plain } from '@/lib/text';
import { baseWords } from '@/syllabus/base';
import { cut, isChinese } from '@/syllabus/base/cut';
import { lexicon } from '@/syllabus/base/lexicon';
import { rank } from '@/syllabus/base/official';
import { syllablesOf } from '@/syllabus/syllables';
import { findForeign } from './dictionary';

/** The letters of a text as anybody types them: ü is u or v. */
const lettersOf = (text: string) =>
  plain(text)
    .replace(/v/g, 'u')
    .replace(/[^a-z]/g, '');

type Model = {
  /** The words that are written with these letters. */
  words: Map<string, string[]>;
  longest: number;
  syllables: RegExp;
  counts: Map<string, number>;
  pairs: Map<string, number>;
  /** How many words all sentences have. */
  total: number;
};

/** Beyond this level nobody types in pinyin alone. */
const highest = 4;

const model = once((): Model => {
  const words = new Map<string, string[]>();
  const syllables = new Set<string>();
  for (const [text, { level, readings }] of lexicon) {
    if (level > highest) continue;
    for (const reading of readings) {
      const letters = lettersOf(reading);
      // Many leave out the end of 画画儿 and 一会儿.
      for (const typed of /..儿$/.test(text) ? [letters, letters.replace(/r$/, '')] : [letters])
        words.set(typed, [...(words.get(typed) ?? []), text]);
      for (const one of syllablesOf(text, reading) ?? []) syllables.add(lettersOf(one));
    }
  }
  const counts = new Map<string, number>();
  const pairs = new Map<string, number>();
  const count = (map: Map<string, number>, key: string) => map.set(key, (map.get(key) ?? 0) + 1);
  for (const word of baseWords())
    for (const { source } of word.sentences) {
      let before = '';
      for (const { text } of cut(source, rank(word.level))) {
        const now = isChinese(text) ? text : '';
        count(counts, now);
        count(pairs, `${before} ${now}`);
        before = now;
      }
    }
  const alternatives = [...syllables].sort((a, b) => b.length - a.length).join('|');
  return {
    words,
    longest: Math.max(...[...words.keys()].map((key) => key.length)),
    syllables: new RegExp(`^(?:${alternatives})+$`),
    counts,
    pairs,
    total: [...counts.values()].reduce((sum, count) => sum + count, 0),
  };
});

/** The likeliest words for a run of letters, as the sentences of the base put them together. */
function decode(letters: string, { words, longest, counts, pairs, total }: Model) {
  const best: Map<string, { cost: number; text: string }>[] = [new Map([['', { cost: 0, text: '' }]])];
  for (let end = 1; end <= letters.length; end++) {
    const here: (typeof best)[number] = new Map();
    for (let start = Math.max(0, end - longest); start < end; start++)
      for (const word of words.get(letters.slice(start, end)) ?? []) {
        const often = counts.get(word) ?? 0;
        for (const [before, { cost, text }] of best[start]!) {
          const together = (pairs.get(`${before} ${word}`) ?? 0) / (counts.get(before) ?? 1);
          const chance = 0.7 * together + (0.3 * (often + 0.2)) / total;
          const sum = cost - Math.log(chance);
          if (sum < (here.get(word)?.cost ?? Number.POSITIVE_INFINITY))
            here.set(word, { cost: sum, text: text + word });
        }
      }
    best.push(here);
  }
  const found = [...best[letters.length]!.values()].sort((a, b) => a.cost - b.cost)[0];
  // “Jiayou!” alone is one word, though 家有 stands in more sentences.
  const alone = words.get(letters);
  return found && alone && !alone.includes(found.text)
    ? { ...found, text: alone.reduce((a, b) => ((counts.get(b) ?? 0) > (counts.get(a) ?? 0) ? b : a)) }
    : found;
}

/** What a character costs on average where the letters only happen to be syllables. */
const senseless = 7;

export const isPinyin = (word: string, known = model()): boolean =>
  known.syllables.test(lettersOf(word)) && !/^(?:like|make|maniere)$/i.test(word);

/** Short words of French and English that could be pinyin too. */
const foreign =
  /^(he|she|me|we|can|long|fan|pen|men|man|ten|hen|tan|pan|sang|song|hang|a|an|en|tu|ta|ma|sa|la|le|ne|de|du|ce|me|se|te|lu|mange|chat|chaud|banane|bien|ni|rang|sans|ou|et|dans|non|oui|change|panda|lent|nu|mangue)$/;

/** With one of these, it's no pinyin at all. */
const english = /^(?:are|from|the|is|and|with|of|it|do|does|your|my|what|where|when)$/i;

export const mayBeForeign = (word: string): boolean => foreign.test(lettersOf(word));

const signs: Record<string, string> = { ',': '，', '.': '。', '?': '？', '!': '！' };
export const inChineseSigns = (text: string): string => text.replace(/[,.?!]/g, (sign) => signs[sign]!);

/** A name is no pinyin, however it is written. */
const introduction = /^w[oǒ]3? ji[aà]o4? ((?!sh[eé]n ?me)[\p{L}'-]+(?: \p{Lu}[\p{L}'-]+)?[.! ]*)$/iu;

/** What beginners mean, where the sentences of the base have another word more often. */
const meant: [RegExp, string][] = [
  [/画花(?!儿|园)/, '画画'],
  [/(?<=太|很|真|非常|不|有点儿?)拉(?=$|了|的|[，。！？])/, '辣'],
  [/(?<=[一两三有只个])毛(?!钱)/, '猫'],
];

/**
 * The characters for a text in pinyin; nothing for any other text. A name in it stays as it is. `surely`: what stands around
 * it is Chinese, so that it can't be anything else.
 */
export function readPinyin(text: string, surely = false): string | undefined {
  if (!/[a-z]/i.test(text) || /\p{Script=Han}/u.test(text)) return undefined;
  const named = text.match(introduction);
  if (named) return inChineseSigns(`我叫${named[1]!.replace(/^\p{Ll}/u, (letter) => letter.toUpperCase())}`);
  const known = model();
  const tokens = text.match(/[\p{L}\p{M}'’]+\d?|[\d]+|[^\p{L}\p{M}\d]+/gu) ?? [];
  const isWord = (token: string) => /\p{L}/u.test(token);
  const own = tokens.filter((token) => isWord(token) && !isPinyin(token, known));
  const read = tokens.filter((token) => isWord(token) && isPinyin(token, known));
  const isForeign = !surely && (read.every(mayBeForeign) || tokens.some((token) => english.test(token)));
  // « Facile » and « de Wenzhou justement » only happen to have syllables.
  const isKnownAbroad = (token: string) =>
    /^\p{L}{4,}$/u.test(token) && (['fr', 'en'] as const).some((one) => findForeign(token, one).length > 0);
  const isAbroad = !surely && (read.length === 1 ? read : own).some(isKnownAbroad);
  if (isForeign || isAbroad || own.length > 1 || own.length >= read.length) return undefined;

  const parts: string[] = [];
  let letters = '';
  let cost = 0;
  const close = () => {
    const found = letters ? decode(letters, known) : { cost: 0, text: '' };
    cost += found?.cost ?? Number.POSITIVE_INFINITY;
    parts.push(found?.text ?? '');
    letters = '';
  };
  for (const token of tokens) {
    if (isWord(token) && isPinyin(token, known)) letters += lettersOf(token);
    else if (isWord(token) || /\d/.test(token)) {
      close();
      parts.push(token);
    } else if (token.trim()) {
      close();
      parts.push(inChineseSigns(token.trim()));
    }
  }
  close();
  const joined = parts.join('');
  // « Nali » is there and where, and only a question asks where.
  const heard = /[?？]|ma\s*$/.test(text) ? joined : joined.replace(/哪(?=[里儿][有很的也没不人])/g, '那');
  const chinese = meant.reduce((all, [said, means]) => all.replace(said, means), heard);
  if (surely && Number.isFinite(cost)) return chinese;
  return cost / (chinese.match(/\p{Script=Han}/gu)?.length ?? 1) < senseless ? chinese : undefined;
}
