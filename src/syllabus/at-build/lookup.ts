/*
 * Turns words and grammar into one text, its fields parted by `|`. Each level's name stands alone
 * on a line before its entries, and the words of all the levels come before the first grammar
 * point.
 */
import { baseMeanings, readGrammar } from '../base';
import { type Level, table } from '../base/official';
import { said } from '../lookup/said';

/** The words of some levels, then their points of grammar, in lines for `../lookup/rules`. */
export function lookupLines(language: 'fr' | 'en', levels: readonly Level[]): string {
  const points = readGrammar(() => undefined);
  const below = <T extends { level: string }>(all: readonly T[], line: (entry: T) => string) =>
    levels.flatMap((level) => [level, ...all.filter((entry) => entry.level === level).map(line)]);
  return [
    ...below(baseMeanings(), ({ n, word, pinyin, [language]: meaning }) =>
      [n, word, pinyin, meaning, said.get(word)?.[language] ?? []].flat().join('|'),
    ),
    ...below(points, ({ level, row, name, [language]: text }) => {
      // The number written is the row's position within its level, counted from 0, and not `row`
      // itself. A `|` in the text becomes `/`, as it would otherwise start a new field.
      const rows = table('grammar').filter(([of]) => of === level);
      return `${rows.findIndex(([, n]) => Number(n) === row)}|${name}||${text.replace(/\|/g, '/')}`;
    }),
  ].join('\n');
}
