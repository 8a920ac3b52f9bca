/** What a learner can be asked: what they have met, and the next few words of the course. */
import { type Met, newInSeries } from '@/lib/progress/met';
import { partsOf } from '@/questions/explained';
import type { Item, PracticeWord } from '../item';
import type { Wanted } from './set';
import { introduction } from './word-items';

type Asked = Pick<Item, 'type' | 'level' | 'materials' | 'analysis' | 'passage' | 'options' | 'partners'> & {
  rm: string;
};

/** After HSK 1 one has words of one's own for any picture, and the model may bring others. */
const isInOwnWords = ({ type, level }: Asked) =>
  level > 1 && (type === 'picture_speak' || type === 'write_picture_essay');

/** What one has to understand for an answer. Beside one right choice, the others may be strange. */
export function neededBy(asked: Asked): string[] {
  const { materials, analysis, passage, rm, options = [], partners = [] } = asked;
  const choices = rm === 'select_one' || rm === 'true_false' ? [] : [...options, ...partners];
  return [
    isInOwnWords(asked) ? '' : partsOf(analysis.text).zh,
    ...materials.map((material) =>
      'text' in material ? material.text : 'say' in material ? material.say : '',
    ),
    ...(passage?.lines.map(({ zh }) => zh) ?? []),
    ...choices.map(({ content }) => content),
  ];
}

const newWordsOf = (item: Item, met: Met): string[] => met.newIn(...neededBy(item));

/** Whether a question needs no other words than a series may bring. */
export function isWithin(met: Met): (item: Item) => boolean {
  const next = new Set(met.ahead.slice(0, newInSeries));
  return (item) => !met.ahead.length || newWordsOf(item, met).every((word) => next.has(word));
}

/** So many of the choices may be strange before the right one stands out. */
const fewStrange = 1;

/**
 * The questions that somebody who has come this far can be asked, the best first. Who takes the lessons is asked about those
 * first, and goes beyond them only for want of others; who only practises begins with the new words. What comes from below
 * fills up.
 */
export function fitting(items: Item[], { met, level }: Pick<Wanted, 'met' | 'level'>): Item[] {
  if (!met.ahead.length) return items;
  const placeOfNew = met.byLessons ? 2 : -2;
  return items
    .filter(isWithin(met))
    .map((item) => {
      const strange = (item.options ?? []).filter(({ content }) => met.newIn(content).length).length;
      const isNew = newWordsOf(item, met).length > 0;
      const place = item.level < Number(level) ? 4 : isNew ? placeOfNew : 0;
      return { item, place: place + Number(strange > fewStrange) };
    })
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);
}

/** A beginner who could be asked no more than a question or two does better to learn some words first. */
export const worthwhile = (items: Item[], { met, count }: Pick<Wanted, 'met' | 'count'>): Item[] =>
  met.ahead.length && items.length < Math.min(4, count) ? [] : items;

/** Shows each new word that the series brings before the first question that needs it. Some sets do so themselves. */
export function introduced(items: Item[], met: Met, words: PracticeWord[], level: string): Item[] {
  if (!met.ahead.length || items.some(({ rm }) => rm === 'meet')) return items;
  const shown = new Set<string>();
  const next = new Set(met.ahead.slice(0, newInSeries));
  const byName = new Map(words.map((word) => [word.name ?? word.text, word]));
  return items.flatMap((item) => {
    const fresh = item.seconds ? [] : newWordsOf(item, met);
    const cards = fresh.flatMap((name) => {
      const word = shown.has(name) || !next.has(name) ? undefined : byName.get(name);
      shown.add(name);
      return word ? introduction(word, level) : [];
    });
    return [...cards, item];
  });
}
