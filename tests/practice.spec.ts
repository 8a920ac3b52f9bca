/*
 * Goes through the practice pages as a learner would: answering, missing, running out of time,
 * reloading and listening. Questions come in an order the tests don't know, so they read the word
 * or type on screen and look up the fitting answer in a table or in the site's data files. What an
 * answer leaves behind is checked on other pages or in localStorage. Voices are faked before each
 * test, and spoken tells what was said.
 */
import type { Page } from '@playwright/test';
import { unpacked } from '../src/practice/pack';
import { withoutTones } from '../src/syllabus/syllables';
import { createAccount } from './kit/account';
import { stopClock } from './kit/clock';
import { fakeVoices, spoken } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

test.beforeEach(async ({ page }) => {
  // Pages with listening tasks look for a Chinese voice, so the fake ones must be there before any
  // page opens. A test may call this again with other voices.
  await fakeVoices(page);
  // A check has shown that they know the words of HSK 3.
  const result = { level: 3, mode: 'target3', acc: 100 };
  await returning(page, 'fr', { korv_level_test_result: JSON.stringify(result) });
});

/** The word on screen, and its meaning. */
const words: Record<string, string> = { 茶: 'thé', 咖啡: 'café', 苹果: 'pomme' };
const asked = (page: Page) => page.locator('.pr-word').innerText();

test('a word that was missed in a lesson’s flash stands in the error book and is due in the vocabulary centre', async ({
  page,
}) => {
  await stopClock(page);
  const query = new URLSearchParams({ level: '1', words: Object.keys(words).join(), from: 'lecon-5' });
  await page.goto(`/learn/flash-practice.html?${query}`);

  // Any of the three words may come first, so the test keeps the one it got and follows it through
  // the error book and the vocabulary centre.
  const missed = await asked(page);
  // Leaves out the option with the right meaning and takes the first of the others, which is wrong
  // for certain.
  await page.locator('.option').filter({ hasNotText: words[missed] }).first().click();
  // Screen readers are told a moment after the eye.
  await page.clock.runFor(200);
  await expect(page.getByRole('heading', { name: 'Pas tout à fait' })).toBeVisible();
  await expect(page.locator('.verdict')).toContainText(words[missed]!);
  await page.getByRole('button', { name: 'Question suivante' }).click();

  // Left in the middle, it goes on with the same word; then the time runs out.
  const second = await asked(page);
  await page.reload();
  // The same word after the reload shows that the place in the set was kept, and that the answered
  // question isn't asked again.
  expect(await asked(page)).toBe(second);
  // Six seconds without an answer use up the time for this question, which then counts as not
  // right.
  await page.clock.runFor(6000);
  await expect(page.getByRole('heading', { name: 'Temps écoulé' })).toBeVisible();
  await page.getByRole('button', { name: 'Question suivante' }).click();
  await page.getByText(words[await asked(page)]!, { exact: true }).click();
  // After the last answer nobody presses a button: the result appears once this second has passed.
  // One of three is right, after a miss and a timeout.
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
  // The question may show the word or its meaning. The anchors ask for the whole text, so another
  // word that merely contains it doesn't pass.
  await expect(page.locator('.pr-word, .pr-meaning')).toHaveText(new RegExp(`^(${word}|${meaning})$`));
});

/** Every page that lessons, the path, the tests and the training centre link to, with what it asks for. */
const pages: [address: string, asks: RegExp][] = [
  ['training-run.html?level=2&v=20261026a', /vocab_pick|read_cloze_pick/],
  ['training-run.html?types=picture_speak&level=7-9', /^picture_speak$/],
  ['quick-practice.html?level=1', /vocab_pick|read_pinyin_pick/],
  ['dialogue-practice.html', /dialog_pick/],
  ['memory-practice.html', /pairs/],
  ['story-practice.html', /read|listen_long_pick/],
  ['reading-practice.html', /read|read_comprehension_pick/],
  ['idiom-practice.html?level=3', /meet|vocab_pick/],
  ['writing-practice.html', /order_input|write_sentence_guided/],
  ['writing-hanzi.html?level=1', /write_hanzi_input/],
  ['writing-pinyin.html?level=1', /write_pinyin_input/],
  ['writing-sentence.html?level=1', /write_picture_essay/],
  ['translate-fr2cn.html?level=1', /translate_foreign_to_cn_input/],
];

