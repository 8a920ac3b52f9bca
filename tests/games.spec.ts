/*
 * Follows a game from the equipment check before it to the results kept after it. The first tests
 * mount the preparation window on a bare page and read the learner's choice back; the later ones
 * hand results to the saving script in the page, then look at the cloud tables or the games hub.
 * Order matters in the saving tests: who is signed in, and what localStorage still holds at each
 * step, decides where a result can come from.
 */
import type { Page } from '@playwright/test';
import type { TableName } from '../src/cloud/sdk';
import type {} from '../src/games/prep/contract';
import type {} from '../src/games/save/contract';
import { type Account, createAccount } from './kit/account';
import { fakeVoices, refuseMicrophone, spoken } from './kit/fakes';
import { openOwnPage } from './kit/own-page';
import { expect, test } from './kit/test';
import { returning, signIn } from './kit/visitor';

/** A page with the window before a game, as word rain opens it. */
async function openWindow(page: Page) {
  await openOwnPage(page, '<header class="topbar">…</header>', [
    '/js/config/endpoints.js',
    '/js/game-prep.js',
  ]);
  await page.evaluate(() =>
    window.KorvaGamePrep!.mount({
      game: 'pluie-de-mots',
      skills: ['listen', 'write', 'oral'],
      tests: ['sound', 'mic', 'write', 'type'],
    }),
  );
}
/**
 * What the window settled on last, read after it has closed: level, skills and the state of each
 * check.
 */
const choice = (page: Page) => page.evaluate(() => window.KorvaGamePrep!.last());

