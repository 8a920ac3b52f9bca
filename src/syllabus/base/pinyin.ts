/** The pinyin of a sentence, from the official readings of its words. */

import { syllablesOf, withoutTones } from '../syllables';
import { cut, isChinese, type Piece } from './cut';
import { characterReading, surnames } from './lexicon';
import { acts, readings } from './readings';
import { unlisted } from './unlisted';

const longest = Math.max(...[...unlisted.keys()].map((text) => text.length));
const number = /^[一二三四五六七八九十百千万零两几半]+$/;
const digit = /^[一二三四五六七八九]$/;
const fourthTone = /^[^āēīōūǖáéíóúǘǎěǐǒǔǚ]*[àèìòùǜ]/;
const anyTone = /[āēīōūǖáéíóúǘǎěǐǒǔǚàèìòùǜ]/;
/** Places that lose their tone after a noun: 桌子上 zhuōzi shang. */
const place: Record<string, string> = { 上: 'shang', 里: 'li' };

const signs: Record<string, string> = {
  '，': ',',
  '。': '.',
  '？': '?',
  '！': '!',
  '、': ',',
  '：': ':',
  '；': ';',
  '《': '“',
  '》': '”',
};

/** The word that a sentence is written for. It decides how this word is read there. */
export type Taught = { text: string; pinyin: string };
type Said = { text: string; sound: string; joined: boolean };
/** One word for the ear and in pinyin, though the lists know only its parts: 火车站 huǒchēzhàn, 店员 diànyuán. */
const compound = new RegExp(
  [
    '(地铁|公交车|汽车)站|年轻人|(足|排|篮)球队|(?!没有).{2,}(店|馆|员|费|票|证|鞋|袋|性|感|树|者|业|台|团|师|厂|局|区|机|器|奖|族|力)',
    '[店球]员|[鞋车]子|水电|[今昨]晚|车票|鞋店|什么样|好喝|树叶|[海河水江湖窗床岸]边|[东西]?[东南西北]边|[左右]面|楼[上下]|[国城窗][内外]|外头|蓝色|[左右]手|月底|鸡汤|假话|鱼刺|旅行团|上班族|公交卡|[读写吃]法|[春夏秋冬]季|[水电]费|[中西]式|音乐会|科学家|心理学|(中文|历史|数学)系|动画片',
  ].join('|'),
);
export const isCompound = (before: Piece | undefined, { text }: Piece) =>
  !!before &&
  text.length === 1 &&
  /[名动形]|^$/.test(before.word?.classes ?? '') &&
  compound.exec(before.text + text)?.[0] === before.text + text;

/** How a word is read where it stands; nothing when only the writer can know. */
export function readingOf(pieces: Piece[], i: number, taught?: Taught): string {
  const { text, word, reading } = pieces[i]!;
  if (reading) return reading;
  const [before, after] = [pieces[i - 1], pieces[i + 1]];
  const isPlace =
    !!before &&
    /名|^$/.test(before.word?.classes ?? '') &&
    isChinese(before.text) &&
    (text === '里' || before.text === '头' || !acts(before));
  // 书掉在地上了, but 猫上了树 and 公司上个月
  const keepsTone =
    (after?.text === '了' && !!pieces[i + 2]?.word) ||
    after?.text === '个' ||
    /^名/.test(after?.word?.classes ?? '');
  if (place[text] && isPlace && (text === '里' || !keepsTone)) return place[text];
  const isTaught = taught?.text === text && (word?.readings.length ?? 0) > 1;
  if (isTaught && pieces.filter((piece) => piece.text === text).length === 1) return taught.pinyin;

  const surname = surnames.get(text);
  if (
    surname &&
    (before?.text === '姓' ||
      /^(老师|先生|女士|医生|经理|师傅|阿姨|叔叔|教授|太太|小姐|主任|大夫)$/.test(after?.text ?? ''))
  )
    return surname;

  const first = word?.readings[0] ?? characterReading(text);
  if (pieces.length === 1) return first;
  const rule = readings[text];
  if (!rule) return first;
  const [usual, ...others] = rule;
  // Questions have blanks: 他还在____。
  const textOf = (list: Piece[]) => list.map((piece) => piece.text.replace(/_/g, '…')).join('');
  const around = `${textOf(pieces.slice(0, i))}_${textOf(pieces.slice(i + 1))}`;
  const other = others.find(([, test]) =>
    test instanceof RegExp ? test.test(around) : test({ earlier: pieces[i - 2], before, after }),
  );
  return other?.[0] ?? usual;
}

