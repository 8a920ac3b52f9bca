/*
 * Plays the two card games to their end on a phone-sized screen, by touch or with the arrow keys,
 * in several languages and levels. The tests read from the board which tiles belong together, so
 * they don't depend on how it was dealt. Most of them stop the page's clock and move it by hand,
 * which makes times, and the points that depend on them, exact. Scores and records are then
 * checked on screen and, for the memory cards, in localStorage too.
 */
import type { Locator, Page } from '@playwright/test';
import { stopClock } from './kit/clock';
import { fakeVoices, setHidden, spoken } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

/** How the learner chooses a button of the board. */
type Press = (button: Locator) => Promise<void>;
const byTouch: Press = (button) => button.click();

/** Walks with the arrow keys from the button that has the focus. */
const byKeyboard: Press = async (button) => {
  // Both games must keep their tiles in #grid, as focus is looked for there. If no tile has it,
  // the walk begins at the first enabled one.
  const board = button.page().locator('#grid');
  if (!(await board.locator(':focus').count())) await board.locator('.tile:enabled').first().focus();
  // Twelve rounds allow eleven moves and the final Enter.
  for (let step = 0; step < 12; step++) {
    const key = await button.evaluate((target) => {
      // Compares where the two tiles stand on screen, left edges first and then top edges. For a
      // target one column right and two rows down, the keys are ArrowRight, ArrowDown, ArrowDown,
      // Enter. Positions are measured again each round, so a key that moves nothing uses up a
      // round.
      const [from, to] = [document.activeElement!, target].map((element) => element.getBoundingClientRect());
      if (to!.left !== from!.left) return to!.left > from!.left ? 'ArrowRight' : 'ArrowLeft';
      return to!.top === from!.top ? 'Enter' : to!.top > from!.top ? 'ArrowDown' : 'ArrowUp';
    });
    await button.page().keyboard.press(key);
    if (key === 'Enter') return;
  }
  throw new Error('the arrow keys lead nowhere');
};

/**
 * Drops whatever isn't a digit, since thousands are set apart differently by language: "1 880" and
 * "1,880" both give 1880.
 */
const scoreOf = async (page: Page) =>
  Number((await page.locator('#hudScoreV').innerText()).replace(/\D/g, ''));
/**
 * A pair is two tiles with the same data-pair, one of kind hz and one of kind ans.
 */
const pairOf = (page: Page, kind: string, pair: string) =>
  page.locator(`.cp-tile[data-kind=${kind}][data-pair="${pair}"]`);
const pairsOn = (page: Page) =>
  page.locator('.cp-tile[data-kind=hz]').evaluateAll((tiles) => tiles.map((tile) => tile.dataset['pair']!));

/** Begins with the level that the window before the game proposes. */
const start = (page: Page) => page.locator('#gamePrep .btn-wide').click();

// The last three columns are the texts looked for on screen: the label on an answer card, the
// heading after a win, and the button for another round.
for (const [language, level, press, answer, cleared, again] of [
  ['fr', '1', byTouch, 'Traduction', 'Nouveau record !', 'Rejouer'],
  ['en', '3', byKeyboard, 'Translation', 'New record!', 'Play again'],
  ['zh-CN', '1', byKeyboard, '译文', '新纪录！', '再来一局'],
] as const)
  test(`memory cards are cleared at HSK ${level} in ${language}`, async ({ page }) => {
    // The clock has to stand still before the page loads, or real time spent by the test would
    // come off the 45 seconds and the score.
    await stopClock(page);
    await returning(page, language);
    await page.goto(`/learn/cartes-paires.html?level=${level}`);
    await start(page);
    await expect(page.locator('#hudTimeV')).toHaveText('00:45');

    // The cast promises at least two pairs, which the mismatch below needs; the board has four.
    const [first, second, ...others] = (await pairsOn(page)) as [string, string, ...string[]];
    // Two that don't belong together turn back, and nothing else can be turned meanwhile.
    await press(pairOf(page, 'hz', first));
    await press(pairOf(page, 'ans', second));
    await expect(pairOf(page, 'ans', second)).toContainText(answer);
    // A plain click even in the keyboard runs: the point is that a third card stays down while two
    // are open.
    await pairOf(page, 'hz', second).click();
    await expect(pairOf(page, 'hz', second)).toHaveClass(/down/);
    // Eight cards face down again means that both open ones turned back and the third never
    // turned.
    await page.clock.runFor(700);
    await expect(page.locator('.cp-tile.down')).toHaveCount(8);

    for (const pair of [first, second, ...others]) {
      await press(pairOf(page, 'hz', pair));
      await press(pairOf(page, 'ans', pair));
    }
    // 100 to 400 for four in a row, and 20 for each second left.
    await expect(page.getByRole('heading', { name: cleared })).toBeVisible();
    const score = await scoreOf(page);
    // The four pairs bring 100 + 200 + 300 + 400 = 1000. The 700 ms spent on the mismatch leave 44
    // whole seconds, worth 880, so the score is 1880.
    expect(score).toBe(1000 + 20 * 44);

    const kept = await page.evaluate(() => [
      localStorage.getItem('korv_cartes_records_v1'),
      localStorage.getItem('korva_game_days_v1'),
      localStorage.getItem('korvaStats_v1'),
    ]);
    // Records are kept by level and game, such as "1|memory", with the bare number as value.
    expect(kept[0]).toBe(JSON.stringify({ [`${level}|memory`]: score }));
    expect(kept[1]).toContain(`"best":${score}`);
    // Turning cards that lie face down is no wrong answer.
    expect(kept[2]).toContain('"q":4,"ok":4');

    await page.clock.runFor(500);
    await page.getByRole('button', { name: again }).click();
    await expect(page.locator('#hudScoreV')).toHaveText('0');
    await expect(page.locator('.cp-tile.down')).toHaveCount(8);
  });

