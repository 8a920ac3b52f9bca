/*
 * Checks the calendar and the detail pages of events, competitions and scholarships with the date
 * held fixed, so that countdowns and closing dates don't depend on the day of the run. An
 * application is made through a confirm dialog and must survive a reload, a change of language and
 * the end of the event. The last test makes saving fail and expects the page to admit it.
 */
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test('the calendar counts the days, and what nobody has written about yet still helps', async ({ page }) => {
  // Set before the page loads, since the days are counted from it: 14 days after 15 August is the
  // 29th.
  await page.clock.setFixedTime('2026-08-15T12:00:00');
  await returning(page, 'fr');
  await page.goto('/discover/event-reminder.html');
  await expect(page.getByRole('link', { name: /Sciences, pour les élèves/ })).toContainText('14天');
  // The spaces around the address are deliberate; it must be accepted all the same.
  await page.getByRole('textbox', { name: 'Votre adresse e-mail' }).fill(' awa@example.com ');
  await page.getByRole('button', { name: 'Me le rappeler' }).click();
  await expect(page.locator('#global-toast')).toContainText('Aucun e-mail ne partira');

  await page.getByRole('link', { name: /Exposition des importations/ }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('中国国际进口博览会（上海）');
  await expect(page.getByRole('link', { name: /www.ciie.org/ })).toHaveAttribute('href', /article-detail/);
  await page.getByRole('button', { name: 'Voir tout l’agenda' }).click();
  await expect(page).toHaveURL(/event-reminder/);
});

test('an event stays applied for in every language; one that is over takes nobody', async ({ page }) => {
  await page.clock.setFixedTime('2026-08-15T12:00:00');
  await returning(page, 'en');
  const apply = page.locator('#btnApply');
  await page.goto('/discover/event-detail.html');
  await apply.click();
  await expect(page.getByRole('dialog')).toContainText('nobody will get in touch');
  await page.getByRole('button', { name: 'Confirm' }).click();
  // Moves past the event and reloads, so that "Applied" has to come from what was kept, and must
  // win over the text for a closed event.
  await page.clock.setFixedTime('2027-01-02T12:00:00');
  await page.reload();
  await expect(apply).toHaveText('✅ Applied');
  await page.evaluate(() => window.KorvaI18n!.setLocale('fr'));
  await expect(apply).toHaveText('✅ Inscrit');
  await expect(apply).toBeDisabled();
  await expect(page.locator('#applyNote')).toContainText('Les inscriptions de cette édition sont closes');

  // The date is still January 2027, and this competition must remain open on it.
  await page.goto('/discover/competition-detail.html');
  await expect(page.getByRole('button', { name: 'Préparer mon projet' })).toBeEnabled();
  // Nobody applied for these two, so the button says that the edition is over instead of
  // confirming an application.
  for (const title of ['中非文化交流展（春季）', '非洲留学生中国大学开放日']) {
    await page.goto(`/discover/event-detail.html?title=${encodeURIComponent(title)}`);
    await expect(page.locator('[data-field="status"]')).toHaveText('Terminé');
    await expect(apply).toHaveText('📭 本届已结束，敬请期待下届');
    await expect(apply).toBeDisabled();
  }
  await expect(page.locator('[data-field="contact"]')).toHaveText('Les universités chinoises elles-mêmes');
});

test('a full device says that it hasn’t noted an application', async ({ page }) => {
  await returning(page, 'en');
  await page.goto('/discover/scholarship-detail.html');
  await page.evaluate(() => {
    // Replaced only after the page has loaded, so its start isn't disturbed. The prototype is
    // shared by localStorage and sessionStorage, so writing fails in both.
    Storage.prototype.setItem = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
  });
  await page.locator('#btnApply').click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.locator('#global-toast')).toContainText('nothing was kept');
  // The button stays usable, because an application that wasn't saved must not look as if it had
  // been made.
  await expect(page.locator('#btnApply')).toBeEnabled();
});
