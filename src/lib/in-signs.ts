const digits = '零一二三四五六七八九';
const units = ['', '十', '百', '千'];

/** A number in digits as it is said in Chinese; years, phone numbers and the like digit by digit. */
export function inSigns(number: string, isYear = false): string {
  const signs = [...number].map((digit) => digits[Number(digit)]!);
  if (isYear || number.length > units.length || number.startsWith('0')) return signs.join('');
  return signs
    .map((sign, i) => (sign === '零' ? sign : sign + units[number.length - 1 - i]))
    .join('')
    .replace(/零+/g, '零')
    .replace(/零$/, '')
    .replace(/^一十/, '十');
}
