/** Spoils right sentences as French and English speakers do, to learn from them what tells a mistake. */
import type { Known } from '../familiar';
import { missing, saidFor } from '../ways';

/**
 * `odds` tells how often learners say so, beside other slips. Where a spoilt sentence may be as right as the first one, that has
 * to be so much more usual (`by`) to learn from it.
 */
export type Spoilt = { odds: number; by: number; text: string };

/**
 * The least gain in words that mending must bring before `learn` keeps the example: -Infinity sets
 * no bar, for slips that are wrong whatever the score, and 0.8 asks that the first sentence be
 * somewhat more usual.
 */
const [surely, likely] = [-Infinity, 0.8];

/** How often learners leave these out. */
const leftOut: Record<string, number> = {
  了: 2,
  的: 3,
  很: 2.5,
  得: 3,
  个: 3,
  都: 3,
  就: 2,
  是: 2,
  在: 2,
  给: 3,
  跟: 3,
  对: 3,
  被: 2,
  干净: 2,
  时候: 2,
  本: 2,
  张: 2,
  条: 2,
  件: 2,
  杯: 2,
  位: 2,
  到: 1.5,
};
/** 睡了八个小时 is 睡觉了八个小时 for them. */
const whole = new Map(
  '睡觉 见面 聊天 跑步 游泳 考试 帮忙 起床 唱歌 跳舞 走路 说话 做饭 下雨 洗澡 生气 写字 看书 吃饭 学习 结婚 爬山 开车 居住 上班'
    .split(' ')
    .map((verb) => [verb[0]!, verb]),
);
/**
 * Anchored at both ends, as the lists down to `unit` are: they are tested against the text of one
 * whole word, so a longer word that merely contains one of these doesn't match.
 */
const before = /^(?:在|跟|和|从|给|对|为|用|坐|比|向|离|把|到|往|除了|关于|为了)$/;
const adverb =
  /^(?:也|都|就|才|还|已经|常常|经常|总是|一起|再|又|只|先|刚|一直|马上|不|没|没有|别|正在|可能|一定|真|很|最|太|非常|更|特别|比较|多|少)$/;
const wish = /^(?:能|会|可以|想|要|应该|喜欢|打算|觉得|开始)$/;
const asking = /^(?:什么|谁|哪|哪儿|哪里|怎么|为什么|几|多少|怎么样|什么时候|多)$/;
const spot = /^(?:里|上|下|后面|前面|旁边|外面|里面|附近|上面|下面|对面|以前|以后|前|后|左边|右边|中间)$/;
const amount = /^(?:很多|一点儿|一下|一些|多)$/;
const measure = /^[个本只张条件杯位家双辆把种瓶口块部座朵碗台封首场节支棵份副顿]$/;
const unit = /^(?:点|月|号|岁|年|天|小时|星期)$/;

/**
 * Goes through the words and yields one slip at a time, without looking whether it differs from
 * the sentence: the caller drops those that don't. Several rules may yield the same text, and as
 * the caller draws by `odds`, these then add up.
 */
