/*
 * Takes the items of the first level through what happens to them on the way to a learner: packing
 * and unpacking must not change them, and the judge must accept their own answers. Both tests
 * collect the failures and expect none, so a failed run shows which items are concerned.
 */
import { isDeepStrictEqual } from 'node:util';
import { expect, test } from 'vitest';
import { partsOf } from '@/questions/explained';
import type { Item } from '../item';
import { createPack, unpacked } from '../pack';
import { wayOf } from '../ways';
import { itemsOf } from './files';

test('items arrive as they were made', () => {
  const made = [...itemsOf('1')('fr')];
  const { pack, add } = createPack(1);
  made.forEach(add);
  const arrived = unpacked(pack);
  // An analysis is compared by its parts and not as text.
  const plain = ({ analysis, ...item }: Item) => ({ ...item, reason: partsOf(analysis.text) });
  const changed = made.filter((item, i) => !isDeepStrictEqual(plain(item), plain(arrived[i]!)));
  expect(changed).toEqual([]);
});

test('the right answer of every item is accepted', () => {
  const refused = [...itemsOf('1')('en')].filter((item) => {
    const way = wayOf(item.rm);
    const keys = item.rm === 'order' ? keysInOrder(item) : item.correct;
    // Several answers may be right for typing; the first stands for them.
    const answer = item.rm === 'type_text' ? [item.correct].flat()[0] : keys;
    return !/^(speak|draw)$/.test(item.rm) && way.judge(answer as string, item, new Map()) !== true;
  });
  expect(refused.map(({ id, correct }) => [id, correct])).toEqual([]);
});

/** The keys of the pieces; equal ones are interchangeable. */
function keysInOrder({ options = [], correct }: Item): string[] {
  // A copy, since each piece found is taken out. With a 看, b 我, c 看, the answer 我 看 看 gives b, a,
  // c and not a twice.
  const left = [...options];
  return (correct as string[]).map(
    (piece) =>
      left.splice(
        left.findIndex(({ content }) => content === piece),
        1,
      )[0]!.key,
  );
}
