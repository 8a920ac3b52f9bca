import type { Page } from '@playwright/test';
import { expect, test } from './kit/test';

/** Takes a free time of the teacher who always has one, up to the button that books it. */
async function choose(page: Page, place: number): Promise<string> {
  const teacher = page.locator('[data-tid]').first();
  const slot = teacher.locator('[data-slot]').nth(place);
  await slot.click();
  return (await slot.getAttribute('data-slot'))!;
}

const thisYear = new Date().getFullYear();

test('a twelve-year-old books a lesson with a guardian’s agreement, and gives the time back', async ({
  page,
}) => {
  await page.goto('/learn/teachers.html');
  const slot = await choose(page, 5);
  const book = page.locator('#book');
  await book.click();
  await expect(page.getByRole('alert')).toHaveText('Enter your birth year.');
  await page.locator('#knBirthYear').fill(String(thisYear - 12));
  await book.click();
  await expect(page.getByRole('alert')).toContainText('guardian');
  await page.locator('#knRelation').selectOption('tuteur');
  await page.locator('#knGuardianCb').check();
  await book.click();

  const lesson = page.locator('[data-lesson]');
  await expect(lesson).toContainText('Your lesson is booked.');
  await expect(page.locator(`[data-slot="${slot}"]`)).toHaveCount(0);
  await lesson.getByRole('button', { name: 'Cancel this lesson' }).click();
  await lesson.getByRole('button', { name: 'Yes, cancel' }).click();
  await expect(lesson).toHaveCount(0);
  await expect(page.locator('[data-tid]').first().locator(`[data-slot="${slot}"]`)).toBeVisible();
});
