/*
 * Exercises the grammar practice from raw table to learner state. A small invented table is
 * normalised and handed to the engine together with a vocabulary on a fake store, so marks, due
 * points and quizzes can be checked without a device. Further tests run on the real data: the HSK
 * 7–9 index merged into the exam catalogue, and the fill-in bank, whose sentences must stay within
 * level 1. The last one checks how rolling sentences are picked by their grammar tag.
 */
import { expect, test } from 'vitest';
import { catalogueData } from '@/exams/at-build/catalogue-data';
import { vocab } from '@/learner/vocab/vocab';
import { fakeStore } from '@/lib/device/fake-store';
import { checkLevel } from '@/syllabus/at-build/check';
import { hsk7Index } from './at-build/table';
import { mergeIndex, normalisedTable } from './data';
import { grammarEngine } from './engine';
import { grammarBank, pointFor } from './fill-in/bank';
import { chosen } from './rolling/sentences';

/**
 * The question doubles as its answer, so an answer key shows which items a quiz took.
 */
const item = (q: string) => ({ q, opts: [], ans: q, analysis: '' });
/**
 * Two points share the name 两处, one with an unknown category, and examples come both as pairs and
 * as objects, so one table covers these cases.
 */
const table = () =>
  normalisedTable({
    hsk1: [
      {
        name: '量词',
        cat: 'ci',
        structure: '数词+Measure',
        examples: [['三本书', 'sān běn shū']],
        practice: [item('a'), item('b')],
      },
      { name: '两处', cat: 'xx' },
    ],
    hskk_c: [{ name: '开头', cat: 'kou', practice: [item('c')] }],
    own: [{ name: '两处', cat: 'ci', examples: [{ zh: '好', py: 'hǎo' }] }],
  });

test('completes the table of points', () => {
  const { byLevel, byName, levels, cats } = table();
  expect(levels).toEqual(['hsk1', 'hskk_c', 'own']);
  expect(byLevel['hsk1']![0]).toMatchObject({
    level: 'HSK1',
    catLabel: '词法',
    examples: [{ zh: '三本书', py: 'sān běn shū' }],
    rel: [],
  });
  expect(byLevel['hsk1']![1]).not.toHaveProperty('examples');
  // Of two points with one name, the later level wins the lookup by name.
  expect(byName['两处']).toMatchObject({ level: 'own', levelKey: 'own' });
  // 量词 and the second 两处 make the 2 of ci; the unknown xx keeps its key as its label.
  expect(cats).toEqual({
    ci: { label: '词法', items: 2 },
    xx: { label: 'xx', items: 1 },
    kou: { label: '口语', items: 1 },
  });
});

test('finds points, keeps how well they are known, and asks about them', () => {
  const words = vocab(fakeStore());
  const grammar = grammarEngine(words, table());
  // A name that no point has still gets a key, only without a level in it.
  expect([grammar.keyOfName('量词'), grammar.keyOfName('没有')]).toEqual(['gram_hsk1_量词', 'gram_没有']);
  expect(grammar.search('measure').map(({ name }) => name)).toEqual(['量词']);
  expect(grammar.search('')).toHaveLength(4);

  // Both old marks are taken over. The second call counts 0 and leaves 开头 at learning, as the
  // filter below confirms.
  expect(grammar.migrateLegacy({ hskk_c_开头: 'learning', hsk1_量词: 'old' })).toBe(2);
  expect(grammar.migrateLegacy({ hskk_c_开头: 'mastered' })).toBe(0);
  expect(grammar.filter({ status: 'learning' }).map(({ name }) => name)).toEqual(['开头']);
  expect(grammar.filter({ levelKey: 'hsk9' })).toEqual([]);
  // A word's mark lies in the same vocabulary as the marks of points, yet must not turn up among
  // the due points.
  words.setStatus('hsk-vocab-茶', 'learning');
  const due = grammar.getDueQueue();
  expect(due.every((name) => name === '开头' || name === '量词')).toBe(true);
  expect(grammar.getDueQueue([])).toEqual([]);
  expect(grammar.getStats([]).total).toBe(grammar.getStats().total);

  expect(grammar.getPractice('量词').map(({ source }) => source)).toEqual(['量词', '量词']);
  // A size of 0 sets no limit: all three items come. The keys are sorted in a copy because their
  // order isn't fixed.
  const quiz = grammar.buildQuiz(undefined, 0);
  expect([...quiz.answerKey].sort()).toEqual(['a', 'b', 'c']);
  expect(quiz.items.map(({ ans }) => ans)).toEqual(quiz.answerKey);
  expect(grammar.buildQuiz(['hsk9'])).toEqual({ items: [], answerKey: [] });
});

test('adds the official points of HSK 7–9 to the exam catalogue', () => {
  const index = hsk7Index();
  const { grammar } = catalogueData();
  // Counted before the merge, which lengthens this same list.
  const own = grammar['hsk79']!.length;
  mergeIndex(index, { grammar });
  expect([index.length, grammar['hsk79']!.length - own]).toEqual([134, 134]);
  expect(grammar['hsk7']).toBe(index);

  // 甲 is there already, one name is empty and 乙 comes twice, so only one 乙 is added. The empty
  // hsk7 list is kept, not replaced by the index.
  const taken = { hsk79: [{ name: '甲', exs: [] }], hsk7: [] };
  mergeIndex(
    [
      { name: '甲', exs: [] },
      { name: '', exs: [] },
      { name: '乙', exs: [] },
      { name: '乙', exs: [] },
    ],
    { grammar: taken },
  );
  expect([taken.hsk79.map(({ name }) => name), taken.hsk7]).toEqual([['甲', '乙'], []]);
});

test('fills the gaps of HSK 1 with words of HSK 1', () => {
  const problems: string[] = [];
  for (const { questions } of Object.values(grammarBank))
    for (const { text, options, answer } of questions) {
      const sentence = text.replace('__', answer);
      if (!options.includes(answer) || new Set(options).size < 4) problems.push(`${text}: options`);
      checkLevel(sentence, 1, (problem) => problems.push(`${sentence}: ${problem}`));
    }
  expect(problems).toEqual([]);
  // An unknown id and a missing one both lead to the first point.
  expect([pointFor('g002'), pointFor('g999'), pointFor(null)].map(({ name }) => name[0])).toEqual([
    '2',
    '1',
    '1',
  ]);
});

test('rolls the sentences of a point, or all where it has none', () => {
  const items = [
    { zh: '你好', grammar: ['hsk1-grammar-g039-再'] },
    { zh: '' },
    { zh: '再见', pinyin: 'zàijiàn' },
  ];
  expect(chosen(items, 'g039')).toMatchObject({ list: [{ text: '你好', pinyin: '' }], pointName: '再' });
  // No tag holds g040, so all three items are candidates, and the one with empty text drops out.
  expect(chosen(items, 'g040').list).toHaveLength(2);
  expect(chosen(undefined, '').list).toEqual([]);
});
