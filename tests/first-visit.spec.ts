/*
 * Checks what a newcomer meets: the wizard for language and level with its picture tour, the
 * bubble tour over the home page and the older-looking profile form kept in localStorage. The
 * wizard is driven once by touch and once by keyboard, on the real home page. The other two run on
 * small pages built for the test, which load just the scripts they need. Throughout, the tests
 * compare what is on screen with what is stored, and start or reload again to see that finished
 * steps do not return.
 */
import type { Page } from '@playwright/test';
import type {} from '@/home/first-visit/bubble-tour';
import type {} from '@/home/first-visit/screen';
import { openOwnPage } from './kit/own-page';
import { expect, test } from './kit/test';

const wizard = (page: Page) => page.locator('.korv-fv');
/**
 * Reads both choices in a fixed order, language and then level. A key that was never written gives
 * null.
 */
const kept = (page: Page) =>
  page.evaluate(() => ['korv_ui_locale_v1', 'trainLevel'].map((key) => localStorage.getItem(key)));

test.describe('by touch', () => {
  // tap() needs a context with touch support, so these options are set for the group and not for
  // the tests below.
  test.use({ hasTouch: true, viewport: { width: 360, height: 640 } });

  test('a new learner chooses French and level 2 and starts', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: /Français/ }).tap();
    await expect(page.getByRole('dialog', { name: 'Choisissez votre langue' })).toBeVisible();
    await page.getByRole('button', { name: 'Continuer' }).tap();
    await page.getByRole('button', { name: /^HSK 2/ }).tap();
    await page.getByRole('button', { name: 'Continuer' }).tap();
    // Both choices are already stored here, before the tour begins. A learner who leaves halfway
    // keeps them.
    expect(await kept(page)).toEqual(['fr', '2']);

    // Builds a swipe from two events, a start at 200 and an end at 200 plus the distance. At the
    // end no finger is left on the screen, so the last point travels in changedTouches. A negative
    // distance moves to the left and asks for the next picture.
    const swipe = (way: number) =>
      page.locator('.korv-fv__tour').evaluate((tour, dx) => {
        const touch = (clientX: number) => new Touch({ identifier: 1, target: tour, clientX });
        tour.dispatchEvent(new TouchEvent('touchstart', { bubbles: true, touches: [touch(200)] }));
        tour.dispatchEvent(new TouchEvent('touchend', { bubbles: true, changedTouches: [touch(200 + dx)] }));
      }, way);
    const picture = page.locator('.korv-fv__shot img');
    // 39 pixels are one too few to turn the page. Had this swipe counted, the first one of 40
    // below would show the exams instead of the hub.
    await swipe(-39);
    await expect(picture).toHaveAttribute('src', /training/);
    for (const name of [/hub/, /exams/, /assistant/, /index_en/]) {
      await swipe(-40);
      await expect(picture).toHaveAttribute('src', name);
      // The src changes at once, the image arrives later. Polling its natural width confirms that
      // each picture has really loaded.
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
    // After the reload the language must come from storage, and neither the wizard nor the other
    // tour may open again.
    await page.reload();
    await expect(page.locator('#learnLangLabel')).toHaveText('Français');
    await expect(wizard(page)).toHaveCount(0);
    await expect(page.locator('#korv-locale-tour')).toHaveCount(0);
    expect(await kept(page)).toEqual(['fr', '2']);
  });
});

test('the keyboard stays inside, walks the tour and leaves', async ({ page }) => {
  await page.goto('/');
  // Eight steps forward and four back. After each one the focus must still be within the overlay,
  // including where it wraps around at an end.
  for (let i = 0; i < 12; i++) {
    await page.keyboard.press(i < 8 ? 'Tab' : 'Shift+Tab');
    expect(await wizard(page).evaluate((overlay) => overlay.contains(document.activeElement))).toBe(true);
  }
  const step = page.locator('[data-active]');
  // The arrow keys turn the pages of the tour but may not skip the choice of language.
  await page.keyboard.press('ArrowRight');
  await expect(step).toHaveAttribute('data-step', 'lang');
  await page.getByRole('button', { name: 'Continue' }).press('Enter');
  await page.getByRole('button', { name: /^HSK 3/ }).press('Enter');
  await page.getByRole('button', { name: 'Continue' }).press('Enter');
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('heading', { name: 'Games that train the language' })).toBeVisible();
  // The first press returns to the first picture of the tour, the second leaves the tour for the
  // level step.
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('ArrowLeft');
  await expect(step).toHaveAttribute('data-step', 'level');

  // The handle points to the array inside the page, so events that come after this call can still
  // be read from it. A plain evaluate would return a copy, empty at this moment.
  const end = await page.evaluateHandle(() => {
    const ended: unknown[] = [];
    document.addEventListener('korv:onboarding-done', (event) => ended.push(event.detail));
    return ended;
  });
  await page.keyboard.press('Escape');
  // One event and no more, with the level written as hsk3. Storage keeps the same choice as a bare
  // 3.
  expect(await end.jsonValue()).toEqual([{ lang: 'en', level: 'hsk3' }]);
  await expect(wizard(page)).toHaveCount(0);
  expect(await kept(page)).toEqual(['en', '3']);
});