export function* spoilt(sentence: Known[]): Generator<Spoilt> {
  const { length } = sentence;
  // Places outside the sentence count as signs too. So the walks to the edges of a clause end by
  // themselves, and `is` may be asked about neighbours that don't exist.
  const isSign = (i: number) => i < 0 || i >= length || sentence[i]!.name === ',';
  const is = (i: number, kind: RegExp) => !isSign(i) && kind.test(sentence[i]!.kind);
  const text = (from: number, to: number) =>
    sentence
      .slice(from, to)
      .map((one) => one.text)
      .join('');
  const has = (words: RegExp, from: number, to: number) => words.test(text(from, to));
  // With `from` equal to `to` the words are put in and nothing is lost; with empty `words` the
  // stretch is left out.
  const put = (odds: number, by: number, from: number, to: number, words: string): Spoilt => ({
    odds,
    by,
    text: text(0, from) + words + text(to, length),
  });
  /** What stands from `from` to `middle` comes after the rest. */
  const late = (odds: number, from: number, middle: number, to: number, first = '', by = likely) =>
    put(odds, by, from, to, text(middle, to) + first + text(from, middle));

  for (let at = 0; at < length; at++) {
    if (isSign(at)) continue;
    const here = sentence[at]!;
    // The clause around the word, from `start` up to but without `end`. Moves are checked against
    // these, so that words don't cross a comma.
    let [start, end] = [at, at];
    while (!isSign(start - 1)) start--;
    while (!isSign(end)) end++;
    // The end without closing particles, but never before the word after `at`. In 你|去|吗 with `at`
    // 0, `end` is 3 and `stop` is 2, so what moves late still stands before 吗.
    let stop = end;
    while (stop > at + 1 && /^[了吗吧呢啊的]$/.test(sentence[stop - 1]!.text)) stop--;

    // When, where and with whom, after the verb.
    const isTime =
      !is(at - 1, /[tm]/) &&
      (is(at, /t/) || (/^[#两半一]$/.test(here.name) && unit.test(sentence[at + 1]?.text ?? '')));
    const isBefore = before.test(here.text);
    // Looks for the first word that the phrase can go behind. A preposition keeps at least one
    // word as its object, so the search starts one further than for a time.
    if (isTime || isBefore)
      for (let i = at + (isBefore ? 2 : 1); i < Math.min(end, at + 7); i++) {
        const next = sentence[i]!.text;
        // Next to 的 the word belongs to a description, not to the verb of the clause.
        if (next === '的' || sentence[i - 1]!.text === '的') continue;
        if (!is(i, isTime ? /[vapr]/ : /[va]/) && !adverb.test(next) && !before.test(next)) continue;
        // How far the phrase moves. 我|在|家|吃|饭|了 gives 我吃饭在家了 up to `stop`, 我吃饭了在家 up to `end` and
        // 我吃在家饭了 behind the verb alone. Here `i + 2` is `stop` again, so the first one counts 5 +
        // 1.
        for (const [to, odds] of [
          [stop, 5],
          [end, 1.5],
          [i + 1, 1],
          [i + 2, 1],
        ] as const) {
          if (to <= i || to > end) continue;
          yield late(odds, at, i, to);
          if (isTime) yield late(odds / 4, at, i, to, '在');
          else if (/^[跟和对给把向]$/.test(here.text)) yield late(odds * 0.7, at + 1, i, to, '', surely);
          if (here.text === '跟') yield put(odds / 3, likely, at, to, `${text(i, to)}和${text(at + 1, i)}`);
          if (/^[给对]$/.test(here.text))
            yield put(odds / 4, likely, at, to, `${text(i, to)}为${text(at + 1, i)}`);
        }
        // Later verbs would take the phrase too far, so the first that fits ends the search.
        break;
      }

    // Adverbs before who does it, after the verb, and at the end.
    if (adverb.test(here.text) || wish.test(here.text)) {
      // First to the front of the clause, 也我去 for 我也去, then before the last word, where that is
      // another place than the front, and then ever further behind.
      if (at > start) yield late(1, start, at, at + 1);
      if (at > start + 1) yield late(0.3, at - 1, at, at + 1);
      if (at + 2 <= end) yield late(1.2, at, at + 1, at + 2);
      if (at + 3 <= end) yield late(0.5, at, at + 1, at + 3);
      if (stop > at + 1) yield late(1, at, at + 1, stop);
    }
    // How often, how long and how much, on the wrong side of their neighbours.
    const counted = at + (amount.test(here.text) ? 1 : 2);
    if (amount.test(here.text) || (is(at, /m/) && !is(at - 1, /m/) && is(at + 1, /[qnt]/))) {
      // The amount moves as one, behind one or two words or before one to three. 我|看|了|三|本|书 gives
      // 我看了书三本, then 我看三本了书, 我三本看了书 and 三本我看了书.
      for (const to of [counted + 1, counted + 2]) if (to <= end) yield late(0.8, at, counted, to);
      for (const from of [at - 1, at - 2, at - 3]) if (from >= start) yield late(0.8, from, at, counted);
    }
    // What describes a thing, behind it.
    if (here.text === '的' && is(at + 1, /[nhpl]/))
      for (let from = at - 1; from >= Math.max(start, at - 6); from--) {
        // A description doesn't begin right after a noun, which would more likely be part of it.
        if (from > start && is(from - 1, /n/) && !is(from - 1, /v/)) continue;
        const to = at + (is(at + 2, /n/) && !is(at + 2, /v/) ? 3 : 2);
        // Once without 的 and once with it: 很好的书 becomes 书很好 and 书很好的. Two nouns in a row after 的
        // move together.
        yield put(0.7, surely, from, to, text(at + 1, to) + text(from, at));
        yield put(0.5, surely, from, to, text(at + 1, to) + text(from, at + 1));
      }
    if (is(at, /a/) && is(at + 1, /n/)) yield late(0.6, at, at + 1, at + 2, '', surely);
    if (spot.test(here.text))
      for (const [words, odds] of [2, 1, 0.6].entries())
        if (at - words > start) yield late(odds, at - words - 1, at, at + 1, '', surely);
    if (asking.test(here.text)) {
      // A noun after the question word goes with it: 你看什么书 becomes 什么书你看, not 什么你看书.
      const to = at + (is(at + 1, /n/) ? 2 : 1);
      for (const from of [start, at - 1, at - 2]) if (from >= start && from < at) yield late(1, from, at, to);
      if (stop > to) yield late(1, at, to, stop);
    }
    if (is(at, /v/)) {
      if (at > start) yield late(0.25, at - 1, at, at + 1, '', surely);
      if (at > start + 1) yield late(0.2, at - 2, at, at + 1, '', surely);
      if (is(at + 1, /n/)) yield late(0.2, at, at + 1, at + 2, '', surely);
    }
    if (/^[得了过完到见不好着]$/.test(here.text) && at + 1 < end)
      yield late(0.5, at, at + 1, at + 2, '', surely);

    // What takes two words, or another order.
    if (here.text === '不' && is(at - 1, /v/) && is(at + 1, /v|a/)) {
      // 看不懂 becomes 不看懂, 不能看懂 and 不看得懂.
      const [verb, result] = [text(at - 1, at), text(at + 1, at + 2)];
      for (const [words, odds] of [
        [`不${verb}${result}`, 3],
        [`不能${verb}${result}`, 2],
        [`不${verb}得${result}`, 2],
      ] as const)
        yield put(odds, surely, at - 1, at + 2, words);
    }
    // Both halves of the frame go: 坐在椅子上 becomes 坐椅子.
    if (here.text === '在' && is(at - 1, /v/) && /^[上里]$/.test(sentence[at + 2]?.text ?? ''))
      yield put(3, surely, at, at + 3, text(at + 1, at + 2));
    if (here.text === '得' && is(at - 1, /v/) && at > start + 1) {
      // If the verb repeats the first half of a word like 睡觉, it is dropped: 睡觉睡得 becomes 睡觉得.
      // Otherwise a noun before the verb goes behind it: 他汉语说得很好 becomes 他说汉语很好 or 他说汉语得很好.
      const [object, verb] = [text(at - 2, at - 1), text(at - 1, at)];
      if (object.length === 2 && object.startsWith(verb)) yield put(5, surely, at - 1, at, '');
      else if (is(at - 2, /n/) && !is(at - 2, /[hp]/))
        for (const last of ['', '得']) yield put(3, surely, at - 2, at + 1, verb + object + last);
    }
    if (here.text === '又' && is(at - 1, /a/) && sentence[at - 2]?.text === '又')
      for (const word of ['和', '也'])
        for (const first of ['', '又']) yield put(2, surely, at - 2, at + 1, first + text(at - 1, at) + word);

    // Words that are left out.
    const isNeeded =
      (here.text === '都' && has(/每|连|所有|什么|谁|哪|除了|不管|大家/, 0, at)) ||
      (here.text === '就' && has(/一|如果|只要/, 0, at)) ||
      (here.text === '才' && has(/只有/, 0, at)) ||
      (here.text === '了' && at === end - 1 && has(/把|被/, start, at));
    // Where another word calls for this one, as 每 does for 都, leaving it out is a mistake whatever
    // the gain. Elsewhere the shorter sentence may be right too, so the full one has to gain 2.
    // Two words are left alone, since `learn` skips what has fewer.
    if (missing.includes(here.text) && length > 2)
      yield put(isNeeded ? 4 : (leftOut[here.text] ?? 0.3), isNeeded ? surely : 2, at, at + 1, '');

    // Words that are taken for others.
    for (const other of saidFor(here.text)) {
      const isCounting = measure.test(here.text);
      // Many measure words are also other words, so they are swapped just after a number or a
      // pronoun.
      if (isCounting && !is(at - 1, /[mr]/)) continue;
      const odds = isCounting ? (other === '个' ? 3 : 0.15) : 0.7;
      yield put(odds, 0, at, at + 1, other);
    }
    if (/^没有?$/.test(here.text)) yield put(1, 0, at, at + 1, '不');
    if (here.text === '没有') yield put(2, surely, at, at + 1, '不有');
    const verb = whole.get(here.text);
    if (verb && is(at, /v/)) {
      const isSplit = /^[得了过]$/.test(sentence[at + 1]?.text ?? '') || here.text === '帮';
      yield put(isSplit ? 3 : 0.1, surely, at, at + 1, verb);
      // The second half may stand further on: 见了一次面 becomes 见面了一次. Directly behind the verb it
      // would change nothing, hence the start at `at + 2`.
      for (let i = at + 2; i < Math.min(length, at + 6); i++)
        if (sentence[i]!.text === verb[1]) yield put(4, surely, at, i + 1, verb + text(at + 1, i));
    }
  }

  // Words that are too many.
  for (let at = 1; at <= length; at++) {
    // Here `at` is the gap before a word. It runs up to `length` to reach the end of the sentence,
    // where `next` is undefined and `isSign(at)` keeps it from being read.
    const [last, next] = [sentence[at - 1]!, sentence[at]];
    if (last.name === ',') {
      yield put(0.6, surely, at - 1, at, '和');
      continue;
    }
    let start = at;
    while (!isSign(start - 1)) start--;
    // Odds for each word to put into this gap. A later rule replaces the odds of an earlier one,
    // so the order counts: before a word that is both adjective and verb, 是 ends at 0.3, not 0.7.
    const more: Record<string, number> = {};
    if (isSign(at)) {
      if (has(/每|常|总|正在|喜欢/, start, at)) more.了 = 1;
      const asks = sentence
        .slice(start, at)
        .some(({ text, kind }) => asking.test(text) || text === '还是' || kind === 'c');
      // A clause that already asks needs no 吗, but after words like 知道 the question may be an
      // inner one, and 你知道他是谁吗 is right.
      if (asks && !has(/知道|告诉|可以|能|想|觉得|说|记得/, start, at)) more.吗 = 4;
    } else {
      if (/^(?:很|非常|太|真|不|没)$/.test(next!.text)) more.是 = 1.5;
      if (is(at, /a/)) {
        const isCompared = has(/比|越来越|更|最|太|没有|一样/, start, at);
        // 他比我高 becomes 他比我很高 at odds 3; without a comparison 很 is often right, so it gets 0.4.
        Object.assign(more, { 是: 0.7, 有: 0.4, 很: isCompared ? 3 : 0.4 });
        if (isCompared) Object.assign(more, { 更: 1, 非常: 1 });
      }
      if (is(at, /v/))
        Object.assign(more, { 是: 0.3, 有: 0.2, 为: 0.1, 的: 0.15, 得: 0.1, 对: 0.1, 和: 0.2 });
      if (is(at, /[ph]/) && is(at - 1, /v/))
        Object.assign(more, { 给: 0.3, 对: 0.3, 到: 0.3, 为: 0.15, 跟: 0.2 });
      if (is(at, /t/) || (is(at, /m/) && unit.test(sentence[at + 1]?.text ?? ''))) more.在 = 0.5;
      if (is(at - 1, /v/)) {
        Object.assign(more, { 在: 0.2, 着: 0.1 });
        // Looks before the verb, which is itself left out: 我每天去学校 becomes 我每天去了学校.
        if (has(/每|常|总|没|不|正在|喜欢|想|要|在/, start, at - 1)) more.了 = 2;
      }
      if (is(at - 1, /a/)) more.的 = 0.2;
      if (is(at - 1, /q/) && is(at, /[na]/)) more.的 = 0.5;
      if (amount.test(last.text)) more.的 = 1;
      if (is(at - 1, /m/) && unit.test(next!.text)) more.个 = 3;
    }
    // Stands outside the branches, as 三个学生们 is said at the end of a clause as well as within it.
    if (is(at - 1, /h/) && has(/多|[一两三四五六七八九十几\d]/, Math.max(start, at - 4), at)) more.们 = 2;
    // A word too many often leaves a sentence that can be said, so taking it out has to gain 3.5
    // to count.
    for (const [word, odds] of Object.entries(more)) yield put(odds, 3.5, at, at, word);
  }
}
