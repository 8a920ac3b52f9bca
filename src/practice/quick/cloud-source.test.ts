/*
 * Checks how the practice source fills the page's card bank from cloud rows, local rows and the
 * cards already there, and which rows can become cards. A made-up page object takes the place of
 * the window, so each case decides what is present. Loading is judged both by the state it returns
 * and by the cards left in the bank, which it changes in place.
 */
import { expect, test, vi } from 'vitest';
import type { BankRow } from '@/questions/bank-row';
import { cloudPracticeSource, toQuickFormat } from './cloud-source';
import { quickData } from './data';

// Keeps the messages of the source out of the test output.
vi.spyOn(console, 'info').mockReturnValue();
vi.spyOn(console, 'warn').mockReturnValue();

/**
 * A row that passes as a card as it stands. Each case overrides only the field it is about.
 */
const row = (id: string, more: Partial<BankRow> = {}): BankRow => ({
  id,
  level: 'hsk1',
  difficulty: 1,
  question_type: 'singleChoice',
  presentation_type: 'vocabulary',
  prompt: { zh: '“茶”是什么？', fr: 'Thé ?' },
  options: [1, 2, 3, 4].map((n) => ({ id: n, text: `${n}` })),
  correct_answer: '2',
  ...more,
});

/** A page with one card of its own, and these rows here and there. */
const page = (local?: BankRow[], cloud?: BankRow[] | 'lost') => ({
  QUICK_DATA: { ...quickData(['1']), BANK: { 1: { vocab: [toQuickFormat(row('own'), 'zh')!] } } },
  Q01Questions: local,
  ...(cloud && {
    KorvaQuestionBankService: {
      list: vi.fn(),
      // A lost connection is a rejected promise here, so it tests a service that throws rather
      // than one that answers with a failure.
      listAll: async () =>
        cloud === 'lost'
          ? Promise.reject(new Error('lost'))
          : { ok: true as const, data: cloud, total: cloud.length },
    },
  }),
});

// The ids are listed in the order of the bank: cloud rows first, then local ones, then the page's
// own. A row that can't become a card drops out without stopping the others. Local rows alone are
// enough for cloudAvailable to be true.
test.each([
  ['no service', page([row('a')]), 'a own', null, true],
  ['no service and no rows', page(), 'own', 'KorvaQuestionBankService not available', false],
  [
    'a broken row',
    page([row('a', { target_vocabulary: [7 as never] })]),
    'own',
    'KorvaQuestionBankService not available',
    false,
  ],
  ['rows of the cloud', page([row('a')], [row('b')]), 'b a own', null, true],
  ['rows without answers', page([row('a')], [row('b', { correct_answer: undefined })]), 'a own', null, true],
  ['an empty cloud', page(undefined, []), 'own', 'cloud empty and no local Q01', false],
  ['a lost connection', page([row('a')], 'lost'), 'a own', null, true],
] as const)('with %s, the bank holds %s', async (_, here, ids, error, cloudAvailable) => {
  const source = cloudPracticeSource(here, () => 'zh');
  const state = await source.load();
  // A second load must give the very same state. The ids are read after both loads, so rows added
  // twice would show up.
  expect(await source.load()).toBe(state);
  expect(state).toMatchObject({ loaded: true, error, cloudAvailable });
  expect(here.QUICK_DATA.BANK[1].vocab.map(({ _id }) => _id).join(' ')).toBe(ids);
});

test('a card is made only of a choice among four with its answer', () => {
  // Another type of question, three options, and an answer that matches no option. In the last
  // case neither options nor answer have an id, and two missing values must not pass for a match.
  const refused = [
    { question_type: 'multipleChoice' },
    { options: row('').options.slice(1) },
    { correct_answer: 5 },
    { correct_answer: undefined, options: [1, 2, 3, 4].map((text) => ({ text: `${text}` }) as never) },
  ];
  expect(refused.map((more) => toQuickFormat(row('a', more), 'zh'))).toEqual(refused.map(() => undefined));
  // The answer '2' is the id of the second option, which becomes index 1. The spoken text loses
  // the quotation marks, and the word is what follows the prefix in the vocabulary reference.
  expect(toQuickFormat(row('a', { target_vocabulary: ['hsk-vocab-茶'] }), 'zh')).toMatchObject({
    q: '“茶”是什么？',
    ans: 1,
    speak: '茶是什么？',
    explain: { word: '茶', tip: '来源: Q01 云端题库' },
  });
});
