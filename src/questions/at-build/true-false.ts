/** True and false fall differently from paper to paper, so that no place tells its answer. */
import type { PaperParts, Template } from '../paper-format';
import type { Entry } from './entry';

type Judged = { paper: string; values: boolean[] };
type Same = { papers: string[]; problem: string };

/** `papers` are those of one level. */
export function sameJudgements(papers: Record<string, PaperParts>): Same[] {
  const parts = new Map<Template, Judged[]>();
  for (const [paper, source] of Object.entries(papers))
    for (const [template, entries] of Object.entries(source) as [Template, Entry[]][]) {
      // Entries without `fits` add nothing, so a place counts only the judged ones.
      const values = entries.flatMap(({ fits }) => fits ?? []);
      // Fewer than five values are too few to compare, so such a part is left out for that paper.
      if (values.length >= 5) parts.set(template, [...(parts.get(template) ?? []), { paper, values }]);
    }
  return [...parts].flatMap(([template, judged]) =>
    faultsOf(judged).map(({ papers, problem }) => ({ papers, problem: `${template}: ${problem}` })),
  );
}

function faultsOf(judged: Judged[]): Same[] {
  const problems: Same[] = [];
  for (const { paper, values } of judged) {
    const trues = values.filter(Boolean).length;
    // Two fifths, rounded down, is the least of either kind: of 5 values 2 or 3 may be true, of 10
    // from 4 to 6.
    const fewest = Math.floor((values.length * 2) / 5);
    if (trues < fewest || trues > values.length - fewest)
      problems.push({
        papers: [paper],
        problem: `${paper} has ${trues} of ${values.length} true; make it about half`,
      });
  }
  // With two papers, any place where they agree would already exceed two thirds.
  if (judged.length < 3) return problems;
  for (const place of judged[0]!.values.keys())
    for (const value of [true, false]) {
      const same = judged.filter(({ values }) => values[place] === value).map(({ paper }) => paper);
      // Exactly two thirds still passes: of 3 papers all 3 must agree to be told (9 > 6), of 4
      // papers 3 are enough (9 > 8).
      if (same.length * 3 > judged.length * 2)
        problems.push({
          papers: same,
          problem: `question ${place + 1} is ${value} in ${same.length} of ${judged.length} papers; put another question there in ${same.join(' or ')}`,
        });
    }
  return problems;
}
