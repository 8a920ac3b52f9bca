/*
 * Sends whole messages through answerLearner and checks the wording of the reply and what stays
 * pending, so that a reworded line or a sentence taken out of judged() can break these tests. Two
 * helpers set the scene: one puts a chosen sentence in the middle of an exercise, the other lets a
 * message start one. From there the cases go through mistakes, questions beside an answer, ways of
 * leaving, levels and themes.
 */
import { expect, test } from 'vitest';
import { answerLearner } from '..';
import { judge } from './judge';
import { judged } from './sentences';

/**
 * The sign for sign text has to be in judged(), full stop included; otherwise this gives
 * undefined, and the helper below fails on reading its English.
 */
const sentenceOf = (zh: string) =>
  judged()
    .flat()
    .find((one) => one.zh === zh)!;

/** What she says to a message while a sentence waits for its translation. */
function after(zh: string, message: string, language: 'fr' | 'en' = 'en', level = 3) {
  // With one sentence asked, no score comes between the verdict and the next sentence, as that
  // follows every fifth. Level 3 also keeps pinyin out of the replies, which the patterns below
  // count on.
  const sentence = sentenceOf(zh);
  const state = { sentence, level, asked: 1, right: 0, inRow: 0, short: 5 };
  const { text, memory } = answerLearner(
    { message, language },
    {
      seen: [],
      level,
      last: { lines: [[`用中文怎么说？\n“${sentence.en}”`, '', '']] },
      pending: { subject: 'translation', state },
    },
    () => 0,
  );
  return { text, pending: memory.pending as { subject: string; state: typeof state } | undefined };
}

/**
 * Nothing is pending here, so the exercise starts two levels below the one given: 3 becomes 1,
 * while 1 and 2 become 0.
 */
const begin = (message: string, level: number, language: 'fr' | 'en' = 'en') => {
  const { text, memory } = answerLearner({ message, language }, { seen: [], level }, () => 0);
  return { text, zh: (memory.pending!.state as { sentence: { zh: string } }).sentence.zh, memory };
};

test('only a certain mistake is one, and it is named', () => {
  for (const [answer, zh] of [
    ['妈妈和女儿走路的时候在聊天', '母女两个人一边走一边聊。'],
    ['那些马在河的旁边喝水', '那些马在河边喝水呢。'],
    ['可以用银行卡付房租', '房租可以用银行卡支付。'],
  ] as const)
    expect([answer, judge(answer, sentenceOf(zh)).kind]).toEqual([answer, 'near']);
  // One case for each kind of reply. 我不喝茶 lacks just 晚上, two signs of a sentence of seven, so the
  // gap is named; 咖啡 isn’t in the sentence at all, so the whole model is given instead.
  for (const [answer, zh, said] of [
    ['学生是写汉字', '学生们在写汉字。', /应该说：学生.*写汉字.*\n.*是/],
    ['我不喝茶晚上', '我晚上不喝茶。', /应该说：我晚上不喝茶。\nWhen.+come before the verb/],
    ['我不喝茶', '我晚上不喝茶。', /^少了「晚上」/],
    ['我晚上不喝咖啡', '我晚上不喝茶。', /^我会这样说：我晚上不喝茶。/],
  ] as const)
    expect(after(zh, answer).text, answer).toMatch(said);
});

test('whatever else is in a message is heard, and the answer, too', () => {
  // The order matters as much as the words: what is said to the question comes before the verdict,
  // and the next sentence last. Without an answer the same sentence is asked once more. The flag s
  // lets a pattern run over several lines, and m finds a verdict that doesn’t open the reply.
  for (const [zh, message, said] of [
    ['喝太多酒对健康不好。', '喝很多酒对身体不好。我是护士，我知道！我的句子对吗？', /^对！.*\n下一句/],
    ['房租可以用银行卡支付。', '可以用银行卡付房租。为什么我的句子里不能用才？', /^「才」.+对！.+下一句/s],
    ['这个城市在快速发展。', '这个城市发展得很快。 Mais ce n’est pas une phrase avec 把 !', /^对！/],
    ['我晚上不喝茶。', 'wo wanshang bu he cha, why not 没?', /^「没」.+对！/s],
    ['我很忙。', 'wo hen mang, pourquoi y a pas de shi ?', /^「是」.+对！/s],
    ['我晚上不喝茶。', '我晚上不喝茶 but what about 在?', /^对！/m],
    ['我晚上不喝茶。', 'why can’t I say 我不喝茶晚上?', /^When.+before the verb.+\n这一句/s],
    ['我累了，所以想睡觉。', '我累了, 所以想睡觉', /^对！/],
    [
      '开车的人不能喝酒。',
      '为什么不可以说“对身体不好”？我的老师常常这么说。',
      /^可以，这样说也对。\n这一句.+Drivers/s,
    ],
    [
      '他们的爱情故事很感人。',
      '他们的爱故事很……我不知道“moving”怎么说。',
      /^“moving”是「感人」.+Their love story/s,
    ],
    ['我晚上不喝茶。', '六十七岁学汉语晚不晚？', /晚.+这一句用中文怎么说/s],
  ] as const)
    expect(after(zh, message).text, message).toMatch(said);
});