test('the bubble tour points at each control once', async ({ page }) => {
  const targets = `<button id="homeLangBtn" style="margin-left: 300px">🌐</button><a class="login-btn" href="#">→</a>
    <div class="main-grid" style="position: absolute; bottom: 0"><a class="main-card" href="#">学</a></div>`;
  await openOwnPage(page, targets, ['/js/i18n.js', '/js/onboarding-tour.js']);
  const bubble = page.locator('.ko-tour');
  // The tour is started before the language is set. Its first bubble must nevertheless end up in
  // French.
  await page.evaluate(() => {
    window.KorvaOnboarding!.start();
    return window.KorvaI18n!.init({ locale: 'fr' });
  });
  await expect(bubble).toContainText('Changer de langue');
  await expect(page.locator('#homeLangBtn')).toHaveClass('ko-target-highlight');
  await bubble.getByRole('button', { name: 'Suivant' }).click();
  await bubble.getByRole('button', { name: 'Suivant' }).click();
  const [card, below] = [await bubble.boundingBox(), await page.locator('.main-card').boundingBox()];
  // The card sits at the bottom edge, with no room beneath it. The bubble's lower edge, y plus
  // height, has to lie above the card's upper edge so that it does not cover its target.
  expect(card!.y + card!.height).toBeLessThan(below!.y);
  await bubble.getByRole('button', { name: 'Commencer' }).click();
  await expect(page.locator('.ko-tour, .ko-backdrop, .ko-target-highlight')).toHaveCount(0);

  const start = () => page.evaluate(() => window.KorvaOnboarding!.start());
  // A second start does nothing, because the tour was finished. reset() below makes it possible
  // again.
  await start();
  await expect(bubble).toHaveCount(0);
  await page.evaluate(() => {
    window.KorvaOnboarding!.reset();
    document.querySelector('.login-btn')!.remove();
  });
  await start();
  // The next step would point at the login link, which was removed. The tour ends there, although
  // the card of the third step is still on the page, and it counts as seen.
  await bubble.getByRole('button', { name: 'Suivant' }).click();
  await expect(bubble).toHaveCount(0);
  expect(await page.evaluate(() => localStorage.getItem('korv_onboard_seen_v1'))).toBe('1');
});

test('the local profile keeps what it does not know', async ({ page }) => {
  // This script runs before each load, the reload at the end included. The profile is written only
  // if there is none, otherwise the reload would wipe out what the form has saved.
  await page.addInitScript(() => {
    localStorage.getItem('korvanest_user_profile') ??
      localStorage.setItem('korvanest_user_profile', '{"country":"fr","level":"zero"}');
  });
  await openOwnPage(page, '<div id="kn-level-badge-container"></div>', ['/js/user-profile.js']);
  const record = () => page.evaluate(() => JSON.parse(localStorage.getItem('korvanest_user_profile')!));
  const wizard = page.locator('#kn-onboarding');
  const next = page.getByRole('button', { name: '下一步' });
  // A dispatched click skips Playwright's wait for a visible and enabled button. The question
  // about the level has to be on screen afterwards.
  await next.dispatchEvent('click');
  await expect(wizard).toContainText('你的中文水平？');
  await page.getByRole('button', { name: 'HSK 2' }).click();
  await next.click();
  await page.getByRole('button', { name: '法语' }).click();
  await next.click();
  await page.getByRole('button', { name: '上一步' }).click();
  await expect(page.getByRole('button', { name: '法语' })).toHaveClass(/selected/);
  await next.click();
  await page.getByRole('button', { name: '学中文' }).click();
  await page.getByRole('button', { name: '开始使用' }).click();
  await expect(wizard).toHaveCount(0);
  const kept = { country: 'fr', level: 'hsk2', nativeLang: 'fr', interest: 'learn', onboarded: true };
  // The country was in the record before and is not asked for in the form. It must survive next to
  // the new answers, while the level changes from zero to hsk2.
  expect(await record()).toEqual(kept);

  // The first listener throws on purpose, and the second must be called all the same. The promise
  // resolves with what that one receives, so a listener that is never reached would leave the test
  // waiting until it times out.
  const heard = await page.evaluate(`new Promise((done) => {
    UserProfile.onChange(() => { throw new Error('no'); });
    UserProfile.onChange(done);
    UserProfile.renderLevelBadge('kn-level-badge-container');
    document.getElementById('kn-level-badge').click();
    document.querySelector('[data-id=hsk3]').click();
  })`);
  expect(heard).toEqual({ ...kept, level: 'hsk3' });
  await expect(page.locator('#kn-level-badge')).toHaveText('📊 HSK 3');
  await page.reload();
  expect(await page.evaluate('UserProfile.showOnboarding()')).toBe(false);
});
