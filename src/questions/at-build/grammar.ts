/** Grammar that a learner of a level hasn't met, even where each word is known. */
import { cut, isChinese } from '@/syllabus/base/cut';

const kinds: Record<string, string> = { 名: 'n', 代: 'p', 动: 'v', 形: 'a', 数: 'm', 量: 'q' };
/** Listed without a class. */
const verbs = /^(打电话|做饭|下雨)$/;
const modal = '(?:会|能|想|要|可以|爱|喜欢)/';

/** `我/p 给/v 朋友/n 打电话/v `: the words of a sentence, each with what it can be. */
const tagged = (text: string, level: number) =>
  cut(text, level)
    .map(({ text, word }) => {
      if (!isChinese(text)) return '| ';
      const classes = [...(word?.classes ?? '').replace(/（.*?）/g, '')];
      const all = classes.map((sign) => kinds[sign] ?? '').join('');
      return `${text}/${verbs.test(text) ? 'v' : [...new Set(all)].join('')} `;
    })
    .join('');

const word = (kind: string) => `[^ |]+/[a-z]*[${kind}][a-z]* `;
const pattern = (...parts: string[]) => new RegExp(`(?<=^| )${parts.join('')}`);
const who = `(?:${word('np')})+(?:们/ )?`;
const number = `(?:${word('m')})+`;
const acts = '(?!是/|有/)[^ |]+/v ';

/** What comes with a level, how it is recognised, and how to do without it. */
const later: [level: number, name: string, found: RegExp, instead: string][] = [
  [2, '给 + person + verb', pattern('给/[a-z]* ', who, word('v')), 'leave the person out, or use 和'],
  [
    2,
    'somebody told to do something (叫, 请)',
    pattern('(?:叫/|[^ |]+/[a-z]* 请/)[a-z]* ', who, word('v')),
    'let them be asked directly',
  ],
  [
    2,
    'a clause before 的',
    pattern(
      `(?:${acts}的/`,
      `|${acts}${word('n')}的/ 时候/`,
      `|(?:去|来|到)/v ${word('n')}的/ (?:火车|飞机|车|人)/)`,
    ),
    'make it two sentences',
  ],
  [
    2,
    'a duration after the verb',
    pattern(
      `(?!(?:要|有|没有|是)/)${word('v')}(?:了/[a-z]* )?(?:${word('n')})?`,
      number,
      '(?:个/[a-z]* (?:小时|月|星期)|分钟|天|年)/',
    ),
    'ask for a time of day, or say 要 and the duration',
  ],
  [2, 'adjective + 一点儿', pattern(word('a'), '(?:一点儿|点儿)/'), 'say 有点儿 before the adjective'],
  [2, 'number + 多', pattern(number, `(?:${word('q')})?多/`), 'give the exact number'],
  [
    2,
    'a result after the verb',
    pattern(`(?!${modal})[^ |]+/v `, '(?:好|晚|早|到|会|多|少)/[a-z]* (?:了/|\\|)'),
    'say it with two sentences',
  ],
  [2, 'verb + 得', pattern(word('va'), '得/'), 'say it with an adjective'],
  [
    3,
    'what one can’t do (听不见)',
    pattern(`(?:[听看]不见|${word('v')}不/[a-z]* (?:见|到|完|懂|清楚))/`),
    'say 没 before the verb',
  ],
  [
    3,
    'question word + 都',
    pattern('(?:谁|什么|哪儿|哪里)/[a-z]* (?:都/|也/[a-z]* (?:不|没|没有)/)'),
    'say 大家都 or 没有人',
  ],
  [2, 'a doubled word', /(?<=^| )([^ |]+)\/[a-z]*[va][a-z]* (?:一\/[a-z]* )?\1\//, 'say 一下 after the verb'],
];

/** What of a sentence comes with a later level, and what to do instead. */
export function grammarBeyond(text: string, level: number): [name: string, instead: string][] {
  const words = tagged(text, level);
  return later.flatMap(([from, name, found, instead]) =>
    from > level && found.test(words) ? [[name, instead]] : [],
  );
}
