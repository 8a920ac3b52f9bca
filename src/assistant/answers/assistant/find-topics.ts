/** Which topic answers a question: the one that people ask for in the words most like it. */
import type { Language } from '@/lib/locale';
import { once } from '@/lib/once';
import { isCountry } from '../reading/countries';
import { findForeign } from '../reading/dictionary';
import { asked } from './asked';
import { featuresOf, shareOf, wordsIn } from './features';
import { topics } from './topics';

export type Found = {
  id: string;
  /** From 0 to about 3.5. */
  likeness: number;
  /** How much the words say that stand in the question and in the way to ask most like it: a rare one about 1. */
  shared: number;
};

/** One rare word in common is too little. */
const least = 0.9;

/** How sure it is that the first answers: it's like the question, and no other is nearly as much. */
export const sureness = ([first, second]: Found[]): number =>
  first && first.likeness > least ? first.likeness + 2 * (first.likeness - (second?.likeness ?? 0)) : 0;

/** A part of what somebody wrote, and how much it says about what is asked. */
export type Part = { text: string; weight: number };

const languages = ['fr', 'en', 'zh'] as const;

type Way = { id: string; features: Set<string>; length: number };

const length = (weights: Iterable<number>) => Math.hypot(...weights);

const lines = asked.trim().split('\n');

const known = once(() => {
  const ways: Way[] = [];
  const vocabulary = new Set<string>();
  for (let i = 0; i < lines.length; i += 1 + languages.length)
    for (const [j, language] of languages.entries())
      for (const way of lines[i + j + 1]!.split(';')) {
        const words = wordsIn(way);
        for (const word of words) vocabulary.add(word);
        ways.push({ id: lines[i]!, features: featuresOf(words, language), length: 0 });
      }

  const topicsWith = new Map<string, Set<string>>();
  for (const { id, features } of ways)
    for (const feature of features) topicsWith.set(feature, (topicsWith.get(feature) ?? new Set()).add(id));
  const all = Math.log(Object.keys(topics).length + 1);
  const weights = new Map<string, number>();
  /** Rare words say most. */
  const weigh = (feature: string): number => {
    let weight = weights.get(feature);
    if (weight === undefined) {
      weight = shareOf(feature) * (1 - Math.log((topicsWith.get(feature)?.size ?? 0) + 0.5) / all);
      weights.set(feature, weight);
    }
    return weight;
  };

  const waysWith = new Map<string, Way[]>();
  for (const way of ways) {
    way.length = length([...way.features].map(weigh));
    for (const feature of way.features) {
      const others = waysWith.get(feature);
      if (others) others.push(way);
      else waysWith.set(feature, [way]);
    }
  }
  /** What the answers speak of. */
  const told = new Map(
    Object.entries(topics).map(([id, topic]) => [
      id,
      new Set(languages.flatMap((language) => [...featuresOf(wordsIn(topic[language]), language)])),
    ]),
  );
  return { weigh, waysWith, told, vocabulary };
});

/** What a topic answers, in a few words: the first way to ask for it. */
export function titleOf(id: string, language: Language): string {
  return lines[lines.indexOf(id) + 1 + languages.indexOf(language)]!.split(';')[0]!.trim();
}

/** Whether one letter too many, too few or wrong, or two that changed places, part two words. */
function isNear(a: string, b: string): boolean {
  if (Math.abs(a.length - b.length) > 1) return false;
  let start = 0;
  while (start < a.length && a[start] === b[start]) start++;
  const [restA, restB] = [a.slice(start), b.slice(start)];
  return (
    restA.slice(1) === restB ||
    restA === restB.slice(1) ||
    // Short words have too many neighbours: « grève » is no « graver ».
    (a.length > 6 && restA.slice(1) === restB.slice(1)) ||
    (restA[0] === restB[1] && restA[1] === restB[0] && restA.slice(2) === restB.slice(2))
  );
}

const isWord = (word: string) => findForeign(word, 'fr').length > 0 || findForeign(word, 'en').length > 0;

