/** “Twenty-five” is 二十五. */
import { inSigns } from '@/lib/in-signs';
import { plain } from '@/lib/text';

/**
 * The place in the list is the number, so no pair may be moved or left out. Pairs are parted by
 * commas and names by a space.
 */
const small =
  'zero zero,one un,two deux,three trois,four quatre,five cinq,six six,seven sept,eight huit,nine neuf,ten dix,eleven onze,twelve douze,thirteen treize,fourteen quatorze,fifteen quinze,sixteen seize,seventeen dix-sept,eighteen dix-huit,nineteen dix-neuf'
    .split(',')
    .map((line) => line.split(' '));
/**
 * The place is the number of tens; the blank entries hold 0 and 1, and the test for an empty name
 * keeps them from matching everything.
 */
const tens =
  ' , ,twenty vingt,thirty trente,forty quarante,fifty cinquante,sixty soixante,seventy septante,eighty quatre-vingt,ninety nonante'
    .split(',')
    .map((line) => line.split(' '));

/** Up to 99, as words or digits; nothing for another word. */
export function numberIn(text: string): string | undefined {
  // « Vingt et un » becomes “vingt-un”: 2 tens and 1.
  const said = plain(text).replace(/[- ]et[- ]une?$/, '-un');
  if (/^\d+$/.test(said)) return Number(said) < 70 ? inSigns(`${Number(said)}`) : said;
  const own = small.findIndex((names) => names.includes(said));
  if (own >= 0) return inSigns(`${own}`);
  const ten = tens.findIndex((names) => names.some((name) => name && said.startsWith(name)));
  if (ten < 0) return undefined;
  const rest = said
    .slice(tens[ten]!.find((name) => name && said.startsWith(name))!.length)
    .replace(/^s?-?/, '');
  // The rest may be over nine: « soixante-douze » is 6 tens and 12, so 72.
  const one = rest ? small.findIndex((names) => names.includes(rest)) : 0;
  return one < 0 ? undefined : inSigns(`${ten * 10 + one}`);
}

/** 两 counts things, 二 doesn't. */
export const countIn = (text: string): string | undefined => numberIn(text)?.replace(/^二$/, '两');
