/*
 * Follows a beginner through the words and characters of the first lesson: what is read aloud,
 * what a sheet shows, how the learning status passes between two tabs, and what Back, the search
 * and absent data lead to. Most checks look at the panel with the current word or at the sheet
 * that opens from it. The first test is one long story whose counts add up from the presses
 * before, so a press added or left out changes the later numbers. The other two open the
 * vocabulary step directly and make requests for character data fail, to see what the sheets still
 * offer.
 */
import { fakeVoices, spoken } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

/**
 * Takes the type of the page from the parameter of spoken, which saves an import of its own.
 */
const texts = async (page: Parameters<typeof spoken>[0]) => (await spoken(page)).map(({ text }) => text);

test('a beginner hears the first word on the third tap from home, and meets one word after the other', async ({
  page,
  context,
}) => {
  await returning(page, 'fr');
  await fakeVoices(page);
  await page.goto('/index.html?nav=public');
  await page.locator('#lessonsBtn').click();
  await page.getByRole('link', { name: 'Bonjour !' }).click();
  await page.getByRole('button', { name: 'Continuer' }).click();
  await expect.poll(() => texts(page)).toEqual(['你好']);

  const now = page.locator('#lmNow');
  const sheet = page.locator('#lcSheet');
  await now.getByRole('button', { name: 'Découvrir ce mot' }).click();
  await expect(sheet).toContainText('bonjour');
  // One drawing for each of the two characters of 你好.
  await expect(sheet.locator('.lm-writer svg')).toHaveCount(2);
  await expect(sheet).toContainText('révision : Nouveau');
  await sheet.getByRole('button', { name: 'Je connais' }).click();
  await expect(page.getByText('Noté : je connais « 你好 »')).toBeVisible();
  // The whole list is compared, so this also proves that opening the sheet of 你好 didn't read the
  // word out a second time.
  await expect.poll(() => texts(page)).toEqual(['你好', '我']);
  await expect(now).toContainText('1 / 10');
  // The same by keyboard, from where the focus came back to.
  await page.keyboard.press('Enter');
  await expect(sheet).toContainText('je, moi');
  // Escape gives no verdict on 我, yet the panel goes on to 叫 and the second tab counts 2 of 10
  // seen: opening a word is enough for it to count.
  await page.keyboard.press('Escape');
  await expect(now).toContainText('jiào');

  // A second tab knows what the first one does, and neither takes anything back.
  const other = await context.newPage();
  // The & works because the address of the lesson already has a query.
  await other.goto(`${page.url()}&s=S1`);
  const cards = other.locator('#lmCards');
  await expect(other.locator('#lmSeen')).toHaveText('2 / 10 fiches vues');
  await expect(cards.getByRole('button', { name: /你好.*En révision/ })).toBeVisible();
  await now.getByRole('button', { name: 'Découvrir ce mot' }).click();
  await sheet.getByRole('button', { name: 'À revoir' }).click();
  await cards.getByRole('button', { name: /名字/ }).first().click();
  await other.getByRole('button', { name: 'Je connais' }).click();
  // 你好 and 我 were seen before; 叫 was opened in the first tab and 名字 in this one, which makes 4.
  // The second tab must therefore have taken in the press of the first.
  await expect(other.locator('#lmSeen')).toHaveText('4 / 10 fiches vues');
  await other.getByRole('button', { name: 'Ajouter ces mots à mes révisions' }).click();
  await expect(other.getByText('10 mots ajoutés à ta répétition espacée')).toBeVisible();
  for (const [word, status] of Object.entries({
    你好: 'En révision',
    叫: 'À apprendre',
    学生: 'À apprendre',
  }))
    await expect(cards.getByRole('button', { name: new RegExp(`${word}.*${status}`) })).toBeVisible();
  const reviews = await page.evaluate(() => window.KorvaVocab!.getStats());
  // Read in the first tab although the words were added in the second. 你好 and 名字 were marked as
  // known and stay in review, and the other eight of the ten are to be learnt and due, 叫 among
  // them.
  expect(reviews).toMatchObject({ learning: 8, reviewing: 2, total: 10, due: 8 });

  // Back closes an open word first, then returns to the view before, and leaves the lesson only from its overview.
  await now.getByRole('button', { name: 'Découvrir ce mot' }).click();
  await page.goBack();
  await expect(sheet).toBeHidden();
  await now.getByRole('button', { name: 'Découvrir ce mot' }).click();
  // This sheet is closed by Escape instead of Back, and the two steps back at the end must still
  // suffice to reach the overview and then the list of lessons.
  await page.keyboard.press('Escape');
  await page.locator('.lm-foot').getByRole('button', { name: /Texte/ }).click();
  await page.getByRole('link', { name: /Leçon 1/ }).click();
  await expect(now).toBeVisible();
  await page.locator('#lmSessions [data-sess]').first().click();
  await page.getByRole('button', { name: '← Vocabulaire' }).click();
  await page.goBack();
  await expect(page.locator('#viewHome')).toBeVisible();
  await page.goBack();
  await page.waitForURL('**/lecons.html*');
});

