/*
 * Draws exam questions in a bare page and checks that what a learner presses or types is
 * collected, redrawn and judged as expected. `open` serves that page, and `show` adapts one
 * question record, draws it and leaves both its shapes on `window`, where `judge` picks them up in
 * a later call. `collected` reads the answer back from the drawn controls. The first test runs the
 * table of forms through this cycle; the others cover the keyboard, hints hidden in the markup,
 * and the engine without the adapter and the unified renderer. `open` has to come first in a test,
 * and `show` before `judge`.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/questions/components';
import type { Drawing } from '../src/questions/draw';
import { fakeQuestion } from '../src/questions/fake-question';
import type { ExamQuestionRecord, RawAnswer } from '../src/questions/record';
import type { UnifiedQuestion } from '../src/questions/unified';
import { expect, test } from './kit/test';

/** The scripts that every page with questions loads, on a page that only shows one question after another. */
const scripts = [
  'question-engine',
  'exam-papers-hsk1-hsk2',
  'unified-question-schema',
  'question-type-registry',
  'question-adapter',
  'unified-q-renderer',
  'unified-grader',
];
/**
 * The script tags have neither `async` nor `defer`, so they run in the order of the list, after
 * the two containers exist. They have finished by the load event, which `goto` waits for by
 * default, so `window` is ready when `open` returns.
 */
const markup = `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="stylesheet" href="/css/design-tokens.css"><link rel="stylesheet" href="/css/questions.css">
<main class="wrap wrap-narrow stack"><div id="content"></div><div id="controls"></div></main>
${scripts.map((name) => `<script src="/learn/${name}.js"></script>`).join('')}</html>`;

async function open(page: Page) {
  // The route has to stand before `goto`, which would otherwise ask the server for this address.
  // Only the document is replaced here. Its address lies on the site's origin, so the
  // root-relative styles and scripts resolve and `localStorage` works.
  await page.route('**/learn/question-page.html', (route) =>
    route.fulfill({ contentType: 'text/html', body: markup }),
  );
  await page.goto('/learn/question-page.html');
}

/**
 * What `show` leaves on `window` for `judge`. Each `evaluate` call has its own scope, so values
 * that a later call needs must be kept in the page.
 */
type Shown = { record: ExamQuestionRecord; unified: UnifiedQuestion };

/** Draws a question as the exam screen does. */
const show = (page: Page, question: ExamQuestionRecord | string, drawing: Drawing = {}) =>
  page.evaluate(
    ([of, drawing]) => {
      // A string is the id of a question in the loaded papers; a record is drawn as given.
      const record = typeof of === 'string' ? window.ExamPapersV2!.questions[of]! : of;
      const unified = window.QuestionAdapter!.fromExamPaper(record, 'hsk', 'hsk1');
      const content = document.querySelector('#content')!;
      const controls = document.querySelector('#controls')!;
      // Several questions are drawn one after another on the same page. Without this, the old
      // controls would stay and `collected` could read them too.
      content.textContent = controls.textContent = '';
      window.UnifiedQRenderer!.renderMaterialsOnly(content, unified);
      window.UnifiedQRenderer!.renderInteraction(controls, unified, drawing);
      // Later calls have to judge the question on screen, so this pair is overwritten at each
      // drawing.
      Object.assign(window, { unified, record } satisfies Shown);
    },
    [question, drawing] as const,
  );

/**
 * These keys are the adapted ones, not those of the record: the options T and F of `hsk1_tf` are
 * pressed as A and B. They stand unquoted in the selector, so a key must be a valid CSS
 * identifier, such as A or L1.
 */
const tf = (key: string) => `.uqr-tf-btn[data-key=${key}]`;
const opt = (key: string) => `.uqr-opt[data-key=${key}]`;
const left = (key: string) => `.uqr-match-left[data-key=${key}]`;
const right = (key: string) => `.uqr-match-right[data-key=${key}]`;

