/** Compares a learner's translation with the model answer. */
import { cut, isChinese } from '@/syllabus/at-build/cut';
import { correct } from '../mistakes';
import { bare } from '../talk';

export type Verdict =
  /** The same words, but for what sounds alike or can be left out. */
  | { kind: 'same' }
  /** Everything that matters is there, said in another way. */
  | { kind: 'near' }
  /** Everything is there, in an order that Chinese doesn't use. */
  | { kind: 'order' }
  | { kind: 'mended'; text: string }
  | { kind: 'other'; missing: string[] };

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
    .replace(/星期天/g, '星期日')
    .replace(/哪里/g, '哪')
    .replace(/(这|那)里/g, '$1');

const particles =
  /^(?:的|了|着|过|地|得|个|呢|吧|啊|呀|很|是|在|也|都|就|还|才|这|那|们|上|里|把|和|给|一|一下|请)$/;
const times = /^(?:今天|明天|昨天|后天|现在|今年|明年|去年|早上|上午|中午|下午|晚上|星期.|每天|以后|以前)$/;
const same: [RegExp, string][] = [
  [/^没有?$|^不$|^别$|^不要$/, '不'],
  [/^吗$|^什么$|^谁$|^哪$|^几$|^多少$|^怎么$/, '？'],
  [/^想要?$|^要$/, '要'],
  [/^看见$|^看到$/, '看'],
  [/^非常$|^真$|^太$/, ''],
  [/^喜欢$|^爱$/, '喜欢'],
];

/** What a sentence is about, word by word. */
const coreOf = (text: string, level: number): string[] =>
  cut(alike(text), level).flatMap(({ text: word }) => {
    if (!isChinese(word) || particles.test(word)) return /[a-z\d]/i.test(word) ? word.toLowerCase() : [];
    const [, name = word] = same.find(([pattern]) => pattern.test(word)) ?? [];
    return name || [];
  });

export function judge(answer: string, model: string, level: number): Verdict {
  if (alike(answer) === alike(model)) return { kind: 'same' };
  const mended = correct(answer);
  if (mended && alike(mended.text) === alike(model)) return { kind: 'mended', text: model };
  const wanted = coreOf(model, level);
  const given = coreOf(answer, level);
  const missing = wanted.filter((word) => !given.includes(word));
  const added = given.filter((word) => !wanted.includes(word));
  // A 不 more or less turns the sense round.
  if (missing.length || added.some((word) => /[不？]/.test(word)) || added.length > 2)
    return { kind: 'other', missing: missing.filter((word) => !/[不？]/.test(word)) };
  const ordered = (words: string[]) =>
    words.filter((word) => wanted.includes(word) && !times.test(word)).join();
  if (ordered(given) !== ordered(wanted)) return { kind: 'order' };
  return mended ? { kind: 'mended', text: mended.text } : { kind: 'near' };
}
