/*
 * Checks the word helpers: what is shown of a word, which words a lesson plays and which recording
 * paths are accepted.
 */
import { expect, test } from 'vitest';
import { displayHanzi, hanziKey, lessonWords, recordingPath } from './word';

test('shows words without what only the official list needs', () => {
  expect(['本1', '没（有）', undefined].map(displayHanzi)).toEqual(['本', '没（有）', '']);
  expect(hanziKey('没（有）')).toBe('没有');
});

test('plays the words of a lesson at its level, where there are enough', () => {
  const list = [...'一二三四五六'].map((hanzi) => ({ hanzi }));
  const played = (address: string) =>
    lessonWords(list, '1', address)
      .map(({ hanzi }) => hanzi)
      .join('');
  // The first address keeps list order and ignores blanks: 四 makes four matches, just enough.
  // Three matches fall back to the whole list, and so does `hsk=2`, because it differs from the
  // level played, 1.
  for (const [address, words] of [
    ['', '一二三四五六'],
    ['?words=五, 一 ,三,四,,九', '一三四五'],
    ['?words=五,一,三', '一二三四五六'],
    ['?level=1&words=五,一,三,二', '一二三五'],
    ['?hsk=2&words=五,一,三,二', '一二三四五六'],
  ] as const)
    expect(played(address), address).toBe(words);
});

test('plays recordings of this site only', () => {
  expect(recordingPath('audio/words/茶.mp3')).toBe('audio/words/茶.mp3');
  for (const path of [
    '',
    null,
    'https://a.example/b.mp3',
    'data:x',
    '/a.mp3',
    '\\\\a\\b.mp3',
    'a/../../b.mp3',
  ])
    expect(recordingPath(path), String(path)).toBeNull();
});
