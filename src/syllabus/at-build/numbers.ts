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

const english =
  'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(
    ' ',
  );
const french =
  'zéro un deux trois quatre cinq six sept huit neuf dix onze douze treize quatorze quinze seize'.split(' ');
const tens = {
  twenty: 20,
  thirty: 30,
  forty: 40,
  fifty: 50,
  sixty: 60,
  seventy: 70,
  eighty: 80,
  ninety: 90,
  vingt: 20,
  vingts: 20,
  trente: 30,
  quarante: 40,
  cinquante: 50,
  soixante: 60,
};
const others = {
  first: 1,
  second: 2,
  third: 3,
  fifth: 5,
  eighth: 8,
  ninth: 9,
  twelfth: 12,
  cinquième: 5,
  neuvième: 9,
  dizaine: 10,
  douzaine: 12,
  quinzaine: 15,
  dozen: 12,
  fortnight: 14,
  half: 30,
  demie: 30,
  quarter: 15,
  quart: 15,
  noon: 12,
  midi: 12,
  midnight: 12,
  minuit: 12,
  decade: 10,
};
const scales: Record<string, number> = {
  hundred: 100,
  hundreds: 100,
  cent: 100,
  cents: 100,
  centaine: 100,
  centaines: 100,
  thousand: 1000,
  thousands: 1000,
  mille: 1000,
  milliers: 1000,
  million: 1e6,
  millions: 1e6,
};
const named = new Map<string, number>([
  ...Object.entries({ ...tens, ...others }),
  ...english.map((word, n) => [word, n] as const),
  ...french.map((word, n) => [word, n] as const),
]);
/** Also fourth, twentieth, quatrième. */
const numberOf = (word: string) =>
  [word, word.replace(/(th|ième)$/, ''), word.replace(/ième$/, 'e'), word.replace(/ieth$/, 'y')]
    .map((form) => named.get(form))
    .find((value) => value !== undefined);

/** Every number in a French or English sentence, in digits or words. */
export function numbersIn(text: string): Set<number> {
  const found = new Set<number>();
  const plain = text.toLowerCase().replace(/(\d)[ ,\u00a0](?=\d{3}(?!\d))/g, '$1');
  let total = 0;
  let open: number | undefined;
  let last = '';
  const close = () => {
    if (open !== undefined || total) found.add(total + (open ?? 0));
    total = 0;
    open = undefined;
  };
  for (const [word] of plain.matchAll(/\d+|\p{L}+|[^\s\p{L}\d-]/gu)) {
    const value = /^\d/.test(word) ? Number(word) : numberOf(word);
    if (value !== undefined) {
      found.add(value);
      if (last === 'quatre' && value === 20) open = (open ?? 4) + 76;
      else if (
        open !== undefined &&
        (value >= 20 || open % 10 || !open) &&
        !(open >= 100 && open % 100 === 0)
      ) {
        close();
        open = value;
      } else open = (open ?? 0) + value;
    } else if (scales[word]) {
      const scale = scales[word]!;
      if (scale === 100) open = (open || 1) * 100;
      else {
        total += (open || 1) * scale;
        open = undefined;
      }
    } else if (word !== 'et' && word !== 'and') close();
    last = word;
  }
  close();
  return found;
}

const days = [
  [],
  ['Monday', 'lundi'],
  ['Tuesday', 'mardi'],
  ['Wednesday', 'mercredi'],
  ['Thursday', 'jeudi'],
  ['Friday', 'vendredi'],
  ['Saturday', 'samedi'],
];
const months = [
  [],
  ['January', 'janvier'],
  ['February', 'février'],
  ['March', 'mars'],
  ['April', 'avril'],
  ['May', 'mai'],
  ['June', 'juin'],
  ['July', 'juillet'],
  ['August', 'août'],
  ['September', 'septembre'],
  ['October', 'octobre'],
  ['November', 'novembre'],
  ['December', 'décembre'],
];

/** The numbers of a Chinese sentence, from three on, that its translation does not name. */
export function missingNumbers(source: string, level: number, translation: string): string[] {
  if (!/[三四五六七八九十百千万]/.test(source)) return [];
  const pieces = cut(source.replace(/两(?=[百千万])/g, '二'), level).map(({ text }) => text);
  const there = numbersIn(translation);
  const missing: string[] = [];
  const isNumber = (text = '') => /^[零一二三四五六七八九十百千万]$/.test(text);
  for (let i = 0; i < pieces.length; i++) {
    if (!isNumber(pieces[i])) continue;
    const before = pieces[i - 1] ?? '';
    let text = '';
    while (isNumber(pieces[i])) text += pieces[i++];
    const after = pieces[i] ?? '';
    const value = numeral(text);
    const names = /^(星期|周)$/.test(before) ? days[value] : after === '月' ? months[value] : undefined;
    const fits =
      names?.some((name) => translation.includes(name)) ||
      // 七八个: seven or eight. 几十, 三千多: some.
      /^[一二三四五六七八九]{2}$/.test(text) ||
      value < 3 ||
      there.has(value) ||
      (after === '点' && there.has(value + 12)) ||
      (after === '分' && there.has(60 - value)) ||
      (/万$/.test(text) && [...there].some((one) => one >= 1000));
    if (!fits) missing.push(text);
  }
  return missing;
}
