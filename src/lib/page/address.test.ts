/*
 * Tables of paths pin what a page derives from its own address: the prefix to the root, its
 * navigation entry, the search page, whether it is private and where signing in leads.
 */
import { expect, test } from 'vitest';
import { searchAddress } from '../../frame/header';
import { isPrivate, signInAddress } from '../../frame/private-area';
import { getNavTargetFile, getPageBase } from './address';

// The strategy page is no main file, so its folder gives discover.html; messages.html is found by
// its file name, whatever its folder.
test.each([
  ['/', '', 'index.html', 'pages/search.html'],
  ['/login.html', '', 'login.html', 'pages/search.html'],
  ['/pages/messages.html', '../', 'messages.html', 'search.html'],
  ['/discover/strategy.html', '../', 'discover.html', '../pages/search.html'],
  ['/learn/exams.html', '../', 'learn.html', '../pages/search.html'],
])('%s: base "%s", entry %s, search %s', (path, base, entry, search) => {
  expect([getPageBase(path), getNavTargetFile(path), searchAddress(path)]).toEqual([base, entry, search]);
});

test.each([
  ['/pages/messages.html', true],
  ['/Profile/roles.html', true],
  ['\\site\\messages\\chat.html', true],
  ['/publish/quote-detail.html', true],
  ['/publish/request.html', false],
  ['/pages/publish.html', false],
  ['/learn/exams.html', false],
])('%s is private: %s', (path, expected) => {
  expect(isPrivate(path)).toBe(expected);
});

test.each([
  ['https:', '/pages/Messages.html', '/login.html?returnTo=pages%2Fmessages.html%3Ftab%3D2%23new'],
  ['file:', '/C:/site/frontend/profile/index.html', '../login.html?returnTo=c%3A%2Fsite%2F'],
  ['file:', '/site/frontend/index.html', 'login.html?returnTo='],
  ['file:', '/site/profile/index.html', '../login.html?returnTo='],
])('%s %s signs in at %s', (protocol, pathname, expected) => {
  // Only a part is compared, so rows that end in "returnTo=" leave open what follows. In the
  // first, encoding keeps the page's own ?, = and # inside the one parameter.
  expect(signInAddress({ protocol, pathname, search: '?tab=2', hash: '#new' })).toContain(expected);
});
