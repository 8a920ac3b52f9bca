import { expect, test } from 'vitest';
import { cut } from '@/syllabus/base/cut';
import { mistakeIn } from './mistakes';

test.each([
  [2, '我喝了两杯茶。', '我喝了二杯茶。', '我喝了两杯茶。'],
  // Whoever has come to HSK 4 counts with 两.
  [4, '我喝了两杯茶。', undefined],
  [
    4,
    '妹妹比我活泼。',
    '妹妹比我很活泼。',
    ...['妹妹比我活泼。', '妹妹比我更活泼。', '妹妹比我还活泼。', '妹妹比我活泼得多。', '妹妹比我活泼多了。'],
    ...['妹妹比我活泼很多。', '妹妹比我活泼一点儿。', '妹妹比我活泼一些。'],
  ],
  // 高很多 is right.
  [4, '他比我高很多。', undefined],
  [4, '你跟前面的车距离太近了！', undefined],
  [4, '她很害羞，不敢跟别人打招呼。', '她很害羞，不敢打招呼别人。'],
  [4, '我对科技很感兴趣。', '我很感兴趣科技。', '我对科技很感兴趣。'],
  [3, '请把电视关了，我要睡觉。', '请把电视关，我要睡觉。'],
  // 把门一摔就走 is good.
  [7, '他把门一摔就走了。', undefined],
  // Without 了, 花完 is enough.
  [4, '他把钱花完了。', undefined],
  [6, '连老师都不认识这个字。', '连老师不认识这个字。', '连老师都不认识这个字。', '连老师也不认识这个字。'],
])('at HSK %i, %s may become %s', (level, zh, wrong, ...right) => {
  const mistake = mistakeIn({ zh, pieces: cut(zh, level) }, level);
  expect(mistake?.wrong).toBe(wrong);
  expect(mistake?.right ?? []).toEqual(right);
});
