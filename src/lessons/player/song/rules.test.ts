/*
 * Pins down how lyrics are parsed, which source of lines wins, and how times and durations are
 * worked out. The functions are called directly with small literals, without a page or a player.
 */
import { expect, test } from 'vitest';
import { duration, fmtT, lineAt, paced, parseLrc, songLines } from './rules';

/**
 * Stands in for the player's choice of translation.
 */
const fr = (line: { fr?: string }) => line.fr ?? '';

test('timed lyrics are read from a text, and everything else in it is skipped', () => {
  const lrc =
    '[ti:Chanson]\r\n[00:01.50] 你好\r\n\r\n[01:02]再见\n[00:05]\n[00:12,5]不\n libre\n[00:10.00][00:20.00]你好';
  // 62 is 1 × 60 + 2. A stamp without text, one with a comma and a line without a stamp are
  // dropped; a second stamp stays in the text.
  expect(parseLrc(lrc).map(({ t, zh }) => [t, zh])).toEqual([
    [1.5, '你好'],
    [62, '再见'],
    [10, '[00:20.00]你好'],
  ]);
  expect(songLines({ lyrics: [{ zh: '好', t: '3' }, { zh: '' }], lrc }, fr)).toEqual([
    { t: 3, zh: '好', py: '', fr: '' },
  ]);
  // The text is a fallback for an empty list only, not for a list whose lines are all blank.
  expect(songLines({ lyrics: [{ zh: '' }], lrc }, fr)).toEqual([]);
  expect(songLines({ lyrics: [], lrc }, fr)).toHaveLength(3);
});

test('a song lasts as long as it says, else as long as its lines take', () => {
  const at = (...times: (number | null)[]) => times.map((t) => ({ t, zh: '好', py: '', fr: '' }));
  expect(duration({ duration: 30 }, at(62))).toBe(30);
  // 62 + 5 for the last line; below, 8 lines × 5 make 40.
  expect(duration({ duration: 0 }, at(1, 62))).toBe(67);
  expect(duration({}, at(...Array<null>(8).fill(null)))).toBe(40);
  expect(paced(at(null, null)).map(({ t }) => t)).toEqual([0, 5]);
  // At 62 the answer is 2: the line without a time is passed over but keeps its index.
  expect([0.5, 1.5, 62].map((seconds) => lineAt(at(1.5, null, 62), seconds))).toEqual([-1, 0, 2]);
  expect([0, 65.4, 59.6, 754, -3, 7200, null].map(fmtT)).toEqual([
    '0:00',
    '1:05',
    '1:00',
    '12:34',
    '0:00',
    '120:00',
    '',
  ]);
});
