/*
 * Plays the three modes of the flash wheel with a stopped clock and checks score, combo, records
 * and restart. Each mode has a function that gives a right or a wrong answer on demand, and a way
 * of pressing, by click or by keyboard, is passed into it. Right answers are worked out from the
 * page: tile ids tell the order, and the published word lists tell whether a pair belongs
 * together. Time passes through runFor, so the points for seconds left come out the same on every
 * run.
 */
import type { Locator, Page } from '@playwright/test';
import { stopClock } from './kit/clock';
import { fakeVoices, setHidden, spoken } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

type Press = (button: Locator) => Promise<void>;
const byTouch: Press = (button) => button.click();

/** Goes from where the focus is to the button. */
const byKeyboard: Press = async (button) => {
  // Looks again after each key, since every press moves the focus. The target's position in the
  // document decides between Tab and Shift+Tab, and Enter follows once it has the focus. Sixteen
  // rounds without arriving end in an error instead of an endless loop.
  for (let step = 0; step < 16; step++) {
    const key = await button.evaluate((target) => {
      const from = document.activeElement!;
      if (from === target) return 'Enter';
      const isAhead = from.compareDocumentPosition(target) & Node.DOCUMENT_POSITION_FOLLOWING;
      return isAhead ? 'Tab' : 'Shift+Tab';
    });
    await button.page().keyboard.press(key);
    if (key === 'Enter') return;
  }
  throw new Error('the focus was lost');
};

/**
 * Removes everything but digits, so a score printed with a separator, such as 1 120, is read as
 * 1120.
 */
const scoreOf = async (page: Page) =>
  Number((await page.locator('#hudScoreV').innerText()).replace(/\D/g, ''));

/** The tiles carry their places. Turned on by one, no word is right any more. */
async function spell(page: Page, press: Press, isRight: boolean) {
  // The ids are collected before the first press, so the order is settled whatever happens to the
  // tiles while they are being used.
  const ids = await page
    .locator('#pool .tile')
    .evaluateAll((tiles) => tiles.map((tile) => tile.dataset['id']!));
  // The place is the number after the colon, compared as a number so that 10 comes after 9. For a
  // wrong answer the first id goes to the end: places 0, 1, 2 are pressed as 1, 2, 0.
  ids.sort((a, b) => Number(a.split(':')[1]) - Number(b.split(':')[1]));
  if (!isRight) ids.push(ids.shift()!);
  for (const id of ids) await press(page.locator(`#pool [data-id="${id}"]`));
}

/** Whether the words of the level, HSK 1 or 3, bring the two together. */
const belongTogether = (page: Page) =>
  page.evaluate(async () => {
    const read = async (path: string) => (await fetch(path)).json();
    const [hanzi, gloss] = ['boltHz', 'boltGloss'].map((id) => document.getElementById(id)!.textContent);
    const { vocab } = await read('/data/hsk/syllabus.json');
    const pack = location.search.includes('level=3') ? 'hsk3' : 'hsk1-pilot';
    const { words } = await read(`/data/published/${pack}-published.json`);
    // A pair counts if it stands in the syllabus, where a digit at the end of w is ignored (点1
    // matches 点), or if the gloss is one of the word's translations in any language.
    return (
      Object.values<{ w: string; p: string }[]>(vocab)
        .flat()
        .some(({ w, p }) => w.replace(/\d$/, '') === hanzi && p === gloss) ||
      words.some(
        (word: { hanzi: string; translations: Record<string, string> }) =>
          word.hanzi === hanzi && Object.values(word.translations).includes(gloss!),
      )
    );
  });

const play: Record<string, (page: Page, press: Press, isRight: boolean) => Promise<void>> = {
  anagram: spell,
  async wheel(page, press, isRight) {
    await press(page.locator('#spinBtn'));
    // The spin has to be over before the tiles can be used, and with the clock stopped it ends
    // only when time is moved on.
    await page.clock.runFor(2700);
    await spell(page, press, isRight);
  },
  async bolt(page, press, isRight) {
    // Yes is pressed in two of four cases: a matching pair with a right answer wanted, and a false
    // pair with a wrong one wanted. In the other two it is no.
    const says = (await belongTogether(page)) === isRight;
    await press(page.locator(says ? '#yesBtn' : '#noBtn'));
  },
};

