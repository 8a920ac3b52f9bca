/*
 * Sets sentences with grammar of a later level beside similar ones without it, to show that each
 * pattern finds its construction and not merely the words in it.
 */
import { expect, test } from 'vitest';
import { grammarBeyond } from './grammar';

test.each([
  ['我给朋友打电话。', '给我一杯水。', '给 + person + verb'],
  ['妈妈叫你回家。', '你叫什么名字？', 'somebody told to do something (叫, 请)'],
  ['妈妈做的饺子很好吃。', '这是妈妈的饺子，很好吃。', 'a clause before 的'],
  ['去上海的火车几点开？', '他去上海的大学。', 'a clause before 的'],
  ['吃饭的时候不要说话。', '你什么时候吃饭？', 'a clause before 的'],
  ['他听不见你说话。', '他没听见你说话。', 'what one can’t do (听不见)'],
  ['他睡几个小时？', '坐火车要五个小时。', 'a duration after the verb'],
  ['有大一点儿的吗？', '请喝一点儿茶。', 'adjective + 一点儿'],
  ['我们有三百多个学生。', '苹果多少钱？', 'number + 多'],
  ['我来晚了。', '太晚了，火车到了。', 'a result after the verb'],
  ['他写得很好。', '我觉得很好。', 'verb + 得'],
  ['谁也不说话。', '谁也想去？', 'question word + 都'],
  ['我想看看。', '我想看一下，谢谢。', 'a doubled word'],
])('%s is beyond HSK 1, and %s is not', (later, fine, name) => {
  // Compares the whole list of names, so a sentence that sets off a second pattern fails as well.
  expect(grammarBeyond(later, 1).map(([found]) => found)).toEqual([name]);
  expect(grammarBeyond(fine, 1)).toEqual([]);
  // No pattern comes later than level 3, and only those above the given level count, so nothing is
  // left to report.
  expect(grammarBeyond(later, 3)).toEqual([]);
});
