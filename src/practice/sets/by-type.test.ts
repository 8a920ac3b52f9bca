import { expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { type Met, metAll, metOf } from '@/lib/progress/met';
import type { Item } from '../item';
import { dealt } from './by-type';
import { fitting, introduced } from './fitting';
import type { Wanted } from './set';
import { aboutTexts } from './texts-for';
import { meaningOf } from './word-items';

/**
 * Only the two fields that dealing looks at, hence the cast.
 */
const list = (type: string, ...refs: string[]) => refs.map((sourceRef) => ({ type, sourceRef }) as Item);

test('types take turns, and whoever has seen a sentence isn’t asked about it again', () => {
  // The first round takes a1, passes over b1 because sentence 1 is used, and takes b4. The second
  // takes a2 and finds b empty, the third takes a3, which makes four.
  const items = dealt([list('a', '1', '2', '3'), list('b', '1', '4'), list('c')], 4);
  expect(items.map(({ type, sourceRef }) => type + sourceRef)).toEqual(['a1', 'b4', 'a2', 'a3']);
});

test('a level without texts takes those of the next one below that has some', async () => {
  const written: Record<string, string[]> = { 3: ['three'], 4: Array(12).fill('four') };
  const wanted = {
    level: '6',
    levels: { 1: 1, 3: 1, 4: 1, 5: 1, 6: 1, 7: 1 },
    met: metAll,
  } as unknown as Wanted;
  // The level stands in as the sourceRef, so 'four4' shows both the text and the level it came
  // from. Levels 6 and 5 give nothing, and 3 must not be mixed in once 4 has some.
  const found = await aboutTexts(
    wanted,
    async (_, level) => written[level] ?? [],
    (text, level) => list(text, level),
  );
  expect(new Set(found.flat().map(({ type, sourceRef }) => type + sourceRef))).toEqual(new Set(['four4']));
});

test('learners are asked what they have met, then the next words of the course, which are shown first', () => {
  vi.stubGlobal('window', { KorvaI18n: { getLocale: () => 'fr' } });
  const word = (text: string) => ({ text, pinyin: '', meaning: text, others: [] });
  const ask = (text: string) => meaningOf(word(text), '1');
  const words = [...'一二三四五六七八'];
  const course = { lessons: [{ id: 'lecon-1', words }], names: [] };
  // Reads `right` only when called, so it may stand above it, but the first call must come after.
  const after = (progress: object) =>
    metOf(course, [], fakeStore({ korva_lecon_progress_v1: progress, korv_srs_v2: right }));
  const plan = { state: 'reviewing', interval: 1, nextDue: '2027-01-01', graduated: false };
  const right = { items: { 'hsk-vocab-一': plan } };
  // Strips 'word-三-meaning' down to '三', while the '-new' of a word that is shown first stays
  // visible.
  const order = (met: Met) =>
    introduced(
      fitting([ask('八'), ask('三'), ask('一')], { met, level: '1' }),
      met,
      words.map(word),
      '1',
    ).map(({ id }) => id.replace(/^word-|-meaning$/g, ''));
  // 八 drops out both times, and 三 comes directly after its own introduction. Having seen 二 brings
  // 一 to the front.
  expect(order(after({}))).toEqual(['三-new', '三', '一']);
  expect(order(after({ 'lecon-1': { S1: { seen: { 二: 1 } } } }))).toEqual(['一', '三-new', '三']);
});
