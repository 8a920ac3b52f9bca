/** The points of grammar as their sheet needs them, and what belongs together. */
import type { SyllabusGrammarRecord, SyllabusRecord } from '../syllabus-record';

/** A point with the level and the index that name it. */
export type Point = Omit<SyllabusGrammarRecord, 'examples'> & { lv: string; i: number };

export function allPoints({ grammar = {} }: Partial<SyllabusRecord>): Point[] {
  return Object.entries(grammar).flatMap(([lv, points]) =>
    points.map(({ cat = '', name = '', item = '', content = '' }, i) => ({
      cat,
      name,
      item,
      content,
      lv,
      i,
    })),
  );
}

/** The address names a point by its place, else by its name. */
export function findPoint(points: Point[], asked: URLSearchParams): Point | undefined {
  const lv = asked.get('lv') || '1';
  const i = Number(asked.get('i'));
  return (
    points.find((point) => point.lv === lv && point.i === i) ??
    points.find(({ name }) => name && name === asked.get('nm'))
  );
}

/** The first clause of its text. */
export function clauseOf({ content }: Point): string {
  const whole = content.replace(/\s+/g, ' ').trim();
  const clause = whole.split(/[：:，,。；（(]/)[0]!.trim() || whole;
  return clause.length > 12 ? `${clause.slice(0, 12)}…` : clause;
}

/** What a point is called; without a name, its text stands for it. */
export const labelOf = (point: Point): string => point.name || point.item || clauseOf(point) || '—';

/** The short pieces of its text. */
export const examplesOf = ({ content }: Point): string[] =>
  content.split(/[、，,；;/·\s]+/).filter((piece) => piece && piece !== '—' && piece.length <= 14);

export type Found = {
  point: Point;
  total: number;
  sameCat: Point[];
  sameLv: Point[];
  before?: Point;
  after?: Point;
};

export function collect(points: Point[], point: Point): Found {
  const place = points.indexOf(point);
  const others = points.filter((other) => other !== point);
  return {
    point,
    total: points.length,
    sameCat: others.filter(({ cat }) => cat && cat === point.cat),
    sameLv: others.filter(({ lv }) => lv === point.lv),
    before: points[place - 1],
    after: points[place + 1],
  };
}
