import { expect, test } from 'vitest';
import type { Item } from '../item';
import { task } from './question';

test('who has no Chinese keyboard takes a dictation down in pinyin', () => {
  const item = {
    type: 'listen_dictation_input',
    rm: 'type_text',
    correct: '我很好。',
    analysis: { text: '我很好。 (Wǒ hěn hǎo.) Je vais bien.' },
  } as Item;
  // The first lacks only the full stop; the next two are pinyin without and with tones; then comes
  // a wrong syllable. The last contains Chinese, so it is held against the characters, not the
  // pinyin.
  const judged = ['我很好', 'wo hen hao', 'Wǒ hěn hǎo.', 'wo hen lao', '我很老'].map((answer) =>
    task.judge(answer, item, new Map()),
  );
  expect(judged).toEqual([true, true, true, false, false]);
});

test('pinyin is right as it was chosen, or typed without its tones', () => {
  const judged = (rm: 'select_one' | 'type_text', correct: string, answer: string) =>
    task.judge(answer, { type: 'read_pinyin_pick', rm, correct, analysis: {} } as unknown as Item, new Map());
  // The key of an option is compared as it is; typed pinyin may lack its tones, but not a
  // syllable.
  expect([judged('select_one', 'A', 'A'), judged('select_one', 'A', 'B')]).toEqual([true, false]);
  expect([judged('type_text', 'Nǐ hǎo', 'ni hao'), judged('type_text', 'Nǐ hǎo', 'ni')]).toEqual([
    true,
    false,
  ]);
});
