import { diceFor, shuffled } from '@/lib/chance';
import type { Sentence } from '../base';
import { cut, isChinese, type Piece } from '../base/cut';
import { isCompound } from '../base/pinyin';
import { type Generator, meaningFor, stemFor } from './item';
import { explain } from './pool';

/**
 * Sentences that can be said in another order as well: two things alike (又细又长), two sentences, distances from either
 * end, comparisons of how something is done, what one thinks of a thing, and what it is called in a language.
 */
const open = new RegExp(
  [
    '[，、：；“”《》…]|[。？！].|又.*又|一边|和|跟|或者|还是|爸爸妈妈|爷爷奶奶|哥哥姐姐|弟弟妹妹|眼泪鼻涕|鼻涕眼泪',
    '离|距|一样|得.*(比|没有)|(比|没有).*得|觉得|认为|以为|怀疑|是不是|[语文]叫|的时候|从.*到.*(远|近|多)|(?<act>.)来\\k<act>去',
    // 每节课我们都点名, 一绿一红
    '[我你您他她]们?每[个节次].*都|一[^一]一[^一]',
    // 办手续花了我一个月, 我办手续花了一个月
    '花费?了[我你他她]',
    // 据说房子很老, 房子据说很老; 毕业后她想, 她毕业后想
    '据说|传说|无疑|起来|利用|凭|靠开|沿着|以.+的(成绩|速度)|.(年轻时|睡觉前|毕业后)|[这上下]个?(季度|学期)|有.*在',
    // 车站门口有公交车的时间表, 公交车的车站门口有时间表; 去街上吃小吃, 去吃街上小吃
    '车站门口有|去街上吃|旅行就是|农村的晚上|喝咖啡不放',
    // 你来法国之前会说法语吗, 来法国之前你会说法语吗; 我们还有半小时到, 还有半小时我们到; 他病了也工作, 病了他也工作
    '[我你您他她]们?.{2,5}之[前后]|还有.{1,3}(小时|分钟|天)|了也',
    // 酒店为客人提供免费早餐, 酒店为客人免费提供早餐
    '提供免费(?!的)',
    // 怎么 that asks why: 厨房里怎么有烟, 怎么厨房里有烟
    '怎么(又|还|不|没|这么|那么|有|打不|出了|红)',
    // 他又把手机丢了, 他把手机又丢了; 我不敢一个人看, 我一个人不敢看
    '[又再].*[把被]|[把被].*[又再]|不[能敢]一个人',
    // 他买车花了二十万, 买车他花了二十万; 你学汉语多久了, 汉语你学多久了
    '^[^了]{3,}[花用赚]了|多久了|(东西|说话|牌)(总是|从来)|做菜放|弹琴弹|路安全|适合去|西红柿鸡蛋',
    // 孩子们在公园里踢球, 公园里孩子们在踢球
    '在[^了过]{1,4}[里上边][^了过]+$',
    // 打开后请在三天内食用, 请在打开后三天内食用; 比赛因为大雨中止了, 因为大雨比赛中止了
    '.请[到在]|[^我你您他她们]因为|不小心|能帮[我你他她]把',
    // 裁判说这个球不算, 这个球裁判说不算; 被评为全校最受欢迎的, 被全校评为最受欢迎的; 中法, 法中
    '说这个|被.为全|中法|秋天的公园|够[我你他她]|开一百公里',
    // 为了健康他每天跑步, 他为了健康每天跑步
    '^(在|从|对|用|为了?|按|根据|随着|关于|由于|除了|经过|通过|因为)',
  ].join('|'),
);

const particle = /^(的|了|着|过|们|吗|呢|吧|啊|地|得|儿|一下|一点儿|自己)$/;
/** What belongs to the word after it: 不想, 很好, 请坐. So do longer adverbs, which may stand before the subject too: 难道你. */
const leaning =
  /^(不|没|没有|别|不要|很|太|真|非常|最|更|挺|比较|有点儿|有一点儿|一起|互相|请|自己|第|小|之|要|男子|女子)$/;
const counting = /^(这|那|哪|每|整|几|两|半|多少|有的|[零一二三四五六七八九十百千万]+)$/;
const place = /^(上|下|里|外|前|后|中|边|旁边|这儿|那儿|这里|那里|[前后上下里外左右][边面]|以前|以后)$/;

