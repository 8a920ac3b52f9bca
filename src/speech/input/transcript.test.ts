/*
 * Checks how `hear` folds the server's replies into one transcript, and when a lone sound before
 * the first sentence is dropped.
 */
import { expect, test } from 'vitest';
import { hear, nothingHeard, type StreamReply } from './transcript';

/**
 * Type 1 is a guess and type 2 a confirmed sentence. The start is 0, so `end_time` is also the
 * duration; 319 is dropped as too short where 320 is kept.
 */
const slice = (slice_type: number, voice_text_str: string, end_time = 1000): StreamReply => ({
  result: { slice_type, voice_text_str, start_time: 0, end_time },
});

test.each<[string, StreamReply[], string, string]>([
  ['guesses replace each other', [slice(1, '你'), slice(1, '你好')], '', '你好'],
  [
    'confirmed sentences add up',
    [slice(2, '你好。'), slice(1, '再'), slice(2, '再见。')],
    '你好。再见。',
    '',
  ],
  ['a sound in the silence before the first word is dropped', [slice(1, '嗯'), slice(2, '嗯', 319)], '', ''],
  ['a short word that lasts is kept', [slice(2, '嗯', 320)], '嗯', ''],
  ['so is a short sound after a sentence', [slice(2, '你好。'), slice(2, '嗯', 100)], '你好。嗯', ''],
])('%s', (_, replies, committed, interim) => {
  expect(replies.reduce(hear, nothingHeard)).toEqual({ committed, interim, final: false });
});
