/*
 * Plays the falling-words game in a phone-sized window, as free play with a lesson's words and as
 * a path of steps that open one after another. The tests reach a result quickly by moving a
 * stopped clock and writing into the game's own state on `window.KorvaPluie`. They check that a
 * won step opens the next one, that the account carries this to another device, and that no saving
 * is claimed where storage fails.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/games/path/contract.ts';
import { createAccount } from './kit/account.ts';
import { runUntil, stopClock } from './kit/clock.ts';
import { fakeVoices } from './kit/fakes.ts';
import { expect, test } from './kit/test.ts';
import { returning, signIn } from './kit/visitor.ts';

test.use({ viewport: { width: 360, height: 740 } });

const address = '/learn/pluie-de-mots.html?asr=manual';
const start = (page: Page) => page.locator('#gamePrep .btn-wide').click();
/**
 * `hasText` finds the id anywhere in a step's text. An id contained in another step's text would
 * match both, and a click on two elements fails.
 */
const step = (page: Page, id: string) => page.locator('.pp-step').filter({ hasText: id });

/** Says golden words, then lets the rest of the time pass. */
async function readAloud(page: Page, words: number) {
  // Needs a page whose clock was stopped before, because `runFor` is what moves the time on.
  const said = page.locator('#saidBtn');
  for (let done = 0; done < words; done++) {
    await page.clock.runFor(1500);
    await said.click();
    // Each click has to count exactly once before the next word. Waiting for the score keeps the
    // loop from running ahead of the page.
    await expect(page.locator('#score')).toHaveText(String(done + 1));
  }
  // Skips the rest of the round instead of playing it: the game goes on from 179, and the next
  // 1500 ms take it past its end.
  await page.evaluate(() => Object.assign(window.KorvaPluie!.state, { elapsed: 179 }));
  await page.clock.runFor(1500);
}

test('a lesson lets its own words fall', async ({ page }) => {
  await fakeVoices(page);
  await returning(page, 'fr');
  await page.goto('/learn/lecon.html?id=lecon-3&step=exos');
  await page.getByRole('link', { name: 'Pluie de mots' }).click();
  await start(page);
  await page.locator('#ovStart').click();
  const lesson = new URL(page.url()).searchParams.get('words')!.split(',');
  const words = await page.evaluate(() => window.KorvaPluie!.data.words.map(({ hanzi }) => hanzi));
  expect(words.length).toBeGreaterThan(4);
  // The words in play must come from the lesson, but they needn't be all of its words: the address
  // may name more than the game uses.
  expect(lesson).toEqual(expect.arrayContaining(words));
  await expect(page.locator('#ppHud')).toBeHidden();

  // The path has all words, and free play gets the lesson's back.
  await page.locator('#stopBtn').click();
  await page.locator('#pathBtn').click();
  await step(page, '1.1').click();
  expect(await page.evaluate(() => window.KorvaPluie!.data.words.length)).toBe(30);
  await page.locator('#stopBtn').click();
  await expect(page.getByRole('dialog')).toContainText('Partie arrêtée avant la fin');
  await page.getByRole('button', { name: 'Carte des étapes' }).click();
  await page.getByRole('button', { name: 'Partie libre' }).click();
  await expect(page.locator('#durations .on')).toHaveText('1 min');
  await page.locator('#ovStart').click();
  // The path put its 30 words in place of the lesson's. Back in free play the first count must
  // return, or the lesson would be lost after one visit to the path.
  expect(await page.evaluate(() => window.KorvaPluie!.data.words.length)).toBe(words.length);
});

