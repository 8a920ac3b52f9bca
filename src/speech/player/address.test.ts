/*
 * Checks what counts as a recording: a known ending or a slash makes a path under the base, full
 * addresses stay unchanged, and a plain word gives an empty text.
 */
import { expect, test } from 'vitest';
import { resolveAudioUrl } from './address';

test.each([
  ['/media/1.MP3?v=2', 'https://cdn.test/media/1.MP3?v=2'],
  ['ma.wav', 'https://cdn.test/ma.wav'],
  ['lessons/1', 'https://cdn.test/lessons/1'],
  ['https://other.test/a.mp3', 'https://other.test/a.mp3'],
  ['blob:x', 'blob:x'],
  ['苹果', ''],
  ['', ''],
])('%s is found at "%s"', (reference, url) => {
  expect(resolveAudioUrl(reference, 'https://cdn.test/')).toBe(url);
});
