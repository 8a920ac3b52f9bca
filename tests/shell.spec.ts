/*
 * Runs the site's pages once in a plain browser and otherwise inside a pretend phone, and checks
 * what the bridges between page and phone do. `fakeNative` gives back the phone as an object:
 * tests change its state, such as `online`, `late` or `refuses`, send it events with `tell`, and
 * read what the pages left there, such as files, tabs or reminders. It has to be called before the
 * first page is opened, since the bridges look for the phone as they start. Much of the traffic
 * between the two is asynchronous, which is why many checks poll.
 */
import { defaults } from '../src/lib/settings';
import type {} from '../src/shell/assets/router';
import type {} from '../src/shell/network';
import type {} from '../src/shell/progress-mirror';
import type {} from '../src/shell/tab-bar';
import { createAccount } from './kit/account';
import { fakeOrigin, fakeVoices } from './kit/fakes';
import { fakeNative } from './kit/phone';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

const host = 'https://korvanest.example';
/** The first lesson, passed. */
const done = JSON.stringify({ 'lecon-1': { _summary: { pct: 100, passed: true, stars: 3 } } });

test('in a browser the bridges leave no trace', async ({ page }) => {
  await returning(page, 'fr');
  await page.goto('/pages/learn.html');
  // A built-in function prints as "[native code]", while one written in script prints its source.
  // Counting those without the mark tells whether a bridge has replaced one of the five.
  const traces = await page.evaluate(() => ({
    names: Object.keys(window).filter((name) => /^__KORVA_|^KorvaPacks$/.test(name)),
    mark: document.documentElement.dataset['korvaApp'],
    changed: [fetch, Audio, history.pushState, Element.prototype.setAttribute, localStorage.setItem].filter(
      (own) => !/\[native code\]/.test(String(own)),
    ).length,
  }));
  expect(traces).toEqual({ names: [], mark: undefined, changed: 0 });
  // On a phone the shell adds nav=public to this address; in a browser it must stay as it was.
  expect(page.url()).toMatch(/\/pages\/learn\.html$/);
});

test('progress that the web view has lost is back after one reload, however late the phone answers', async ({
  page,
}) => {
  const phone = await fakeNative(page);
  await returning(page, 'fr');
  let loads = 0;
  page.on('load', () => loads++);
  const progress = page.getByText('100 %');

  await page.goto('/learn/lecons.html');
  // The progress is written only after the mirror is ready, so this first round is a plain save
  // with no restore under way.
  await page.evaluate(() => window.__KORVA_SRS_MIRROR__!.ready);
  await page.evaluate((done) => localStorage.setItem('korva_lecon_progress_v1', done), done);
  await page.reload();
  await expect(progress).toBeVisible();

  phone.late = 300;
  // The count starts again here, so that only the loads after the loss are measured.
  loads = 0;
  // Empties the web view's storage; the copy on the phone is now the only one.
  await page.evaluate(() => localStorage.clear());
  // The page begins anew, and its reader looks at another app before the phone has answered.
  await page.addInitScript((key) => {
    // Init scripts run again in each new document. In the first one the key is missing, so an
    // empty progress is written and the app is paused, which must not overwrite the good copy on
    // the phone. After the restore the key is there, and the script does nothing.
    document.addEventListener('DOMContentLoaded', () => {
      if (localStorage.getItem(key)) return;
      localStorage.setItem(key, '{}');
      window.__phone('pause', {});
    });
  }, 'korva_lecon_progress_v1');
  await page.goto('/learn/lecons.html');
  await expect(progress).toBeVisible();
  await page.evaluate(() => window.__KORVA_SRS_MIRROR__!.ready);
  // One load from `goto` and one reload by the restore. A third would mean that the page doesn't
  // notice that its progress is back.
  expect(loads).toBe(2);
});

