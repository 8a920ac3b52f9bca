/*
 * Checks two things: whether a visitor gets greeted, and where a chain of moves ends. Both
 * functions take their input as arguments, so small stores and lists of moves are enough to drive
 * them.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { isFirstVisit } from './screen';
import { beginning, type Move, move } from './steps';

test('only who is new is greeted, unless the address says otherwise', () => {
  const known = fakeStore({ korv_onboarded_v1: '2026-01-01T00:00:00.000Z' });
  const signedIn = fakeStore({ korv_auth_session_v1: 'anything' });
  expect(isFirstVisit('', fakeStore(), fakeStore())).toBe(true);
  expect(isFirstVisit('', undefined, undefined)).toBe(true);
  expect(isFirstVisit('', known, fakeStore())).toBe(false);
  expect(isFirstVisit('', signedIn, fakeStore())).toBe(false);
  expect(isFirstVisit('', fakeStore(), signedIn)).toBe(false);
  expect(isFirstVisit('?nav=public&onboard=1', known, signedIn)).toBe(true);
  // With both settings in the address, the refusal wins, because it is looked for first.
  expect(isFirstVisit('?onboard=1&onboard=0', fakeStore(), fakeStore())).toBe(false);
});

test('the way leads through the slides and back', () => {
  const walk = (...moves: Move[]) => moves.reduce(move, beginning);
  // The first move into the tour keeps slide 0, so four more moves reach slide 4, the last of
  // five. One further `nextSlide` then leaves the tour for `ready`.
  const there: Move[] = ['toLevel', 'toTour', 'nextSlide', 'nextSlide', 'nextSlide', 'nextSlide'];
  expect(walk(...there)).toMatchObject({ step: 'tour', slide: 4 });
  const ready = walk(...there, 'nextSlide', 'start');
  expect(ready).toMatchObject({ step: 'ready', accountOpen: true });
  expect(move(ready, 'backTour')).toMatchObject({ step: 'tour', slide: 4, accountOpen: false });
  expect(walk('toLevel', 'toTour', 'prevSlide')).toMatchObject({ step: 'level' });
});
