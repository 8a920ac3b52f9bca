/*
 * Browser tests of what the site's pages share: header, rail, bottom navigation, footer, dialogs
 * and language choice. A test sets up the visitor, through returning, init scripts or
 * localStorage, before it navigates, so the page's scripts find that state when they start. Routes
 * stand between browser and server: serve swaps a page for a bare one whose placeholders the real
 * scripts fill, and other handlers delay, break or rewrite fragments and dictionaries.
 * Expectations then read what the visitor would see, in the language in force.
 */
import type { Page, Route } from '@playwright/test';
import axe from 'axe-core';
import { findSources } from '../build/sources';
import type {} from '../src/frame/common-page';
import { isPrivate } from '../src/frame/private-area';
import type {} from '../src/frame/rail-contact';
import { defaults } from '../src/lib/settings';
import { createAccount } from './kit/account';
import { stopClock } from './kit/clock';
import { expect, test } from './kit/test';
import { returning, signIn } from './kit/visitor';

/** A page of the test's own at any address of the site. */
const serve = (page: Page, path: string, body: string) =>
  page.route(`**${path}`, (route) =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<!doctype html><html lang="zh-CN"><body><div id="header-placeholder"></div>${body}
        <div id="footer-placeholder"></div><div id="modal-placeholder"></div>
        <script src="/js/main.js"></script><script src="/js/components.js"></script>`,
    }),
  );

test('a language chosen in the header speaks on every part of the page, and after a reload', async ({
  page,
}) => {
  await returning(page, 'en');
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/pages/learn.html');
  // The visitor starts in English, so the order makes each step a real change, and the last one
  // comes back to the language of the start.
  for (const [code, name, title, link, rail] of [
    ['fr', 'Français', 'Apprendre le chinois', 'Messages', 'Mon compte'],
    ['zh-CN', '中文', '学中文', '消息', '个人中心'],
    ['en', 'English', 'Learn Chinese', 'Messages', 'My account'],
  ] as const) {
    await page.locator('#globalLanguageBtn').click();
    await page.locator(`#globalLanguageMenu [data-locale="${code}"]`).click();
    // The same checks run twice. The first pass sees the page renamed in place and ends with a
    // reload, so the second pass can only succeed if the choice was kept.
    for (const visit of ['now', 'after a reload']) {
      await expect(page.locator('h1'), visit).toHaveText(title);
      await expect(page).toHaveTitle(`[Test] ${title} — KorvaNest`);
      await expect(page.locator('#globalLanguageBtn')).toContainText(name);
      await expect(page.locator('#globalMessagesLink')).toContainText(link);
      await expect(page.locator('.kn-rail [data-sec="profile"]')).toHaveText(rail);
      await expect(page.locator('.footer-links a').nth(1)).toHaveText(title);
      await expect(page.locator('html')).toHaveAttribute('lang', code);
      if (visit === 'now') await page.reload();
    }
  }
});

/** Every page of the site that doesn't lead strangers to the sign-in page. */
const pages = findSources('.')
  .filter(({ kind, address }) => kind === 'page' && !/^(components\/|onboarding)/.test(address))
  .map(({ address }) => address)
  .filter((address) => !isPrivate(`/${address}`));

