/** The levels of the new standard, each with one paper. Questions and minutes are those of the real exam. */
export const levels = [
  {
    num: 1,
    name: 'HSK 一级',
    desc: '入门',
    file: 'hsk1-3.0-official-sample.json',
    questions: 41,
    duration: 40,
  },
  {
    num: 2,
    name: 'HSK 二级',
    desc: '基础',
    file: 'hsk2-3.0-official-sample.json',
    questions: 60,
    duration: 60,
  },
  {
    num: 3,
    name: 'HSK 三级',
    desc: '初级',
    file: 'hsk3-3.0-official-sample.json',
    questions: 70,
    duration: 83,
  },
  {
    num: 4,
    name: 'HSK 四级',
    desc: '中级',
    file: 'hsk4-3.0-official-sample.json',
    questions: 70,
    duration: 85,
  },
  {
    num: 5,
    name: 'HSK 五级',
    desc: '中高级',
    file: 'hsk5-3.0-official-sample.json',
    questions: 72,
    duration: 110,
  },
  {
    num: 6,
    name: 'HSK 六级',
    desc: '高级',
    file: 'hsk6-3.0-official-sample.json',
    questions: 82,
    duration: 125,
  },
  {
    num: '7-9',
    name: 'HSK 七-九级',
    desc: '精通',
    file: 'hsk7-9-3.0-official-sample.json',
    questions: 98,
    duration: 210,
  },
] as const;

export type Level = (typeof levels)[number];

/** "1" and 1 name the same level. */
export const levelOf = (num: number | string): Level | undefined =>
  levels.find((level) => String(level.num) === String(num));

/** The level that an address asks for: `beginner`, `hsk3`, `HS3`, `7-9`. */
export function levelFromAddress(value: string | null): Level['num'] | number | undefined {
  if (!value) return undefined;
  if (value === 'beginner') return 1;
  if (value === 'hsk7-9' || value === '7-9') return '7-9';
  const [, digit] = value.match(/hsk?(\d)/i) ?? [];
  return digit === undefined ? undefined : Number(digit);
}
