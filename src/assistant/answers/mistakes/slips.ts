/** What learners put in the wrong place, add, leave out and mix up: each way to undo it that could apply to a sentence. */
import { inMarks, type Marked } from './kinds';
import { compile } from './notation';

/** The whole sentence as it may be meant, and which words of it are new or stand elsewhere. */
export type Mended = { kind: string; sentence: Marked[]; from: number; to: number };

/**
 * Anchored at both ends, a way has to account for the whole chunk: 很 alone passes the degree rule,
 * and 很 with another word after it doesn’t.
 */
const whole = (...ways: string[]) => ways.map((way) => compile(`^ ${way} $`));
const is = (patterns: RegExp[], words: string) => patterns.some((pattern) => pattern.test(words));
/**
 * Holds if at least one word has v or a among its kinds and none of q, m and t: <vn> counts, <vt>
 * doesn’t. One such word is enough, whatever stands around it.
 */
const told = /<(?=[^>]*[va])[^>qmt]*>/;

/** What a clause can end in after a word that stands too late. */
const tail =
  /^(?:(?:吗|吧|呢|了|的|也|都)<[^>]*>)*(?:$|(?:在|跟|和|每|从|为|用|坐|一起)<[^>]*>(?:[^<>]+<(?![^>]*v)[^>]*>)*$)/;
/** An action with all that belongs to it, and neither 可以 nor 喜欢. */
const done =
  /(?:^|>)(?!(?:可以|能|会|想|要|爱|喜欢|别|是|不|应该|开始|决定|打算|的|没|没有|到|去|来|得|在|跟|和|从|给|对|错)<)[^<>]+<[^>]*[^.>][^>]*>$/;
/** Where something else can begin: 去中国 is complete, and 坐 isn’t. */
const complete = /^(?!.*的<).*<[^>]*v[^>]*>(?:[^<>]+<[^>]*>)*[^<>]+<[^>]*[nl][^>]*>$/;

/** 住在北京 and 生长在湖边 are right, and 工作在机场 isn’t. */
const staysBehind =
  /(?:^|>)(?!(?:工作|学习|吃饭|睡觉|见面|跑步|跳舞|游泳|散步|看书|上班|上课|上学|做饭|聊天|说话|休息|锻炼|运动|旅行|旅游|唱歌|喝茶|认识|结婚|[吃喝看买玩学等做见听说读踢打跳唱])<)[^<>]+<(?![^>]*[nap])[^>]*v[^>]*>$/;

/**
 * The chunk moves left: it stands right after the words that `over` describes and goes in front of
 * them. All the patterns read words written as text<kind>, and what they read ends at the signs
 * around the clause. Without `after` or `before`, anything may stand there.
 */
type Late = {
  /**
   * Begins the `kind` of the repair. `undo` also looks for place, time, company, adverb and
   * quality by name, so renaming one of these silently drops its extra check, its suffix or its
   * second repair.
   */
  name: string;
  chunk: RegExp[];
  /** What it should stand before. */
  over: RegExp;
  /** What follows it where it stands now, and what precedes the place where it belongs. */
  after?: RegExp;
  /**
   * Reads from the start of the clause up to the new place, so /^$/ lets the chunk go to the very
   * beginning only.
   */
  before?: RegExp;
};
/**
 * Order counts: the first rule that fits both the chunk and the words it passes names the move. If
 * `undo` then turns that move down, as it can for place, time and company, later rules aren’t
 * tried for the same place.
 */
