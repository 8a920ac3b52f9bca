import { expect, test } from 'vitest';
import { isTranslation } from './judge';

type Case = [question: string, model: string, keywords: string, right: string[], wrong: string[]];

test.each<Case>([
  [
    'He ate twenty dumplings!',
    '他吃了二十个饺子！',
    '吃 饺子 20',
    ['他吃了20个饺子', '饺子他吃了二十个。'],
    ['他吃了十个饺子', '他吃了两个饺子', '他没吃二十个饺子', '我吃了二十个饺子'],
  ],
  [
    'Il commence à midi.',
    '十二点开始。',
    '12 开始',
    ['中午开始，十二点。', '12点开始'],
    ['十点开始', '十二点结束'],
  ],
  [
    'Les pommes sont bon marché cette année.',
    '今年的苹果很便宜。',
    '今年 苹果 便宜',
    ['今年苹果不贵', '苹果今年很便宜'],
    ['今年苹果很贵', '今年的苹果不便宜', '去年的苹果很便宜'],
  ],
  [
    'Au Nouvel An chinois, les rues étaient tellement animées !',
    '过年那天，街上好不热闹。',
    '过年 天 街 热闹',
    ['过年那天，街上热闹极了'],
    ['过年那天，街上不热闹'],
  ],
  [
    '孩子提着灯笼，跟爷爷去看表演。',
    'Lanterne à la main, l’enfant va voir le spectacle avec son grand-père.',
    'lantern enfant voir spectacl grand',
    ['L’enfant porte une lanterne et va voir le spectacle avec son grand-père'],
    ['L’enfant va voir le spectacle avec sa grand-mère, une lanterne à la main'],
  ],
  ['Tu as bien dormi ?', '你睡觉睡得好吗？', '睡觉 好', ['你睡了一个好觉吗？'], ['你起床了吗？']],
  ['You run faster than me.', '你跑得比我快。', '跑 快', ['你比我跑得快'], ['我跑得比你快', '你跑得比我慢']],
  [
    'Quality matters more than quantity.',
    '质量比数量更重要。',
    '质量 数量 重要',
    ['质量比数量重要'],
    ['数量比质量更重要'],
  ],
  [
    'They’ve invited me to the party.',
    '他们邀请我参加聚会。',
    '邀请|请 参加 聚会',
    ['他们请我去参加聚会'],
    ['我请他们参加聚会'],
  ],
  [
    'Dad’s watching TV and Mum’s making dumplings.',
    '爸爸在看电视，妈妈在做饺子。',
    '爸爸|父亲 电视 妈妈|母亲 饺子',
    ['妈妈在做饺子，爸爸在看电视', '父亲看电视，母亲做饺子'],
    ['爸爸在做饺子，妈妈在看电视'],
  ],
  [
    '爸爸会做面条儿，不会做饺子。',
    'Papa sait faire des nouilles, mais pas des raviolis.',
    'papa|père nouill ravioli',
    ['Mon pere sait faire les nouilles mais pas les raviolis'],
    [
      'Papa sait faire des raviolis, mais pas des nouilles',
      'Maman sait faire des nouilles, mais pas des raviolis',
    ],
  ],
  [
    '晚上八点有两个人在等您。',
    'Two people are waiting for you at eight this evening.',
    'wait peopl 2 8',
    ['At 8 pm two people will wait for you'],
    [
      'Two people are waiting for you at nine this evening',
      'Two people are waiting for me at eight this evening',
    ],
  ],
  [
    '医生下午四点来。',
    'Le médecin vient à quatre heures de l’après-midi.',
    'médecin|docteur vien après 4',
    ['Le docteur vient à 16 heures'],
    ['Le médecin vient à cinq heures de l’après-midi'],
  ],
  [
    '请你说慢一点儿。',
    'Parle un peu plus lentement, s’il te plaît.',
    'parl lent plaît',
    ['Parlez moins vite, s’il vous plaît'],
    ['Parlez plus vite, s’il vous plaît', 'Parlez moins lentement, s’il vous plaît'],
  ],
  [
    'Mother and daughter are chatting as they walk.',
    '母女两个人一边走一边聊。',
    '母女 一边 走 聊 2',
    ['母女俩一边走一边聊天'],
    ['父女俩一边走一边聊'],
  ],
])('%s', (text, correct, keywords, right, wrong) => {
  const item = {
    materials: [{ text }],
    correct,
    grading: { keywords: keywords.split(' '), minHitRate: 0.6 },
  };
  for (const answer of [correct, ...right]) expect(isTranslation(item, answer), answer).toBe(true);
  for (const answer of wrong) expect(isTranslation(item, answer), answer).toBe(false);
});
