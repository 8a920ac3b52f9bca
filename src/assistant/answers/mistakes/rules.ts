/** What learners often get wrong. Each rule writes the sentence as it should be, and leaves right sentences alone. */
import type { Meaning } from '../talk';
import { days, partsOfDay, people, persons } from './words';

export type Mistake = {
  found: RegExp;
  /** What takes the place of what was found. */
  right: string | ((...found: string[]) => string);
  why: Meaning;
};

const who = persons;
const end = '(?=[，。！？]|$)';
const quality =
  '高兴|忙|累|好|漂亮|冷|热|贵|便宜|大|小|饿|渴|高|矮|胖|瘦|远|近|难|容易|好吃|好喝|好看|舒服|开心|快乐|聪明|可爱|年轻|有意思';
const number = '[一二三四五六七八九十两\\d]+';
const vehicles = '飞机|火车|高铁|地铁|公交车|出租车|汽车|船';
const sports: Record<string, string> = { 足球: '踢', 钢琴: '弹', 吉他: '弹' };

export const mistakes: Mistake[] = [
  {
    found: new RegExp(
      `(?<=[^，。！？的不还总可但只真就要老算倒而]|我的|你的)(?<!${quality})是(?:很|非常)?(${quality})${end}`,
    ),
    right: '很$1',
    why: {
      fr: 'Devant un adjectif, on dit 很, pas 是.',
      en: 'Before an adjective you say 很, not 是.',
    },
  },
  {
    found:
      /(?<![十第百千万一二三四五六七八九零\d期周月点])二(个|只|本|张|杯|件|块|次|天|年(?!级)|点(?![一二三四五六七八九零\d])|斤|瓶|口|条|辆|位)/,
    right: '两$1',
    why: {
      fr: 'Devant un spécificatif, deux se dit 两.',
      en: 'Before a measure word, two is 两.',
    },
  },
  {
    found: /不有(?![趣名效])/,
    right: '没有',
    why: { fr: 'La négation de 有 est toujours 没有.', en: 'The negative of 有 is always 没有.' },
  },
  {
    found:
      /^((?!.*(?:知道|告诉|记得|明白|懂|清楚|忘|说|问|能|可以|会|有什么)).*(?:叫什么(?:名字)?|是谁|[在去]哪[儿里]|哪[国里]人|多少钱|几[点岁]|怎么样|是什么|做什么))吗/,
    right: '$1',
    why: {
      fr: 'Avec 什么, 谁, 哪儿, 几 ou 多少, la question n’a pas besoin de 吗.',
      en: 'With 什么, 谁, 哪儿, 几 or 多少, a question needs no 吗.',
    },
  },
  {
    found:
      /^((?!.*知道).*(?:是不是|有没有|好不好|去不去|要不要|喜不喜欢|能不能|会不会|想不想|忙不忙|累不累)[^，。]*)吗/,
    right: '$1',
    why: {
      fr: 'La forme « verbe + 不 + verbe » est déjà une question : pas de 吗.',
      en: '“Verb + 不 + verb” is a question already: no 吗.',
    },
  },
  {
    found: new RegExp(`(?<![现定放改课会试赛])在(${days}|${number}点)(?![的之以前后])`),
    right: '$1',
    why: {
      fr: 'Devant un jour ou une heure, on ne met pas 在.',
      en: 'There’s no 在 before a day or a time.',
    },
  },
  {
    found: new RegExp(`(${number}点半?)(?:在)?(${partsOfDay})(?=${who}|[去吃睡起回来，。！？]|$)`),
    right: '$2$1',
    why: {
      fr: 'On va du grand au petit : d’abord le matin ou le soir, puis l’heure.',
      en: 'Time goes from large to small: first morning or evening, then the hour.',
    },
  },
  {
    found: new RegExp(`^([也都])(${who})(?=[^，。！？])`),
    right: '$2$1',
    why: {
      fr: '也 et 都 viennent après le sujet.',
      en: '也 and 都 come after the subject.',
    },
  },
  {
    found: new RegExp(`比([^，。！？很]{1,6}?)(?:很|非常|太|真)(${quality})${end}`),
    right: '比$1$2',
    why: {
      fr: 'Après 比, l’adjectif est seul, sans 很.',
      en: 'After 比 the adjective stands alone, without 很.',
    },
  },
  {
    found: new RegExp(`(${who})(?:很)?(${quality})比(${who})${end}`),
    right: '$1比$3$2',
    why: {
      fr: 'Avec 比, l’adjectif vient à la fin : A 比 B + adjectif.',
      en: 'With 比 the adjective comes last: A 比 B + adjective.',
    },
  },
  {
    found: new RegExp(`(${who})(?:有|是)(${number})岁(?![的半])`),
    right: '$1$2岁',
    why: { fr: 'L’âge se dit sans verbe : 我二十岁.', en: 'Age needs no verb: 我二十岁.' },
  },
  {
    found: new RegExp(`^([^，。！？]*?)见面(${people}|我)([。！？]|$)`),
    right: '$1跟$2见面$3',
    why: {
      fr: '见面 ne prend pas d’objet : 跟 + personne + 见面.',
      en: '见面 takes no object: 跟 + person + 见面.',
    },
  },
  {
    found: new RegExp(`结婚(${people}|我)${end}`),
    right: '跟$1结婚',
    why: {
      fr: '结婚 ne prend pas d’objet : 跟 + personne + 结婚.',
      en: '结婚 takes no object: 跟 + person + 结婚.',
    },
  },
  {
    found: new RegExp(`帮忙(${who})`),
    right: '帮$1',
    why: { fr: 'Aider quelqu’un, c’est 帮 + personne.', en: 'To help somebody is 帮 + person.' },
  },
  {
    found: /很非常|非常很|太很|很太/,
    right: '非常',
    why: { fr: 'Un seul adverbe de degré suffit.', en: 'One word for “very” is enough.' },
  },
  {
    found: new RegExp(`(${who}|今天|天气|这个|那个|中文|汉字)一点儿?(累|冷|热|忙|饿|贵|难|渴|远)${end}`),
    right: '$1有点儿$2',
    why: {
      fr: 'Un peu + adjectif se dit 有点儿. 一点儿 vient après.',
      en: '“A bit” before an adjective is 有点儿. 一点儿 comes after it.',
    },
  },
  {
    found: /(?:玩|打(?=足球))(足球|篮球|网球|羽毛球|乒乓球|排球|钢琴|吉他)/,
    right: (_, what) => `${sports[what!] ?? '打'}${what}`,
    why: {
      fr: 'Jouer a son verbe pour chaque chose : 踢足球, 打篮球, 弹钢琴.',
      en: '“Play” has a verb for each thing: 踢足球, 打篮球, 弹钢琴.',
    },
  },
  {
    found: new RegExp(`^(${who})是?从([^，。！？来去到开]{1,5})([。！]|$)`),
    right: '$1是从$2来的$3',
    why: {
      fr: 'Il faut un verbe : 从 + lieu + 来.',
      en: 'It needs a verb: 从 + place + 来.',
    },
  },
  {
    found: /我叫是|我是叫/,
    right: '我叫',
    why: { fr: '叫 est déjà le verbe.', en: '叫 is the verb already.' },
  },
  {
    found: new RegExp(`^(${who})?(昨天)(${who})?(${partsOfDay})?不(去|吃|买|看|来|喝)(?!了)`),
    right: '$1$2$3$4没$5',
    why: {
      fr: 'Ce qui n’a pas eu lieu se nie avec 没.',
      en: 'What didn’t happen takes 没.',
    },
  },
  {
    found: new RegExp(`^(${who})(不?)知道(${people})([。！]|$)`),
    right: '$1$2认识$3$4',
    why: {
      fr: 'Connaître quelqu’un, c’est 认识.',
      en: 'To know a person is 认识.',
    },
  },
  {
    found: new RegExp(`参观(${people}|我)`),
    right: '看$1',
    why: {
      fr: 'On visite un lieu avec 参观, une personne avec 看.',
      en: 'You 参观 a place, and 看 a person.',
    },
  },
  {
    found: new RegExp(`有多(人|书|朋友|钱|东西|学生|时间)${end}`),
    right: '有很多$1',
    why: { fr: 'Beaucoup de se dit 很多.', en: '“A lot of” is 很多.' },
  },
  {
    found: new RegExp(`[在用](${vehicles})去`),
    right: '坐$1去',
    why: { fr: 'On prend un transport avec 坐.', en: 'You take transport with 坐.' },
  },
  {
    found: new RegExp(`去([^，。！？]{1,4})[在用](${vehicles})${end}`),
    right: '坐$2去$1',
    why: {
      fr: 'Le moyen de transport vient avant : 坐 + transport + 去.',
      en: 'How you travel comes first: 坐 + transport + 去.',
    },
  },
  {
    found: new RegExp(`(${who})说(中文|汉语|英语|法语)(很好|不好|很快|不太好)${end}`),
    right: '$1$2说得$3',
    why: {
      fr: 'Comment on le fait vient après 得 : 说得很好.',
      en: 'How well you do it comes after 得: 说得很好.',
    },
  },
  {
    found: new RegExp(`([跑走写做睡唱起])(很|非常)(快|慢|好|早|晚)${end}`),
    right: '$1得$2$3',
    why: {
      fr: 'Entre le verbe et la manière, il faut 得.',
      en: 'Between the verb and how it’s done stands 得.',
    },
  },
  {
    found: new RegExp(`(${who})对([^，。！？]{1,6}?)(?:很|非常)?喜欢`),
    right: '$1很喜欢$2',
    why: { fr: '喜欢 prend un objet direct, sans 对.', en: '喜欢 takes its object directly, without 对.' },
  },
  {
    found: /([去到])(了?)在(?=\p{Script=Han})/u,
    right: '$1$2',
    why: { fr: 'Après 去, le lieu suit directement.', en: 'The place follows 去 directly.' },
  },
  {
    found: /(的)的|(?<![不得])(了)了/,
    right: '$1$2',
    why: { fr: 'Une fois suffit.', en: 'Once is enough.' },
  },
  {
    found: new RegExp(`(去|来|回|吃|看|买|喝|做)(${days})(?=[^，。！？的是]{1,6}${end})`),
    right: '$2$1',
    why: { fr: 'Le moment vient avant le verbe.', en: 'The time comes before the verb.' },
  },
  {
    found: new RegExp(`((?:${who}|${people})也?)是(喜欢|学习|想|吃|喝|去|住在|工作|有)(?!.*[的吗呢])`),
    right: '$1$2',
    why: { fr: 'Devant un verbe, 是 est de trop.', en: 'There’s no 是 before a verb.' },
  },
  {
    found: /([两三四五六七八九十几\d]+[个位])(朋友|学生|老师|孩子|同学|女儿|儿子|人)们/,
    right: '$1$2',
    why: { fr: 'Après un nombre, pas de 们.', en: 'There’s no 们 after a number.' },
  },
  {
    found: /很多(?=喜欢|爱|想)/,
    right: '很',
    why: { fr: 'Aimer beaucoup se dit 很喜欢.', en: 'To like very much is 很喜欢.' },
  },
  {
    found: new RegExp(`(${who})喜欢([^，。！？]{1,6}?)(?:很多|非常)${end}`),
    right: '$1很喜欢$2',
    why: { fr: 'Aimer beaucoup se dit 很喜欢.', en: 'To like very much is 很喜欢.' },
  },
  {
    found: new RegExp(`([说学])(中文|汉语|英语|法语)一点儿?${end}`),
    right: '$1一点儿$2',
    why: {
      fr: 'Un peu vient avant le nom : 一点儿中文.',
      en: '“A little” comes before the noun: 一点儿中文.',
    },
  },
  {
    found: new RegExp(`学习?(中文|汉语)(${number}(?:年|个月|个星期))${end}`),
    right: '学了$2$1',
    why: {
      fr: 'La durée vient après le verbe : 学了两年中文.',
      en: 'How long comes right after the verb: 学了两年中文.',
    },
  },
  {
    found: /([去回])([^，。！？的]{1,3})和(?=买|吃|看|喝|学|做)/,
    right: '$1$2',
    why: { fr: '和 relie des noms, pas des verbes.', en: '和 joins nouns, not verbs.' },
  },
  {
    found: new RegExp(`把([^，。！？给]{1,4}?)(做|吃|喝|写|看)${end}`),
    right: '把$1$2完了',
    why: {
      fr: 'Après 把, le verbe a besoin d’un résultat : 做完.',
      en: 'After 把 the verb needs a result: 做完.',
    },
  },
  {
    found: new RegExp(`(?<=孩子|女儿|儿子|哥哥|姐姐|弟弟|妹妹|妈妈|爸爸)是(?=${number}岁${end})`),
    right: '',
    why: { fr: 'L’âge se dit sans verbe : 我二十岁.', en: 'Age needs no verb: 我二十岁.' },
  },
  {
    found: new RegExp(`(${who})有(${number})年${end}`),
    right: '$1$2岁',
    why: { fr: 'L’âge se dit sans verbe : 我二十岁.', en: 'Age needs no verb: 我二十岁.' },
  },
  {
    found: /没有(?=会|想|喜欢|知道|是)/,
    right: '不',
    why: { fr: 'Devant 会, 想 ou 喜欢, on nie par 不.', en: 'Before 会, 想 or 喜欢, “not” is 不.' },
  },
  {
    found: new RegExp(`住在([^，。！？从]{1,6})从?(${number}(?:年|个月))了?${end}`),
    right: '在$1住了$2',
    why: {
      fr: 'Depuis combien de temps ? La durée suit le verbe : 住了五年.',
      en: 'For how long comes after the verb: 住了五年.',
    },
  },
  {
    found: new RegExp(`(认识(?:${people}))(${number}年)${end}`),
    right: '$1$2了',
    why: { fr: 'Ce qui dure encore prend 了 à la fin.', en: 'What still goes on takes 了 at the end.' },
  },
  {
    found: new RegExp(`((?:${who}|${people})也?)不是(${quality})${end}`),
    right: '$1不$2',
    why: { fr: 'Devant un adjectif, on dit 不, pas 不是.', en: 'Before an adjective you say 不, not 不是.' },
  },
  {
    found: new RegExp(`去([^，。！？了过]{1,5})了(买|吃|看|喝|学|玩|见)([^，。！？了过]{0,6})${end}`),
    right: '去$1$2$3了',
    why: {
      fr: 'Aller faire quelque chose : 了 vient après la seconde action.',
      en: 'When you go and do something, 了 comes after the second action.',
    },
  },
  {
    found: /没(?:有)?([去来吃看买喝做学听睡])了/,
    right: '没$1',
    why: { fr: 'Avec 没, pas de 了.', en: 'There’s no 了 with 没.' },
  },
  {
    found: /不(?=[去来吃看听学喝做见]过)/,
    right: '没',
    why: { fr: 'Avec 过, on nie par 没.', en: 'With 过, “not” is 没.' },
  },
];