test('no text waits for a dictionary or shows in another language first', async ({ browser }) => {
  // Every public page is opened here, each in a browser context of its own, which takes far longer
  // than an ordinary test.
  test.setTimeout(300_000);
  /** Opens a page and tells what changed its words after it had shown them. */
  async function changesOn(address: string, locale: string, chosen: string): Promise<string[]> {
    // A fresh context keeps storage and cache of one visit from helping the next. The locale is
    // the browser's language; chosen is the language picked earlier, or empty for a visitor who
    // never picked one.
    const context = await browser.newContext({ locale, viewport: { width: 1280, height: 800 } });
    const page = await context.newPage();
    if (chosen) await returning(page, chosen);
    // An init script runs before the page's own scripts, so the sampling below starts early enough
    // to see the first words.
    await page.addInitScript(() => {
      const shown = new Map<Element, string>();
      const changes = new Set<string>();
      const look = () => {
        for (const element of document.querySelectorAll('[data-i18n], .kn-rail-txt, .bottom-nav .label')) {
          // Text written while its element is hidden isn't a fault, so it isn't recorded until it
          // shows. Text that was seen, hidden, changed and shown again does count.
          if (!element.checkVisibility({ visibilityProperty: true })) continue;
          const text = element.textContent!;
          const before = shown.get(element);
          // The first sighting of an element is only stored. If a link shows "Messages" in one
          // frame and "消息" in a later one, the set gets "Messages → 消息".
          if (before !== undefined && before !== text) changes.add(`${before} → ${text}`);
          shown.set(element, text);
        }
        // Looking again before each paint catches a wrong word even if it stands for a few frames
        // only.
        requestAnimationFrame(look);
      };
      look();
      // The page keeps its findings in a closure; this function is how the test gets at them
      // later, as a plain array that can leave the browser.
      Object.assign(window, { changes: () => [...changes] });
    });
    const asked: Route[] = [];
    let isLate = true;
    // While isLate holds, a dictionary request is kept and left unanswered, so the page has to
    // paint without it.
    await page.route('**/locales/*', (route) => (isLate ? void asked.push(route) : route.continue()));
    await page.goto(`/${address}?nav=public&onboard=0`);
    // The dictionaries stay held until something has been painted. Released sooner, they could
    // arrive before the first words and hide the very change this test looks for.
    await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length);
    // This comes before the held requests are released. A request that came in during the release
    // would otherwise join the list after map had gone through it and would wait forever.
    isLate = false;
    await Promise.all(asked.map((route) => route.continue()));
    // Some pages have no use for the dictionaries.
    if (asked.length) await page.waitForFunction(() => window.KorvaI18n!.getLocale());
    // The sampler runs once a frame, so it needs a few frames after the dictionaries are in to
    // notice words they replaced.
    await page.waitForTimeout(100);
    const changes = await page.evaluate(() => (window as unknown as { changes(): string[] }).changes());
    await context.close();
    return changes.map((change) => `${address} (${locale} ${chosen}): ${change}`);
  }
  // Besides each page in English, three visits cover the ways a language is found: twice a French
  // browser with nothing chosen, and once a French browser whose visitor chose Chinese, where the
  // choice has to win.
  const visits: Parameters<typeof changesOn>[] = [
    ...pages.map((address): [string, string, string] => [address, 'en-US', 'en']),
    ['pages/learn.html', 'fr-FR', ''],
    ['index.html', 'fr-FR', ''],
    ['learn/exams.html', 'fr-FR', 'zh-CN'],
  ];
  const changes: string[] = [];
  const goOn = async () => {
    // Several of these loops empty one list. Nothing is awaited between taking a visit and testing
    // it, so no two loops get the same one, and a loop ends when pop returns undefined.
    for (let visit = visits.pop(); visit; visit = visits.pop()) changes.push(...(await changesOn(...visit)));
  };
  // Four loops mean at most four contexts open at a time.
  await Promise.all([goOn(), goOn(), goOn(), goOn()]);
  expect(changes).toEqual([]);
});

test('a copy below a path runs its own files and keeps its visitors', async ({ page }) => {
  await returning(page, 'en');
  const outside = new Set<string>();
  // The browser believes it is below /test/, while the server gets the address without that
  // prefix: /test/login.html is fetched as /login.html. The page's own address stays as it was, so
  // relative links resolve inside the copy.
  await page.route('**/*', (route) => {
    const url = new URL(route.request().url());
    // What the copy doesn't have itself: the cloud, and the music that is still to come.
    if (!url.pathname.startsWith('/test/')) outside.add(url.pathname);
    url.pathname = url.pathname.replace(/^\/test/, '');
    return route.continue({ url: url.href });
  });
  for (const address of ['index.html', 'login.html', 'user_feedback.html', 'learn/exams.html']) {
    await page.goto(`/test/${address}`);
    await page.waitForFunction(() => window.KorvaI18n?.getLocale());
    await page.waitForLoadState('networkidle');
  }
  expect([...outside].filter((path) => !/^\/(sdk|cloud|usage)\b/.test(path))).toEqual([]);
  await page.goto('/test/index.html');
  await page.getByRole('link', { name: /Intensive training/ }).click();
  await expect(page).toHaveURL('/test/learn/training.html');
});

