/*
 * Tests the card search and the short figures of a city page, without rendering.
 */
import { expect, test } from 'vitest';
import { cardsFor, people, yuan } from './rules';

const wall = { icon: '📍', t: '荆州古城墙', href: '#1', cat: 'tour' } as const;
const pagoda = { icon: '📍', t: '万寿宝塔', href: '#2', cat: 'tour' } as const;
/**
 * Without a `cat` it can only turn up under `all`.
 */
const school = { icon: '🎓', t: 'HUST', href: '#3' } as const;

test.each([
  ['all', '', [wall, pagoda, school]],
  ['tour', '', [wall, pagoda]],
  ['tour', ' 古城 ', [wall]],
  ['all', 'hust', [school]],
  ['edu', '', []],
] as const)('%s and “%s” find what has both', (category, query, found) =>
  expect(cardsFor([wall, pagoda, school], category, query, ({ t }) => String(t))).toEqual(found),
);

// `Intl` may write no-break spaces, hence the replacement. In French 5.21e12 / 1e9 = 5210, which
// two significant digits make 5 200.
test.each([
  ['fr', '22 M, 5 200 Md ¥'],
  ['en', '22M, ¥5.2T'],
  ['zh-CN', '2200万, ¥5.2万亿'],
] as const)('large figures read as one writes them in %s', (locale, written) =>
  expect(`${people(21_860_000, locale)}, ${yuan(5.21e12, locale)}`.replace(/\s/g, ' ')).toBe(written),
);
