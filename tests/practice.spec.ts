import type { Page } from '@playwright/test';
import { fakeVoices } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

test.beforeEach(async ({ page }) => {
  await fakeVoices(page);
  await returning(page, 'fr');
});

/** The word on screen, and its meaning. */
const words: Record<string, string> = { 茶: 'thé', 咖啡: 'café', 苹果: 'pomme' };
const asked = (page: Page) => page.locator('.pr-word').innerText();

test('a word that was missed in a lesson’s flash stands in the error book and is due in the vocabulary centre', async ({
  page,
}) => {
  await page.clock.install();
  const query = new URLSearchParams({ level: '1', words: Object.keys(words).join(), from: 'lecon-5' });
  await page.goto(`/learn/flash-practice.html?${query}`);

  const missed = await asked(page);
  await page.locator('.option').filter({ hasNotText: words[missed] }).first().click();
  await expect(page.getByRole('heading', { name: 'Pas tout à fait' })).toBeVisible();
  await expect(page.locator('.verdict')).toContainText(words[missed]!);
  await page.getByRole('button', { name: 'Question suivante' }).click();

  // Left in the middle, it goes on with the same word; then the time runs out.
  const second = await asked(page);
  await page.reload();
  expect(await asked(page)).toBe(second);
  await page.clock.runFor(6000);
  await expect(page.getByRole('heading', { name: 'Temps écoulé' })).toBeVisible();
  await page.getByRole('button', { name: 'Question suivante' }).click();
  await page.getByText(words[await asked(page)]!, { exact: true }).click();
  await page.clock.runFor(1000);
  await expect(page.getByText('Bonnes réponses : 1 sur 3')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Retour à la leçon' })).toHaveAttribute(
    'href',
    'lecon.html?id=lecon-5',
  );

  await page.goto('/learn/error-book.html');
  await expect(page.getByText(missed).first()).toBeVisible();
  await page.goto('/learn/vocab-center.html?level=hsk1');
  await expect(page.getByText(/^(Que signifie|Quel mot)/)).toBeVisible();
  const [word, meaning] = [missed, words[missed]!];
  await expect(page.locator('.pr-word, .pr-meaning')).toHaveText(new RegExp(`^(${word}|${meaning})$`));
});
