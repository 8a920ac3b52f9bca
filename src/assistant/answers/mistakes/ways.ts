/** All that a sentence may have been meant to be: a word more or less, another one, or a part of it in another place. */
import type { Familiar, Known } from './familiar';
import { markedWords } from './kinds';

/** `words` should stand in place of those from `from` to `to`. Of a move, `over` are the last so many, which the others pass. */
export type Way = { kind: string; from: number; to: number; words: Known[]; over?: number };

const words = (text: string) => text.trim().split(/\s+/);

/** Learners leave these out. */
export const missing = words(`
  了 的 得 地 很 都 就 才 也 个 在 是 有 会 去 来 到 给 跟 把 被 让 从 用 为 和 上 里 着 过 吗 呢 一下 一点儿 多 完 好 见 住 时候 起来 本 只 张 条 件 杯 位 家 块 次 种
  能 干净 色 感 还`);

/** They say these too much. */
export const needless = new Set(
  words(`
  了 的 得 地 很 都 就 才 也 还 个 在 是 有 会 要 去 来 到 给 跟 对 把 被 让 从 用 为 和 上 里 着 过 吗 呢 们 一 真 太 非常 更 最 比较 特别 多 为了 所以 但是 可是 这 那
  它 他 人 岁 年 天 月 次 时候 关于 一个 像 本 只 张 条 件 杯 位 比 离 一样 于 当 好`),
);

/** And they take words for others: those before `>` for each of those after it. */
const mixedUp = `
  的 地 > 得
  得 的 > 地
  得 地 > 的
  再 > 在
  在 > 再
  是 > 在 有 很 叫
  在 > 是 有 到
  有 > 是 在 很
  从 到 > 离
  离 在 > 从
  不 > 没
  不 没 > 别
  没 没有 > 不
  二 > 两
  两 > 二
  也 > 和
  和 > 也
  也 和 > 又
  和 > ，
  还是 > 或者
  和 或者 > 还是
  会 > 能
  能 知道 > 会
  会 > 可以
  想 > 觉得 要
  知道 > 认识
  认识 > 知道
  说 > 告诉 聊
  告诉 说话 > 说
  问 > 请 让 告诉
  看见 看到 参观 > 看
  看 > 看见 看到 读
  听见 听到 > 听
  听 > 听见
  找 > 找到
  一点儿 一点 > 有点儿 一下
  有点儿 有点 > 一点儿
  又 还 > 再
  再 > 又
  对 跟 > 给
  给 跟 和 为 > 对
  对 给 和 从 > 跟
  在 用 > 坐
  和 跟 > 比
  比 从 > 跟
  被 > 把
  把 > 被
  了 > 的
  的 了 > 呢
  多 几 > 多少
  几 很 > 多
  多 > 很多
  多少 多 > 几
  什么 怎么样 > 怎么
  怎么 > 什么 怎么样
  为什么 > 因为
  那么 后来 以后 > 然后
  以后 然后 > 后来
  年 > 岁
  岁 > 年
  小时 时候 > 时间
  时间 > 时候 小时
  点 点钟 > 小时
  小时 > 点
  分 > 分钟
  分钟 > 分
  次 > 个 遍
  个 > 次
  个 本 只 张 条 件 杯 位 家 双 辆 把 种 瓶 口 块 部 座 朵 碗 台 封 首 场 节 支 棵 份 副 顿 > 本 只 张 条 件 杯 位 家 双 辆 把 种 瓶 块 部 座 朵 碗 台 封 首 场 节 支 棵 份 副 顿
  里 > 上
  上 > 里
  穿 带 > 戴
  戴 > 穿
  开 坐 > 骑
  骑 做 拿 座 > 坐
  坐 > 开
  坐 作 工作 > 做
  吃 > 喝
  卖 > 买
  那 > 哪
  哪 > 那
  拿 > 带
  做 给 > 让
  刚才 > 刚
  刚 > 刚才
  中国 > 中文 中国人
  法国 > 法语 法国人
  英国 > 英语 英国人
  中文 中国人 > 中国
  法语 法国人 > 法国
  英语 > 英国
  小 > 矮
  有名 > 名字
  关于 > 对
  就 > 才
  才 > 就
  玩 踢 > 打
  玩 打 > 踢 弹
  了 > 到
  是 做 > 当
`
  .trim()
  .split('\n')
  .flatMap((line) => {
    const [wrong = '', right = ''] = line.split('>');
    return words(wrong).flatMap((one) =>
      words(right).flatMap((other) => (one === other ? [] : [[one, other] as const])),
    );
  });

