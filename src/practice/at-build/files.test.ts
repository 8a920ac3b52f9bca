import { expect, test } from 'vitest';
import type { Item } from '../item';
import { type Pack, unpacked } from '../pack';
import { partsOf } from '../run/reason';
import { wayOf } from '../ways';
import { itemsOf, practiceFiles } from './files';
import { poolOf } from './words';

test('items arrive as they were made', () => {
  const files = practiceFiles();
  const arrived = Object.keys(files)
    .filter((name) => name.startsWith('fr/items-1-'))
    .flatMap((name) => unpacked(files[name] as Pack));
  const made = new Map(itemsOf('1', poolOf('1'), 'fr').map((item) => [item.id, item]));
  const plain = ({ analysis, words, ...item }: Item) => ({ ...item, reason: partsOf(analysis.text) });
  expect(arrived.length).toBe(made.size);
  expect(arrived.map(plain)).toEqual(arrived.map(({ id }) => plain(made.get(id)!)));
});

test('the right answer of every item is accepted', () => {
  const refused = itemsOf('1', poolOf('1'), 'en').filter((item) => {
    const way = wayOf(item.rm);
    const keys = item.rm === 'order' ? keysInOrder(item) : item.correct;
    const answer = item.rm === 'type_text' ? [item.correct].flat()[0] : keys;
    return !/^(speak|draw)$/.test(item.rm) && way.judge(answer as string, item, new Map()) !== true;
  });
  expect(refused.map(({ id, correct }) => [id, correct])).toEqual([]);
});

/** The keys of the pieces; equal ones are interchangeable. */
function keysInOrder({ options = [], correct }: Item): string[] {
  const left = [...options];
  return (correct as string[]).map(
    (piece) =>
      left.splice(
        left.findIndex(({ content }) => content === piece),
        1,
      )[0]!.key,
  );
}
