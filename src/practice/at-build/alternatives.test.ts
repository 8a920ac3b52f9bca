/*
 * Checks the table of alternatives: a grammar question's word must stand in it unless its class
 * begins with 副 or 代, and each entry needs three others.
 */
import { expect, test } from 'vitest';
import { poolOf } from '@/syllabus/items';
import { alternatives } from './alternatives';
import { grammarItems } from './grammar';

test.each(['1', '4', '7-9'] as const)('questions of grammar at HSK %s offer words of grammar', (level) => {
  const pool = poolOf(level);
  const classesOf = new Map(pool.words.map(({ text, classes }) => [text, classes]));
  const random = grammarItems(level, pool).flatMap((unworded) => {
    const [word = ''] = unworded('en').words;
    return alternatives.has(word) || /^[副代]/.test(classesOf.get(word)!) ? [] : word;
  });
  expect(random).toEqual([]);
});

test('each word has three alternatives', () => {
  // The word and its three make four; a repeated one, or the word among its own alternatives,
  // leaves fewer.
  const wrong = [...alternatives].filter(([word, others]) => new Set([word, ...others]).size !== 4);
  expect(wrong).toEqual([]);
});
