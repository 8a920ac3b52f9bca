import { fill } from '@/lib/text';
/** Which four things the hub recommends, and why: from the learner's level, the pages they looked at, and the day. */
import { pool, type Recommendation, type Topic } from './pool';
import { type texts, topicLabels } from './texts';

/** How often pages of a topic were seen. */
export type Seen = Map<string, number>;

/** The first row with a word that the path contains tells the topic. */
const words: [Topic, RegExp][] = [
  ['cities', /cities|city-detail/],
  ['business', /companies|cooperation|supplier/],
  ['culture', /culture|topic/],
  ['tech', /technology|tech-adaptation/],
  ['agriculture', /agriculture/],
  ['study', /scholarship|university/],
  ['news', /news|article/],
  ['event', /competition|event/],
  ['community', /community/],
  ['health', /health/],
  ['learn', /learn|training|parcours|exam|textbook/],
];

export function topicsOf(views: Iterable<[path: string, count: number]>): Seen {
  const seen: Seen = new Map();
  for (const [path, count] of views) {
    const topic = words.find(([, word]) => word.test(path.toLowerCase()))?.[0];
    if (topic) seen.set(topic, (seen.get(topic) ?? 0) + count);
  }
  return seen;
}

/** The stored level as a number to compare with; "7" stands for HSK 7 to 9. */
export function levelFrom(stored: string): number {
  const level = Number.parseInt(stored, 10);
  return level > 0 ? (level === 7 ? 8 : level) : 1;
}

/** 0 to 3, another one each day, so that the ranking turns a little. */
function turn(id: string, day: Date): number {
  const seed = day.getFullYear() * 1000 + (day.getMonth() + 1) * 40 + day.getDate();
  return [...`${id}${seed}`].reduce((hash, sign) => (hash * 31 + sign.charCodeAt(0)) % 9973, 0) % 4;
}

const matching = ({ topics }: Recommendation, seen: Seen) => topics.filter((topic) => seen.get(topic));
const sum = (numbers: number[]) => numbers.reduce((all, one) => all + one, 0);

export function scoreOf(entry: Recommendation, level: number, seen: Seen, day: Date): number {
  const matched = matching(entry, seen);
  return (
    10 -
    3 * Math.abs(entry.lv - level) +
    2 * Math.min(sum(matched.map((topic) => seen.get(topic)!)), 6) +
    4 * matched.length +
    (entry.hot ? 3 : 0) +
    turn(entry.id, day)
  );
}

/** One card of each kind, so that the four never look alike. */
const slots = [
  ['learn'],
  ['tour', 'culture'],
  ['biz', 'tech', 'agri'],
  ['city', 'study', 'news', 'event', 'community', 'health'],
];

export function pick(level: number, seen: Seen, day: Date): Recommendation[] {
  const ranked = pool
    .map((entry) => ({ entry, score: scoreOf(entry, level, seen, day) }))
    .sort((a, b) => b.score - a.score);
  return slots.flatMap((kinds) => ranked.find(({ entry }) => kinds.includes(entry.cat))?.entry ?? []);
}

/** Why each card is there. No reason is given twice, except that the team has picked it. */
export function reasonsFor(
  cards: Recommendation[],
  level: number,
  seen: Seen,
  say: (typeof texts)['fr'],
): string[] {
  const given = new Set<string>();
  return cards.map((card, place) => {
    const [best] = matching(card, seen).sort((a, b) => seen.get(b)! - seen.get(a)!);
    const ownLevel = fill(say.level, { lv: level });
    const reasons = [
      place === 0 && card.cat === 'learn' && ownLevel,
      best && fill(say.topic, { t: topicLabels[best as Topic] ?? best }),
      card.hot && say.popular,
      (place === 0 || card.cat === 'learn') && ownLevel,
    ];
    const reason = reasons.find((reason) => reason && !given.has(reason)) || say.editorial;
    given.add(reason);
    return reason;
  });
}
