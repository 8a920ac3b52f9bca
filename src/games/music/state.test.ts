/*
 * Checks that whatever the device holds is read as usable settings, and that tracks and their
 * addresses are worked out from them and the page's path.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { addressFrom, placeOf, readState } from './state';

test.each([
  [undefined, { on: false, track: 0, volume: 0.45 }],
  ['no record', { on: false, track: 0, volume: 0.45 }],
  [
    { on: 'yes', track: '2', volume: 1.2 },
    { on: false, track: 0, volume: 0.45 },
  ],
  [
    { on: true, track: 9, volume: 0 },
    { on: true, track: 9, volume: 0 },
  ],
])('what stands on the device as %j is read soundly', (kept, state) => {
  expect(readState(fakeStore(kept === undefined ? {} : { korva_bgm_v1: kept }))).toEqual(state);
});

test('finds tracks and their files', () => {
  expect([9, 1, -1, 1.5].map((track) => placeOf(track, 5))).toEqual([4, 1, undefined, undefined]);
  // '/learn/x.html' splits at its slashes into three parts, and 3 - 2 gives one step up.
  expect(addressFrom('/learn/x.html', 'audio/a.mp3')).toBe('../audio/a.mp3');
  expect(addressFrom('/x.html', 'audio/a.mp3')).toBe('audio/a.mp3');
});