/** Times, places and remarks stand before or after the one they are about: 我明天, 明天我. */
const roaming = new RegExp(
  `^(${[
    '在|[今明昨前后]天|[今明去前后]年|[年月]底|[春夏秋冬]天|[上下中]午|晚上|早上|早晨|白天|周末|平时|过年|以前|以后|最近|[今昨明]晚|刚才|后来|那时|当时|当前|目前|如今|小时候|从小|现在',
    '从|向|自|对|给|为|用|因为|通过|借助|为了|按照?|根据|可能|当然|一般|为什么|什么时候|有时候?|一半',
    '本来|原来|突然|忽然|终于|慢慢地|第.次|暂时|平常|通常|偶尔|好像|似乎|其实|也许|大概|究竟|到底|整[天夜年]',
    '每.*(天|年|周.?|月|星期.?|次|早上|小时|点)|[这上下]个?(周|月|星期|次)[一二三四五六日天末]?|(星期|周).',
    '[几零一二三四五六七八九十半两]+个?(点|分|刻|岁|月|号|日|天|年|小时|分钟|星期|周)[半几零一二三四五六七八九十分号日]*(以?[后前])?',
  ].join('|')})$`,
);

const person = /^[我你您他她]们?$/;
const kin =
  /^(爸爸|妈妈|父母|爷爷|奶奶|外公|外婆|哥哥|弟弟|姐姐|妹妹|女儿|儿子|孩子|丈夫|妻子|老师|朋友|同学|同事)$/;
const isNoun = (piece?: Piece) =>
  /^名/.test(piece?.word?.classes ?? '') && !/动|形/.test(piece!.word!.classes);
const isAdverb = (piece: Piece) =>
  /^副/.test(piece.word?.classes ?? '') && !/[名动]/.test(piece.word!.classes);
const isName = (piece?: Piece) => /^\p{Lu}/u.test(piece?.word?.readings.at(-1) ?? '');

/** Whether a word can only stand right behind the one before it. */
function clings(piece: Piece, before: Piece, chunk: string): boolean {
  const { text, word } = piece;
  return (
    !isChinese(text) ||
    particle.test(text) ||
    isCompound(before, piece) ||
    leaning.test(before.text) ||
    (isAdverb(before) && before.text.length > 1 && before.text !== '正在') ||
    // 看完, 找到
    (/^动/.test(before.word?.classes ?? '') &&
      before.text.length === 1 &&
      /^[完到见好坏住成起掉]$/.test(text)) ||
    text === before.text ||
    // 她考了三次才拿到: 考了三次她才拿到
    /^[才就]$/.test(text) ||
    // 我最大的遗憾是: 最大的遗憾是我; 是世界上最冷的: 世界上是最冷的
    ((person.test(before.text) || chunk.endsWith('世界上')) && text === '最') ||
    // 企业来这里参展: 这里企业来参展
    (/^[来去到]$/.test(before.text) && /^[这那][儿里]$/.test(text)) ||
    // 这次考试
    (/[这那]次$/.test(chunk) && text.length > 1 && /名|动/.test(word?.classes ?? '')) ||
    (counting.test(before.text) &&
      (counting.test(text) || /量/.test(word?.classes ?? '') || /^([天年月人多]|小时|年级)$/.test(text))) ||
    (/[十百千万几]多$/.test(chunk) && /量|^名/.test(word?.classes ?? '')) ||
    (/^第/.test(chunk) && isNoun(piece)) ||
    (/[上下]个?$/.test(chunk) && /^(个|月|周|星期|次|一)$/.test(text)) ||
    (/[上下]一$/.test(chunk) && text === '站') ||
    (/^[这那]?个$/.test(before.text) && /^(小时|月|星期)$/.test(text)) ||
    `${before.text}${text}` === '什么时候' ||
    (/(星期|周)$/.test(before.text) && /^[一二三四五六日天末]$/.test(text)) ||
    // 两点 十分, 三年 后
    (/[点月年天]$/.test(before.text) && counting.test(text)) ||
    (isName(before) && isNoun(piece)) ||
    (/^[我你您他她它]们?$/.test(before.text) &&
      (isNoun(piece) || /^[这那]/.test(text)) &&
      !/^[上下]$/.test(text) &&
      !roaming.test(text)) ||
    (isNoun(before) && place.test(text)) ||
    // 地上, 梦里
    (/名/.test(before.word?.classes ?? '') && /^[上里]$/.test(text))
  );
}

/**
 * The pieces of a sentence that can be put back in one way only. The last one keeps its sign, so that nothing can be
 * moved behind it: 这本书我看过 is as good as 我看过这本书.
 */