/** A word as people spell it who ask the same. */
function mended(word: string): string {
  const { vocabulary } = known();
  if (word.length < 5 || vocabulary.has(word) || isWord(word)) return word;
  return (
    [...vocabulary].find((other) => other.length > 4 && other[0] === word[0] && isNear(word, other)) ?? word
  );
}

/** Within a sentence: of somebody, a school, the town where one lives. But who asks “who is …” asks about the name. */
const names =
  /(?<=[\p{Ll}\d,] )(?<!\b(?:who|qui|who’s|who's|what) (?:is|was|are|est|était) (?:\p{Lu}\p{Ll}+ )*)\p{Lu}\p{Ll}\p{L}*/gu;

/** Rules that hold for French and British people are told apart; others ask for the same wherever they come from. */
const ownRules = new Set(['中国', '法国', '英国', '日本']);
const isHome = (word: string) => {
  const country = [...findForeign(word, 'fr'), ...findForeign(word, 'en')].find(({ text }) =>
    isCountry(text),
  );
  return country !== undefined && !ownRules.has(country.text);
};

/** « tt », « ds », “plz” */
const isShorthand = (word: string) =>
  /^[b-df-hj-np-tv-xz]{2,4}$/.test(word) && !known().vocabulary.has(word) && !isWord(word);

/** The words of a question. Names, figures and shorthand that no topic knows change no answer. */
const wordsAsked = (text: string): string[] =>
  wordsIn(
    text.replace(names, (name) => (wordsIn(name).every((word) => known().vocabulary.has(word)) ? name : '')),
  )
    .filter(
      (word) => !isHome(word) && !isShorthand(word) && (!/^\d/.test(word) || known().vocabulary.has(word)),
    )
    .map(mended);

/** Of two that are about as like it, the one with more words in common. */
const rankOf = ({ likeness, shared }: Found) => likeness + 0.1 * Math.min(shared, 2);

/** The best first. */
export function findTopics(parts: Part[], language: Language): Found[] {
  const { weigh, waysWith, told } = known();
  const question = new Map<string, number>();
  for (const { text, weight } of parts)
    for (const feature of featuresOf(wordsAsked(text), language))
      question.set(feature, Math.max(question.get(feature) ?? 0, weight * weigh(feature)));
  const whole = length(question.values());

  const common = new Map<Way, number>();
  const covered = new Map<string, Set<string>>();
  for (const [feature, weight] of question)
    for (const way of waysWith.get(feature) ?? []) {
      common.set(way, (common.get(way) ?? 0) + weight * weigh(feature));
      covered.set(way.id, (covered.get(way.id) ?? new Set()).add(feature));
    }
  const nearest = new Map<string, { way: Way; near: number }>();
  for (const [way, sum] of common) {
    const near = sum / (way.length * whole);
    if (near > (nearest.get(way.id)?.near ?? 0)) nearest.set(way.id, { way, near });
  }
  const words = [...new Set(parts.flatMap(({ text }) => wordsAsked(text)))].map((word) => [
    ...featuresOf([word], language),
  ]);
  const sharedWith = (way: Way) =>
    words.reduce(
      (sum, features) => sum + Math.max(0, ...features.filter((one) => way.features.has(one)).map(weigh)),
      0,
    );

  const share = (speaksOf: (feature: string) => boolean) => {
    let sum = 0;
    for (const [feature, weight] of question) if (speaksOf(feature)) sum += weight ** 2;
    return sum / whole ** 2;
  };
  return [...nearest]
    .map(([id, { way, near }]) => {
      const inWays = (feature: string) => covered.get(id)!.has(feature);
      const inAnswer = (feature: string) => told.get(id)!.has(feature);
      const inEither = share((feature) => inWays(feature) || inAnswer(feature));
      const likeness = 1.5 * near + inEither + 0.3 * (share(inWays) + share(inAnswer));
      return { id, likeness, shared: sharedWith(way) };
    })
    .sort((a, b) => rankOf(b) - rankOf(a));
}
