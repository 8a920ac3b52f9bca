/*
 * Checks `readInvitation` with whole query strings: parts in another order, both names of the
 * booking, too many or too few digits, look-alike names, and a token that can't be decoded.
 */
import { expect, test } from 'vitest';
import { readInvitation } from './address.ts';

test('a link into a room fills in the door, wherever its parts stand', () => {
  const cases: [string, Partial<ReturnType<typeof readInvitation>>][] = [
    ['?b=12&code=123456&lang=en', { booking: '12', code: '123456', token: '' }],
    ['?lang=zh&code=123456789&booking=7&b=8', { booking: '7', code: '12345678' }],
    ['?b=12x&code=123', { booking: '12', code: '' }],
    ['?xb=1&barcode=123456', { booking: '', code: '' }],
    ['?b=3&tok=a%2Fb', { token: 'a/b' }],
    ['?tok=100%', { token: '100%' }],
  ];
  // Only the fields that a case names are compared.
  for (const [search, found] of cases) expect(readInvitation(search)).toMatchObject(found);
});
