/*
 * Feeds small tables to the check of pictures: a good line must give no fault, and each flawed one
 * exactly the fault beside it, so a sample may break only one rule.
 */
import { expect, test } from 'vitest';
import { picturesIn } from '../pictures/table';
import { faultsOf } from './pictures';

test('a picture that could mislead is told before anybody plays with it', () => {
  // A line or two can't fill a level, so the faults about too few pictures are left out.
  const faults = (lines: string) =>
    faultsOf(picturesIn(lines)).filter((fault) => !/^HSK \S+ has \d+ pictures/.test(fault));
  expect(faults('茶 teapot | pot à bec | pot with a spout | 带嘴的壶')).toEqual([]);
  for (const [lines, fault] of [
    ['茶茶 teapot | a | b | c', '茶茶: is no official word'],
    ['看 eyes | a | b | c', '看: several official words are written like this'],
    ['茶 teapot | théière | pot for tea | 壶', '茶: the description names it: pot for tea'],
    ['茶 teapot | pot | pot | 茶壶', '茶: the Chinese description names it'],
    ['茶 teapot | a | b | c\n水 teapot | d | e | f', '水: has the picture of 茶'],
    ['茶 teapot | a | b | c\n水 droplet | d | b | f', '水: is described like 茶: b'],
    ['茶 teapot | a | b', '茶: has no description in zh-CN'],
  ] as const)
    expect(faults(lines)).toEqual([fault]);
});