const late: Late[] = [
  {
    name: 'place',
    chunk: [/^(?:在|从)<[^>]*>(?!.*(?:生日|饭)<)./],
    over: told,
    before: /(?<!的<[^>]*>)$/,
  },
  {
    name: 'time',
    chunk: whole(
      'time',
      '在 time',
      '每 天|年|个? date|星期|月? date?',
      'day',
      'number 岁|年|点 的? 时候?',
      'lasting|number 天|年|月 前|以前|后|以后',
      '每 个? lasting|times',
      'date 和|跟 date',
      '从小|现在|以前|以后|刚才|最近|有时候|周末|平时',
      '在? deed|quality * 的 时候',
      'who deed|quality * 的 时候',
      '* 以前|以后|前|后',
    ),
    over: told,
    before: /(?<!的<[^>]*>)$/,
  },
  { name: 'company', chunk: [/^(?:跟|和|对|用|把|被|离|向|坐)<[^>]*>(?!.*(?:什么|几|哪)).+/], over: told },
  { name: 'than', chunk: [/^比<[^>]*>./], over: /<[^>]*a/ },
  {
    name: 'adverb',
    chunk: whole(
      '都|也|就|才|已经|常常|经常|总是|一起|刚|刚刚|还|再|又|只|马上|一直|先|多|少|一定|突然|慢慢|互相|别|不|没|没有|正在|在|快|早|晚',
      '不|没|没有 会|能|想|要|太|常',
      '也|都|还 不|没|没有|很|都',
    ),
    over: /^(?!(?:在|跟|和|从|给|是|往|向)<)[^<>]+<[^>.]*[vad][^>]*>(?:[^<>]+<[^.>]*>){0,3}$/,
  },
  {
    name: 'degree',
    chunk: whole('很|真|太|最|非常|更|特别|比较|有点儿|有点|那么|这么|多么|越'),
    over: /^(?:[^<>]+<[^>]*[avd][^>]*>){1,2}$/,
  },
  {
    name: 'wish',
    chunk: whole('打算|想|要|会|能|可以|应该|必须|开始|喜欢|决定|需要'),
    over: told,
    after: tail,
  },
  {
    name: 'subject',
    chunk: whole('who', 'thing', 'place', 'this', 'who 的 thing'),
    over: /^(?:都|也|就|才|还|已经|可以|会|能|想|要|吧|了|在|又|再|只|没有|有|怎么|应该|刚|常常|是不是|喜欢|所以)<[^>]*>$/,
    before: /^$/,
  },
  {
    name: 'quality',
    chunk: whole('quality', 'colour', 'colour|quality 的', '很|最|非常|真 quality 的?'),
    over: /^(?:[^<>]+<[^>q]*n[^>q]*>){1,2}$/,
    before: /(?<!觉得)<[^>]*[vqm][^>]*>$|的<[^>]*>$/,
  },
  {
    name: 'owner',
    chunk: whole('person 的', 'person human 的', 'thing 的'),
    over: /^(?:[^<>]+<[^>]*n[^>]*>){1,2}$/,
  },
  {
    name: 'part',
    chunk: whole('person human?', 'thing', 'place', 'person 的 *'),
    over: /^(?:里|上|下|上面|里面|前面|后面|旁边|外面|外边|里边|左边|右边|附近|中间|对面|前|后|以前|以后)<[^>]*>(?:的<[^>]*>)?$/,
    before: /^$|(?:在|到|是|从)<[^>]*>$/,
  },
  {
    name: 'verb',
    chunk: [/^(?!.*(?:[上下进出回过起][来去]|[来去])<)(?:[^<>]+<[^>]*v[^>]*>){1,2}$/],
    over: /^(?:了|过|得|着|完|到|不|没|错|见|来|去|上|下|在|地|先)<[^>]*>$/,
  },
  {
    name: 'object',
    chunk: [/^(?!没有|有|到|来|去|是|卖|长)[^<>]+<[^>]*v[^>]*>$/],
    over: /^[^<>]+<[^>]*n[^>]*>$/,
    after: tail,
    before: /(?<!有<[^>]*>)$/,
  },
  {
    name: 'lasting',
    chunk: whole('了|过? lasting|times', '了|过? number 天|年'),
    over: /^(?:[^<>]+<(?![^>]*v)[^>]+>)+$/,
    before: /<[^>]*v[^>]*>(?:[了过]<[^>]*>)?$/,
  },
  { name: 'ending', chunk: whole('*'), over: /^(?:吧|吗|呢|了)<[^>]*>$/, after: /^$/ },
  {
    name: 'number',
    chunk: whole('number', '第', 'number measure', '第 number measure?', '半|多'),
    over: /^(?:[^<>]+<[^>]*[nqm][^>]*>){1,2}$/,
    after: /^(?![^<>]+<[^>]*m)/,
  },
];

