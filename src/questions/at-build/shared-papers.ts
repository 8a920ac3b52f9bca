/** The papers for HSK 2, 3 and 5, each from blocks of several texts. */
import { hsk5Paper } from '../hsk5/at-build/paper';
import type { PaperParts, PaperSource } from '../paper-format';
import type { PaperFileRecord } from '../record';
import { buildPaper, inWords } from './build-paper';
import { codes, planOf } from './plans';
import { soundTexts } from './texts';
import { isWritten, textsOf } from './written';

/** The texts for HSK 2 and HSK 3 by their names. */
export const explainedTexts = await Promise.all(
  [...textsOf(2), ...textsOf(3)].map(async (name) => {
    const { default: text } = (await import(`../written/${name}.ts`)) as { default: PaperParts };
    return [name, text] as const;
  }),
);

/**
 * Which text a block of a paper comes from, all counted from 0. As many papers as texts hold one text each; of all others, no
 * two have more than two blocks in common where the number of texts is a prime and a paper has at most twice as many blocks.
 */
export const textFor = (paper: number, block: number, texts: number) =>
  (Math.floor(paper / texts) * block + paper) % texts;

/** The papers of a level by their ids; none before its texts are written. */
export function sharedPapers(level: string | number): Record<string, PaperFileRecord> {
  if (!isWritten(level)) return {};
  const texts = explainedTexts.flatMap(([name, text]) => (name.startsWith(`hsk${level}-`) ? text : []));
  const lines = Number(level) === 5 ? [...soundTexts('hsk5').texts.values()] : [];
  const problems: string[] = [];

  function paperOf(id: string, n: number): PaperFileRecord {
    if (lines.length)
      return hsk5Paper(
        id,
        lines[0]!.map((_, block) => lines[textFor(n, block, lines.length)]![block]!),
      );
    const parts = planOf(id).parts.map(({ template }, block) => {
      const text = texts[textFor(n, block, texts.length)] as Record<string, unknown>;
      return [template, text[template]];
    });
    const built = buildPaper(id, Object.fromEntries(parts) as PaperSource, new Map());
    problems.push(...built.problems.map((fault) => inWords(id, fault)));
    return built.record;
  }

  const papers = codes[Number(level)]!.split(' ').map((code, n): [string, PaperFileRecord] => {
    const id = `hsk${level}_${code}`;
    return [id, paperOf(id, n)];
  });
  if (problems.length)
    throw Object.assign(new Error(`the papers for HSK ${level} have faults`), { problems });
  return Object.fromEntries(papers);
}
