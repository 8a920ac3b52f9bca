/*
 * Checks in a browser how pages are translated: by the runtime behind `window.KorvaI18n`, by the
 * floating menu and by the card that offers a language. Most tests write a small page through
 * `open`, which also records the languages that the page announces. They then compare what shows,
 * what was announced and what localStorage holds. A reload keeps localStorage but starts the
 * record anew, so the order of choices, reloads and checks matters within a test.
 */
import type { Page } from '@playwright/test';
import { stopClock } from './kit/clock';
import { openOwnPage } from './kit/own-page';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

async function open(page: Page, body: string, scripts = ['/js/i18n.js']) {
  // Runs before the page's own scripts, so an announcement made while they load is caught too. It
  // runs again on each reload, which is why the list then starts empty.
  await page.addInitScript(() => {
    const changes: string[] = [];
    Object.assign(window, { changes });
    document.addEventListener('korva:locale-changed', (event) => changes.push(event.detail.locale));
  });
  await openOwnPage(page, body, scripts);
}

const changes = (page: Page) => page.evaluate(() => (window as unknown as { changes: string[] }).changes);
const stored = (page: Page) => page.evaluate(() => localStorage.getItem('korv_ui_locale_v1'));

test('a page takes its texts from the dictionary and keeps the author’s where there is none', async ({
  page,
}) => {
  // The button and the `<b>` inside it both have a key. A text written into the button would wipe
  // out its child, so the check on `#icon` expects the child's word alone.
  await open(
    page,
    `<h1 data-i18n="language.zh-CN-subtitle">简体中文</h1>
     <button id="icon" data-i18n="common.close"><b data-i18n="common.confirm">确定</b></button>
     <input data-i18n-placeholder="common.cancel" data-i18n-value="common.confirm" value="确定">
     <img data-i18n-alt="common.close" data-i18n-title="no.such.key" title="原文" alt="关闭">
     <p data-i18n="no.such.key">原文</p>`,
  );
  // Before a language is set, `t` gives back the key itself and there is no locale yet.
  expect(
    await page.evaluate(() => [window.KorvaI18n!.t('common.close'), window.KorvaI18n!.getLocale()]),
  ).toEqual(['common.close', undefined]);
  await page.evaluate(() => window.KorvaI18n!.setLocale('fr'));
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr');
  await expect(page.locator('h1')).toHaveText('Chinois simplifié');
  await expect(page.locator('#icon')).toHaveText('Confirmer');
  await expect(page.locator('input')).toHaveAttribute('placeholder', 'Annuler');
  await expect(page.locator('input')).toHaveValue('Confirmer');
  await expect(page.locator('img')).toHaveAttribute('alt', 'Fermer');
  await expect(page.locator('img')).toHaveAttribute('title', '原文');
  await expect(page.locator('p')).toHaveText('原文');
  // A placeholder without a value of its name stays in the text, so `other: 3` leaves `{{count}}`
  // standing. French puts a no-break space before the colon.
  expect(
    await page.evaluate(() => [
      window.KorvaI18n!.t('common.unreadMessages', { count: 3 }),
      window.KorvaI18n!.t('common.unreadMessages', { other: 3 }),
    ]),
  ).toEqual(['Messages non lus\u00a0: 3', 'Messages non lus\u00a0: {{count}}']);
});

test('of a burst of choices only the last one shows and is announced', async ({ page }) => {
  // The delay makes the French dictionary arrive after the later choices, so a late answer could
  // overwrite the English text if it were still applied.
  await page.route('**/locales/fr.json*', async (route) => {
    await new Promise((done) => setTimeout(done, 300));
    await route.continue();
  });
  await open(page, '<p data-i18n="common.close">关闭</p>');
  // All four calls start in one go, none waiting for the one before. Each promise gives the
  // language that won, not the one that its call asked for.
  const outcome = await page.evaluate(() =>
    Promise.all(['fr', 'zh-CN', 'fr', 'en'].map((code) => window.KorvaI18n!.setLocale(code))),
  );
  expect(outcome).toEqual(['en', 'en', 'en', 'en']);
  await expect(page.locator('p')).toHaveText('Close');
  expect(await changes(page)).toEqual(['en']);
  expect(await stored(page)).toBe('en');
});

test('a broken dictionary gives way to the fall-back, and without any the page stays as written', async ({
  page,
}) => {
  // The route reads this variable at every request, so a new pattern takes effect without a new
  // route.
  let broken = /fr\.json/;
  let asked = 0;
  await page.route('**/locales/*.json*', (route) => {
    if (!broken.test(route.request().url())) return route.continue();
    asked++;
    // Cut-off JSON with status 200: the request succeeds and only the parsing fails.
    return route.fulfill({ body: '{"common": ' });
  });
  await open(page, '<p data-i18n="common.close">Close</p>');
  const choose = () => page.evaluate(() => window.KorvaI18n!.setLocale('fr').catch((e: Error) => e.message));
  expect(await choose()).toBe('zh-CN');
  expect(await choose()).toBe('zh-CN');
  // Only requests that match `broken` are counted, and zh-CN.json goes through to the server, so
  // all four are for fr.json.
  expect(asked).toBe(4);
  await expect(page.locator('p')).toHaveText('关闭');
  // The reader's choice is kept although the fall-back is what shows.
  expect(await stored(page)).toBe('fr');

  // Now the fall-back fails as well. The error names zh-CN, the last one tried, and nothing is
  // announced.
  broken = /(fr|zh-CN)\.json/;
  await page.reload();
  expect(await choose()).toBe('Cannot load dictionary zh-CN');
  await expect(page.locator('p')).toHaveText('Close');
  expect(await changes(page)).toEqual([]);
});

