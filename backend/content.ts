import { examPapers } from './exam-papers.ts';
import { lessons, sentences } from './textbook.ts';

/** Rows that come with the app, by table. They are written again whenever they change. */
export const content: [table: string, rows: Record<string, unknown>[]][] = [
  [
    'vocab_entry',
    (
      [
        ['茶', 'chá', 'thé', 'tea'],
        ['吃', 'chī', 'manger', 'to eat'],
        ['高兴', 'gāoxìng', 'content', 'happy'],
        ['老师', 'lǎoshī', 'professeur', 'teacher'],
        ['明天', 'míngtiān', 'demain', 'tomorrow'],
        ['朋友', 'péngyou', 'ami', 'friend'],
        ['水果', 'shuǐguǒ', 'fruit', 'fruit'],
        ['喜欢', 'xǐhuan', 'aimer bien', 'to like'],
        ['学习', 'xuéxí', 'étudier', 'to study'],
        ['雨', 'yǔ', 'pluie', 'rain', 'draft'],
      ] as const
    ).map(([word, pinyin, fr, en, draft]) => ({
      stable_key: `hsk1-${word}`,
      hsk_level: '1',
      word,
      pinyin,
      meaning: { fr, en },
      is_published: !draft,
    })),
  ],
  [
    'grammar_point',
    [
      {
        stable_key: 'hsk1-吗',
        hsk_level: '1',
        name: '……吗？',
        explanation: {
          fr: '« 吗 » à la fin d’une phrase en fait une question à laquelle on répond par oui ou non.',
          en: '“吗” at the end of a sentence turns it into a yes-or-no question.',
        },
        example: '你喜欢喝茶吗？',
        is_published: true,
      },
      {
        stable_key: 'hsk1-也',
        hsk_level: '1',
        name: '……，也……',
        explanation: {
          fr: '« 也 » (aussi) se place après le sujet et avant le verbe.',
          en: '“也” (also) stands after the subject and before the verb.',
        },
        example: '我是学生，他也是学生。',
        is_published: true,
      },
      {
        stable_key: 'hsk1-在',
        hsk_level: '1',
        name: '在 + 动词',
        explanation: {
          fr: '« 在 » devant un verbe dit que l’action est en cours.',
          en: '“在” before a verb says that the action is going on.',
        },
        example: '妈妈在做饭。',
        is_published: false,
      },
    ],
  ],
  [
    'curriculum_level',
    ['1', '2', '3', '4', '5', '6', '7-9'].map((level, index) => ({
      code: `hsk${level}`,
      display_name: { fr: `HSK ${level}`, en: `HSK ${level}`, 'zh-CN': `HSK ${level} 级` },
      sort_order: index + 1,
      metadata: { content_type: 'level_map' },
      is_published: level !== '7-9',
    })),
  ],
  ['lesson', lessons],
  ['lesson_sentence', sentences],
  ['exam_paper', await examPapers()],
];
