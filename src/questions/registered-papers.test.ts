/** The two scripts that register papers of HSK 4 and HSK 6, as a page runs them. */
import { expect, test } from 'vitest';
import type { ExamPapers, ExamQuestionRecord } from './record';
import hsk4 from './site/learn/hsk4-mock-papers.js';
import hsk6 from './site/learn/hsk6-real-papers.js';

/**
 * The script runs as the body of a function whose parameter is called `window`, so that name means
 * the empty object made here and not a global one. Each call starts from nothing, and the tests
 * share no registry.
 */
function run(script: string): ExamPapers {
  const page: Partial<Window> = {};
  new Function('window', script)(page);
  return page.ExamPapersV2!;
}
/**
 * An item that is no text gives its kind, so the first entry may be the word `audio` or `image`.
 */
const texts = ({ content }: ExamQuestionRecord) =>
  content.items.map((item) => (item.kind === 'text' ? item.text : item.kind));
const labels = ({ interaction }: ExamQuestionRecord): string[] =>
  (interaction.options ?? []).map(({ label }) => (typeof label === 'string' ? label : label['zh-CN']!));
/** The answers, the right one first, where a question has any of its own. */
function answers(question: ExamQuestionRecord): string {
  // Without options this is undefined, but then there are no labels either, and the question's id
  // is returned before `place` is used.
  const place = question.interaction.options?.findIndex(
    ({ key }) => key === question.scoring.correct_answer_schema?.key,
  );
  // Takes off a leading letter such as `B `, so that the same answers in another order still
  // compare as equal.
  const all = labels(question).map((label) => label.replace(/^[A-F] /, ''));
  // True or false and ordering have no wording of their own, and neither have labels of a single
  // character. Such questions count by their id, so they never look like repeats of each other.
  const isOwn = !/^(true_false|ordering)$/.test(question.template.name) && all.some((one) => one.length > 1);
  // `sort` changes `all` itself, but the right answer has been picked by then, as list members are
  // evaluated from left to right. With `A tea`, `B milk` and B as the right key this gives
  // `milk,milk,tea`.
  return isOwn ? [all[place!], ...all.sort()].join() : question.id;
}

/** Each paper with its questions in the order of its header. */
const papersOf = ({ papers, questions }: ExamPapers) =>
  Object.values(papers).map(({ id, sections }) => ({
    id: id!,
    sections,
    asked: sections.flatMap(({ parts }) =>
      parts.flatMap((part) => part.question_ids!.map((question) => questions[question]!)),
    ),
  }));

/** Both keep to the same, apart from how a question is answered. */
function check(registry: ExamPapers) {
  // Finds papers and questions stored under a key that differs from their own id.
  expect(
    Object.entries({ ...registry.papers, ...registry.questions }).filter(([key, { id }]) => key !== id),
  ).toEqual([]);
  for (const { id, sections, asked: list } of papersOf(registry)) {
    // This has to come before the ids are read below: a header that names an unknown question
    // leaves undefined in the list, which `?.` lets through to be reported here.
    expect(
      list.filter((question) => !question?.id.startsWith(`${id}_`)),
      id,
    ).toEqual([]);
    // Counted as a set, so a question listed twice in the header makes the total fall short.
    expect(new Set(list.map(({ id }) => id)).size, id).toBe(registry.papers[id]!.total_questions);
    // The letter in an id is the first one of its section's key: `l`, `r` or `w`.
    for (const { key, parts } of sections)
      for (const name of parts.flatMap((part) => part.question_ids!))
        expect(name).toMatch(new RegExp(`^${id}_${key[0]}_\\d+$`));
    const all = list.map(answers);
    // Keeps each question whose answers stood earlier in the same paper; there may be none.
    expect(
      all.filter((one, i) => all.indexOf(one) < i),
      id,
    ).toEqual([]);
  }
  // Goes through the whole registry, so questions that no paper lists are checked as well.
  for (const question of Object.values(registry.questions)) {
    const { correct_answer_schema: right } = question.scoring;
    const all = question.interaction.options ?? [];
    const found = all.filter(({ key }) => key === right?.key);
    // One option carries the right key where there are options, and none is expected where there
    // are none.
    expect(found, question.id).toHaveLength(all.length ? 1 : 0);
    expect(new Set(labels(question)).size, question.id).toBe(all.length);
  }
}

