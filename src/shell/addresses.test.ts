/*
 * Checks the functions that change addresses: marking a page as public and taking the mark away,
 * leading back from the waiting screen, and finding where media come from. Most addresses are read
 * relative to `page`, which has a query of its own, so the cases show what is kept of it. Broken
 * addresses must lead to a plain result, not to an error.
 */
import { expect, test } from 'vitest';
import { isMediaPath } from './assets/paths';
import { routeStyle, routes } from './assets/routes';
import { publicAddress } from './public-edition';
import { sharedAddress } from './share';
import { nextPage, wayBack } from './way-back';

const app = 'https://app.local';
const host = 'https://korvanest.example';
const page = `${app}/learn/lecons.html?level=1`;

// As in any relative address, `?level=2` replaces the query of the page, while `#top` keeps it and
// the mark goes before the hash. An address that has a `nav` keeps its value, even `test`. Only a
// parameter of that name counts: in `?a=nav=public` the words are the value of `a`, so the mark is
// still added.
test.each([
  ['?level=2', '/learn/lecons.html?level=2&nav=public'],
  ['#top', '/learn/lecons.html?level=1&nav=public#top'],
  ['lecon.html', '/learn/lecon.html?nav=public'],
  ['?nav=public&a=1', '?nav=public&a=1'],
  ['?nav=test', '/learn/lecons.html?nav=test'],
  ['?a=nav=public', '/learn/lecons.html?a=nav=public&nav=public'],
  ['', ''],
  ['about:blank', 'about:blank'],
  ['http://[', 'http://['],
])('in the app, the address %s says that it is public', (address, expected) => {
  expect(publicAddress(address, page)).toBe(expected);
});

// Only the mark is taken out; the other parameters keep their order and their encoding. An address
// on a foreign host keeps even its `nav=public`.
test.each([
  [`${page}&nav=public&a=%E8%8C%B6#top`, `${host}/learn/lecons.html?level=1&a=%E8%8C%B6#top`],
  ['../index.html?nav=public', `${host}/index.html`],
  ['https://example.org/?nav=public', 'https://example.org/?nav=public'],
  ['http://[', 'http://['],
])('others get %s as it is published', (address, expected) => {
  expect(sharedAddress(address, page, host)).toBe(expected);
});

test('the waiting screen leads back to the page that was asked for, and to no other host', () => {
  const asked = { pathname: '/learn/lecon.html', search: '?nav=public&id=lecon-1', hash: '#text' };
  expect(nextPage(wayBack(asked), page)).toBe(`${app}/learn/lecon.html?id=lecon-1#text`);
  // Browsers read a backslash as a slash and drop tabs and line breaks, so the first four all mean
  // `//evil.example`, another host. The published host is refused as well, since the way back has
  // to stay in the app.
  const hostile = ['//evil.example', '/\\evil.example', '/\t/evil.example', '/\n\\evil.example', `${host}/`];
  for (const next of [...hostile, 'javascript:alert(1)', 'learn/lecon.html', '/', '', null])
    expect(nextPage(next, page), String(next)).toBe(`${app}/index.html`);
});

test('only paths that stay in their folder become files of the phone', () => {
  // The level may have several digits, and dots inside a name are fine, as `a..b.mp3` doesn't
  // climb.
  const good = ['/learn/hsk1/audio/a.mp3', '/learn/hsk12/img/%E8%8C%B6.png', '/learn/hsk1/audio/a..b.mp3'];
  expect(good.filter(isMediaPath)).toEqual(good);
  // Each is put at the end of an audio path: steps out of the folder, plain or encoded, a query, a
  // hash, an encoded null, a `%` that can't be decoded and a tab.
  const bad = [
    '../../x',
    '%2e%2e/%2E./x',
    '..%2f..%2fx',
    '..\\x',
    '..%5cx',
    './x',
    'x?y',
    'x#y',
    'x%00',
    '%',
    'a\tb',
  ];
  expect(bad.map((end) => `/learn/hsk1/audio/${end}`).filter(isMediaPath)).toEqual([]);
  // Other folders are refused, and so are values that aren't text.
  expect(['/images/a.png', '/learn/hsk1/data/index.json', 7, null].filter(isMediaPath)).toEqual([]);
});

test('what the app doesn’t carry comes from the host, or from the phone', () => {
  const counts = { rewrites: 0, local: 0 };
  const onPhone = { addressOf: (path: string) => (path.endsWith('tea.mp3') ? 'phone:tea' : undefined) };
  // Gives `routes` just the base address: from there, `../audio/bell.mp3` becomes
  // `/audio/bell.mp3`.
  const at = { baseURI: page } as Document;
  const route = routes(host, onPhone, counts, at);
  for (const [address, expected] of [
    ['/images/a.png?size=2#x', `${host}/images/a.png?size=2`],
    ['../audio/bell.mp3', `${host}/audio/bell.mp3`],
    ['/learn/hsk2/audio/tea.mp3?v=1', 'phone:tea'],
    ['/learn/hsk2/audio/milk.mp3', `${host}/learn/hsk2/audio/milk.mp3`],
    ['/learn/hsk1/data/index.json', `${host}/learn/hsk1/data/index.json`],
    ['/learn/hsk1/data/more.json', `${host}/learn/hsk1/data/more.json`],
    ['/Images/a.png', undefined],
    ['/learn/lecon.html', undefined],
    ['https://example.org/images/a.png', undefined],
    ['//example.org/images/a.png', undefined],
    ['data:image/png,', undefined],
    ['http://[', undefined],
    ['', undefined],
    [undefined, undefined],
  ])
    expect(route(address), String(address)).toBe(expected);
  // The five addresses that go to the host and the one on the phone are counted; those left alone
  // are not. This has to stand before `routeStyle`, which uses the same route and would raise the
  // counts.
  expect(counts).toEqual({ rewrites: 5, local: 1 });
  // A changed `url()` keeps its quotes but loses the spaces inside the brackets; one that isn't
  // routed stays exactly as written.
  expect(routeStyle('mask: url( "/images/a.png" ), url(/audio/b), url(/icons/c.png )', route)).toBe(
    `mask: url("${host}/images/a.png"), url(${host}/audio/b), url(/icons/c.png )`,
  );
  // Without a host there is nowhere to send the address, so it stays as it is.
  expect(routes('', onPhone, counts, at)('/images/a.png')).toBeUndefined();
});
