/** Which topics answer a question, and whether one answers all of it. */
import { once } from '@/lib/once';
import { findForeign } from '../reading/dictionary';
import { type Topic, topics } from './topics';
import { culture } from './topics/culture';
import { places } from './topics/places';
import { notionsIn, type Understood, weightOf } from './understand';

export type Found = {
  id: string;
  topic: Topic;
  /** It answers one of the topic's questions, and not only touches it. */
  isAsked: boolean;
  /** Nothing that was asked is missing in the answer. */
  isWhole: boolean;
};

/** Where somebody goes or comes from changes no rule that holds all over the country. */
const circumstances = new Set(
  'beijing shanghai xian guangzhou shenzhen wuhan jingzhou chengdu othercities africa french english travel cities'.split(
    ' ',
  ),
);
/** These describe something; all others give advice, which holds for every traveller and whatever the words. */
const describe: object[] = [places, culture];

const known = once(() =>
  Object.entries(topics).map(([id, topic]) => ({
    id,
    topic,
    questions: topic.asks.split(', ').map((question) => question.split(' ')),
    /** What the answer itself speaks of. */
    told: notionsIn(`${topic.fr} ${topic.en}`),
    text: `${topic.fr} ${topic.en} ${topic.zh}`.toLowerCase(),
    describes: describe.some((group) => id in group),
  })),
);

const weigh = (notions: Iterable<string>): number =>
  [...notions].reduce((sum, notion) => sum + weightOf(notion), 0);

/** What a question is about is mostly a noun. */
const isNoun = (word: string) => {
  const [entry] = [...findForeign(word, 'fr'), ...findForeign(word, 'en')];
  return !entry || entry.classes.includes('名');
};

/** What somebody told beside the question says less about it. */
const ofSituation = 0.7;

/** The best first. */
export function findTopics({ about, situation, rest }: Understood): Found[] {
  const has = (notion: string) => about.has(notion) || situation.has(notion);
  const hits = (question: string[]) =>
    weigh(question.filter((notion) => about.has(notion))) +
    weigh(question.filter((notion) => situation.has(notion))) * ofSituation;

  const nouns = new Set(rest.filter(isNoun));

  return known()
    .map(({ id, topic, questions, told, text, describes }) => {
      const [nearest] = questions
        .map((question) => {
          const missing = weigh(question.filter((notion) => !has(notion)));
          return { missing, score: hits(question) - missing };
        })
        .sort((a, b) => Number(a.missing > 0) - Number(b.missing > 0) || b.score - a.score);
      const { missing, score } = nearest!;
      const asked = new Set(questions.flat());
      const beside = [...about].filter((notion) => !asked.has(notion));
      const open = beside.filter((notion) => !told.has(notion) && (describes || !circumstances.has(notion)));
      const unknown = rest
        .filter((word) => !text.includes(word.slice(0, 6)))
        .reduce((sum, word) => sum + (describes || nouns.has(word) ? 0.6 : 0.3), 0);
      const isAsked = !missing && score > 0;
      return {
        id,
        topic,
        isAsked,
        isWhole: isAsked && weigh(open) + unknown <= score / 2,
        score: score - weigh(beside) / 10 - weigh(open) * (describes ? 0.5 : 0.1) - unknown / 10,
      };
    })
    .filter(({ score }) => score > 0)
    .sort((a, b) => Number(b.isAsked) - Number(a.isAsked) || b.score - a.score);
}
