/**
 * How the rules for mistakes are written: `verb 过 place 了 times > 1 2 3 5` finds 去过北京了三次 and leaves out its fourth part.
 * `a|b` is one of both, `a?` may be missing, `*` is anything, `^` and `$` are the ends of a clause. What stands after `!` must
 * not follow, or not stand before a rule that begins with it. `1a` and `1b` are the two syllables of a word.
 */
const anyOf = (letter: string, but = '') => `(?:${but && `(?!(?:${but})<)`}[^<>]+<[^>]*${letter}[^>]*>)`;
/** However the words were cut: 很多 is one or two. */
const exactly = (text: string) =>
  `(?:(?:${text.replace(/(?<=\p{Script=Han})(?=\p{Script=Han})/gu, '(?:<[^>]*>)?')})<[^>]*>)`;
const pause = '(?:[^<>]+<\\.>)';

const notThings = '小时|分钟|年|天|月|号|点|时候|以后|以前|后|前|时|才';
const kinds = new Map<string, string>([
  ['deed', anyOf('v')],
  [
    'verb',
    anyOf(
      'v',
      '是|在|有|没有|到|过|得|会|要|想|能|可能|应该|可以|喜欢|爱|让|给|等|像|叫|说|觉得|为|比|对|离',
    ),
  ],
  ['quality', anyOf('a', '多|少|对|一样|一定')],
  ['easy', anyOf('e', '多|少|对|一样|一定')],
  ['number', anyOf('m')],
  ['measure', anyOf('q', '年|天|次|岁|点|分|号|遍|回|趟|半|下|月|些')],
  ['object', `(?:(?![^<>]+<[^>]*[ht])${anyOf('n', notThings)})`],
  ['person', anyOf('p')],
  ['human', anyOf('h')],
  ['spot', anyOf('l')],
  ['date', anyOf('t')],
  ['drink', anyOf('b')],
  ['food', anyOf('f')],
  ['furniture', anyOf('u')],
  ['vehicle', anyOf('y')],
  ['colour', anyOf('o')],
  ['choice', anyOf('c')],
]);

/** Made of words and of the lines above, in one of several ways. */
const phrases = `
split = 游泳|跑步|唱歌|跳舞|睡觉|说话|走路|做饭|开车|起床|聊天|上课|上班|见面|洗澡
lasts = 学习|学|工作|看|等|住|睡|听|说|练习|休息|玩
language = 中文|汉语|英语|法语|英文|法文|日语
who = person 的 object human / person 的? human 的 human / person 的? human human? / human human? / person
which = 这|那|number? measure|些 / 这个|那个|这些|那些|一些|更多 / 很多 的?
clock = number 点 半 / number 点 number 分? / number 点
often = 常常|经常|总是 / 每 天|年 / 每 个? date|星期|月
day = date / 星期 number / 每 天|年 / 每 个? date|月 / 每 个? 星期 number? / 上|下|这|这个 个? 星期|月|周|周末 / number 月
time = day date? clock? / clock
lasting = number 个? 半? 年|天|月|星期|小时|分钟|周|礼拜|学期
times = number 次|遍|回|趟
this = which? object
own = 很? quality|object|person 的
place = which? own? object? spot spot? 里|上|旁边|附近|外面|里面|外边|里边? / 这儿|那儿|这里|那里
thing = which? own? quality? object object?
wish = 也|都? 不|没|没有|很? 会|想|要|能|可以|打算|应该|喜欢|需要? 不?
act = verb|到 了|过? who? thing|place? verb? verb? thing|who? times|lasting? 了?
scene = 在 place / 跟 who
mine = person 的 who / person human human? / person
group = who 和|跟 who / who
told = who 说|觉得|知道|希望 了? / 听说
tail = 在? time / 在 number 岁 / number 年|天|个月 前|以前 / 从 place / 在 place / 跟 who 一起? / 和 mine 一起? / 也|都|一起|常常|经常|总是|已经
`;

function sourceOf(pattern: string, open: string): string {
  const items = pattern.split(' ').map((item, i) => {
    if (item === '^') return `(?<=^|${pause})`;
    if (item === '$') return `(?=$|${pause})`;
    if (item === '*') return `${open}(?:(?!${pause})[^<>]+<[^>]*>)*?)`;
    const [, not, alternatives = '', optional] = item.match(/^(!?)(.+?)(\??)$/)!;
    const either = alternatives
      .split('|')
      .map((part) => kinds.get(part) ?? exactly(part))
      .join('|');
    if (not) return i ? `(?!${either})` : `(?<!${either})`;
    return `${open}${either})${optional}`;
  });
  return items.join('');
}

for (const line of phrases.trim().split('\n')) {
  const [name = '', ways = ''] = line.split(' = ');
  const sources = ways.split(' / ').map((way) => sourceOf(way, '(?:'));
  kinds.set(name, `(?:${sources.join('|')})`);
}

export const compile = (pattern: string): RegExp => new RegExp(`(?<![^>])${sourceOf(pattern, '(')}`, 'u');

/** The words that have to be in a sentence, one of each list: it's far quicker to look for them first. */
export const neededIn = (pattern: string): string[][] =>
  pattern
    .split(' ')
    .filter((item) => !/^[!^$*]|\?$/.test(item))
    .map((item) => item.split('|'))
    .filter((words) => !words.some((word) => kinds.has(word)));

/** `1 得 3` is the first thing that was found, 得, and the third. */
export const rewrite = (right: string, found: (string | undefined)[]): string =>
  right
    .split(' ')
    .map((item) => {
      const [, at, half] = item.match(/^(\d)([ab]?)$/) ?? [];
      const text = at ? (found[Number(at)] ?? '').replace(/<[^>]*>/g, '') : item;
      return half ? text.at(half === 'a' ? 0 : -1) : text;
    })
    .join('');
