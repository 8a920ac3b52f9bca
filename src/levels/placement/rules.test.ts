/*
 * Plays whole tests through `begin` and `advance` and checks what `decide` makes of them, then
 * looks at how questions are drawn, replaced and counted. The draws are really random, so the
 * expectations rest on counts, levels, types and sources, not on which item comes up.
 */
import { describe, expect, test } from 'vitest';
import type { PlacementItemRecord } from './item';
import {
  advance,
  begin,
  decide,
  drawSegment,
  isLast,
  isOver,
  modeOf,
  poolOf,
  type Test,
  withoutSound,
} from './rules';

/**
 * The order matters: items take these types in turn, so draws from these banks begin with
 * `vocab_pick`, and the tests of turns and of the weakest skill rely on it.
 */
const types = ['vocab_pick', 'listen_dictation_input', 'read_cloze_pick', 'order_input'];
const item = (level: number, i: number): PlacementItemRecord => ({
  id: `${level}-${i}`,
  type: types[i % types.length]!,
  level,
  responseMode: 'select_one',
  sourceRef: `s${level}-${i}`,
});
/**
 * With a source of its own for each item, nothing is dropped as a twin unless a test sets that up.
 */
const bankOf = (count: number, levels = [1, 2, 3, 4, 5, 6, 7]) =>
  levels.flatMap((level) => Array.from({ length: count }, (_, i) => item(level, i)));
const mode = (query: string) => modeOf(new URLSearchParams(query));

/** Answers so many questions of each segment rightly, the first ones. */
function play(query: string, segments: number[], bank = bankOf(30)): Test {
  // Each number is the count of right answers in one segment; the rest of it is answered wrongly.
  // The check for the end stops a segment that has fewer questions than its size.
  let test = begin(mode(query), bank);
  for (const right of segments)
    for (let i = 0; i < test.mode.size && !isOver(test); i++) test = advance(test, i < right);
  return test;
}

// A valid target wins over `quick`. One that is out of range or no number is ignored, and `quick`
// decides again.
test.each([
  ['', 'adaptive'],
  ['quick=1', 'quick'],
  ['quick=true', 'adaptive'],
  ['target=4', 'target4'],
  ['target=2&quick=1', 'target2'],
  ['target=9', 'adaptive'],
  ['target=0&quick=1', 'quick'],
  ['target=abc', 'adaptive'],
])('?%s is the test %s', (query, name) => expect(mode(query).name).toBe(name));

// In the first row, 7 of 8 lifts level 3 to 5, 3 of 8 keeps it, and 1 of 8 drops it to 3; 11 of 24
// is 46%. In the second, the level goes 5, 6, 4, and a last segment without a right answer takes
// off one more. The quick test reaches 6 and gains one for a perfect last segment at 75% overall.
test.each([
  ['', [7, 3, 1], 3, 46],
  ['', [8, 4, 0], 3, 50],
  ['', [8, 8, 8], 7, 100],
  ['', [6, 4, 2], 6, 50],
  ['quick=1', [3, 6], 7, 75],
  ['', [0, 0, 0], 1, 0],
  ['', [2, 2, 1], 1, 21],
  ['target=4', [13], 4, 65],
  ['target=4', [14], 4, 70],
])('?%s with %j right decides HSK %i at %i %%', (query, segments, level, acc) => {
  const test = play(query, segments);
  expect(isOver(test)).toBe(true);
  expect(decide(test)).toMatchObject({ level, acc, passed: acc >= 70 });
});

