/** What each step of the path plays, and when it is passed. */
import type { GamePrepSelectionRecord } from '../prep/contract';
import type { ItemType, KorvaPluie, RainEndRecord, RainLists, RainPrefsRecord } from '../rain/contract';
import { isPassed, type PathProgress, pathSteps } from './progress';

/** The boss ends a stage; it goes over all stages up to its own. */
const boss = 5;
export const wordsInStage = 30;
export const mostLives = 3;
/** So many right answers in a row give a life back. */
export const bonusAfter = 10;
const fewestAnswers = 6;
const fewestSentences = 4;

/** Step `s` of stage `n`. */
export type Step = { n: number; s: number; id: string };

export const stepOf = (n: number, s: number): Step => ({ n, s, id: `${n}.${s}` });
export const stages: readonly Step[][] = Array.from({ length: 10 }, (_, stage) =>
  Array.from({ length: boss }, (_, step) => stepOf(stage + 1, step + 1)),
);
const steps = stages.flat();

export const isBoss = ({ s }: Step): boolean => s === boss;
export const stepAfter = ({ id }: Step): Step | undefined => steps[pathSteps.indexOf(id) + 1];
export const isOpen = (progress: PathProgress, { id }: Step): boolean =>
  pathSteps.indexOf(id) === 0 || isPassed(progress, pathSteps[pathSteps.indexOf(id) - 1]!);

/** A kind that stands twice falls twice as often. */
const types: readonly ItemType[][] = [
  ['char', 'word'],
  ['char', 'word', 'pinyin', 'trans'],
  ['word', 'trans', 'sentence', 'sentence'],
  ['word', 'pinyin', 'trans', 'sentence', 'sentence', 'grammar'],
  ['char', 'word', 'pinyin', 'trans', 'sentence', 'sentence', 'grammar'],
];

/** The first list that is long enough, else the last. */
const enough = <T>(fewest: number, ...lists: T[][]): T[] =>
  lists.find((list) => list.length >= fewest) ?? lists.at(-1)!;

const charactersOf = (words: RainLists['words']) => new Set(words.flatMap(({ hanzi }) => [...hanzi]));

/** Chooses what falls in a step from everything that HSK 1 has. */
export function poolOf(all: RainLists, step: Step): RainLists {
  const met = all.words.slice(0, step.n * wordsInStage);
  const words = enough(1, isBoss(step) ? met : met.slice((step.n - 1) * wordsInStage), all.words);
  const inWords = charactersOf(words);
  const known = charactersOf(met);
  const sentences = enough(
    fewestSentences,
    all.sentences.filter(({ chinese }) => chinese.match(/[一-鿿]/g)?.every((one) => known.has(one))),
    all.sentences.filter(({ chinese }) =>
      words.some(({ hanzi }) => [...hanzi].length > 1 && chinese.includes(hanzi)),
    ),
    all.sentences,
  );
  const inPool = new Set(sentences.map(({ sentence_id }) => sentence_id));
  return {
    words,
    chars: enough(
      1,
      all.chars.filter(({ hanzi }) => inWords.has(hanzi)),
      all.chars,
    ),
    sentences,
    grammar: all.grammar
      .map((point) => ({ ...point, sents: point.sents.filter(({ sentence_id }) => inPool.has(sentence_id)) }))
      .filter(({ sents }) => sents.length),
  };
}

/** The missions that practise what the learner wants to. */
export const practising = (
  skills: GamePrepSelectionRecord['skills'],
  missions: string[],
  known: KorvaPluie['missions'],
): string[] =>
  enough(
    1,
    missions.filter((id) => !known[id]?.skill || skills[known[id].skill]),
    ['listen'],
  );

/** How word rain plays a step. `missions` are the wanted ones; where none fits the step, the step makes room for them. */
export function settingsOf(
  { n, s }: Step,
  missions: string[],
  known: KorvaPluie['missions'],
): Omit<RainPrefsRecord, 'mic' | 'sound'> {
  const falling = [...types[s - 1]!];
  const fits = (id: string) => known[id]?.types.some((type) => falling.includes(type));
  const fitting = missions.filter(fits);
  if (!fitting.length)
    for (const id of missions) if (known[id] && !fits(id)) falling.push(known[id].types[0]!);
  return {
    level: '1',
    types: falling,
    modes: enough(1, fitting, missions),
    speed: Math.round(75 + 10 * (s - 1) + 3 * (n - 1)) / 100,
    dur: s === boss ? 240 : 180,
  };
}

export type Verdict = {
  passed: boolean;
  stars: number;
  /** The share of right answers, 0 to 1. */
  accuracy: number;
  /** All lives were lost. */
  dead: boolean;
  /** It was played to its end. */
  whole: boolean;
  total: number;
};

export function judge({ hits, misses, elapsed }: RainEndRecord, lasts: number, dead: boolean): Verdict {
  const total = hits + misses;
  const accuracy = total && hits / total;
  const whole = elapsed >= lasts - 1;
  const passed = !dead && whole && total >= fewestAnswers && accuracy >= 0.7;
  const stars = 1 + Number(accuracy >= 0.85) + Number(accuracy >= 0.95);
  return { passed, stars: passed ? stars : 0, accuracy, dead, whole, total };
}