test('each practice page runs what its name promises, to its end', async ({ page }) => {
  // A minute has two questions; a new word is shown before its own.
  await page.addInitScript(() => localStorage.setItem('trainMinutes', '1'));
  for (const [address, asks] of pages) {
    await page.goto(`/learn/${address}`);
    const end = page.locator('.finish');
    const next = page.locator('#next');
    // Two questions, each perhaps after a page that shows its word, make four steps at most.
    for (let i = 0; i < 4; i++) {
      // Checked on each step, so a set that begins with the right type and drifts to another fails
      // too. The address is the message that tells which page it was.
      await expect(page.locator('.run-body'), address).toHaveAttribute('data-type', asks);
      const gate = page.locator('#audioGateBtn');
      // Pages with sound first ask for a press, and the answers come after it.
      if (await gate.isVisible()) await gate.click();
      if (await page.locator('.tile').first().isVisible()) {
        // The test doesn't know the pairs, so it tries each word with the meanings that are still
        // open.
        for (const word of await page.locator('.pr-pairs > :first-child .tile').all())
          for (const meaning of await page.locator('.pr-pairs > :last-child .tile:enabled').all()) {
            // A matched word is disabled. Leaving at once matters, as the meanings are found by
            // their position among the enabled tiles, and those shift with each match.
            if (await word.isDisabled()) break;
            // A wrong guess can release the word, so it is pressed again before the next meaning,
            // but not when it is still held, as that might let it go.
            if ((await word.getAttribute('aria-pressed')) === 'false') await word.click();
            await meaning.click();
          }
      } else if (await page.locator('#giveUp').isVisible()) await page.locator('#giveUp').click();
      else if (!(await next.isVisible())) await page.locator('.option').first().click();
      await next.click();
      if (await end.isVisible()) break;
    }
    await expect(end, address).toBeVisible();
  }
});

test('a typed answer needs neither tones nor signs, and a wrong one shows what it lacks', async ({
  page,
}) => {
  await page.goto('/learn/training-run.html?types=write_pinyin_input&level=1');
  const sentence = page.locator('.pr-text');
  // Works out what to type for the sentence on screen from the same data that the page uses. It
  // looks through the six packs of level 1, so it must be called again for each sentence.
  const read = async () => {
    const zh = await sentence.innerText();
    const packs = [0, 1, 2, 3, 4, 5].map((pack) =>
      page.request.get(`/data/practice/fr/items-1-${pack}.json`),
    );
    const items = (await Promise.all(packs.map(async (pack) => unpacked(await (await pack).json())))).flat();
    // The analysis begins with the sentence followed by a space and a bracket. Including these in
    // the comparison keeps a sentence from matching a longer one that starts alike.
    const item = items.find(
      ({ type, analysis }) => type === 'write_pinyin_input' && analysis.text.startsWith(`${zh} (`),
    );
    // Takes away tones, then whatever is neither letter nor space, then capitals, so that "Nǐ
    // hǎo!" would be typed as "ni hao".
    return withoutTones(String(item!.correct))
      .replace(/[^\p{L} ]/gu, '')
      .toLowerCase();
  };
  await page.getByRole('textbox').fill(await read());
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Juste' })).toBeVisible();
  // The first Enter checks the answer, and this one goes on to the next sentence, which read then
  // looks up.
  await page.keyboard.press('Enter');
  const syllables = (await read()).split(' ');
  // Leaves out the last syllable; the verdict must mark at least one place where something is
  // missing.
  await page.getByRole('textbox').fill(syllables.slice(0, -1).join(' '));
  await page.getByRole('button', { name: 'Vérifier' }).click();
  await expect(page.locator('.verdict mark')).not.toHaveCount(0);

  // Another length and level, chosen on the way, count at once.
  await page.getByRole('button', { name: 'Réglages', exact: true }).click();
  await page.getByRole('button', { name: '30 minutes' }).click();
  await page.getByRole('button', { name: 'HSK2' }).click();
  await page.keyboard.press('Escape');
  // Two questions a minute, so 30 minutes make 60. The bar changes without a new set being
  // started.
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuemax', '60');
  expect(await page.evaluate(() => [localStorage['trainMinutes'], localStorage['trainLevel']])).toEqual([
    '30',
    '2',
  ]);
});