/** What isn't pressed is typed. */
type Pressed = { press: string[]; answer: RawAnswer };

/** Every form that papers use: what to press for a right and for a wrong answer, and what is collected then. */
const forms: { question: ExamQuestionRecord; good: Pressed; bad: Pressed }[] = [
  {
    question: fakeQuestion({
      id: 'hsk1_tf',
      texts: ['苹果'],
      type: 'true_false',
      options: [
        ['T', '对', true],
        ['F', '错', false],
      ],
      mode: 'true_false',
      schema: { value: false },
    }),
    good: { press: [tf('B')], answer: 'B' },
    bad: { press: [tf('B'), tf('A')], answer: 'A' },
  },
  {
    question: fakeQuestion({
      id: 'hsk4_tf',
      texts: ['★ 他很忙。'],
      type: 'true_false',
      options: [
        ['true', '正确'],
        ['false', '错误'],
      ],
      mode: 'single_choice',
      schema: { key: 'true', value: '正确' },
    }),
    good: { press: [tf('A')], answer: 'A' },
    bad: { press: [tf('B')], answer: 'B' },
  },
  {
    question: fakeQuestion({
      id: 'hsk1_one',
      texts: ['你会____汉字吗？'],
      type: 'select_one',
      options: [
        ['A', 'A. 喝 (hē)'],
        ['B', 'B. 写 (xiě)'],
        ['C', 'C. 坐 (zuò)'],
      ],
      mode: 'single_choice',
      schema: { value: 'B' },
    }),
    good: { press: [opt('A'), opt('B')], answer: 'B' },
    bad: { press: [opt('C')], answer: 'C' },
  },
  {
    question: fakeQuestion({
      id: 'hsk4_order',
      texts: ['A 所以\nB 因为\nC 下雨'],
      type: 'ordering',
      options: [
        ['A', 'BCA'],
        ['B', 'ABC'],
      ],
      mode: 'single_choice',
      schema: { key: 'A', value: 'BCA' },
    }),
    good: { press: [opt('A')], answer: 'A' },
    bad: { press: [opt('B')], answer: 'B' },
  },
  {
    question: fakeQuestion({
      id: 'hsk1_several',
      texts: ['哪些是水果？'],
      type: 'select_multi',
      options: [
        ['A', '苹果'],
        ['B', '米饭'],
        ['C', '香蕉'],
      ],
      mode: 'multiple_choice',
      schema: { keys: ['A', 'C'] },
    }),
    good: { press: [opt('C'), opt('A')], answer: ['C', 'A'] },
    bad: { press: [opt('A'), opt('B'), opt('A')], answer: ['B'] },
  },
  {
    question: fakeQuestion({
      id: 'hsk1_words',
      texts: ['写句子'],
      type: 'order',
      options: [
        ['A', '是'],
        ['B', '我'],
        ['C', '学生'],
      ],
      mode: 'order_match',
      schema: { order: ['我', '是', '学生'] },
    }),
    good: { press: [opt('B'), opt('A'), opt('C')], answer: ['B', 'A', 'C'] },
    bad: { press: [opt('A'), opt('B'), opt('C')], answer: ['A', 'B', 'C'] },
  },
  {
    question: fakeQuestion({
      id: 'hsk2_pairs',
      texts: ['L1: 你好！\nL2: 谢谢！', 'R1: 不客气。\nR2: 你好！'],
      type: 'match',
      options: [
        ['L1', 'L1: 你好！'],
        ['L2', 'L2: 谢谢！'],
      ],
      mode: 'ordered_match',
      schema: { values: { L1: 'R2', L2: 'R1' } },
    }),
    good: { press: [left('L2'), right('R1'), left('L1'), right('R2')], answer: { L1: 'R2', L2: 'R1' } },
    bad: { press: [left('L1'), right('R1')], answer: { L1: 'R1' } },
  },
  {
    question: fakeQuestion({
      id: 'hsk4_write',
      texts: ['86. 比 我 高 哥哥'],
      type: 'writing',
      mode: 'keywords',
      schema: { value: { keywords: ['哥哥比我高'], minHitRate: 0.5 } },
    }),
    good: { press: [], answer: '哥哥比我高。' },
    bad: { press: [], answer: '我比哥哥高' },
  },
];

