/** Cuts Chinese texts into the words of the official list, to check their level and to write their pinyin. */
import { readFileSync } from 'node:fs';

/** Names and words that a paper of any level may use, beside the official list. */
const names: Record<string, string> = {
  北京: 'Běijīng',
  北京大学: 'Běijīng Dàxué',
  上海: 'Shànghǎi',
  法国: 'Fǎguó',
  英国: 'Yīngguó',
  美国: 'Měiguó',
  王: 'Wáng',
  李: 'Lǐ',
  张: 'Zhāng',
  王明: 'Wáng Míng',
  李月: 'Lǐ Yuè',
  小王: 'Xiǎo Wáng',
  小李: 'Xiǎo Lǐ',
  小张: 'Xiǎo Zhāng',
};

/** Words that the list gives only as a pattern, or whose everyday sound differs from the listed one. */
const patterns: [word: string, pinyin: string, level: number][] = [
  ['没', 'méi', 1],
  ['没有', 'méiyǒu', 1],
  ['有点儿', 'yǒudiǎnr', 1],
  ['有一点儿', 'yǒu yìdiǎnr', 1],
  ['里', 'li', 1],
  ['桌子上', 'zhuōzi shang', 1],
  ['椅子上', 'yǐzi shang', 1],
  ['电脑上', 'diànnǎo shang', 1],
  ['里边', 'lǐbian', 1],
  ['上边', 'shàngbian', 1],
  ['下边', 'xiàbian', 1],
  ['前边', 'qiánbian', 1],
  ['后边', 'hòubian', 1],
  ['杯', 'bēi', 1],
  ['个', 'ge', 1],
  ['谁', 'shéi', 1],
  ['床上', 'chuáng shang', 2],
  ['有时候', 'yǒushíhou', 2],
  ['有时', 'yǒushí', 2],
];

type Word = { pinyin: string; level: number };
const list = new Map<string, Word>();
for (const line of readFileSync('src/questions/data/words.tsv', 'utf8').trim().split('\n').slice(1)) {
  const [level, word, pinyin] = line.split('\t') as [string, string, string];
  const text = word.replace(/\d$/, '');
  if (!list.has(text)) list.set(text, { pinyin, level: Number.parseInt(level, 10) });
}
for (const [word, pinyin, level] of patterns) list.set(word, { pinyin, level });
for (const [word, pinyin] of Object.entries(names)) list.set(word, { pinyin, level: 0 });
const longest = Math.max(...[...list.keys()].map((word) => word.length));

type Piece = { text: string; word?: Word };

/** Words that also arise where simpler ones meet, as in 四十分 and 四个人. */
const byChance = new Set(['十分', '个人', '再说', '就是', '最好']);

/**
 * The cut with the fewest pieces in which as little as possible stays unknown. Words up to the level `later` can be told
 * to stay whole, and unknown: 课本 is more than 课 and 本.
 */
function cut(run: string, level: number, later = level): Piece[] {
  const best: { cost: number; pieces: Piece[] }[] = [{ cost: 0, pieces: [] }];
  for (let end = 1; end <= run.length; end++) {
    let found = {
      cost: best[end - 1]!.cost + 100,
      pieces: [...best[end - 1]!.pieces, { text: run[end - 1]! }] as Piece[],
    };
    for (let start = Math.max(0, end - longest); start < end; start++) {
      const text = run.slice(start, end);
      const word = list.get(text);
      if (!word || word.level > later) continue;
      const known = word.level <= level;
      const cost = best[start]!.cost + (known ? 1 : 1.1);
      if (cost < found.cost && (known || !byChance.has(text)))
        found = { cost, pieces: [...best[start]!.pieces, known ? { text, word } : { text }] };
    }
    best.push(found);
  }
  return best[run.length]!.pieces;
}

const chinese = /[\u4e00-\u9fff]+/g;

/** What of a text is not within the words of a level. */
export function beyondLevel(text: string, level: number): string[] {
  const unknown: string[] = [];
  for (const [run] of text.matchAll(chinese)) {
    let open = '';
    // Words of much later levels are rarely meant where their characters meet.
    for (const piece of [...cut(run, level, level + 3), { text: '', word: true }]) {
      if (!piece.word) open += piece.text;
      else if (open) {
        unknown.push(open);
        open = '';
      }
    }
  }
  return unknown;
}

const fourth = /^[^āēīōūǖáéíóúǘǎěǐǒǔǚ]*[àèìòùǜ]/;
const toned = /[āēīōūǖáéíóúǘǎěǐǒǔǚàèìòùǜ]/;
const number = /^[一二三四五六七八九十百千零两]+$/;

/** 一 and 不 change their tone before the next syllable; 一 keeps it in numbers and dates. */
function spoken(piece: Piece, before: Piece | undefined, after: Piece | undefined): string {
  const plain = piece.word?.pinyin.split('/')[0] ?? piece.text;
  const next = after?.word?.pinyin;
  if (!next) return plain;
  const falls = after.text === '个' || fourth.test(next);
  if (piece.text === '不') return before?.text === after.text ? 'bu' : falls ? 'bú' : plain;
  const counts = before && (number.test(before.text) || ['第', '星期'].includes(before.text));
  if (piece.text !== '一' || counts || /^[一二三四五六七八九十零月号日]$/.test(after.text)) return plain;
  return falls ? 'yí' : toned.test(next) ? 'yì' : plain;
}

/** 十二, 星期五 and 同学们 are each written as one word, and so is a verb said twice: 看看. */
function isOneWord({ text: before }: Piece, { text: after }: Piece): boolean {
  if (after === '们' || (before === after && !number.test(after))) return true;
  const digit = /^[一二三四五六七八九]$/;
  return (digit.test(before) && after === '十') || (/^(十|星期)$/.test(before) && digit.test(after));
}

function pinyinOfRun(pieces: Piece[]): string {
  return pieces.reduce((line, piece, i) => {
    const before = pieces[i - 1];
    const word = spoken(piece, before, pieces[i + 1]);
    if (!before) return word;
    if (!isOneWord(before, piece)) return `${line} ${word}`;
    // Said again, it loses its tone.
    if (before.text === piece.text) return line + word.normalize('NFD').replace(/[\u0300-\u0304\u030c]/g, '');
    return line + (/^[aāáǎàeēéěèoōóǒò]/.test(word) ? `'${word}` : word);
  }, '');
}

const signs: Record<string, string> = {
  '，': ',',
  '。': '.',
  '？': '?',
  '！': '!',
  '、': ',',
  '：': ':',
  '；': ';',
  '“': '"',
  '”': '"',
};

/** The pinyin of a text, written as one writes a sentence. */
export function pinyinOf(text: string, level: number): string {
  const parts = text.split(/([\u4e00-\u9fff]+)/).map((part) => {
    if (!/[\u4e00-\u9fff]/.test(part))
      return part.replace(/[，。？！、：；“”]/g, (sign) => `${signs[sign]} `);
    return ` ${pinyinOfRun(cut(part, level))} `;
  });
  const line = parts
    .join('')
    .replace(/ +/g, ' ')
    .replace(/ ([,.?!:;])/g, '$1')
    .trim();
  const sentence = /[。？！]/.test(text);
  return sentence
    ? line.replace(/(^|[.?!] )(\p{L})/gu, (_, start, letter) => start + letter.toUpperCase())
    : line;
}
