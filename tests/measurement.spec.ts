/*
 * Loads the trackers and the error beacon by script tag into a page that has no script of its own,
 * so that what is sent comes from the file under test. Listeners or routes record the requests
 * before the script goes in, and the tests then compare bodies, queues in localStorage and the
 * order of events. Refused or aborted requests show what is kept for later. The word SECRET stands
 * in the addresses, and the first and last tests check that it never turns up in what was sent.
 */
import type { Page, Request } from '@playwright/test';
import { defaults } from '../src/lib/settings';
import type {} from '../src/measurement/error-beacon';
import type { UsageEvent } from '../src/measurement/usage-events';
import { runUntil, stopClock } from './kit/clock';
import { expect, test } from './kit/test';

/** A page of ours without any script, reached with a key in its address. */
const bare = '/dev/mail?code=SECRET#SECRET';

/** What the page sends to an address, parsed. */
function sentTo<T>(page: Page, path: string): T[] {
  // The caller gets this array at once and the listener goes on filling it, so call sentTo before
  // the first request that counts. Attempts that a route refuses are recorded too.
  const sent: T[] = [];
  page.on('request', (request: Request) => {
    if (new URL(request.url()).pathname === path && request.method() === 'POST')
      sent.push(request.postDataJSON() as T);
  });
  return sent;
}

type Batch = { action: string; events: UsageEvent[] };

test('use is measured without names and keys, until the learner says no', async ({ page }) => {
  const batches = sentTo<Batch>(page, '/usage');
  const load = () => page.addScriptTag({ url: '/js/usage-track.js' });
  await page.goto(bare);
  // Six ways for a click to get its label: data-track, aria-label, own text, a label's inner text,
  // an image's alt, and a text long enough to be cut. The link carries the key, and its onclick
  // keeps the page where it is.
  await page.setContent(`
    <button data-track="first">A</button> <button aria-label="second">B</button> <button>third</button>
    <label><span>fourth</span></label> <button><img alt="fifth"></button>
    <a href="#top?code=SECRET" onclick="return false">${'long '.repeat(10)}</a>`);
  await load();
  // Loading the script a second time must not count the page again: one batch with one event is
  // expected.
  await load();
  expect(batches).toHaveLength(1);
  expect(batches[0]!.events).toMatchObject([{ a: 'page', p: '/dev/mail', lv: '1', lc: 'en' }]);

  for (const name of ['A', 'A', 'B', 'third', 'fourth']) await page.getByText(name, { exact: true }).click();
  // dispatchEvent skips Playwright's checks that an element can be seen and hit, which an image
  // without a source might not pass.
  await page.locator('img').dispatchEvent('click');
  expect(batches).toHaveLength(1);
  // The earlier clicks are still waiting at this point; the click on the link is followed by the
  // second batch, which holds them as well.
  await page.locator('a').click();
  await expect.poll(() => batches.length).toBe(2);
  const labels = batches[1]!.events.map((event) => event.lb);
  // A was clicked twice but is listed once. The link's text is cut to 34 characters, which drops
  // the space after the seventh "long", and the ellipsis makes 35.
  expect(labels).toEqual([
    'first',
    'second',
    'third',
    'fourth',
    'fifth',
    `${'long '.repeat(7).slice(0, 34)}…`,
  ]);
  // Joins v and s of each event from both batches; a set of one means that neither changed between
  // them.
  expect(new Set(batches.flatMap((batch) => batch.events).map((event) => event.v + event.s)).size).toBe(1);

  await page.evaluate(() => (window.KorvaTrack as { disable(): void }).disable());
  // This address differs from the open one in its fragment alone, so goto stays in the same
  // document. The reload gives a fresh one, where the refusal has to hold without the earlier
  // script's memory.
  await page.goto(`${bare}2`);
  await page.reload();
  await load();
  await page.addScriptTag({ url: '/js/services/kn-track.js' });
  await page.evaluate(() => (window.KorvaTrack as { event(name: string): void }).event('x'));
  expect(batches).toHaveLength(2);
  await page.evaluate(() => (window.KorvaTrack as { enable(): void }).enable());
  await page.reload();
  await load();
  await expect.poll(() => batches.length).toBe(3);
  expect(JSON.stringify(batches)).not.toContain('SECRET');
});

test('use that could not be sent goes first the next time', async ({ page }) => {
  const batches = sentTo<Batch>(page, '/usage');
  // The request event fires for answers made up by a route as well, so batches counts attempts
  // here, not successes.
  await page.route('**/usage', (route) => route.fulfill({ status: 503 }));
  await page.goto(bare);
  await page.addScriptTag({ url: '/js/usage-track.js' });
  const queue = () => page.evaluate(() => JSON.parse(localStorage['korvaTrackQ_v1']));
  await expect.poll(queue).toHaveLength(1);
  await page.evaluate(() => {
    for (let i = 0; i < 8; i++) (window.KorvaTrack as { event(name: string): void }).event(`e${i}`);
  });
  expect(batches).toHaveLength(1);
  // Sends what is waiting as if the page were being left, while the document stays open for the
  // checks that follow.
  await page.evaluate(() => dispatchEvent(new Event('pagehide')));
  await expect.poll(() => batches.length).toBe(2);
  // The page event and e0 to e7 make nine: a refused batch goes back whole, without loss or
  // doubles.
  await expect.poll(queue).toHaveLength(9);
  await page.unroute('**/usage');
  await page.evaluate(() => (window.KorvaTrack as { flush(): void }).flush());
  await expect.poll(() => batches.length).toBe(3);
  expect(batches[2]!.events.map((event) => event.a).join()).toBe('page,e0,e1,e2,e3,e4,e5,e6,e7');
});

