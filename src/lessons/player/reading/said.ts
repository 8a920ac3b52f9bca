/** Compares what was heard with what was to be said, character by character. */
import { inSigns } from '@/lib/in-signs';
import type { GuideMark } from '../../progress';

/** The Chinese characters of a text. Nothing else is marked or counted. */
export const guideHanzi = (text: string): string[] =>
  text.match(/[\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff]/g) ?? [];

/** Characters that sound alike, or that a recogniser can't tell apart, count as one. */
const alike: Record<string, string> = { 她: '他', 它: '他', 两: '二', 〇: '零' };
const sound = (sign: string) => alike[sign] ?? sign;

/** The characters that were said; recognisers write numbers and times in digits. */
const spoken = (text: string): string[] =>
  guideHanzi(
    text
      .replace(/(\d):(?=\d)/g, '$1点')
      .replace(/(\d+)(年?)/g, (_, number, year) => inSigns(number, year && number.length === 4) + year),
  ).map(sound);

/** How many changes lead from each beginning of one list to each beginning of the other. */
function distances(from: string[], to: string[]): number[][] {
  const table = [to.map((_, j) => j).concat(to.length)];
  for (let i = 1; i <= from.length; i++) {
    const [above, row] = [table[i - 1]!, [i]];
    for (let j = 1; j <= to.length; j++)
      row[j] = Math.min(above[j]! + 1, row[j - 1]! + 1, above[j - 1]! + (from[i - 1] === to[j - 1] ? 0 : 1));
    table.push(row);
  }
  return table;
}

export const guideLevenshtein = (from: string[], to: string[]): number =>
  distances(from, to)[from.length]![to.length]!;

/** A mark for each character that was to be said: said, another one in its place, or not said. */
export function guideMarks(expected: string, said: string): GuideMark[] {
  const signs = guideHanzi(expected);
  const [from, to] = [signs.map(sound), spoken(said)];
  const table = distances(from, to);
  const marks: GuideMark[] = [];
  for (let i = from.length, j = to.length; i || j; ) {
    const here = table[i]![j]!;
    const diagonal = i && j ? table[i - 1]![j - 1]! : Number.NaN;
    const same = i > 0 && from[i - 1] === to[j - 1];
    const st: GuideMark['st'] | undefined =
      same && here === diagonal
        ? 'ok'
        : here === diagonal + 1
          ? 'sub'
          : i && here === table[i - 1]![j]! + 1
            ? 'miss'
            : undefined;
    if (st !== 'miss') j--;
    if (st) marks.unshift({ ch: signs[--i]!, st });
  }
  return marks;
}

/** 0 to 100; nothing when there is nothing to compare. */
export function guideScore(expected: string, said: string): number | undefined {
  const [from, to] = [spoken(expected), spoken(said)];
  if (!from.length) return undefined;
  return Math.round(100 * (1 - guideLevenshtein(from, to) / Math.max(from.length, to.length)));
}