/** Whether a word that stands there is the one with this reading: 还 is hái in one sentence and huán in another. */
export const isRead = (pieces: Piece[], i: number, pinyin: string) =>
  pieces[i]!.word?.readings.length === 1 || readingOf(pieces, i) === pinyin;

/** 周一, but not 两周一次. */
const isWeekday = (pieces: Piece[], i: number) =>
  /^(星期|周)$/.test(pieces[i - 1]?.text ?? '') &&
  /^[一二三四五六日]$/.test(pieces[i]!.text) &&
  !/^[次回趟个]$/.test(pieces[i + 1]?.text ?? '');

/** What an act doesn't come to: 看不见, 出不去, 区别不了, 学不会. */
const results =
  /不了$|^(学不会|赶不走)$|^[进出上下回过起]不[去来]$|^.{2,}不([到开出住]|出来)$|^.不[了见到懂完起下动好着清住开上出进回醒倒通饱紧熟远成满]/;

/** 一 and 不 follow the syllable after them; between two equal verbs they lose their tone. */
function bend(said: Said[], pieces: Piece[], i: number): string {
  const [before, { text, sound }, after] = [said[i - 1], said[i]!, said[i + 1]];
  if (!after || !isChinese(after.text)) return sound;
  if (before?.text === after.text && !number.test(after.text) && said[i - 2]?.text !== text)
    return withoutTones(sound);
  const falls = after.text === '个' || fourthTone.test(after.sound);
  if (text === '不') {
    const both = `${before?.text}不${after.text}`;
    const isResult =
      /动/.test(pieces[i - 1]?.word?.classes ?? '') &&
      !/^([是有会能要该也都得还]|想(?!不[起通]))不/.test(both) &&
      results.test(both);
    return isResult ? 'bu' : falls ? 'bú' : 'bù';
  }
  const isScore =
    (before?.text === '比' && number.test(said[i - 2]?.text ?? '')) || /^比.?$/.test(after.text);
  const counts =
    isScore || (before && (number.test(before.text) || before.text === '第' || isWeekday(pieces, i)));
  // The first of a month, and the next size up: 一号, 大一号.
  const isDate = /^[一二三四五六七八九零月号日]$/.test(after.text) && !/^[大小]$/.test(before?.text ?? '');
  if (counts || isDate) return sound;
  return falls ? 'yí' : anyTone.test(after.sound) ? 'yì' : sound;
}

/** A name that the lists leave out comes in pieces, and is read as a whole: 图卢兹 Túlúzī. */
function withUnlisted(pieces: Piece[]): Piece[] {
  const whole: Piece[] = [];
  for (const piece of pieces) {
    whole.push(piece);
    let text = '';
    for (let from = whole.length - 1; from >= 0 && text.length < longest; from--) {
      text = whole[from]!.text + text;
      const reading = unlisted.get(text);
      if (reading && !piece.reading) whole.splice(from, whole.length, { text, reading });
    }
  }
  return whole;
}

