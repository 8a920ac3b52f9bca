/*
 * Pins down the pure decisions of the assistant's screen by worked values: sizes, file kinds,
 * message texts, kept turns, session ids and failures.
 */
import { expect, test } from 'vitest';
import { fit } from '@/lib/page/shrink-image';
import {
  failureOf,
  frameTime,
  humanSize,
  isText,
  kindOf,
  messageWith,
  newSessionId,
  withTurn,
} from './rules';

test('files are named, measured and made smaller, never larger', () => {
  // 1536 bytes are 1.5 Ko and round to 2; only Mo keeps a decimal, and a '.0' is dropped.
  expect([500, 1536, 1_048_576, 1_572_864].map(humanSize)).toEqual(['500 o', '2 Ko', '1 Mo', '1.5 Mo']);
  expect(fit(4000, 3000, 1024)).toEqual({ width: 1024, height: 768 });
  expect(fit(800, 600, 1024)).toEqual({ width: 800, height: 600 });
  // The height would shrink to about 0.2, but a canvas needs at least one pixel.
  expect(fit(5000, 1, 1024)).toEqual({ width: 1024, height: 1 });
  // A third of the duration, held between 0.1 and 1: 0.2 gives 0.07 and is raised, 10 gives 3.3
  // and is cut.
  expect([0.2, 1.5, 10].map(frameTime)).toEqual([0.1, 0.5, 1]);
  expect(frameTime(Number.NaN)).toBeCloseTo(2 / 3);
  // The last name has no dot, so it has no extension.
  expect(['a.TXT', 'b.csv', 'c.pdf', 'txt'].map(isText)).toEqual([true, true, false, false]);
  expect(['image/png', 'video/mp4', 'audio/mpeg', ''].map((type) => kindOf({ type }))).toEqual([
    'image',
    'video',
    'audio',
    'file',
  ]);
});

test('a request tells the names of its files, the last turns and a fresh id', () => {
  expect(messageWith('', ['a.pdf', 'b.txt'])).toBe('[Pièces jointes : a.pdf, b.txt]');
  expect(messageWith('Lis', ['a.pdf'])).toBe('Lis\n\n[Pièces jointes : a.pdf]');
  let turns: ReturnType<typeof withTurn> = [];
  for (let i = 0; i < 9; i++) turns = withTurn(turns, 'user', String(i));
  // Nine turns go in and eight stay, so '0' is gone.
  expect(turns.map(({ content }) => content).join('')).toBe('12345678');
  expect(newSessionId(1_700_000_000_000)).toMatch(/^v1_[a-z\d]{8}loyw3v28$/);
});

test('only a burst of messages is told as one', () => {
  expect(failureOf({ ok: true, text: 'hi' })).toBeUndefined();
  // The reason must match exactly: 'RATE_LIMITED_DAY' is not told as a burst.
  for (const reply of [{}, { ok: true, text: '' }, { ok: false, reason: 'RATE_LIMITED_DAY' }])
    expect(failureOf(reply)).toBe('errNet');
  expect(failureOf({ ok: false, error_code: 'RATE_LIMITED' })).toBe('errBusy');
});
