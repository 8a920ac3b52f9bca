/** What the questions of each village have to be like, so that every village is a step further than the one before. */
import type { Level } from '@/syllabus/base/official';
import type { TypeKey } from '../level-data';

/** From so many Chinese characters to so many. */
type Range = readonly [least: number, most: number];
export type VillageRules = {
  /** Its questions use words up to this level. */
  level: Level;
  /** How many questions have each topic. */
  single: Record<string, number>;
  multi: Record<string, number>;
  /** Where the right answers stand, question by question; the reader puts them there. */
  places: Record<'single' | 'translate' | 'read', string>;
  sets: string;
  /** In how many questions each kind of error is sought. */
  errors: Record<string, number>;
  /** At which word of the line the errors stand, or whether at its `end` or `inside`. */
  errorAt: string;
  /** How many words these lines have, in order; or from how many to how many. */
  tokens: string | Range;
  blocks: string | Range;
  /** Sound sentences among the eight to judge. */
  valid: number;
  /** Questions that ask for the meaning of a Chinese word; the others ask for the Chinese word. */
  toEnglish: number;
  length: Record<Extract<TypeKey, 'dictation' | 'sort' | 'illSent' | 'read'>, Range>;
};

const later = { 声调: 3, 错: 4, 多: 1 };

export const villageRules: readonly VillageRules[] = [
  {
    level: '1',
    single: { 词汇: 5, 数字: 2, 颜色: 1 },
    multi: { 词汇: 1, 颜色: 1, 数字: 1, 家人: 1, 问候: 1, 学校: 1, 食物: 1, 动作: 1 },
    places: { single: 'BBBBBCCC', translate: 'ABBBBBBC', read: 'BBBBBBBC' },
    sets: 'ABC ABD ACD ABC AB AC AD AD',
    errors: { 声调: 3, 错: 2, 拼音: 1, 多: 1, 看错: 1 },
    errorAt: '2 2 3 3 3 3 4 4',
    tokens: '3 3 3 4 4 4 4 4',
    blocks: '2 2 2 2 3 3 3 3',
    valid: 5,
    toEnglish: 4,
    length: { dictation: [2, 4], sort: [2, 4], illSent: [3, 5], read: [6, 20] },
  },
  {
    level: '1',
    single: { 时间: 3, 词汇: 2, 职业: 2, 数字: 1 },
    multi: { 数字: 2, 词汇: 1, 职业: 1, 时间: 1, 动物: 1, 动作: 1, 地点: 1 },
    places: { single: 'ABBBBBCC', translate: 'BBBBCCCC', read: 'ABBBBCCC' },
    sets: 'ABC ABC ABC ABD ACD AB AC BD',
    errors: { 声调: 3, 错: 2, 拼音: 2, 多: 1 },
    errorAt: '2 3 3 4 4 4 4 4',
    tokens: '3 4 4 4 4 4 4 5',
    blocks: '2 3 3 3 3 3 4 4',
    valid: 6,
    toEnglish: 5,
    length: { dictation: [3, 6], sort: [3, 6], illSent: [3, 6], read: [11, 24] },
  },
  {
    level: '2',
    single: { 动词: 3, 食物: 2, 词汇: 1, 价格: 1, 地点: 1 },
    multi: { 地点: 3, 食物: 2, 动词: 2, 价格: 1 },
    places: { single: 'BBBBBBBC', translate: 'BBBBBBBC', read: 'AABBBBBD' },
    sets: 'ABD ABD ABD AB AB AB AC AC',
    errors: { 多: 2, 错: 3, 声调: 2, 拼音: 1 },
    errorAt: '3 3 3 4 4 4 4 5',
    tokens: '4 4 4 4 5 5 5 5',
    blocks: '3 3 4 4 4 4 4 4',
    valid: 5,
    toEnglish: 5,
    length: { dictation: [3, 7], sort: [5, 7], illSent: [6, 7], read: [13, 19] },
  },
  {
    level: '2',
    single: { 动词: 3, 交通: 2, 词汇: 1, 方位: 1, 地点: 1 },
    multi: { 动作: 2, 交通: 1, 问路: 1, 地点: 1, 情感: 1, 方位: 1, 动词: 1 },
    places: { single: 'AABBBBBC', translate: 'AABBBBBB', read: 'BBBBBBBC' },
    sets: 'ABD ABD ABD ABD AC AC AB AD',
    errors: { 多: 1, 错: 3, 声调: 3, 拼音: 1 },
    errorAt: '3 3 3 4 4 4 4 4',
    tokens: '4 4 4 4 4 4 5 5',
    blocks: '3 3 3 4 4 4 4 5',
    valid: 5,
    toEnglish: 5,
    length: { dictation: [5, 6], sort: [5, 8], illSent: [6, 7], read: [11, 21] },
  },
  {
    level: '3',
    single: { 天气: 3, 动词: 2, 词汇: 1, 情绪: 1, 程度: 1 },
    multi: { 天气: 3, 职业: 1, 情感: 1, 动作: 1, 程度: 1, 动词: 1 },
    places: { single: 'ABBBBBBB', translate: 'AAAABBBC', read: 'AABBBBBC' },
    sets: 'ABD ABD ABD ABD ABD ABD ACD AC',
    errors: { 错: 4, 多: 1, 声调: 3 },
    errorAt: '2 3 4 4 4 4 4 4',
    tokens: '4 4 4 4 4 4 5 5',
    blocks: '2 3 3 3 3 4 4 4',
    valid: 6,
    toEnglish: 5,
    length: { dictation: [4, 8], sort: [4, 7], illSent: [5, 11], read: [14, 22] },
  },
  {
    level: '3',
    single: { 词汇: 2, 时间: 2, 情绪: 2, 动词: 2 },
    multi: { 情绪: 3, 时间: 2, 动作: 1, 学习: 1, 动词: 1 },
    places: { single: 'BBBBBBBC', translate: 'BBBBBBBB', read: 'AABBBBBC' },
    sets: 'ABD ABD ABD ABD ABD AC AC AB',
    errors: later,
    errorAt: 'end end end end end inside inside inside',
    tokens: [4, 6],
    blocks: [3, 6],
    valid: 6,
    toEnglish: 5,
    length: { dictation: [4, 9], sort: [4, 9], illSent: [5, 14], read: [12, 30] },
  },
  {
    level: '4',
    single: { 建议: 3, 词汇: 2, 动词: 2, 名词: 1 },
    multi: { 建议: 2, 学习: 2, 表达: 1, 动作: 1, 动词: 1, 程度: 1 },
    places: { single: 'AAABBBBB', translate: 'AABBBBBB', read: 'AAAAAABB' },
    sets: 'ABD ABD ABD ABD ABC ABC ACD AC',
    errors: later,
    errorAt: 'end end end end end end inside inside',
    tokens: [4, 6],
    blocks: [3, 6],
    valid: 6,
    toEnglish: 5,
    length: { dictation: [6, 10], sort: [6, 10], illSent: [8, 16], read: [18, 37] },
  },
  {
    level: '4',
    single: { 品质: 3, 词汇: 2, 新闻: 2, 名词: 1 },
    multi: { 品质: 4, 新闻: 2, 学习: 1, 文学: 1 },
    places: { single: 'AAABBBBB', translate: 'AAABBBBB', read: 'AAAAABBB' },
    sets: 'ABD ABD ABD ABD ABD ABD ABC AB',
    errors: later,
    errorAt: 'end end end end end end inside inside',
    tokens: [4, 6],
    blocks: [3, 5],
    valid: 6,
    toEnglish: 5,
    length: { dictation: [6, 10], sort: [6, 10], illSent: [8, 15], read: [20, 43] },
  },
  {
    level: '5',
    single: { 词汇: 2, 商务: 3, 正式: 3 },
    multi: { 商务: 3, 正式语: 1, 金钱: 1, 正式: 3 },
    places: { single: 'AAAAAAAA', translate: 'AAAABBBB', read: 'AAAAAABB' },
    sets: 'ABC ABC ABC ABC ABC ABD ABD ABD',
    errors: later,
    errorAt: 'end end end end end end end inside',
    tokens: [4, 6],
    blocks: '3 3 3 4 4 4 5 6',
    valid: 5,
    toEnglish: 5,
    length: { dictation: [5, 11], sort: [5, 11], illSent: [5, 16], read: [18, 33] },
  },
  {
    level: '6',
    single: { 词汇: 2, 成语: 3, 高级: 3 },
    multi: { 成语: 3, 高级词: 1, 决定: 1, 高级: 2, 写作: 1 },
    places: { single: 'AAAABBBB', translate: 'AAAAAAAB', read: 'AAAABBBB' },
    sets: 'ABD ABD ABD ABD ABD ABD ABC AB',
    errors: later,
    errorAt: 'end end end end end end end end',
    tokens: [4, 6],
    blocks: '3 3 3 3 4 4 5 7',
    valid: 5,
    toEnglish: 5,
    length: { dictation: [4, 14], sort: [7, 14], illSent: [7, 23], read: [24, 51] },
  },
  {
    level: '7-9',
    single: { 词汇: 2, 学术: 3, 书面: 3 },
    multi: { 学术: 3, 书面: 3, 成语: 1, 写作: 1 },
    places: { single: 'AABBBCCD', translate: 'AABBBCCD', read: 'AABBBCCD' },
    sets: 'ABD ABD ABC ACD BCD AB AC BD',
    errors: later,
    errorAt: 'end end end end end inside inside inside',
    tokens: [4, 6],
    blocks: [3, 7],
    valid: 5,
    toEnglish: 5,
    length: { dictation: [6, 16], sort: [7, 18], illSent: [8, 26], read: [30, 60] },
  },
];
