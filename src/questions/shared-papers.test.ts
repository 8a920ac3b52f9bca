/** The papers for HSK 2, 3 and 5, as a page gets them. */
import { expect, test } from 'vitest';
import { checkPlain } from './at-build/kinds';
import { textFor } from './at-build/shared-papers';
import { faultsOfTexts } from './at-build/shared-texts';
import { readWritten } from './at-build/written';
import { grade } from './grader';
import { hsk5Paper } from './hsk5/at-build/paper';
import type { ExamPapers, ExamQuestionRecord } from './record';
import manifest from './site/learn/hsk-real-papers-manifest.js';
import scripts from './site/learn/papers/hsk[paper].js';
import { typeOf } from './types';
import { unify } from './unified';

/** Runs scripts as a page does. */
function run(...scripts: string[]): Window {
  // The scripts of one call share this object as their `window`, so a later script finds what an
  // earlier one left there, while two calls see nothing of each other. The `console` passed in
  // hides the real one and has `log` only: a script that calls `console.warn` would throw here.
  const page = {} as Window;
  for (const script of scripts) new Function('window', 'console', script)(page, { log() {} });
  return page;
}

/**
 * Counts by position, so a part that both have in different places doesn't count: [a, b, c] and
 * [a, c, b] have 1 in common. Parts are compared with ===, which is why the callers pass strings
 * and not objects.
 */
const common = (one: unknown[], other: unknown[]) => one.filter((part, i) => part === other[i]).length;

// `slice(i + 1)` takes each pair once and no paper with itself: 24 papers make 276 pairs.
test('no two papers have more than two blocks in common', () => {
  const papers = Array.from({ length: 24 }, (_, n) => Array.from({ length: 9 }, (_, b) => textFor(n, b, 5)));
  for (const [i, one] of papers.entries())
    for (const other of papers.slice(i + 1)) expect(common(one, other)).toBeLessThanOrEqual(2);
});

// Comparing the list itself, not its length, makes a failure print the faults.
test('the texts that papers share have no fault', async () => {
  expect(await faultsOfTexts()).toEqual([]);
});

/** What is right is graded right, by itself and as the key tells it. */
function checkQuestion(question: ExamQuestionRecord) {
  const unified = unify(question, 'hsk', '', 'fr');
  const model = typeOf(unified.responseMode).model(unified);
  const { correct, pending } = grade(unified, model ?? '我的答案。');
  expect([correct, pending], question.id).toEqual(
    question.scoring.mode === 'manual' ? [false, true] : [true, false],
  );
  // A picture goes before the text, since it is what tells such options apart. Two equal labels
  // make the set smaller than the list: 北京, 上海, 上海 gives 2 against 3. A question without options
  // passes with 0 and 0.
  const labels = unified.options.map(({ content, image }) => image ?? content);
  expect(new Set(labels).size, question.id).toBe(labels.length);
  expect(unified.analysis, question.id).not.toBe('');
}

// Holds the manifest and the paper scripts, which are made apart from each other, to the same ids
// in the same order, and to the same sections, minutes and numbers of questions.
test.each(['2', '3', '5'] as const)('the papers for HSK %s hold what the list says of them', (level) => {
  const listed = run(manifest).KorvaPaperManifest!.papers.filter((paper) => paper.level === level);
  const made = Object.entries(scripts).filter(([name]) => name.startsWith(level));
  expect(made.map(([name]) => `hsk${name}`)).toEqual(
    listed.filter(({ disabled }) => !disabled).map(({ id }) => id),
  );
  // The scripts of a level run on one page, so each must add to the registry that is there and not
  // replace it. Without a script there is no registry, and the loop below has nothing to check.
  const registry = run(...made.map(([, script]) => script)).ExamPapersV2 as ExamPapers | undefined;
  const asked = Object.values(registry?.papers ?? {}).map(({ id, sections }, i) => {
    expect(
      sections.map(({ key, minutes, parts }) => [
        key,
        minutes,
        parts.flatMap((part) => part.question_ids).length,
      ]),
    ).toEqual(listed[i]!.sections.map(({ key, minutes, count }) => [key, minutes, count]));
    // The ids in the parts must name the paper's questions in their order, so one that is left
    // out, named twice or out of place fails.
    const questions = registry!.questionsByPaper![id!]!;
    expect(sections.flatMap(({ parts }) => parts.flatMap((part) => part.question_ids))).toEqual(
      questions.map((question) => question.id),
    );
    questions.forEach(checkQuestion);
    // Made into strings so that equal contents compare as equal, both in the set below and in
    // `common`. The id stays out, as it would make every question look different.
    const texts = questions.map(({ content, scoring }) =>
      JSON.stringify([content.items, scoring.explanation]),
    );
    expect(new Set(texts).size, id).toBe(texts.length);
    return texts;
  });
  // Parts are shared as a whole, so half of the questions is more than two of them.
  for (const [i, one] of asked.entries())
    for (const other of asked.slice(i + 1)) expect(common(one, other)).toBeLessThanOrEqual(one.length / 2);
});