test('a device without a Chinese voice isn’t asked to listen', async ({ page }) => {
  // Replaces the voices from beforeEach by a single French one, so nothing on the device can speak
  // Chinese.
  await fakeVoices(page, [{ name: 'Thomas', lang: 'fr-FR' }]);
  await page.goto('/learn/training-run.html?types=listen_dictation_input,vocab_pick');
  // The listening type was asked for first and is passed over in favour of the other one. A page
  // made of listening alone says why it can't go on.
  await expect(page.locator('.run-body')).toHaveAttribute('data-type', /vocab_pick|common_multi_select/);
  await page.goto('/learn/story-practice.html');
  await expect(page.getByRole('heading', { name: 'Pas de voix chinoise' })).toBeVisible();
});

test('a story is read aloud once, and its questions leave it at that', async ({ page }) => {
  await fakeVoices(page);
  await page.goto('/learn/story-practice.html');
  await page.locator('#audioGateBtn').click();
  await expect.poll(() => spoken(page)).toHaveLength(1);
  await page.locator('#next').click();
  await expect(page.locator('.run-body')).toHaveAttribute('data-type', 'listen_long_pick');
  // Going on to the question must not start the story again; the second reading comes from the
  // button below.
  expect(await spoken(page)).toHaveLength(1);
  await page.getByRole('button', { name: 'Réécouter l’histoire' }).click();
  await expect.poll(() => spoken(page)).toHaveLength(2);
});

test('types ticked in the training centre make a set of exactly these', async ({ page }) => {
  await page.goto('/learn/training.html?nav=public');
  await page.getByLabel('Trouver l’erreur').check();
  await page.getByLabel('Choisir le mot').check();
  await page.getByRole('link', { name: 'Commencer', exact: true }).click();
  // A set, because six questions repeat their types; what counts is which types turn up, not how
  // often.
  const asked = new Set();
  for (let i = 0; i < 6; i++) {
    asked.add(await page.locator('.run-body').getAttribute('data-type'));
    // Gives up where that is offered and otherwise takes an option: last() picks whichever of the
    // two stands later in the page.
    await page.locator('#giveUp, .option').last().click();
    await page.locator('#next').click();
  }
  // Two ticks lead to three types, since common_multi_select comes along with them. Sorting makes
  // the comparison independent of the order in which they were asked.
  expect([...asked].sort()).toEqual(['common_multi_select', 'read_find_error_pick', 'vocab_pick']);
});

test('an account’s questions join the quick practice, and a guest never sees their answers', async ({
  page,
}) => {
  let asked = 0;
  page.on('request', (request) => {
    if (request.postData()?.includes('question_bank')) asked++;
  });
  await page.goto('/learn/quick-practice.html?level=1');
  // Tells for three questions of level 1 whether the row has the field correct_answer at all, not
  // what it holds. A failed request gives false instead of a list, so it can't pass for either
  // case.
  const answers = () =>
    page.evaluate(async () => {
      const rows = await window.KorvaQuestionBankService!.getByLevel('1', 3);
      return rows.ok && rows.data.map((row) => 'correct_answer' in row);
    });
  await expect(page.locator('.run-body')).toBeVisible();
  // Waits for the network to fall quiet, so that a late request would still be counted. The check
  // of asked has to come before answers(), which asks for the question bank itself.
  await page.waitForLoadState('networkidle');
  expect(asked).toBe(0);
  expect(await answers()).toEqual([false, false, false]);

  const { id, email } = await createAccount(page);
  // The page learns who is signed in from this entry, hence the reload after it is written.
  await page.evaluate((session) => localStorage.setItem('korv_auth_session_v1', JSON.stringify(session)), {
    userId: id,
    email,
    source: 'cloudbase',
  });
  await page.reload();
  expect(await answers()).toEqual([true, true, true]);
  await expect
    .poll(() => page.evaluate(() => window.CloudPracticeSource!.getStats().cloudCount))
    .toBeGreaterThan(100);
  // They join while the first questions are being answered.
  await expect(async () => {
    // The block is repeated until it passes, and each try answers one more question. The kept set
    // is looked at after each answer, until a question type from the account's bank has joined it.
    await page.locator('.option').first().click();
    await page.locator('#next').click();
    const kept = await page.evaluate(() => localStorage['korv_practice_quick-practice 1']);
    expect(kept).toContain('read_sentence_pick');
  }).toPass();
});