test('a goodbye or a refusal ends any exercise, in whatever words', () => {
  const words = { seen: [], level: 3, pending: { subject: 'newWords', state: '二维码' } };
  for (const [message, said] of [
    ['pfff c’est pas plus facile ça. bon j’arrete, mon bus m’attend. zaijian lan xi, merci !', /下次见/],
    ['night, if i fail im blaming you', /下次见/],
    ['Too hard. Can you tell me the answer? Then I have to go, my shift starts soon.', /下次见/],
    ['不好意思，我不想做这个练习了，我们还是聊天吧！', /^好，不练了。/],
    ['can we do something else?', /^好，不练了。/],
    ['我不想说二维码！', /^好，不练了。/],
  ] as const) {
    // Each message is tried in two exercises. The second has its pending blanked, so the last
    // expectation speaks only of translation.
    for (const { text, pending } of [
      after('我晚上不喝茶。', message),
      { ...answerLearner({ message, language: 'en' }, words), pending: undefined },
    ]) {
      expect(text, message).toMatch(said);
      expect(text, message).not.toMatch(/下一句|说一句话吧/);
      expect(pending?.subject, message).not.toBe('translation');
    }
  }
  // These hold 不要 or the awaited word 手机, and yet they are answers, neither a refusal nor a
  // goodbye.
  for (const message of ['上课的时候不要用手机。', '我昨天见了朋友，他要去买手机了。'])
    expect(
      answerLearner({ message, language: 'en' }, { ...words, pending: { subject: 'words', state: '手机' } })
        .text,
    ).not.toMatch(/不练了|下次见/);
  // Asking for the word isn’t leaving: it is told, and the sentence waits on.
  expect(after('我晚上不喝茶。', 'how do you say goodbye?').text).toMatch(/再见.+I don’t drink tea/s);
});

test('beginners get the shortest sentences, pinyin, and easier ones when they ask for them', () => {
  const first = begin('on peut faire un petit exercice ?', 1, 'fr');
  // Level 1 starts at 0, where only the single shortest sentence is open to choice.
  expect(first.zh.length).toBeLessThan(6);
  const solved = answerLearner({ message: 'j’en sais rien', language: 'fr' }, first.memory, () => 0);
  expect(solved.text).toMatch(/^可以说：我喝茶。（Wǒ hē chá.）/);
  for (const message of ['c’est trop dur, plus facile !', '太难了，来一个容易的。']) {
    const { pending } = after('他们的爱情故事很感人。', message, 'fr', 5);
    expect(pending!.state.sentence.level, message).toBeLessThan(4);
  }
});

test('an exercise speaks of what was wished for, or says that it can’t', () => {
  // A theme is searched through all levels, so the level given here only decides which fitting
  // sentences are nearest.
  for (const [message, level, sentence] of [
    ['我今天去了医院。你给我一个练习吧，关于吃饭的。', 2, /吃|喝|饭|菜/],
    ['你能给我出一个练习吗？比如“把”字句。', 3, /把/],
    ['an exercise with 比 please', 2, /比/],
    ['donne-moi un exercice sur la famille', 1, /爸|妈|哥|姐|弟|妹|儿|女/],
    ['can I have an exercise about cats?', 2, /猫/],
  ] as const) {
    const { text, zh } = begin(message, level);
    expect([message, zh]).toEqual([message, expect.stringMatching(sentence)]);
    expect(text).toMatch(/^好！/);
  }
  // A theme without sentences still starts an exercise, on something else, and says so first.
  expect(begin('give me an exercise about volcanoes', 2).text).toMatch(/^这个我没有练习/);
});
