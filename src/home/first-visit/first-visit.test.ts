import { expect, test } from 'vitest';
import { beginning, type Move, move } from './steps';
import { isFirstVisit } from './wizard';

const store = (values: Record<string, string> = {}) => ({
  getItem: (key: string) => values[key] ?? null,
  setItem: () => {},
  removeItem: () => {},
});

test('only who is new is greeted, unless the address says otherwise', () => {
  const known = store({ korv_onboarded_v1: '2026-01-01T00:00:00.000Z' });
  const signedIn = store({ korv_auth_session_v1: 'anything' });
  expect(isFirstVisit('', store(), store())).toBe(true);
  expect(isFirstVisit('', undefined, undefined)).toBe(true);
  expect(isFirstVisit('', known, store())).toBe(false);
  expect(isFirstVisit('', signedIn, store())).toBe(false);
  expect(isFirstVisit('', store(), signedIn)).toBe(false);
  expect(isFirstVisit('?nav=public&onboard=1', known, signedIn)).toBe(true);
  expect(isFirstVisit('?onboard=1&onboard=0', store(), store())).toBe(false);
});

test('the way leads through the slides and back', () => {
  const walk = (...moves: Move[]) => moves.reduce(move, beginning);
  const there: Move[] = ['toLevel', 'toTour', 'nextSlide', 'nextSlide', 'nextSlide', 'nextSlide'];
  expect(walk(...there)).toMatchObject({ step: 'tour', slide: 4 });
  const ready = walk(...there, 'nextSlide', 'start');
  expect(ready).toMatchObject({ step: 'ready', accountOpen: true });
  expect(move(ready, 'backTour')).toMatchObject({ step: 'tour', slide: 4, accountOpen: false });
  expect(walk('toLevel', 'toTour', 'prevSlide')).toMatchObject({ step: 'level' });
});