/** Each with the number of its line for #. */
const lines = (count: number, line: string) =>
  Array.from({ length: count }, (_, i) => line.replaceAll('#', '甲乙丙丁戊'[i % 5]!)).join('\n');
const choice = '他去哪儿？ | 北京 | 上海 | 学校 | 医院';

// The digits after { name the questions that the words prove, and marks may stand inside each
// other: {23那儿有{2工作}} holds 工作 for question 2 and the whole for 2 and 3. The blocks must have the
// sizes their headings give, because the expected reasons are looked up by question number.
test('the words that a writer marked explain an answer of HSK 5', () => {
  const text = `
# 1-20
${lines(20, `女：你去哪儿？ 男：我{去北京}。 | ${choice}`)}
# 21-30
${lines(10, `女：你去哪儿？ 男：{我去北京，}你呢？ | ${choice}`)}
# 31-45
${lines(5, `{1#去北京}，因为{23那儿有{2工作}}。\n? ${choice}\n? ${choice}\n? ${choice}`)}
# 46-60
${lines(3, '{1他（住/坐/做/走）在北京}，{23那儿（很/更/最/太）大}，{4天气（好/新/高/多）}，（也/都/就/才）{5不冷}。{3人多}。')}
# 61-70
${lines(10, '他{明天}去北京。 | 他明天走 | 他昨天走 | 他今天走 | 他不想走')}
# 71-90
${lines(5, `{1234#去北京}。\n${lines(4, `? ${choice}`)}`)}
# 91-98
${lines(8, '他 / 明天 / 去 / 北京')}
# 99
健康 / 坚持 | 要健康，就要坚持。
# 100
tired | 他累了。`;
  const blocks = readWritten(text);
  const questions = Object.values(hsk5Paper('hsk5_51001', blocks).questions);
  questions.forEach(checkQuestion);
  // Numbers begin at 1 as in the paper, the list at 0.
  const why = (n: number) => questions[n - 1]!.scoring.explanation!['zh-CN'];
  // Number 21 shows that a comma at the end of a mark is dropped. Number 32 is the second question
  // of the first text and quotes both of its marks, the inner one first. In 46 and 48 the gap is
  // filled with the first of its choices, so （住/坐/做/走） reads 住.
  expect([1, 21, 32, 46, 48, 91].map(why)).toEqual([
    '听到的是：“去北京”。',
    '听到的是：“我去北京”。',
    '听到的是：“工作”、“那儿有工作”。',
    '原文说：“他住在北京”。',
    '原文说：“那儿很大”、“人多”。',
    '正确的顺序是：“他明天去北京”。',
  ]);
});

test('what is wrong with a plain text is told with its line', () => {
  const told: string[] = [];
  const text = `
# talks
{1他去北京}，{3因为}那儿有工作。
? 他去哪儿？ | 北京 | 上海 | 学校 | 很大的医院
? 他去哪儿 | 北京 | 上海 | 上海 | 医院
# gaps
{1他（住/坐/做/走）在2个城市，}他饕餮。`;
  // Problems go to a callback instead of being thrown, so one run can tell several of them, even
  // for the same line.
  checkPlain(
    readWritten(text),
    [
      { kind: 'asked', count: 2, texts: 1, length: [20, 90] },
      { kind: 'gaps', count: 2 },
    ],
    5,
    (line, problem) => told.push(`${line}: ${problem}`),
  );
  // The marks don't count as characters but the punctuation does: 他去北京，因为那儿有工作。 has 13. The order
  // of the problems is checked as well.
  expect(told).toEqual([
    '3: mark the words that prove answer 2, like {2…}',
    '3: has a mark {3…}, but 2 questions',
    '3: the text “他去北京，因为那儿有工作。” has 13 characters instead of 20 to 90',
    '4: has answers that differ by more than two characters',
    '5: the question “他去哪儿” ends with ？ or ：',
    '5: needs four different answers',
    '6: the block has 1 questions instead of 2',
    '7: writes numbers in digits instead of Chinese characters',
    '7: 饕, 餮 is beyond HSK 5; names may stand in src/syllabus/everyday.txt',
  ]);
});
