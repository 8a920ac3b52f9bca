/*
 * Plays the falling-character game with a stopped clock, so that every second passes on the test's
 * command, and checks score, misses, pausing and what is saved at the end. The right answers are
 * read from the game's own state just before they are typed. A second test shrinks the visual
 * viewport by hand and measures whether the character, the field and the button still fit.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/games/mini/character-rain/korva-hanzi-pluie';
import { stopClock } from './kit/clock';
import { setHidden } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

/** Through the window that proposes a level, and the one that tells how to play. */
async function begin(page: Page, start: string) {
  await page.locator('#gamePrep .btn-wide').click();
  await page.getByRole('button', { name: start }).click();
  // Later keystrokes go to whatever has the focus, so typing before this point could be lost.
  await expect(page.locator('#pyInput')).toBeFocused();
}

const readingOf = (page: Page) => page.evaluate(() => window.KorvaHanziPluie!.state.target!.pinyin);

// A row with a send label clicks that button, and the others press Enter, so both ways of
// answering are covered.
for (const [language, level, start, miss, ground, send] of [
  ['fr', '1', 'Jouer', 'Raté · ', 'Au sol · ', 'OK'],
  ['en', '3', 'Play', 'Miss · ', 'Hit the ground · ', undefined],
  ['zh-CN', '1', '开始', '没对 · ', '落地了 · ', undefined],
] as const)
  test(`characters are caught at HSK ${level} in ${language}`, async ({ page }) => {
    await stopClock(page);
    await returning(page, language);
    await page.goto(`/learn/hanzi-pluie.html?level=${level}`);
    await begin(page, start);

    const type = async (text: string) => {
      await page.keyboard.type(text);
      if (send) await page.getByRole('button', { name: send }).click();
      else await page.keyboard.press('Enter');
      await expect(page.locator('#pyInput')).toBeFocused();
    };
    // The HUD shows 45 seconds here. The 5 and 6.5 seconds run below leave 33.5, so the last 45
    // are enough to end the round.
    await page.clock.runFor(20_000);
    await expect(page.locator('#hudTimeV')).toHaveText('00:45');
    await type('1 ');
    for (let right = 1; right <= 3; right++) await type(await readingOf(page));
    await expect(page.locator('#hudScoreV')).toHaveText('600');

    // Read before the wrong answer is typed, because the next target has to be read afresh
    // afterwards; the status must name the missed one.
    const wrong = await readingOf(page);
    await type('xyz');
    await expect(page.locator('#status')).toHaveText(miss + wrong);
    const late = await readingOf(page);
    // Nobody loses a character to a call.
    await page.clock.runFor(5000);
    await setHidden(page, true);
    // A minute is more than the round has left. If time counted while the page is hidden, the
    // character would land and the status would change.
    await page.clock.runFor(60_000);
    await setHidden(page, false);
    await expect(page.locator('#status')).toHaveText(miss + wrong);
    await page.clock.runFor(6500);
    await expect(page.locator('#status')).toHaveText(ground + late);
    await type(await readingOf(page));

    await page.clock.runFor(45_000);
    await expect(page.locator('#ovText')).toContainText('×3');
    const [days, errors] = await page.evaluate(() =>
      ['korva_game_days_v1', 'korva_game_errors_v1'].map((key) => localStorage.getItem(key)),
    );
    // Three catches in a row made 600; the one after a miss and a landing adds 100.
    expect(days).toContain('"best":700');
    expect(errors).toContain(`"answer":"${wrong}"`);
  });

test('the keyboard of a phone hides neither the character nor the field', async ({ page }) => {
  await page.addInitScript(() => {
    // Replaces the visual viewport before any page script runs, so the test alone decides how much
    // height the keyboard leaves.
    const view = Object.assign(new EventTarget(), { height: innerHeight, offsetTop: 0 });
    Object.defineProperty(window, 'visualViewport', { value: view });
  });
  await returning(page, 'fr');
  await page.goto('/learn/hanzi-pluie.html?level=1');
  await begin(page, 'Jouer');
  for (const [width, height, free] of [
    [360, 640, 350],
    [360, 740, 420],
    [740, 360, 150],
  ] as const) {
    await page.setViewportSize({ width, height });
    // The replaced object announces nothing by itself, so the height is set first and the resize
    // event sent after it.
    await page.evaluate((free) => {
      Object.assign(window.visualViewport!, { height: free });
      window.visualViewport!.dispatchEvent(new Event('resize'));
    }, free);
    for (const id of ['charEl', 'pyInput', 'okBtn']) {
      // The whole box must lie in the free part: with 350 free, a top of 300 and a height of 60
      // would fail. A hidden element has no box and fails here too.
      const { y, height } = (await page.locator(`#${id}`).boundingBox())!;
      expect(y, id).toBeGreaterThanOrEqual(0);
      expect(y + height, id).toBeLessThanOrEqual(free);
    }
  }
});
