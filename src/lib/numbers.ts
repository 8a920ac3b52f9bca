/** The numbers that a sentence names, in digits or in words, to compare them between sentences. */
import { plain } from './text';

const digits = '零一二三四五六七八九';
const units: Record<string, number> = { 十: 10, 百: 100, 千: 1000 };

/** 二十四, 三百, 两万, 20万 */
export function numeral(text: string): number {
  const [, typed, scale = ''] = text.match(/^(\d+)([十百千万亿]*)$/) ?? [];
  if (typed)
    return [...scale].reduce((n, unit) => n * (units[unit] ?? (unit === '万' ? 1e4 : 1e8)), Number(typed));
  const written = text.replace(/两/g, '二').replace(/〇/g, '零');
  const [, most, rest] = written.match(/^(.*)亿(.*)$/) ?? [];
  if (most) return numeral(most) * 1e8 + (rest ? numeral(rest) : 0);
  if (!/[十百千万]/.test(written)) return Number([...written].map((sign) => digits.indexOf(sign)).join(''));
  const [, high, low] = written.match(/^(?:(.*)万)?(.*)$/)!;
  let total = high ? numeral(high) * 10_000 : 0;
  let digit = 0;
  for (const sign of low!) {
    if (units[sign]) total += (digit || 1) * units[sign]!;
    digit = units[sign] ? 0 : Math.max(0, digits.indexOf(sign));
  }
  return total + digit;
}

type Language = { numbers: Map<string, number>; scales: Record<string, number>; ordinal: RegExp };

/** Words in the order of their numbers from zero, then others with theirs. */
const language = (
  ordinal: RegExp,
  inOrder: string,
  others: string,
  scales: Record<string, number>,
): Language => ({
  numbers: new Map([
    ...plain(inOrder)
      .split(' ')
      .map((word, n) => [word, n] as const),
    ...plain(others)
      .split(' ')
      .map((pair) => [pair.split(':')[0]!, Number(pair.split(':')[1])] as const),
  ]),
  scales,
  ordinal,
});
export const languages = {
  en: language(
    /th$/,
    'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen',
    'twenty:20 thirty:30 forty:40 fifty:50 sixty:60 seventy:70 eighty:80 ninety:90 first:1 second:2 third:3 fifth:5 eighth:8 ninth:9 twelfth:12 twentieth:20 thirtieth:30 dozen:12 fortnight:14 half:30 quarter:15 noon:12 midday:12 midnight:12 decade:10 century:100 twice:2',
    { hundred: 100, hundreds: 100, thousand: 1000, thousands: 1000, million: 1e6, millions: 1e6 },
  ),
  fr: language(
    /i?eme$/,
    'zéro un deux trois quatre cinq six sept huit neuf dix onze douze treize quatorze quinze seize',
    'vingt:20 vingts:20 trente:30 quarante:40 cinquante:50 soixante:60 premier:1 première:1 cinquième:5 neuvième:9 dizaine:10 douzaine:12 quinzaine:15 vingtaine:20 trentaine:30 demi:30 demie:30 quart:15 midi:12 minuit:12 décennie:10 siècle:100',
    {
      cent: 100,
      cents: 100,
      centaine: 100,
      centaines: 100,
      mille: 1000,
      milliers: 1000,
      million: 1e6,
      millions: 1e6,
    },
  ),
};

export type Found = { text: string; value: number };

/** Every number in a French or English sentence, in digits or words. */
export function numbersIn(text: string, { numbers, scales, ordinal }: Language): Found[] {
  const found: Found[] = [];
  const numberOf = (word: string) =>
    /^\d/.test(word)
      ? Number(word.replace(/\D/g, ''))
      : (numbers.get(word) ??
        numbers.get(word.replace(ordinal, '')) ??
        numbers.get(word.replace(ordinal, 'e')));
  let total = 0;
  let open: number | undefined;
  let last = '';
  let [start, end] = [0, 0];
  const close = () => {
    if (open !== undefined || total) found.push({ text: text.slice(start, end), value: total + (open ?? 0) });
    total = 0;
    open = undefined;
  };
  // The blank in 3 000 is part of the number.
  const words = /\d{1,3}(?:[ ,\u00a0\u202f]\d{3})+(?!\d)|\d+|\p{L}+|[^\s\p{L}\d-]/gu;
  for (const { 0: word, index } of plain(text.normalize('NFC')).matchAll(words)) {
    // L’après-midi is no noon.
    const value = last === 'apres' && word === 'midi' ? undefined : numberOf(word);
    const scale = scales[word];
    if (open === undefined && !total) start = index;
    if (value !== undefined) {
      if (last === 'quatre' && value === 20) open = (open ?? 4) + 76;
      // Twenty and five are one number; five and twenty are two, and so are ten and fifteen.
      else if (
        open &&
        value >= (open % 100 === 0 ? 100 : /[68]0$/.test(`${open}`) ? 20 : open % 10 === 0 ? 10 : 0)
      ) {
        close();
        open = value;
        start = index;
      } else open = (open ?? 0) + value;
    } else if (scale === 100) open = (open || 1) * 100;
    else if (scale) {
      total += (open || 1) * scale;
      open = undefined;
    } else if (word !== 'et' && word !== 'and') close();
    if (value !== undefined || scale) end = index + word.length;
    last = word;
  }
  close();
  return found;
}

/** What looks like a number and is none: 十分 is “very”, 万一 “in case”. First come the numbers that hold such a word: 三点十分. */
const noNumbers =
  /([\d一二两三四五六七八九十]点十分|[\d一二两三四五六七八九十几]千万)|十分(?!钟)|千万(?![元块人个年])|万一|百分之|千克|千瓦|三明治|四川|四处|四周|五官|百货|百姓|一万个不|千方百计|十字路口/g;

/** Every number in a Chinese sentence. */
export function numbersInChinese(text: string): Found[] {
  const written = text.replace(noNumbers, (word, number?: string) => number ?? '＿'.repeat(word.length));
  return [
    ...written.matchAll(
      /\d+(?:,\d{3})*[十百千万亿]*|[俩仨]|[零〇一二两三四五六七八九十百千万亿]+|半(?=个?小时|个?钟头)|点半/g,
    ),
  ]
    .map(([found]) => found.replace('点', ''))
    .map((text) => ({
      text,
      value: text === '半' ? 30 : numeral(text.replace(/,/g, '').replace('俩', '两').replace('仨', '三')),
    }));
}

/** A Chinese text with its numbers in digits: 三名工程师 is 3名工程师. */
export function inDigits(text: string): string {
  let [done, rest] = ['', text];
  for (const { text: number, value } of numbersInChinese(text)) {
    const at = rest.indexOf(number);
    done += `${rest.slice(0, at)}${value}`;
    rest = rest.slice(at + number.length);
  }
  return done + rest;
}
