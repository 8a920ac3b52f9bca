/** The Chinese in a French or English sentence, in characters or in pinyin, quoted or not. */
import { once } from '@/lib/once';
import { hasChinese, plain, simple } from '@/lib/text';
import { baseWords } from '@/syllabus/base';
import { pinyinOf, pinyinOfEach } from '@/syllabus/base/pinyin';
import { findChinese } from '../reading/dictionary';
import { isPinyin, readPinyin } from '../reading/pinyin';
import type { Foreign, Talk } from '../talk';
import { notedWords, noteOn } from './notes';
import { small } from './small-words';

export type Piece = {
  /** In characters. */
  zh: string;
  written: string;
};
export type Frame = {
  /** The sentence in plain letters, with ① where a piece of Chinese stood, and ◇ for something foreign in quotation marks. */
  text: string;
  pieces: Piece[];
  quoted: string[];
};

/** What French and English sentences are made of. “Name” and « mange » could be pinyin, too. */
const ordinary = once(() => {
  const often = { fr: new Map<string, number>(), en: new Map<string, number>() };
  for (const { sentences } of baseWords())
    for (const sentence of sentences)
      for (const language of ['fr', 'en'] as const)
        for (const [word] of sentence[language].matchAll(/(?<!\p{L}|ujourd.)\p{Ll}+/gu))
          often[language].set(plain(word), (often[language].get(plain(word)) ?? 0) + 1);
  // A mao is money in English, too.
  const words = (language: Foreign, more: string) =>
    new Set([
      ...[...often[language]].flatMap(([word, times]) => (times > 2 ? word : [])),
      ...more.split(' '),
    ]);
  return {
    fr: words('fr', 'pinyin hanzi tai tai-chi mai ca sa ke ya mange genre langue ben bah an a'),
    en: words('en', 'hanzi nan tai tai-chi tone tones sense pinyin hang language chinese wanna cause an a'),
  };
});

/** One syllable, or a word that has them. */
const isWord = (pinyin: string): boolean => {
  const zh = readPinyin(pinyin, true) ?? '';
  return (
    zh.length < 2 ||
    findChinese(zh).length > 0 ||
    notedWords().includes(zh) ||
    /^[我你他她][的们是有很也不]$/.test(zh)
  );
};

const marked = /[āēīōūǖáíóúǘǎěǐǒǔǚìòǜ]/u;
const letters = (text: string) =>
  plain(text)
    .replace(/[^a-z]/g, '')
    .replace(/v/g, 'u');

/** What she has said last, and the learner before. */
const linesSaid = ({ memory: { aside, last, said = [] } }: Talk): string[] =>
  [
    ...(aside ?? []).map(([zh]) => zh),
    ...(last?.lines ?? []).map(([zh]) => zh),
    ...said.slice(-2).reverse(),
  ].filter(hasChinese);

/** Where a word that was written in pinyin has just been said: “yang” is 养 after 我养了一只猫. */
export function foundIn(lines: string[], pinyin: string): { zh: string; sound: string } | undefined {
  const wanted = letters(pinyin);
  for (const line of lines)
    for (const [run] of line.matchAll(/\p{Script=Han}+/gu)) {
      const each = pinyinOfEach(run, 6);
      const signs = [...run];
      if (each.length !== signs.length) continue;
      for (let from = 0; from < signs.length; from++)
        for (let to = from + 1; to <= Math.min(signs.length, from + 6); to++) {
          const sound = each.slice(from, to).join('');
          if (letters(sound) === wanted) return { zh: signs.slice(from, to).join(''), sound };
        }
    }
  return undefined;
}

/** The likeliest characters for some pinyin: what was just said, a word of grammar, or any other. */
export function fromPinyin(written: string, talk: Talk): string {
  const said = foundIn(linesSaid(talk), written);
  if (said) return said.zh;
  const noted = notedWords().find((word) => letters(pinyinOf(word, 6)) === letters(written));
  return noted ?? readPinyin(written, true) ?? '';
}

/** Words in pinyin that she has just told, in characters: “wo shi mianbaoshi” is 我是面包师. */
export const withTold = (text: string, talk: Talk): string =>
  hasChinese(text)
    ? text
    : text.replace(/\p{L}{5,}/gu, (word) => (isPinyin(word) && foundIn(linesSaid(talk), word)?.zh) || word);