export function piecesOf(
  { source, zh }: Pick<Sentence, 'source' | 'zh'>,
  level: number,
): string[] | undefined {
  if (open.test(zh)) return;
  const words = cut(source, level);
  // 多洗手可以预防感冒 is as good as 可以多洗手预防感冒, and 修理电脑要多少钱 as 电脑修理要多少钱.
  if (/可以|能|(?<!重)要|不用|多少/.test(zh) && /^(动|形|副)/.test(words[0]?.word?.classes ?? '')) return;
  const chunks: { text: string; last: string; isSubject: boolean; isAct: boolean }[] = [];
  for (const [i, piece] of words.entries()) {
    const before = words[i - 1];
    const last = chunks.at(-1);
    const classes = piece.word?.classes ?? '';
    // 期中考试, 这篇作文, but not 我建议
    const isNamed = !!last && (last.isSubject || /^[这那]/.test(last.text)) && !person.test(last.text);
    const isSubject =
      /^[名代]/.test(classes) ||
      (piece.text === '们' && !!last?.isSubject) ||
      (isNamed && /名/.test(classes));
    if (last && before && clings(piece, before, last.text))
      chunks[chunks.length - 1] = { ...last, text: last.text + piece.text, last: piece.text, isSubject };
    else chunks.push({ text: piece.text, last: piece.text, isSubject, isAct: /^[动形]/.test(classes) });
  }

  // 第三题你写了什么 can be 你第三题写了什么, and 我女儿足球踢得很好 can be 足球我女儿踢得很好.
  const isTopic = ({ text, isSubject }: (typeof chunks)[number], i: number) => {
    const before = chunks[i - 1];
    if (!before?.isSubject || roaming.test(before.text)) return false;
    const isDone = isSubject && text.length > 1 && chunks[i + 1]?.text.endsWith('得');
    return person.test(text) || text === '谁' || (isDone && !/^[这那哪]/.test(before.text));
  };
  // 这个专业毕业以后好找工作吗 can be 毕业以后这个专业好找工作吗.
  const isMoment = ({ text }: (typeof chunks)[number], i: number) =>
    /^以[前后]/.test(text) && chunks[i - 1]?.isAct && chunks[i - 1]!.text !== '比';
  if (chunks.some(isTopic) || chunks.some(isMoment)) return;

  const pieces: string[] = [];
  let held = '';
  /** What may follow a piece, but not begin another. */
  const join = (text: string) => pieces.push(`${pieces.pop() ?? ''}${text}`);
  // 那个白色的 can be 白色的那个, 很多家乡的 can be 家乡的很多, and the other way round.
  const picks = /^([这那]|很多|许多|.*[一两三几])/;
  for (const [i, { text }] of chunks.entries()) {
    const before = pieces.at(-1) ?? '';
    const last = chunks[i - 1];
    const floats =
      (text.endsWith('的') && picks.test(before)) ||
      (before.endsWith('的') && picks.test(text)) ||
      // 妈妈不让我 can be 我妈妈不让.
      (person.test(text) && kin.test(chunks[0]!.text)) ||
      // 中文系三年级的 can be 三年级的中文系, and 一位不留姓名的 can be 不留姓名的一位.
      (text.endsWith('的') && !last?.isAct && chunks[i - 2]?.text === '是') ||
      (/^不/.test(text) && /^[一二两三几]./.test(last?.text ?? '') && chunks[i + 1]?.text.endsWith('的'));
    // 贵不贵
    const isAgain = text.replace(/[。？！]$/, '') === `不${before}`;
    // In 我在上海, 三次才拿到 nothing can come between.
    const isOpen = /^[在就才]$/.test(last?.last ?? '');
    if (before && !held && (isOpen || floats || isAgain)) join(text);
    else if (text === '都' || (text === '在' && chunks[i + 1]?.isAct)) {
      // 两个孩子都在找 can be 孩子两个都在找, and 我的朋友多数都 can be 我的多数朋友都.
      if (picks.test(pieces.at(-2) ?? '') || /(多数|部分)$/.test(before)) join(pieces.pop()!);
      held += text;
    }
    // 在上海想找 is as good as 想在上海找, and 下周三可以 as 可以下周三.
    else if (
      roaming.test(text) &&
      !held &&
      before &&
      (last?.isSubject ||
        /^(在|对|给|为|用)$/.test(text) ||
        (text.length > 1 && /^(可以|能|想|要)$/.test(before)))
    )
      join(text);
    else if (roaming.test(text)) held += text;
    else {
      pieces.push(held + text);
      held = '';
    }
  }
  return pieces.length >= 4 && pieces.length <= 8 ? pieces : undefined;
}

export const orderInput: Generator = ({ examples, level }) =>
  examples.flatMap((example) => {
    const pieces = piecesOf(example, level);
    if (!pieces) return [];
    const id = `${example.id}o`;
    const mixed = shuffled(pieces, diceFor('places of pieces', id));
    // The right order must not stand there already.
    if (mixed.join() === pieces.join()) mixed.reverse();
    return (reader) => ({
      id,
      type: 'order_input',
      rm: 'order',
      stem: stemFor(
        {
          all: '根据英文意思，把下面的词排成一句通顺的中文：',
          fr: 'Remettez les mots dans l’ordre pour dire ceci :',
          en: 'Put the words in order to say this:',
        },
        reader,
      ),
      materials: [{ text: meaningFor(example, reader) }],
      options: mixed.map((content, i) => ({ key: String(i + 1), content })),
      correct: pieces,
      ...explain(example, reader),
    });
  });