const collected = (page: Page) =>
  page.evaluate(() => window.UnifiedQRenderer!.collect(document.querySelector('#controls')!));

const judge = (page: Page, answer: RawAnswer) =>
  page.evaluate((given) => {
    const { record, unified, UnifiedGrader, QE } = window as typeof window & Shown;
    // The same answer goes to both judges: the unified grader gets the adapted question, the
    // engine the original record. Callers expect the two results to agree.
    const verdict = UnifiedGrader!.grade(unified, given);
    // Wrong answers go into the error book, and so does `null`, which counts as wrong. The first
    // test saves three times for one form: `null` before the good answer, `null` before the bad
    // one, then the bad one itself.
    if (!verdict.correct) UnifiedGrader!.saveWrong(unified, { ...verdict, userAnswer: given });
    return [verdict.correct, QE!.judge(record, given).isCorrect];
  }, answer);

test('every type takes an answer, shows it again, and judges right, wrong and none', async ({ page }) => {
  await open(page);
  const controls = page.locator('#controls');
  const writing = page.locator('.uqr-write-area');
  for (const { question, good, bad } of forms) {
    for (const { press, answer } of [good, bad]) {
      await show(page, question);
      // Nothing has been pressed yet. No answer must count as wrong for both judges, not as an
      // error or a lucky match.
      expect(await judge(page, null)).toEqual([false, false]);
      for (const selector of press) await controls.locator(selector).click();
      if (!press.length) await writing.fill(String(answer));
      expect(await collected(page), question.id).toEqual(answer);
      // The markup after pressing is the measure for the redrawn question below: a restored answer
      // must look just like one given by hand.
      const marked = await controls.locator('fieldset').innerHTML();

      await show(page, question, { answer });
      expect(await collected(page), question.id).toEqual(answer);
      expect(await controls.locator('fieldset').innerHTML()).toBe(marked);
      // Text typed into a field is its value and not part of `innerHTML`, so the comparison above
      // can't notice if it is lost.
      if (!press.length) await expect(writing).toHaveValue(String(answer));
      // Compared by identity, which also works for arrays and objects: `answer` is the very object
      // in `good` or `bad`. The good round expects [true, true], the bad one [false, false].
      expect(await judge(page, answer), question.id).toEqual(Array(2).fill(answer === good.answer));

      await show(page, question, { answer, judged: true });
      // Once judged, the answer can't be changed any more: no control may remain enabled. The mark
      // for wrong appears only if the answer was wrong.
      await expect(controls.locator(':enabled')).toHaveCount(0);
      expect((await controls.locator('.wrong').count()) > 0, question.id).toBe(answer !== good.answer);
    }
  }
  const kept = await page.evaluate(() => JSON.parse(localStorage['korv_error_book_v2']));
  // Three saves for one question leave one entry, and the entries follow the order of the forms.
  expect(kept.map((entry: { qid: string }) => entry.qid)).toEqual(forms.map((form) => form.question.id));
  // Index 2 is `hsk1_one`. The last save wins, so the answer is C and not the earlier `null`. The
  // answers keep their letter, "C. 坐 (zuò)", while the options are stored without it.
  expect(kept[2]).toMatchObject({
    userAnswer: 'C. 坐 (zuò)',
    correctAnswer: 'B. 写 (xiě)',
    correct: 'B',
    options: ['喝 (hē)', '写 (xiě)', '坐 (zuò)'],
    level: 'hsk1',
    analysis: 'Because.',
  });
  expect(kept.at(-1)).toMatchObject({ userAnswer: '我比哥哥高', correctAnswer: '哥哥比我高' });
});

