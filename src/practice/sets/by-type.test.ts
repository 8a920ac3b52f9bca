import { expect, test } from 'vitest';
import type { Item } from '../item';
import { dealt } from './by-type';

const list = (type: string, ...refs: string[]) => refs.map((sourceRef) => ({ type, sourceRef }) as Item);

test('types take turns, and whoever has seen a sentence isn’t asked about it again', () => {
  const items = dealt([list('a', '1', '2', '3'), list('b', '1', '4'), list('c')], 4);
  expect(items.map(({ type, sourceRef }) => type + sourceRef)).toEqual(['a1', 'b4', 'a2', 'a3']);
});