test('a lesson opens memory cards with its words, and the clock waits while the phone rings', async ({
  page,
}) => {
  await stopClock(page);
  await fakeVoices(page);
  await returning(page, 'fr');
  // One word more than the four pairs on the board, so the check below asks that the cards come
  // from this list, not that they use it up.
  const words = ['茶', '咖啡', '苹果', '米饭', '牛奶'];
  await page.goto(`/learn/cartes-paires.html?level=1&mode=match&from=lecon-5&words=${words.join()}`);
  await start(page);
  await expect(page.locator('#stWords')).toHaveText('4');
  for (const text of await page.locator('.cp-tile .hanzi').allInnerTexts()) expect(words).toContain(text);

  // Listening is not a move: after five seconds the word was spoken once, in Chinese, and the
  // clock still shows its full time. The first turned card starts it.
  await page.getByRole('button', { name: 'Écouter la prononciation' }).first().click();
  await page.clock.runFor(5000);
  expect((await spoken(page)).map(({ lang }) => lang)).toEqual(['zh-CN']);
  await expect(page.locator('#hudTimeV')).toHaveText('00:45');

  await page.locator('.cp-tile').first().click();
  await page.clock.runFor(10_000);
  await setHidden(page, true);
  // A minute in the background costs nothing, so 45 less the 10 seconds played leaves 35.
  await page.clock.runFor(60_000);
  await setHidden(page, false);
  await expect(page.locator('#hudTimeV')).toHaveText('00:35');
  // The 200 ms beyond the 35 seconds make sure that the last tick has passed.
  await page.clock.runFor(35_200);
  await expect(page.getByRole('heading', { name: 'Temps écoulé' })).toBeVisible();
});

test('a level chosen before the words have arrived is played', async ({ page }) => {
  await returning(page, 'fr');
  // The empty function gives the variable a value until the promise below puts its own resolve
  // there, which happens at once.
  let arrive = () => {};
  const wait = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route('**/syllabus.json', async (route) => {
    // Holds the word list back until arrive() is called, so that level and start are chosen while
    // there is nothing to play with yet.
    await wait;
    await route.continue();
  });
  await page.goto('/learn/cartes-paires.html');
  await page.locator('#gamePrep').getByRole('button', { name: 'HSK 3' }).click();
  await start(page);
  await expect(page.getByText('Chargement du référentiel officiel…')).toBeVisible();
  arrive();
  await expect(page).toHaveTitle('Cartes mémoire HSK 3 · KorvaNest');
  await expect(page.locator('#stWords')).toHaveText('500');
});

for (const [language, level, press, play, end] of [
  ['fr', '1', byTouch, 'Jouer', 'Nouveau record !'],
  ['zh-CN', '3', byKeyboard, '开始', '新纪录！'],
  ['en', '7-9', byTouch, 'Play', 'New record!'],
] as const)
  test(`pictures are found at HSK ${level} in ${language}`, async ({ page }) => {
    await stopClock(page);
    await returning(page, language);
    await page.goto(`/learn/touche-image.html?level=${level}&time=20`);
    await page.getByRole('button', { name: play }).click();
    // Finds a tile for the word that is asked at this moment: with isRight the one whose
    // data-hanzi equals it, otherwise the first that differs. The word is read anew on each call
    // because it changes after an answer.
    const picture = async (isRight: boolean) => {
      const word = await page.locator('#promptHz').innerText();
      return page
        .locator(`.ti-pic${isRight ? '' : ':not('}[data-hanzi="${word}"]${isRight ? '' : ')'}`)
        .first();
    };
    for (const isRight of [true, true, false, true]) {
      await press(await picture(isRight));
      await page.clock.runFor(200);
    }
    // Three right answers and one miss give 400, which fits 100 and 200 for the first two and 100
    // again after the miss broke the row. The longest row is the ×2 checked at the end.
    await expect(page.locator('#hudScoreV')).toHaveText('400');
    // The 800 ms from the loop have already passed, so this goes beyond the 20 seconds set in the
    // address.
    await page.clock.runFor(20_000);
    await expect(page.getByRole('heading', { name: end })).toBeVisible();
    await expect(page.locator('#ovText')).toContainText('×2');
  });
