/** How well a technology would do in a region, from fixed tables. */
import type { InfraLevel, Region, Technology, TechType } from './data';

/**
 * The weights are bare lists in this order, so moving a name here without moving their columns
 * would weigh the wrong scores. The result page lists its scores in this order too.
 */
export const dimensions = ['infrastructure', 'cost', 'policy', 'talent', 'culture', 'demand'] as const;
export type Dimension = (typeof dimensions)[number];
export type Scores = Record<Dimension, number>;

/**
 * A score is the number of the region, or elsewhere for an unknown one, plus the offset of the
 * type, held within the bounds, both ends included.
 */
type Table = {
  regions: Record<Region['id'], number>;
  elsewhere: number;
  types: Record<TechType, number>;
  bounds: [lowest: number, highest: number];
};

/**
 * The arguments go by position, in the order of TechType; two swapped numbers would pass the
 * compiler unnoticed.
 */
const types = (农业: number, 新能源: number, software: number, transport: number, 教育: number) => ({
  农业,
  新能源,
  '软件/互联网': software,
  '制造/交通': transport,
  教育,
});
const regions = (west: number, east: number, south: number, north: number) => ({ west, east, south, north });

const tables: Record<Dimension, Table> = {
  infrastructure: {
    regions: regions(45, 30, 55, 70),
    elsewhere: 40,
    types: types(5, 10, -15, -10, 0),
    bounds: [10, 95],
  },
  cost: { regions: regions(40, 30, 55, 50), elsewhere: 35, types: types(0, 0, 10, -15, 5), bounds: [10, 90] },
  policy: {
    regions: regions(50, 45, 65, 60),
    elsewhere: 45,
    types: types(10, 10, -5, 0, 0),
    bounds: [20, 90],
  },
  talent: {
    regions: regions(40, 35, 55, 55),
    elsewhere: 35,
    types: types(5, 0, -15, -10, 0),
    bounds: [15, 85],
  },
  culture: {
    regions: regions(65, 65, 60, 60),
    elsewhere: 60,
    types: types(10, 0, -5, 5, 15),
    bounds: [30, 95],
  },
  demand: {
    regions: regions(65, 65, 65, 65),
    elsewhere: 65,
    types: types(20, 15, 10, 5, 15),
    bounds: [40, 98],
  },
};

/** What the reader says of the place itself counts for what depends on it. */
const conditionsThere: Record<InfraLevel['id'], number> = { low: -10, medium: 0, high: 10 };

/**
 * Takes plain strings, so that unknown types and regions can be scored too: they get no offset and
 * the elsewhere number.
 */
export function scoreOf(
  dimension: Dimension,
  type: string,
  region: string,
  infra: InfraLevel['id'] = 'medium',
): number {
  const { regions, elsewhere, types, bounds } = tables[dimension];
  // The other four dimensions ignore the reader's choice of infrastructure.
  const depends = dimension === 'infrastructure' || dimension === 'cost';
  const score =
    (regions[region as Region['id']] ?? elsewhere) +
    (types[type as TechType] ?? 0) +
    (depends ? conditionsThere[infra] : 0);
  // Software in the east with low infrastructure comes to 30 - 15 - 10 = 5 and is raised to the
  // lowest bound, 10.
  return Math.min(bounds[1], Math.max(bounds[0], score));
}

/** In the order of the dimensions. */
const weights: Record<TechType | 'other', readonly number[]> = {
  other: [0.25, 0.2, 0.15, 0.2, 0.1, 0.1],
  农业: [0.3, 0.15, 0.15, 0.25, 0.1, 0.15],
  新能源: [0.2, 0.3, 0.2, 0.15, 0.1, 0.1],
  '软件/互联网': [0.35, 0.1, 0.15, 0.25, 0.15, 0.1],
  '制造/交通': [0.3, 0.25, 0.2, 0.15, 0.1, 0.1],
  教育: [0.25, 0.15, 0.15, 0.2, 0.2, 0.2],
};

/**
 * The cast holds because each dimension gets an entry. The place is what finds the column in a
 * list of weights.
 */
const byDimension = (give: (dimension: Dimension, place: number) => number) =>
  Object.fromEntries(dimensions.map((dimension, place) => [dimension, give(dimension, place)])) as Scores;

/**
 * An unknown type gets the weights of “other”. They are returned as they stand in the table and
 * need not add up to 1.
 */
export const getWeightsByTechType = (type: string): Scores =>
  byDimension((_, place) => (weights[type as TechType] ?? weights.other)[place]!);

export type Verdict = 'green' | 'yellow' | 'red';
export type Condition = 'ok' | 'warn' | 'fail';
export type RiskLevel = 'high' | 'medium' | 'low';

/** What can go wrong, each on one dimension. */
export const riskKeys = {
  natural: 'infrastructure',
  cost: 'cost',
  policy: 'policy',
  talent: 'talent',
  culture: 'culture',
  demand: 'demand',
} as const satisfies Record<string, Dimension>;
/**
 * “natural” is the one key that differs from its dimension, infrastructure. The keys are also
 * parts of the text keys on the result page.
 */
export type RiskKey = keyof typeof riskKeys;

export type Assessment = {
  score: number;
  level: Verdict;
  dimensions: Scores;
  weights: Scores;
  /**
   * Effect is not a dimension; it is derived from infrastructure and talent.
   */
  conditions: Record<'infrastructure' | 'cost' | 'talent' | 'effect', Condition>;
  /**
   * The score is that of the dimension behind the risk, so the higher it is, the lower the level.
   */
  risks: { key: RiskKey; level: RiskLevel; score: number }[];
};

/**
 * These limits differ from those of the risks below: a talent score of 35 is still “warn” as a
 * condition but already a high risk.
 */
const conditionAt = (score: number): Condition => (score >= 60 ? 'ok' : score >= 35 ? 'warn' : 'fail');
const riskAt = (score: number): RiskLevel => (score < 40 ? 'high' : score < 65 ? 'medium' : 'low');

/**
 * Without infra the default of scoreOf applies, which is medium.
 */
export function calculateAssessment(
  { type }: Pick<Technology, 'type'>,
  { id }: Pick<Region, 'id'>,
  infra?: InfraLevel['id'],
): Assessment {
  const scores = byDimension((dimension) => scoreOf(dimension, type, id, infra));
  const weights = getWeightsByTechType(type);
  let sum = 0;
  let weight = 0;
  for (const dimension of dimensions) {
    sum += scores[dimension] * weights[dimension];
    weight += weights[dimension];
  }
  // Dividing matters because the weights add up to between 1 and 1.15. For tech-004 in the north
  // the sum is 75.25 over 1.1, which gives 68 and yellow; undivided it would pass for green.
  const score = Math.round(sum / weight);
  // The verdict goes by the rounded score, so 69.8 counts as 70 and is green. Effect takes the
  // mean of infrastructure and talent, ok from 60 and otherwise warn, never fail.
  return {
    score,
    level: score >= 70 ? 'green' : score >= 45 ? 'yellow' : 'red',
    dimensions: scores,
    weights,
    conditions: {
      infrastructure: conditionAt(scores.infrastructure),
      cost: conditionAt(scores.cost),
      talent: conditionAt(scores.talent),
      effect: (scores.infrastructure + scores.talent) / 2 >= 60 ? 'ok' : 'warn',
    },
    risks: (Object.keys(riskKeys) as RiskKey[]).map((key) => ({
      key,
      level: riskAt(scores[riskKeys[key]]),
      score: scores[riskKeys[key]],
    })),
  };
}