/** Words that are too many: what they are, what stands before and after them. */
const degree = '(?:很|真|太|非常|最|更|比较|特别)';
/**
 * All three patterns of an entry have to hold, and entries for the same word are alternatives. In
 * 我没去了, 了 has 没 somewhere before it in its clause, so the first entry for 了 takes it out.
 */
const needless: [word: RegExp, before: RegExp, after: RegExp][] = [
  [/^们$/, /(?:^|>)[^<>]+<[^>hp]*>$|(?:<[^>]*m|很多<).*$/, /^/],
  // 你知道他是谁吗 asks whether one knows.
  [
    /^吗$/,
    /^(?!.*(?:知道|告诉|记得|可以|能|会|想|觉得|听|说|问|都|也|有|点|要|一点儿)<).*(?:什么|谁|哪|几|多少|怎么|为什么|还是|<c>)/,
    /^/,
  ],
  [
    /^是$/,
    /^(?!.*还是).*(?<!(?:越|不|就|还|都|正|这|那)<[^>]*>)$/,
    /^(?:[^<>]+<[^>]*[ad]|(?:在|没|有|很|太|真|喜欢|想|会|要|住|因为)<)(?!.*(?:的|还是)<)/,
  ],
  [/^了$/, /(?:没|没有|不|每|常|喜欢|想|会|要|能).*$/, /^/],
  [/^了$/, /(?:^|>)[^<>]+<[^>v]*>$/, /^[^<>]+<[^>]*v/],
  [/^的$/, /(?:[个本张条只件杯位双辆些瓶块]|喜欢|想|要|会|是|很多|太|很|真|非常)<[^>]*>$/, /^/],
  [/^在$/, /^$|<[^>]*[t.][^>]*>$/, /^[^<>]+<[^>]*[mt]/],
  [/^在$/, /(?:去|到|有|来)<[^>]*>$/, /^/],
  [
    /^在$/,
    /(?<!(?:住|坐|站|放|写|躺|画|挂|停|留|生|想|要|会|能|可以|喜欢|出生))<[^>]*v[^>]*>$/,
    /^(?![^<>]+<[^>]*v|.*(?:<[^>]*l|[里上边面]<))/,
  ],
  [/^个$/, /./, /^(?:年|天|月|点|岁|号|次|分钟|人|本|张|条|只)</],
  [/^个$/, /(?:很多|一些|多)<[^>]*>$/, /^/],
  [new RegExp(`^${degree}$`), new RegExp(`(?:${degree}|比<.*)<[^>]*>$`), /^/],
  [new RegExp(`^${degree}$`), /./, new RegExp(`^(?!多)${degree}<`)],
  [/^有$/, /./, /^[^<>]+<[^>]*a[^>]*>(?!的)|^(?:在|没|不)</],
  [/^(?:为|为了|对)$/, /./, /^[^<>]+<[^>]*v/],
  [/^和$/, /./, /^[^<>]+<[^>a]*d/],
  [/^着$/, /<[^>]*n[^>]*>$/, /^$/],
  [/^到$/, /去<[^>]*>$/, /^/],
  [/^(?:岁|但是|所以)$/, /./, /^/],
];

/** Words that are missing, with what stands on both sides. */
const missing: [word: string, before: RegExp, after: RegExp][] = [
  ['个', /(?:<[^>]*m[^>]*>|[这那每哪几]<[^>]*>)$/, /^(?!星期|小时|题|半|年级)[^<>]+<(?![^>]*[qm.])[^>]*[na]/],
  ['的', /(?:[很真太最]|非常|特别|比较)<[^>]*>[^<>]+<[^>]*a[^>]*>$/, /^[^<>]+<[^>]*n/],
  ['很', /<[^>]*[nrpt][^>]*>$|[也都]<[^>]*>$/, /^[^<>]+<[^>]*a/],
  ['得', /<[^>]*v[^>]*>$/, /^(?:很|太|真|不|非常|更|最|特别|[^<>]+<[^>]*a)/],
  ['在', /<[^>]*v[^>]*>$/, /^[^<>]+<[^>]*l/],
  ['上', /在<[^>]*>(?:[^<>]+<(?![^>]*v)[^>]*>)*?[^<>]+<[^>v]*n[^>v]*>$/, /^/],
  ['里', /在<[^>]*>(?:[^<>]+<(?![^>]*v)[^>]*>)*?[^<>]+<[^>v]*n[^>v]*>$/, /^/],
  ['是', /<[^>]*[nrp][^>]*>$/, /^(?!什么|怎么|多少|几)[^<>]+<[^>]*[nrp][^>]*>$/],
  ['了', /(?:昨|前天|去年|上个?(?:星期|月|周)|刚才|已经|把).*<[^>]*[va][^>]*>$/, /^/],
  ['有', /<[^>]*[nl][^>]*>$|[没也都]<[^>]*>$/, /^[^<>]+<[^>]*[mn]/],
  ['来', /<[^>]*v[^>]*>$/, /^$/],
  ['给', /./, /^[^<>]+<[^>]*p/],
  ['跟', /./, /^[^<>]+<[^>]*[ph]/],
  ['就', /./, /^[^<>]+<[^>]*v/],
  ['会', /./, /^[^<>]+<[^>]*v/],
];

