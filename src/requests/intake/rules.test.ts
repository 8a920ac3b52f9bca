/*
 * Pins down what the assistant asks next, what the summary counts as told or missing, and what the
 * account receives. The cases feed short conversations, built with said, to the pure functions of
 * the rules, so no page or store is needed. The last tests cover short names and the choice of
 * voice, the latter against the real texts.
 */
import { expect, test } from 'vitest';
import texts from '../texts/intake.json';
import {
  briefOf,
  type Dimension,
  linkName,
  nextDimension,
  payloadOf,
  requestNumber,
  tellsNothing,
  voiceOf,
} from './rules';

/**
 * The text doubles as the id, which is why the payload test can expect the id “Tea”.
 */
const said = (text: string, role = 'user') => ({ id: text, role, text, files: [] });

// “不锈钢杯，500ml” tells the spec, but 500 has no counting word after it, so quantity is asked first.
// Once that was asked, spec is skipped as told and destination comes next.
test.each<[string, Dimension[], Dimension | undefined]>([
  ['我要 5000 件不锈钢杯，发往拉各斯，预算 2 万', [], undefined],
  ['不锈钢杯，500ml', [], 'quantity'],
  ['不锈钢杯，500ml', ['quantity'], 'destination'],
  ['I want to import tea', [], 'quantity'],
  ['I want to import tea', ['quantity', 'spec', 'destination'], 'budget'],
  ['I want to import tea', ['quantity', 'spec', 'destination', 'budget'], undefined],
])('after “%s”, with %j asked, comes %s', (text, asked, next) => {
  // The assistant's line names quantity, budget and spec; it must not count as something the
  // requester told.
  expect(nextDimension([said(text), said('多少？预算？规格？', 'ai')], new Set(asked))).toBe(next);
});

test('names of attachments count as told', () => {
  const file = { name: '报价.pdf', mime: '', kind: 'file' as const, transcript: '' };
  const asked = new Set<Dimension>(['quantity', 'spec', 'destination']);
  expect(nextDimension([{ ...said('tea'), files: [file] }], asked)).toBeUndefined();
});

// Each missing point takes an eighth off: four give 50, two give 75, and one gives 87.5, rounded
// to 88. The order of the missing points matters to the comparison. 元 alone doesn't count as a
// budget here, unlike in the choice of questions.
test.each<[string, number, Dimension[]]>([
  ['', 50, ['quantity', 'destination', 'budget', 'spec']],
  ['500ml，拉各斯，预算', 100, []],
  ['茶叶，印度，100 元', 75, ['budget', 'spec']],
  ['200 kg de thé pour la France', 75, ['budget', 'spec']],
  ['200 kg of tea, best quality, to Lagos', 88, ['budget']],
  ['A master’s in Wuhan, 60,000 yuan a year', 88, ['spec']],
])('the summary of “%s” is complete by %i %%', (text, score, missing) => {
  expect(briefOf([said(text)])).toEqual({ description: text, score, missing });
});

test('an answer to a question counts in whatever words', () => {
  const asked = [said('tea'), said('budget?', 'ai')];
  // Takes any line for a question about the budget, so the test doesn't hang on the wording of the
  // real ones.
  const askedBy = () => 'budget' as const;
  const missing = ['quantity', 'destination', 'budget', 'spec'];
  expect(briefOf(asked, askedBy).missing).toEqual(missing);
  // The reply has no word for money, yet it follows the question and so settles the budget. Three
  // points stay missing: 5 of 8 is 62.5, rounded to 63.
  expect(briefOf([...asked, said('four thousand at most')], askedBy)).toMatchObject({
    missing: missing.filter((dimension) => dimension !== 'budget'),
    score: 63,
  });
});

test.each([
  ['I don’t know yet', true],
  ['I don’t know the budget yet.', true],
  ['Je ne sais pas encore', true],
  ['Aucune idée, désolée', true],
  ['À définir', true],
  ['Je ne suis pas sûr', true],
  ['还不清楚', true],
  ['预算还没定', true],
  ['I don’t know yet, perhaps four thousand euros', false],
  ['None', false],
  ['不要太贵', false],
])('“%s” tells nothing: %s', (text, nothing) => {
  expect(tellsNothing(text)).toBe(nothing);
  const talk = [said('tea'), said('budget?', 'ai'), said(text)];
  // “预算还没定” names the budget and still leaves it missing, because a message that tells nothing is
  // kept out of the search.
  expect(briefOf(talk, () => 'budget').missing.includes('budget')).toBe(nothing);
});

test('the account gets what the requester said, and no data of files', () => {
  const file = {
    name: 'a.png',
    mime: 'image/png',
    kind: 'file' as const,
    transcript: '',
    previewUrl: 'blob:1',
  };
  const { previewUrl: _, ...plain } = file;
  // Both lines are counted in message_count, but only the requester's is passed on in messages.
  const messages = [{ ...said('Tea'), files: [file] }, said('How much?', 'ai')];
  expect(payloadOf(messages, '', 'Project')).toMatchObject({
    category: null,
    requirement_type: 'product',
    description: 'Tea [a.png]',
    metadata: {
      message_count: 2,
      attachment_count: 1,
      messages: [{ id: 'Tea', text: 'Tea', files: [plain] }],
    },
  });
});

test('numbers and links have short names', () => {
  // Only the last eight digits stay, and shorter numbers are filled up with zeros.
  expect([requestNumber(1766304000123), requestNumber(42)]).toEqual(['KN-04000123', 'KN-00000042']);
  // The query and the fragment are dropped. “example.com” has no scheme and doesn't parse; the
  // mail address parses but has no host.
  expect(['https://example.com/tea?me=1#a', 'example.com', 'mailto:a@example.com', ''].map(linkName)).toEqual(
    ['example.com/tea', undefined, undefined, undefined],
  );
});

test('every line of the assistant is read out in its own language', () => {
  const { welcomeMessage, questionThree, qGoods, qStay, ...others } = texts.service;
  const { qFollowQuantity, qFollowSpec, qFollowDestination, qFollowBudget } = others;
  const asked = [qFollowQuantity, qFollowSpec, qFollowDestination, qFollowBudget];
  // French is known by a few words such as “avec” or “pour”. A French text with none of them would
  // get the English voice and fail here.
  for (const text of [
    welcomeMessage,
    questionThree,
    ...asked,
    ...Object.values(qGoods),
    ...Object.values(qStay),
  ])
    expect([text['zh-CN'], text.fr, text.en].map(voiceOf), text.en).toEqual(['zh-CN', 'fr-FR', 'en-US']);
});
