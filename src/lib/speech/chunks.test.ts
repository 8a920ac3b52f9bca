/*
 * Pins down where a text is cut around the limit of 150 characters, and when a longer run stays
 * whole.
 */
import { expect, test } from 'vitest';
import { splitTextForTTS } from './chunks';

const run = (length: number, sign = '字') => sign.repeat(length);

// A lone chunk is sliced only above 2 * 150, so 200 stays whole.
test.each([
  ['keeps a short text whole', '你好。再见。', ['你好。再见。']],
  ['lets a run without marks pass 150', run(200), [run(200)]],
  ['cuts a lone run of more than 300', run(301), [run(150), run(150), run(1)]],
  ['ends a chunk with its mark', `${run(149)}。你好`, [`${run(149)}。`, '你好']],
  ['starts a chunk with a mark that no longer fits', `${run(150)}。你好`, [run(150), '。你好']],
  [
    'drops white space between chunks',
    `${run(149, 'a')}. ${run(20, 'b')}`,
    [`${run(149, 'a')}.`, run(20, 'b')],
  ],
])('%s', (_, text, chunks) => expect(splitTextForTTS(text)).toEqual(chunks));
