/** What one asks who has listened and wants to hear more. */
import { once } from '@/lib/once';
import { type Group, readGroups } from '@/syllabus/base';
import { cut, isChinese } from '@/syllabus/base/cut';
import { isCountry, isTown } from '../reading/countries';
import type { Line, Memory } from '../talk';

/** Whether it tells something, in words that the base knows. */
export function tellsSomething(text: string): boolean {
  const words = cut(text, 6).filter(({ text: one }) => isChinese(one));
  const isKnown = words.filter(({ word }) => word).length > words.length * 0.7;
  // The base gives no class to phrases like 做饭.
  return words.length > 2 && isKnown && words.some(({ word }) => word && /[动形数]|^$/.test(word.classes));
}

/** Each with the level from which it is understood. */
const further: [pattern: RegExp, ask: Line, level: number][] = [
  [
    /历史|朝代/,
    ['你最喜欢哪个朝代？', 'Quelle dynastie préfères-tu ?', 'Which dynasty do you like best?'],
    4,
  ],
  [
    /觉得|认为|应该|影响|虽然/,
    ['能说一个例子吗？', 'Tu peux donner un exemple ?', 'Can you give an example?'],
    4,
  ],
  [
    /觉得|认为|应该|影响|可能/,
    ['你的朋友也这样想吗？', 'Tes amis pensent-ils comme toi ?', 'Do your friends think so too?'],
    4,
  ],
  [
    /^(?!.*(?:[今明后]天|[今明后]年|周|星期|月|号|晚上|下午)).*(?:打算|准备|想|要).*[去来回]/,
    ['什么时候去？', 'Quand pars-tu ?', 'When are you going?'],
    2,
  ],
  [/打算|决定|觉得|喜欢|(?<!可)爱(?!好)|想/, ['为什么呢？', 'Pourquoi ?', 'Why?'], 2],
  [/(?:去|看|吃|玩|爬|参加|参观).*了/, ['跟谁一起？', 'Avec qui ?', 'Who with?'], 2],
  [/我.*(?:工作|上班|公司)/, ['累不累？', 'C’est fatigant ?', 'Is it tiring?'], 2],
  [/我.*(?:学(?![生校])|练)/, ['难不难？', 'C’est difficile ?', 'Is it difficult?'], 2],
];

/** What one asks about whom or what somebody has named, `$1`; not where the message tells it already. */
const aboutNamed: [named: RegExp, unless: RegExp, ask: Line][] = [
  [/(做饭)/, /不|会|没/, ['你们做什么菜？', 'Que cuisinez-vous ?', 'What do you cook?']],
  [/(回家)/, /远|近|小时|分钟|[到了]/, ['你家远吗？', 'C’est loin, chez toi ?', 'Is your home far away?']],
  [
    /(?:^|[^的])((?:男|女)朋友|丈夫|妻子|太太|朋友|同事)/,
    /认识|你|中国朋友/,
    ['你们是怎么认识的？', 'Comment vous êtes-vous connus ?', 'How did you meet?'],
  ],
  [
    /(饭店|饭馆儿?|公司|学校|大学|医院|商店|超市|书店|银行|公园|图书馆)/,
    /[远近]|离|旁边|[想要]|打算|喜欢|没/,
    ['$1离你家远吗？', 'C’est loin de chez toi ?', 'Is it far from your home?'],
  ],
  [
    /(妈妈|爸爸|哥哥|姐姐|弟弟|妹妹|儿子|女儿)/,
    /中文|病|死|不|没/,
    ['你$1也学中文吗？', 'Et elle ou lui, apprend aussi le chinois ?', 'Are they learning Chinese, too?'],
  ],
  [
    /(面条儿?|米饭|饺子|包子|鸡蛋面|面包|鱼|菜|鸡|火锅)/,
    /好吃|不|喜欢|爱|店|馆|买/,
    ['$1好吃吗？', 'C’est bon ?', 'Does it taste good?'],
  ],
  [
    /(考试)/,
    /完|过|通过|时候|[今明]天|星期/,
    ['什么时候考试？', 'C’est quand, l’examen ?', 'When’s the exam?'],
  ],
  [
    /(爬山|游泳|跑步|跳舞|唱歌|画画)/,
    /常|每|不|没/,
    ['你常常$1吗？', 'Tu en fais souvent ?', 'Do you do it often?'],
  ],
  [
    /买.{0,6}(手机|电脑|衣服|鞋|车|自行车)/,
    /贵|便宜|块|了/,
    ['现在的$1贵不贵？', 'C’est cher, en ce moment ?', 'Is it expensive at the moment?'],
  ],
  [/看.{0,8}(电影|书)/, /中国|叫|喜欢|名字|《/, ['是什么$1？', 'Qu’est-ce que c’est ?', 'What is it?']],
  [
    /(难)(?!过)/,
    /不|最/,
    ['什么最难？', 'Qu’est-ce qui est le plus difficile ?', 'What’s the hardest part?'],
  ],
  [
    /(工作|上班|打工)/,
    /喜欢|休息|不|没|打算|[想要]/,
    ['你喜欢你的工作吗？', 'Aimes-tu ton travail ?', 'Do you like your job?'],
  ],
];

/** Where somebody wants to go, there is something to see. */
function askAboutPlace(told: string): Line | undefined {
  const place =
    /(?:想|要|打算).*[去来到]/.test(told) &&
    cut(told, 6).find(({ text }) => isTown(text) || isCountry(text))?.text;
  return place && !/看/.test(told)
    ? [`你想在${place}看什么？`, 'Que veux-tu y voir ?', 'What would you like to see there?']
    : undefined;
}

function askAboutNamed(told: string, isNew: (line?: Line) => line is Line): Line | undefined {
  const place = askAboutPlace(told);
  if (isNew(place)) return place;
  for (const [named, unless, line] of aboutNamed) {
    const word = told.match(named)?.[1];
    const ask = word && (line.map((part) => part.replace('$1', word)) as unknown as Line);
    if (ask && !unless.test(told) && isNew(ask)) return ask;
  }
  return undefined;
}

/** Kinds of things that one likes or doesn’t. */
const liked = /^(?:水果|蔬菜|动物|运动|乐器)$/;
const groups = once(() => readGroups().filter(({ zh }) => liked.test(zh)));

/** Whoever runs may like other sports. */
function askAboutKind(told: string): Line | undefined {
  // Who eats fish doesn't talk of animals.
  if (/[吃喝不没]/.test(told)) return undefined;
  const words = new Set(cut(told, 6).map(({ text }) => text));
  const isOf = ({ words: own }: Group) => own.some((word) => words.has(word));
  const group = groups().find(isOf);
  if (!group) return undefined;
  const { zh, fr, en } = group;
  return [`你还喜欢别的${zh}吗？`, `Aimes-tu aussi d’autres ${fr} ?`, `Do you like any other ${en}?`];
}

/** Nothing that was asked already, or told by itself. */
export function askFurther(told: string, { seen, level }: Memory, isAnswered = false): Line | undefined {
  // Whoever was asked whether noodles taste good isn’t asked about fish.
  const isNew = (line?: Line): line is Line =>
    !!line && !seen.some((one) => one.slice(-4) === line[0].slice(-4));
  const named = askAboutNamed(told, isNew);
  if (named || isAnswered) return named;
  const kind = askAboutKind(told);
  if (isNew(kind)) return kind;
  if (/因为|累|难|[跟和]/.test(told)) return undefined;
  return further.find(([pattern, line, from]) => from <= level && pattern.test(told) && isNew(line))?.[1];
}
