/*
 * Runs createCatalogue on the data of the build, with a query string in place of the page's
 * address.
 */
import { expect, test } from 'vitest';
import { catalogueData } from '../at-build/catalogue-data';
import { createCatalogue } from './catalogue';

const at = (query: string) => createCatalogue(catalogueData(), () => query);

// `lv` wins over `kind` and `level`. Values are not decoded, so `%2D` stays, and a name counts
// only straight after `?` or `&`.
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
  expect(at(query).resolve()).toBe(key);
});

// Rebuilding each key with keyOf must give `keys` in the same order.
test('every level has a label and is reached from its kind', () => {
  const { kinds, keys, labels, keyOf } = at('').META;
  expect(kinds.flatMap(({ kind, levels }) => levels.map((level) => keyOf(kind, String(level))))).toEqual(
    keys,
  );
  expect(keys.slice(0, 7)).toEqual(['hsk1', 'hsk2', 'hsk3', 'hsk4', 'hsk5', 'hsk6', 'hsk79']);
  expect(keys.filter((key) => !labels[key])).toEqual([]);
});