/** Words that are taken for others, and what follows them where they are. */
const mixedUp = `
的 地 > 得
得 > 的
在 到 > 离
从 > 离
对 到 > 给
对 > 跟
没 没有 > 不 : 会|是|喜欢|知道|认识|想|要|能|可以|quality
不 > 没 : 有
不 > 别
也 > 和
和 > 也
二 > 两
两 > 二
是 > 很
是 > 在 : place
是 > 有 : number measure
有 > 在 很
在 > 有 是 : number
了 > 过
着 > 了
太 > 很
一点儿 > 有点儿
有点儿 > 一点儿
又 > 再
就 > 才
才 > 就
说 > 告诉
告诉 > 说
问 > 请
看 > 看见
见 看见 > 看
知道 > 认识
认识 > 知道
年 > 岁
岁 > 年
次 > 个
个 > 次
上 > 里
里 > 上
想 > 要
小时 > 点 点钟
点 点钟 > 小时
多 > 很多
穿 > 戴
这儿 > 这
时候 > 时间
时间 > 时候
坐 开 > 骑
`
  .trim()
  .split('\n')
  .flatMap((line) => {
    // What follows ` : ` is a condition on the words after the wrong one. 没 没有 > 不 : 会|是… becomes
    // two entries, one for 没 and one for 没有, which share the condition.
    const [words = '', after] = line.split(' : ');
    const [wrong = '', right = ''] = words.split(' > ');
    // The condition is anchored at its start only, so the next words have to fit and the rest of
    // the clause is free. A line without one gets /^/, which fits everything, even the end of a
    // clause.
    return wrong
      .split(' ')
      .map((word) => ({ wrong: word, right: right.split(' '), after: after ? compile(`^ ${after}`) : /^/ }));
  });

const sign = ({ kind }: Marked | undefined = { text: '', kind: '.' }) => kind === '.';

/**
 * Offers candidates one at a time, each a single repair away from the sentence, and neither ranks
 * them nor removes repeats: 很很 loses its first 很 and then its second, with the same result.
 * `kindOf` supplies the kind of words that the sentence didn’t have. The sentence itself is left
 * as it is.
 */