const meantBy = (word: string): string[] =>
  mixedUp.flatMap(([wrong, right]) => (wrong === word ? right : []));
export const saidFor = (word: string): string[] =>
  mixedUp.flatMap(([wrong, right]) => (right === word ? wrong : []));

/** What they leave out when they put a thing or a person after its verb: 见面朋友 is 跟朋友见面. */
const before = words('跟 把 给 对 去 在 向 为');

const measure = /^[个本只张条件杯位家块次种]$/;

const longest = { over: 6, moved: 6, both: 9 };

export class Ways {
  private known = new Map<string, Known>();
  private meant = new Map(mixedUp.map(([wrong]) => [wrong, meantBy(wrong)]));
  private missing: Known[];

  constructor(private familiar: Familiar) {
    this.missing = missing.map((text) => this.word(text));
  }

  private word(text: string): Known {
    let known = this.known.get(text);
    if (!known) this.known.set(text, (known = this.familiar.know(markedWords(text)[0]!)));
    return known.text === text ? known : { ...known, text };
  }

  /** What takes two changes at once, as one alone is no better. */
  private *together(sentence: Known[], at: number): Generator<Way> {
    const is = (i: number, kind: RegExp) => kind.test(sentence[i]?.kind ?? '');
    const text = (i: number) => sentence[i]?.text ?? '';
    const here = sentence[at]!;
    // 不听得懂 and 不能听懂 are 听不懂.
    if (here.text === '不') {
      const verb = text(at + 1) === '能' ? at + 2 : at + 1;
      const result = text(verb + 1) === '得' ? verb + 2 : verb + 1;
      if (result > at + 2 && is(verb, /v/) && /^(?:[懂见到完了起下动好住着]|清楚)$/.test(text(result)))
        yield {
          kind: 'unable',
          from: at,
          to: result + 1,
          words: [sentence[verb]!, here, sentence[result]!],
        };
    }
    // 放桌子 is 放在桌子上.
    if (is(at - 1, /v/) && is(at, /n/))
      for (const spot of ['上', '里'])
        yield { kind: `在…${spot}`, from: at, to: at + 1, words: [this.word('在'), here, this.word(spot)] };
    if (is(at, /v/)) {
      // 唱歌得好 is 唱歌唱得好, and 说汉语很好 is 汉语说得很好.
      if (here.text.length === 2 && text(at + 1) === '得')
        yield { kind: 'again', from: at, to: at + 1, words: [here, this.word(here.text[0]!)] };
      if (is(at + 1, /n/) && is(at + 2, /[da]/))
        yield { kind: 'how', from: at, to: at + 2, words: [sentence[at + 1]!, here, this.word('得')] };
    }
    // 便宜和好吃 is 又便宜又好吃.
    if (is(at, /a/) && /^[和也]$/.test(text(at + 1)) && text(at - 1) !== '又')
      yield { kind: '又…又', from: at, to: at + 2, words: [this.word('又'), here, this.word('又')] };
  }

