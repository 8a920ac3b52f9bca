import type { TextKey } from '@/lib/text-key';

export type Unit = {
  name: string;
  /** What it is about. */
  desc: string;
  /** The screen that serves it, with what it is asked for. */
  href: string;
  /** What the learner does there. */
  exercise: TextKey;
  /** The screen that finishes it, where that is another one; `any` practice does where the learner is free to choose. */
  finishedBy?: 'any';
};

const unit = (name: string, desc: string, page: string, exercise: TextKey, query = ''): Unit => ({
  name,
  desc,
  href: `${page}.html${query}`,
  exercise,
});

const dialogues = ['dialogue-practice', 'practice.pages.dialogue-practice.title'] as const;
const memory = ['memory-practice', 'practice.pages.memory-practice.title'] as const;
const stories = ['story-practice', 'practice.pages.story-practice.title'] as const;
const reading = ['reading-practice', 'practice.pages.reading-practice.title'] as const;
const idioms = ['idiom-practice', 'practice.pages.idiom-practice.title'] as const;
const writing = ['writing-practice', 'practice.pages.writing-practice.title'] as const;

/** The units of each level; "7" is the band 7–9. Their names stay Chinese for everybody. */
export const UNITS: Record<string, Unit[]> = {
  1: [
    // Without a part of the book, its address goes on with the lesson that the learner is in.
    unit('Unit 1 · 你好', '问候语 · 数字1-10', 'textbook', 'screens.textbook.title', '#unit-1'),
    unit(
      'Unit 2 · 我的家庭',
      '家庭成员 · 人称代词',
      'vocab-center',
      'practice.pages.vocab-center.title',
      '?level=hsk1',
    ),
    unit('Unit 3 · 日常活动', '时间表达 · 动词', 'grammar-list', 'learn.grammarlist.title'),
    unit('Unit 4 · 饮食', '食物 · 点餐', 'listening-practice', 'learn.listeningPractice.title'),
    {
      ...unit('Unit 5 · 出行', '交通 · 问路', 'training', 'screens.training.title'),
      finishedBy: 'any',
    },
  ],
  2: [
    unit('Unit 1 · 生活日常', '作息 · 购物', ...dialogues),
    unit('Unit 2 · 兴趣爱好', '运动 · 音乐', ...memory),
    unit('Unit 3 · 旅行', '预订 · 问路', ...stories),
    unit('Unit 4 · 工作学习', '职业 · 学校', ...reading),
  ],
  3: [
    unit('Unit 1 · 社会交往', '邀请 · 感谢', ...dialogues),
    unit('Unit 2 · 健康生活', '看病 · 运动', ...reading),
    unit('Unit 3 · 文化习俗', '节日 · 礼仪', ...idioms),
    unit('Unit 4 · 自然环境', '天气 · 地理', ...stories),
  ],
  4: [
    unit('Unit 1 · 职场沟通', '会议 · 邮件', ...dialogues),
    unit('Unit 2 · 社会现象', '科技 · 环保', ...reading),
    unit('Unit 3 · 情感表达', '观点 · 评价', ...idioms),
    unit('Unit 4 · 经济生活', '购物 · 银行', ...memory),
  ],
  5: [
    unit('Unit 1 · 深度话题', '社会 · 文化', ...reading),
    unit('Unit 2 · 观点论述', '辩论 · 评论', ...idioms),
    unit('Unit 3 · 专业场景', '学术 · 商务', ...stories),
  ],
  6: [
    unit('Unit 1 · 高级阅读', '长文 · 评论', ...reading),
    unit('Unit 2 · 成语典故', '成语 · 历史', ...idioms),
    unit('Unit 3 · 学术写作', '论文 · 报告', ...writing),
  ],
  7: [
    unit('Unit 1 · 专业文献', '社科 · 科技', ...reading),
    unit('Unit 2 · 时政评论', '新闻 · 政策', ...stories),
    unit('Unit 3 · 高级写作', '公文 · 创作', ...writing),
  ],
};

const course = (start: string, lessons: string) => lessons.split(' ').map((lesson) => start + lesson);

/** The lessons of each level by the unit that they belong to: passing all of them finishes it, too. */
export const LESSONS: Record<string, string[][]> = {
  1: ['1 2 4', '3 17', '5 10 11 12 13 14 15', '6 7', '8 9 16 18'].map((unit) => course('lecon-', unit)),
  2: ['2b 3 4b 5 5b 6 8 9b 11b 12 13', '6b 7 7b 10 10b', '1 1b 3b 4 11', '2 8b 9'].map((unit) =>
    course('hsk2-', unit),
  ),
  3: [
    '1 2 3 5 6 8 10 14 23 24 25 27 28b 29',
    '7 11 16 21 22',
    '4 12 15 17 26 26b 28',
    '9 13 18 19 20 30',
  ].map((unit) => course('hsk3-', unit)),
};
