/*
 * Checks the wording and the limits of the lesson rules, and how parameters and the language are
 * read from an address. Times are offsets in minutes from a fixed `now`, so the results don't
 * depend on the day of the run.
 */
import { expect, test } from 'vitest';
import { languageHere } from '../language';
import { parameter } from '../parameter';
import { countdown, dateLine, isPast } from './rules';
import { lessonTexts } from './texts';

const now = Date.parse('2027-01-04T10:00:00Z');
const inMinutes = (minutes: number) => new Date(now + minutes * 60_000).toISOString();

test('a lesson counts down to its start, and is past half an hour after it', () => {
  const say = (key: string) => lessonTexts.en[key as 'clock'];
  // 0.4 minutes rounds to 0 but still lies ahead, hence "in"; 20 minutes after the start isn't
  // past yet, 31 is.
  const cases: [number, string, boolean][] = [
    [65, 'in 1 h 5 min', false],
    [0.4, 'in 0 min', false],
    [-20, 'started 20 min', false],
    [-31, 'started 31 min', true],
  ];
  for (const [minutes, text, past] of cases) {
    expect(countdown(inMinutes(minutes), now, say)).toBe(text);
    expect(isPast({ id: 1, slot_at: inMinutes(minutes), status: 'live' }, now)).toBe(past);
  }
  expect(isPast({ id: 1, slot_at: inMinutes(60), status: 'done' }, now)).toBe(true);
  expect(countdown('soon', now, say)).toBe('');
  expect(dateLine('soon', 'en')).toBe('soon');
  expect(dateLine(inMinutes(0), 'en')).toMatch(/18:00 \(heure de Pékin\)$/);
});

test('parameters are found wherever they stand', () => {
  expect(parameter('b', '?b=12&k=a%20b')).toBe('12');
  expect(parameter('k', '?b=12&k=a%20b')).toBe('a b');
  expect(parameter('k', '?k=%&b=1')).toBe('%');
  // The `b=3` inside `tab=3` must not be taken for `b`.
  expect(parameter('b', '?b=&tab=3')).toBe('');
  expect(languageHere('?b=1&lang=zh-TW', 'fr')).toBe('zh');
  expect(languageHere('?lang=de', 'en-US')).toBe('en');
  expect(languageHere('', 'de')).toBe('fr');
});
