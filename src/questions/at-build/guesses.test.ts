/*
 * Feeds made-up questions through guessesIn and givenAway: a habit that finds the answers must be
 * reported, even when its questions come in two batches, and evenly spread answers must not.
 */
import { expect, test } from 'vitest';
import { givenAway } from '../../../build/guesses';
import { guessesIn } from './guesses';

/** A hundred questions with these answers to choose from. The right one takes each place in turn, unless it has its own. */
const asked = (right: string, wrong: string[], place?: number) =>
  Array.from({ length: 100 }, (_, i) => {
    const at = place ?? i % (wrong.length + 1);
    return { kind: 'kind', options: wrong.toSpliced(at, 0, right), right: [at] };
  });

test.each([
  ['the last', asked('茶', ['水', '书', '手'], 3)],
  ['the longest', asked('a big dog', ['a cat', 'a cow', 'a car'])],
  ['the shortest', asked('茶', ['出租', '厨房', '窗户'])],
  ['the one that stands alone in the alphabet', asked('山', ['爱', '安', '八'])],
  ['the only one of its word class', asked('吗', ['猫', '门', '马'])],
])('nobody finds answers by taking %s', (habit, questions) => {
  const problems = givenAway([guessesIn(questions.slice(0, 50)), guessesIn(questions.slice(50))]);
  expect(problems).toContainEqual(
    expect.stringContaining(`kind: whoever always takes ${habit} is right in 100`),
  );
  // One question fewer, 99 instead of 100, and the same habit must go unreported.
  expect(givenAway([guessesIn(questions.slice(1))])).toEqual([]);
});

test('answers taken evenly from one list are found by chance alone', () => {
  const list = ['茶', '一起', '书', 'a dog'];
  const questions = list.flatMap((right) =>
    asked(
      right,
      list.filter((other) => other !== right),
    ),
  );
  // The same four texts are offered every time and each is right in 100 of the 400 questions, so a
  // habit earns 100, just what chance gives at one in four.
  expect(givenAway([guessesIn(questions)])).toEqual([]);
});
