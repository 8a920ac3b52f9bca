/** Compares a learner's translation with the model answer. */
import { once } from '@/lib/once';
import { bare } from '@/lib/text';
import { readSame } from '@/syllabus/base';
import { cut, isChinese } from '@/syllabus/base/cut';
import { correct } from '../mistakes';

export type Verdict =
  /** The same words, but for what sounds alike or can be left out. */
  | { kind: 'same' }
  /** Everything that matters is there, said in another way. */
  | { kind: 'near' }
  /** Everything is there, in an unusual order. */
  | { kind: 'order' }
  | { kind: 'mended'; text: string }
  | { kind: 'other'; missing: string[] };

const passForEachOther = once(readSame);

const alike = (text: string) =>
  bare(text)
    .replace(/您/g, '你')
    .replace(/[她它]/g, '他')
    .replace(/咱们/g, '我们')
    .replace(/[跟与]/g, '和')
    .replace(/儿(?!子|童)/g, '')
    .replace(/([这那里外上下前后])面/g, '$1边')
    .replace(/中文/g, '汉语')
    .replace(/妈妈/g, '妈')
    .replace(/爸爸/g, '爸')
    .replace(/读书/g, '看书')
    .replace(/^[这那]是/, '他是')
    .replace(/星期天/g, '星期日')
    .replace(/哪里/g, '哪')
    .replace(/(这|那)里/g, '$1');

const particles =
  /^(?:的|了|着|过|地|得|吗|呢|吧|呀|啊|很|是|在|也|都|就|还|才|这|那|们|上|里|把|和|给|一|一下|请|哪|会|能|可以)$/;
const measures = /^(?:[个本只条件张杯辆把双家口块位名种])$/;
const times = /^(?:今天|明天|昨天|后天|现在|今年|明年|去年|早上|上午|中午|下午|晚上|星期.|每天|以后|以前)$/;
/** Words that say the same here, by one name. */
const names: [RegExp, string][] = [
  [/^没有?$|^不$|^别$|^不要$/, '不'],
  [/^为什么$/, '怎么'],
  [/^几$/, '多少'],
  [/^想要?$|^要$/, '要'],
  [/^看见$|^看到$|^读$/, '看'],
  [/^听见$|^听到$/, '听'],
  [/^非常$|^真$|^太$|^特别$/, ''],
  [/^爱$/, '喜欢'],
  [/^电话$/, '手机'],
  [/^两$/, '二'],
];

/** 冷不冷, 有没有 */
const choice = /(\p{Script=Han})[不没]\1/u;
/** 在做饭呢 tells something, 我的手机呢 asks. */
const asks = (text: string) =>
  /[？?]|吗|谁|什么|哪|多少|怎么/.test(text) || choice.test(text) || /^[^在]*呢[。！]?$/.test(text);

/** What a sentence is about, word by word, and whether it asks. */
const coreOf = (text: string, level: number): string[] => [
  ...cut(alike(text).replace(choice, '$1'), level).flatMap(({ text: word }) => {
    if (!isChinese(word)) return word.trim() ? word.toLowerCase() : [];
    if (particles.test(word) || measures.test(word)) return [];
    const [, name = word] = names.find(([pattern]) => pattern.test(word)) ?? [];
    return name || [];
  }),
  ...(asks(text) ? ['？'] : []),
];

/** Whether the words of one list stand in the other, in their order. */
function follows(words: string[], list: string[]): boolean {
  let at = 0;
  for (const word of list) if (word === words[at]) at++;
  return at === words.length;
}

export function judge(answer: string, model: string, level: number): Verdict {
  if (alike(answer) === alike(model)) return { kind: 'same' };
  const mended = correct(answer);
  if (mended && alike(mended.text) === alike(model)) return { kind: 'mended', text: model };
  const isSame = passForEachOther();
  const wanted = coreOf(model, level);
  const given = coreOf(answer, level).map((word) =>
    wanted.includes(word) ? word : (wanted.find((other) => isSame(word, other)) ?? word),
  );
  const missing = wanted.filter((word) => !given.includes(word));
  const added = given.filter((word) => !wanted.includes(word));
  // A 不 more or less turns the sense round.
  if (missing.length || added.some((word) => /[不？]/.test(word)) || added.length > 2)
    return { kind: 'other', missing: missing.filter((word) => !/[不？]/.test(word)) };
  const timeless = (words: string[]) => words.filter((word) => !times.test(word));
  if (!follows(timeless(wanted), timeless(given))) return { kind: 'order' };
  return mended ? { kind: 'mended', text: mended.text } : { kind: 'near' };
}
