/** What one asks who has listened and wants to hear more. */
import { once } from '@/lib/once';
import { type Group, readGroups } from '@/syllabus/base';
import { cut, isChinese } from '@/syllabus/base/cut';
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
  [/打算|决定|觉得|喜欢|爱|想/, ['为什么呢？', 'Pourquoi ?', 'Why?'], 2],
  [/(?:去|看|吃|玩|爬|参加|参观).*了/, ['跟谁一起？', 'Avec qui ?', 'Who with?'], 2],
  [/我.*(?:工作|上班|公司)/, ['累不累？', 'C’est fatigant ?', 'Is it tiring?'], 2],
  [/我.*(?:学(?![生校])|练)/, ['难不难？', 'C’est difficile ?', 'Is it difficult?'], 2],
];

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
export function askFurther(told: string, { seen, level }: Memory): Line | undefined {
  const isNew = (line?: Line): line is Line => !!line && !seen.includes(line[0]);
  const kind = askAboutKind(told);
  if (isNew(kind)) return kind;
  if (/因为|累|难|[跟和]/.test(told)) return undefined;
  return further.find(([pattern, line, from]) => from <= level && pattern.test(told) && isNew(line))?.[1];
}
