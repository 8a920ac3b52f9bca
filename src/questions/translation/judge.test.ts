import { expect, test } from 'vitest';
import { judgeTranslation } from './judge';
import type { Language } from './said';

type Case = {
  asked: string;
  language: Language;
  correct: string;
  ways: string[];
  right: string[];
  wrong: string[];
};

test.each<Case>([
  {
    asked: 'He ate twenty dumplings!',
    language: 'zh',
    correct: '他吃了二十个饺子！',
    ways: ['他 吃 了 二 十 个 饺子 ！', '饺子 他 吃 了 二 十 个'],
    right: ['他吃了20个饺子', '饺子他吃了二十个。', 'ta chi le ershi ge jiaozi'],
    wrong: ['他吃了十个饺子', '他没吃二十个饺子', '我吃了二十个饺子', '他吃了二十个包子'],
  },
  {
    asked: '今年的苹果很便宜。',
    language: 'fr',
    correct: 'Les pommes sont bon marché cette année.',
    ways: [
      'Les pommes sont [bon marché/pas chères] cette année',
      'Les pommes ne coûtent pas cher cette année',
    ],
    right: ['Cette année, les pommes sont pas cheres', 'LES POMMES coutent pas cher cette année'],
    wrong: [
      'Les pommes sont chères cette année',
      'Les pommes ne sont pas bon marché cette année',
      'Les pommes sont bon marché',
    ],
  },
  {
    asked: '他们有一个儿子和两个女儿。',
    language: 'en',
    correct: 'They have a son and two daughters.',
    ways: ['They [have/’ve got] [one/a] son and two daughters'],
    right: ['They have two daughters and one son.', 'they’ve got 1 son and 2 daughters'],
    wrong: ['They have two sons and a daughter.', 'They have a son and three daughters.'],
  },
  {
    asked: '老师给了我一本书。',
    language: 'fr',
    correct: 'Le professeur m’a donné un livre.',
    ways: ['[Le professeur/Le prof] m’a [donné/offert] un livre'],
    right: ['Mon prof m’a offert un livre'],
    wrong: ['J’ai donné un livre au professeur', 'Le professeur t’a donné un livre'],
  },
  {
    asked: '会议晚上八点才开始。',
    language: 'en',
    correct: 'The meeting doesn’t start until eight in the evening.',
    ways: [
      'The meeting [starts/begins] at eight [in the evening/p.m.]',
      'The meeting doesn’t [start/begin] until eight in the evening',
    ],
    right: [
      'The meeting won’t begin until 8 in the evening',
      'The meeting starts at 8 p.m.',
      'the meeting begins at 8pm in the evening',
    ],
    wrong: ['The meeting ends at eight in the evening', 'The meeting starts at nine in the evening'],
  },
  {
    asked: 'Quality matters more than quantity.',
    language: 'zh',
    correct: '质量比数量更重要。',
    ways: ['质量 比 数量 [更/] 重要'],
    right: ['质量比数量重要'],
    wrong: ['数量比质量更重要'],
  },
  {
    asked: 'Do you like this city?',
    language: 'zh',
    correct: '你喜欢这个城市吗？',
    ways: ['你 喜欢 这个 城市 吗 ？'],
    right: ['你喜欢不喜欢这个城市？', '这个城市你喜欢吗'],
    wrong: ['你不喜欢这个城市吗？', '你喜欢这个城市', '我喜欢这个城市吗？'],
  },
  {
    asked: '你明天什么时候来？',
    language: 'en',
    correct: 'When are you coming tomorrow?',
    ways: ['[When/What time] are you coming tomorrow'],
    right: ['What time do you come tommorow'],
    wrong: ['Where are you coming tomorrow?', 'When are you coming today?', 'tomorrow'],
  },
])('$correct', ({ asked, language, correct, ways, right, wrong }) => {
  const item = {
    materials: [{ text: asked }],
    correct,
    grading: { ways, language },
    analysis: { text: `${correct} (Tā chī le èrshí ge jiǎozi!) ${asked}` },
  };
  const isRight = (answer: string) => judgeTranslation(item, answer).isRight;
  for (const answer of [correct, ...right]) expect.soft(isRight(answer), answer).toBe(true);
  for (const answer of wrong) expect.soft(isRight(answer), answer).toBe(false);
});

test('an answer that has all words is wrong where it isn’t Chinese, and tells why', () => {
  const item = {
    correct: '我晚上不喝茶。',
    grading: { language: 'zh' as const, ways: ['[我/] 晚上 不 喝 茶'] },
  };
  const why = { fr: 'Le moment se dit avant le verbe.' };
  expect(judgeTranslation(item, '我不喝茶晚上')).toMatchObject({ isRight: false, missing: [], why });
  expect(judgeTranslation(item, '晚上我不喝茶')).toEqual({ isRight: true, missing: [] });
});

test('whoever pastes a sentence a thousand times gets an answer soon', () => {
  const item = { correct: '我去北京。', grading: { language: 'zh' as const, ways: ['我 去 北京'] } };
  expect(judgeTranslation(item, '我去北京，'.repeat(1000)).isRight).toBe(false);
});
