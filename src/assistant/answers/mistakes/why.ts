/** Tells learners why a sentence was mended as it was. */
import type { Meaning } from '../talk';
import type { Known } from './familiar';
import type { Way } from './ways';

/** Of a part that stands in the wrong place, the first word tells why; the first reason that fits counts. */
const order: [first: (word: Known) => boolean, why: Meaning][] = [
  [
    ({ text }) => /^[在从]$/.test(text),
    {
      fr: 'Où l’on fait quelque chose vient avant le verbe.',
      en: 'Where one does something comes before the verb.',
    },
  ],
  [
    ({ text }) => /^[跟和给对为向把用坐]$/.test(text),
    {
      fr: 'Avec qui, pour qui et comment viennent avant le verbe.',
      en: 'With whom, for whom and how come before the verb.',
    },
  ],
  [({ text }) => text === '比', { fr: 'On dit A 比 B + adjectif.', en: 'One says A 比 B + adjective.' }],
  [
    ({ kind }) => kind.includes('t'),
    {
      fr: 'Le moment vient avant le verbe, au début ou après le sujet.',
      en: 'The time comes before the verb, at the beginning or after the subject.',
    },
  ],
  [
    ({ kind }) => kind.includes('d'),
    { fr: 'Ce mot vient juste avant le verbe.', en: 'This word comes right before the verb.' },
  ],
  [() => true, { fr: 'Ces mots vont dans un autre ordre.', en: 'These words go in another order.' }],
];

/**
 * The keys are kinds that `Ways` gives, letter for letter. A kind renamed there would fall through
 * to the general sentences below: without its entry, half would be explained as a superfluous
 * “alf”.
 */
const others: Record<string, Meaning> = {
  move的: {
    fr: 'Ce qui décrit une chose vient avant elle, avec 的.',
    en: 'What describes a thing comes before it, with 的.',
  },
  half: {
    fr: 'Ce verbe a déjà un objet : ici, sa première syllabe suffit.',
    en: 'This verb holds its object already: its first syllable is enough here.',
  },
  split: {
    fr: 'Ce verbe a déjà un objet : le reste vient entre les deux syllabes.',
    en: 'This verb holds its object already: the rest comes between both syllables.',
  },
  '和>，': { fr: '和 relie des noms, pas des phrases.', en: '和 joins nouns, not sentences.' },
  unable: {
    fr: 'Ce que l’on ne peut pas se dit avec 不 après le verbe : 听不懂.',
    en: 'What one can’t do takes 不 after the verb: 听不懂.',
  },
  again: {
    fr: 'Devant 得, on répète le verbe : 唱歌唱得好.',
    en: 'Before 得 the verb is said again: 唱歌唱得好.',
  },
  how: {
    fr: 'Comment l’on fait quelque chose se dit avec 得, juste après le verbe.',
    en: 'How one does something takes 得, right after the verb.',
  },
  '又…又': { fr: 'Deux qualités se disent avec 又…又….', en: 'Two qualities take 又…又….' },
  '-twice': { fr: 'Une fois suffit.', en: 'Once is enough.' },
};

/** 的>得 puts one word for another, +个 adds one, -是 leaves one out; `move跟` adds 跟 before what it moves. */
export function reasonFor({ kind, words, over }: Way): Meaning {
  // Goes first because some of these kinds would also fit a later case: move的 has `over`, 和>， has
  // a >, and -twice begins like a word left out.
  if (others[kind]) return others[kind];
  // A move passes at least one word, so `over` is never 0 for it. Its moved words come first, with
  // any added word in front: move跟 starts with 跟 and gets the reason for company. This has to
  // precede the split, or move>给 would read as 给 instead of “move”. The last entry of `order` fits
  // every word, so something is always found.
  if (over) return order.find(([fits]) => fits(words[0]!))![1];
  const [wrong, right] = kind.split('>');
  // 不有>没有 is split the same way, into 不有 and 没有. Kinds without > leave `right` undefined and go
  // on.
  if (right)
    return { fr: `Ici, on dit ${right}, pas ${wrong}.`, en: `Here one says ${right}, not ${wrong}.` };
  // Has to come before the first character is cut off, which would leave …上 as the word.
  if (kind.startsWith('在…'))
    return {
      fr: 'Où l’on met quelque chose se dit avec 在…上 ou 在…里.',
      en: 'Where one puts something takes 在…上 or 在…里.',
    };
  // What remains is a sign and a word: +个 gives 个, and -是 gives 是.
  const word = kind.slice(1);
  return kind.startsWith('+')
    ? { fr: `Il manque ${word}.`, en: `${word} is missing.` }
    : { fr: `Ici, ${word} est de trop.`, en: `There’s no ${word} here.` };
}
