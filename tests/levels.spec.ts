/*
 * Tests where a learner's level comes from and where it shows up: the placement test, the check of
 * a single level, the learning path with its practice, and the level centre. Questions aren't
 * known beforehand, so the placement helpers read the running test through window.__LT, and answer
 * takes the right key from there; play repeats that up to the result. The practice helper finds
 * its right option in localStorage instead. From the result the level goes on to the home page,
 * the level centre, the training link and, with an account, to a second device, which is why many
 * tests end by visiting other pages.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/levels/placement/screen';
import { createAccount } from './kit/account';
import { fakeVoices } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning, signIn } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

/**
 * These two types name only the fields that the tests use of what window.__LT.state() returns,
 * hence the cast through unknown.
 */
type Asked = { type: string; rm: string; correct: string | string[]; options?: { key: string }[] };
type State = { queue: Asked[]; idx: number; segNo: number; segSize: number; answered: number };
/**
 * A snapshot of the running test, to be read again after each question, because the place in the
 * queue has moved on by then.
 */
const state = (page: Page) => page.evaluate(() => window.__LT!.state() as unknown as State);

const main = (page: Page) => page.locator('#mainBtn');

/**
 * The query chooses the kind of test, such as ?target=2 for one level. Waiting for the quiz
 * matters, since callers read the state straight afterwards.
 */
async function start(page: Page, query = ''): Promise<void> {
  await page.goto(`/learn/level-test.html${query}`);
  await page.locator('#startBtn').click();
  await expect(page.locator('#quizWrap')).toBeVisible();
}

/** Gives the right answer to the question on screen, or says that the learner doesn't know. */
async function answer(page: Page, { rm, correct }: Asked, right: boolean): Promise<void> {
  if (!right) {
    await page.locator('#dontKnow').click();
    return;
  }
  // correct is one key or several, and flat makes a list of both.
  const keys = [correct].flat();
  if (rm === 'type_text') {
    await page.getByRole('textbox').fill(keys[0]!);
    await page.keyboard.press('Enter');
    return;
  }
  // A sentence can hold the same word twice. Asking for a button that isn't disabled, and taking
  // the first, finds the copy that is still free: for a, b, a the third click must not land on the
  // a already used.
  if (rm === 'order')
    for (const word of keys)
      await page
        .locator('.lt-words')
        .getByRole('button', { name: word, exact: true, disabled: false })
        .first()
        .click();
  else for (const key of keys) await page.locator(`[data-key="${key}"]`).click();
  await main(page).click();
}

/** Plays the test to its end; `rights` tells how many questions of each segment are answered rightly. */
async function play(page: Page, rights: number[]): Promise<void> {
  for (;;) {
    const { queue, idx, segNo, segSize } = await state(page);
    const item = queue[idx];
    // Past the last question the queue has no item at idx, which ends the loop.
    if (!item) break;
    const right = idx % segSize < rights[segNo]!;
    await answer(page, item, right);
    await expect(page.locator('.verdict h2')).toHaveText(right ? /^✅/ : /^❌/);
    // The main button has two uses: answer presses it to hand in a choice, and this press goes on
    // from the verdict.
    await main(page).click();
  }
  await expect(page.locator('#resultWrap')).toBeVisible();
}

/**
 * Both values are null on a device that has stored nothing, since the text 'null' stands in for an
 * absent result and parses to null.
 */
const kept = (page: Page) =>
  page.evaluate(() => ({
    level: localStorage.getItem('trainLevel'),
    result: JSON.parse(localStorage.getItem('korv_level_test_result') ?? 'null'),
  }));