  *of(sentence: Known[]): Generator<Way> {
    const isSign = (at: number) => sentence[at]!.name === ',';
    for (let at = 0; at <= sentence.length; at++) {
      // Most words never stand between these two.
      for (const word of this.missing)
        if (
          !(word.text === '的' && (at === sentence.length || isSign(at))) &&
          (!measure.test(word.text) || /[mr]/.test(sentence[at - 1]?.kind ?? '')) &&
          this.familiar.meet(sentence[at - 1], word) &&
          this.familiar.meet(word, sentence[at] ?? this.familiar.end)
        )
          yield { kind: `+${word.text}`, from: at, to: at, words: [word] };
      if (at === sentence.length || isSign(at)) continue;
      const { text } = sentence[at]!;
      if (needless.has(text)) yield { kind: `-${text}`, from: at, to: at + 1, words: [] };
      else if (text === sentence[at - 1]?.text) yield { kind: '-twice', from: at, to: at + 1, words: [] };
      for (const other of this.meant.get(text) ?? [])
        yield { kind: `${text}>${other}`, from: at, to: at + 1, words: [this.word(other)] };

      if (text === '不' && sentence[at + 1]?.text === '有')
        yield { kind: '不有>没有', from: at, to: at + 2, words: [this.word('没有')] };
      // 睡觉 holds its object already: 睡觉得好 is 睡得好, and 睡觉了八个小时 either 睡了八个小时 or 睡了八个小时觉.
      if (text.length === 2 && /v/.test(sentence[at]!.kind)) {
        const [verb, object] = [...text].map((half) => this.word(half)) as [Known, Known];
        // 见 in 看见 is none.
        if (!/[儿见到]/.test(object.text)) yield { kind: 'half', from: at, to: at + 1, words: [verb] };
        if (/^[了过]$/.test(sentence[at + 1]?.text ?? ''))
          for (let to = at + 3; to <= at + 5 && to <= sentence.length; to++)
            yield { kind: 'split', from: at, to, words: [verb, ...sentence.slice(at + 1, to), object] };
      }

      yield* this.together(sentence, at);

      for (let middle = at + 1; middle <= at + longest.over && middle < sentence.length; middle++) {
        if (isSign(middle - 1)) break;
        const over = sentence.slice(at, middle);
        const most = Math.min(sentence.length, middle + longest.moved, at + longest.both);
        for (let to = middle + 1; to <= most && !isSign(to - 1); to++) {
          const moved = sentence.slice(middle, to);
          const way = (kind: string, ...all: Known[]): Way => ({
            kind,
            from: at,
            to,
            words: all,
            over: over.length,
          });
          // 足球我不会踢 begins with what it is about.
          if (
            (!at || isSign(at - 1)) &&
            /^[^pt]*n[^pt]*$/.test(over.at(-1)!.kind) &&
            /p/.test(moved[0]!.kind)
          )
            continue;
          // 出去跑步 and 去玩 are in order.
          if (over.length === 1 && /^[出进回上下过]?[来去]$/.test(over[0]!.text) && /v/.test(moved[0]!.kind))
            continue;
          // 过 never precedes its verb, and 八点二十 is in order.
          if (/^[了过着得]$/.test(moved[0]!.text) && /v/.test(over[0]!.kind)) continue;
          if (over.at(-1)!.text === '点' && /m/.test(moved[0]!.kind)) continue;
          // 回答不了 says that one can’t.
          if (
            moved.length === 1 &&
            moved[0]!.text === '不' &&
            /^[了到完见懂下起好住]/.test(sentence[to]?.text ?? '')
          )
            continue;
          yield way('move', ...moved, ...over);
          if (moved[0]!.text === '在' && moved[1] && !/v/.test(moved[1].kind))
            yield way('move-', ...moved.slice(1), ...over);
          if (/^[为对]$/.test(moved[0]!.text) && moved.length > 1)
            yield way('move>给', this.word('给'), ...moved.slice(1), ...over);
          if (over.length < 3 && /[nh]/.test(over.at(-1)!.kind) && moved.at(-1)!.text !== '的')
            yield way('move的', ...moved, this.word('的'), ...over);
          if (over.length < 3 && /v/.test(over[0]!.kind) && /[nhpl]/.test(moved.at(-1)!.kind))
            for (const one of before) yield way(`move${one}`, this.word(one), ...moved, ...over);
        }
      }
    }
  }
}