test('questions are answered by keyboard alone', async ({ page }) => {
  await open(page);
  const keys = async (id: string, ...pressed: string[]) => {
    // Drawing anew for each call puts the first Tab on a fresh question with nothing chosen.
    await show(page, forms.find((form) => form.question.id === id)!.question);
    for (const key of pressed) await page.keyboard.press(key);
    return collected(page);
  };
  expect(await keys('hsk1_one', 'Tab', 'ArrowDown', 'ArrowDown')).toBe('C');
  expect(await keys('hsk1_tf', 'Tab', 'Space')).toBe('A');
  // Two presses of Enter make two pairs, though no left item was pressed. So one counts as chosen
  // from the start, and the next one follows once a pair is made.
  expect(await keys('hsk2_pairs', 'Tab', 'Tab', 'Tab', 'Enter', 'Tab', 'Enter')).toEqual({
    L1: 'R1',
    L2: 'R2',
  });
  expect(await keys('hsk1_words', 'Tab', 'Tab', 'Enter')).toEqual(['B']);
});

test('a question gives away neither what it says nor what its pictures show', async ({ page }) => {
  await open(page);
  await show(page, 'hsk1_l_p2_101');
  await expect(page.locator('#controls img')).toHaveCount(3);
  await expect(page.locator('main')).toHaveText(/ABC$/);
  // `innerHTML` includes attributes, so a name in an alternative text or a file path would be
  // found as well. The visible text ends in the bare letters ABC.
  expect(await page.locator('main').innerHTML()).not.toMatch(/杯子|椅子/);
  // Pictures load after the drawing, hence the polling. `naturalWidth` stays 0 for one that fails
  // to load. An empty list would pass, but three pictures were counted above.
  await expect
    .poll(() => page.evaluate(() => [...document.images].every((image) => image.naturalWidth > 0)))
    .toBe(true);

  // Texts of papers are texts: nothing in them is markup, and their blanks and line breaks stay.
  const [first] = forms;
  await show(page, {
    ...first!.question,
    content: { type: 'text', items: [{ kind: 'text', text: '<b>一</b>    二\n三' }] },
  });
  const shown = page.locator('#content .uqr-words');
  // `toHaveText` would fold the four spaces and the line break into single spaces, so the raw
  // `textContent` is compared.
  expect(await shown.textContent()).toBe('<b>一</b>    二\n三');
  await expect(shown).toHaveCSS('white-space', 'break-spaces');
});

test('without the unified components, the engine draws and judges by itself', async ({ page }) => {
  await open(page);
  const drawn = await page.evaluate((tf) => {
    const { QE, ExamPapersV2 } = window;
    // The engine finds questions by id only among those registered with it, so this comes before
    // `getQuestion`.
    ExamPapersV2!.registerInto!(QE!);
    const pictures = QE!.getQuestion('hsk1_r_p2_101')!;
    const answers: RawAnswer[] = [];
    const onChange = (answer: RawAnswer) => void answers.push(answer);
    const press = (question: ExamQuestionRecord, place: number) => {
      const controls = QE!.renderInteraction(question, { onChange });
      // The controls go into the document before the click, because a radio button or checkbox
      // outside it fires no change event.
      document.querySelector('#controls')!.replaceChildren(controls);
      controls.querySelectorAll('label')[place]!.click();
      return controls;
    };
    press(tf, 1);
    const controls = press(pictures, 0);
    return {
      answers,
      judged: QE!.judge(tf, false).isCorrect,
      pictures: [QE!.renderContent(pictures.content), controls].map((e) => e.querySelectorAll('img').length),
    };
  }, forms[0]!.question);
  // Without the adapter, the second label of the true/false question gives the raw value `false`,
  // not the key B, and the engine judges that right as well. The pictures are drawn with the
  // options: none in the content, three in the controls.
  expect(drawn).toEqual({ answers: [false, 'A'], judged: true, pictures: [0, 3] });
});
