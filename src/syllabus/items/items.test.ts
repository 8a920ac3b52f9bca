/*
 * Runs the real generators and checks rules that must hold for whole sets of questions, rather
 * than single samples. The questions of level 1 are made once and shared by the first group of
 * tests; level 4 is made apart for the check on meanings. The closing table tests how sentences
 * are cut, without going through a question.
 */
import { describe, expect, test } from 'vitest';
import { partsOf } from '@/questions/explained';
import { isTranslation } from '@/questions/translation/judge';
import { shown } from '../base/cut';
import { questionsOf } from './index';
import type { LiteQuestionRecord } from './item';
import { piecesOf } from './order-input';

/**
 * Made while the file loads, so an error in a generator stops every test here, not just those of
 * its type.
 */
const questions = questionsOf('1');

describe('every question of HSK 1', () => {
  const all = (type: LiteQuestionRecord['type']) => questions.filter((question) => question.type === type);
  const contents = ({ options = [] }: LiteQuestionRecord) => options.map(({ content }) => content);

  test('has an id of its own', () => {
    expect(new Set(questions.map(({ id }) => id)).size).toBe(questions.length);
  });

  test.each(['vocab_pick', 'read_cloze_pick'] as const)('%s has four different answers', (type) => {
    // An empty list would pass the next check, so the number of questions is tested first.
    expect(all(type).length).toBeGreaterThan(100);
    expect(all(type).filter((question) => new Set(contents(question)).size !== 4)).toEqual([]);
  });

  test('order_input is mixed, and its answer is the sentence', () => {
    for (const question of all('order_input')) {
      const right = question.correct as string[];
      // Sorting works in place, hence the copies: the next line still needs both lists in their
      // own order.
      expect([...contents(question)].sort()).toEqual([...right].sort());
      expect(contents(question)).not.toEqual(right);
      expect(question.analysis.text).toContain(right.join(''));
    }
  });

  test('a translation is right when it is the model answer, or its pinyin', () => {
    for (const question of questions)
      if (question.grading) {
        const answers = [String(question.correct)];
        // Answers in Chinese may also be typed in pinyin, which is taken from the analysis text.
        if (question.grading.language === 'zh') answers.push(partsOf(question.analysis.text).pinyin);
        for (const answer of answers) expect(isTranslation(question, answer), answer).toBe(true);
      }
  });
});

test('no meaning shows the word that is asked for', () => {
  const asked = questionsOf('4').filter(({ type }) => type === 'vocab_pick');
  expect(asked.length).toBeGreaterThan(100);
  for (const { materials, options, correct } of asked) {
    const [material] = materials as { text: string }[];
    const right = options!.find(({ key }) => key === correct)!.content;
    // Checked both ways, since either text may be the longer one that contains the other.
    expect(right).not.toContain(material!.text);
    expect(material!.text).not.toContain(right);
  }
});

// The second column holds the pieces joined by spaces; undefined means that the sentence is
// refused. 酒店离机场很近 fails at once because of 离. In 我明天去北京上班, 明天 could also stand before 我, so the
// two become one piece, which leaves four, the fewest allowed.
test.each([
  ['我明天去北京上班。', '我明天 去 北京 上班。'],
  ['两个孩子都在睡觉。', undefined],
  ['这个字我不认识。', undefined],
  ['你觉得这个电影怎么样？', undefined],
  ['这个东西汉语叫什么？', undefined],
  ['电视里的那个人是谁？', '电视里的那个 人 是 谁？'],
  ['酒店离机场很近。', undefined],
  ['下个月我去英国学习。', '下个月我 去 英国 学习。'],
  ['我女儿足球踢得很好。', undefined],
  ['我在网上买了两本书。', '我在网上 买了 两本 书。'],
  ['大家都知道他的名字。', '大家 都知道 他的 名字。'],
  ['您六月几日到北京？', undefined],
  ['她是中文系三年级的学生。', '她 是 中文系三年级的 学生。'],
  ['妈妈不让我喝奶茶。', '妈妈 不让我 喝 奶茶。'],
  ['这次考试我考得不太好。', undefined],
  ['我们每节课都要点名。', undefined],
  ['冬天皮肤容易干[gān]。', undefined],
  ['我建议你坐地铁去。', '我 建议 你 坐 地铁 去。'],
  ['孩子们在公园里踢球。', undefined],
  ['那棵树下有人在睡觉。', undefined],
  ['他每天八点去北京上班。', '他每天八点 去 北京 上班。'],
  ['多喝水可以预防感冒。', undefined],
  ['我考了三次才拿到护照。', '我 考了 三次才拿到 护照。'],
  ['他又把手机丢了！', undefined],
  ['名单上怎么没有我的名字？', undefined],
  ['你来法国之前会说法语吗？', undefined],
  ['我从图书馆借了两本书。', '我从 图书馆 借了 两本 书。'],
  ['您可以 下周三来取护照。', '您 可以下周三 来 取 护照。'],
  ['比赛因为大雨晚了半个小时。', undefined],
])('%s goes back together in one way only, or is not asked', (source, pieces) => {
  // Both forms are needed: piecesOf tests its patterns on `zh` but cuts `source`, which may carry
  // a reading such as [gān].
  expect(piecesOf({ source, zh: shown(source) }, 2)?.join(' ')).toBe(pieces);
});