test('on a phone that changes hands, nobody gets the progress of the learner before', async ({ page }) => {
  const phone = await fakeNative(page);
  await returning(page, 'fr');
  const { id } = await createAccount(page);
  await page.goto('/index.html');
  // The progress below must belong to the first learner, so the page has to know its owner before
  // anything is written.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('korva_owner'))).toBe(String(id));
  await page.evaluate((done) => localStorage.setItem('korva_lecon_progress_v1', done), done);
  // Reads the phone's side directly, without the page, so it shows what has really been handed
  // over.
  const copy = () => phone.preferences.get('korva_e5/korva_lecon_progress_v1');
  await expect.poll(copy).toBe(done);

  phone.late = 300;
  // A second account signs in on the same device while the first learner's progress still lies in
  // both stores.
  await createAccount(page);
  await page.reload();
  // The page starts once more when it learns who is signed in.
  await expect(async () => {
    // A restart of the page in the middle of `evaluate` makes the call throw. `toPass` then runs
    // the whole block again, including the wait for the mirror, which is a new one after each
    // load.
    await page.evaluate(() => window.__KORVA_SRS_MIRROR__!.ready);
    expect(await page.evaluate(() => localStorage.getItem('korva_lecon_progress_v1'))).toBeNull();
  }).toPass();
  // Clearing the page alone would not do: the copy on the phone could bring the old progress back
  // at the next start.
  await expect.poll(copy).toBeUndefined();
});

test('who has words to review is reminded in the evening, until nobody is signed in', async ({ page }) => {
  const phone = await fakeNative(page);
  await fakeVoices(page);
  await returning(page, 'fr');
  // Only the date stands still; timers go on, so the page can still do its delayed work.
  await page.clock.setFixedTime('2026-03-02T10:00');
  const reminder = async () => {
    const at = phone.notifications.get(5101)?.at;
    // Turns "Mon Mar 02 2026 19:00:00 GMT…" into "Mar 02 2026 19:00". Without a reminder `at` is
    // undefined and is passed on as it is, which the checks for no reminder rely on.
    return at && new Date(at).toString().slice(4, 21);
  };

  await createAccount(page);
  await page.goto('/learn/flash-practice.html?level=1&words=茶');
  // Picks an option other than "thé", a wrong answer, so that the word is due again the same day.
  await page.locator('.option').filter({ hasNotText: 'thé' }).first().click();
  await expect.poll(reminder).toBe('Mar 02 2026 19:00');
  expect(phone.notifications.get(5101)).toMatchObject({
    title: 'KorvaNest',
    body: 'Vos révisions HSK 1 vous attendent aujourd’hui.',
  });

  // Half an hour past the time of the reminder: planning again must choose the next evening, not a
  // moment that has gone by.
  await page.clock.setFixedTime('2026-03-02T19:30');
  await phone.tell('resume');
  await expect.poll(reminder).toBe('Mar 03 2026 19:00');

  // The permission can change while the app is in the background. Each event makes the shell look
  // again, so the reminder goes and comes back without a new answer from the learner.
  phone.permission = 'refused';
  await phone.tell('pause');
  await expect.poll(reminder).toBeUndefined();
  phone.permission = 'granted';
  await phone.tell('resume');
  await expect.poll(reminder).toBeDefined();
  // Nothing but the stored credentials is removed, and no event follows; the shell has to notice
  // by itself that nobody is signed in.
  await page.evaluate((key) => localStorage.removeItem(key), `credentials_${defaults.envId}`);
  await expect.poll(reminder).toBeUndefined();
});

