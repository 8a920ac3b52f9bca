/** The placement test: which questions it asks, how the level moves, and which one it decides. Nothing here is drawn. */
import { shuffled } from '@/lib/chance';
import { passMark } from '@/lib/progress/placement';
import { type PlacementItemRecord, soundOf } from './item';

export type Mode = {
  /** As the result names it: `adaptive`, `quick`, or `target4` for the check of one level. */
  name: string;
  /** The level under check. It never moves. */
  target?: number;
  /** The address asks for the quick test, whether or not a target overrides it. */
  quick: boolean;
  start: number;
  /** Questions in a segment, and segments. */
  size: number;
  count: number;
};

export function modeOf(address: URLSearchParams): Mode {
  const target = Number.parseInt(address.get('target') ?? '', 10);
  const quick = address.get('quick') === '1';
  if (target >= 1 && target <= 7)
    return { name: `target${target}`, target, quick, start: target, size: 20, count: 1 };
  return quick
    ? { name: 'quick', quick, start: 3, size: 6, count: 2 }
    : { name: 'adaptive', quick, start: 3, size: 8, count: 3 };
}

export type Answered = { item: PlacementItemRecord; right: boolean };

export type Test = {
  mode: Mode;
  bank: PlacementItemRecord[];
  /** The sources of questions from earlier tests, which showed their answers: they come when nothing else is left. */
  lately?: string[];
  /** Every question drawn so far, in the order of asking. */
  queue: PlacementItemRecord[];
  /** The place of the current one. */
  idx: number;
  log: Answered[];
  segNo: number;
  /** Right answers in the current segment, and in the last one played. */
  segRight: number;
  lastRight: number;
  level: number;
};

const inRange = (level: number) => Math.min(7, Math.max(1, level));

/** The items of a level. Where they are too few, those of its neighbours join them, the nearest first. */
export function poolOf(bank: PlacementItemRecord[], level: number, size: number): PlacementItemRecord[] {
  const of = (wanted: number) => bank.filter((item) => item.level === wanted);
  const pool = of(level);
  for (const distance of [1, 2, 3])
    if (pool.length < size) pool.push(...of(level - distance), ...of(level + distance));
  return pool;
}

/** New questions, their types in turn. Two that were made from the same source never stand in one test. */
export function drawSegment(
  { bank, queue, mode, lately = [] }: Pick<Test, 'bank' | 'queue' | 'mode' | 'lately'>,
  level: number,
  random = Math.random,
): PlacementItemRecord[] {
  const sources = new Set(queue.flatMap(({ sourceRef }) => sourceRef ?? []));
  const isNew = (item: PlacementItemRecord) => !item.sourceRef || !sources.has(item.sourceRef);
  const byType = new Map<string, PlacementItemRecord[]>();
  for (const item of poolOf(bank, level, mode.size))
    if (!queue.includes(item) && isNew(item)) byType.set(item.type, [...(byType.get(item.type) ?? []), item]);
  const wasAsked = ({ sourceRef = '' }: PlacementItemRecord) => Number(lately.includes(sourceRef));
  const lists = [...byType.values()].map((list) =>
    shuffled(list, random).sort((a, b) => wasAsked(a) - wasAsked(b)),
  );

  const drawn: PlacementItemRecord[] = [];
  for (let pass = 0, taken = -1; drawn.length < mode.size && drawn.length > taken; pass++) {
    taken = drawn.length;
    for (const list of lists) {
      const item = list[pass];
      if (!item || drawn.length === mode.size || !isNew(item)) continue;
      drawn.push(item);
      if (item.sourceRef) sources.add(item.sourceRef);
    }
  }
  return drawn;
}

/** Without questions, its queue is empty. */
export function begin(
  mode: Mode,
  bank: PlacementItemRecord[],
  lately: string[] = [],
  random = Math.random,
): Test {
  const test = { mode, bank, lately, queue: [], idx: 0, log: [], segNo: 0, segRight: 0, lastRight: 0 };
  return { ...test, level: mode.start, queue: drawSegment(test, mode.start, random) };
}

/** A segment moves the level by its share of right answers; missing questions count as wrong. */
function moved(level: number, accuracy: number): number {
  const step = accuracy >= 0.75 ? 2 : accuracy >= 0.5 ? 1 : accuracy >= 0.25 ? 0 : -2;
  return inRange(level + step);
}

export const isOver = ({ idx, queue }: Test): boolean => idx >= queue.length;