test('a page that the browser brings back shows what holds now', async ({ page }) => {
  await returning(page, 'fr');
  // Plays a return from the browser's back/forward cache: storage has changed in the meantime, and
  // the page gets a pageshow event marked as persisted instead of a new load. A null value removes
  // its key.
  const comeBack = (changes: Record<string, string | null>) =>
    page.evaluate((changes) => {
      for (const [key, value] of Object.entries(changes))
        if (value === null) localStorage.removeItem(key);
        else localStorage.setItem(key, value);
      // A window gets no storage event for its own writes, so this event has to follow them; sent
      // earlier, it would let the page read the old values.
      dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
    }, changes);

  await page.goto('/learn/training.html');
  await page.waitForFunction(() => window.KorvaI18n?.getLocale());
  await comeBack({ korv_ui_locale_v1: 'en', korv_project_unread_v1: '{"a":3}' });
  await expect(page.locator('h1')).toHaveText('Intensive training');
  await expect(page.locator('#training')).toContainText('Start');
  await expect(page.locator('#globalMsgBadge')).toHaveText('3');

  const { email, password } = await createAccount(page);
  await page.goto('/login.html?returnTo=pages%2Fprofile.html');
  await signIn(page, email, password);
  await expect(page.locator('#profileUserSub')).toHaveText(email);
  // A login that is still being confirmed would be written down again.
  await page.waitForLoadState('networkidle');
  // Both the session entry and the credentials entry, whose key carries the environment's id, are
  // removed, as after signing out elsewhere. The private page must then give way to the login
  // page.
  await comeBack({ korv_auth_session_v1: null, [`credentials_${defaults.envId}`]: null });
  await expect(page).toHaveURL(/login\.html/);
});

test('a signed-out visitor of a private page signs in and comes back to it', async ({ page }) => {
  await returning(page, 'en');
  const { email, password } = await createAccount(page);
  // The served page brings only the shared scripts, so the redirect to the login page and the
  // marked link in the header are their work, not that of the real messages page.
  await serve(page, '/pages/messages.html?tab=2', '<h1>Mes messages</h1>');
  await page.goto('/pages/messages.html?tab=2');
  // The return address is encoded as one value, query included, so "?tab=2" belongs to the page to
  // come back to and not to the login page.
  await expect(page).toHaveURL('/login.html?returnTo=pages%2Fmessages.html%3Ftab%3D2');
  await signIn(page, email, password);
  await expect(page).toHaveURL('/pages/messages.html?tab=2');
  await expect(page.locator('#globalMessagesLink')).toHaveClass(/active/);
});

