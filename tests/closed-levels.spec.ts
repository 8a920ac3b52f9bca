/** Levels that this edition doesn't open yet: with their gates lifted, their papers can be taken all the same. */
import type { Page } from '@playwright/test';
import type {} from '../src/exams/sample/exam';
import { fakeVoices } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 }, locale: 'fr-FR' });

test.beforeEach(async ({ page }) => {
  await fakeVoices(page);
  await returning(page, 'fr');
});

/** Opens the exam screen for a paper of any level; tells whether there is such a paper. */
async function openPaper(page: Page, key: string): Promise<boolean> {
  // The route must be in place before the navigation below. The page is really fetched, and only
  // its body is altered.
  await page.route('**/learn/exam-test.html*', async (route) => {
    const response = await route.fetch();
    // Matches the redirect call up to its first closing parenthesis. The word undefined takes its
    // place as an expression, so the script around it still parses.
    const gate = /location\.replace\(["']exams\.html[^)]*\)/;
    await route.fulfill({ response, body: (await response.text()).replace(gate, 'undefined') });
  });
  await page.goto(`/learn/exam-test.html?paper=${key}`);
  return page.evaluate(
    (key) => !window.KorvaPaperManifest?.papers.find(({ id }) => id === key)?.disabled,
    key,
  );
}

/** Answers every question with its first option, or in words. */
const answerAll = (page: Page) =>
  page.evaluate(async () => {
    const writing = document.querySelector<HTMLTextAreaElement>('#writingInput')!;
    const next = document.querySelector<HTMLButtonElement>('#hsk3NextBtn')!;
    // The count starts at 1 because a question is already on screen. With 60 questions, Next is
    // clicked 59 times, is then disabled, and 60 is returned.
    for (let count = 1; ; count++) {
      // The visibility of the writing field decides which kind of question this is.
      if (writing.hidden) document.querySelector<HTMLElement>('#qOptions .option')!.click();
      else {
        writing.value = '我每天都学习汉语。';
        // Setting a value from a script fires no event, so the page has to be told of the text.
        writing.dispatchEvent(new Event('input'));
      }
      if (next.disabled) return count;
      next.click();
      // Gives the page a frame to show the next question before the writing field and the button
      // are looked at again.
      await new Promise(requestAnimationFrame);
    }
  });

// The last number counts the questions that aren't graded: of the 100 in hsk4_41001, 5 are free,
// and the result must read "… / 95".
for (const [key, questions, free] of [
  ['hsk2_20901', 60, 0],
  ['hsk3_31110', 70, 0],
  ['hsk4_41001', 100, 5],
  ['hsk5_51332', 100, 2],
] as const)
  test(`the paper ${key} is taken, handed in and graded on the device`, async ({ page }) => {
    // The paper has to be opened first, since the answer is read from the manifest in the page. A
    // paper that is disabled there is skipped, not failed.
    test.skip(!(await openPaper(page, key)), 'its texts aren’t written yet');
    await page.locator('#modePractice').click();
    await page.locator('#btnStart').click();
    expect(await answerAll(page)).toBe(questions);
    await page.getByRole('button', { name: 'Rendre', exact: true }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Confirmer' }).click();
    await page.waitForURL('**/hsk-result.html*');
    // The first digit can't be 0, so at least one first option must have been right; the card
    // below needs at least one wrong answer.
    await expect(page.locator('#sCorrect')).toHaveText(new RegExp(`^[1-9]\\d* / ${questions - free}$`));
    await expect(page.locator('.wrong-card').first()).toBeVisible();
  });

test('a sample of each level is taken, and free answers count for nothing', async ({ page }) => {
  await page.goto('/learn/hsk3-exam-test.html');
  const levels = await page.evaluate(() => window.HSK3Exam!.levels);
  for (const { num, file, questions } of levels) {
    const isWritten = await page.evaluate(
      async ([num, file]) => {
        const exam = window.HSK3Exam!;
        exam.currentLevel = exam.levels.find((level) => level.num === num)!;
        await exam.startPaper(file);
        // Without sections there is nothing to take, and the loop moves on to the next level.
        return exam.examData!.sections.length > 0;
      },
      [num, file] as const,
    );
    if (!isWritten) continue;
    await page.getByRole('button', { name: 'Commencer l’examen' }).click();
    const judged = await page.evaluate(() => {
      const exam = window.HSK3Exam!;
      // Gives every question its own right answer. One without an answer is free writing and gets
      // a sentence instead.
      for (const { answer } of exam.allQuestions) {
        if (answer === undefined) exam.saveWritingAnswer('我每天都学习汉语。');
        else exam.selectAnswer(String(answer));
        exam.nextQuestion();
      }
      exam.submitExam();
      // Counts just the questions that have an answer, which must equal the number of correct
      // ones.
      return exam.allQuestions.filter(({ answer }) => answer !== undefined).length;
    });
    // Free answers are listed among the details and aren't unanswered, yet the score still reaches
    // 100 without them.
    await expect(page.locator('.h3-detail')).toHaveCount(questions);
    await expect(page.locator('#resultCorrect')).toHaveText(`${judged}`);
    await expect(page.locator('#resultUnanswered')).toHaveText('0');
    await expect(page.getByRole('heading', { level: 1 })).toContainText('100');
  }
});