test('a page that brings its texts speaks the reader’s language without a dictionary', async ({ page }) => {
  await returning(page, 'fr');
  await page.route('**/locales/fr.json*', (route) => route.fulfill({ status: 500 }));
  for (const address of ['/learn/exams.html', '/learn/exam-prep.html']) {
    await page.goto(address);
    // `getLocale` gives undefined until a language is set, so this waits for the runtime both to
    // exist and to have chosen.
    await page.waitForFunction(() => window.KorvaI18n?.getLocale());
    await expect(page.locator('html')).toHaveAttribute('lang', 'fr');
    await expect(page.locator('h1').first()).not.toHaveText(/\p{Script=Han}/u);
    expect(await stored(page)).toBe('fr');
  }
});

test('the first language is the stored one, else the browser’s, and lasts', async ({ page }) => {
  await open(page, '<p data-i18n="common.close">关闭</p>');
  const start = () => page.evaluate(() => window.KorvaI18n!.init());
  expect(await start()).toBe('en');
  // Polled because the language may be stored a little after `init` has answered.
  await expect.poll(() => stored(page)).toBe('en');

  // Leaves the choice under another key only. After the next start it must be found under the key
  // that `stored` reads.
  await page.evaluate(() => {
    localStorage.clear();
    localStorage.setItem('korva_i18n_locale', 'fr');
  });
  await page.reload();
  expect(await start()).toBe('fr');
  expect(await stored(page)).toBe('fr');

  // A language that we don't have, and one picked before the page has started.
  await page.evaluate(() => localStorage.setItem('korv_ui_locale_v1', 'de'));
  await page.reload();
  expect(await start()).toBe('fr');
  // The unknown `de` is passed over but not overwritten: starting up is no choice by the reader.
  expect(await stored(page)).toBe('de');
  await page.reload();
  // `init` alone gave `fr` just before. Called right after `setLocale`, it must not undo that
  // choice, so both give `en`.
  expect(
    await page.evaluate(() => Promise.all([window.KorvaI18n!.setLocale('en'), window.KorvaI18n!.init()])),
  ).toEqual(['en', 'en']);
  expect(await stored(page)).toBe('en');
});

test('the floating menu changes the language with and without the runtime', async ({ page }) => {
  const label = page.locator('#knLangLabel');
  const choose = async (name: string) => {
    await page.getByRole('button', { name: /Change language/ }).click();
    await page.getByRole('menuitemradio', { name }).click();
    await expect(page.getByRole('menu')).toBeHidden();
    await expect(label).toHaveText(name);
  };
  // The script is included twice on purpose. Playwright's locators refuse to act on two matches,
  // so a second menu would fail the test.
  await open(page, '', ['/js/lang-switch.js', '/js/lang-switch.js']);
  await expect(label).toHaveText('English');
  await choose('Français');
  expect(await changes(page)).toEqual(['fr']);
  expect(await stored(page)).toBe('fr');
  await page.getByRole('button', { name: /Change language/ }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('menu')).toBeHidden();

  // Drops the route of the first `open`, so that the address is answered with the new body alone.
  await page.unroute('**/own-page.html');
  await open(page, '<p data-i18n="common.close">Close</p>', ['/js/i18n.js', '/js/lang-switch.js']);
  await choose('中文');
  await expect(page.locator('p')).toHaveText('关闭');
  // Two entries mean two events for one choice. Calling `open` twice doesn't double them, since
  // each recorder fills its own array and `window` holds the newest.
  expect(await changes(page)).toEqual(['zh-CN', 'zh-CN']);
  // The menu is closed again, and a search by role skips hidden items unless told otherwise.
  await expect(page.getByRole('menuitemradio', { name: '中文', includeHidden: true })).toHaveAttribute(
    'aria-checked',
    'true',
  );
});

test('a new visitor is offered a language once a visit', async ({ page }) => {
  // The clock must stop before the page loads, so that the card's delay runs on it and 1300 ms are
  // enough on any machine.
  await stopClock(page);
  await open(page, '<p data-i18n="common.close">Close</p>', ['/js/i18n.js', '/js/locale-tour.js']);
  const card = page.getByRole('dialog', { name: 'Choose your language' });
  await page.clock.runFor(1300);
  await card.getByRole('button', { name: 'Maybe later' }).click();
  await expect(card).toBeHidden();
  await page.reload();
  // The reload keeps sessionStorage, and 5000 ms is far beyond the 1300 ms that brought the card
  // before.
  await page.clock.runFor(5000);
  await expect(card).toBeHidden();

  // Stands for a new visit: sessionStorage lasts as long as the tab, so here it has to be emptied
  // by hand.
  await page.evaluate(() => sessionStorage.clear());
  await page.reload();
  await page.clock.runFor(1300);
  await card.getByRole('button', { name: 'Français' }).click();
  await expect(page.locator('p')).toHaveText('Fermer');
  await expect.poll(() => stored(page)).toBe('fr');
  await page.reload();
  await page.clock.runFor(5000);
  await expect(card).toBeHidden();
});
