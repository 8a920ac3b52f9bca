/** The mind map of a word: its characters, its family, words of its class, and its neighbours in the list. */
import { number, say } from '../language';
import { wordHref } from '../links';
import type { MindMapBranch, MindMapOptions, MindMapSubBranch } from '../map/options';
import type { Word } from '../words';
import { classesOf, className } from './classes';
import type { Found } from './rules';

/**
 * Each look is a pair of `color` and `soft`, spread as it is into a branch or into a block of the
 * picture.
 */
const teal = { color: '#0d9488', soft: '#e9fbf7' };
const deepTeal = { color: '#0f766e', soft: '#e8f7f4' };
const amber = { color: '#d97706', soft: '#fdf6e7' };
const cyan = { color: '#0891b2', soft: '#e6f7fb' };
const indigo = { color: '#4f46e5', soft: '#eeefff' };

/**
 * The most words that one sub-branch shows as leaves.
 */
const shown = 13;
/**
 * The hint counts all words, the leaves stop at `shown`, and `more` is the rest: 20 words give 13
 * leaves and 7 more, 5 words give 5 and 0.
 */
const withWords = (label: string, words: Word[]): MindMapSubBranch => ({
  label,
  hint: number(words.length),
  leaves: words.slice(0, shown).map((word) => ({ text: word.w, href: wordHref(word) })),
  more: Math.max(0, words.length - shown),
});

/** The nearest relatives by their first character. */
function byFirstSign(family: Word[]): MindMapSubBranch[] {
  const groups = new Map<string, Word[]>();
  // Only the first 78 relatives are grouped, so the hint of a group counts its words among these,
  // while the branch itself counts the whole family.
  for (const word of family.slice(0, 6 * shown))
    groups.set(word.text[0]!, [...(groups.get(word.text[0]!) ?? []), word]);
  // A `Map` keeps the order of insertion, so the four groups that stay are those whose first word
  // came earliest in the family.
  return [...groups].slice(0, 4).map(([sign, words]) => withWords(`${sign}—`, words));
}

/** For a word of several classes: its relatives of each, as long as these are other words. */
function byClass({ entry, family }: Found): MindMapSubBranch[] {
  const seen = new Set<string>();
  return classesOf(entry.pos)
    .slice(0, 4)
    .flatMap((label) => {
      const same = family.filter(({ pos }) => pos.trim() === label);
      // Words with exactly this label come first. Only if there are none will a label inside a
      // longer one do, as 动 in "动、名".
      const words = same.length ? same : family.filter(({ pos }) => pos.includes(label));
      // The first six numbers stand for the whole list, such as "3,8,15". A second class whose
      // list begins with the same six would repeat the branch and is dropped.
      const first = words
        .slice(0, 6)
        .map(({ n }) => n)
        .join();
      if (!words.length || seen.has(first)) return [];
      seen.add(first);
      return withWords(className(label), words);
    });
}

/**
 * Gathers four branches around the word, each with its own look. For a word of several characters
 * it adds a picture of how they join.
 */
export function wordMap(found: Found): MindMapOptions {
  const { entry, chars, family, before, after } = found;
  const classes = byClass(found);
  const neighbour = (label: string, word: Word | undefined) =>
    word ? [{ label, leaves: [{ text: `${word.w} · ${word.p}`, href: wordHref(word) }] }] : [];
  // The first and the last word of the list have one neighbour, so the count may be 1.
  const neighbours = [
    ...neighbour(say('syllabus.word.mapBefore'), before),
    ...neighbour(say('syllabus.word.mapAfter'), after),
  ];
  // `count` is given apart from `children`, because a branch may show fewer than it counts, or
  // none.
  const branch = (label: string, look: object, count: number, children: MindMapSubBranch[]) => ({
    label,
    ...(look as typeof teal),
    hint: number(count),
    children,
  });
  // Under each character stand the relatives that contain it, so one word may appear under
  // several. A single class gets no children, as it has nothing to be told apart from.
  const branches: MindMapBranch[] = [
    branch(
      say('syllabus.word.mapChars'),
      teal,
      chars.length,
      chars.map(({ c, p }) =>
        withWords(
          [c, p].filter(Boolean).join(' · '),
          family.filter(({ text }) => text.includes(c)),
        ),
      ),
    ),
    branch(say('syllabus.word.mapFam'), deepTeal, family.length, byFirstSign(family)),
    branch(say('syllabus.word.mapCls'), amber, classes.length, classes.length > 1 ? classes : []),
    branch(say('syllabus.word.mapNeigh'), cyan, neighbours.length, neighbours),
  ];
  // The picture reads like a sum: for 中国 the first block is 中 with "+", the second 国 with "=", and
  // the whole word closes it. A word of one character has nothing to add up and gets no picture.
  const title = say('syllabus.common.mapPicTitle');
  return {
    root: entry.w,
    sub: entry.p,
    rootLabel: say('syllabus.word.mapRoot'),
    aria: `${say('syllabus.common.hMap')} · ${entry.w}`,
    branches,
    ...(chars.length > 1 && {
      picture: {
        title,
        aria: `${title} · ${entry.w}`,
        blocks: [
          ...chars.map(({ c }, i) => ({
            text: c,
            ...(i ? indigo : teal),
            op: i < chars.length - 1 ? '+' : '=',
          })),
          { text: entry.text, ...teal },
        ],
        caption: chars.map(({ c, p }) => [c, p].filter(Boolean).join(' ')).join(' · '),
      },
    }),
  };
}
