/*
 * Checks the lists and cards of the official syllabus: a feed that adds rows as the reader gets
 * near its end, the search for words, the way from card to card, writing with a finger, and
 * addresses that lead nowhere. The feed runs on a page built for the test, the rest on the site's
 * own pages. The long lists are scrolled inside the browser, one frame at a time, until their last
 * line is marked as done. The type import brings no code; it is there for what the feed declares
 * on window.
 */
import type {} from '../src/syllabus/feed/feed';
import { fakeVoices, spoken } from './kit/fakes';
import { openOwnPage } from './kit/own-page';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

/**
 * Two tests are made once for each width, a narrow window and a wide one, so both layouts have to
 * pass the same steps.
 */
const widths = [360, 1280];

test('a long list in the middle of a page grows while it is in reach, or already above the window', async ({
  page,
}) => {
  // The empty block below the list is 9000 px high, which puts the end of the list in the middle
  // of the page and not at its bottom.
  await openOwnPage(page, '<div id="list"></div><div style="height: 9000px"></div>', ['/js/hsk-feed.js']);
  // Starts a new feed in the same host, with numbers as items. It can be called again, as it first
  // takes away what the call before has left.
  const fill = (count: number) =>
    page.evaluate((count) => {
      const host = document.querySelector('#list')!;
      // The status line stands after the host, not in it, so emptying the host doesn't remove it.
      // Left there, it would make two status lines, and the locator for one line would fail.
      host.nextElementSibling?.matches('.ch-feedline') && host.nextElementSibling.remove();
      host.replaceChildren();
      window.korvFeed!({
        host,
        items: Array.from({ length: count }, (_, i) => i),
        // The item and its index are both written, so a row shows whether the two still agree. The
        // fixed height makes the list grow by a known amount: 24 rows take at least 24 × 90 = 2160
        // px.
        render: (item, i) =>
          Object.assign(document.createElement('p'), { textContent: `${item} ${i}`, style: 'height: 90px' }),
        // Called with the number of items still to come, 400 - 24 = 376 after the first rows,
        // while the function for the end gets the total.
        more: (n) => `${n} to come`,
        end: (n) => `${n} in all`,
      });
    }, count);
  const status = page.locator('.ch-feedline');
  const rows = page.locator('#list p');

  await fill(400);
  await expect(rows).toHaveCount(24);
  await expect(status).toHaveText('376 to come');

  // With 24 rows the list ends far above this position, so its status line is already over the top
  // of the window. It has to grow there too.
  await page.evaluate(() => scrollTo({ top: 9000, behavior: 'instant' }));
  await expect(status).not.toHaveText('376 to come');
  // The height is read anew on each turn because every batch moves the bottom further down.
  // Waiting for a frame gives the page its turn; without it the loop would never let the feed add
  // rows.
  await page.evaluate(async () => {
    while (!document.querySelector('.ch-feedline.done')) {
      scrollTo({ top: document.body.scrollHeight, behavior: 'instant' });
      await new Promise(requestAnimationFrame);
    }
  });
  await expect(status).toHaveText('400 in all');
  // The last row is item 399 at index 399, so nothing was dropped or shifted on the way.
  await expect(rows.last()).toHaveText('399 399');

  // An empty list goes straight to its closing line, with 0 as the total.
  await fill(0);
  await expect(status).toHaveText('0 in all');
});

for (const width of widths)
  test(`at ${width} px a learner finds words by level and by search, down to the last one`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 780 });
    await returning(page, 'fr');
    await page.goto('/learn/officiel-vocabulaire.html');
    const rows = page.locator('.vrow');
    await expect(rows).toHaveCount(200);

    await page.getByRole('tab', { name: 'HSK 1' }).click();
    await expect(page.locator('#countLine')).toContainText('300 mots · HSK 1');
    // The level has 300 words and the list starts with 200 rows, so the rest comes when its last
    // line is scrolled into reach.
    await page.locator('#more').scrollIntoViewIfNeeded();
    await expect(rows).toHaveCount(300);
    await expect(page.locator('#more')).toHaveText('Fin de la liste · 300 mots');

    const field = page.getByPlaceholder('Mot, pinyin');
    // The character and its pinyin with the tone mark lead to the same first row. That row must
    // also be in the window, since the list had been scrolled down before.
    for (const query of ['爱', 'ài']) {
      await field.fill(query);
      await expect(rows.first()).toContainText('爱ài');
      await expect(rows.first()).toBeInViewport();
    }
    // Without its tone mark the syllable finds nothing, and the list says so instead of staying
    // blank.
    await field.fill('ai');
    await expect(page.locator('#list')).toHaveText('Aucun élément pour ce filtre.');

    await field.fill('');
    // The arrow key moves from the level to the tab before it, which takes the filter off. With
    // the search emptied as well, the count below is that of the whole list.
    await page.getByRole('tab', { name: 'HSK 1' }).press('ArrowLeft');
    await expect(page.getByRole('tab', { name: 'Tout' })).toBeFocused();
    await page.evaluate(async () => {
      while (!document.querySelector('#more.done')) {
        scrollTo({ top: document.body.scrollHeight, behavior: 'instant' });
        await new Promise(requestAnimationFrame);
      }
    });
    await expect(rows).toHaveCount(11_000);
  });