function say(source: string, level: number, taught?: Taught): Said[] {
  const pieces = withUnlisted(cut(source, level));
  const said = pieces.map((piece, i): Said => {
    const { text, reading } = piece;
    // 〇 is no character for the lists, and has a reading.
    if (!isChinese(text) && !reading)
      return { text, sound: signs[text] ?? text, joined: !/[“《/\p{L}\d_]/u.test(text) };
    const [before, after] = [pieces[i - 1], pieces[i + 1]];
    // A character without a reading is shown as it stands: a reader who knows it isn't left with a gap.
    const sound = readingOf(pieces, i, taught) || text;
    if (reading || !before || isCompound(before, piece))
      return { text, sound, joined: isCompound(before, piece) };
    if (text === '儿' && isChinese(before.text)) return { text, sound: 'r', joined: true };
    const counts =
      isWeekday(pieces, i) ||
      (before.text === '十' && digit.test(text)) ||
      (digit.test(before.text) && text === '十');
    if (text === '们' || counts) return { text, sound, joined: true };
    // Said twice, a verb loses its second tone and an adjective keeps it: 看看, 慢慢走.
    if (before.text === text && text.length === 1 && acts(piece) && !number.test(text))
      return {
        text,
        sound:
          /^形/.test(piece.word!.classes) || /^[地的儿]$/.test(after?.text ?? '')
            ? sound
            : withoutTones(sound),
        joined: true,
      };
    // 天天, 人人
    if (before.text === text && text.length === 1 && /^[名量]/.test(piece.word?.classes ?? ''))
      return { text, sound, joined: true };
    return { text, sound, joined: false };
  });
  for (const [i, one] of said.entries())
    if (/^[一不]$/.test(one.text) && !pieces[i]!.reading) one.sound = bend(said, pieces, i);
    // 从不看
    else if (/.不$/.test(one.text) && fourthTone.test(said[i + 1]?.sound ?? ''))
      one.sound = one.sound.replace(/bù$/, 'bú');
  return said;
}

/** Who says something, before its colon: 马克, 张老师, 男. */
const speaker = String.raw`(\p{Lu}[\p{L}’]* ?)*(nán|nǚ|māma|bàba|nǎinai|yéye|lǎoshī|xiānsheng|nǚshì|yīshēng|jīnglǐ)?`;
/**
 * The letters that begin a sentence, also one that somebody says: after a colon, after another's words, in two parts, or
 * after the speaker's name. What follows such words begins one too, unless it only tells who says them or the words stand
 * inside a sentence.
 */
const beginning = new RegExp(
  `(?<=${[
    '^“?(… )?',
    '[.?!]…? “?',
    ': “([^“”]*[.?!]” )?',
    '[.?!…]” ([^.?!“”]*, )?“',
    '(^|\\P{L} )“[^“”]*[.?!]” (?![^.?!“”]* (shuō|wèn|hǎn|xiǎng)[ ,.:])',
    `(^|[.?!]”? )${speaker}: `,
  ].join('|')})\\p{L}`,
  'gu',
);

/** Each sentence has many questions, and all of them tell how it is read. */
const known = new Map<string, string>();

/** The pinyin of a text, written as one writes a sentence. */
export function pinyinOf(source: string, level: number, taught?: Taught): string {
  const key = [level, source, taught?.text, taught?.pinyin].join();
  const pinyin = known.get(key) ?? writtenOut(source, level, taught);
  known.set(key, pinyin);
  return pinyin;
}

function writtenOut(source: string, level: number, taught?: Taught): string {
  const line = say(source, level, taught)
    .map(({ sound, joined }) => {
      if (!joined) return ` ${sound}`;
      return /^[aāáǎàeēéěèoōóǒò]/.test(sound) ? `’${sound}` : sound;
    })
    .join('')
    .replace(/(“| ) /g, '$1')
    .replaceAll('……', '…')
    .trim();
  return /[。？！]|[，：]$/.test(source) ? line.replace(beginning, (letter) => letter.toUpperCase()) : line;
}

/** What each character of a text sounds like, to stand above it: 玩儿 is "wán" and "r". */
export const pinyinOfEach = (source: string, level: number, taught?: Taught): string[] =>
  say(source, level, taught).flatMap(({ text, sound }) =>
    isChinese(text) ? (syllablesOf(text, sound) ?? [...text].map(characterReading)) : [],
  );
