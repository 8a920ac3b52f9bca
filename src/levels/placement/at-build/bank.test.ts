/*
 * Checks the built bank of the placement test through `judge`, with the real grader: its size and
 * spread of words, answers typed in pinyin, and the answers shown in each locale.
 */
import { expect, test } from 'vitest';
import { grade } from '@/questions/grader';
import { withoutTones } from '@/syllabus/syllables';
import { itemFor } from '../item';
import { judge } from '../judge';
import { placementBank } from './bank';

const grader = { grade };
const { items } = placementBank();

// 48 is eight types with six questions each.
test('every level has 48 questions about different words', () => {
  for (const level of [1, 2, 3, 4, 5, 6, 7]) {
    const own = items.filter((item) => item.level === level);
    expect(own).toHaveLength(48);
    expect(new Set(own.map(({ sourceRef }) => sourceRef)).size).toBe(48);
    expect(new Set(own.flatMap(({ words }) => words!)).size).toBe(own.flatMap(({ words }) => words!).length);
  }
});

test('who has no Chinese keyboard answers in pinyin', () => {
  const inChinese = items.filter(({ type }) => /dictation|foreign_to_cn/.test(type));
  // Two types with six questions each, over seven levels: 2 * 6 * 7 = 84.
  expect(inChinese).toHaveLength(84);
  for (const item of inChinese) {
    // The pinyin is what the first brackets of the analysis hold; an analysis without brackets
    // makes this throw.
    const [, pinyin = ''] = item.analysis!.text.match(/\((.+?)\)/)!;
    for (const typed of [pinyin, withoutTones(pinyin)])
      expect(judge(item, typed, grader), `${item.id} ${typed}`).toBe(true);
  }
});

test('each accepts the answer that it shows, and not one that says nothing', () => {
  for (const locale of ['fr', 'en', 'zh-CN'] as const)
    for (const item of items.map((one) => itemFor(one, locale))) {
      // `itemFor` comes first because the right answer can differ by locale, as in translations
      // from Chinese.
      expect(judge(item, item.correct!, grader), `${item.id} ${item.correct}`).toBe(true);
      expect(judge(item, item.responseMode === 'type_text' ? 'x x x x x x x x x x x x' : 'X', grader)).toBe(
        false,
      );
    }
}, 30_000);
