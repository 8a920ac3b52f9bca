/*
 * Drives the exam pages in a browser the way a learner does, from choosing a paper through
 * answering and handing in to the result page and the error book. Before each test the page gets
 * fake voices and a French visitor, and the test then checks what is on screen, what localStorage
 * holds and what the exam service returns. Most tests share one path: answer from the question on
 * screen, confirm in the dialog, wait for the result page. Where minutes matter, the clock is
 * stopped before the exam loads and moved by hand. Other tests cut, alter or refuse requests and
 * storage.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/exams/service';
import { createAccount } from './kit/account';
import { stopClock } from './kit/clock';
import { fakeVoices, spoken } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 }, locale: 'fr-FR' });

test.beforeEach(async ({ page }) => {
  await fakeVoices(page);
  await returning(page, 'fr');
});

const place = (page: Page) => page.locator('.exam-place > :last-child');
const next = (page: Page) => page.getByRole('button', { name: 'Suivante' });
const options = (page: Page) => page.locator('#qOptions .option');

/** Answers every question from the one on screen with its first option. */
async function answerAll(page: Page) {
  // The end is found by the disabled next button, so the paper's length need not be known. An
  // option is clicked before that check, which means the last question is answered too.
  for (;;) {
    const at = await place(page).textContent();
    await options(page).first().click();
    if (await next(page).isDisabled()) break;
    await next(page).click();
    // Waits until the place has changed, say from "1 / 16" to "2 / 16". Without this the next
    // round could read the old place and click an option of the question just answered.
    await expect(place(page)).not.toHaveText(at!);
  }
}

