import { expect, test } from 'vitest';
import type { Item } from '../item';
import { dealt } from './by-type';
import type { Wanted } from './set';
import { textsFor } from './texts-for';

const list = (type: string, ...refs: string[]) => refs.map((sourceRef) => ({ type, sourceRef }) as Item);

test('types take turns, and whoever has seen a sentence isn’t asked about it again', () => {
  const items = dealt([list('a', '1', '2', '3'), list('b', '1', '4'), list('c')], 4);
  expect(items.map(({ type, sourceRef }) => type + sourceRef)).toEqual(['a1', 'b4', 'a2', 'a3']);
});

test('a level without texts takes those of the next one below that has some', async () => {
  const written: Record<string, string[]> = { 3: ['three'], 4: ['four'] };
  const wanted = { level: '6', levels: { 1: 1, 3: 1, 4: 1, 5: 1, 6: 1, 7: 1 } } as unknown as Wanted;
  const found = await textsFor(wanted, async (_, level) => written[level] ?? []);
  expect(found).toEqual([{ text: 'four', level: '4' }]);
});