test('an audience that could not be counted keeps its order and is counted later', async ({ page }) => {
  await stopClock(page);
  await page.goto(bare);
  await page.setContent('<a data-tid="t7">Li</a>');
  // addScriptTag waits until a script has loaded, so the SDK is there before its configuration,
  // and both before the tracker added further down.
  for (const url of [defaults.sdkUrl, '/js/config/cloudbase.js']) await page.addScriptTag({ url });
  const answers: { error: unknown }[] = [];
  const requests: { table: string; rows: Record<string, unknown>[] }[] = [];
  await page.route('**/cloud/table', async (route) => {
    requests.push(route.request().postDataJSON());
    // The click happens while the first request is still under way, and then that request fails.
    // The new event must line up behind page_view, not take its place.
    if (requests.length === 1) {
      await page.locator('a').click();
      return route.abort();
    }
    // Later requests reach the real server; its answer is read here for the count below and handed
    // on unchanged.
    const response = await route.fetch();
    answers.push(await response.json());
    return route.fulfill({ response });
  });
  await page.addScriptTag({ url: '/js/services/kn-track.js' });
  await runUntil(page, () => requests.length === 1);
  const queue = () => page.evaluate(() => JSON.parse(localStorage['kn_q']).map((e: { k: string }) => e.k));
  await expect.poll(queue).toEqual(['page_view', 'teacher_view']);
  // One that the database won't have holds up no others.
  await page.evaluate(() => (window.KorvaTrack as { track(kind: string): void }).track('x'.repeat(61)));
  // Answers with an error are left out of the count, so the refused 61-letter kind can't end the
  // wait. The queue must be empty afterwards, which means that the refused event isn't kept for
  // ever.
  await runUntil(page, () => answers.filter(({ error }) => !error).length === 2);
  await expect.poll(queue).toEqual([]);
  const id = await page.evaluate(() => localStorage['kn_sid']);
  expect(id).toMatch(/^[0-9a-f]{24}$/);
  // Index 1 is the first request after the aborted one. The empty object matches any row, but it
  // makes the length three, so the long kind did travel with the others.
  expect(requests[1]).toMatchObject({
    table: 'analytics_event',
    rows: [
      { session_id: id, kind: 'page_view', path: '/dev/mail', meta: null },
      { kind: 'teacher_view', meta: { tid: 't7', from: '/dev/mail' } },
      {},
    ],
  });
});

test('a page reports at most five different errors, without the keys in its addresses', async ({
  page,
  errors,
}) => {
  const reports = sentTo<{ kind: string; message: string; extra: unknown }>(page, '/err-log');
  await page.goto(bare);
  // The body of a beacon can't be read here; without beacons, reports go as requests.
  await page.evaluate(() => Object.defineProperty(navigator, 'sendBeacon', { value: undefined }));
  await page.addScriptTag({ url: '/js/services/err-beacon.js' });
  await page.addScriptTag({ url: '/js/services/err-beacon.js' });
  // Throwing from a timer leaves the error uncaught in the page; thrown directly, it would reject
  // the evaluate call instead.
  const fail = (texts: string[]) =>
    page.evaluate((texts) => {
      for (const text of texts)
        setTimeout(() => {
          throw new Error(text);
        });
    }, texts);
  // The braces matter: without a returned promise, evaluate doesn't wait for these rejections and
  // they stay unhandled. One has no reason at all, the other a number.
  await page.evaluate(() => {
    Promise.reject();
    Promise.reject(7);
  });
  await fail(['first', 'first', 'at /room.html?tok=SECRET']);
  // Two rejections and two different errors make four. The repeated "first" adds none, nor does
  // the script's second loading.
  await expect.poll(() => reports.length).toBe(4);
  await page.evaluate(() => document.body.insertAdjacentHTML('beforeend', '<img src="/gone.png?k=SECRET">'));
  await expect.poll(() => reports.length).toBe(5);
  await fail(['sixth']);
  // Waits until the page has really thrown the sixth error; otherwise a missing report would prove
  // nothing about the limit.
  await expect.poll(() => errors.at(-1)).toBe('sixth');
  errors.length = 0;

  expect(reports.map(({ kind, message }) => [kind, message])).toEqual([
    ['promise', 'rejet non gere'],
    ['promise', '7'],
    ['error', 'Uncaught Error: first'],
    ['error', 'Uncaught Error: at /room.html'],
    ['resource', `Echec chargement IMG ${new URL('/gone.png', page.url())}`],
  ]);
  expect(reports[2]!.extra).toMatchObject({ line: expect.any(Number) });
  expect(JSON.stringify(reports)).not.toContain('SECRET');
});
