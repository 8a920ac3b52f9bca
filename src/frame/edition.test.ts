/*
 * Checks the public menu and the test marks together, since one address and one set of window
 * settings decide both. The rows cover local and public hosts, file addresses, the release path,
 * the query switch and the two flags, alone and combined.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { isMarkedAsTest, isPublicHost } from './edition';

afterEach(() => vi.unstubAllGlobals());

const native = { KorvaNative: { isNative: () => true } };
const testMenu = { KORV_TEST_MENU: true };
const preview = { KORV_PUBLIC_PREVIEW: true };

// 172.15 and 172.32 lie just outside the private range of 16 to 31. Some rows expect neither menu
// nor marks: the two answers are not opposites.
test.each([
  ['https://korvanest.example/', {}, true, false],
  ['http://localhost:8080/', {}, false, true],
  ['http://localhost:8080/?nav=public', {}, true, false],
  ['https://localhost/', native, true, false],
  ['http://172.15.0.1/', {}, true, false],
  ['http://172.16.0.1/', {}, false, true],
  ['http://172.31.255.1/', {}, false, true],
  ['http://172.32.0.1/', {}, true, false],
  ['file:///site/index.html', {}, false, true],
  ['file:///site/index.html?nav=public', {}, false, false],
  ['https://korvanest.example/release/v1/index.html', {}, false, false],
  ['https://korvanest.example/test/index.html', testMenu, false, true],
  ['https://korvanest.example/test/index.html?nav=public', testMenu, false, false],
  ['http://localhost:8080/', preview, true, false],
  ['http://localhost:8080/', { ...testMenu, ...preview }, false, false],
])('%s with %o: public menu %s, test marks %s', (address, settings, menu, marks) => {
  // Replaces window entirely, so a row sees only its own settings.
  vi.stubGlobal('window', settings);
  const at = new URL(address);
  expect([isPublicHost(at), isMarkedAsTest(at)]).toEqual([menu, marks]);
});