/** The learner leaves the current question: the next one, the next segment, or the end. */
export function advance(test: Test, right: boolean, random = Math.random): Test {
  const item = test.queue[test.idx]!;
  const next: Test = {
    ...test,
    idx: test.idx + 1,
    log: [...test.log, { item, right }],
    segRight: test.segRight + Number(right),
  };
  const { mode } = test;
  if (!isOver(next) || mode.target) return next;
  const level = moved(next.level, next.segRight / mode.size);
  const ended = { ...next, level, segNo: next.segNo + 1, segRight: 0, lastRight: next.segRight };
  return ended.segNo === mode.count
    ? ended
    : { ...ended, queue: [...ended.queue, ...drawSegment(ended, level, random)] };
}

/** Asks something else, and nothing more to hear: the device turned out to be silent. */
export function withoutSound(test: Test, random = Math.random): Test {
  const { queue, idx, mode, level, lately } = test;
  const bank = test.bank.filter((item) => !soundOf(item));
  const asked = queue.slice(0, idx);
  const kept = queue.slice(idx).filter((item) => !soundOf(item));
  const size = queue.length - asked.length - kept.length;
  const others = drawSegment(
    { bank, lately, queue: [...asked, ...kept], mode: { ...mode, size } },
    level,
    random,
  );
  return { ...test, bank, queue: [...asked, ...others, ...kept] };
}

/** Whether the current question is the last of the test. */
export const isLast = ({ idx, queue, segNo, mode }: Test): boolean =>
  idx + 1 === queue.length && segNo + 1 === mode.count;

export type Skill = 'listening' | 'reading' | 'writing' | 'vocab';

export const skillOf: Record<string, Skill> = {
  listen_dictation_input: 'listening',
  read_cloze_pick: 'reading',
  write_pinyin_input: 'writing',
  order_input: 'writing',
  translate_cn_to_foreign_input: 'writing',
  translate_foreign_to_cn_input: 'writing',
  vocab_pick: 'vocab',
  common_multi_select: 'vocab',
};

export type Tallies = Partial<Record<Skill, { n: number; ok: number }>>;

export type Decision = {
  level: number;
  right: number;
  total: number;
  /** In percent. */
  acc: number;
  /** In the order in which the skills came up. */
  bySkill: Tallies;
  /** Nothing after a test without a mistake. */
  weakest?: Skill;
  /** Whether the level under check is confirmed. */
  passed: boolean;
  /** The highest level whose words the learner has shown to know; 0 for none. */
  proven: number;
  /** The level below the decided one that went worst, unless all below were answered without a mistake. */
  unsure?: number;
};

/** How many answers of a level were right, from 0 to 1. */
function shareIn(log: Answered[], level: number, ifNone: number): number {
  const asked = log.filter(({ item }) => item.level === level);
  return asked.length ? asked.filter(({ right }) => right).length / asked.length : ifNone;
}

/** As many right answers as move the level up. */
const enough = 0.5;

function unsureLevel(log: Answered[], decided: number): number | undefined {
  const shareAt = (level: number) => shareIn(log, level, 1);
  const below = Array.from({ length: decided - 1 }, (_, i) => i + 1).filter((level) => shareAt(level) < 1);
  return below.sort((a, b) => shareAt(a) - shareAt(b))[0];
}

export function decide({ log, level, lastRight, mode }: Test): Decision {
  const total = log.length || 1;
  const right = log.filter((entry) => entry.right).length;
  const acc = Math.round((right / total) * 100);
  const bySkill: Tallies = {};
  for (const entry of log) {
    const tally = (bySkill[skillOf[entry.item.type] ?? 'vocab'] ??= { n: 0, ok: 0 });
    tally.n++;
    if (entry.right) tally.ok++;
  }
  const share = (skill: Skill) => bySkill[skill]!.ok / bySkill[skill]!.n;
  const found = Object.keys(bySkill) as Skill[];
  const last = lastRight / mode.size;
  const step = last >= 0.9 && acc >= 75 ? 1 : last <= 0.1 ? -1 : 0;
  const decided = mode.target ?? inRange(level + step);
  const passed = acc >= passMark;
  const isKnown = mode.target ? passed : shareIn(log, decided, 0) >= enough;
  return {
    level: decided,
    right,
    total,
    acc,
    bySkill,
    weakest: found
      .filter((skill) => share(skill) < 1)
      .reduce<Skill | undefined>(
        (weakest, skill) => (weakest && share(weakest) <= share(skill) ? weakest : skill),
        undefined,
      ),
    passed,
    proven: isKnown ? decided : mode.target ? 0 : decided - 1,
    unsure: mode.target ? undefined : unsureLevel(log, decided),
  };
}
