/*
 * Asks for the deciding word of short entries at level 1, to fix how askedWord weighs its
 * candidates: words that the explanation names, then nouns, verbs and adjectives, then length.
 */
import { expect, test } from 'vitest';
import { askedWord } from './asked-word';

test.each([
  [{ say: '你儿子会说话了吗？' }, '儿子 (érzi) is a son.', '儿子'],
  [{ read: '我有两____中文书。', answer: '本' }, 'Books, 书 (shū), are counted with 本 (běn).', '本'],
  [
    { say: ['这个病怎么办？', '她要去哪儿？'], answer: '医院' },
    'For an illness, 病 (bìng), one goes there.',
    '医院',
  ],
  [{ say: '今天太热了。' }, '太热了 (tài rè le) is too hot.', '热'],
  // Words of later levels never count.
  [{ say: '我喝绿茶。' }, 'Not coffee.', '喝'],
])('%o asks for the word that decides it', (question, en, word) => {
  // Only the English is filled in, because askedWord looks for explained words there alone.
  expect(askedWord({ ...question, why: { fr: '', en, zh: '' } }, 1)).toBe(word);
});
