/*
 * Checks which wrong answers `nearIn` offers for a word missing in a sentence, and when
 * `standsAlone` lets a word be left out at all.
 */
import { expect, test } from 'vitest';
import { readSame, type Sentence, type Word } from '@/syllabus/base';
import { shown } from '@/syllabus/base/cut';
import { nearIn, standsAlone } from './near';

const sentence = (source: string, fr = '', en = '') =>
  ({ source, zh: shown(source), fr, en, level: '1' }) as Sentence;
const words = (meanings: Record<string, string>) =>
  Object.entries(meanings).map(([text, en]) => ({ text, fr: en, en }) as Word);

// Brackets mark the missing word. 做 drops out because the translation says “make”, 不 because of
// the rule for 吗, and 个 because it is a measure outside `keys`.
test.each([
  [
    'words of its kind come first',
    '他十二点[才]睡。',
    '才',
    { 又: 'again', 刻: 'quarter', 跑: 'run' },
    '又 刻',
  ],
  [
    'what the translation says is right',
    '我[吃]米饭。',
    '吃',
    { 做: 'to make', 买: 'to buy', 喝: 'to drink' },
    '买 喝',
  ],
  ['one may say 你去不？', '你去[吗]？', '吗', { 不: 'not', 呢: 'and you?', 也: 'too' }, '呢 也'],
  [
    'books aren’t the only things with several measures',
    '我有一[本]书。',
    '本',
    { 个: 'piece', 件: 'item', 走: 'walk' },
    '件',
  ],
])('%s', (_, zh, key, meanings, near) => {
  const told = sentence(zh.replace(/[[\]]/g, ''), 'make', 'make');
  const asked = { sentence: told, key, keys: ['本', '件'], words: words(meanings), same: readSame() };
  expect(nearIn(asked).join(' ')).toBe(near);
});

test('a word is left out where it stands by itself', () => {
  expect(standsAlone('问', sentence('我想问一个问题。'))).toBe(false);
  // 哪 passes although it stands in 哪些, by the exception for pointing words.
  expect(standsAlone('哪', sentence('你认识哪些汉字？'))).toBe(true);
});