test('the nineteen mocks of HSK 4 stand in the registry, whole and in their order', () => {
  const registry = run(hsk4);
  check(registry);
  // The script makes the registry itself, so the list by paper and the functions are absent.
  expect(Object.keys(registry)).toEqual(['papers', 'questions']);
  const papers = papersOf(registry);
  expect(papers.map(({ asked }) => asked.length)).toEqual([
    ...[100, 100, 100, 99, 100, 100, 76],
    ...Array(12).fill(100),
  ]);
  const ids = Object.keys(registry.questions);
  // The seven sizes written out above add up to 675, and twelve times 100 makes 1875: no question
  // stands outside the papers.
  expect(ids).toHaveLength(1875);
  // Only the digits of an id are left, so `hsk4_mock_12_l_3` becomes `4 12 3`. Numbers therefore
  // run on through all sections of a paper, from 1 and without a gap, and the registry keeps the
  // same order.
  expect(ids.map((id) => id.replace(/\D+/g, ' ').trim())).toEqual(
    papers.flatMap(({ id, asked }) => asked.map((_, i) => `4 ${id.slice(-2)} ${i + 1}`)),
  );

  const sources: string[] = [];
  for (const question of Object.values(registry.questions)) {
    const { id, interaction, scoring, behavior, content } = question;
    const recordings = content.items.flatMap((item) => (item.kind === 'audio' ? item.src : []));
    sources.push(...recordings);
    // A question with a recording may be played once and sets nothing else; one without sets
    // nothing at all.
    expect(behavior, id).toEqual(recordings.length ? { audio_play_limit: 1 } : {});
    const right = interaction.options?.find(({ key }) => key === scoring.correct_answer_schema?.key);
    // Where no option is right there must be no options at all: only writing, marked by keywords,
    // passes.
    if (right) expect(scoring.correct_answer_schema?.value, id).toBe(right.label);
    else expect([interaction, scoring.mode], id).toEqual([{ type: 'writing' }, 'keywords']);
    const text = texts(question)[0]!;
    // A text that begins with a number, as in `12. `, must carry the one its id ends in. Others
    // give no match and skip the check.
    const [, number] = text.match(/^(\d+)\. /) ?? [];
    if (number) expect(id, text).toMatch(new RegExp(`_${number}$`));
    if (question.template.name === 'fill_blank_choice') expect(text.match(/（ ?）/g), id).toHaveLength(1);
  }
  // No recording is used twice, not even in two different papers.
  expect(new Set(sources).size).toBe(sources.length);

  // Five questions share their words, and one word answers none.
  for (const { id, asked } of papers) {
    const gaps = asked.filter(({ template }) => template.name === 'fill_blank_choice');
    for (const five of [gaps.slice(0, 5), gaps.slice(5)]) {
      // Five different answers are needed in each group, so a word that answers two gaps fails.
      // The check below wants the same options in the same order for the whole group, with one
      // paper exempt.
      expect(new Set(five.map((question) => question.scoring.correct_answer_schema!.value)).size, id).toBe(5);
      if (id !== 'hsk4_mock_12')
        expect(new Set(five.map((question) => labels(question).join())).size, id).toBe(1);
    }
  }
});

