/*
 * Checks where `placeOf` puts a bar of 80 by 40 on a screen of 360 by 400, with the field, the
 * button that leads on and other controls in its way.
 */
import { expect, test } from 'vitest';
import { placeOf } from './position';

const box = (left: number, top: number, width: number, height: number) => ({
  left,
  top,
  right: left + width,
  bottom: top + height,
});
const phone = box(0, 0, 360, 400);
const bar = { width: 80, height: 40 };

// Below a field that ends at 150 the bar stands at 156, 6 further down. Below one that ends at 390
// it would reach 436, so it goes above the top at 340: 340 - 6 - 40 = 294.
test.each([
  ['below the field, right edges in line', box(20, 100, 320, 50), undefined, false, { x: 260, y: 156 }],
  ['above a field low on the screen', box(20, 340, 320, 50), undefined, false, { x: 260, y: 294 }],
  [
    'at the top of the screen over a field that fills it',
    box(0, 10, 360, 380),
    undefined,
    false,
    { x: 274, y: 4 },
  ],
  ['inside the screen when the field is above it', box(-60, -90, 100, 50), undefined, false, { x: 6, y: 4 }],
  [
    'above the button that leads on',
    box(20, 100, 320, 50),
    box(200, 170, 150, 44),
    false,
    { x: 260, y: 124 },
  ],
  [
    'above the field when something to press lies below',
    box(20, 100, 320, 50),
    undefined,
    true,
    { x: 260, y: 54 },
  ],
])('the bar stands %s', (_, field, next, control, place) => {
  // The last argument gives the same answer for any point, so no real page is needed.
  expect(placeOf(field, bar, phone, next, () => control)).toEqual(place);
});
