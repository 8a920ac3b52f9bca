import type { Page } from '@playwright/test';
import type {} from '../src/games/prep/contract';
import type {} from '../src/games/save/contract';
import { fakeVoices, refuseMicrophone, spoken } from './kit/fakes';
import { openOwnPage } from './kit/own-page';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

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

  await page.getByLabel(/ni hao/).fill('n1');
  await page.keyboard.press('Enter');
  await expect(check('typeT')).toHaveAttribute('data-state', 'untested');
  const pad = (await page.locator('canvas').boundingBox())!;
  await page.mouse.move(pad.x + 20, pad.y + 40);
  await page.mouse.down();
  await page.mouse.move(pad.x + 80, pad.y + 40, { steps: 4 });
  await page.mouse.up();
  await expect(check('writeT')).toContainText('Écriture OK');

  await page.evaluate(() => {
    localStorage.setItem('korv_ui_locale_v1', 'en');
    document.documentElement.lang = 'en';
  });
  await expect(check('mic')).toContainText('No microphone found');
  await page.getByRole('button', { name: 'HSK 7–9' }).click();
  await page.getByRole('button', { name: 'Start' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await choice(page)).toMatchObject({
    level: '7-9',
    skills: { listen: true, write: true, oral: false },
    mic: 'fail',
    sound: 'ok',
    write: 'ok',
  });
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
  await page.route('**/asr', (route) => route.abort());
  await record.click();
  await expect(check).toContainText('I said it');
  await expect(check.getByRole('button', { name: 'Play back' })).toBeVisible();
  await page.getByRole('button', { name: 'Start' }).click();
  expect(await choice(page)).toMatchObject({ mic: 'noasr', skills: { oral: true } });
});
