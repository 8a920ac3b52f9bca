/*
 * Checks how a description splits into parts and an arrangement, and how labels of word classes
 * read in French.
 */
import { expect, it } from 'vitest';
import { partsOf, structureOf } from './composition';
import { classNames } from './word-classes';

// ⿼ has no entry among the structures, so the search goes on to ⿱; ？ is dropped from the parts.
it.each([
  ['⿰氵每', '氵每', 'side by side (left / right)'],
  ['⿼？⿱可可', '可可', 'stacked (top / bottom)'],
  ['⿽※?', '', ''],
  [undefined, '', ''],
])('reads the description %s', (description, parts, structure) => {
  expect([partsOf(description).join(''), structureOf(description, 'en')]).toEqual([parts, structure]);
});

it.each([
  ['动、（介）', 'verbe'],
  ['动、（名、量）', 'verbe'],
  ['（名）', 'nom'],
  ['数、数量', 'numéral'],
  ['叹、名', '叹, nom'],
  ['', ''],
])('names the classes %s', (labels, names) => expect(classNames(labels, 'fr')).toBe(names));