test('the papers of HSK 6 stand in the registry, and share only what they have to', () => {
  const registry = run(hsk6);
  check(registry);
  const papers = papersOf(registry);
  const codes = papers.map(({ id }) => id.slice(5));
  expect(codes).toHaveLength(31);
  expect([codes[0], codes.at(-1)]).toEqual(['61001', '61009']);
  // Splitting takes away the two line breaks after each statement, so 2 is added back. The first
  // statement is left out and the next 31 belong to the papers, in their order. Sizes are in
  // bytes, where a Chinese character counts for more than one, and a code longer than five
  // characters, such as 61553D, makes its statement 107 bytes longer.
  expect(
    hsk6
      .split('\n\n')
      .map((statement) => Buffer.byteLength(statement) + 2)
      .slice(1, 32),
  ).toEqual(codes.map((code) => (code.length > 5 ? 5603 : 5496)));
  const { questions } = registry;
  // The questions of 61000 stand first though no paper has that code. In each set of 101, numbers
  // 1 to 50 are `l`, 51 to 100 are `r`, and 101 alone is `w`.
  expect(Object.keys(questions)).toEqual(
    ['61000', ...codes].flatMap((code) =>
      Array.from({ length: 101 }, (_, i) => `hsk6_${code}_${i < 50 ? 'l' : i < 100 ? 'r' : 'w'}_${i + 1}`),
    ),
  );

  for (const question of Object.values(questions)) {
    const { id, template, scoring, interaction } = question;
    if (interaction.type === 'writing') continue;
    const { key, value } = scoring.correct_answer_schema!;
    expect([value, scoring.explanation], id).toEqual([
      key,
      { 'zh-CN': `正确答案：${key}`, en: `Answer: ${key}`, fr: `Réponse: ${key}` },
    ]);
    const [text = ''] = texts(question);
    // Listed options are those to choose from.
    const listed = text.match(/^[A-E]\. .*$/gm);
    // A label of one character is only the letter, so its line in the text must end right after
    // `A. `.
    if (listed)
      expect(listed, id).toEqual(
        labels(question).map((label, i) => `ABCDE`[i] + (label.length > 1 ? `. ${label}` : '. ')),
      );
    // Gaps are runs of six or more spaces. Each option fills all of them, its parts set apart by
    // four or more spaces, so a text with three gaps needs three parts in every option.
    if (template.name === 'reading_cloze_choice' && / {6}/.test(text)) {
      const gaps = text.match(/ {6,}/g)!.length;
      for (const label of labels(question)) expect(label.split(/ {4,}/), id).toHaveLength(gaps);
    }
  }

  // Three papers are for practice after all others: what they ask stands there alone, or once more in a later one.
  const places = new Map<string, string[]>();
  for (const question of Object.values(questions)) {
    const key = answers(question);
    places.set(key, [...(places.get(key) ?? []), question.id.slice(5)]);
  }
  // Looks at groups that include one of the three papers, and there only at listening and at
  // reading 51 to 70.
  const again = [...places.values()].filter(
    (ids) => ids.length > 1 && ids.some((id) => /^612(19|2[01])_(l|r_[56]|r_70)/.test(id)),
  );
  // A repeat may have moved: numbers 40 to 43 of 61219 come back as 44 to 47 of 61553D.
  expect(again.map((ids) => ids.join(' '))).toEqual([
    '61219_l_10 61553D_l_10',
    ...[16, 17, 18, 19, 20].map((n) => `61219_l_${n} 61553D_l_${n}`),
    ...[40, 41, 42, 43].map((n) => `61219_l_${n} 61553D_l_${n + 4}`),
    '61220_r_52 61553D_r_51',
    '61221_l_12 61553D_l_2',
    '61221_l_13 61553B_l_13',
    ...[16, 17, 18, 19, 20].map((n) => `61221_l_${n} 61553B_l_${n}`),
  ]);
  // Stricter than `answers`, as the options must also keep their keys and their order.
  for (const [first, later] of [
    ['61001_l_2', '61553C_l_6'],
    ['61001_l_41', '61002_l_39'],
    ['61001_r_69', '61002_r_69'],
    ['61329_l_50', '61553C_l_50'],
  ])
    expect(questions[`hsk6_${later}`]!.interaction).toEqual(questions[`hsk6_${first}`]!.interaction);
});
