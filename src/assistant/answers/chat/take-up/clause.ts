/** What a Chinese clause tells: of whom, of when, whether it is so, and which questions it has answered already. */
import { type Marked, markedWords } from '../../mistakes/kinds';

/** Who a clause is about: the learner, the teacher, somebody else, or a thing. */
export type About =
  | { who: 'me' | 'you' | 'thing' | 'others' }
  /** 朋友 may be a man or a woman. */
  | { who: 'other'; pronoun?: '他' | '她' | '它' };

export type Clause = {
  text: string;
  /** Otherwise only some of its words are known in Chinese. */
  isChinese: boolean;
  words: string[];
  about: About;
  /** 会说中文 after 她五岁 leaves out whom it is about. */
  namesNobody: boolean;
  time: '了' | '要' | '';
  isNot: boolean;
  /** It speaks of two or more, so that nobody asks “How old is he?” */
  isOfMany: boolean;
  /** Which one of the message it stands in, from 0 on. */
  sentence: number;
  /** What is told already, and needs no asking: with whom, when … */
  tells: Set<Slot>;
};

/** What can be asked, how it is asked, and what tells it. */
const slots = {
  company: [/[跟和]谁|谁.*一起/, /[跟和陪].{1,8}(?:一起|[去来玩见住说聊])|一起|一个人|自己/],
  time: [
    /什么时候|几点|哪天|哪年/,
    /[今明昨后前]天|[今明去后前]年|星期|周[一二三四五六日末]|[点月号]|[春夏秋冬]天|早上|晚上|中午|下午|时候|[以之]?[前后]$/,
  ],
  place: [
    /哪儿|哪里|什么地方|哪个(?:城市|国家)|哪国/,
    /在(?!.{0,2}呢)|[去来到][\p{Script=Han}\p{Lu}]|里$|[上下]$|\b(?:de|from|in|à) \p{Lu}/u,
  ],
  lasting: [/多久|多长时间/, /[\d一二两三四五六七八九十几半]+个?(?:多)?(?:年|天|月|星期|小时|分钟|周)/],
  reason: [/为什么/, /因为|为了|所以/],
  name: [/叫什么|什么名字/, /叫(?!我|他|她|醒)|名字是/],
  age: [/几岁|多大/, /岁|s \d+$/],
  winner: [/谁赢/, /赢|输/],
  likes: [/喜欢做什么|还喜欢什么/, /喜欢(?!.{0,2}[吗不])/],
  number: [/几(?!岁)|多少/, /[\d一二两三四五六七八九十百千万]+/],
} satisfies Record<string, [RegExp, RegExp]>;
export type Slot = keyof typeof slots;
export const slotsAskedIn = (question: string): Slot[] =>
  (Object.keys(slots) as Slot[]).filter((slot) => slots[slot][0].test(question));

const women =
  /^(?:她|.*(?:妈|母亲?|奶奶|外婆|姥姥|姐|妹|女儿|孙女|太太|妻子|老婆|阿姨|婆婆|女士|女友|女朋友|女孩儿?|女人|姑姑?|媳妇|公主))$/;
const men =
  /^(?:他|.*(?:爸|父亲?|爷爷?|外公|姥爷|哥|弟|儿子|孙子|先生|丈夫|老公|叔叔?|公公|男友|男朋友|男孩儿?|男人|舅舅?|女婿))$/;
const animals =
  /^(?:它|(?!.*[烤炸炒蒸烧煮])(?:.*(?:狗|猫|鸟|兔子|马|鱼|鸡|牛|羊|猪|乌龟|鹦鹉|老鼠|鸽子|蛇|动物|熊猫|鸭子?|蜜蜂)))$/;

const pronounFor = (name: string) =>
  women.test(name) ? '她' : men.test(name) ? '他' : animals.test(name) ? '它' : undefined;

/** These may stand before the one whom a clause is about: 下个星期六我…, 其实他…. */
const passes =
  /^(?:也|都|还|就|又|真|可能|其实|现在|刚才|以前|后来|常常|有时候?|有一?[天次]|[上下这那每]个?|[个次年月天周号点岁]|\d+|[一二两三四五六七八九十几半]+)$/;
const isPerson = ({ text, kind }: Marked) =>
  /^(?:[他她它]们?|爱人|对象|室友|亲戚|宝宝)$/.test(text) ||
  (/h/.test(kind) && !/l/.test(kind)) ||
  !!pronounFor(text);
const many = /们$|父母|爸妈|夫妻|双胞胎|大家/;
const somebody = (name: string): About =>
  many.test(name) ? { who: 'others' } : { who: 'other', pronoun: pronounFor(name) };
export const whoIs = (name: string): About | undefined =>
  name && markedWords(name).every(isPerson) ? somebody(name) : undefined;

/** 我儿子的太太 is about her, the last of those who are named in a row, and 爸爸妈妈 about both. */
function headOf(words: Marked[]): About {
  const end = words.findIndex((word) => !isPerson(word) && !/^[的们]$/.test(word.text));
  const row = words.slice(0, end < 0 ? words.length : end);
  const last = row.findLast(isPerson)!;
  const isMany =
    row.at(-1)!.text === '们' || (row.length > 1 && row.at(-2) !== last && isPerson(row.at(-2)!));
  return isMany ? { who: 'others' } : somebody(last.text);
}

