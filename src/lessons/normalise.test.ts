/*
 * Runs `normalize` on small files written in place, so each case shows its whole input. The tests
 * go from a file without sessions, through planned sessions whose words must be looked up, to
 * alternative names, defaults and broken input.
 */
import { expect, test } from 'vitest';
import { normalize } from './normalise';

const words = (count: number) => Array.from({ length: count }, (_, i) => ({ hanzi: `字${i + 1}` }));

test('a file without sessions gets them in tens, with a review at the end', () => {
  const { sessions, words: all } = normalize({ words: words(23), grammar: [{ id: 'g1' }] }, 'lecon-9');
  expect(
    sessions.map(({ id, title, synth, words, gIntro, gReinf }) => [
      id,
      title,
      synth,
      words.length,
      gIntro,
      gReinf,
    ]),
  ).toEqual([
    ['S1', 'Mots 1 à 10', false, 10, ['g1'], []],
    ['S2', 'Mots 11 à 20', false, 10, [], []],
    ['S3', 'Mots 21 à 23', false, 3, [], []],
    ['S4', 'Synthèse de la leçon', true, 23, [], ['g1']],
  ]);
  // Index 10 is the eleventh word: it is numbered from 1, gets its id from its place, and opens
  // the second block of ten.
  expect(all[10]).toMatchObject({ n: 11, id: 'w11', sid: 'S2' });
  // No words make no blocks, so the review stands alone and takes the first number.
  expect(normalize({}, 'x').sessions).toMatchObject([{ id: 'S1', synth: true, words: [] }]);
});

test('planned sessions find their words by id, by characters, or hold them all', () => {
  const file = {
    words: [{ word_id: 'a', hanzi: '你好' }, { hanzi: '你们' }, { hanzi: '再见' }],
    sessions: [
      { words: [{ word_id: 'a' }, '你们', '没有'] },
      { words: [{ hanzi: '你们' }], duration_min: 12 },
      { type: 'Révision synthétique', words: ['你好'] },
      { words: ['没有'] },
    ],
  };
  // 没有 is no word of this file and drops out. That leaves the last session empty, which turns it
  // into a review of all three words.
  const { sessions, words } = normalize(file, 'x');
  expect(sessions.map(({ synth, words }) => [synth, words.map(({ hanzi }) => hanzi).join(' ')])).toEqual([
    [false, '你好 你们'],
    [false, '你们'],
    [true, '你好 你们 再见'],
    [true, '你好 你们 再见'],
  ]);
  // Reviews give no `sid`, so 再见, which only they hold, keeps null.
  expect(words.map(({ sid }) => sid)).toEqual(['S1', 'S1', null]);
});

test('both names of a member are understood, and whatever is missing has its default', () => {
  const { words, grammar, ...lesson } = normalize(
    {
      hsk_level: '7-9',
      lesson: 0,
      words: [{ id: 'w-a', hanzi: '你好', py: 'nǐ hǎo', examples: [{ zh: '你好！', pinyin: 'Nǐ hǎo!' }] }],
      grammar: [
        {
          grammar_id: 'g1',
          id: 'x',
          repo_example: { py: 'no Chinese' },
          key_words_in_lesson: [{ hanzi: '吗' }],
        },
        { id: 'g2', repo_example: { zh: '你好吗？' }, examples: [{ zh: '他好吗？' }] },
      ],
    },
    'lecon-1',
  );
  // A `lesson` of 0 falls back to 1, and "7-9" keeps only its digits in `levelKey`.
  expect(lesson).toMatchObject({ id: 'lecon-1', level: '7-9', levelKey: 'hsk79', lesson: 1 });
  expect(words[0]).toMatchObject({ id: 'w-a', pinyin: 'nǐ hǎo', examples: [{ py: 'Nǐ hǎo!', audio: null }] });
  // `grammar_id` wins over `id`, which then isn't taken for `platform` either. A `repo_example`
  // without `zh` is left out; one with it comes before the other examples.
  expect(grammar).toMatchObject([
    { id: 'g1', platform: null, examples: [], keys: ['吗'] },
    { id: 'g2', platform: 'g2', examples: [{ zh: '你好吗？' }, { zh: '他好吗？' }] },
  ]);
  for (const broken of [null, [], 'x', { words: 3, sessions: {}, content: [] }])
    expect(normalize(broken, 'x').words).toEqual([]);
});
