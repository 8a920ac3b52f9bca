/** A sentence as the rules for mistakes read it: each word with the kinds that the base knows it to be of. */
import { once } from '@/lib/once';
import { readGroups } from '@/syllabus/base';
import { cut, isChinese, type Piece } from '@/syllabus/base/cut';
import { isCountry, isTown, placeNames } from '../reading/countries';

/** One letter for each kind. */
const classes: Record<string, string> = { 动: 'v', 形: 'a', 名: 'n', 代: 'r', 数: 'm', 量: 'q', 副: 'd' };
const groups: Record<string, string> = {
  家人: 'h',
  职业: 'h',
  城市里的地方: 'l',
  家里的房间: 'l',
  大洲: 'l',
  日子: 't',
  一天里的时间: 't',
  季节: 't',
  喝的: 'b',
  吃的: 'f',
  水果: 'f',
  蔬菜: 'f',
  家具: 'u',
  交通工具: 'y',
  颜色: 'o',
};
const others: [RegExp, string][] = [
  [/^(?:我|你|您|他|她|我们|你们|他们|她们|咱们|大家)$/, 'p'],
  [
    /^(?:朋友|同学|同事|人|孩子|学生|大学生|先生|女士|老板|邻居|客人|医生|男朋友|女朋友|家人|师傅|阿姨|男人|女人|女孩儿?|男孩儿?|小朋友|爸妈|爸|妈|哥|姐)$/,
    'h',
  ],
  [/^(?:家|公司|门口|大学|中学|小学|教室|办公室|房间|北京大学|店|.+[店站场园院馆国校城厅堂室厂])$/, 'l'],
  [/^(?:现在|刚才|有时候|今年|明年|去年|每天|周末|今晚|昨晚|星期[天日])$/, 't'],
  [/^\d+$|^(?:几|两|半)$/, 'm'],
  [/^(?:做饭|打电话|下雨|开玩笑|打招呼)$/, 'v'],
];

const kindOf = once(() => {
  const known = new Map<string, string>();
  for (const { zh, words } of readGroups())
    for (const word of words) if (groups[zh]) known.set(word, groups[zh]);
  return (word: string) =>
    (known.get(word) ?? '') +
    (isCountry(word) || isTown(word) ? 'l' : '') +
    others.map(([pattern, kind]) => (pattern.test(word) ? kind : '')).join('');
});

/** A new clause begins with these, whether a comma parts them or not. */
const joins = /^(?:因为|所以|但是|可是|不过|如果|虽然|然后|而且)$/;

function kindsOf({ text, word }: Piece): string {
  if (!/[\p{L}\d]/u.test(text) || joins.test(text)) return '.';
  if (/^(.+)[不没]\1$|^有没有$/.test(text)) return 'c';
  // A name, of a person or a place.
  if (!word && !/^\d/.test(text)) return text.length > 1 ? 'nhl' : 'x';
  const own = (word?.classes ?? '').replace(/（.*?(?:）|$)/g, '');
  if (/^有(?:意思|名)$/.test(text)) return 'a';
  const easy = own.startsWith('形') && word!.level <= 3 ? 'e' : '';
  return [...own].map((sign) => classes[sign] ?? '').join('') + easy + kindOf()(text);
}

const places = once(() => new RegExp(`(${placeNames().join('|')})`));
/** 我住都柏林 has a town, and no 都, and in 睡觉得很好 nobody thinks. */
const cutAtWhole = (text: string): Piece[] =>
  text
    .split(/(?<=睡觉)(?=得)|(?<=唱歌)(?=唱)/)
    .flatMap((part) => part.split(places()).flatMap((one, i) => (i % 2 ? { text: one } : cut(one, 6))));

export type Marked = { text: string; kind: string };

const known = new Map<string, string>();

/** Words in their order, each with its kinds. */
export function markedWords(text: string): Marked[] {
  const pieces: Piece[] = [];
  for (const piece of cutAtWhole(text)) {
    const last = pieces.at(-1);
    // 忙不忙 and 有没有 leave a choice.
    const before = pieces.at(-2);
    if (before && /^[不没]$/.test(last!.text) && before.text === piece.text) {
      pieces.splice(-2, 2, { text: `${before.text}${last!.text}${piece.text}` });
      continue;
    }
    // 看看 is one word, and so is the name 毛毛.
    if (last?.text === piece.text && piece.text.length === 1 && /^[动名量]/.test(piece.word?.classes ?? '')) {
      last.text += piece.text;
      continue;
    }
    // 有没有 and 要不要, too.
    if (last && /^[不没]./.test(piece.text) && piece.text.slice(1) === last.text) {
      last.text += piece.text;
      continue;
    }
    const isNumber = (one?: Piece) => !!one && /^[\d一二两三四五六七八九十百千万零]+$/.test(one.text);
    const isUnknown = (one?: Piece) => !!one && !one.word && isChinese(one.text) && one.text !== '儿';
    // 二十五 is one number, and 伦敦 one name.
    if (
      last &&
      ((isNumber(last) && isNumber(piece)) || (isUnknown(last) && isUnknown(piece)) || piece.text === '儿')
    )
      last.text += piece.text;
    else pieces.push({ ...piece });
  }
  return pieces.map((piece) => {
    const { text } = piece;
    const kind = known.get(text) ?? kindsOf(piece);
    known.set(text, kind);
    return { text, kind };
  });
}

/** 我去过北京 is `我<rp>去<v>过<v>北京<nl>`. */
export const marked = (text: string): string => inMarks(markedWords(text));
export const inMarks = (words: Marked[]): string =>
  words.map(({ text, kind }) => `${text}<${kind}>`).join('');
export const unmarked = (sentence: string): string => sentence.replace(/<[^>]*>/g, '');
