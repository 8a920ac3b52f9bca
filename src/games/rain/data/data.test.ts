/*
 * Tests how the data of a level is joined from the official list and a published package, and how
 * what falls next is drawn from it. The tests share one small syllabus, and `pack` fills in empty
 * lists, so that each test names only what it is about. Clock and dice are handed in as functions
 * where a result depends on them, which keeps the outcomes fixed.
 */
import { expect, test } from 'vitest';
import type { LevelPackageRecord } from '../../packages/level-package';
import { levelData, readingsOf } from './level-data';
import { makersOf, typeAvailable } from './makers';
import { pickW, reviewWeights } from './weights';

const word = (n: number, w: string, p: string) => ({ n, w, p, pos: '' });
/**
 * The entries are the awkward cases: a numbered word, an optional part in brackets, two readings
 * with a slash, and 长 twice with different readings.
 */
const syllabus = {
  vocab: {
    '1': [word(10, '本1', 'běn'), word(123, '没（有）', 'méi(yǒu)'), word(181, '谁', 'shéi/shuí')],
    '3': [word(1, '长', 'cháng'), word(2, '长', 'zhǎng'), word(3, '常', 'cháng')],
  },
  readChars: { '3': [{ c: '长', n: 1 }] },
  writeChars: { '1-2': [{ c: '本', n: 1 }], '3': [] },
  grammar: {
    '3': [{ cat: '', name: '比', item: '', content: '', examples: '他比我高。\r\n\r\n 我比他大。' }],
  },
};
const published = (level: string, n: string, hanzi: string, pinyin: string, fr: string) => ({
  word_id: `vocab:HSK${level}:${n}`,
  hanzi,
  pinyin,
  translations: { fr },
  audio_url: `audio/${n}.mp3`,
});
const pack = (part: Partial<LevelPackageRecord>): LevelPackageRecord => ({
  words: [],
  characters: [],
  sentences: [],
  grammar_points: [],
  alike: [],
  ...part,
});
const sentence = (id: string, level: number | string, chinese: string, ...points: string[]) => ({
  sentence_id: id,
  hsk_level: level as number,
  chinese,
  pinyin: '',
  translations: {},
  audio_url: '',
  grammar_ids: points,
});

test('joins the official words with what is published of them', () => {
  const first = levelData(
    syllabus,
    pack({ words: [published('1', '0123', '没有', 'méiyǒu', 'ne pas avoir')] }),
    '1',
  );
  // 没有 differs from 没（有） in text and reading, so only the id joins them: 123 is padded to
  // `vocab:HSK1:0123`.
  expect(first.words.map(({ key, hanzi, trans }) => [key, hanzi, trans?.fr])).toEqual([
    ['1:w10', '本', undefined],
    ['1:w123', '没（有）', 'ne pas avoir'],
    ['1:w181', '谁', undefined],
  ]);
  expect([...first.writeSet]).toEqual(['本']);

  const words = [
    published('3', '0001', '长', 'cháng', 'long'),
    published('3', '0002', '长', 'zhǎng', 'grandir'),
  ];
  const third = levelData(syllabus, pack({ words }), '3');
  // Each 长 finds its own translation by its reading; 常 isn't published and has none.
  expect(third.words.map(({ trans }) => trans?.fr)).toEqual(['long', 'grandir', undefined]);
  expect(third.byPinyin.get('cháng')).toEqual(['长', '常']);
  // Recordings are kept by text alone, so the later of the two words gives the character its
  // sound.
  expect(third.chars[0]!.audioUrl).toBe('audio/0002.mp3');
  expect([...readingsOf(syllabus, null).get('谁')!]).toEqual(['shéi', 'shuí']);
});

test('takes the sentences of the level, or else the official examples', () => {
  const sentences = [
    sentence('a', 3, '好。', 'g1', 'g9'),
    sentence('b', '3', '坏。'),
    sentence('c', 2, '大。', 'g1'),
  ];
  const whole = levelData(
    syllabus,
    pack({ sentences, grammar_points: [{ grammar_id: 'g1', name: '好' }] }),
    '3',
  );
  // "b" drops out because its level is the string '3' and not a number, "c" because it belongs to
  // level 2.
  expect(whole.sentences.map(({ sentence_id }) => sentence_id)).toEqual(['a']);
  // g9 has no name in the package, so it makes no grammar point.
  expect(whole.grammar.map(({ key, sents }) => [key, sents.length])).toEqual([['3:g:g1', 1]]);

  const alone = levelData(syllabus, null, '3');
  // The run of line breaks counts as one and the leading space is trimmed, so the numbering has no
  // gap.
  expect(alone.sentences.map(({ sentence_id, chinese }) => [sentence_id, chinese])).toEqual([
    ['3:ex:0:0', '他比我高。'],
    ['3:ex:0:1', '我比他大。'],
  ]);
  expect(alone.grammar[0]).toMatchObject({ key: '3:g:0', id: 'g0', name: '比' });
});

test('what is missed falls more often than what is known', () => {
  const kept = new Map([['korv_pluie_stats_v1', '{"b":{"o":2,"m":0,"t":1},"c":"damaged"}']]);
  const store = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => void kept.set(key, value),
    removeItem: () => {},
  };
  const { weight, record } = reviewWeights(store, () => 5);
  record('a', false);
  // One miss weighs 3 and two right answers 0.3. The damaged record of "c" counts like "d", which
  // was never seen.
  expect(['a', 'b', 'c', 'd'].map(weight)).toEqual([3, 0.3, 1.5, 1.5]);
  expect(JSON.parse(kept.get('korv_pluie_stats_v1')!)['a']).toEqual({ o: 0, m: 1, t: 5 });
  // The weights add up to 3.3: 0.9 of that is 2.97, still within the 3 of "a", and 0.95 is 3.135,
  // which falls to "b". Even a dice of 1 has to give an item.
  expect([0, 0.9, 0.95, 1].map((dice) => pickW(['a', 'b'], weight, () => dice))).toEqual([
    'a',
    'a',
    'b',
    'b',
  ]);
  expect(pickW([], weight)).toBeUndefined();
});

test('makes nothing that the level lacks', () => {
  const data = {
    ...levelData(syllabus, null, '3'),
    levels: {},
    pinyinOf: new Map(),
    src: {},
    rawSyl: syllabus,
  };
  const makers = makersOf(
    data,
    () => 1,
    () => 'fr',
    () => 0,
  );
  // Translations come only from a package, and there is none here.
  expect(typeAvailable(data, 'trans')).toBe(false);
  expect(makers.trans()).toBeNull();
  expect(makers.pinyin()).toMatchObject({ key: 'p3:w1', text: 'cháng', say: ['长', '常'] });
  // The list of characters to write is empty at level 3, so the filter refuses every character.
  expect(makers.char(({ hanzi }) => data.writeSet.has(hanzi))).toBeNull();
  expect(makers.grammar()).toMatchObject({ tag: '比', text: '他比我高。' });
});

test('a sentence made of the chosen words alone falls before those with other words', () => {
  const sentences = [sentence('known', 3, '常长。'), sentence('partly', 3, '长大。')];
  // `slice` returns another array, so the words count as a lesson's choice although none is left
  // out.
  const data = levelData(syllabus, pack({ sentences }), '3', (words) => words.slice());
  const { sentence: next } = makersOf(
    data as never,
    () => 1,
    () => 'fr',
    () => 0.9,
  );
  // 大 is not a word of the level. A dice of 0.9 would favour the later sentence if both were
  // candidates, so the first one shows that 长大。 has to wait.
  expect(next()?.key).toBe('known');
});