async function handIn(page: Page, button = 'Rendre') {
  // Names match by part and without regard to case, so a plain "Rendre" would also find "Terminer
  // et rendre la copie". The exact match keeps the two buttons apart.
  await page.getByRole('button', { name: button, exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmer' }).click();
  // The trailing star lets the address end in a query or in nothing, so the helper serves exams
  // with and without a result_id.
  await page.waitForURL('**/hsk-result.html*');
}

test('from the home page to what to learn next, by taps alone', async ({ page }) => {
  await page.goto('/?nav=public');
  await page.locator('a[href*="exam-prep"]').first().click();
  await page.getByRole('link', { name: 'HSK 2.0' }).click();
  // The pattern is anchored at the start of the name and counts links that begin with HSK and a
  // digit. With one left, the click on "HSK 1" below has a single target.
  await expect(page.getByRole('link', { name: /^HSK \d/ })).toHaveCount(1);
  await page.getByRole('link', { name: 'HSK 1' }).click();
  await page.getByRole('link', { name: /Pour essayer/ }).click();
  await expect(page.getByRole('heading', { level: 1 })).toContainText('HSK 1');
  await page.getByRole('button', { name: /je commence/ }).click();

  await page.getByRole('button', { name: /Écouter/ }).click();
  // Matching an array also compares its length, so exactly one utterance must have been made, and
  // in Chinese.
  await expect.poll(() => spoken(page)).toMatchObject([{ lang: 'zh-CN' }]);
  await expect(page.locator('.ka-count')).toHaveText('1/2');
  await answerAll(page);
  await handIn(page, 'Terminer et rendre la copie');

  const wrongs = page.locator('.wrong-card');
  await expect(page.locator('#scoreTag')).toBeVisible();
  await expect(wrongs.first()).toContainText('Explication');
  // count() does not wait as the expectations do. The number of mistakes is therefore read after
  // the spinner has gone, or it could be taken from a half-built list.
  await expect(page.locator('.spinner')).toHaveCount(0);
  const mistakes = await wrongs.count();
  await expect(wrongs.first()).toContainText('diànhuà');
  await expect(wrongs.first()).toContainText('téléphoner');
  await wrongs.first().getByRole('button', { name: 'Écouter' }).click();
  await expect.poll(() => spoken(page)).toMatchObject([{ text: '打电话' }]);
  // A locator is looked up anew at each use. This one is checked on the result page and again,
  // after the click on the link, in the error book. A naturalWidth of 480 shows that the picture
  // has really loaded, not just that its element is there.
  const seen = page.locator('.past-question').first().getByRole('img').first();
  await expect(seen).toHaveJSProperty('naturalWidth', 480);
  await page.getByRole('link', { name: /carnet d’erreurs/ }).click();
  await expect(page.locator('.eb-card')).toHaveCount(mistakes);
  // The count of one holds for the whole book: the translation may not be printed a second time,
  // whether by another card or within the same one.
  await expect(page.getByText('téléphoner', { exact: true })).toHaveCount(1);
  await expect(seen).toHaveJSProperty('naturalWidth', 480);

  // Another language tells the mistakes anew.
  await page.evaluate(() => window.KorvaI18n!.setLocale('en'));
  await expect(page.locator('.eb-card').first()).toContainText('means “to make a phone call”');
});

test('the server comes to the same score, once, and for nobody else', async ({ page, browser }) => {
  await createAccount(page);
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.locator('#btnStart').click();
  await answerAll(page);
  await page.locator('#hsk3SubmitBtn').click();
  // The double click stands for an impatient learner. Two confirmations must still leave a single
  // attempt in the history, which is checked below as kept being 1.
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmer' }).dblclick();
  await page.waitForURL('**/hsk-result.html?result_id=*');
  await expect(page.locator('.wrong-card').first()).toContainText('Explication');

  // All values are collected in one go inside the page, since localStorage and the exam service
  // live there. The function can return plain data only, which is why the score is built as text:
  // a total of 16 with 9 wrongs, for instance, gives "7 / 16".
  const { found, kept, server, counted, book } = await page.evaluate(async () => {
    const last = JSON.parse(localStorage.getItem('korv_hsk_last_result')!);
    // If the history cannot be read, kept becomes false instead of a length, and the comparison
    // with 1 fails visibly.
    const history = await window.KorvaExamService!.getExamHistory('hsk1');
    return {
      found: `${last.total - last.wrongs.length} / ${last.total}`,
      kept: history.ok && history.data.length,
      server: last.provider,
      counted: Object.values(JSON.parse(localStorage.getItem('korvaStats_v1')!)),
      book: JSON.parse(localStorage.getItem('korv_error_book_v2')!),
    };
  });
  await expect(page.locator('#sCorrect')).toHaveText(found);
  expect([kept, server]).toEqual([1, 'grade_exam_v1']);
  // One entry in the array means that the statistics hold one top-level record. Under 1 it counts
  // 16 questions, and the word 苹果 once, so the double click has not been counted twice here
  // either.
  expect(counted).toMatchObject([{ 1: { q: 16, words: { 'hsk-vocab-苹果': 1 } } }]);
  // every() is also true for an empty book. The comparison of cards with wrong answers at the end
  // of the test rules that case out, because at least one wrong card was seen before.
  expect(book.every((entry: { synced?: boolean }) => entry.synced)).toBe(true);

  // browser.newPage() opens a context of its own, without the cookies and storage of the first
  // page. The second account then visits the very address that carries the first one's result_id
  // and must find no result.
  const other = await browser.newPage();
  await createAccount(other);
  await other.goto(page.url());
  await expect(other.locator('#paperName')).toHaveText('Pas encore de résultat');
  await other.close();

  const mistakes = await page.locator('.wrong-card').count();
  await page.goto('/learn/error-book.html');
  await expect(page.locator('.eb-card')).toHaveCount(mistakes);
});

test('a part ends when its time is up, and the next one begins', async ({ page }) => {
  // The clock has to be stopped before the page loads, so that the exam takes its starting time
  // from it.
  await stopClock(page);
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.locator('#btnStart').click();
  await expect(page.locator('#hsk3SectionTime')).toHaveText('20:00');
  await options(page).first().click();
  await page.clock.runFor(50);

  // Later parts stay closed until then.
  await page.locator('#hsk3AnswerCardBtn').click();
  // data-index counts from 0, so 9 is the tenth question. It belongs to a later part, and the
  // toast must refuse the jump.
  await page.locator('[data-index="9"]').click();
  await expect(page.locator('#global-toast')).toHaveText('Terminez d’abord les parties précédentes');
  await page.keyboard.press('Escape');

  // 1,200,000 ms are the 20 minutes shown at the start, enough to use up the first part. The
  // single answer given before must be the one that the transition reports.
  await page.clock.runFor(1200_000);
  await expect(page.locator('#transitionTitle')).toHaveText('Écoute : partie terminée');
  await expect(page.locator('#transitionAnswered')).toHaveText('1');
  await expect(next(page)).toBeHidden();
  await page.locator('#btnNextSection').click();
  await expect(page.locator('#sectLabel')).toContainText('Lecture');
  // Going back from the first question of the new part would reopen a closed one. The toast
  // explains the refusal, and the label must still name the reading part.
  await page.getByRole('button', { name: 'Précédente' }).click();
  await expect(page.locator('#global-toast')).toContainText('ses réponses ne changent plus');
  await expect(page.locator('#sectLabel')).toContainText('Lecture');
  await page.clock.runFor(1200_000);
  await page.locator('#btnNextSection').click();
  // One of the 16 questions was answered, so the dialog has to warn of the 15 left open.
  await expect(page.getByRole('dialog')).toContainText('15');
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmer' }).click();
  await page.waitForURL('**/hsk-result.html');
  // Two parts of 20 minutes each were run to their end, which makes 40.
  await expect(page.locator('#sDuration')).toHaveText('40');
});

test('an interrupted exam goes on with its answers and its time', async ({ page }) => {
  await stopClock(page);
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.locator('#btnStart').click();
  await options(page).nth(1).click();
  await next(page).click();
  // 61 seconds from 20:00 leave 18:59, the value expected once the exam is resumed. Reloading must
  // neither refill the time nor lose the position on question 2.
  await page.clock.runFor(61_000);
  await page.reload();

  await expect(page.locator('#resumeBar')).toContainText('1/16');
  await page.locator('#btnResume').click();
  await expect(place(page)).toHaveText('2 / 16');
  await expect(page.locator('#hsk3SectionTime')).toHaveText('18:59');
  await page.getByRole('button', { name: 'Précédente' }).click();
  await expect(options(page).nth(1)).toHaveClass(/selected/);

  await page.reload();
  await page.locator('#btnDiscard').click();
  // The second reload shows that discarding reached the storage: a bar that was merely hidden
  // would come back here.
  await page.reload();
  await expect(page.locator('#btnStart')).toBeVisible();
  await expect(page.locator('#resumeBar')).toBeHidden();
});

test('a free training that was interrupted goes on as one, at its question', async ({ page }) => {
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.locator('#modePractice').click();
  await page.locator('#btnStart').click();
  await options(page).nth(1).click();
  await page.locator('#hsk3AnswerCardBtn').click();
  // Index 11 is question 12, reached by a jump instead of by answering up to it. This makes the
  // saved position differ from the number of answers, which is 1, so resuming by the count of
  // answers would land elsewhere.
  await page.locator('button[data-index="11"]').first().click();
  await expect(place(page)).toHaveText('12 / 16');
  await page.reload();
  await page.locator('#btnResume').click();
  await expect(place(page)).toHaveText('12 / 16');
  // The draft has to remember its mode as well. Resumed as a timed exam, it would show the time of
  // the part.
  await expect(page.locator('#hsk3SectionTime')).toBeHidden();
});

test('the start button asks before it gives up earlier answers', async ({ page }) => {
  // Each call loads the page anew and thereby leaves a running exam without handing it in. What is
  // found afterwards comes from the saved draft.
  const open = () => page.goto('/learn/exam-test.html?paper=hsk1');
  const dialog = page.getByRole('dialog');
  await open();
  await page.locator('#btnStart').click();
  await options(page).nth(1).click();
  await open();
  await page.locator('#btnStart').click();
  // With a draft at hand the start button opens this dialog first. The test takes both ways out:
  // resuming keeps the second option selected, starting over clears it.
  await expect(dialog).toContainText('Réponses gardées : 1 sur 16');
  await dialog.getByRole('button', { name: 'Reprendre' }).click();
  await expect(options(page).nth(1)).toHaveClass(/selected/);
  await expect(page.locator('#resumeBar')).toBeHidden();

  await open();
  await page.locator('#btnStart').click();
  await dialog.getByRole('button', { name: 'Recommencer' }).click();
  await expect(options(page).nth(1)).not.toHaveClass(/selected/);
});

test('exams that the server missed reach their account later, each as its own attempt', async ({ page }) => {
  const grading = '**/cloud/procedure/grade_exam';
  // Takes one exam with a single answer, the option at the given index, and hands it in. Different
  // options make the two attempts recognisable by their answers later.
  const take = async (option: number) => {
    await page.goto('/learn/exam-test.html?paper=hsk1');
    await page.locator('#modePractice').click();
    await page.locator('#btnStart').click();
    await options(page).nth(option).click();
    await handIn(page);
  };
  // A guest's exam goes to the first account that signs in.
  await take(0);
  await createAccount(page);
  // Requests for grading now fail while the rest of the network works. The exam must still reach
  // its result page, and its grading stays owed until the route is lifted and another page is
  // opened.
  await page.route(grading, (route) => route.abort());
  await take(1);
  await page.unroute(grading);
  await page.goto('/learn/training.html');
  // Flattens the history into attempt numbers and answers, for example [1, 'T', 2, 'F']. A failed
  // call gives false, which the poll treats as an empty list and tries again. An attempt sent
  // twice would add entries and make the comparison fail.
  const sent = () =>
    page.evaluate(async () => {
      const history = await window.KorvaExamService!.getExamHistory('hsk1');
      return (
        history.ok && history.data.flatMap(({ attempt, answers }) => [attempt, ...Object.values(answers!)])
      );
    });
  // Either may be the first that gets through.
  await expect.poll(async () => [...((await sent()) || [])].sort()).toEqual([1, 2, 'F', 'T']);

  // The next learner on the device has taken none.
  await createAccount(page);
  await page.goto('/learn/hsk-result.html');
  await expect(page.locator('#paperName')).toHaveText('Pas encore de résultat');
  // An empty array, and not false, is required: the history was read successfully and has nothing
  // from the account before.
  expect(await sent()).toEqual([]);
});

test('a practice has no clock, lets one go anywhere, and works by keyboard', async ({ page }) => {
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.locator('#modePractice').focus();
  await page.keyboard.press('Enter');
  await page.locator('#btnStart').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('timer')).toHaveCount(0);
  // In practice there is no limit of plays, so the counter stays empty.
  await expect(page.locator('.ka-count')).toHaveText('');

  // From the question: its sound, its first answer.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(options(page).first()).toHaveClass(/selected/);
  // The focus is set by hand this once. After Escape the next Enter must open the card again,
  // which works only if closing it gives the focus back to this button.
  await page.locator('#hsk3AnswerCardBtn').focus();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Escape');
  await expect(page.locator('#hsk3AnswerMask')).toHaveCount(0);
  await page.keyboard.press('Enter');
  await page.locator('[data-index="15"]').focus();
  await page.keyboard.press('Enter');
  await expect(place(page)).toHaveText('16 / 16');
  await handIn(page);
  // Only the first question was answered, and its first option may be right or wrong. The 15 left
  // open count as wrong, hence 15 or 16.
  await expect(page.locator('#sWrong')).toHaveText(/15|16/);
});

test('only what was heard uses up a play, and going back gives no new ones', async ({ page }) => {
  const count = page.locator('.ka-count');
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.locator('#btnStart').click();
  await expect(page.getByText('L’image montre-t-elle ce que vous entendez')).toBeVisible();
  await page.getByRole('button', { name: /Écouter/ }).click();
  // Moves on right after the sound was started. The counter shows plays used, so the second
  // question stands at 0/2, and the first one must still be at 1/2 on return.
  await next(page).click();
  await expect(count).toHaveText('0/2');
  await page.getByRole('button', { name: 'Précédente' }).click();
  await expect(count).toHaveText('1/2');

  // The fake voices are replaced before the next load, now with an English one alone. Chinese text
  // then has nothing to speak it.
  await fakeVoices(page, [{ name: 'Korva English', lang: 'en-US' }], { late: 100, perSecond: 3 });
  await page.goto('/learn/exam-test.html?paper=hsk1_full');
  await expect(page.getByText('pas de voix chinoise')).toBeVisible();
  await page.locator('#btnStart').click();
  await page.getByRole('button', { name: /Écouter/ }).click();
  // The play is counted when it starts and given back once nothing was heard. Both states are
  // awaited in this order; checking 0/2 alone would also pass if the button did nothing.
  await expect(count).toHaveText('1/2');
  await expect(count).toHaveText('0/2');
});

test('an exam opened by a direct link speaks the language of the browser, and keeps it', async ({
  browser,
}) => {
  // German is not offered, so it falls back to French, while British English leads to plain
  // English. These pages have contexts of their own and no visitor prepared by the setup above.
  for (const [language, code, start] of [
    ['de-DE', 'fr', /je commence/],
    ['en-GB', 'en', /start/],
  ] as const) {
    const page = await browser.newPage({ locale: language });
    await page.goto('/learn/exam-test.html?paper=hsk1');
    await expect(page.locator('#btnStart')).toHaveText(start);
    await expect.poll(() => page.evaluate(() => localStorage.getItem('korva_i18n_locale'))).toBe(code);
    // The label is read a second time once the translation script has its locale. It must not
    // change then, or the learner would see the language switch after the page had opened.
    await page.waitForFunction(() => window.KorvaI18n?.getLocale());
    await expect(page.locator('#btnStart')).toHaveText(start);
    await page.close();
  }
});

test('other scripts steer the exam by its names', async ({ page }) => {
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.locator('#btnStart').click();
  // A string is run as a script in the page, which reaches its global functions without types for
  // them. Marking comes first, so that the card opens with question 1 both marked and current.
  await page.evaluate('hsk3ToggleMark(); hsk3OpenAnswerCard()');
  await expect(page.locator('button.marked.current')).toHaveAttribute('data-index', '0');
  await page.evaluate('hsk3CloseAnswerCard()');

  // The plain list of questions, out of sight here, keeps to the order of the parts.
  const numbers = page.locator('#navSections button');
  // A real click would wait for the button to become visible. The event is dispatched directly
  // because the list is out of sight at this width.
  await numbers.nth(9).dispatchEvent('click');
  await expect(page.locator('#global-toast')).toHaveText('Terminez d’abord cette partie');
  await numbers.nth(3).dispatchEvent('click');
  await expect(place(page)).toHaveText('4 / 16');
  await page.evaluate('hsk3UpdateHeader("", "", "", "Sujet")');
  await expect(page.locator('#hsk3PaperName')).toHaveText('Sujet');

  await page.goto('/learn/exams.html?level=1');
  // Empties the groups and has them drawn again through the global names. Exactly one link for the
  // paper shows that it neither got lost nor appeared twice.
  await page.evaluate('examGroups.replaceChildren(); renderManifestPapers("1")');
  await expect(page.getByRole('link', { name: /À table/ })).toHaveCount(1);
});

test('what cannot be opened says so', async ({ page }) => {
  // The real script is fetched and a line added at its end, so the other papers stay as they are.
  // The added paper names a question that does not exist.
  await page.route('**/exam-papers-hsk1-hsk2.js*', async (route) => {
    const script = await (await route.fetch()).text();
    const broken = `ExamPapersV2.papers.hsk1_broken = { sections: [{ key: 'reading', name: '', parts: [{ question_ids: ['gone'] }] }] };`;
    await route.fulfill({ body: `${script}\n${broken}`, contentType: 'text/javascript' });
  });
  // Works the same way on the manifest: one listed paper is switched off after the list has been
  // built.
  await page.route('**/hsk-real-papers-manifest.js*', async (route) => {
    const script = await (await route.fetch()).text();
    const closed = 'KorvaPaperManifest.papers.find(({ id }) => id === "hsk1_10902").disabled = true;';
    await route.fulfill({ body: `${script}\n${closed}`, contentType: 'text/javascript' });
  });
  // Four ways to fail: an unknown paper, one whose question cannot be found, one that is switched
  // off, and a name containing markup. The last has to appear as text in the message, like the
  // others in capitals.
  for (const paper of ['hsk1_99999', 'hsk1_broken', 'hsk1_10902', 'hsk1_<img src=x onerror=alert(1)>']) {
    await page.goto(`/learn/exam-test.html?paper=${encodeURIComponent(paper)}`);
    await expect(page.locator('#paperUnavailableBox')).toContainText(paper.toUpperCase());
    await expect(page.locator('#btnStart')).toHaveCount(0);
  }

  await page.goto('/learn/exam-test.html?paper=hsk2');
  await page.waitForURL('**/exams.html?level=1');
  // The encoded level reads <b>7 and must show up in the heading letter by letter, not as bold
  // type.
  await page.goto('/learn/exams.html?level=%3Cb%3E7');
  await expect(page.getByRole('heading', { name: /<b>7/ }).first()).toBeVisible();
});

test('papers of HSK 4 are there for who asks for them, and for nobody to open', async ({ page }) => {
  const fetched: string[] = [];
  // The listener is added before the first navigation, so no early request escapes it. The list is
  // compared after a link has become visible, when the level 1 page has drawn its papers.
  page.on('request', (request) => {
    if (/hsk4-\w+-papers/.test(request.url())) fetched.push(request.url());
  });
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.goto('/learn/exams.html?level=1');
  await expect(page.locator('#examGroups a:visible').first()).toBeVisible();
  expect(fetched).toEqual([]);

  await page.goto('/learn/exams.html?level=4');
  await expect(page.locator('#examGroups')).not.toBeEmpty();
  // The function is handed to the page and runs there, so it can use window but no variable of the
  // test.
  const papers = () => Object.keys(window.ExamPapersV2!.papers).filter((key) => key.startsWith('hsk4_mock_'));
  expect(await page.evaluate(papers)).toHaveLength(19);
  await expect(page.locator('#examGroups a:visible')).toHaveCount(0);
  // Nor does anything count what nobody can open.
  await expect(page.locator('.exam-group-head')).toHaveCount(0);

  await page.goto('/learn/exam-test.html?paper=hsk4_mock_07');
  await expect(page).toHaveURL(/\/exams\.html\?level=1$/);
});

test('without a network the device keeps the result; without storage too, the exam stays', async ({
  page,
  context,
}) => {
  await createAccount(page);
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.locator('#modePractice').click();
  await page.locator('#btnStart').click();
  await options(page).first().click();
  await context.setOffline(true);

  await page.evaluate(() => {
    // Storage refuses this one key as if it were full, while other writes pass through the kept
    // original. The refusal ends when window.room exists. A reload would undo both the patch and
    // the flag, so the test stays on this page.
    const set = Storage.prototype.setItem;
    Storage.prototype.setItem = function (key, value) {
      if (key === 'korv_hsk_last_result' && !('room' in window))
        throw new DOMException('', 'QuotaExceededError');
      set.call(this, key, value);
    };
  });
  await page.locator('#hsk3SubmitBtn').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmer' }).click();
  await expect(page.getByRole('dialog')).toContainText('Vos réponses sont toujours là');
  await page.getByRole('dialog').getByRole('button', { name: 'J’ai compris' }).click();
  await expect(options(page).first()).toHaveClass(/selected/);

  await page.evaluate(() => Object.assign(window, { room: true }));
  // handIn is not used here, because it would wait for the result page at once. That page comes
  // after the message has been seen and the connection is back, with no further click.
  await page.getByRole('button', { name: 'Rendre', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmer' }).click();
  await expect(page.getByText('dès que la connexion reviendra')).toBeVisible();
  await context.setOffline(false);
  await page.waitForURL('**/hsk-result.html');
  await expect(page.locator('#sWrong')).toHaveText(/15|16/);
});

test('a written answer stays with its question, and the last ones have a picture', async ({ page }) => {
  // All 96 places hold the same question w. Answers filed under the question's id would appear in
  // every place, so the empty field on the second question proves that they are kept by place.
  const paper = `ExamPapersV2.papers.hsk1_writing = { name: 'W', sections: [{ key: 'writing', name: '书写', parts: [{ part: 1, question_ids: Array(96).fill('w') }] }] };
    ExamPapersV2.questions.w = { id: 'hsk1_w_1', title: {}, template: { name: 'picture_writing' }, behavior: {}, scoring: { mode: 'keywords' },
      content: { items: [{ kind: 'text', text: '看图写句子' }] }, interaction: { type: 'writing' } };`;
  await page.route('**/exam-papers-hsk1-hsk2.js*', async (route) => {
    const script = await (await route.fetch()).text();
    await route.fulfill({ body: `${script}\n${paper}`, contentType: 'text/javascript' });
  });
  // Answers the request for the writing picture with another image from the same site. The address
  // is built from the page's own, so the test does not depend on host or port.
  await page.route('**/images/hsk4/1_writing_pic1.jpeg', async (route) =>
    route.fulfill({
      response: await route.fetch({ url: new URL('/images/learn/hsk1/cup.jpg', page.url()).href }),
    }),
  );
  await page.goto('/learn/exam-test.html?paper=hsk1_writing');
  await page.locator('#btnStart').click();
  await page.locator('#writingInput').fill('我在家。');
  await next(page).click();
  await expect(page.locator('#writingInput')).toHaveValue('');
  await page.getByRole('button', { name: 'Précédente' }).click();
  await expect(page.locator('#writingInput')).toHaveValue('我在家。');

  await page.locator('#hsk3AnswerCardBtn').click();
  // Index 95 is question 96, the last of the paper.
  await page.locator('[data-index="95"]').click();
  // Sharpened in the page.
  await expect(page.locator('.exam-picture img')).toHaveAttribute('src', /^data:image\/jpeg/);
});

test('the question engine stands in for components that did not load', async ({ page }) => {
  // The script is cut off before the first load. Choosing, moving on and coming back must still
  // work, with the selected option kept.
  await page.route('**/unified-q-renderer.js*', (route) => route.abort());
  await page.goto('/learn/exam-test.html?paper=hsk1');
  await page.locator('#btnStart').click();
  await options(page).nth(1).click();
  await next(page).click();
  await page.getByRole('button', { name: 'Précédente' }).click();
  await expect(options(page).nth(1)).toHaveClass(/selected/);
});
