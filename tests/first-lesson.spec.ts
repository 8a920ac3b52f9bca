/*
 * Walks through the page of the first lesson: word sheets, tabs, the circular word map and the way
 * on to the lesson itself. The lesson's data file is altered or refused on its way to the browser,
 * which shows what the page does when a recording or the whole file cannot be had. Progress made
 * in the sheets is checked again after a new page load.
 */
import { fakeVoices, spoken } from './kit/fakes';
import { expect, test } from './kit/test';

const address = '/learn/premiere-lecon.html';

test('the words of the first lesson lead to each other, and what was seen stays seen', async ({ page }) => {
  await fakeVoices(page);
  // The only recording is broken: its text is spoken instead.
  await page.route('**/data/lecon/lecon-1.json', async (route) => {
    const lesson = await (await route.fetch()).json();
    lesson.words[0].audio = 'media/none.mp3';
    await route.fulfill({ json: lesson });
  });
  await page.route('**/media/none.mp3', (route) => route.abort());
  await page.goto(`${address}?fiche=${encodeURIComponent('你好')}`);
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText('Fiche · 1 / 18');
  // 你好 has two characters, and each gets its own drawing in the copybook.
  await expect(sheet.locator('.copybook svg')).toHaveCount(2);
  await expect(sheet.getByRole('button', { name: '← Précédent' })).toBeDisabled();
  await sheet.getByRole('button', { name: 'Écouter le mot' }).click();
  // The failed recording must lead to one utterance of the word's text, neither none nor two.
  await expect.poll(async () => (await spoken(page)).map(({ text }) => text)).toEqual(['你好']);
  await sheet.getByRole('button', { name: 'Suivant →' }).click();
  await expect(sheet).toContainText('Fiche · 2 / 18');
  // A word inside the sheet is itself a button and leads to its own sheet, here the third.
  await sheet.getByRole('button', { name: '叫 :' }).click();
  await expect(sheet).toContainText('Fiche · 3 / 18');
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();

  await page.goto(`${address}#vocab`);
  await expect(page.getByRole('tab', { name: 'Vocabulaire' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'Vocabulaire' }).press('ArrowLeft');
  // Sheets 1, 2 and 3 were opened before this navigation, so the count of three has to come from
  // what was stored.
  await expect(page.getByText('3 / 18 fiches vues')).toBeVisible();
  await expect(page.locator('.lc-tile.seen')).toHaveCount(3);
  const map = page.getByRole('group', { name: /^Carte circulaire du mot/ });
  // The map is found by the start of its name, which still matches after the centre has moved from
  // one word to another.
  await map.getByRole('button', { name: '好 :' }).click();
  await expect(map).toHaveAccessibleName('Carte circulaire du mot 好');

  await page.getByRole('button', { name: 'Commencer →' }).click();
  await page.getByRole('link', { name: 'Ouvrir la leçon 1' }).click();
  await expect(page.getByRole('heading', { name: 'Vocabulaire' })).toBeVisible();
});

test('without a voice or without its file, the page says so', async ({ page }) => {
  await page.goto(address);
  // No fake voices are installed in this test, so the page meets the browser's own, among which it
  // finds no Chinese one.
  await page.getByRole('button', { name: 'Écouter la phrase' }).first().click();
  await expect(page.getByRole('status')).toContainText('Pas de voix chinoise sur cet appareil.');
  // The route is added after the first load and takes effect with the reload. The message has to
  // carry the status, 404.
  await page.route('**/data/lecon/lecon-1.json', (route) => route.fulfill({ status: 404 }));
  await page.reload();
  await expect(page.locator('#lcGrid')).toHaveText(
    'Impossible de charger la leçon (404). Ouvre la page via le serveur du site.',
  );
});