describe('questions', () => {
  test('come from the level, then from its neighbours, and never twice from one source', () => {
    // Level 1 has 12 of the 20 wanted, so level 2 joins in full: the pool is not cut to size, and
    // level 3 is no longer needed.
    expect(poolOf(bankOf(12), 1, 20).map(({ level }) => level)).toEqual([
      ...Array(12).fill(1),
      ...Array(12).fill(2),
    ]);
    const test = play('', [4, 2, 2]);
    expect(new Set(test.queue.map(({ sourceRef }) => sourceRef)).size).toBe(24);
    // All eight pass the first filter, as no source is used yet. The second look while drawing
    // lets just one through.
    const twins = bankOf(8, [3]).map((one) => ({ ...one, sourceRef: 'same' }));
    expect(drawSegment({ bank: twins, queue: [], mode: mode('') }, 3)).toHaveLength(1);
  });

  test('take their types in turn', () => {
    const drawn = drawSegment({ bank: bankOf(30), queue: [], mode: mode('') }, 3);
    expect(drawn.map(({ type }) => type)).toEqual([...types, ...types]);
  });

  test('of earlier tests come again only for want of others', () => {
    const bank = bankOf(12, [3]);
    const lately = bank.slice(0, 8).map(({ sourceRef }) => sourceRef!);
    // Two items of each type were seen and one was not. The unseen ones lead their lists, so the
    // first round takes four new questions and the second has to fall back on four old ones.
    const { queue } = begin(mode(''), bank, lately);
    expect(queue.filter(({ sourceRef }) => !lately.includes(sourceRef!))).toHaveLength(4);
    expect(queue).toHaveLength(8);
  });

  test('to hear give way to others once the device turns out to be silent', () => {
    const bank = bankOf(30).map((one) =>
      one.type === 'listen_dictation_input'
        ? { ...one, materials: [{ kind: 'audio' as const, refId: '' }] }
        : one,
    );
    // One question is answered first, to show that it keeps its place while the two to hear among
    // the remaining seven are replaced.
    const before = advance(begin(mode(''), bank), true);
    const after = withoutSound(before);
    expect(after.queue).toHaveLength(8);
    expect(new Set(after.queue).size).toBe(8);
    expect(after.queue.filter(({ materials }) => materials)).toEqual([]);
    expect(after.queue[0]).toBe(before.queue[0]);
  });

  test('that are missing count as wrong, and end the test when there are none left', () => {
    // Five right count as 5 of 8, not 5 of 5, so the level rises by one and not by two. Level 4
    // has no items and those of level 3 are used up, so the next segment is empty and the test
    // ends early.
    const short = play('', [5], bankOf(5, [3]));
    expect(short.level).toBe(4);
    expect(isOver(short)).toBe(true);
    expect(begin(mode(''), []).queue).toEqual([]);
  });
});

test('only the last question of the last segment leads to the result', () => {
  let test = begin(mode(''), bankOf(30));
  const lasts: number[] = [];
  // Questions 8 and 16 also end the queue as it stands, but more segments follow them.
  for (let i = 1; !isOver(test); i++) {
    if (isLast(test)) lasts.push(i);
    test = advance(test, false);
  }
  expect(lasts).toEqual([24]);
});

// In the second row, level 3 went 7 of 8 and level 5 went 7 of 16 over two segments, so 5 is the
// worst below 6. In the first, the mistakes were all at level 5, which is the decided one and
// doesn't count.
test.each([
  ['', [8, 0, 8], 5, undefined],
  ['', [7, 3, 4], 6, 5],
  ['', [8, 8, 8], 7, undefined],
  ['target=4', [8], 4, undefined],
])('?%s with %j right decides HSK %i, and was least sure at %s', (query, segments, level, unsure) =>
  expect(decide(play(query, segments))).toMatchObject({ level, unsure }),
);

test('skills are told in the order in which they came, and the first of the weakest is named', () => {
  // All four skills stand at 0, and on a tie the earlier one is kept.
  const { bySkill, weakest } = decide(play('quick=1', [0, 0]));
  expect(Object.keys(bySkill)).toEqual(['vocab', 'listening', 'reading', 'writing']);
  expect(weakest).toBe('vocab');
  expect(decide(play('quick=1', [6, 6])).weakest).toBeUndefined();
});

// The decided level is proven from half of its own questions right; otherwise the one below is. 2
// of 8 at level 3 thus proves 2, while 7 of 8 proves 3. A failed check proves nothing, not even
// the level below.
test.each([
  ['', [0, 0, 0], 1, 0],
  ['', [2, 2, 2], 3, 2],
  ['', [7, 3, 1], 3, 3],
  ['target=2', [14], 2, 2],
  ['target=2', [13], 2, 0],
])('?%s with %j right decides HSK %i, and proves the words of HSK %i', (query, segments, level, proven) =>
  expect(decide(play(query, segments))).toMatchObject({ level, proven }),
);
