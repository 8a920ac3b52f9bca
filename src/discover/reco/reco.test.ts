/*
 * Checks scores, chosen cards and reasons together for two learners, then how stored levels and
 * paths are read. The cases take the same way as draw, from stored text to reasons, but with a
 * fixed day.
 */
import { expect, test } from 'vitest';
import { pool } from './pool';
import { levelFrom, pick, reasonsFor, scoreOf, topicsOf } from './rules';
import { texts } from './texts';

/**
 * Months count from 0, so this is 15 March. The scores below hold for this day only, as turn
 * depends on it.
 */
const day = new Date(2025, 2, 15);

test.each([
  {
    name: 'a newcomer',
    stored: '',
    views: [],
    scores: { tutor: 11, exam: 7, cities: 7, event: 6, scholar: 3, tech: 1, agri: 0, biz: -1 },
    cards: {
      tutor: 'Your HSK 1 level',
      culture: 'Team pick',
      tech: 'Team pick',
      cities: 'Popular this week',
    },
  },
  {
    name: 'a learner of HSK 3 who looks at cities',
    stored: '3',
    views: [['/discover/cities', 4]] as [string, number][],
    scores: { cities: 25, event: 24, scholar: 21, exam: 13, news: 13, health: 10, agri: 6, biz: 5 },
    cards: {
      exam: 'Your HSK 3 level',
      culture: 'Team pick',
      tech: 'Team pick',
      cities: 'You browsed « villes »',
    },
  },
])('recommends for $name', ({ stored, views, scores, cards }) => {
  const level = levelFrom(stored);
  const seen = topicsOf(views);
  // For HSK 3 and four views of cities, the cities entry gets 10 - 3 + 8 + 4 + 3 + 3 = 25, the
  // last 3 from turn.
  const scored = Object.fromEntries(pool.map((entry) => [entry.id, scoreOf(entry, level, seen, day)]));
  expect(scored).toMatchObject(scores);
  const picked = pick(level, seen, day);
  const reasons = reasonsFor(picked, level, seen, texts.en);
  expect(Object.fromEntries(picked.map(({ id }, i) => [id, reasons[i]]))).toEqual(cards);
});

test('reads levels and paths as they were stored', () => {
  expect(['7', '0', '', 'x', '9', '-2'].map(levelFrom)).toEqual([8, 1, 1, 1, 9, 1]);
  // The first path fits both culture and learn; culture stands earlier in words and takes it.
  const paths = ['/discover/culture-learn', '/pages/discover', '/discover/universities', '/LEARN/x'];
  expect([...topicsOf(paths.map((path) => [path, 2]))]).toEqual([
    ['culture', 2],
    ['learn', 2],
  ]);
});
