import type { Page } from '@playwright/test';
import type {} from '@/home/first-visit/wizard';
import { expect, test } from './kit/test';

const wizard = (page: Page) => page.locator('.korv-fv');
const kept = (page: Page) =>
  page.evaluate(() => ['korv_ui_locale_v1', 'trainLevel'].map((key) => localStorage.getItem(key)));

test.describe('by touch', () => {
  test.use({ hasTouch: true, viewport: { width: 360, height: 640 } });

  test('a new learner chooses French and level 2 and starts', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: /Français/ }).tap();
    await expect(page.getByRole('dialog', { name: 'Choisissez votre langue' })).toBeVisible();
    await page.getByRole('button', { name: 'Continuer' }).tap();
    await page.getByRole('button', { name: /^HSK 2/ }).tap();
    await page.getByRole('button', { name: 'Continuer' }).tap();
    expect(await kept(page)).toEqual(['fr', '2']);

    const swipe = (way: number) =>
      page.locator('.korv-fv__tour').evaluate((tour, dx) => {
        const touch = (clientX: number) => new Touch({ identifier: 1, target: tour, clientX });
        tour.dispatchEvent(new TouchEvent('touchstart', { bubbles: true, touches: [touch(200)] }));
        tour.dispatchEvent(new TouchEvent('touchend', { bubbles: true, changedTouches: [touch(200 + dx)] }));
      }, way);
    const picture = page.locator('.korv-fv__shot img');
    await swipe(-39);
    await expect(picture).toHaveAttribute('src', /training/);
    for (const name of [/hub/, /exams/, /assistant/, /index_en/]) {
      await swipe(-40);
      await expect(picture).toHaveAttribute('src', name);
      await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(1280);
    }
    await swipe(-40);
    await expect(wizard(page)).toContainText('Niveau : HSK 2');
    await page.getByRole('button', { name: 'Commencer' }).tap();
    await expect(page.getByRole('link', { name: 'Créer un compte' })).toBeFocused();
    await page.getByRole('button', { name: 'Continuer sans compte' }).tap();

    await expect(wizard(page)).toHaveCount(0);
    await expect(page.locator('html')).toHaveAttribute('lang', 'fr');
    await expect(page.locator('#learnLangLabel')).toHaveText('Français');
    await page.reload();
    await expect(page.locator('#learnLangLabel')).toHaveText('Français');
    await expect(wizard(page)).toHaveCount(0);
    await expect(page.locator('#korv-locale-tour')).toHaveCount(0);
    expect(await kept(page)).toEqual(['fr', '2']);
  });
});

test('the keyboard stays inside, walks the tour and leaves', async ({ page }) => {
  await page.goto('/');
  for (let i = 0; i < 12; i++) {
    await page.keyboard.press(i < 8 ? 'Tab' : 'Shift+Tab');
    expect(await wizard(page).evaluate((overlay) => overlay.contains(document.activeElement))).toBe(true);
  }
  const step = page.locator('[data-active]');
  await page.keyboard.press('ArrowRight');
  await expect(step).toHaveAttribute('data-step', 'lang');
  await page.getByRole('button', { name: 'Continue' }).press('Enter');
  await page.getByRole('button', { name: /^HSK 3/ }).press('Enter');
  await page.getByRole('button', { name: 'Continue' }).press('Enter');
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('heading', { name: 'Games that train the language' })).toBeVisible();
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('ArrowLeft');
  await expect(step).toHaveAttribute('data-step', 'level');

  const end = page.evaluate(
    () => new Promise((done) => document.addEventListener('korv:onboarding-done', (e) => done(e.detail))),
  );
  await page.keyboard.press('Escape');
  expect(await end).toEqual({ lang: 'en', level: 'hsk3' });
  await expect(wizard(page)).toHaveCount(0);
  expect(await kept(page)).toEqual(['en', '3']);
});