test('header, search and badge work at the root and one folder down', async ({ page }) => {
  await returning(page, 'en');
  await page.addInitScript(() => {
    // Only positive numbers add up, whether stored as number or as string: 2 + 0 + 148 = 150, with
    // -1 and "x" left out. The badge shows "99+" for that, while the label read aloud keeps the
    // full 150.
    localStorage.setItem('korv_project_unread_v1', '{"a":2,"b":0,"c":"148","d":-1,"e":"x"}');
    localStorage.setItem('korv_auth_session_v1', '{"userId":"KU-1"}');
    localStorage.setItem(
      'korv_auth_users_v1',
      '[{"id":"KU-1","roles":["member","partner"],"activeRole":"partner"}]',
    );
  });
  await serve(page, '/register.html', '<p>Racine</p>');
  await serve(page, '/discover/strategy.html', '<p>Dossier</p>');
  // The same frame has to write its links relative to the page's depth: one folder down, the
  // address of the learning page needs a leading "../".
  for (const [path, learn] of [
    ['/register.html', 'pages/learn.html'],
    ['/discover/strategy.html', '../pages/learn.html'],
  ] as const) {
    await page.goto(path);
    await expect(page.locator('#mainNav a').nth(1)).toHaveAttribute('href', learn);
    await expect(page.locator('#siteHeader .logo svg')).toBeVisible();
    await expect(page.locator('#globalMsgBadge')).toHaveText('99+');
    await expect(page.locator('#globalMessagesLink')).toHaveAttribute('aria-label', /150/);
    await expect(page.locator('#roleSwitcherLabel')).toHaveText('Partner');
    // The empty search that follows answers with a dialog, and that needs the modal fragment to be
    // in the page first.
    await page.locator('#modalOverlay').waitFor({ state: 'attached' });
    await page.locator('#globalSearchInput').press('Enter');
    await expect(page.locator('.modal-overlay.active')).toContainText('What are you looking for?');
    await page.locator('.modal-confirm').click();
    // The outer spaces must be gone from the address, while the inner one becomes %20. The tags
    // must come out as characters: parsed as markup, they would vanish from the text and the later
    // check for "<b>learn</b>" would fail.
    await page.locator('#globalSearchInput').fill(' <b>learn</b> chinese ');
    await page.locator('#globalSearchInput').press('Enter');
    await expect(page).toHaveURL('/pages/search.html?q=%3Cb%3Elearn%3C%2Fb%3E%20chinese');
    await expect(page.locator('#searchResult')).toContainText('<b>learn</b> chinese');
  }
  // The loop has ended on the search page. Two French words, in another order and case than the
  // title "Apprendre le chinois", still find the page in an English interface.
  await page.locator('#searchText').fill('CHINOIS apprendre');
  await expect(page.locator('#searchList a:visible')).toHaveText([/Learn Chinese/]);
  // With no match the list isn't left empty: the note shows, and two links stay as a way on.
  await page.locator('#searchText').fill('zzz');
  await expect(page.locator('#searchNone')).toBeVisible();
  await expect(page.locator('#searchList a:visible')).toHaveText([/reference/, /Korva AI/]);
  const words = page.locator('#searchWords a');
  // The queries reach a word in different ways: by its meaning, by pinyin without tones or spaces,
  // by a longer term that contains it, and by the characters themselves.
  for (const [query, word] of [
    ['environment', '环境'],
    ['nihao', '你好'],
    ['把字句', '把'],
    ['建议', '建议'],
    ['点', '点'],
  ] as const) {
    await page.locator('#searchText').fill(query);
    await expect(words.first()).toContainText(word);
  }
  // The list still holds the results of the last query, 点, so the heading behind the first link
  // has to show that character.
  await words.first().click();
  await expect(page.getByRole('heading', { level: 1 })).toContainText('点');
});

test('a fragment that is missing, slow or broken leaves a readable page', async ({ page }) => {
  await returning(page, 'fr');
  // The request goes to an address that doesn't exist on the same origin, so the page gets the
  // server's real answer for a missing file. Its content must not end up in the header's place.
  await page.route('**/components/header.html*', (route) =>
    route.continue({ url: `${new URL(route.request().url()).origin}/none.html` }),
  );
  await page.route('**/components/modal-template.html*', (route) => route.abort());
  await serve(page, '/discover/strategy.html', '<h1>Stratégie</h1>');
  await page.goto('/discover/strategy.html');
  await expect(page.locator('#bottomNav')).toBeAttached();
  await expect(page.locator('#header-placeholder')).toBeEmpty();
  // Without the modal fragment there is no dialog to fill, so the notice falls back to a toast.
  // The exact text shows that tags in the message stay characters.
  await page.evaluate(() => window.showInterfaceNotice!('Titre', 'Bientôt <i>là</i>'));
  await expect(page.locator('#global-toast')).toHaveText('Bientôt <i>là</i>');

  await stopClock(page);
  // The newest matching route is asked first, so this handler takes over from the one above. It
  // never answers, which leaves the header request pending for good.
  await page.route('**/components/header.html*', () => {});
  await page.reload();
  await expect(page.locator('h1')).toBeVisible();
  // Ten seconds of page time pass at once, which lets the page's own time limit run out. The
  // bottom navigation has to appear although the header never came.
  await page.clock.runFor(10_000);
  await expect(page.locator('#bottomNav')).toBeAttached();
});