test('a step is lost, then won, and the next one is open on another device', async ({ page, browser }) => {
  await returning(page, 'fr');
  const account = await createAccount(page);
  await stopClock(page);
  await page.goto(address);
  const choices = page.locator('#gamePrep');
  for (const skill of ['Écoute', 'Écrit']) await choices.getByRole('button', { name: skill }).click();
  await start(page);
  // A step stays shut until the one before it is won.
  await expect(step(page, '1.2')).toBeDisabled();
  await step(page, '1.1').click();

  const golden = page.locator('#stage > .pl-item.gold:not(.pl-half)');
  await runUntil(page, () => golden.isVisible());
  // Who can't read it yet is told how.
  await expect(golden.locator('.pl-reading')).toHaveText(/^[\p{L} ’/]+$/u);
  // Nothing is said for a minute, so the missed words use up the lives.
  await page.clock.runFor(60_000);
  const result = page.getByRole('dialog');
  await expect(result).toContainText('Plus de vies');

  await result.getByRole('button', { name: 'Recommencer' }).click();
  await expect(page.locator('#ppHud')).toHaveText('1.1 · ❤️❤️❤️ · 🔥 0/10');
  // Seven words are enough here for the win and for three stars.
  await readAloud(page, 7);
  await expect(result).toContainText('1.1 · Sous-étape réussie !');
  await expect(result).toContainText('★★★');
  await expect(result).toContainText('Progression enregistrée.');
  await result.getByRole('button', { name: 'Suivant' }).click();
  await expect(page.locator('#ppHud')).toContainText('1.2');
  const unsent = () => page.evaluate(() => localStorage.getItem('korva_game_queue_v1'));
  // The result must have left the device before another one asks for it. The list of unsent steps
  // is empty then, and `runUntil` moves the clock so that timers in the page can fire.
  await runUntil(page, async () => (await unsent())!.includes('"st":[]'));

  // A new context has its own empty storage, so the progress seen there can only come through the
  // account.
  const other = await (await browser.newContext({ viewport: { width: 360, height: 740 } })).newPage();
  await returning(other, 'en');
  await other.goto('/login.html');
  await signIn(other, account.email, account.password);
  await other.waitForURL('**/pages/profile.html');
  await other.goto('/learn/language-games.html');
  await expect(other.locator('#hbPath')).toHaveText('Rain path: 1 / 50 steps');
  await other.goto(address);
  await start(other);
  await expect(step(other, '1.1')).toContainText('★★★');
  await expect(step(other, '1.2')).toBeEnabled();
  // One win opens one step: 1.1 is won, 1.2 is open, 1.3 stays shut.
  await expect(step(other, '1.3')).toBeDisabled();
  await other.context().close();
});

test('where the device keeps nothing, nobody is told that it does', async ({ page }) => {
  await returning(page, 'zh-CN');
  // Runs before the page's own scripts at each load, so the game never meets a working `setItem`
  // for its keys.
  await page.addInitScript(() => {
    const keep = Storage.prototype.setItem;
    // A `function` and not an arrow, because `this` must be the storage that was called. Keys with
    // other beginnings are still written through `keep`.
    Storage.prototype.setItem = function (key, value) {
      if (key.startsWith('korva_pluie')) throw new DOMException('full', 'QuotaExceededError');
      keep.call(this, key, value);
    };
  });
  await stopClock(page);
  await page.goto(address);
  await start(page);
  await step(page, '1.1').click();
  await expect(page.locator('#ppHud')).toContainText('1.1');
  await page.evaluate(() => {
    // Nine hits and one miss stand for a round well played, close enough to its end for the next
    // two seconds to finish it.
    Object.assign(window.KorvaPluie!.state, { elapsed: 179, hits: 9, misses: 1 });
  });
  await page.clock.runFor(2000);
  const result = page.getByRole('dialog');
  await expect(result).toContainText('1.1 · 过关！');
  await expect(result).not.toContainText('已保存');
  await result.getByRole('button', { name: '关卡地图' }).click();
  await expect(page.getByRole('heading', { name: 'HSK 1 闯关' })).toBeVisible();
  // The win still counts while the page is open, although the device refused to store it.
  await expect(step(page, '1.2')).toBeEnabled();
});
