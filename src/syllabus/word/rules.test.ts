/*
 * Checks which word an address picks and what is gathered around it, on a small list in three
 * levels. The lines pass through allWords first, so the rules get words with a level and a bare
 * text. The tests share that list and count on its exact words: one more with 会 would break the
 * count of 4.
 */
import { expect, test } from 'vitest';
import { allWords } from '../words';
import { collect, findEntry } from './rules';

const words = allWords({
  vocab: Object.fromEntries(
    Object.entries({
      '1': ['1 过 guò 动', '2 会1 huì 动', '3 很 hěn 副'],
      '2': ['4 过 guò 动', '5 过 guo 助', '6 会2 huì 名', '7 开会 kāihuì 动', '8 银行 yínháng 名'],
      '3': [
        '9 行 xíng 动',
        '10 行 háng 量',
        '11 朋友 péngyou 名',
        '12 友好 yǒuhǎo 形',
        '13 大会堂 dàhuìtáng 名',
        '14 一 yī 数',
        '15 一半 yíbàn 名',
      ],
    }).map(([level, list]) => [
      level,
      list.map((line) => {
        const [n, w = '', p = '', pos = ''] = line.split(' ');
        return { n: Number(n), w, p, pos };
      }),
    ]),
  ),
});

// With number 0 no 过 of level 2 matches, so the last one there, 5, wins. Level 6 has none, so the
// first of the whole list, 1, does. 会 finds nothing, as the list writes 会1 and 会2.
test.each([
  ['过', '2', 4, 4],
  ['过', '2', 0, 5],
  ['过', '6', 0, 1],
  ['会', '1', 0, undefined],
])('the address %s, level %s, number %i means word %s', (w, lv, n, found) => {
  expect(findEntry(words, w, lv, n)?.n).toBe(found);
});

/**
 * An empty level and number 0 match nothing here, so this takes the first word written like that.
 */
const about = (w: string) => collect(words, findEntry(words, w, '', 0)!);

test('the digit of a homograph is no character, and its family holds the other one', () => {
  const { chars, family, before, after } = about('会1');
  expect(chars).toEqual([{ c: '会', p: 'huì', count: 4 }]);
  expect(family.map(({ w }) => w)).toEqual(['会2', '开会', '大会堂']);
  expect([before?.w, after?.w]).toEqual(['过', '很']);
});

test('a character is read as in the word, and with its own tone where it loses or changes it there', () => {
  expect(about('银行').chars.map(({ p }) => p)).toEqual(['yín', 'háng']);
  // 朋友 itself gives only a light you, so 友好 supplies yǒu.
  expect(about('朋友').chars.map(({ p }) => p)).toEqual(['péng', 'yǒu']);
  expect(about('一半').chars.map(({ p }) => p)).toEqual(['yī', 'bàn']);
});

test('relatives with more in common come first, then those with a lower number', () => {
  const list = ['1 人 rén 名', '2 人民 rénmín 名', '3 民 mín 名', '4 人人 rénrén 名'].map((line) => {
    const [n, w = '', p = '', pos = ''] = line.split(' ');
    return { n: Number(n), w, p, pos };
  });
  const all = allWords({ vocab: { '1': list } });
  // Each character of 人人 counts, repeated or not, so 人 scores 2 like 人民 and the lower number
  // decides. 民 shares nothing and drops out.
  expect(collect(all, all[3]!).family.map(({ w, shared }) => [w, shared])).toEqual([
    ['人', 2],
    ['人民', 2],
  ]);
});