test('a corrected header reaches a page that the browser has kept', async ({ page }) => {
  await returning(page, 'fr');
  // The real header goes out with another release mark and another icon, so the test can tell the
  // delivered header from the one the page already had.
  await page.route('**/components/header.html*', async (route) => {
    const old = await (await route.fetch()).text();
    await route.fulfill({
      body: old.replace(/data-release="[^"]*"/, 'data-release="next"').replace('🔍', '🔭'),
    });
  });
  await page.goto('/pages/learn.html');
  await expect(page.locator('#siteHeader .search-box')).toContainText('🔭');
  // A header that is swapped in has to be translated and get its active link again, or the swap
  // would undo both.
  await expect(page.locator('#mainNav a').nth(1)).toHaveText('Apprendre le chinois');
  await expect(page.locator('#mainNav a').nth(1)).toHaveClass(/active/);
});

test('local hosts show the test marks and their own menu; visitors see the public one', async ({ page }) => {
  await returning(page, 'fr');
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.addInitScript(() => {
    window.KORVA_CONTACT = { whatsapp: '33600000000', wechat: 'korva-help' };
  });
  await page.goto('/pages/learn.html');
  await expect(page.locator('#knTestBadge')).toHaveText('Version test');
  await expect(page.locator('.kn-rail-logo')).toContainText('Test');
  await expect(page.locator('.kn-rail-nav a')).toHaveCount(5);
  const retired = page.locator('#bottomNav [data-page="publish.html"]');
  await expect(retired).toHaveAttribute('href', '/pages/assistant.html');
  await expect(retired).toHaveText(/🤖\s*Korva AI/);

  // The parameter makes a local host show what visitors get: six entries instead of five, no test
  // badge and no mark in the title.
  await page.goto('/pages/learn.html?nav=public');
  await expect(page.locator('.kn-rail-txt')).toHaveText([
    'Accueil',
    'Professeurs réels',
    'Jeux de langue',
    'Messages',
    'Korva AI',
    'Mon compte',
  ]);
  await expect(page.locator('.bottom-nav .label')).toHaveCount(6);
  await expect(page.locator('#knTestBadge, #knTestChip')).toHaveCount(0);
  await expect(page).toHaveTitle('Apprendre le chinois — KorvaNest');

  // A change of language renames the block where it stands, and then nothing is written any more.
  const block = page.locator('.knr-wrap');
  await expect(block).toContainText('Contactez-nous');
  // The handle stays tied to this one node. If the change of language built a new block, the old
  // node would be detached and isConnected false, even with the right words on screen.
  const before = await block.elementHandle();
  await page.evaluate(() => window.KorvaI18n!.setLocale('en'));
  await expect(block).toContainText('Contact us');
  expect(await before!.evaluate((element) => element.isConnected)).toBe(true);
  // Work that the change of language put off has to be over before the count starts, or it would
  // be taken for a reaction to the event below.
  await page.waitForTimeout(2200);
  const writes = await page.evaluate(async () => {
    let count = 0;
    new MutationObserver((changes) => {
      count += changes.length;
    }).observe(document.querySelector('.kn-rail')!, { subtree: true, childList: true, characterData: true });
    // The event names the language already in force. Writing the same text again would count as a
    // mutation too, so zero means that the rail compares before it writes.
    document.dispatchEvent(
      new CustomEvent('korva:locale-changed', { detail: { locale: 'en', direction: 'ltr' } }),
    );
    // The observer reports in a microtask after the changes; waiting for a timer lets it report
    // before the count is read.
    await new Promise((done) => setTimeout(done));
    return count;
  });
  expect(writes).toBe(0);

  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.locator('.knr-wc').click();
  await expect(page.locator('#knrToast')).toHaveText('WeChat number copied');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('korva-help');
  // Something else may rebuild the rail and drop the block. It has to come back by itself, and
  // exactly once.
  await page.evaluate(() => document.querySelector('.kn-rail .knr-wrap')!.remove());
  await expect(block).toHaveCount(1);

  // Pages without a rail have the same menu on phones, and it follows the language, too.
  await page.goto('/discover/news.html?nav=public');
  await page.waitForFunction(() => window.KorvaRailContact);
  await page.evaluate(() => window.KorvaI18n!.setLocale('en'));
  await expect(page.locator('.bottom-nav .label')).toHaveText([
    'Home',
    'Teachers',
    'Games',
    'Messages',
    'Korva AI',
    'Account',
  ]);
});

