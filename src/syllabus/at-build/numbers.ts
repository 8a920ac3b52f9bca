/** Whether a translation names the numbers of a Chinese sentence. */
import { languages, numbersIn, numeral } from '@/lib/numbers';
import { cut } from '../base/cut';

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
  const there = new Set(numbersIn(translation, languages[to]).map(({ value }) => value));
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
