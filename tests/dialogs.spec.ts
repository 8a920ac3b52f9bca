/*
 * Tries the shared dialogs, toasts and back-to-top button on a small page of the test's own. The
 * page's click handler opens the dialogs and collects their answers in an array on window, which
 * later evaluate calls read back. The toast is timed with a stopped clock, which has to run again
 * before scrolling is tested.
 */
import type {} from '@/frame/dialogs';
import { stopClock } from './kit/clock';
import { openOwnPage } from './kit/own-page';
import { expect, test } from './kit/test';

// The large margin makes the page long enough to scroll past 300 pixels in the last test.
test.beforeEach(({ page }) =>
  openOwnPage(page, '<button id="opener" style="margin-bottom: 3000px">?</button>', [
    '/js/i18n.js',
    '/js/components.js',
  ]),
);

test('a dialog answers once, gives the focus back and keeps its texts apart', async ({ page }) => {
  await page.evaluate(() => {
    const answers: string[] = [];
    Object.assign(window, { answers });
    document.getElementById('opener')!.onclick = () => {
      // This dialog is replaced at once by the next, and its callback must not be called: "old"
      // never appears in the expected answers.
      window.openModal!('Ancien', '', () => answers.push('old'));
      window.openModal!(
        '<i>Niveau</i>',
        '<b>HSK 1</b>',
        () => answers.push('confirm'),
        () => answers.push('cancel'),
        {
          confirmText: '知道了',
        },
      );
    };
  });
  const answers = () => page.evaluate(() => (window as unknown as { answers: string[] }).answers);
  // The accessible name contains the tags as typed, so the title is shown as text, while the
  // body's b becomes a real element.
  const dialog = page.getByRole('dialog', { name: '<i>Niveau</i>' });
  const confirm = page.getByRole('button', { name: '知道了' });

  await page.locator('#opener').click();
  await expect(dialog.locator('b')).toHaveText('HSK 1');
  await expect(page.locator('.modal-cancel')).toHaveText('取消');
  // The open dialog follows the new language, but the confirm text given by the caller stays; the
  // locator for it is used again below.
  await page.evaluate(() => window.KorvaI18n!.setLocale('fr'));
  await expect(page.locator('.modal-cancel')).toHaveText('Annuler');
  await expect(page.locator('.modal-close-btn')).toHaveAccessibleName('Fermer');

  // The keyboard stays inside, and Enter answers.
  await expect(confirm).toBeFocused();
  // Confirm is the last stop, so Tab wraps round to the cross, and Shift+Tab leads back.
  await page.keyboard.press('Tab');
  await expect(page.locator('.modal-close-btn')).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(dialog).toBeHidden();
  await expect(page.locator('#opener')).toBeFocused();
  expect(await answers()).toEqual(['confirm']);

  // Beside the box and on the cross nobody is called.
  await page.locator('#opener').click();
  // A point outside the box. The list checked after the cancel click shows that this one added
  // nothing.
  await page.mouse.click(5, 300);
  await expect(dialog).toBeHidden();
  await page.locator('#opener').click();
  await page.locator('.modal-cancel').click();
  expect(await answers()).toEqual(['confirm', 'cancel']);

  await page.evaluate(() => window.openModal!('Une', '', undefined, undefined, { showCancel: false }));
  await expect(page.locator('.modal-cancel')).toBeHidden();
  // The previous dialog hid its cancel button; that choice must not carry over to the next one.
  await page.evaluate(() => window.confirmDialog!('Deux', ''));
  await expect(page.locator('.modal-cancel')).toBeVisible();
  await expect(page.locator('.modal-confirm')).toHaveText('Confirmer');
});

test('a toast leaves by itself, and the way back to the top shows once there is one', async ({ page }) => {
  await stopClock(page);
  const toast = page.locator('#global-toast');
  await page.evaluate(() => window.showToast!('<b>1</b>'));
  await expect(toast).toHaveText('<b>1</b>');
  await page.clock.runFor(1000);
  await page.evaluate(() => window.showToast!('2'));
  // The second toast is 1.1 seconds old here and the first would be 2.1. Had the first one's timer
  // gone on running, it could have hidden the second too early. At 1.2 seconds the second must be
  // gone.
  await page.clock.runFor(1100);
  await expect(toast).toHaveText('2');
  await expect(toast).toHaveClass('toast-show');
  await page.clock.runFor(100);
  await expect(toast).not.toHaveClass('toast-show');

  // The browser tells of scrolling in its own time.
  await page.clock.resume();
  const top = page.locator('.back-to-top');
  await page.evaluate(() => window.initBackToTop!());
  await expect(top).toHaveCount(1);
  // The limit lies between these two: 300 pixels isn't far enough, 301 is.
  for (const [offset, shown] of [
    [300, false],
    [301, true],
  ] as const) {
    await page.evaluate((y) => scrollTo({ top: y, behavior: 'instant' }), offset);
    // A string has to match the whole class attribute, so a bare "back-to-top" proves that
    // "visible" is absent.
    await expect(top).toHaveClass(shown ? /visible/ : 'back-to-top');
  }
});