test('words and characters are found by what learners know of them, and a character shows where it lives', async ({
  page,
}) => {
  await returning(page, 'fr');
  // 5b66 is the code point of 学, so this character alone loses its drawing data while the others
  // keep theirs.
  await page.route('**/data/hanzi/g/u5b66.json', (route) => route.fulfill({ status: 404 }));
  await page.goto('/learn/lecon.html?id=lecon-1&step=lex');
  // Counts visible rows, so that a row which the search merely hides doesn't count as found.
  const rows = page.locator('#lexList .lm-lexrow:visible');
  await expect(rows).toHaveCount(18);
  // A French meaning, a word that isn't French, the characters and the pinyin each lead to the
  // same single row. Pinyin needs its tone mark: míng finds 名字, but ming finds nothing.
  for (const wanted of ['prénom', 'Name', '名字', 'míng']) {
    await page.getByLabel('Chercher un mot').fill(wanted);
    await expect(rows, wanted).toHaveText([/名字/]);
  }
  await page.getByLabel('Chercher un mot').fill('ming');
  await expect(page.getByText('Aucun mot ne correspond.')).toBeVisible();

  await page.getByRole('tab', { name: 'Caractères' }).click();
  await page.getByLabel('Chercher un caractère').fill('étudiant');
  // Word buttons can contain 学 as well; the second condition keeps to the buttons that stand for a
  // character.
  await page.getByRole('button', { name: '学', exact: false }).and(page.locator('[data-char]')).click();
  const sheet = page.locator('#lcSheet');
  await expect(sheet.locator('.lm-writer.nodata')).toHaveText('学');
  await expect(sheet.locator('#chInfo')).toContainText('Composition');
  await expect(sheet.locator('#chOffWords li')).toHaveCount(12);
  await expect(sheet.locator('#chMapHost .ch-svg')).toHaveAttribute('aria-label', 'Carte mentale · 学');
  await sheet.locator('[data-word="学生"]').click();
  await expect(sheet).toContainText('Fiche du mot');
  // The list asks for exactly two writers: 学 falls back to plain text, while 生 has no text because
  // it is drawn.
  await expect(sheet.locator('.lm-writer')).toHaveText(['学', '']);

  // A phone gets the map as a list, whose characters lead to their own sheets.
  await page.keyboard.press('Escape');
  await page.setViewportSize({ width: 360, height: 780 });
  await page.getByRole('tab', { name: 'Mots' }).click();
  // The field may still hold the search for ming, which matches no word and would keep 老师 hidden.
  await page.getByLabel('Chercher un mot').fill('');
  await rows.filter({ hasText: '老师' }).click();
  await expect(sheet.locator('.ch-tl').getByRole('link', { name: '师' })).toHaveAttribute(
    'href',
    /^officiel-caractere\.html\?c=/,
  );
  // A page wider than the 360 pixels of the window would scroll sideways.
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(360);
});

test('a character sheet is of use without its reference files', async ({ page }) => {
  await returning(page, 'fr');
  // The braces cover both the hanzi and the hsk folder. An aborted request fails like a broken
  // connection, unlike the 404 in the test before.
  await page.route('**/data/h{anzi,sk}/**', (route) => route.abort());
  await page.goto('/learn/lecon.html?id=lecon-1&step=lex');
  await page.getByRole('tab', { name: 'Caractères' }).click();
  await page.locator('[data-char="好"]').click();
  const sheet = page.locator('#lcSheet');
  await expect(sheet.getByText('Données du référentiel indisponibles.')).toHaveCount(2);
  await sheet.locator('[data-word="你好"]').click();
  await expect(sheet.locator('#wMapHost')).toContainText('好 · hǎo');
});