test('a sample centre counts each answer once and tells what was kept', async ({ page }) => {
  await page.goto('/learn/practice-center.html');
  await page.locator('[data-center=writing]').click();
  for (let i = 0; i < 4; i++) {
    const field = page.locator('#user-input');
    await field.fill('ni hao');
    await field.press('Enter');
    // The second Enter comes after the answer was judged and must not count again: four rounds end
    // with a total of 4, not 8.
    await field.press('Enter');
    await expect(page.locator('#explanation-area')).toContainText('❌ 错误 Incorrect');
    await page.locator('#next-btn').click();
  }
  await expect(page.getByText('📝 总题数: 4')).toBeVisible();
  await expect(page.getByText('Learning records saved locally')).toBeVisible();
  expect(await page.evaluate(() => JSON.parse(localStorage['korvanest_learning_records']).length)).toBe(4);

  // Words in order, then pairs, each put right after a slip.
  await page.getByRole('button', { name: 'Other Centers' }).click();
  await page.locator('[data-center=reading]').click();
  // The right answers come from the file behind the page, so the test keeps working when its
  // questions change.
  const { questions } = await (await page.request.get('/data/mock-questions.json')).json();
  const reading = questions.filter((one: { primary_center: string }) => one.primary_center === 'reading');
  // The exact text keeps a short word from also matching a button whose text merely contains it.
  const touch = (area: string, text: string) =>
    page
      .locator(`${area} button`)
      .filter({ has: page.getByText(text, { exact: true }) })
      .click();
  for (const { answer } of reading) {
    if (Array.isArray(answer)) {
      // The slip: the last word goes into the answer first and is then touched there, which puts
      // it back into the pool. After that the words follow in their right order.
      for (const area of ['#ordering-pool', '#ordering-answer-area']) await touch(area, answer.at(-1));
      for (const word of answer) await touch('#ordering-pool', word);
    } else {
      const pairs = Object.entries<string>(answer);
      // Joins the first word to the second reply, then goes through the right pairs. With a–1 and
      // b–2 the touches are a–2, a–1, b–2, so the later choice for a must replace the first. This
      // needs at least two pairs in a question.
      for (const [asked, reply] of [[pairs[0]![0], pairs[1]![1]] as const, ...pairs]) {
        await touch('.matching > :first-child', asked);
        await touch('.matching > :last-child', reply);
      }
    }
    await page.locator('#submit-btn').click();
    await page.locator('#next-btn').click();
  }
  await expect(page.getByText('100.0%')).toBeVisible();
});

test('by keyboard every option can be chosen, and arrows answer nothing on their way', async ({ page }) => {
  await page.goto('/learn/quick-practice.html?level=1');
  const judged = page.locator('.verdict');
  // Tab enters the group at its first option and two arrows lead to the third, index 2. Moving
  // must not choose, unlike in a native radio group, as choosing answers the question.
  for (const key of ['Tab', 'ArrowDown', 'ArrowDown']) await page.keyboard.press(key);
  await expect(page.getByRole('radio').nth(2)).toBeFocused();
  await expect(judged).toHaveCount(0);
  await page.keyboard.press('Enter');
  await expect(judged).toBeVisible();
  // With the verdict on screen, the same key goes on to the next question.
  await page.keyboard.press('Enter');
  await expect(judged).toHaveCount(0);
  // A digit answers directly, without moving the focus there first.
  await page.keyboard.press('4');
  await expect(judged).toBeVisible();
});