/** Whom the words begin with; nobody if they begin with what is done. */
function aboutWhom(words: Marked[]): About | undefined {
  // 一个人住 tells who lives alone no more than 自己住 does.
  if (/^(?:一个人|自己)/.test(words.map(({ text }) => text).join(''))) return undefined;
  const start = words.findIndex(({ text, kind }) => !passes.test(text) && !/[t.]/.test(kind));
  const [first, second, third] = words.slice(start);
  if (!first || start < 0) return undefined;
  const own = /^(?:我|我们|咱们)$/.test(first.text);
  if (own || /^你们?$|^您$/.test(first.text)) {
    const at = second?.text === '的' ? 2 : 1;
    const named = words[start + at];
    if (named && isPerson(named)) return headOf(words.slice(start + at));
    if (second?.text === '的' && third) return { who: 'thing' };
    return { who: own ? 'me' : 'you' };
  }
  if (isPerson(first)) return headOf(words.slice(start));
  // 里昂很漂亮, but 画画儿 and 很累 are about whoever was spoken of.
  const isNamed = /[nl]/.test(first.kind) && !/[va]/.test(first.kind);
  return isNamed && second && (second.text === '的' || /[vad]/.test(second.kind))
    ? { who: 'thing' }
    : undefined;
}

const past =
  /昨|去年|前[天年]|刚|上个?(?:星期|周|月|次)|以前|小时候|(?<!太.{0,4}|快.{0,4}|要.{0,6}|岁|不.{0,4})了|(?<=\p{Script=Han})(?<![难不])过(?!敏|年|生日|节|得)/u;
const ahead =
  /明[天年]|后[天年]|下个?(?:星期|周|月|次)|打算|准备|以后|想(?![我你他她它家]|$)|要(?!是)|快.+了/u;
const negated = /(?<![差对])不(?!错|过|好意思|客气|久|少|一会)|没(?!关系|事|问题)|(?<!特)别(?!的|人)/;
const severalOf = /[两三四五六七八九十几]个?(?![点号月年岁天个])\p{Script=Han}|们|都|很多/u;
const leads =
  /^(?:yes|yeah|no|oui|non)[ ，]*(?=\p{Script=Han})|^(?:因为|所以|但是?|可是|不过|而且|然后|还有|如果|虽然|就是|对了?|嗯|哦|啊|哈+|是的?|没有|有|好的?|真的)(?=，|$)|^(?:因为|所以|但是?|可是|不过|而且|然后|还有|虽然)/u;

/** 我做汤的时候 only leads to what is told. */
export const leadsOn = /(?:的时候|以后|以前|时|的话)$/;

/** 我很高兴 says less than what one is glad of. */
export const feels =
  /^我?(?:也|真的?)?(?:很|太|有点儿|非常|特别)?(?:担心|高兴|开心|难过|害怕|怕|紧张|激动|生气|伤心)(?:了|极了)?$/;

/** These tell nothing. */
const idle =
  /^(?:哈+|呵+|嗯+|对了?|是的?|好[了的吧]?|没事|真的|谢谢.*|不客气|对不起|你好|老师|老师好|早上好|晚上好|晚安|再见|拜拜|明天见|.{0,2}再聊|.*我(?:刚才|已经)?说过?了)$/;

/** 很好看 after 我喜欢这部电影 is about the film, 很累 about whoever says it. */
export const isOfThing =
  /^(?:.{2,8}(?=[很太最真]))?(?:很|太|非常|真|特别|有点儿|比较|也很|不太|最)?(?:好[看吃喝听玩]|漂亮|贵|便宜|有意思|有名|难|容易|简单|大|小|长|短|远|近|新|旧|甜|辣|酸|咸|香|热闹|安静|可爱|有趣|精彩|感人|舒服)(?:了|极了)?$/;

/** `before` is whom one was speaking of, `isFirst` whether nothing else was. */
export function clausesOf(text: string, before: About, isFirst = true): Clause[] {
  let about = before;
  let sentence = 0;
  return (
    text
      .replace(/[“「《][^”」》]*[”」》]/g, '…')
      .match(/[。！!]|(?:[^，。！？；：,.!?;:\s]|(?<=[\p{Script=Latin}\d]) (?=[\p{Script=Latin}\d]))+/gu) ??
    []
  ).flatMap((part, i): Clause[] => {
    if (/^[。！!]$/.test(part)) sentence++;
    const own = part.replace(leads, '').replace(/哈哈+/, '');
    if (!/\p{L}|\d/u.test(own) || idle.test(own)) return [];
    const marked = markedWords(own || part);
    const named = aboutWhom(marked);
    about =
      named ?? (isOfThing.test(own) && about.who === 'me' && (i || !isFirst) ? { who: 'thing' } : about);
    return [
      {
        text: own || part,
        isChinese: true,
        sentence,
        words: marked.map((word) => word.text),
        about,
        namesNobody: !named,
        time: past.test(part) ? '了' : ahead.test(part) ? '要' : '',
        isNot: negated.test(part),
        isOfMany: severalOf.test(part),
        tells: new Set((Object.keys(slots) as Slot[]).filter((slot) => slots[slot][1].test(part))),
      },
    ];
  });
}