test('the window before a game checks the equipment and goes on without a microphone', async ({ page }) => {
  await returning(page, 'fr');
  await fakeVoices(page);
  await refuseMicrophone(page);
  await openWindow(page);
  const check = (name: string) => page.locator(`[data-check="${name}"]`);

  await check('sound').getByRole('button').click();
  await check('sound').getByRole('button', { name: 'Oui' }).click();
  await expect.poll(() => spoken(page)).toMatchObject([{ text: '你好', lang: 'zh-CN' }]);

  const speaking = page.getByRole('button', { name: 'Oral' });
  await check('mic').getByRole('button').click();
  await expect(check('mic')).toContainText('Micro refusé');
  await expect(speaking).toBeDisabled();
  await expect(speaking).toHaveAttribute('aria-pressed', 'false');

  // An answer that doesn't fit is no proof of a broken keyboard, so the check stays untested
  // instead of failing.
  await page.getByLabel(/ni hao/).fill('n1');
  await page.keyboard.press('Enter');
  await expect(check('typeT')).toHaveAttribute('data-state', 'untested');
  // The strokes are drawn with the real mouse, in viewport coordinates, so the canvas position has
  // to be read first. The line runs 60 pixels across in four moves.
  const pad = (await page.locator('canvas').boundingBox())!;
  await page.mouse.move(pad.x + 20, pad.y + 40);
  await page.mouse.down();
  await page.mouse.move(pad.x + 80, pad.y + 40, { steps: 4 });
  await page.mouse.up();
  await expect(check('writeT')).toContainText('Écriture OK');

  // This page has no language menu, so the test changes the stored choice and the lang attribute
  // by hand. The open window has to follow and put results already shown into the new language.
  await page.evaluate(() => {
    localStorage.setItem('korv_ui_locale_v1', 'en');
    document.documentElement.lang = 'en';
  });
  await expect(check('mic')).toContainText('No microphone found');
  await page.getByRole('button', { name: 'HSK 7–9' }).click();
  await page.getByRole('button', { name: 'Start' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // The refused microphone takes speaking out of the choice, while the other skills stay. The
  // typing check was left open and doesn't hold up the start.
  expect(await choice(page)).toMatchObject({
    level: '7-9',
    skills: { listen: true, write: true, oral: false },
    mic: 'fail',
    sound: 'ok',
    write: 'ok',
  });
  // The level has two forms: the choice carries the range "7-9", storage only its first number.
  expect(await page.evaluate(() => localStorage.getItem('trainLevel'))).toBe('7');
});

test('a recording is played back and transcribed; where nobody listens, speaking is left to the learner', async ({
  page,
}) => {
  await returning(page, 'en');
  await openWindow(page);
  const check = page.locator('[data-check="mic"]');
  const record = check.getByRole('button', { name: 'Record' });
  await record.click();
  await expect(check).toContainText('Transcription : 你好');
  // From here on the recording still works but its transcription doesn't. That gives "noasr", not
  // "fail": the learner can play the recording back and judge it, so speaking stays on.
  await page.route('**/asr', (route) => route.abort());
  await record.click();
  await expect(check).toContainText('I said it');
  await expect(check.getByRole('button', { name: 'Play back' })).toBeVisible();
  await page.getByRole('button', { name: 'Start' }).click();
  expect(await choice(page)).toMatchObject({ mic: 'noasr', skills: { oral: true } });
});

/** Hands a result over as games do, on the page of one. */
async function play(page: Page, hits: number, missed: string[] = []) {
  // The saving script has to be present, so a game's page is opened first. With play(page, 5,
  // ['茶']) it gets a score of 50, 5 hits, 1 miss and one error entry.
  await page.goto('/learn/cartes-paires.html');
  await page.evaluate(
    ({ hits, missed }) =>
      window.KorvaGameSave!.result({
        game: 'pluie-de-mots',
        variant: 'mots',
        level: '1',
        score: hits * 10,
        hits,
        misses: missed.length,
        duration_sec: 60,
        errors: missed.map((text) => ({ key: text, text, type: 'word' })),
      }),
    { hits, missed },
  );
}

async function signInHere(page: Page, { email, password }: Account) {
  await page.goto('/login.html');
  await signIn(page, email, password);
  // The profile page is the sign that the login is through. Navigating earlier could cut it off.
  await page.waitForURL('**/pages/profile.html');
}

test('what a guest plays reaches the account, adds up over two devices and changes nothing else', async ({
  page,
  browser,
}) => {
  const account = await createAccount(page);
  await page.goto('/learn/cartes-paires.html');
  // Puts a row straight into a table for this account. Where the conflict columns match an
  // existing row, upsert updates it instead of adding a second one.
  const write = (table: TableName, row: object, onConflict: string) =>
    page.evaluate(
      async ([table, row, onConflict]) => {
        const app = await window.KorvaCloud!.init();
        await app.rdb()!.from(table).upsert(row, { onConflict });
      },
      [table, { user_id: account.id, ...row }, onConflict] as const,
    );
  // These rows don't come from games. They are here so the end of the test can show that saving
  // results left them alone.
  await write('user_profile', { hsk_level: 5, preferences: { city: 'Lyon' } }, 'user_id');
  await write('error_book', { qid: 'exam-1', wrong_count: 3 }, 'user_id,qid');
  // Clearing storage makes the browser a guest's again before the first play, so that result
  // starts out without an account.
  await page.evaluate(() => localStorage.clear());

  await play(page, 5, ['茶']);
  await signInHere(page, account);
  // A second context shares no storage with the first and so stands for another device of the same
  // learner.
  const other = await (await browser.newContext()).newPage();
  await signInHere(other, account);
  await play(other, 3, ['茶', '水']);
  // The first device plays again after the second has saved. Writing its own totals over the row
  // would lose the 3 hits from the other device.
  await play(page, 4);

  const rowsOf = (table: 'learning_record' | 'error_book' | 'user_profile', columns: string) =>
    page.evaluate(
      async ([table, columns]) => {
        const app = await window.KorvaCloud!.init();
        return (await app.rdb()!.from(table).select(columns).order('created_at')).data;
      },
      [table, columns] as const,
    );
  // Three plays of 60 seconds end up in one row: 5 + 3 + 4 = 12 hits and 1 + 2 + 0 = 3 misses, so
  // progress is 12 of 15, or 80 percent. The best score is the 50 of the first play. Polling gives
  // the last save time to arrive.
  await expect
    .poll(() => rowsOf('learning_record', 'progress, duration_sec, payload'))
    .toMatchObject([
      { progress: 80, duration_sec: 180, payload: { plays: 3, hits: 12, misses: 3, best: 50 } },
    ]);
  // 茶 was missed on both devices and counts 2, 水 once. The row of the exam keeps its 3.
  expect(await rowsOf('error_book', 'qid, wrong_count')).toEqual([
    { qid: 'exam-1', wrong_count: 3 },
    { qid: 'game:pluie-de-mots:茶', wrong_count: 2 },
    { qid: 'game:pluie-de-mots:水', wrong_count: 1 },
  ]);
  expect(await rowsOf('user_profile', 'hsk_level, preferences')).toMatchObject([
    { hsk_level: 5, preferences: { city: 'Lyon' } },
  ]);
  await other.context().close();
});

test('the hub lists the games in the reader’s language and knows the path from another device', async ({
  page,
}) => {
  await returning(page, 'fr', { trainLevel: '7' });
  await createAccount(page);
  await page.goto('/learn/cartes-paires.html');
  // The station is saved and flushed before the local entries go. Deleted first, it would never
  // reach the account; kept, they would let the hub answer without asking the cloud.
  await page.evaluate(async () => {
    const payload = { stars: 2, best: 85 } as never;
    window.KorvaGameSave!.station({ ref_key: 'pluie:hsk1:1.1', progress: 85, duration_sec: 180, payload });
    await window.KorvaGameSave!.flush();
    for (const key of Object.keys(localStorage))
      if (/^korva_(game|pluie)/.test(key)) delete localStorage[key];
  });

  await page.goto('/learn/language-games.html');
  // The one finished station is 1.1, so the path counts 1 of 50 and offers 1.2 next.
  await expect(page.locator('#hbPath')).toHaveText('Parcours Pluie : 1 / 50 étapes');
  await expect(page.locator('#hbProg')).toHaveText('Prochaine étape : 1.2 · 1/50');
  const rain = page.getByRole('link', { name: 'Pluie de mots', exact: true });
  await expect(rain).toContainText('HSK 7–9');
  await expect(page.getByText('Le jeu du marché')).toBeVisible();

  await page.locator('[data-filter="write"]').click();
  await expect(page.locator('.hb-card:visible')).toHaveCount(2);
  await expect(page.getByRole('heading', { name: 'Écouter et comprendre' })).toBeHidden();

  // A change of language rewrites titles and progress but must keep the filter the learner had
  // set.
  await page.evaluate(() => window.KorvaI18n!.setLocale('zh-CN'));
  await expect(page).toHaveTitle(/语言游戏 · KorvaNest/);
  await expect(page.locator('#hbProg')).toHaveText('下一关：1.2 · 1/50');
  await expect(page.locator('[data-filter="write"]')).toHaveAttribute('aria-pressed', 'true');

  await page.getByRole('link', { name: '闪电转盘' }).focus();
  await page.keyboard.press('Enter');
  await page.waitForURL('**/learn/roue-eclair.html?level=7-9');
});

test('after a lesson, games begin with its words', async ({ page }) => {
  // The stored shape of a passed lesson: an entry under the lesson's key with its summary. The hub
  // reads it to add the lesson's words to the links of the games.
  const lesson = { _summary: { pct: 100, passed: true, stars: 3 } };
  await returning(page, 'fr', {
    trainLevel: '1',
    korva_lecon_progress_v1: JSON.stringify({ 'lecon-1': lesson }),
  });
  await page.goto('/learn/language-games.html');
  await page.getByRole('link', { name: 'Roue éclair' }).click();
  await page.waitForURL('**/learn/roue-eclair.html?level=1&words=**');
  await expect(page.locator('#stWords')).toHaveText('18');
});
