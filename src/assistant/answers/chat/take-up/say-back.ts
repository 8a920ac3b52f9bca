/** Says again what a learner has told, from her side: 我姐姐在银行工作 is 你姐姐在银行工作！ */
import { soundsRight } from '../../mistakes';
import { markedWords } from '../../mistakes/kinds';
import { any, type Line, type Talk } from '../../talk';
import { type Clause, isOfThing, leadsOn } from './clause';
import { fromYourSide } from './whole';

const [shortest, most] = [2, 9];

const openings = ['哦，$！', '$！', '啊，$！'];
/** Neither a whole sentence nor worth saying again. */
const little =
  /^(?:也许|可能|有一?点|还可以|还行|也?一起|不?知道|没有?$)|(?:说|问|觉得|知道)$|做一个好|^[^天日课节试会]+是星期|^[我你他她]一(?![个直般起定点些共天])|^我(?:不知道|没有|有|是|会|去过|没去过|不会|想|不想)$/;
/** What somebody does or is begins so, where they aren't named. */
const begins =
  /^(?:也|都|还|就|每天|常常|天天|有时候|从来|已经|刚|正?在|会|能|想|要|喜欢|爱|觉得|去|来|看|听|吃|喝|买|做|玩|学|住|开|坐|走|跑|画|写|读|唱|养|种|教|打|睡|起床|工作|上班|下班|休息|跟|和|给|帮|有(?!人)|(?:很|太|有点儿|特别|非常)?(?:累|忙|饿|渴|困|高兴|开心|紧张|生气|想))(?!点儿|意思|名|感谢|[^，]*[我他她它、]|.{0,4}的.{1,3}$)/;

export function sayBack(
  { text, isChinese, isNot, words, about, namesNobody }: Clause,
  talk: Talk,
): Line | undefined {
  // “You have no children!” sounds unkind.
  if (
    !isChinese ||
    isNot ||
    about.who === 'you' ||
    text.includes('…') ||
    leadsOn.test(text) ||
    little.test(text)
  )
    return undefined;
  // 很好吃！ alone tells nobody that she has listened.
  if (isOfThing.test(text) && text.length < 5) return undefined;
  const kinds = markedWords(text).map(({ kind }) => kind);
  if (words.length < shortest || words.length > most || !kinds.some((kind) => /[va]/.test(kind)))
    return undefined;
  // 会说中文 needs somebody who can, 今天很忙 and 大的十二岁 don't.
  const isOpen = namesNobody && about.who !== 'thing' && begins.test(text) && !isOfThing.test(text);
  const other = about.who === 'other' ? about.pronoun : undefined;
  const who = !isOpen ? '' : about.who === 'me' ? '我' : other;
  if (who === undefined || !soundsRight(who + text)) return undefined;
  return [any(openings, talk).replace('$', fromYourSide(who + text)), '', ''];
}
