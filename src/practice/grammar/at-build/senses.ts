/** Words whose sense in a sentence is another than the first of their meaning, by what stands beside them. */

import type { Piece } from '@/syllabus/base/cut';
import { acts, counting } from '@/syllabus/base/readings';

export type Sense = { pos: string; fr: string; en: string };
/**
 * A rule that returns undefined leaves the general meaning of the word in place.
 */
type Rule = (before: Piece | undefined, after: Piece | undefined) => Sense | undefined;

/**
 * Before a piece that acts() accepts, the word denies a deed; otherwise it denies having
 * something.
 */
const adverbOfAbsence: Rule = (_, after) =>
  acts(after)
    ? { pos: '副词', fr: 'ne … pas (passé)', en: 'did not' }
    : { pos: '动词', fr: 'ne pas avoir', en: 'not to have' };

const rules: Record<string, Rule> = {
  在: (_, after) =>
    acts(after) ? { pos: '副词', fr: 'en train de', en: 'in the middle of (doing)' } : undefined,
  没: adverbOfAbsence,
  没有: adverbOfAbsence,
  // Looks at no neighbour, so each 对 that is a piece of its own gets this sense.
  对: () => ({ pos: '介词', fr: 'à, envers', en: 'to, towards' }),
  // Gives a sense in either case, so the general meaning of 家 is always replaced.
  家: (before) =>
    counting.test(before?.text ?? '')
      ? {
          pos: '量词',
          fr: '(spécificatif : magasins, restaurants)',
          en: '(measure word: shops, restaurants)',
        }
      : { pos: '名词', fr: 'maison, chez soi', en: 'home' },
  开: (_, after) =>
    /^电/.test(after?.text ?? '') ? { pos: '动词', fr: 'allumer', en: 'to turn on' } : undefined,
  多: (_, after) => (after?.text === '大' ? { pos: '副词', fr: 'à quel point', en: 'how' } : undefined),
};

/**
 * At either end of a sentence the missing neighbour is undefined, which the rules must accept.
 * `place` has to lie within `pieces`.
 */
export const senseOf = (pieces: Piece[], place: number): Sense | undefined =>
  rules[pieces[place]!.text]?.(pieces[place - 1], pieces[place + 1]);
