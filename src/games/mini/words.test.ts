/*
 * Checks how official words find their published entry by writing and reading, and in which
 * language a meaning is shown. The library is made by hand: its syllabus spells words with digits
 * and brackets that the published list lacks, so the matching has to bridge the two.
 */
import { expect, test } from 'vitest';
import type { SyllabusRecord } from '@/syllabus/syllabus-record';
import { byHanzi, translationView, wordsOf } from './words';

const entry = (n: number, w: string, p: string) => ({ n, w, p, pos: '' });
const published = (hanzi: string, pinyin: string, fr: string, audio_url = '') => ({
  hanzi,
  pinyin,
  translations: { fr },
  audio_url,
});
const library = {
  syllabus: {
    vocab: {
      '1': [
        entry(1, '本1', 'běn'),
        entry(2, '没（有）', 'méi'),
        entry(3, '还1', 'hái'),
        entry(4, '长', 'zhǎng'),
      ],
      '2': [entry(5, '本2', 'běn')],
    },
  } as unknown as SyllabusRecord,
  alike: () => false,
  published: byHanzi({
    words: [
      published('本', 'běn', 'livre', 'audio/words/本.mp3'),
      published('没有', 'méiyǒu', 'ne pas avoir', 'https://elsewhere.example/a.mp3'),
      published('还', 'huán', 'rendre'),
      published('还', 'hái', 'encore'),
      published('长', 'cháng', 'long'),
      published('长', 'chàng', 'rien'),
      {},
    ],
  }),
};

test('official words find their translation by what is written, and by the reading where that is not enough', () => {
  // 没（有） has a single candidate, so its reading méi isn't held against méiyǒu. 还 has two, and hái
  // picks 'encore'. 长 has two as well, but neither reads zhǎng: no meaning is better than a wrong
  // one.
  expect(wordsOf(library, '1').map(({ hanzi, trans, audioUrl }) => [hanzi, trans?.fr, audioUrl])).toEqual([
    ['本', 'livre', 'audio/words/本.mp3'],
    ['没（有）', 'ne pas avoir', null],
    ['还', 'encore', null],
    ['长', undefined, null],
  ]);
  expect(wordsOf(library, '2')).toMatchObject([{ key: '2#5', hanzi: '本', trans: { fr: 'livre' } }]);
  expect(wordsOf(library, '6')).toEqual([]);
});

test('readers of Chinese see the English meaning, and everybody the other one where theirs is missing', () => {
  const view = (fr: string, en: string, locale: string) =>
    translationView({ trans: { fr, en } }, locale)?.text;
  // An empty English text counts as missing, so the last case falls back to French.
  expect([view('thé', 'tea', 'zh-CN'), view('thé', 'tea', 'fr'), view('thé', '', 'en')]).toEqual([
    'tea',
    'thé',
    'thé',
  ]);
});
