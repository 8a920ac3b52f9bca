/*
 * Tables of accepted and refused input for the address, the password and the return target.
 */
import { expect, test } from 'vitest';
import { isEmail, isGoodPassword, returnToQuery, safeReturnTo } from './rules';

test.each([
  ['li.wei@mail.example.com', true],
  ['li@example', false],
  ['li wei@example.com', false],
  ['a@b@example.com', false],
  ['@example.com', false],
])('address %s', (email, good) => expect(isEmail(email)).toBe(good));

// Length counts at both ends: `abcdef1` has 7 characters and `abcdefghij1234567890x` has 21.
// Spaces and é may stand beside the required plain letter and digit.
test.each([
  ['abcdefg1', true],
  ['Mot de passe 1 é', true],
  ['abcdefgh', false],
  ['12345678', false],
  ['abcdef1', false],
  ['abcdefghij1234567890x', false],
  ['abcdefg\n1', false],
])('password %j', (password, good) => expect(isGoodPassword(password)).toBe(good));

// URL parsing drops a tab, so `/\t/` becomes `//` and would lead to another host.
test.each([
  ['pages/profile.html?tab=2', 'pages/profile.html?tab=2'],
  ['/learn/exams.html#top', '/learn/exams.html#top'],
  ['https://app.example/learn/', 'https://app.example/learn/'],
  ['https://elsewhere.example/', ''],
  ['//elsewhere.example/x', ''],
  ['/\t/elsewhere.example/x', ''],
  ['/\\elsewhere.example', ''],
  ['javascript:alert(1)', ''],
  ['blob:https://app.example/1234', ''],
  ['https://app.example.elsewhere.example/', ''],
  ['', ''],
])('return target %j', (target, safe) => {
  // Going through `returnToQuery` first also shows that encoding and decoding give the target back
  // unchanged.
  const search = returnToQuery(target);
  expect(safeReturnTo({ search, origin: 'https://app.example' })).toBe(safe);
});
