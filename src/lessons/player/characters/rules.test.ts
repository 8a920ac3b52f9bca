/*
 * Checks the character rules and the two map builders against one small lesson. The words go
 * through `normalize` first, so the tests work on the shape that the player uses. They share
 * `words` and pick from it by position, which makes the order of the fixture matter.
 */
import { expect, it } from 'vitest';
import type { LessonWord } from '../../lesson';
import { normalize } from '../../normalise';
import { characterMap, wordMap } from './maps';
import { charSyllabusInfo, companions, lessonChars, officialWords } from './rules';

/**
 * 你好 and 你们 share a character, 妈妈 repeats one, and T恤 mixes in a Latin letter. Only 你好 has an
 * example.
 */
const { words } = normalize(
  {
    words: [
      {
        hanzi: '你好',
        py: 'nǐ hǎo',
        fr: 'bonjour',
        en: 'hello',
        examples: [{ zh: '你好！', fr: 'Bonjour !' }],
      },
      { hanzi: '你们', py: 'nǐmen', fr: 'vous' },
      { hanzi: '妈妈', py: 'māma', fr: 'maman', en: 'mum' },
      { hanzi: 'T恤', py: 'T xù', en: 'T-shirt' },
    ],
  },
  'x',
);
const tools = {
  mapTr: ({ fr, en }: { fr?: string; en?: string }) => fr || en || '',
  trText: ({ fr }: { fr?: string }) => fr ?? '',
  examplesOf: ({ examples }: LessonWord) => examples,
};

// 妈妈 appears once under 妈 although the character comes twice in it, and the T of T恤 gets no entry.
it('lists the characters of the words once, with the words that have them', () => {
  const all = lessonChars(words);
  expect(all.map(({ c, words: own }) => [c, ...own.map(({ hanzi }) => hanzi)])).toEqual([
    ['你', '你好', '你们'],
    ['好', '你好'],
    ['们', '你们'],
    ['妈', '妈妈'],
    ['恤', 'T恤'],
  ]);
  expect(companions(all[0]!)).toEqual(['好', '们']);
});

// Single levels come first in numeric order, then ranges in the order found, reading before
// writing: 1, 2, then `7-9`, then `1-2`. Level 3 is absent because its list is empty.
it('knows the official levels and words of a character', () => {
  const list = [{ c: '好', n: 1 }];
  expect(
    charSyllabusInfo(
      { readChars: { '7-9': list, 2: list, 1: list }, writeChars: { '1-2': list, 3: [] } },
      '好',
    ),
  ).toEqual({ levels: ['1', '2', '7-9', '1-2'], read: true, write: true });
  expect(charSyllabusInfo({}, '好')).toEqual({ levels: [], read: false, write: false });

  // 茶 drops out as it lacks 好; the rest follow Chinese collation, not level, so 爱好 precedes 好.
  const word = (w: string) => ({ w, n: 1, p: '', pos: '' });
  expect(
    officialWords({ vocab: { 1: [word('好'), word('茶')], 2: [word('爱好')] } }, '好').map(({ w, level }) => [
      w,
      level,
    ]),
  ).toEqual([
    ['爱好', '2'],
    ['好', '1'],
  ]);
});

it('connects a word with its characters, its sentences and its family', () => {
  const map = wordMap(words[0]!, words[0]!.examples, { 好: 'hǎo / hào' }, words, tools);
  expect(map).toMatchObject({ root: '你好', sub: 'nǐ hǎo', sense: 'bonjour' });
  expect(
    map.branches.map(({ label, hint, children }) => [label, hint, children!.map(({ label }) => label)]),
  ).toEqual([
    ['Caractères', '2', ['你 · nǐ', '好 · hǎo / hào']],
    ['Exemples', '1', ['Phrase']],
    ['Mots de la leçon', '1', ['你们']],
  ]);
  expect(map.picture!.blocks.map(({ text, op }) => [text, op])).toEqual([
    ['你', '+'],
    ['好', '='],
    ['你好', undefined],
  ]);

  // T恤 has one sign, no examples and no relatives, so there is no picture and only the character
  // branch remains.
  const alone = wordMap(words[3]!, [], {}, words, tools);
  expect([alone.picture, alone.branches.length]).toEqual([undefined, 1]);
});

it('connects a character with its words, its parts and its neighbours', () => {
  const [you] = lessonChars(words);
  const entry = {
    rad: '亻',
    dec: '⿰亻尔',
    ety: { type: 'pictophonetic' as const, hint: 'A person.', semantic: '亻', phonetic: '尔' },
  };
  const [lesson, composition, others] = characterMap(you!, entry, { h: 'Une personne.' }, tools).branches;
  // The leaf counts are the word plus its first sentence: two for 你好, one for 你们, which has no
  // example.
  expect(lesson!.children!.map(({ label, hint, leaves }) => [label, hint, leaves.length])).toEqual([
    ['你好', 'nǐ hǎo', 2],
    ['你们', 'nǐmen', 1],
  ]);
  expect(composition!.items).toEqual([
    { text: '亻 · clé sémantique', sub: 'Une personne.' },
    { text: '尔 · composante phonétique', sub: 'lecture' },
    { text: 'Structure : côte à côte (gauche / droite)', sub: '⿰亻尔' },
  ]);
  expect(others!.items).toMatchObject([
    { text: '好', sub: '你好 · nǐ hǎo', href: 'officiel-caractere.html?c=%E5%A5%BD' },
    { text: '们', sub: '你们 · nǐmen' },
  ]);
  // An empty entry leaves the composition branch in place with no items; `characterMap` doesn't
  // drop empty branches.
  expect(characterMap(you!, {}, {}, tools).branches[1]!.items).toEqual([]);
});