test.describe('the placement test', () => {
  test.beforeEach(async ({ page }) => {
    await fakeVoices(page);
    await returning(page, 'fr');
  });

  // Each row gives the right answers per segment, then the level and the percentage expected from
  // them. The two are separate findings: 11 of 24 is 46 %, yet it places the learner at HSK 3.
  for (const [who, rights, level, acc] of [
    ['a beginner', [0, 0, 0], 1, 0],
    ['somebody who knows HSK 3', [7, 3, 1], 3, 46],
    ['somebody who knows everything', [8, 8, 8], 7, 100],
  ] as const)
    test(`finds HSK ${level} for ${who}`, async ({ page }) => {
      await start(page);
      // The rows are read-only because of `as const`, so play gets a copy that it may take as an
      // ordinary list.
      await play(page, [...rights]);
      await expect(page.getByRole('heading', { level: 1 })).toHaveText(`Votre niveau HSK${level}`);
      // The same level is stored twice, as a string in trainLevel and as a number in the result.
      expect(await kept(page)).toMatchObject({ level: `${level}`, result: { level, acc, total: 24 } });
      await expect(page.locator('#goLearn')).toHaveAttribute(
        'href',
        `training-run.html?level=${level}&v=20261026a`,
      );
    });

  test('tells the account, which brings the level to another device', async ({ page, browser, baseURL }) => {
    const account = await createAccount(page);
    await start(page, '?quick=1');
    // Three right answers in each of two segments are six, and the 50 % shown below makes that six
    // of twelve.
    await play(page, [3, 3]);
    await page.getByRole('link', { name: 'Retour au centre de niveau' }).click();
    const other = await (await browser.newContext({ baseURL })).newPage();
    // This device never took the test. It signs in through the form, so the level and the history
    // it shows can only come from the account.
    await returning(other, 'fr');
    await other.goto('/login.html');
    await signIn(other, account.email, account.password);
    await other.waitForURL('**/pages/profile.html');
    await other.goto('/learn/level-center.html');
    for (const device of [page, other]) {
      await expect(device.locator('.lc-level')).toHaveText('HSK 5');
      await expect(device.locator('#history li')).toHaveText(/^HSK 5 Test de niveau · .* · 50\s%$/);
    }
    await other.context().close();
  });

  test('speaks another language in the middle of an answered question, and goes on', async ({ page }) => {
    await start(page);
    const [first] = (await state(page)).queue;
    await answer(page, first!, true);
    // The answer must be handed in before the language changes, as the next checks want the
    // verdict and the marked option to outlast the redrawing.
    await expect(page.getByRole('button', { name: 'Suivant →' })).toBeEnabled();
    await page.locator('#leveltestLangBtn').click();
    await page.getByRole('menuitemradio', { name: 'English' }).click();
    await expect(page.locator('.verdict h2')).toHaveText('✅ Correct');
    await expect(page.locator('.option.correct[aria-pressed="true"]')).toHaveCount(1);
    await expect(page).toHaveTitle('Chinese level test | KorvaNest');
    await page.getByRole('button', { name: 'Next →' }).click();
    // Typed but not handed in. The change of language empties the field, and the count of answered
    // questions stays at 1.
    await page.getByRole('textbox').fill('wo');
    await page.locator('#leveltestLangBtn').click();
    await page.getByRole('menuitemradio', { name: '中文' }).click();
    await expect(page.locator('.badge')).toHaveText('第 1 段 / 共 3 段 · HSK3');
    await expect(page.getByRole('textbox')).toHaveValue('');
    expect((await state(page)).answered).toBe(1);
  });

  test('without a network it says so, keeps no level, and starts as soon as there is one', async ({
    page,
  }) => {
    // Set before the page opens, so that the grader can't be loaded ahead of time and the start
    // has something to wait for.
    await page.route('**/unified-grader.js*', (route) => route.abort());
    await page.goto('/learn/level-test.html');
    await page.context().setOffline(true);
    for (const failures of [1, 2]) {
      await page.locator('#startBtn').click();
      // Each failed start adds a message of its own. Expecting two after the second press shows
      // that it really tried again, and that the first message wasn't simply left standing.
      await expect(page.getByText('Impossible de charger la banque')).toHaveCount(failures);
      await expect(page.locator('#startBtn')).toHaveText('Réessayer');
    }
    await page.context().setOffline(false);
    // Two things were in the way, the lost connection and the blocked script, and the start needs
    // both gone.
    await page.unroute('**/unified-grader.js*');
    await page.locator('#startBtn').click();
    // Once it has begun, it needs no network any more.
    await expect(page.locator('#quizWrap')).toBeVisible();
    await page.context().setOffline(true);
    const [first] = (await state(page)).queue;
    await answer(page, first!, true);
    await expect(page.locator('.verdict h2')).toHaveText('✅ Correct');
    // One answer has been given but the test isn't finished, so neither a level nor a result may
    // be stored.
    expect(await kept(page)).toEqual({ level: null, result: null });
  });

  test('a check of one level is passed at 70 %, and the level map goes on from there', async ({ page }) => {
    await start(page, '?target=2');
    await expect(page.locator('.badge')).toHaveText('HSK2 · Sens du mot');
    // 14 of 20 is exactly 70 %, the lowest result that passes.
    await play(page, [14]);
    await expect(page.getByText('✅ Réussi — niveau 2 confirmé')).toBeVisible();
    expect(await kept(page)).toMatchObject({ level: '2', result: { mode: 'target2', acc: 70, total: 20 } });
    // Passing level 2 makes 3 the current place on the map. The stored text is searched as it
    // stands, so this also relies on how it was written, without spaces.
    expect(await page.evaluate(() => localStorage.getItem('korv_level_progress'))).toContain('"current":3');
    await page.goto('/learn/level-test.html');
    await expect(page.locator('#lastResultBox')).toContainText('Dernier test : HSK2');

    // Training takes up a level that was checked in vain; the learner's own stays.
    await start(page, '?target=5');
    await play(page, [3]);
    // From here two levels part ways: trainLevel holds 5 for the training, while the level centre
    // and the badge on the home page go on showing 2.
    expect(await kept(page)).toMatchObject({ level: '5' });
    await page.goto('/learn/level-center.html');
    await expect(page.locator('.lc-level')).toHaveText('HSK 2');
    await page.goto('/');
    await expect(page.locator('#hskBarBadge')).toHaveText('HSK 2');

    // Who then chooses to learn it is at that level everywhere, also where it is the lower one.
    await start(page, '?target=1');
    await play(page, [3]);
    // This click is what changes the learner's own level. The failed check of level 5 above, left
    // without it, didn't move the badge.
    await page.locator('#goLearn').click();
    await page.waitForURL(/training-run\.html\?level=1/);
    await page.goto('/');
    await expect(page.locator('#hskBarBadge')).toHaveText('HSK 1');
  });
});

