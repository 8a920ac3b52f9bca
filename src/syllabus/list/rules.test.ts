/*
 * Checks the rules of the lists on a small syllabus: which rows a search keeps, how points fall
 * into boxes, and which class a part of speech gets.
 */
import { expect, test } from 'vitest';
import type { SyllabusRecord } from '../syllabus-record';
import { boxesOf, type Kind, posKind, rowsOf, search } from './rules';

const point = (cat: string, name: string) => ({ cat, name, item: '', content: '', examples: '' });
const syllabus: SyllabusRecord = {
  source: { title: '', publisher: '', published: '', effective: '' },
  vocab: {
    '7-9': [{ n: 3, w: '爱戴', p: 'àidài', pos: '动' }],
    '1': [
      { n: 1, w: '爱', p: 'ài', pos: '动' },
      { n: 2, w: '点1', p: 'diǎn', pos: '量、（名）' },
    ],
  },
  readChars: {
    '1': [
      { c: '爱', n: 120 },
      { c: '点', n: 1200 },
    ],
  },
  writeChars: {},
  grammar: {
    '1': [point('词类', '名词'), point('', '动词'), point('短语', '')],
    '2': [point('短语', '结构')],
  },
};

// Tones count, so "ai" finds nothing, while a decomposed and capital "Ài" is brought to the form
// of the lists. A number has to match whole: "120" leaves out the character with 1200.
test.each<[Kind, string, string[]]>([
  ['vocab', '', ['爱', '点1', '爱戴']],
  ['vocab', 'ài', ['爱', '爱戴']],
  ['vocab', 'Ài'.normalize('NFD'), ['爱', '爱戴']],
  ['vocab', 'ai', []],
  ['vocab', '名', ['点1']],
  ['read', '120', ['爱']],
  ['read', '点', ['点']],
  ['write', '点', []],
])('in the list %s a search for "%s" finds %j', (kind, query, found) => {
  const rows = search(rowsOf(kind, syllabus), query);
  expect(rows.map(({ of }) => ('w' in of ? of.w : 'c' in of ? of.c : ''))).toEqual(found);
});

test('points stand in boxes of their category and level, and those without one join the box before', () => {
  const rows = rowsOf('grammar', syllabus);
  const boxes = (from: number) =>
    boxesOf(rows.slice(from)).map(({ cat, lv, rows }) => [cat, lv, rows.length]);
  expect(boxes(0)).toEqual([
    ['词类', '1', 2],
    ['短语', '1', 1],
    ['短语', '2', 1],
  ]);
  // Cut off from 词类, the point without a category has no box before it and opens one with an empty
  // name.
  expect(boxes(1)[0]).toEqual(['', '1', 1]);
});

test('the first sign of its part of speech colours a word', () => {
  // Only the first sign is looked at, so the opening bracket of （名） already leads to 'func'.
  expect(['名、动', '（名）', '量'].map(posKind)).toEqual(['nom', 'func', 'func']);
});