// Six games cover each mode at both levels and by both ways of pressing, and each language at both
// levels.
for (const [language, level, mode, press, again] of [
  ['fr', '1', 'anagram', byTouch, 'Rejouer'],
  ['en', '3', 'anagram', byKeyboard, 'Play again'],
  ['zh-CN', '1', 'wheel', byKeyboard, '再来一局'],
  ['fr', '3', 'wheel', byTouch, 'Rejouer'],
  ['en', '1', 'bolt', byTouch, 'Play again'],
  ['zh-CN', '3', 'bolt', byKeyboard, '再来一局'],
] as const)
  test(`the ${mode} of the flash wheel is played at HSK ${level} in ${language}`, async ({ page }) => {
    await stopClock(page);
    await returning(page, language);
    await page.goto(`/learn/roue-eclair.html?level=${level}&mode=${mode}`);
    await expect(page.locator('.re-board button').first()).toBeVisible();
    await expect(page.locator('#hudTimeV')).toHaveText('00:45');

    // Two right answers, a wrong one that breaks the combo, and a right one: the combo goes 1, 2,
    // 0, 1. An anagram's 400 is thus 100 + 200 + 100, and a bolt's 200 is 50 + 100 + 50.
    for (const isRight of [true, true, false, true]) {
      await play[mode]!(page, press, isRight);
      await expect(page.locator('#hudComboV')).toHaveText(/×[012]/);
      await page.clock.runFor(200);
    }
    const score = await scoreOf(page);
    // The fuse of the wheel pays 20 for each second left.
    expect(score).toBe({ anagram: 400, wheel: 400 + 3 * 12 * 20, bolt: 200 }[mode]);

    await page.clock.runFor(45_000);
    await expect(page.locator('#ovText')).toContainText('×2');
    const records = await page.evaluate(() => localStorage.getItem('korv_roue_records_v1'));
    // The record is compared as exact text, so nothing but this level and mode may have been
    // stored.
    expect(records).toBe(JSON.stringify({ [`${level}|${mode}`]: score }));
    await page.getByRole('button', { name: again }).click();
    await expect(page.locator('#hudScoreV')).toHaveText('0');
    // The button that was pressed belongs to the finished round. The focus must land on the new
    // board, or keyboard players would have to search for it.
    await expect(page.locator('.re-board :focus')).toBeVisible();
  });

test('the fuse waits while the phone rings, and what is left of it pays', async ({ page }) => {
  await stopClock(page);
  await fakeVoices(page);
  await returning(page, 'fr');
  await page.goto('/learn/roue-eclair.html?level=1&mode=wheel&time=60');
  await page.locator('#spinBtn').waitFor();
  await page.locator('#spinBtn').click();
  await page.clock.runFor(2700);
  await page.locator('#puzzle').getByRole('button', { name: 'Écouter la prononciation' }).click();
  await page.clock.runFor(500);
  expect(await spoken(page)).toHaveLength(1);
  // Hiding the page stands for the call. The 40 seconds are longer than the whole fuse, so it
  // would have burnt out had it not stopped.
  await setHidden(page, true);
  await page.clock.runFor(40_000);
  await setHidden(page, false);
  await spell(page, byTouch, true);
  // A first right answer gives 100, and more than five seconds at 20 points each must be left on
  // top.
  expect(await scoreOf(page)).toBeGreaterThan(100 + 5 * 20);

  // Burnt out, it pays nothing, and the word can still be put in order.
  await page.clock.runFor(200);
  const before = await scoreOf(page);
  await page.locator('#spinBtn').click();
  // 15 seconds cover the spin of 2.7 and the 12 of the fuse. The 200 points that follow are the
  // plain 100 doubled by the combo, with nothing for time.
  await page.clock.runFor(15_000);
  await spell(page, byTouch, true);
  expect(await scoreOf(page)).toBe(before + 200);
});

test('a lesson plays its words as quick questions', async ({ page }) => {
  await stopClock(page);
  await returning(page, 'en');
  const words = ['茶', '咖啡', '苹果', '米饭', '牛奶'];
  await page.goto(`/learn/roue-eclair.html?level=1&mode=bolt&from=lecon-5&words=${words.join()}`);
  for (let question = 0; question < 5; question++) {
    // The answer is always yes, be it right or wrong, since what matters here is that each word
    // shown comes from the lesson's list.
    expect(words).toContain(await page.locator('#boltHz').innerText());
    await page.locator('#yesBtn').click();
    await page.clock.runFor(1000);
    // The class is compared as a whole: once a second has passed, the button must have lost any
    // mark of the last answer.
    await expect(page.locator('#yesBtn')).toHaveClass('tile');
  }
});