export function* undo(sentence: Marked[], kindOf: (text: string) => string): Generator<Mended> {
  // Replaces the words from `at` up to `end`. Equal bounds insert, and no words delete. The range
  // returned counts in the new sentence: one word put in at 2 gives 2 to 3, and one taken out at 2
  // gives 2 to 2.
  const put = (at: number, end: number, words: Marked[], kind: string): Mended => ({
    kind,
    sentence: [...sentence.slice(0, at), ...words, ...sentence.slice(end)],
    from: at,
    to: at + words.length,
  });
  const word = (text: string): Marked => ({ text, kind: kindOf(text) });
  /** Where the clause of a word begins, and where it ends. */
  const startOf = (at: number) => sentence.findLastIndex((one, i) => i < at && sign(one)) + 1;
  // A sign ends its clause at its own position, so nothing follows when `at` is on one.
  const endOf = (at: number) => {
    const end = sentence.findIndex((one, i) => i >= at && sign(one));
    return end < 0 ? sentence.length : end;
  };

  // Goes one past the last word, so that something can also be added at the very end.
  for (let at = 0; at <= sentence.length; at++) {
    const start = startOf(at);
    const end = endOf(at);
    const before = inMarks(sentence.slice(start, at));
    const here = sentence[at];
    // This comes before signs are skipped, since a word can be missing right before one; `right`
    // then reads an empty text, which is what 来 asks for. At the start of a clause ^ stands in for
    // the empty text, so /./ holds there too.
    for (const [text, left, right] of missing)
      if (left.test(before || '^') && right.test(inMarks(sentence.slice(at, end))))
        yield put(at, at, [word(text)], `+${text}`);
    if (!here || sign(here)) continue;

    const after = inMarks(sentence.slice(at + 1, end));
    // 是 stays where the sentence has 还是 anywhere, or where the same word stands on both sides of
    // it, as in 好是好.
    const isChoice =
      here.text === '是' &&
      sentence.some(({ text }, i) => text === '还是' || (text === sentence[at - 1]?.text && i === at + 1));
    // A word is taken out at most once, and a rule goes before mere repetition: the second 很 of 很很
    // falls under the degree rule, not under -twice. The suffix :v tells that a verb comes next.
    if (
      !isChoice &&
      needless.some(
        ([one, left, right]) => one.test(here.text) && left.test(before || '^') && right.test(after),
      )
    )
      yield put(at, at + 1, [], `-${here.text}${/^[^<>]+<[^>]*v/.test(after) ? ':v' : ''}`);
    else if (here.text === sentence[at - 1]?.text && here.text !== '多') yield put(at, at + 1, [], '-twice');
    // A word can have several lines, and each replacement is a candidate of its own: 有 gives both
    // 在 and 很.
    for (const { wrong, right, after: next } of mixedUp)
      if (wrong === here.text && next.test(after))
        for (const other of right) yield put(at, at + 1, [word(other)], `${wrong}>${other}`);

    // Chunks have one to seven words and never reach across a sign.
    for (let until = at + 1; until <= Math.min(end, at + 7); until++) {
      const chunk = sentence.slice(at, until);
      const marks = inMarks(chunk);
      const rest = inMarks(sentence.slice(until, end));
      // Neither the chunk nor what follows it depends on the new place, so these two are checked
      // once, before places are tried.
      const fitting = late.filter(({ chunk: ways, after = /^/ }) => is(ways, marks) && after.test(rest));
      // Passes one word more each time, back to the start of the clause: a chunk at 3 in a clause
      // from 0 is tried at 2, 1 and 0.
      for (let to = at - 1; fitting.length && to >= start; to--) {
        const over = sentence.slice(to, at);
        const passed = inMarks(over);
        const stays = inMarks(sentence.slice(start, to));
        const found = fitting.find((one) => one.over.test(passed) && (one.before ?? /^/).test(stays));
        if (!found) continue;
        // What is passed has to be an action that can stand without the chunk. 在家 isn’t put before
        // 可以 alone, because 可以 is among the words that `done` refuses as the last one.
        const isDone =
          !/^(?:的|有|给|把|用|跟|对|在|和|让|叫|请|提醒|告诉|认识|知道|比)</.test(passed) &&
          (complete.test(passed) || (done.test(passed) && tail.test(rest)));
        // Only the last word passed decides here, so a subject before 住 changes nothing.
        if (found.name === 'place' && staysBehind.test(passed)) continue;
        // The other rules rely on their own `over` and need no finished action.
        if (!isDone && /place|time|company/.test(found.name)) continue;
        // 和我 after a verb is surer to be wrong than 用手机, and what ends a clause surer than what doesn’t.
        const which = /company|adverb/.test(found.name) ? `:${here.text}` : '';
        // In 我去中国和妈妈, 和妈妈 passes 去中国 and nothing follows, so the kind is company:和$.
        const where = tail.test(rest) ? '$' : '';
        yield put(to, until, [...chunk, ...over], `${found.name}${which}${where}`);
        // A quality can need 的 before its noun, so the same move is offered a second time with it.
        if (found.name === 'quality') yield put(to, until, [...chunk, word('的'), ...over], 'quality的');
      }
    }
  }
}