test('the phone shows the page’s own tabs in the reader’s language, and a tap follows the page’s link', async ({
  page,
}) => {
  const phone = await fakeNative(page);
  await returning(page, 'fr');
  await page.goto('/pages/learn.html');
  // The phone keeps a list of the tabs it was given, and the last entry is what it shows now.
  // Joined labels check wording and order at once.
  const labels = () =>
    phone.tabs
      .at(-1)
      ?.map(({ label }) => label)
      .join();
  // The page starts in French, so each of the three steps is a real change, and the last one leads
  // back to the start.
  for (const [code, expected] of [
    ['en', 'Home,Teachers,Games,Messages,Korva AI,Account'],
    ['zh-CN', '首页,老师,游戏,消息,Korva AI,我的'],
    ['fr', 'Accueil,Professeurs,Jeux,Messages,Korva AI,Compte'],
  ]) {
    await page.locator('#mobileMenuBtn').click();
    await page.locator(`#mobileMenu [data-locale="${code}"]`).click();
    await expect.poll(labels).toBe(expected);
  }
  await expect(page.locator('.bottom-nav')).toBeHidden();
  // The index counts from 0: Home, Teachers, Games. The phone sends only the number, and the page
  // has to find the link that belongs to it.
  await phone.tell('tabSelected', { index: 2 });
  await expect(page).toHaveURL(/\/learn\/language-games\.html\?nav=public$/);

  // An exercise has no bar.
  await page.goto('/learn/flash-practice.html?level=1&words=茶');
  await expect.poll(() => phone.tabs.at(-1)).toBeUndefined();

  // A phone that refuses the tabs leaves the page its own bar.
  phone.refuses['KorvaTabBar.setTabs'] = 'no room';
  await page.goto('/pages/learn.html');
  // One refused call is counted once, and the page's own bar has to be on show again after it.
  await expect.poll(() => page.evaluate(() => window.__KORVA_TABBAR__!.errors)).toBe(1);
  await expect(page.locator('.bottom-nav')).toBeVisible();
});

test('a phone without plugins shows the pages as they are', async ({ page }) => {
  await fakeNative(page, {
    lacks: ['Files', 'KorvaTabBar', 'Lifecycle', 'Network', 'Notifications', 'Preferences', 'ShareSheet'],
  });
  await returning(page, 'fr');
  await page.goto('/pages/learn.html');
  await expect(page).toHaveURL(/learn\.html\?nav=public$/);
  await expect(page.locator('.bottom-nav')).toBeVisible();
  // Object.keys lists names in the order in which they were set, so this also fixes the order in
  // which the bridges start. Neither the mirror nor the tab bar leaves its name when its plugin is
  // lacking.
  expect(
    await page.evaluate(() => Object.keys(window).filter((name) => name.startsWith('__KORVA_'))),
  ).toEqual(['__KORVA_V1_PUBLIC__', '__KORVA_NET_BRIDGE__', '__KORVA_ASSETS__', '__KORVA_SHELL__']);
});

test('a shared page opens for others, and pictures come along', async ({ page }) => {
  // The origin ends in a slash here, which must not become a double one in the shared address.
  const phone = await fakeNative(page, { hostingOrigin: `${host}/` });
  await returning(page, 'fr');
  await page.goto('/pages/learn.html?level=1#top');
  // An empty error means that the phone does not refuse. It is set anew at each call, so one
  // outcome doesn't leak into the next.
  const share = (error = '') => {
    phone.refuses['ShareSheet.open'] = error;
    return page.evaluate(async () => {
      const picture = () => new File(['茶'], '1/2: thé.png');
      const data = { title: 'Korva', url: location.href, files: [picture(), picture()] };
      // Brings the outcomes down to text: success gives "undefined", a refusal "Name: message",
      // and a `canShare` that says no gives false.
      return (
        navigator.canShare(data) &&
        navigator.share(data).then(String, ({ name, message }) => `${name}: ${message}`)
      );
    });
  };
  expect(await share()).toBe('undefined');
  const [shared] = phone.shared;
  // The page lives on a local address that others cannot open, so its origin is exchanged for the
  // host's. Query and hash stay, but nav=public, which the shell adds for itself, must not be
  // passed on.
  expect(shared).toMatchObject({
    title: 'Korva',
    dialogTitle: 'Korva',
    url: `${host}/pages/learn.html?level=1#top`,
  });
  const files = shared!.files!.map((uri) => phone.files.get(uri.replace('phone:', ''))?.toString());
  expect(files).toEqual(['茶', '茶']);
  // The slash and the colon of "1/2: thé.png" become underscores, for a slash would otherwise make
  // a folder. Digits go in front of the name.
  expect(shared!.files![0]).toMatch(/^phone:cache\/share\/\d+-1_2_ thé\.png$/);

  // Pages expect AbortError when somebody closes the share sheet, as in a browser; other failures
  // keep the phone's own words.
  expect(await share('Share canceled')).toBe('AbortError: Partage annulé');
  expect(await share('No app')).toContain('No app');
  expect(await page.evaluate(() => navigator.share({}).catch(({ name }) => name))).toBe('TypeError');
});

