import { expect, test } from 'vitest';
import { examCatalogue, resolve } from './catalogue';
import { grammarPoints } from './grammar';

test.each([
  ['?lv=3', 'hsk3'],
  ['?lv=hsk79', 'hsk79'],
  ['?lv=HSK3', 'hskHSK3'],
  ['?kind=hskk&level=m&lv=3', 'hsk3'],
  ['?kind=hskk&level=m', 'hskk_m'],
  ['?kind=yct&level=2', 'yct2'],
  ['?level=4', 'hsk4'],
  ['?level=7%2D9', 'hsk7%2D9'],
  ['?kind=hsk', null],
  ['?kind=hsk&level=', null],
  ['?xlevel=4', null],
  ['', null],
])('%s names the level %s', (query, key) => {
  expect(resolve(query)).toBe(key);
});

test('every level has a label and is reached from its kind', () => {
  const { kinds, keys, labels, keyOf } = examCatalogue(() => '').META;
  expect(kinds.flatMap(({ kind, levels }) => levels.map((level) => keyOf(kind, String(level))))).toEqual(
    keys,
  );
  expect(keys.slice(0, 7)).toEqual(['hsk1', 'hsk2', 'hsk3', 'hsk4', 'hsk5', 'hsk6', 'hsk79']);
  expect(keys.filter((key) => !labels[key])).toEqual([]);
});

test('every grammar point has a name of its own and a sentence with its reading', () => {
  for (const points of Object.values(grammarPoints())) {
    expect(new Set(points.map(({ name }) => name)).size).toBe(points.length);
    for (const { exs } of points)
      for (const [sentence, pinyin] of exs)
        expect([sentence, pinyin]).toEqual([
          expect.stringMatching(/\p{Script=Han}/u),
          expect.stringMatching(/^\p{Lu}/u),
        ]);
  }
});
