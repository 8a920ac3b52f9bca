/** The mind map of a character: its words by position, level and class, and its own parts. */
import { partsOf, structureOf } from '../composition';
import { number, say, screenLocale } from '../language';
import { levelLabel } from '../levels';
import { charHref, wordHref } from '../links';
import type { MindMapBranch, MindMapLeaf, MindMapOptions, MindMapSubBranch } from '../map/options';
import type { CharDictRecord } from '../syllabus-record';
import { classNames } from '../word-classes';
import type { Word } from '../words';
import { byLevel, byPosition, type Group, topClasses } from './rules';

/**
 * One look for each branch: positions, levels, classes and composition, in this order. Violet and
 * teal also colour the blocks of the picture.
 */
const cyan = { color: '#0e7490', soft: '#e6f7fb' };
const teal = { color: '#0f766e', soft: '#e9fbf7' };
const amber = { color: '#b45309', soft: '#fdf6e7' };
const violet = { color: '#6d28d9', soft: '#f4efff' };

/**
 * Takes the first 13 in the order given. The hint beside them still tells the full number, so a
 * group of 20 words shows 20 and 13 leaves.
 */
const leavesOf = (words: Word[]): MindMapLeaf[] =>
  words.slice(0, 13).map((word) => ({ text: word.w, href: wordHref(word) }));

/**
 * `count` is passed apart from the groups because it isn't the same thing in each branch: the
 * number of words for positions, the number of groups for levels and classes. `nameOf` turns the
 * key of a group into its label.
 */
const branchOf = (
  label: string,
  look: { color: string; soft: string },
  count: number,
  groups: Group[],
  nameOf: (key: string) => string,
): MindMapBranch => ({
  label,
  ...look,
  hint: number(count),
  children: groups.map(({ key, words }) => ({
    label: nameOf(key),
    hint: number(words.length),
    leaves: leavesOf(words),
  })),
});

/** Parts that stand twice in a character count twice. */
function compositionOf({ rad, dec }: CharDictRecord): MindMapBranch {
  // The same cut to three as in `pictureOf`, so that the branch and the picture show the same
  // parts.
  const parts = partsOf(dec).slice(0, 3);
  const structure = structureOf(dec, screenLocale());
  const link = (text: string) => ({ text, href: charHref(text) });
  const children: MindMapSubBranch[] = [];
  if (rad) children.push({ label: say('syllabus.character.lRadical'), leaves: [link(rad)] });
  // The hint is counted before the radical is taken out, which has its own branch above: for
  // radical A and the parts A and B it says 2, with B as the only leaf.
  if (parts.length)
    children.push({
      label: say('syllabus.character.lParts'),
      hint: number(parts.length),
      leaves: parts.filter((part) => part !== rad).map(link),
    });
  // A bare string is a leaf without a link.
  if (structure) children.push({ label: say('syllabus.character.lStruct'), leaves: [structure] });
  return { label: say('syllabus.character.lComp'), ...violet, hint: number(parts.length), children };
}

/**
 * Reads as a sum that ends in the character: parts A and B of C become the blocks "A +", "B =" and
 * "C". The first part is violet, what follows is teal. With no parts there is no sum, and so no
 * picture.
 */
function pictureOf(glyph: string, { dec }: CharDictRecord): MindMapOptions['picture'] {
  const parts = partsOf(dec).slice(0, 3);
  if (!parts.length) return undefined;
  const title = say('syllabus.common.mapPicTitle');
  return {
    title,
    aria: `${title} · ${glyph}`,
    caption: [structureOf(dec, screenLocale()), parts.join(' + ')].filter(Boolean).join(' · '),
    blocks: [
      ...parts.map((text, i) => ({
        text,
        ...(i ? teal : violet),
        op: i < parts.length - 1 ? '+' : '=',
      })),
      { text: glyph, ...teal },
    ],
  };
}

/**
 * Called first with the words alone and again once the dictionary has an entry, which adds the
 * composition and the picture. The first three branches are there in either case, if need be with
 * no children; `drawMap` looks at these to decide whether the map is shown.
 */
export function characterMap(
  glyph: string,
  pinyin: string,
  words: Word[],
  entry?: CharDictRecord,
): MindMapOptions {
  const levels = byLevel(words);
  const classes = topClasses(words, 8);
  // Renames `position` to `key`, as `branchOf` wants it. A word that is the character alone stands
  // in none of these groups but is in the count of the branch: 看 and 看见 give 2 there, and 1 under
  // Start.
  const places = byPosition(glyph, words).map(({ position, words }) => ({ key: position, words }));
  // Keys of groups are plain strings. The cast to 'Start' is for the type alone: 'Mid' and 'End'
  // come through here too.
  const branches = [
    branchOf(say('syllabus.character.mapPos'), cyan, words.length, places, (key) =>
      say(`syllabus.character.posShort${key as 'Start'}`),
    ),
    branchOf(say('syllabus.character.mapLevels'), teal, levels.length, levels, levelLabel),
    branchOf(say('syllabus.character.mapCls'), amber, classes.length, classes, (key) =>
      classNames(key, screenLocale()),
    ),
  ];
  if (entry) branches.push(compositionOf(entry));
  return {
    root: glyph,
    sub: pinyin,
    rootLabel: say('syllabus.character.mapRoot'),
    aria: `${say('syllabus.common.hMap')} · ${glyph}`,
    branches,
    picture: entry && pictureOf(glyph, entry),
  };
}
