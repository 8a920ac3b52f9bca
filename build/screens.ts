/** Takes the pictures of our own screens that the first-visit tour and the list of games show. Run it again when those screens have changed. */
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import sharp from 'sharp';
import { startServer } from '../backend/local-server.ts';
import type { Locale } from '../src/lib/locale.ts';
import { createBuild } from './site.ts';

/**
 * A folder of its own, so taking pictures leaves the release in `dist` alone. It has to stay until
 * the server is closed, and is removed at the end.
 */
const out = join('.data', 'screens');
const { build, dispose } = createBuild({ out });
await build();
// Disposing removes the build's working folder but not `out`, which the server goes on to serve.
await dispose();
const server = await startServer({ site: out, data: 'memory' });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });

/**
 * Each call gets a fresh browser context, so nothing stored by one page reaches the next. The init
 * script runs before the page's own scripts, on reloads too, so they find the language and the
 * mark of an earlier visit from the start. At scale 2, a window of 390 by 700 gives an image of
 * 780 by 1400 pixels.
 */
async function open(locale: Locale, address: string, width: number, height: number): Promise<Page> {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 });
  await page.addInitScript((locale) => {
    localStorage.setItem('korv_ui_locale_v1', locale);
    localStorage.setItem('korv_onboarded_v1', '1');
    window.KORV_PUBLIC_PREVIEW = true;
  }, locale);
  await page.goto(`http://localhost:${server.port}/${address}`);
  return page;
}

/** The screen of a phone that has come to a page and gone on from there. */
async function phone(locale: Locale, address: string, goOn?: (page: Page) => Promise<unknown>) {
  const page = await open(locale, address, 390, 700);
  await goOn?.(page);
  // Until then notices are gone.
  await page.waitForTimeout(3000);
  const image = await page.screenshot({ animations: 'disabled' });
  await page.close();
  // The image travels inside the markup, so `picture` can lay it out on a blank page without a
  // file or an address.
  return `<img src="data:image/png;base64,${image.toString('base64')}">`;
}

/** Phones side by side, cut off at the lower edge. */
async function picture(name: string, backdrop: string, width: number, phones: string[]) {
  // At the default scale the picture is 1280 by 800 pixels, which the file name repeats. Two
  // phones of 500 take 2 × 520 + 48 = 1088 with borders and gap, three of 340 take 3 × 360 + 96 =
  // 1176. A further or wider phone has to fit in 1280, or the flex row shrinks or clips it. At 500
  // wide a screen is about 897 high, so it runs over the lower edge; at 340 it is about 610 and
  // fits.
  const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
  await page.setContent(`<style>
    body { display: flex; align-items: start; justify-content: center; gap: 48px; overflow: hidden; margin: 0; padding-top: 72px; background: ${backdrop} }
    img { width: ${width}px; border: 10px solid #0f2a3a; border-radius: 48px; box-shadow: 0 16px 48px rgb(15 42 58 / 25%) }
    img:nth-child(even) { margin-top: 56px }
  </style>${phones.join('')}`);
  await sharp(await page.screenshot())
    .webp({ quality: 72 })
    .toFile(`src/home/site/images/onboarding/${name}_1280.webp`);
  await page.close();
}

/** Whose screens the tour shows, and what the names of the pictures have for it. */
const readers: [Locale, string][] = [
  ['en', ''],
  ['fr', '_fr'],
  ['zh-CN', '_zh'],
];

// Pages are opened and photographed one after another. The suffix gives `exams_1280.webp`,
// `exams_fr_1280.webp` and `exams_zh_1280.webp`.
for (const [locale, suffix] of readers)
  await picture(`exams${suffix}`, '#dff4ef', 500, [
    await phone(locale, 'learn/exam-test.html?paper=hsk1_full', async (page) => {
      await page.click('#btnStart');
      // Indexes from `nth` start at 0, so after five steps forward the second option is chosen.
      for (let i = 0; i < 5; i++) await page.click('#hsk3NextBtn');
      await page.locator('#qOptions .option').nth(1).click();
    }),
    await phone(locale, 'learn/exam-test.html?paper=hsk1', async (page) => {
      // This phone goes right through to the results: second mode, one question passed over, one
      // answered, then handed in and confirmed. It needs at least two wrong cards there, as the
      // second is scrolled to 76 pixels below the upper edge.
      await page.locator('#modeSelector > *').nth(1).click();
      await page.click('#btnStart');
      await page.click('#hsk3NextBtn');
      await page.locator('#qOptions .option').nth(1).click();
      await page.click('#hsk3SubmitBtn');
      await page.click('.modal-confirm');
      await page
        .locator('.wrong-card')
        .nth(1)
        .evaluate((card) => scrollTo(0, card.getBoundingClientRect().top - 76));
    }),
  ]);
