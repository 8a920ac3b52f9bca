/*
 * Checks the comparison of typed pinyin and the choice of the characters that fall.
 */
import { expect, test } from 'vitest';
import type { SyllabusRecord } from '@/syllabus/syllabus-record';
import { charactersOf, isReading, toneless } from './rules';

test('pinyin is right however it is typed', () => {
  // Tone marks, tone digits, capitals, spaces and the ways to write ü all come down to "lv".
  for (const typed of ['lv', 'lü', 'LV', 'lu:', 'lǜ', 'Lǜ', ' lv4'])
    expect(isReading(typed, ['lǜ']), typed).toBe(true);
  // "lu" lacks the umlaut, and both "l v e" and "lüe" become "lve", which is another syllable.
  for (const typed of ['lu', 'l v e', 'lüe']) expect(isReading(typed, ['lǜ']), typed).toBe(false);
  expect(['nǐ hǎo', 'ni3 hao3', ' 3!'].map(toneless)).toEqual(['nihao', 'nihao', '']);
});

test('characters to read that are words of the level fall', () => {
  // The two entries of 还 merge their readings, and its repetition in the list gives one character.
  // 学 occurs only within 学生 and is left out.
  const syllabus = {
    vocab: {
      1: [
        { w: '还1', p: 'hái' },
        { w: '还2', p: 'huán' },
        { w: '谁', p: 'shéi/shuí' },
        { w: '学生', p: 'xuésheng' },
      ],
    },
    readChars: { 1: ['还', '学', '谁', '还'].map((c) => ({ c })) },
  } as unknown as SyllabusRecord;
  expect(charactersOf(syllabus, '1').map(({ hanzi, pinyins }) => [hanzi, ...pinyins])).toEqual([
    ['还', 'hái', 'huán'],
    ['谁', 'shéi', 'shuí'],
  ]);
  expect(charactersOf(syllabus, '2')).toEqual([]);
});
