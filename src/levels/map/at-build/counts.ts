/** Checks what the rules of a village say about all questions of a type together. */
import { shown } from '@/syllabus/base/cut';
import type { LevelMapItemRecord, TypeKey } from '../level-data';
import { perType } from './level-data';
import type { VillageRules } from './rules';
import { errorKinds } from './terms';
import type { WrittenItem } from './written';

/**
 * Counts Chinese characters only; punctuation, digits and Latin letters are left out. `match`
 * gives null when there are none, hence the empty list.
 */
const chinese = (text: string) => (shown(text).match(/\p{Script=Han}/gu) ?? []).length;

type Tell = (problem: string) => void;

/**
 * Goes through the wanted and the found names together, so a wanted name that never occurs is told
 * with 0 questions, and an unexpected one with 0 wanted.
 */
function compare(tell: Tell, what: string, found: string[], wanted: Record<string, number>): void {
  for (const name of new Set([...Object.keys(wanted), ...found])) {
    const count = found.filter((one) => one === name).length;
    const right = wanted[name] ?? 0;
    if (count !== right) tell(`${what} “${name}”: ${count} questions; ${right} are wanted`);
  }
}
/**
 * Turns a list with spaces into counts: “2 2 3” gives 2 twice and 3 once.
 */
const tally = (list: string): Record<string, number> => {
  const counts: Record<string, number> = {};
  for (const one of list.split(' ')) counts[one] = (counts[one] ?? 0) + 1;
  return counts;
};

/** `pairs` are the questions of one type, as written and as made. */
export function checkCounts(
  type: TypeKey,
  pairs: { written: WrittenItem; item: LevelMapItemRecord }[],
  rules: VillageRules,
  tell: Tell,
): void {
  // With a wrong total, the counts below would be off as well, so this problem is told alone.
  if (pairs.length !== perType) {
    tell(`${pairs.length} questions; ${perType} are wanted`);
    return;
  }
  const items = pairs.map(({ item }) => item);
  // A string lists the exact sizes wanted, in any order; a pair gives the smallest and the largest
  // size allowed, both included.
  const sizes = (what: string, found: number[], wanted: string | readonly [number, number]) => {
    if (typeof wanted === 'string') compare(tell, what, found.map(String), tally(wanted));
    else if (found.some((size) => size < wanted[0] || size > wanted[1]))
      tell(`${what}: ${found.join(', ')}; ${wanted[0]} to ${wanted[1]} are wanted`);
  };
  if (type === 'single' || type === 'multi')
    compare(
      tell,
      'topic',
      items.map(({ cat }) => cat),
      rules[type],
    );
  if (type === 'sort')
    sizes(
      'pieces',
      items.map((item) => (item.type === 'sort' ? item.blocks.length : 0)),
      rules.blocks,
    );
  // Each set of letters in the rules counts by its length: “AB ACD” becomes “2 3”, one question
  // with two right answers and one with three. The third column holds the right answers, parted by
  // slashes.
  if (type === 'multi')
    compare(
      tell,
      'right answers',
      pairs.map(({ written }) => `${written.columns[2]?.split('/').length}`),
      tally(rules.sets.replace(/\w+/g, (set) => `${set.length}`)),
    );
  if (type === 'findErr') {
    const lines = items.flatMap((item) => (item.type === 'findErr' ? [item] : []));
    compare(
      tell,
      'kind of error',
      pairs.map(({ written }) => errorKinds[written.columns[0]!]?.kind ?? '?'),
      rules.errors,
    );
    sizes(
      'words',
      lines.map(({ tokens }) => tokens.length),
      rules.tokens,
    );
    // The rules name places in one of two ways. If they mention `end`, each error counts as `end`
    // or `inside`; otherwise by its word counted from 1, so `ans` 2 is “3”.
    const byEnd = rules.errorAt.includes('end');
    compare(
      tell,
      'place of the error',
      lines.map(({ ans, tokens }) => (byEnd ? (ans === tokens.length - 1 ? 'end' : 'inside') : `${ans + 1}`)),
      tally(rules.errorAt),
    );
    if (lines.some(({ ans }) => ans === 0)) tell('an error never stands in the first word');
  }
  if (type === 'illSent') {
    // Testing the type again narrows the union, so that `valid` can be read.
    const valid = items.filter((item) => item.type === 'illSent' && item.valid).length;
    if (valid !== rules.valid) tell(`${valid} correct sentences; ${rules.valid} are wanted`);
  }
  if (type === 'translate') {
    const toEnglish = items.filter((item) => item.type === 'translate' && item.dir === 'cn2en').length;
    if (toEnglish !== rules.toEnglish) tell(`${toEnglish} are zh-en; ${rules.toEnglish} are wanted`);
  }
}

/** The length of a single sentence or passage. */
export function checkLength(written: WrittenItem, rules: VillageRules, tell: Tell): void {
  // Only some types have a range. The cast lets every type be looked up, and one without a range
  // passes unchecked.
  const range = rules.length[written.type as keyof VillageRules['length']];
  if (!range) return;
  const length = chinese(written.columns[0]!);
  if (length < range[0] || length > range[1])
    tell(`has ${length} characters; ${range[0]} to ${range[1]} are wanted`);
}