// One picture for readers of all languages. English stands second, the place that the style sheet
// sets 56 pixels lower.
await picture('index_en', '#eeefff', 340, [
  await phone('fr', 'index.html'),
  await phone('en', 'index.html'),
  await phone('zh-CN', 'index.html'),
]);

/**
 * The choices are stored once the page is open, since storage belongs to its address, and the
 * reload lets the game start with them. The init script runs again then, but writes other keys and
 * leaves these in place.
 */
const startRain = async (page: Page) => {
  await page.evaluate(() => {
    localStorage.setItem('korv_pluie_prefs_v1', JSON.stringify({ types: ['char', 'word', 'pinyin'] }));
    localStorage.setItem('korva_prep_v1', JSON.stringify({ 'pluie-de-mots': { mode: 'libre' } }));
  });
  await page.reload();
  await page.click('#gamePrep .btn-wide');
  await page.click('#ovStart');
  // The golden word is in the middle, among others.
  await page.waitForFunction(() => {
    // Holds once at least three words have their upper edge between 150 and 270 pixels down the
    // window and one of them is golden. Until then the page is asked again, and Playwright gives
    // up after its time limit.
    const inSight = [...document.querySelectorAll('.pl-item')].filter((item) => {
      const { top } = item.getBoundingClientRect();
      return top > 150 && top < 270;
    });
    return inSight.length > 2 && inSight.some((item) => item.matches('.gold'));
  });
};

/** Two pairs are found, and a card is turned. */
const startCards = async (page: Page) => {
  await page.click('#gamePrep .btn-wide');
  // The cards lie in any order, so the pairs are read from the `hz` cards, and the partner is the
  // `ans` card with the same `data-pair`.
  const words = page.locator('.cp-tile[data-kind=hz]');
  const pairs = await words.evaluateAll((tiles) =>
    tiles.map((tile) => (tile as HTMLElement).dataset['pair']),
  );
  const turn = (kind: string, pair: string | undefined) =>
    page.locator(`.cp-tile[data-kind=${kind}][data-pair="${pair}"]`).click();
  for (const pair of pairs.slice(0, 2)) {
    await turn('hz', pair);
    await turn('ans', pair);
    await page.waitForTimeout(600);
  }
  // The third card is left without its partner, so the game must have at least three pairs.
  await turn('hz', pairs[2]);
};

const startPictures = async (page: Page) => {
  await page.click('#ovPrimary');
  // The button may have stood further down.
  await page.evaluate(() => scrollTo(0, 0));
};

for (const [locale, suffix] of readers)
  await picture(`hub${suffix}`, '#fdf1d6', 340, [
    await phone(locale, 'learn/cartes-paires.html?level=1', startCards),
    await phone(locale, 'learn/pluie-de-mots.html?level=1&modes=say', startRain),
    await phone(locale, 'learn/touche-image.html?level=1', startPictures),
  ]);

/** A running game, from an element downwards. It shows Chinese alone, for readers of every language. */
async function game(
  name: string,
  address: string,
  top: string,
  width: number,
  play: (page: Page) => Promise<unknown>,
) {
  // The 32 extra pixels are a margin of 16 on either side, which the clip below leaves out by
  // starting at 16.
  const page = await open('zh-CN', `learn/${address}`, width + 32, 640);
  await play(page);
  // Hidden this way the meanings keep their space, so the layout doesn't move.
  await page.addStyleTag({ content: '.meaning { visibility: hidden }' });
  // The clip starts at the upper edge of `top`, which must be visible, as there is no box
  // otherwise. Its shape is 8 to 5, like the 800 by 500 file: a width of 448 gives 448 by 280,
  // taken at double scale as 896 by 560 and then scaled down without cropping.
  const { y } = (await page.locator(top).boundingBox())!;
  await sharp(await page.screenshot({ clip: { x: 16, y, width, height: width / 1.6 } }))
    .resize(800, 500)
    .webp({ quality: 80 })
    .toFile(`src/games/site/assets/images/games/game-${name}.webp`);
  await page.close();
}

await game('word-rain', 'pluie-de-mots.html?level=1&modes=say', '#stage', 448, startRain);
await game('cartes-paires', 'cartes-paires.html?level=3', '#grid', 800, startCards);
await game('touche-image', 'touche-image.html?level=1', '#promptHz', 688, startPictures);
// The wheel is shown at rest: this waits for its button and doesn't press it.
await game('roue-eclair', 'roue-eclair.html?level=1&mode=wheel', '.re-dial', 448, (page) =>
  page.locator('#spinBtn').waitFor(),
);

await browser.close();
await server.close();
rmSync(out, { recursive: true, force: true });
// Ends the process even if something still keeps it alive.
process.exit();