test('back goes back, and closes the app on its first page', async ({ page }) => {
  const phone = await fakeNative(page);
  await returning(page, 'fr');
  await page.goto('/index.html');
  await page.goto('/pages/learn.html');
  // The phone reports whether there is a page to go back to: with true the page moves through its
  // history, with false the app ends.
  await phone.tell('back', { canGoBack: true });
  await page.waitForURL(/\/index\.html/);
  await phone.tell('back', { canGoBack: false });
  await expect.poll(() => phone.exits).toBe(1);
});

test('the first start waits for a network and goes on by itself; later ones need none', async ({ page }) => {
  const phone = await fakeNative(page);
  phone.online = false;
  await returning(page, 'fr');
  await page.goto('/learn/vocab-center.html?level=hsk1#top');
  await expect(page.getByRole('heading', { name: 'Connexion Internet requise' })).toBeVisible();
  // Trying again while still offline must only say so, not lead away from the page.
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(page.getByRole('status')).toContainText('Toujours hors ligne');
  await phone.connect(true);
  // Nobody taps anything: the return of the network is enough. The address asked for at first is
  // kept, with the shell's parameter put between the query and the hash.
  await expect(page).toHaveURL(/\/learn\/vocab-center\.html\?level=hsk1&nav=public#top$/);

  // Set without an event, so the next page learns of it only as it starts. It opens all the same,
  // because the first start has already been online.
  phone.online = false;
  await page.goto('/pages/learn.html');
  await expect.poll(() => page.evaluate(() => window.__KORVA_OFFLINE__)).toBe(true);
  await expect(page.locator('h1')).toHaveText('Apprendre le chinois');

  phone.online = true;
  // Browsers read a backslash in an address like a slash, so this would count as "//" plus a host
  // and lead off the site. The page must fall back to the start page instead.
  await page.goto(`/app-shell/offline.html?next=${encodeURIComponent('/\\evil.example/x')}`);
  await expect(page).toHaveURL(/^http:\/\/localhost:\d+\/index\.html/);
});

test('files that the app doesn’t carry come from the host, and from the phone when the host is away', async ({
  page,
}) => {
  const phone = await fakeNative(page, { hostingOrigin: host });
  const dot = Buffer.from('R0lGODlhAQABAAAAACwAAAAAAQABAAA=', 'base64');
  // Two files of the core pack. The host has no audio manifest, which the pack also asks for, so
  // the download below has something to report as missing.
  const core = { '/learn/hsk1/data/index.json': '["茶"]', '/learn/hsk1/data/sentences.json': '[]' };
  const files: Record<string, Buffer | string> = {
    '/images/dot.gif': dot,
    '/learn/hsk2/img/tea.gif': dot,
    ...core,
  };
  await fakeOrigin(page, host, files);
  await returning(page, 'fr');
  await page.goto('/pages/learn.html');

  // Loads a picture in one of four ways and tells the address it really came from. Scripts and
  // markup set that address by different routes, and each has to be turned towards the host. The
  // first two ways give an empty string when loading fails.
  const load = (path: string, way: string) =>
    page.evaluate(
      async ([path, way]) => {
        const picture = new Image();
        const loaded = new Promise((done) => {
          picture.onload = () => done(picture.src);
          picture.onerror = () => done('');
        });
        // The handlers are already in place when the source is set. The attribute is written in
        // capitals because HTML ignores case in attribute names.
        if (way === 'property') picture.src = path!;
        else if (way === 'attribute') picture.setAttribute('SRC', path!);
        else {
          const markup = way === 'sizes' ? `srcset="${path} 480w"` : `src="${path}"`;
          document.body.insertAdjacentHTML('beforeend', `<p><img ${markup}></p>`);
          // The handler is attached in the same turn as the markup, before the load event can
          // fire. `currentSrc` is read because a picture with only `srcset` has an empty `src`.
          return new Promise((done) => {
            const added = document.querySelector('body > p:last-child img') as HTMLImageElement;
            added.onload = () => done(added.currentSrc);
          });
        }
        return loaded;
      },
      [path, way],
    );
  // The query reaches the host, the hash does not. The second argument of `expect` names the way
  // in the message of a failure.
  for (const way of ['property', 'attribute', 'markup', 'sizes'])
    expect(await load('/images/dot.gif?a=1#b', way), way).toBe(`${host}/images/dot.gif?a=1`);

  // `fetch` rejects only when no answer comes at all, so "away" means that neither host nor phone
  // could help; an error status would still give its text.
  const read = (path: string) =>
    page.evaluate(
      (path) =>
        fetch(path).then(
          (answer) => answer.text(),
          () => 'away',
        ),
      path,
    );
  // A relative path, resolved from /pages/. The answer is handed to the page first and stored on
  // the phone afterwards, hence the poll that follows.
  expect(await read('../learn/hsk1/data/index.json')).toBe('["茶"]');
  await expect
    .poll(() => page.evaluate(() => window.KorvaPacks!.has('/learn/hsk1/data/index.json')))
    .toBe(true);
  const entry = await page.evaluate(() => window.KorvaPacks!.download('core'));
  // The sizes are in bytes, not characters: the first file has 7, as 茶 takes 3, and the second has
  // 2.
  expect(entry).toMatchObject({
    files: Object.keys(core),
    bytes: 9,
    missing: ['/learn/hsk1/audio-manifest.json'],
  });

  const tea = '/learn/hsk2/img/tea.gif';
  // Two paths that climb out of their folder, once openly and once with encoded slashes, and one
  // that exists on the host but is not taken into the store.
  const hostile = ['/learn/hsk2/img/../../../../x', '/learn/hsk2/img/..%2f..%2fx', '/images/dot.gif'];
  const queue = (paths: string[]) => page.evaluate((paths) => window.KorvaPacks!.cacheFiles(paths), paths);
  // Of five paths only the picture of the tea is accepted, and its double is not counted again.
  expect(await queue([...hostile, tea, tea])).toBe(1);
  await expect.poll(() => page.evaluate((tea) => window.KorvaPacks!.has(tea), tea)).toBe(true);
  // The complete content of the phone: the dot that was loaded four times above must not be there.
  // The expected list is already in sorted order.
  expect([...phone.files.keys()].sort()).toEqual(
    [...Object.keys(core), tea].map((path) => `data/packs${path}`),
  );

  await page.route(`${host}/**`, (route) => route.abort());
  await page.reload();
  expect(await read('/learn/hsk1/data/index.json')).toBe('["茶"]');
  expect(await read('/learn/hsk1/audio-manifest.json')).toBe('away');
  // The copy was stored without a query, and must be found even when the page asks with one.
  expect(await load(`${tea}?v=1`, 'property')).toMatch(/\/_phone\/data\/packs\/learn\/hsk2\/img\/tea\.gif$/);

  expect(await page.evaluate(() => window.KorvaPacks!.remove('core'))).toBe(true);
  // The picture was stored by itself and not with the core pack, so removing the pack leaves it
  // alone.
  expect([...phone.files.keys()]).toEqual([`data/packs${tea}`]);
});
