/** The sentences that one can hear, by level. */
import type { ExamCatalogue } from '@/exams/catalogue/catalogue';

export type ListeningSentence = {
  id?: string;
  zh: string;
  pinyin?: string;
  en?: string;
  fr?: string;
  /** A recording; the device speaks the sentence where there is none. */
  refId?: string;
  difficulty?: number;
  words?: string[];
};
export type ListeningFile = { level?: string; sentences: ListeningSentence[] };

/** A sentence of a listening file, or an example of a grammar point, which means no more than the name of its point. */
export type BankSentence = {
  zh: string;
  pinyin: string;
  level: string;
  en?: string;
  fr?: string;
  refId?: string;
  words?: string[];
  grammar?: string;
};

export type SentenceBank = {
  totalSentences: number;
  byLevel: Record<string, BankSentence[]>;
  /** How many sentences the file of a level has; levels without a file are missing. */
  official: Record<string, number>;
};

export const emptyBank: SentenceBank = { totalSentences: 0, byLevel: {}, official: {} };

const fromFile = ({ level = 'hsk1', sentences }: ListeningFile): BankSentence[] =>
  sentences.map(({ zh, pinyin = '', en = '', fr = '', refId = '', words = [] }) => ({
    zh,
    pinyin,
    level: level || 'hsk1',
    en,
    fr,
    refId,
    words,
  }));

function fromGrammar(level: string, points: ExamCatalogue['grammar'][string]): BankSentence[] {
  const sentences = new Map<string, BankSentence>();
  for (const { name, s, exs = [] } of points)
    for (const [zh, pinyin = ''] of exs)
      if (zh?.length > 2 && !sentences.has(zh))
        sentences.set(zh, { zh, pinyin, level, grammar: name || s || '' });
  return [...sentences.values()];
}

/** The other name of the band 7–9 in the catalogue. */
const alias = 'hsk7';

/** What the files hold, and for levels without one the examples of their grammar. */
export function bankOf(
  files: readonly (ListeningFile | undefined)[],
  grammar: ExamCatalogue['grammar'] = {},
): SentenceBank {
  const byLevel: SentenceBank['byLevel'] = {};
  const official: SentenceBank['official'] = {};
  for (const file of files) {
    if (!file?.sentences?.length) continue;
    const level = file.level || 'hsk1';
    byLevel[level] = fromFile(file);
    official[level] = file.sentences.length;
  }
  for (const [level, points] of Object.entries(grammar))
    if (!official[level] && level !== alias) byLevel[level] = fromGrammar(level, points);
  const totalSentences = Object.values(byLevel).reduce((sum, { length }) => sum + length, 0);
  return { totalSentences, byLevel, official };
}

/** Changes with every release of the files. */
const LITE_V = '20261003c';

async function readFile(n: number): Promise<ListeningFile | undefined> {
  try {
    const answer = await fetch(`hsk${n}-listening-lite.json?v=${LITE_V}`, { cache: 'no-store' });
    return answer.ok ? await answer.json() : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Tells what is there after each file, so that nobody waits for the other levels; at the end, levels without a file have the
 * examples of their grammar.
 */
export async function loadSentenceDatabase(tell: (bank: SentenceBank) => void): Promise<SentenceBank> {
  const files: (ListeningFile | undefined)[] = [];
  await Promise.all(
    [1, 2, 3, 4, 5, 6, 7].map(async (n) => {
      files[n] = await readFile(n);
      tell(bankOf(files));
    }),
  );
  return bankOf(files, window.ExamData?.grammar);
}
