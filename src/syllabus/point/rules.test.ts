/*
 * Checks how points are found by an address, related to their neighbours, named and searched for
 * examples. The first two groups of cases read one list that `allPoints` builds once, while the
 * others make a point of their own.
 */
import { expect, test } from 'vitest';
import { allPoints, collect, examplesOf, findPoint, labelOf } from './rules';

const point = (name: string, item = '', content = '') => ({ cat: '词类', name, item, content, examples: '' });
/**
 * JavaScript lists integer keys first, in rising order, so '7-9' ends up last although it is
 * written first. Hence 副词 is found in level 2.
 */
const points = allPoints({
  grammar: { '7-9': [point('副词')], '1': [point('名词'), point('量词')], '2': [point('副词')] },
});

test.each([
  ['', '1 0'],
  ['lv=1&i=1', '1 1'],
  ['lv=1&i=2', undefined],
  ['lv=1&i=0.5', undefined],
  ['lv=constructor&i=0', undefined],
  ['lv=9&nm=副词', '2 0'],
  ['lv=9&nm=<b>', undefined],
])('the address "%s" means point %s', (address, found) => {
  const one = findPoint(points, new URLSearchParams(address));
  expect(one && `${one.lv} ${one.i}`).toBe(found);
});

test('its neighbours stand across the border of a level', () => {
  const { before, after, sameLv } = collect(points, points[1]!);
  expect([before, after].map((one) => one?.lv)).toEqual(['1', '2']);
  expect(sameLv).toHaveLength(1);
});

test.each([
  ['名词', '方位', '名词'],
  ['', '方位', '方位'],
  ['', '', '—', ''],
  ['', '', '动词＋了', '动词＋了，表示完成'],
  ['', '', '一二三四五六七八九十一二…', '一二三四五六七八九十一二三'],
])('a point named "%s", "%s" is called %s', (name, item, label, content = '') => {
  expect(labelOf({ ...point(name, item, content), lv: '1', i: 0 })).toBe(label);
});

test('the short pieces of its text are examples', () => {
  // The piece of 15 characters is over the limit of 14, and the wide space separates like any
  // other.
  const content = '上、下；—、AA/AAB · 一二三四五六七八九十一二三四五　里';
  expect(examplesOf({ ...point('', '', content), lv: '1', i: 0 })).toEqual(['上', '下', 'AA', 'AAB', '里']);
});
