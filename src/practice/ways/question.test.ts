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
  const judged = ['我很好', 'wo hen hao', 'Wǒ hěn hǎo.', 'wo hen lao', '我很老'].map((answer) =>
    task.judge(answer, item, new Map()),
  );
  expect(judged).toEqual([true, true, true, false, false]);
});
