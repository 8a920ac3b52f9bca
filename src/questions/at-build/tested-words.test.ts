import { expect, test } from 'vitest';
import { testedWords } from './tested-words';

test.each([
  [{ say: '你儿子会说话了吗？' }, '儿子 (érzi) is a son.', '儿子'],
  [{ read: '我有两____中文书。', answer: '本' }, 'Books, 书 (shū), are counted with 本 (běn).', '书 本'],
  // Without a word of the question in its explanation, all of them count; words of later levels never do.
  [{ say: '我喝绿茶。' }, 'Not coffee.', '我 喝'],
])('%o tests what its explanation is about', (question, en, words) => {
  expect(testedWords({ ...question, why: { fr: '', en, zh: '' } }, 1)).toEqual(words.split(' '));
});