for (const locale of ['fr', 'en', 'zh-CN'])
  test(`the shared frame fits every width and is open to everybody (${locale})`, async ({ page }) => {
    await returning(page, locale);
    await page.addInitScript(() => {
      localStorage.setItem('korv_project_unread_v1', '{"a":3}');
      window.KORVA_CONTACT = {
        whatsapp: '33612345678',
        whatsappLabel: '+33 6 12 34 56 78',
        wechat: 'korva-help',
      };
    });
    for (const path of ['/pages/learn.html', '/pages/search.html', '/nothing/here.html'])
      for (const width of [360, 768, 1180, 1280]) {
        await page.setViewportSize({ width, height: 800 });
        await page.goto(`${path}?nav=public`);
        await expect(page.locator('html')).toHaveAttribute('lang', locale);
        if (!path.includes('nothing')) await expect(page.locator('#bottomNav')).toBeAttached();
        const where = `${path} at ${width} px`;
        expect(await page.evaluate(() => document.documentElement.scrollWidth), where).toBeLessThanOrEqual(
          width,
        );
        // The width is checked at all four sizes, the slower accessibility check only at the
        // narrowest and the widest: six runs for each language.
        if (width !== 360 && width !== 1280) continue;
        // Each navigation clears the window, so axe has to be put into the page again every time.
        await page.evaluate(axe.source);
        const faults = await page.evaluate(async () => {
          const { violations } = await (window as unknown as { axe: typeof axe }).axe.run();
          return violations
            .filter(({ impact }) => impact === 'serious' || impact === 'critical')
            .map(({ id, nodes }) => `${id}: ${nodes.map((node) => node.target).join(' ')}`);
        });
        expect(faults, where).toEqual([]);
      }
  });

test('every link of every page leads somewhere', async ({ page, request }) => {
  test.setTimeout(240_000);
  await returning(page, 'fr');
  const seen = new Set(['/index.html', '/pages/learn.html', '/404.html']);
  const dead: string[] = [];
  // A set can grow while it is being walked, and the loop reaches what was added. It is the queue
  // of the crawl as well as its memory, and the loop ends once no page adds a new address.
  for (const path of seen) {
    await page.goto(path);
    // The footer comes in after loading; without this wait its links would be missing from the
    // list.
    if (await page.locator('#footer-placeholder').count())
      await page.locator('#siteFooter').waitFor({ state: 'attached' });
    const links = await page
      .locator('a[href]')
      .evaluateAll((all) => all.map((a) => new URL(a.getAttribute('href')!, document.baseURI).href));
    for (const link of links) {
      const { origin, pathname } = new URL(link);
      // Only the path is compared, so the same page with another query or fragment is visited
      // once. A folder stands for its index: /learn/ becomes /learn/index.html.
      const address = pathname.replace(/\/$/, '/index.html');
      if (origin !== new URL(page.url()).origin) continue;
      if (seen.has(address)) continue;
      // A dead address isn't remembered, so it is reported again for each link that leads to it,
      // together with the page that holds the link.
      if ((await request.get(address)).ok()) seen.add(address);
      else dead.push(`${path} → ${address}`);
    }
  }
  expect(dead).toEqual([]);
});
