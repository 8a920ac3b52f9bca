/*
 * Checks the choices made before a game: where they start, how they change, what is handed over
 * and what is kept. Selections go from `begin` through `changed` to `chosen` or `canStart`, with a
 * fake store for what the device remembers.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import type { GamePrepConfigRecord } from './contract';
import { begin, canStart, changed, chosen, keepChoice, levelAsked } from './rules';

const cards: GamePrepConfigRecord = { game: 'cartes-paires', skills: ['listen'] };
/**
 * Labels are empty because only the ids matter here. As in the real game, the path is for level 1
 * alone.
 */
const rain: GamePrepConfigRecord = {
  game: 'pluie-de-mots',
  skills: ['listen', 'write', 'oral'],
  modes: [
    ['parcours', ''],
    ['libre', ''],
  ],
  modeVisible: (mode, { level }) => mode === 'libre' || level === '1',
};

test.each<[string, level: string, kept: object, address: string]>([
  ['nothing known', '1', {}, ''],
  ['the learner’s level', '7-9', { trainLevel: '7' }, ''],
  ['the level chosen last', '2', { trainLevel: '5', korva_prep_v1: { 'cartes-paires': { level: '2' } } }, ''],
  ['damaged records', '1', { trainLevel: 'x', korva_prep_v1: { 'cartes-paires': 3 } }, '?level=9'],
  ['a lesson’s link', '3', { korva_prep_v1: { 'cartes-paires': { level: '2' } } }, '?hsk=3&words=a'],
])('opens with %s at level %s', (_, level, kept, address) => {
  // In the damaged row the kept level, the game's record and the level in the address are all
  // unusable, which leaves level 1.
  expect(begin(cards, fakeStore({ ...kept }), { level: levelAsked(address) }).level).toBe(level);
});

test('hands over only what the game practises, and starts with nothing less', () => {
  const selection = begin(cards, fakeStore());
  expect(chosen(cards, selection).skills).toEqual({ listen: true, write: false, oral: false });
  // Writing and speaking are ticked, but this game has neither, so they can't make up for
  // listening. A game that lists no skills starts regardless.
  const none = changed(cards, selection, { skills: { listen: false, write: true, oral: true } });
  expect(canStart(cards, none)).toBe(false);
  expect(canStart({ game: 'x' }, none)).toBe(true);
});

test('a microphone that fails takes speaking away until it works and is ticked again', () => {
  const failed = changed(rain, begin(rain, fakeStore()), { mic: 'fail' });
  expect(chosen(rain, failed).skills).toEqual({ listen: true, write: true, oral: false });
  // `noasr` is a working microphone, yet the tick for speaking doesn't come back by itself.
  const works = changed(rain, failed, { mic: 'noasr' });
  expect(chosen(rain, works).skills.oral).toBe(false);
  const again = changed(rain, works, { skills: { listen: false, write: false, oral: true } });
  expect(canStart(rain, again)).toBe(true);
});

test('a mode that a level doesn’t have gives way, and stays away', () => {
  const first = begin(rain, fakeStore());
  expect(first.mode).toBe('parcours');
  const second = changed(rain, first, { level: '2' });
  expect(second.mode).toBe('libre');
  // Going back to level 1 doesn't bring the path back; the mode is replaced only when the level
  // lacks it.
  expect(changed(rain, second, { level: '1' }).mode).toBe('libre');
  expect(begin(rain, fakeStore(), { mode: 'libre' }).mode).toBe('libre');
});

test('keeps the choice, but takes the level of a lesson for nobody’s own', () => {
  const store = fakeStore({ trainLevel: '4' });
  const selection = begin(cards, store, { level: '1' });
  // The level equals the one the lesson set, so the learner's own 4 stands.
  keepChoice(store, selection, { level: '1' });
  expect(begin(cards, store).level).toBe('4');
  // Now it differs from the lesson's, so it counts as chosen; `trainLevel` keeps the band 7-9 as
  // the number 7.
  keepChoice(store, { ...selection, level: '7-9' }, { level: '1' });
  expect(store.read('trainLevel')).toBe(7);
  expect(begin(cards, store).level).toBe('7-9');
});