test('characters to write have levels of their own, and Chinese comes in place and stays', async ({
  page,
}) => {
  await returning(page, 'en');
  await page.goto('/learn/officiel-caracteres.html');
  await page.getByRole('tab', { name: 'To write' }).click();
  await expect(page.locator('#levels')).toContainText('HSK 1–2');
  await page.getByRole('button', { name: '中文' }).click();
  // No page is loaded between the click and this check, so the heading has to change its language
  // in place.
  await expect(page.locator('h1')).toHaveText(/^官方汉字/);
  await expect(page.locator('#countLine')).toContainText('书写字');
  // The visit began in English, so Chinese after a reload means that the choice was kept.
  await page.reload();
  await expect(page.locator('html')).toHaveAttribute('lang', 'zh-CN');
});

for (const width of widths)
  test(`at ${width} px a learner goes from a word to its character, to another word, and back`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 780 });
    await returning(page, 'fr');
    await fakeVoices(page);
    await page.goto('/learn/officiel-vocabulaire.html');
    await page.getByPlaceholder('Mot, pinyin').fill('朋友');
    // The exact name matters: part of the name would also fit the link of 男朋友, which ends in the
    // same characters.
    await page.getByRole('link', { name: '朋友 · ouvrir la fiche du mot', exact: true }).click();
    // The pinyin and the French meaning are neighbours in the page with no space between their
    // texts, hence péngyou and ami in one piece.
    await expect(page.locator('.ch-hero')).toContainText('péngyouami');
    await page.getByRole('button', { name: 'Écouter 朋友', exact: true }).click();
    await expect.poll(async () => (await spoken(page)).map(({ text }) => text)).toEqual(['朋友']);

    // The second character of 朋友 is 友, whose card the way back has to pass again.
    await page.locator('#chCompo a').nth(1).click();
    await expect(page.locator('#chInfo')).toContainText('ami');
    await page.locator('#chInfo').getByRole('link', { name: '友好' }).click();
    await expect(page.locator('#chTitle')).toHaveText('友好 · Fiche du mot');
    // Each step back undoes one step forward: from 友好 to 友, then to 朋友, and at last to the list
    // with its search still filled in.
    await page.getByRole('link', { name: 'Retour' }).click();
    await expect(page.locator('#chTitle')).toHaveText('友 · Fiche du caractère');
    await page.getByRole('link', { name: 'Retour' }).click();
    await expect(page.locator('#chTitle')).toHaveText('朋友 · Fiche du mot');
    // A hidden or broken map would stay empty.
    await expect(page.locator('#chMap')).toContainText('男朋友');
    await page.getByRole('link', { name: 'Retour' }).click();
    await expect(page.getByPlaceholder('Mot, pinyin')).toHaveValue('朋友');
    await expect(page.locator('#countLine')).toContainText('« 朋友 »');
  });

