/*
 * Checks how pages are named and counted, how long a session lasts, and that addresses in messages
 * lose their query and fragment.
 */
import { expect, test } from 'vitest';
import { withBareAddresses } from './addresses';
import { countPage, pagePath, sessionAt } from './usage-events';

test.each([
  ['/learn/exams.html', '/learn/exams'],
  ['/index.html', '/'],
  ['/', '/'],
  ['/learn/index.html', '/learn/'],
])('%s counts as %s', (path, counted) => expect(pagePath(path)).toBe(counted));

test('a session lasts until half an hour without any event', () => {
  const first = sessionAt(null, 1000);
  // A pause of exactly 30 minutes still belongs to the session; one millisecond more starts a new
  // one.
  expect(sessionAt(first, 1000 + 30 * 60_000)).toEqual({ id: first.id, last: 1000 + 30 * 60_000 });
  expect(sessionAt(first, 1001 + 30 * 60_000).id).not.toBe(first.id);
});

test('of too many pages, the one seen least and longest ago is forgotten', () => {
  const views = Object.fromEntries(
    Array.from({ length: 40 }, (_, i) => [`/${i}x`, i === 3 || i === 7 ? 1 : 2]),
  );
  // The new page is the 41st. `/3x` and `/7x` have one view like it, and the first of these in
  // order goes.
  const next = countPage(views, '/new');
  expect(Object.keys(next)).toHaveLength(40);
  expect(next).not.toHaveProperty(['/3x']);
  // Now all the others have two views, so the new page itself is the least seen and isn't kept.
  expect(countPage({ ...views, '/3x': 2, '/7x': 2 }, '/new')).not.toHaveProperty(['/new']);
});

test.each([
  [
    'Cannot load https://a.example/live.html?code=K7#t at room.html?k=1, why? No idea',
    'Cannot load https://a.example/live.html at room.html why? No idea',
  ],
  ['/live?code=K7', '/live'],
  ['user?.name is not a function, nor a/b?.c, nor this.#key', undefined],
])('%j keeps no query or fragment of an address', (message, told = message) => {
  // Without a second text in the row, the message has to come out unchanged.
  expect(withBareAddresses(message)).toBe(told);
});