test('a device without a Chinese voice is asked nothing to hear', async ({ page }) => {
  await returning(page, 'en');
  // A device whose one voice speaks French. The questions are drawn with the voices in mind, so
  // the queue must hold no dictation from the start.
  await fakeVoices(page, [{ name: 'Thomas', lang: 'fr-FR' }]);
  await start(page);
  expect((await state(page)).queue.map(({ type }) => type)).not.toContain('listen_dictation_input');
});

test.describe('the learning path', () => {
  test.beforeEach(async ({ page }) => {
    await fakeVoices(page);
    await returning(page, 'fr', { trainMinutes: '1' });
  });

  // Units are counted from 1 as on the page, while nth counts from 0.
  const unit = (page: Page, n: number) => page.locator('.unit-item').nth(n - 1);

  test('opens an exercise for every unit, and keeps its tab when the language changes', async ({ page }) => {
    await page.goto('/learn/learning-path.html');
    // A set, because units share their exercises: the seven levels list 26 units between them, but
    // these lead to just 11 different addresses.
    const links = new Set<string>();
    // entries() counts from 0 and the tabs from 1, hence the level + 1 below.
    for (const [level, count] of [5, 4, 4, 4, 3, 3, 3].entries()) {
      await page.locator(`[data-lv="${level + 1}"]`).click();
      await expect(page.locator('.unit-item')).toHaveCount(count);
      for (const link of await page.locator('.unit-item').all())
        links.add((await link.getAttribute('href'))!);
    }
    await page.locator('#lpLangBtn').click();
    await page.getByRole('menuitemradio', { name: 'English' }).click();
    // The seventh level was the last one opened above, and it must still be the one shown after
    // the language has changed.
    await expect(page.locator('#progressText')).toHaveText('0 of 3 units done · 0%');
    await expect(page.locator('#levelName')).toHaveText('HSK7-9');
    expect(links.size).toBe(11);
    for (const link of links) expect((await page.request.get(`/learn/${link}`)).status(), link).toBe(200);
  });

  /** Goes through a series of choices, and answers so many of them wrongly. */
  async function practise(page: Page, mistakes = 0): Promise<void> {
    let wrong = 0;
    // The checks inside the loop look at the page as it is and don't wait, so the first question
    // has to be there before it starts.
    await expect(page.locator('.run-body[data-type]')).toBeVisible();
    while (!(await page.locator('.finish').isVisible())) {
      const gate = page.locator('#audioGateBtn');
      if (await gate.isVisible()) await gate.click();
      // A step that already offers the next button needs no answer and is simply passed.
      if (!(await page.locator('#next').isVisible())) {
        const right = await page.evaluate(() => {
          // Takes the first stored series it finds, and with it the question at the current place,
          // whose right option is found by its key.
          const kept = Object.keys(localStorage).find((key) => key.startsWith('korv_practice_'))!;
          const { items, at } = JSON.parse(localStorage.getItem(kept)!);
          const { options, correct } = items[at];
          return options.findIndex(({ key }: { key: string }) => key === correct);
        });
        await page
          .locator('.option')
          .nth(wrong++ < mistakes ? (right + 1) % 3 : right)
          .click();
      }
      await page.locator('#next').click();
    }
  }

  test('moves on when a unit is passed, and so does the home page', async ({ page }) => {
    await page.goto('/index.html');
    await expect(page.locator('#stQuestions')).toHaveText('0');
    await page.locator('.hero').click();
    await unit(page, 2).click();
    await expect(page).toHaveURL(/vocab-center/);
    // One mistake falls short of 80 % only in a series of fewer than five questions: three of four
    // is 75 %, whereas four of five would already finish the unit.
    await practise(page, 1);
    await expect(page.getByText('L’unité est terminée à partir de 80 %')).toBeVisible();
    await page.getByRole('button', { name: 'Nouvelle série' }).click();
    await practise(page);
    await page.getByRole('link', { name: 'Retour au parcours' }).click();
    await expect(page.locator('#progressText')).toHaveText('Unités terminées : 1 sur 5 · 20 %');
    // A string given to toHaveClass must be the whole class attribute, so the unit may carry no
    // other mark besides completed.
    await expect(unit(page, 2)).toHaveClass('unit-item completed');
    await page.goto('/index.html');
    await expect(page.locator('#stQuestions')).not.toHaveText('0');
  });

  test('a chapter or a list to read leads on to the practice that finishes its unit', async ({ page }) => {
    // Units 1 and 3 open something to read instead of a practice, and the way to finish them is
    // the link at that page.
    for (const n of [1, 3]) {
      await page.goto('/learn/learning-path.html');
      await unit(page, n).click();
      await page.getByRole('link', { name: 'S’exercer pour terminer l’unité' }).click();
      await expect(page.locator('.run-body')).toBeVisible();
      await page.locator('#backHome').click();
      await expect(page).toHaveURL(/learning-path/);
    }
  });
});

test('the level centre stands on the learning hub and in the search, and keeps interests', async ({
  page,
}) => {
  // Only trainLevel is set, with no test result beside it, and the centre must take the level from
  // that alone.
  await returning(page, 'fr', { trainLevel: '4' });
  await page.goto('/pages/search.html?q=niveau');
  await expect(page.locator('#searchList').getByRole('link', { name: /^Votre niveau/ })).toBeVisible();
  await page.goto('/pages/learn.html');
  await page.getByRole('link', { name: /^Votre niveau/ }).click();
  await expect(page.locator('.lc-level')).toHaveText('HSK 4');
  await expect(page.locator('#toPath')).toHaveAttribute('href', /learning-path\.html#4$/);
  await page.getByRole('button', { name: 'Cuisine chinoise' }).click();
  // The choice has to outlast a reload, so it can't live in the page alone.
  await page.reload();
  await expect(page.getByRole('button', { name: 'Cuisine chinoise' })).toHaveAttribute(
    'aria-pressed',
    'true',
  );
});
