/*
 * Checks how entries are kept and noted, and how a title is read from an address. Each test passes
 * its own fake store, so none depends on the device or on another test.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { applications, favourites, hasApplied, isFavourite, noteApplication, toggleFavourite } from './kept';
import { titleFrom } from './title';

/**
 * The space and the ampersand show that the title is encoded in the link but not in the key.
 */
const wall = { kind: 'article', title: '城墙 & 门', icon: '🏯' } as const;
const city = { kind: 'city', title: '荆州', icon: '🏙️' } as const;

test('an entry is kept beside what another tab has kept, and forgotten alone', () => {
  const store = fakeStore();
  toggleFavourite(city, store);
  toggleFavourite(wall, store);
  expect(JSON.parse(store.getItem('korv_discover_fav')!)['article|城墙 & 门']).toEqual({
    kind: 'article',
    title: '城墙 & 门',
    href: 'article-detail.html?title=%E5%9F%8E%E5%A2%99%20%26%20%E9%97%A8',
    icon: '🏯',
  });
  toggleFavourite(city, store);
  expect([isFavourite(city, store), isFavourite(wall, store)]).toEqual([false, true]);
});

test('an application is noted once for each kind', () => {
  const store = fakeStore();
  const contest = { kind: 'competition', title: '创业大赛', icon: '🚀' } as const;
  noteApplication(contest, new Date('2026-09-01T08:00:00Z'), store);
  expect(applications(store)).toMatchObject([{ ...contest, appliedAt: '2026-09-01T08:00:00.000Z' }]);
  // The kind is part of the key, so the same title under another kind doesn't count as applied
  // for.
  expect(hasApplied({ ...contest, kind: 'event' }, store)).toBe(false);
});

test('what else stands in the store is left out, and the next entry replaces it', () => {
  // Text that doesn't parse, a list, null, and an object whose entries lack a title or aren't
  // records.
  for (const broken of ['{', '[1]', 'null', '{"city|x":{"kind":"city"},"a":1}']) {
    const store = fakeStore({ korv_discover_fav: broken });
    expect(favourites(store)).toEqual([]);
    toggleFavourite(city, store);
    expect(favourites(store)).toMatchObject([city]);
  }
});

// A cut-off escape falls back like an empty title, a plus stays a plus, and an empty title gives
// way to a later one.
test.each([
  ['', '北京'],
  ['?title=', '北京'],
  ['?title=%E5', '北京'],
  ['?title=%E8%8D%86%E5%B7%9E&nav=public', '荆州'],
  ['?nav=public&title=A+B', 'A+B'],
  ['?title=&title=%E8%8D%86%E5%B7%9E', '荆州'],
])('the address %s names %s', (query, title) => expect(titleFrom(query, '北京')).toBe(title));
