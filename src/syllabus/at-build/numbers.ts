/** The numbers that a sentence names, to compare them between languages. */
import { cut } from './cut';

const digits = '零一二三四五六七八九';
const units: Record<string, number> = { 十: 10, 百: 100, 千: 1000 };

function numeral(text: string): number {
  if (!/[十百千万]/.test(text)) return Number([...text].map((sign) => digits.indexOf(sign)).join(''));
  const [, high, low] = text.match(/^(?:(.*)万)?(.*)$/)!;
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
    ...inOrder.split(' ').map((word, n) => [word, n] as const),
    ...others.split(' ').map((pair) => [pair.split(':')[0]!, Number(pair.split(':')[1])] as const),
  ]),
  scales,
  ordinal,
});
const languages = {
  en: language(
    /th$/,
    'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen',
    'twenty:20 thirty:30 forty:40 fifty:50 sixty:60 seventy:70 eighty:80 ninety:90 first:1 second:2 third:3 fifth:5 eighth:8 ninth:9 twelfth:12 twentieth:20 thirtieth:30 dozen:12 fortnight:14 half:30 quarter:15 noon:12 midday:12 midnight:12 decade:10',
    { hundred: 100, hundreds: 100, thousand: 1000, thousands: 1000, million: 1e6, millions: 1e6 },
  ),
  fr: language(
    /i?ème$/,
    'zéro un deux trois quatre cinq six sept huit neuf dix onze douze treize quatorze quinze seize',
    'vingt:20 vingts:20 trente:30 quarante:40 cinquante:50 soixante:60 premier:1 première:1 cinquième:5 neuvième:9 dizaine:10 douzaine:12 quinzaine:15 vingtaine:20 trentaine:30 demi:30 demie:30 quart:15 midi:12 minuit:12 décennie:10',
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

/** Every number in a French or English sentence, in digits or words. */
function numbersIn(text: string, { numbers, scales, ordinal }: Language): Set<number> {
  const found = new Set<number>();
  const numberOf = (word: string) =>
    /^\d/.test(word)
      ? Number(word)
      : (numbers.get(word) ??
        numbers.get(word.replace(ordinal, '')) ??
        numbers.get(word.replace(ordinal, 'e')));
  let total = 0;
  let open: number | undefined;
  let last = '';
  const close = () => {
    if (open !== undefined || total) found.add(total + (open ?? 0));
    total = 0;
    open = undefined;
  };
  const plain = text.toLowerCase().replace(/(\d)[ ,\u00a0](?=\d{3}(?!\d))/g, '$1');
  for (const [word] of plain.matchAll(/\d+|\p{L}+|[^\s\p{L}\d-]/gu)) {
    const value = numberOf(word);
    const scale = scales[word];
    if (value !== undefined) {
      if (last === 'quatre' && value === 20) open = (open ?? 4) + 76;
      // Twenty and five are one number; five and twenty are two.
      else if (open && value >= (open % 100 === 0 ? 100 : open % 20 === 0 || open % 10 === 0 ? 20 : 0)) {
        close();
        open = value;
      } else open = (open ?? 0) + value;
    } else if (scale === 100) open = (open || 1) * 100;
    else if (scale) {
      total += (open || 1) * scale;
      open = undefined;
    } else if (word !== 'et' && word !== 'and') close();
    last = word;
  }
  close();
  return found;
}

const days = {
  en: 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' '),
  fr: 'dimanche lundi mardi mercredi jeudi vendredi samedi'.split(' '),
};
const months = {
  en: '- January February March April May June July August September October November December'.split(' '),
  fr: '- janvier février mars avril mai juin juillet août septembre octobre novembre décembre'.split(' '),
};

/** The numbers of a Chinese sentence, from three on, that its translation does not name. */
export function missingNumbers(
  source: string,
  level: number,
  to: 'fr' | 'en',
  translation: string,
): string[] {
  if (!/[三四五六七八九十百千万]/.test(source)) return [];
  const pieces = cut(source.replace(/两(?=[百千万])/g, '二'), level).map(({ text }) => text);
  const there = numbersIn(translation, languages[to]);
  const missing: string[] = [];
  const isNumber = (text = '') => /^[零一二三四五六七八九十百千万]$/.test(text);
  for (let i = 0; i < pieces.length; i++) {
    if (!isNumber(pieces[i])) continue;
    const before = pieces[i - 1] ?? '';
    let text = '';
    while (isNumber(pieces[i])) text += pieces[i++];
    const after = pieces[i] ?? '';
    const value = numeral(text);
    const name = /^(星期|周)$/.test(before)
      ? days[to][value]
      : after === '月'
        ? months[to][value]
        : undefined;
    const fits =
      value < 3 ||
      there.has(value) ||
      (name && translation.toLowerCase().includes(name.toLowerCase())) ||
      // 七八个: seven or eight.
      /^[一二三四五六七八九]{2}$/.test(text) ||
      (after === '点' && there.has(value + 12)) ||
      (after === '分' && there.has(60 - value)) ||
      // 三分之二, 百分之六十: two thirds, 60%.
      (after === '分' && pieces[i + 1] === '之') ||
      // 三万: "tens of thousands" and the like.
      (/万$/.test(text) && [...there].some((one) => one >= 1000));
    if (!fits) missing.push(text);
  }
  return missing;
}
