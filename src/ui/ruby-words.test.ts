import { expect, test } from 'vitest';
import { wordsOf } from './ruby-words';

test.each([
  ['我想买一件衣服。', 'Wǒ xiǎng mǎi yí jiàn yīfu.', 'Wǒ/我 xiǎng/想 mǎi/买 yí/一 jiàn/件 yīfu/衣服 。'],
  ['“你好，老师！”', '"Nǐ hǎo, lǎoshī!"', '“ Nǐ/你 hǎo/好 ， lǎoshī/老师 ！”'],
  // A syllable begins with a consonant or an apostrophe.
  ['天安门和女儿', 'Tiān’ānmén hé nǚ’ér', 'Tiān’ānmén/天安门 hé/和 nǚ’ér/女儿'],
  // 儿 is a syllable of its own, or only an r.
  ['二月这儿有点儿冷', 'èryuè zhèr yǒudiǎnr lěng', 'èryuè/二月 zhèr/这儿 yǒudiǎnr/有点儿 lěng/冷'],
  // Foreign letters and digits are their own pinyin.
  ['20块的T恤', '20 kuài de T xù', '20 kuài/块 de/的 T xù/恤'],
  ['A. 我____学生。', 'Wǒ ____ xuéshēng.', 'A.  Wǒ/我 ____ xuéshēng/学生 。'],
  ['谁', 'shéi / shuí', undefined],
  ['你好吗', 'nǐ hǎo', undefined],
  ['书', '', undefined],
])('%s is read %s', (text, pinyin, words) => {
  const said = wordsOf(text, pinyin)?.map((word) =>
    word.pinyin ? `${word.pinyin}/${word.text}` : word.text,
  );
  expect(said?.join(' ')).toBe(words);
});
