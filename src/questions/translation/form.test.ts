/*
 * Checks what faultIn says of a Chinese answer that stands beside one right sentence. The first
 * table has a faulty answer, the right sentence and the English reason a learner would read; the
 * second has answers that differ from the model and must still pass. Both go through one helper,
 * so they judge under the same conditions.
 */
import { expect, test } from 'vitest';
import { inWords } from '@/syllabus/translations';
import { faultIn } from './form';

/**
 * The right sentence serves twice: as the sentence that changes lead to, and, cut into words, as
 * the only way whose joints are known. Where no fault is found, the result is undefined.
 */
const faultBeside = (answer: string, right: string) => faultIn(answer, [right], [inWords(right, 6)])?.en;

/** A case for each reason that learners read. */
test.each(
  `
三千块的手机贵不贵吗？ | 三千块的手机贵不贵？ | “贵不贵” asks already, without 吗.
这家店一点儿贵。 | 这家店有点儿贵。 | “A bit” before an adjective is 有点儿.
吗现在七点商店开了？ | 现在七点，商店开了吗？ | No sentence begins with “吗”.
我爷爷是医生，奶奶也。 | 我爷爷是医生，奶奶也是。 | No sentence ends with “也”.
什么你想吃？ | 你想吃什么？ | The question word stays where the answer would stand.
我都每天走路去学校。 | 我每天都走路去学校。 | “都” goes right before the verb or the adjective.
天气冷很，别出去。 | 天气很冷，别出去。 | “很” goes right before the verb or the adjective.
我决定去中国学习明年。 | 我决定明年去中国学习。 | The time goes before the verb.
我买菜在超市。 | 我在超市买菜。 | The place goes before the verb.
我说话跟老师。 | 我跟老师说话。 | “跟” and what follows it go before the verb.
喜欢喝茶我妈妈。 | 我妈妈喜欢喝茶。 | Whoever does something goes before the verb.
天冷了，要喝多水。 | 天冷了，要多喝水。 | “多” goes before “喝”.
这是裤子姐姐的。 | 这是姐姐的裤子。 | What describes a noun goes before it, with 的.
以后放学，我们去打球。 | 放学以后，我们去打球。 | “以后” comes after “放学”.
图书馆很安静，不有人说话。 | 图书馆很安静，没有人说话。 | 有 and what didn’t happen take 没.
我没喜欢喝茶。 | 我不喜欢喝茶。 | 没 is for 有 and what didn’t happen; the rest takes 不.
明天有会议，不迟到。 | 明天有会议，别迟到。 | To ask somebody not to do something, say 别.
老师做我们写汉字。 | 老师让我们写汉字。 | To make somebody do something is 让.
二年前我不认识他。 | 两年前我不认识他。 | When you count, two is 两.
今天是两月三号。 | 今天是二月三号。 | In dates and after 第, two is 二.
他跑的很快。 | 他跑得很快。 | De is written 的, 地 or 得: here it’s “得”.
我买了面包也牛奶。 | 我买了面包和牛奶。 | 和 joins nouns, 也 joins actions: here it’s “和”.
这个房间是很热。 | 这个房间很热。 | An adjective needs no 是.
火车很便宜和飞机很贵。 | 火车很便宜，飞机很贵。 | “和” joins nouns only.
这是三书。 | 这是书。 | Between a number and its noun stands a measure word.
谢谢你来帮忙我！ | 谢谢你来帮忙！ | This verb takes no object: “我” is too much.
一个星期有七个天。 | 一个星期有七天。 | “个” is one word too many.
妈妈有两手机。 | 妈妈有两个手机。 | The measure word “个” is missing.
他跑很快。 | 他跑得很快。 | “得” is missing.
不能喝酒开车的人。 | 开车的人不能喝酒。 | “开车的人” goes before “不能喝酒”.
学中文我在大学朋友。 | 我朋友在大学学中文。 | The meaning’s there, but Chinese doesn’t put it that way.
`
    .trim()
    .split('\n')
    .map((line) => line.split(' | ') as [string, string, string]),
)('%s for %s', (answer, right, why) => {
  // The whole text has to be the same, so new wording for a reason means a new line in the table.
  expect(faultBeside(answer, right)).toBe(why);
});

// 2年前 passes beside 两年前 because the model's number is also kept as “#”, which is what 2 turns
// into. 喜欢不喜欢 gets a second chance as 喜欢吗, and a fault counts only if both readings have one.
test.each([
  ['晚上我不喝茶', '我晚上不喝茶。'],
  ['我们不去爬山，因为下雨了。', '因为下雨了，我们不去爬山。'],
  ['2年前，我不认识他', '两年前我不认识他。'],
  ['这个城市你喜欢不喜欢？', '你喜欢这个城市吗？'],
])('%s is as good as %s', (answer, right) => {
  expect(faultBeside(answer, right)).toBeUndefined();
});