/** How a piece sounds where it was said last: 只 is zhī after a number, and zhǐ elsewhere. */
export function soundOf(zh: string, talk: Talk): string {
  for (const line of linesSaid(talk))
    for (const [run] of line.matchAll(/\p{Script=Han}+/gu)) {
      const at = run.indexOf(zh);
      const each = at < 0 ? [] : pinyinOfEach(run, 6);
      if (each.length === [...run].length && zh.length === 1) return each[at]!;
    }
  return zh === '只' ? 'zhī' : pinyinOf(zh, 6);
}

const quote =
  /[«“"「]\s*([^«»“”"「」]+?)\s*[»”"」]|(?<!\p{L})['‘]([^'’]+(?:['’]\p{L}[^'’]*)*)['’](?!\p{L})/gu;
/** “The 吗”, « le ma » */
const names = { fr: /^(?:le|mot|particule)$/, en: /^(?:the|word|particle)$/ };
/** « Le le, il sert à quoi ? », but no « le plus cher ». */
const aside = /^(?:|est|c'est|ca|il|se|sert|veut|a|ici|dans|is|does|do|goes|go|at|in|for|means?)$/;
/** Words of both sides, as in « wo you yi mao » and “ni hao ma”. */
const joins =
  /^(?:you|he|me|ma|le|ne|de|ta|ni|ba|hen|men|can|long|er|tu|en|la|sa|pa|mai|chi|hao|fan|lu|lai|ge|ye|an|a|e|wo|bu|mei)$/;

const ends = /^(?:ma|le|ne|ba|de|you|hao|me|ta|ni|chi|men|fan)$/;

/** Of a sentence in words, those that are pinyin: all that hold no French or English word, and the small ones beside them. */
function pinyinRuns(words: string[], { language, ...talk }: Talk): [from: number, to: number][] {
  const lines = linesSaid({ language, ...talk });
  const isForeign = (word: string) => ordinary()[language].has(plain(word).replace(/['’]/g, ''));
  // “Rude” only happens to have syllables.
  const isSyllables = (word: string) =>
    /^\p{L}+(?:['’](?:er|an|ai))?\d?$/u.test(word) && isPinyin(word) && (marked.test(word) || isWord(word));
  const surely = words.map(
    (word) =>
      isSyllables(word) &&
      (marked.test(word) || (!isForeign(word) && !/^\p{Lu}/u.test(word) && !/['’]/.test(word))),
  );
  const maybe = (i: number) => !!words[i] && isSyllables(words[i]!) && joins.test(plain(words[i]!));
  const runs: [number, number][] = [];
  for (let i = 0; i < words.length; i++) {
    if (!surely[i]) continue;
    let from = i;
    // « le mao » is one word of Chinese, « wo you mao » three.
    while (
      from > (runs.at(-1)?.[1] ?? 0) &&
      maybe(from - 1) &&
      /^(?:ni|ta|you|he|hen|er|bu|mei)$/.test(plain(words[from - 1]!))
    )
      from--;
    let to = i + 1;
    // “Mei you” is 没有.
    if (
      /^(?:mei|bu|wo|ni|ta|women|nimen|tamen|jia|li|dou|ye|hai)$/.test(plain(words[i]!)) &&
      plain(words[to] ?? '') === 'you'
    )
      to++;
    while (
      surely[to] ||
      (maybe(to) && (surely[to + 1] || (to + 1 === words.length && ends.test(plain(words[to]!)))))
    )
      to++;
    // « Wo jiao Julie » names somebody.
    if (/^(?:jiao|shi|xing)$/.test(plain(words[to - 1]!)) && /^\p{Lu}\p{Ll}+$/u.test(words[to] ?? '')) to++;
    runs.push([from, to]);
    i = to - 1;
  }
  // « Ni ne ? »
  for (const [i, word] of words.entries())
    if (
      /^ni$/i.test(word) &&
      /^(?:ne|de|ma)$/.test(words[i + 1] ?? '') &&
      !runs.some(([from, to]) => i >= from && i < to)
    )
      runs.push([i, i + 2]);
  // « ye ou dou », « le ma »: one that could be either is Chinese where a word is named.
  for (const [i, word] of words.entries()) {
    if (!isSyllables(word) || !isForeign(word) || runs.some(([from, to]) => i >= from && i < to)) continue;
    const isKnown =
      !/^(?:pinyin|hanzi)$/i.test(word) &&
      (notedWords().some((one) => letters(pinyinOf(one, 6)) === letters(word)) ||
        (word.length > 2 && !small.has(plain(word)) && !!foundIn(lines, word)));
    const [before, after] = [words[i - 1], words[i + 1]].map((one) => plain(one ?? ''));
    const isNamed =
      isKnown &&
      (small.has(plain(word))
        ? (names[language].test(before!) && aside.test(after!)) ||
          (!before && /^(?:c'est|ca|veut|is|means?)$/.test(after!)) ||
          (!after && /^(?:met|mettre|utilise|utiliser|use|put|add)$/.test(before!)) ||
          /^(?:a la fin|au milieu|at the end|in the middle)\b/.test(
            plain(words.slice(i + 1, i + 4).join(' ')),
          )
        : (!after || small.has(after)) &&
          (!before || small.has(before)) &&
          !/^(?:j'ai|a|as|ai|ont|avez)$/.test(before!));
    if (isNamed) runs.push([i, i + 1]);
  }
  return runs.sort(([a], [b]) => a - b);
}

const places = '①②③④⑤⑥⑦⑧⑨';

/** The language that the words around the pinyin are in. */
function languageOf(sentence: string, { language }: Talk): Foreign {
  const words = (plain(sentence).match(/[a-z]+/g) ?? []).filter((word) => !isPinyin(word));
  const often = (one: Foreign) => words.filter((word) => ordinary()[one].has(word)).length;
  const [french, english] = [often('fr'), often('en')];
  return french === english ? language : french > english ? 'fr' : 'en';
}

export function frameOf(sentence: string, asker: Talk): Frame {
  const talk = { ...asker, language: languageOf(sentence, asker) };
  const pieces: Piece[] = [];
  const quoted: string[] = [];
  const put = (zh: string, written: string) => {
    pieces.push({ zh, written });
    return ` ${places[pieces.length - 1] ?? ''} `;
  };
  // « Wǒ shì Théo de nǎinai » names somebody.
  const isChinese = (text: string) =>
    text
      .split(/[\s'’,?!.]+/)
      .every((word, i) => !word || isPinyin(word) || (i > 1 && /^\p{Lu}/u.test(word))) &&
    !!readPinyin(text, true);
  const inSigns = sentence
    .replace(quote, (_, one?: string, other?: string) => {
      const text = (one ?? other)!;
      if (hasChinese(text)) return ` ${text} `;
      const isForeign = text.split(/\s+/).every((word) => ordinary()[talk.language].has(plain(word)));
      // « Ma » in quotation marks is 吗, but “you” stays English.
      const isNamed = talk.language === 'fr' ? noteOn(fromPinyin(text, talk)) : false;
      if (isChinese(text) && (marked.test(text) || !isForeign || isNamed)) return `⟨${text}⟩`;
      quoted.push(text);
      return ' ◇ ';
    })
    .replace(
      /\p{Script=Han}(?:[\p{Script=Han}\d，、]|\p{Lu}\p{Ll}+(?= ?\p{Script=Han}|[.?! ]*$))*|⟨([^⟩]+)⟩/gu,
      (whole, pinyin?: string) => put(pinyin ? fromPinyin(pinyin, talk) : whole, pinyin ?? whole),
    );
  // Pieces are counted as they stand, those in pinyin come last.
  const words = inSigns.split(/([^\p{L}\p{M}\d'’①-⑨◇]+)/u);
  const tokens = words.filter((_, i) => i % 2 === 0);
  const runs = pinyinRuns(tokens, talk).flatMap(([from, to]) =>
    // « Différence hui neng ? »
    /diff?er|\bvs\b/i.test(plain(sentence)) &&
    tokens.slice(from, to).every((one) => noteOn(fromPinyin(one, talk)))
      ? tokens.slice(from, to).map((_, i): [number, number] => [from + i, from + i + 1])
      : [[from, to] as [number, number]],
  );
  let text = '';
  for (let i = 0; i < tokens.length; i++) {
    const run = runs.find(([from]) => from === i);
    if (run) {
      const written = words.slice(run[0] * 2, run[1] * 2 - 1).join('');
      const zh = fromPinyin(written, talk);
      text += zh ? put(zh, written) : written;
      i = run[1] - 1;
    } else text += tokens[i];
    text += words[i * 2 + 1] ?? '';
  }
  return { text: simple(text).replace(/\s+/g, ' ').trim(), pieces, quoted };
}
