/** What learners call the things to talk about. */
const names: [RegExp, string][] = [
  [/吃|菜|美食/, 'food'],
  [/旅[行游]|中国/, 'china'],
  [/天气|季节/, 'weather'],
  [/家/, 'family'],
  [/学习|学校/, 'study'],
  [/工作/, 'work'],
  [/运动|足球|篮球/, 'sport'],
  [/音乐|歌/, 'music'],
  [/电影/, 'film'],
  [/书/, 'book'],
  [/中文|汉语|汉字/, 'chinese'],
  [/爱好|兴趣/, 'hobby'],
  [/周末/, 'weekend'],
  [/节日|春节/, 'festival'],
];

/**
 * The alternatives are joined without a group, so a larger pattern must wrap them in one.
 */
export const anyName: string = names.map(([name]) => name.source).join('|');
/**
 * The first row that matches wins: 中国菜 gives `food`, not `china`. Without a match: undefined.
 */
export const subjectNamed = (text: string): string | undefined =>
  names.find(([name]) => name.test(text))?.[1];