test('a character is traced to its end with a finger, each stroke in its turn', async ({
  browser,
  baseURL,
}) => {
  // A context with touch is needed for tap, so this test opens its own phone and closes it at the
  // end.
  const phone = await browser.newContext({ baseURL, viewport: { width: 360, height: 780 }, hasTouch: true });
  const page = await phone.newPage();
  await returning(page, 'fr');
  await page.goto('/learn/officiel-caractere.html?c=十');
  await expect(page.locator('#chWNote')).toHaveText('2 traits · ordre des traits');
  await page.getByRole('button', { name: 'Tracer' }).tap();
  await expect(page.locator('#chWNote')).toHaveText('Trace le trait surligné dans le carré.');
  await page.locator('#chWriter').scrollIntoViewIfNeeded();

  // Playwright's touchscreen can tap but not drag. The strokes are sent through the DevTools
  // protocol, which ties this test to Chromium.
  const touch = await phone.newCDPSession(page);
  // Touch points count from the corner of the window, so the box is measured after the scrolling.
  // Scrolling later would make every stroke land beside the square.
  const { x, y, width } = (await page.locator('#chWriter svg').boundingBox())!;
  const draw = async (from: [number, number], to: [number, number]) => {
    // Gives the point at a share of the way between two ends, which are themselves fractions of
    // the square. In a square 300 px wide, the downward stroke goes from 0.12 to 0.9, so half way
    // it is at 0.51, or 153 px below the top.
    const at = (share: number) =>
      [0, 1].map((i) => [x, y][i]! + width * (from[i]! + (to[i]! - from[i]!) * share));
    // The end of a touch has no share and sends an empty list of points, as the protocol expects
    // once the finger has left.
    const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', share?: number) => {
      const [px = 0, py = 0] = share === undefined ? [] : at(share);
      return touch.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: share === undefined ? [] : [{ x: px, y: py }],
      });
    };
    await send('touchStart', 0);
    // The finger moves in ten steps, so the page gets a path to compare and not just two ends.
    for (let step = 1; step <= 10; step++) await send('touchMove', step / 10);
    await send('touchEnd');
  };
  // The vertical stroke of 十, which is the second one in the stroke order. As constants the points
  // are read-only, so they are copied for each call.
  const down = [
    [0.5, 0.12],
    [0.5, 0.9],
  ] as const;
  // Out of its turn, a stroke doesn't count.
  await draw([...down[0]], [...down[1]]);
  // The horizontal stroke comes first. After it, the same vertical stroke that was refused before
  // is in its turn.
  await draw([0.12, 0.47], [0.88, 0.45]);
  await draw([...down[0]], [...down[1]]);
  // Before the drawing the note held the hint alone; now the number of strokes stands in front of
  // it.
  await expect(page.locator('#chWNote')).toHaveText('2 traits · Trace le trait surligné dans le carré.');
  await phone.close();
});

test('the last point of a level leads to the next level, and back', async ({ page }) => {
  await returning(page, 'en');
  await page.goto('/learn/officiel-grammaire.html');
  await page.getByRole('tab', { name: 'HSK 1' }).click();
  // The last point in the list of HSK 1 has its next one in HSK 2, so the link has to cross the
  // border between levels.
  await page.locator('.gitem').last().click();
  await expect(page.locator('#chTags')).toContainText('HSK 1');
  await page.getByRole('link', { name: 'next →' }).click();
  await expect(page.locator('#chTags')).toContainText('HSK 2');
  await page.getByRole('link', { name: '← previous' }).click();
  await expect(page.locator('#chTags')).toContainText('HSK 1');
});

test('what an address says is text, and an unknown word, character or point leaves a usable page', async ({
  page,
}) => {
  await returning(page, 'en');
  // Encoded, the markup reaches the page whole as the value of one parameter. If it were put into
  // the page as HTML, the image would fail to load and open an alert.
  const hostile = encodeURIComponent('<img src=x onerror="alert(1)">');
  page.on('dialog', () => expect(false, 'markup of an address has run').toBe(true));
  // Each address is paired with the message it should give in English. The name __proto__ is among
  // them because plain objects answer to it by inheritance, so a bare lookup would find something
  // where there is no character.
  for (const [address, message] of [
    [`officiel-mot.html?w=${hostile}`, 'Word not found in the official list.'],
    ['officiel-mot.html', 'Word not found in the official list.'],
    [`officiel-caractere.html?c=${hostile}`, 'No data for this character.'],
    ['officiel-caractere.html?c=__proto__', 'No data for this character.'],
    ['officiel-caractere.html', 'This character appears in no word of the HSK official list.'],
    [`officiel-point.html?lv=x&nm=${hostile}`, 'Grammar point not found in the official list.'],
  ] as const) {
    await page.goto(`/learn/${address}`);
    await expect(page.locator('main')).toContainText(message);
    // The message has been seen by now, so the page is drawn, and the markup has made no image in
    // it.
    await expect(page.locator('main img')).toHaveCount(0);
    // The message must change with the language, so it can't be left over from the first drawing.
    // Going back to English sets the language for the next address.
    await page.getByRole('button', { name: 'FR' }).click();
    await expect(page.locator('main')).not.toContainText(message);
    await page.getByRole('button', { name: 'EN' }).click();
  }
  await page.getByRole('link', { name: 'Vocabulary' }).click();
  await expect(page.locator('.vrow').first()).toBeVisible();
});
