import { expect, test } from 'vitest';
import { cut } from '@/syllabus/base/cut';
import { meantInChinese, meantInForeign } from '@/syllabus/items/meant';
import { createRenderings } from '@/syllabus/items/renderings';
import { judgeTranslation } from './on-page';

const renderings = createRenderings();

type Case = [zh: string, foreign: string, language: 'fr' | 'en', right: string[], wrong: string[]];

/** Who reads one side writes the other: what the answers are in tells which. */
test.each<Case>([
  [
    '他吃了二十个饺子！',
    'He ate twenty dumplings!',
    'en',
    ['他吃了20个饺子', '饺子他吃了二十个。', 'ta chi le ershi ge jiaozi'],
    ['他吃了十个饺子', '他没吃二十个饺子', '我吃了二十个饺子', '他吃了二十个包子'],
  ],
  [
    '十二点开始上课。',
    'Le cours commence à midi.',
    'fr',
    ['中午开始上课', '12点开始上课'],
    ['十点开始上课', '十二点下课'],
  ],
  [
    '今年的苹果很便宜。',
    'Les pommes sont bon marché cette année.',
    'fr',
    ['今年苹果不贵', '苹果今年特别便宜'],
    ['今年苹果很贵', '今年的苹果不便宜', '去年的苹果很便宜'],
  ],
  ['你跑得比我快。', 'You run faster than me.', 'en', ['你比我跑得快'], ['我跑得比你快', '你跑得比我慢']],
  [
    '质量比数量更重要。',
    'Quality matters more than quantity.',
    'en',
    ['质量比数量重要'],
    ['数量比质量更重要'],
  ],
  [
    '他们邀请我参加聚会。',
    'They’ve invited me to the party.',
    'en',
    ['他们请我去参加聚会'],
    ['我请他们参加聚会'],
  ],
  [
    '爸爸在看电视，妈妈在做饺子。',
    'Dad’s watching TV and Mum’s making dumplings.',
    'en',
    ['妈妈在做饺子，爸爸在看电视', '父亲看电视，母亲做饺子'],
    ['爸爸在做饺子，妈妈在看电视'],
  ],
  [
    '爸爸会做面条儿，不会做饺子。',
    'Papa sait faire des nouilles, mais pas des raviolis.',
    'fr',
    ['Mon pere sait faire les nouilles mais pas les raviolis'],
    [
      'Papa sait faire des raviolis, mais pas des nouilles',
      'Maman sait faire des nouilles, mais pas des raviolis',
    ],
  ],
  [
    '请你说慢一点儿。',
    'Parle un peu plus lentement, s’il te plaît.',
    'fr',
    ['Parlez moins vite, s’il vous plaît'],
    ['Parlez plus vite, s’il vous plaît', 'Parlez moins lentement, s’il vous plaît'],
  ],
  [
    '我六点下班，然后去接孩子。',
    'I finish work at six and then pick up the children.',
    'en',
    ['我六点下班，以后去接孩子', 'I get off work at six, then I fetch the kids'],
    ['我六点上班，然后去接孩子', 'I start work at six and then pick up the children'],
  ],
  [
    '你喜欢这个城市吗？',
    'Tu aimes cette ville ?',
    'fr',
    ['你喜欢不喜欢这个城市？', 'Est-ce que cette ville te plaît ?'],
    ['你不喜欢这个城市吗？', 'Tu détestes cette ville ?', '你喜欢这个城市'],
  ],
  [
    '下雪了，街上人很少。',
    'It’s snowing, and there are few people in the street.',
    'en',
    ['下雪了，街上没有很多人', '下雪了，路上人不多'],
    ['下雪了，街上人很多', '下雨了，街上人很少'],
  ],
  ['爸爸几点回来？', 'What time is Dad coming back?', 'en', ['When does Dad get back?'], ['Where is Dad?']],
  [
    '老师明天来我们家吃饭。',
    'The teacher is coming to our house for dinner tomorrow.',
    'en',
    ['明天老师来我家吃饭'],
    ['老师明天去我们家吃饭', '老师昨天来我们家吃饭', '医生明天来我们家吃饭'],
  ],
])('%s: %s', (zh, foreign, language, right, wrong) => {
  const sentence = { level: 3, zh, fr: foreign, en: foreign, pieces: cut(zh, 3) };
  const analysis = { text: `${zh} (Tā chī le èrshí ge jiǎozi!) ${foreign}` };
  const items = {
    chinese: {
      materials: [{ text: foreign }],
      correct: zh,
      grading: meantInChinese(sentence, language, renderings),
      analysis,
    },
    foreign: {
      materials: [{ text: zh }],
      correct: foreign,
      grading: meantInForeign(sentence, language, renderings),
    },
  };
  const isRight = (answer: string) =>
    judgeTranslation(/\p{Script=Han}|^ta chi/u.test(answer) ? items.chinese : items.foreign, answer).isRight;
  for (const answer of [zh, foreign, ...right]) expect.soft(isRight(answer), answer).toBe(true);
  for (const answer of wrong) expect.soft(isRight(answer), answer).toBe(false);
});

test('questions of others have keywords alone, of which enough have to be there', () => {
  const item = { grading: { keywords: ['Beijing', '北京', 'capital'], minHitRate: 0.6 } };
  expect(judgeTranslation(item, 'Beijing is the capital').isRight).toBe(true);
  expect(judgeTranslation(item, 'I live in Beijing').isRight).toBe(false);
});
