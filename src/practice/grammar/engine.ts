/** Looks grammar points up, asks about them and keeps how well they are known. */

import type { Vocab } from '@/learner/vocab/vocab';
import { type Dice, shuffled } from '@/lib/chance';
import type { VocabState } from '@/lib/progress/review-plans';
import type { GrammarData, GrammarPoint, GrammarPracticeItem } from './data';

export type KorvaGrammar = ReturnType<typeof grammarEngine>;
type QuizItem = GrammarPracticeItem & { source: string; level: string };

declare global {
  interface Window {
    KorvaGrammar?: KorvaGrammar;
  }
}

/**
 * Sets grammar entries apart from the others in the vocab store, which is how getDueQueue picks
 * them out.
 */
const prefix = 'gram_';

/**
 * Holds no progress of its own: points come from `data`, and what is known of them lives in
 * `vocab` under keys made here. Callers speak in names, and the methods turn these into keys and
 * back.
 */
export function grammarEngine(vocab: Vocab, data: GrammarData, dice?: Dice) {
  const { byLevel, byName, levels } = data;
  // Looks at own properties alone, so a name like 'constructor' finds nothing instead of a member
  // of the prototype.
  const known = <T>(record: Record<string, T>, key: string): T | undefined =>
    Object.hasOwn(record, key) ? record[key] : undefined;

  const gkey = (levelKey: string, name: string) => `${prefix}${levelKey}_${name}`;
  const getGrammar = (name: string): GrammarPoint | null => known(byName, name) ?? null;
  const getByLevel = (levelKey: string): GrammarPoint[] => known(byLevel, levelKey) ?? [];
  const allGrammars = (): GrammarPoint[] => levels.flatMap(getByLevel);

  // A name that is not in the table still gets a key, just without a level.
  function keyOfName(name: string): string {
    const point = getGrammar(name);
    return point ? gkey(point.levelKey, name) : prefix + name;
  }

  /** Level keys may hold a "_" themselves, so the whole of one goes. */
  function nameOfKey(key: string): string {
    const rest = key.slice(prefix.length);
    // From 'gram_hskk_c_X' the rest is 'hskk_c_X', and the level 'hskk_c' leaves 'X'; a cut at the
    // first "_" would leave 'c_X'. The "_" in the test keeps one level from matching a longer one
    // that begins alike.
    const level = levels.find((levelKey) => rest.startsWith(`${levelKey}_`));
    return level ? rest.slice(level.length + 1) : rest;
  }

  const getStatus = (name: string): VocabState => vocab.getStatus(keyOfName(name));

  return {
    gkey,
    keyOfName,
    getGrammar,
    getByLevel,
    allGrammars,

    search(keyword?: string): GrammarPoint[] {
      if (!keyword) return allGrammars();
      const wanted = keyword.toLowerCase();
      // A point without a structure or rule is no error here: the missing text simply does not
      // match.
      return allGrammars().filter(({ name, structure, rule, catLabel }) =>
        [name, structure, rule, catLabel].some((text) => text?.toLowerCase().includes(wanted)),
      );
    },

    filter({ levelKey = 'all', cat = 'all', status = 'all' } = {}): GrammarPoint[] {
      // For each of the three limits, 'all' and an empty string both mean no limit. An unknown
      // level gives an empty list.
      const scope = levelKey && levelKey !== 'all' ? getByLevel(levelKey) : allGrammars();
      return scope.filter(
        (point) =>
          (!cat || cat === 'all' || point.cat === cat) &&
          (!status || status === 'all' || getStatus(point.name) === status),
      );
    },

    getStatus,
    setStatus: (name: string, state: VocabState) => vocab.setStatus(keyOfName(name), state),
    review: (name: string, isCorrect: boolean) => vocab.review(keyOfName(name), isCorrect),
    getEntry: (name: string) => vocab.getEntry(keyOfName(name)) ?? null,

    // Without names, the whole queue is asked for and cut down to grammar keys. An empty list of
    // names is passed on as it is, unlike in getStats. Names that the table does not hold are
    // dropped at the end.
    getDueQueue(names?: readonly string[]): string[] {
      const due = names
        ? vocab.getDueQueue(names.map(keyOfName))
        : vocab.getDueQueue().filter((key) => key.startsWith(prefix));
      return due.map(nameOfKey).filter((name) => getGrammar(name));
    },

    // An empty list counts as none given, so the figures then cover all points.
    getStats: (names?: readonly string[]) =>
      vocab.getStats((names?.length ? names : allGrammars().map(({ name }) => name)).map(keyOfName)),

    // Items are copied, so the source is not written into the table itself.
    getPractice: (name: string): (GrammarPracticeItem & { source: string })[] =>
      (getGrammar(name)?.practice ?? []).map((item) => ({ ...item, source: name })),

    buildQuiz(levelKeys?: readonly string[], count?: number): { items: QuizItem[]; answerKey: unknown[] } {
      const pool = (levelKeys?.length ? levelKeys : levels)
        .flatMap(getByLevel)
        .flatMap(({ name, level, practice }) =>
          practice.map(
            ({ q, opts, ans, analysis }): QuizItem => ({ q, opts, ans, analysis, source: name, level }),
          ),
        );
      // A count of 0 or none means 10, and a smaller pool gives fewer. The answer key is made
      // after the shuffle, so that its places agree with those of the items.
      const items = shuffled(pool, dice).slice(0, count || 10);
      return { items, answerKey: items.map(({ ans }) => ans) };
    },

    /** Takes over what an older version kept, by level key and name, and tells how much it was. */
    migrateLegacy(map: unknown): number {
      if (!map || typeof map !== 'object') return 0;
      // What vocab already holds under a key is left alone, so old states do not overwrite it. The
      // old key 'hsk1_X' becomes 'gram_hsk1_X', the form that gkey makes.
      const fresh = Object.entries(map).filter(([key]) => !vocab.getEntry(prefix + key));
      // Whatever is not 'learning' is taken over as 'mastered'.
      for (const [key, state] of fresh)
        vocab.setStatus(prefix + key, state === 'learning' ? 'learning' : 'mastered');
      return fresh.length;
    },
  };
}
