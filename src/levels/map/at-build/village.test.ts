/*
 * Runs the written villages through reading and making and expects no problem, then feeds in small
 * faulty texts and expects each to be reported. `faultsOf` reads a text as village 0, so the rules
 * of the first village apply to it.
 */
import { expect, test } from 'vitest';
import { checkedVillages, makeVillage } from './village';
import { readVillage } from './written';

test('the villages have nothing to mend', () => {
  expect(checkedVillages().problems.map(({ place, problem }) => `${place}: ${problem}`)).toEqual([]);
});

function faultsOf(line: string): string {
  const faults: string[] = [];
  const report = (_: string, problem: string) => faults.push(problem);
  // Reading and making share one `report`, so a fault found at either step ends up in the same
  // text.
  makeVillage(readVillage(0, line, report), report);
  return faults.join('\n');
}

test.each([
  ['# findErr\n声调 | 我 喝 茶>cā', 'more than its tones'],
  ['# findErr\n声调 | 我 喝 茶>chá', 'that is no error'],
  ['# findErr\n错字 | 我 喝 茶', 'exactly one word'],
  ['# sort\n我 爱 我 | Je m’aime. | I love myself.', 'two pieces are equal'],
  ['# single\n词汇 | 绿茶 | 绿茶 / 水 / 茶 / 牛奶', 'beyond HSK 1: 绿茶'],
  ['# single\n词汇 | 水 | 水 / 茶 / 茶 / 牛奶', 'two answers are equal'],
  ['# dictation\n他喝茶 | Tu bois du thé ? | He drinks tea.', 'is a question'],
  ['# illSent\n我水喝。 | 语序', 'what would be right'],
  ['# illSent\n我很好。\ndef 人 + 很 + 怎么样。', 'is for beginners'],
  ['# multi\n动物 | 家里的动物 | 猫 / 狗 | 鸡蛋 / 苹果', 'what does “家里的动物” mean'],
  ['# read\n我叫小雪。 | 我叫什么？ | 小雪 / 王明 / 李月 / 马克', 'characters; 6 to 20'],
  ['# translate\nzh-en | 谢谢 | 你好 / 再见 / 请问', '1 questions; 8 are wanted'],
])('says what is wrong: %s', (line, fault) => {
  // One question may break several rules at once, so only the fault in point is looked for.
  expect(faultsOf(line)).toContain(fault);
});
