/** Which paper an address asks for, and whether it can be taken. */
import { isOpenPaper, openLevels } from '@/questions/open-papers';
import { namedPaper } from '@/questions/paper-loader';
import type { ExamPapers, PaperManifestRecord } from '@/questions/record';

export function isOpen(query: string): boolean {
  const values = new URLSearchParams(query);
  const [paper, kind, level = ''] = ['paper', 'kind', 'level'].map((name) => values.get(name) ?? '');
  if (paper) return isOpenPaper(paper);
  return (!kind || kind === 'hsk') && openLevels.includes(level);
}

/** The key named by `paper`, else by the older pair `kind` and `level`. */
export function paperKeyOf(query: string, papers: ExamPapers['papers'] = {}): string {
  const values = new URLSearchParams(query);
  const kind = values.get('kind') || 'hsk';
  const level = values.get('level') || '1';
  const key = namedPaper(query) || (kind === 'hsk' ? kind + level : `${kind}_${level}`);
  return key === 'hsk4' && !papers['hsk4'] && papers['hsk4_41001'] ? 'hsk4_41001' : key;
}

export function isAvailable(
  key: string,
  papers: ExamPapers['papers'] = {},
  manifest: PaperManifestRecord[] = [],
): boolean {
  return Object.hasOwn(papers, key) && !manifest.some((entry) => entry.id === key && entry.disabled);
}
