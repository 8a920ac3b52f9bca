/*
 * Pins down the mending of Chinese sentences from three sides. Fixed pairs of a wrong and a right
 * sentence go through `correct`, whose text must match exactly. Sentences that are right already
 * must come back from it with nothing, and a sample of the syllabus may hardly be changed by
 * `smooth`. Last, the result of `correct` goes on to `mendedLine`, for the words the learner is
 * told.
 */
import { expect, test } from 'vitest';
import { baseWords, readGrammar } from '@/syllabus/base';
import { correct, mendedLine, smooth } from '.';

// Punctuation counts too: a sentence given without 。 must come back without one. The first pair
// that fails ends the loop, so later ones go unreported.
test('mistakes are mended', () => {
  for (const [said, right] of [
    ['我去过北京了三次。', '我去过北京三次。'],
    ['我三年学习中文。', '我学习了三年中文。'],
    ['我每天去了学校。', '我每天去学校。'],
    ['他跑的很快。', '他跑得很快。'],
    ['我睡觉了八个小时。', '我睡了八个小时觉。'],
    ['我们去都公园。', '我们都去公园。'],
    ['我学习中文在大学。', '我在大学学习中文。'],
    ['我想学习中文在中国明年', '我明年想在中国学习中文'],
    ['今天我吃饭在饭馆和我妈妈', '今天我跟我妈妈在饭馆吃饭'],
    ['我昨天去商店了买东西。', '我昨天去商店买东西了。'],
    ['我比他两岁大。', '我比他大两岁。'],
    ['他比我很高', '他比我高'],
    ['天气越来越很冷。', '天气越来越冷。'],
    ['我是很高兴。', '我很高兴。'],
    ['这个菜是好吃', '这个菜很好吃'],
    ['我有二个猫', '我有两只猫'],
    ['我有两孩子', '我有两个孩子'],
    ['这是一个很有意思书。', '这是一本很有意思的书。'],
    ['我在中国住了两个年。', '我在中国住了两年。'],
    ['我的生日是5号3月。', '我的生日是3月5号。'],
    ['我有25岁', '我25岁'],
    ['我家从学校很远。', '我家离学校很远。'],
    ['我不听懂你的话。', '我听不懂你的话。'],
    ['请把书放桌子。', '请把书放在桌子上。'],
    ['他唱歌得很好。', '他唱歌唱得很好。'],
    ['我在巴黎有朋友很多。', '我在巴黎有很多朋友。'],
    ['你叫什么名字吗？', '你叫什么名字？'],
    ['你喝茶或者咖啡？', '你喝茶还是咖啡？'],
    ['我想见面朋友', '我想跟朋友见面'],
    ['我感兴趣中国文化。', '我对中国文化感兴趣。'],
    ['我每天早上吃咖啡。', '我每天早上喝咖啡。'],
    ['我昨天没有吃了早饭。', '我昨天没有吃早饭。'],
    ['我来法国两年前。', '我是两年前来法国的。'],
    ['我不喝茶晚上。', '我晚上不喝茶。'],
    ['她想买一个书包新。', '她想买一个新的书包。'],
    ['请等我在门口。', '请在门口等我。'],
    ['我喜欢春天比秋天。', '跟秋天比，我更喜欢春天。'],
  ])
    expect(correct(said!)?.text).toBe(right);
});

test('nothing is found in what only looks like a mistake, and in hardly any sentence of the base', () => {
  const right =
    '我三天没吃饭了。我去过北京三次了。他说的很对。我住在北京两年了。我是昨天到的。你想喝茶或者咖啡吗？你知道他是谁吗？现在是三月了。我要去机场坐飞机。我看见他在公园里。我喜欢的菜很多。他昨天又来了。照片上的人是我。我等你到七点。她是个很漂亮的女孩儿。我不是很高兴。我跟他见过两次面。没想到在这儿碰见你。我是2019年结婚的。我喜欢早上跑步，空气很好。我妹妹唱歌很好听。我们学校旁边有一个电影院。我们开了一天的会。水费和电费一共两百块。请慢一点儿说。我住都柏林。';
  const sentences = [...baseWords(), ...readGrammar(() => undefined)].flatMap((one) =>
    one.sentences.map(({ zh }) => zh),
  );
  // The split keeps each 。 or ？ with its sentence, and a comma doesn't divide. Comparing with an
  // empty list shows which sentences were wrongly mended.
  expect(right.match(/[^。？]+./g)!.filter((zh) => correct(zh))).toEqual([]);
  // Whoever writes a new sentence needn't know the rules.
  const some = sentences.filter((zh, i) => i % 10 === 0 && !/[,?!]/.test(zh));
  const found = some.filter((zh) => smooth(zh) !== zh);
  // With 1500 sentences sampled, at most 4 may change; with 300 or fewer, none.
  expect(found.length, found.join('\n')).toBeLessThan(some.length / 300);
});

// Only the clause that changed is quoted, without its neighbours or closing punctuation, even from
// the middle of three.
test('the teacher says each clause that was wrong as it should be', () => {
  for (const [said, told] of [
    ['我妈妈是医生，他没是老师。', '（我们说：他不是老师）'],
    ['我很累，因为我睡觉了五个小时，可是我很高兴。', '（我们说：因为我睡了五个小时觉）'],
  ] as const)
    expect(mendedLine(correct(said)!)[0]).toBe(told);
});
