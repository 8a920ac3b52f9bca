/** What the maps of a word and of a character connect them with. */

import { structureOf } from '@/syllabus/composition';
import type { MindMapBranch, MindMapLeaf, MindMapOptions } from '@/syllabus/map/options';
import type { CharDictFrRecord, CharDictRecord } from '@/syllabus/syllabus-record';
import type { LessonExample, LessonWord } from '../../lesson';
import type { Player } from '../contract';
import { companions, type LessonCharacter } from './rules';

/**
 * Turns lesson words and dictionary entries into plain options for a mind map; nothing is drawn
 * here. `wordMap` starts from a word and branches to its characters, its example sentences and the
 * lesson words that share a character with it, while `characterMap` starts from a character and
 * branches to its words, its composition and its companions. Both build their word branches
 * through `wordBranch`, cut long text with `clipMap` and link characters through `sheetOf`.
 * Neither keeps state: translations and examples come in through `tools`.
 */
const teal = { color: '#0f766e', soft: '#e9fbf7' };
const orange = { color: '#b45309', soft: '#fdf6e7' };
const violet = { color: '#6d28d9', soft: '#f4efff' };
const indigo = { color: '#4f46e5', soft: '#eeefff' };

/**
 * The ellipsis counts towards the limit: with a length of 18, a text of 19 units becomes 17 units
 * and `…`, while one of 18 stays whole.
 */
const clipMap = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length - 1)}…` : text;

export const sheetOf = (character: string) => `officiel-caractere.html?c=${encodeURIComponent(character)}`;

type Tools = Pick<Player, 'mapTr' | 'trText' | 'examplesOf'>;

const firstMeaning = (text: string) => text.split(/[;；]/)[0]!.trim();

const mapWordLeaf = (word: LessonWord, { mapTr }: Tools): MindMapLeaf => ({
  text: word.hanzi,
  sub: clipMap([word.pinyin, firstMeaning(mapTr(word))].filter(Boolean).join(' · '), 32),
});
const mapSentenceLeaf = (example: LessonExample, { trText }: Tools): MindMapLeaf => ({
  text: clipMap(example.zh, 18),
  sub: clipMap(trText(example), 36),
});

/** A word, and a sentence that uses it. */
const inUse = (word: LessonWord, tools: Tools): MindMapLeaf[] => [
  mapWordLeaf(word, tools),
  ...tools
    .examplesOf(word)
    .slice(0, 1)
    .map((example) => mapSentenceLeaf(example, tools)),
];
/**
 * `look` is spread after the empty `color` and so replaces it. At most six words get a child, so a
 * caller that shows a count must take it from the full list.
 */
const wordBranch = (words: LessonWord[], tools: Tools, look: object): MindMapBranch => ({
  label: 'Mots de la leçon',
  color: '',
  ...look,
  children: words
    .slice(0, 6)
    .map((word) => ({ label: word.hanzi, hint: word.pinyin, leaves: inUse(word, tools) })),
});

export function wordMap(
  word: LessonWord,
  examples: LessonExample[],
  pinyin: Record<string, string>,
  words: LessonWord[],
  tools: Tools,
): MindMapOptions {
  const { hanzi } = word;
  // A repeated character stays repeated, so 妈妈 gives two signs; a word without any gives an empty
  // list instead of null.
  const signs = hanzi.match(/[\u3400-\u9fff\uf900-\ufaff]/g) ?? [];
  const tokens = word.pinyin.split(/\s+/);
  const withAny = (of: string[]) =>
    words.filter((other) => other.hanzi !== hanzi && of.some((sign) => other.hanzi.includes(sign)));
  const family = withAny(signs);
  // A reading in `pinyin` wins; otherwise the syllable at the same position serves. For 你好 with
  // only 好 in `pinyin`, 你 takes `nǐ` from `nǐ hǎo`.
  const reading = (sign: string, i: number) => pinyin[sign] || tokens[i] || '';
  const branches: MindMapBranch[] = [
    {
      label: 'Caractères',
      ic: '🧩',
      ...teal,
      hint: String(signs.length),
      children: signs.map((sign, i) => ({
        label: [sign, reading(sign, i)].filter(Boolean).join(' · '),
        leaves: [
          { text: sign, sub: reading(sign, i), href: sheetOf(sign) },
          ...withAny([sign])
            .slice(0, 2)
            .flatMap((other) => inUse(other, tools)),
        ],
      })),
    },
    {
      label: 'Exemples',
      ic: '💬',
      ...orange,
      hint: String(examples.length),
      children: [
        { label: 'Phrase', leaves: examples.slice(0, 3).map((example) => mapSentenceLeaf(example, tools)) },
      ],
    },
    { ...wordBranch(family, tools, violet), ic: '🔗', hint: String(family.length) },
  ];
  // Branches without leaves are dropped: with no examples, the single `Phrase` child is empty and
  // its branch goes. The picture needs at least two signs; 你好 gives 你 with `+`, 好 with `=`, then
  // the whole word without an operator.
  return {
    root: hanzi,
    sub: word.pinyin,
    sense: clipMap(tools.mapTr(word), 26),
    rootLabel: 'Mot',
    aria: `Carte mentale · ${hanzi}`,
    branches: branches.filter(({ children }) => children!.some(({ leaves }) => leaves.length)),
    ...(signs.length > 1 && {
      picture: {
        title: 'Découpage',
        aria: `Découpage de ${hanzi}`,
        blocks: [
          ...signs.map((text, i) => ({
            text,
            ...(i ? indigo : teal),
            op: i < signs.length - 1 ? '+' : '=',
          })),
          { text: hanzi, ...teal },
        ],
        caption: word.pinyin,
      },
    }),
  };
}

export function characterMap(
  character: LessonCharacter,
  entry: Partial<CharDictRecord>,
  french: Partial<CharDictFrRecord>,
  tools: Tools,
): MindMapOptions {
  const { c, words } = character;
  const { rad, dec, py = '', ety } = entry;
  const key = rad || ety?.semantic;
  const structure = structureOf(dec);
  const composition: MindMapLeaf[] = [];
  if (key) composition.push({ text: `${key} · clé sémantique`, sub: french.h || ety?.hint });
  // A phonetic part that is also the key is already listed, so it isn't added twice.
  if (ety?.phonetic && ety.phonetic !== key)
    composition.push({ text: `${ety.phonetic} · composante phonétique`, sub: 'lecture' });
  if (structure) composition.push({ text: `Structure : ${structure}`, sub: dec });
  return {
    root: c,
    sub: py,
    sense: french.d || entry.def || '',
    rootLabel: 'Caractère',
    aria: `Carte mentale · ${c}`,
    branches: [
      { ...wordBranch(words, tools, orange), ic: '📚' },
      { label: 'Composition', ic: '🧩', ...teal, items: composition },
      {
        label: 'Autres caractères des mots',
        ic: '🔗',
        ...violet,
        items: companions(character).map((sign) => {
          // Companions are taken from these same words, so the search finds one; the first word
          // that holds the sign is named beneath it.
          const { hanzi, pinyin } = words.find((word) => word.hanzi.includes(sign))!;
          return { text: sign, sub: clipMap(`${hanzi} · ${pinyin}`, 24), href: sheetOf(sign) };
        }),
      },
    ],
  };
}
