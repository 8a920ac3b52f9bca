/** The rules of the exam screen: what shows, where the learner stands in the paper, and where they can go. */
import { type Range, type Section, sectionOf } from './sections';

/** The two ways to take a paper. */
export const modes = {
  exam: {
    /** Later sections open in their order. */
    lockSections: true,
    /** Each section has its own countdown. */
    independentTimer: true,
    /** Recordings can be heard only as often as their question allows. */
    audioPlayOnce: true,
    hideBottomNav: true,
    freeJump: false,
    /** The paper can be handed in early only once every question has an answer. */
    submitNeedAllDone: true,
  },
  practice: {
    lockSections: false,
    independentTimer: false,
    audioPlayOnce: false,
    hideBottomNav: false,
    freeJump: true,
    submitNeedAllDone: false,
  },
};

export type ModeKey = keyof typeof modes;

/** What a paper asks: its sections, with the questions of each. */
export type Plan = { sections: Section[]; ranges: Range[] };

export type Phase =
  /** The learner reads what to expect; no clock runs. */
  | 'notice'
  | 'question'
  /** The time of a section is up; the learner decides when the next one begins. */
  | 'transition'
  | 'handing in'
  /** The result is there and opens as soon as its page can be reached. */
  | 'done';

/** Where a learner stands in a paper: the question on screen, and what is open and left of each section. */
export type Place = {
  index: number;
  currentSection: number;
  sectionLocked: boolean[];
  /** In seconds. */
  sectionTimeLeft: number[];
};

export type Sitting = Place & { phase: Phase; mode: ModeKey };

export function newSitting({ sections }: Plan, mode: ModeKey = 'exam'): Sitting {
  return {
    phase: 'notice',
    mode,
    index: 0,
    currentSection: 0,
    sectionLocked: modes[mode].lockSections ? [false, true, true] : sections.map(() => false),
    sectionTimeLeft: sections.map(({ duration }) => duration),
  };
}

/** The first question, or the place where an earlier sitting was left. */
export function begin(plan: Plan, mode: ModeKey, left?: Place): Sitting {
  const fresh: Sitting = { ...newSitting(plan, mode), phase: 'question' };
  if (!left) return fresh;
  const index = plan.ranges.some(([first, last]) => left.index >= first && left.index <= last)
    ? left.index
    : 0;
  const sameLength = <T>(kept: T[], own: T[]) => (kept?.length === own.length ? [...kept] : own);
  return {
    ...fresh,
    index,
    currentSection:
      left.currentSection && plan.sections[left.currentSection]
        ? left.currentSection
        : sectionOf(plan.ranges, index),
    sectionTimeLeft: sameLength(left.sectionTimeLeft, fresh.sectionTimeLeft),
    sectionLocked: sameLength(left.sectionLocked, fresh.sectionLocked),
  };
}

/** What leads to a question: the next or the previous one, its number in the answer card, or the strict plain list. */
export type Way = 'step' | 'card' | 'list';

/** Why a question can't be shown now, by the name of the text that says so; nothing when the way is free. */
export function refusal(
  sitting: Sitting,
  { ranges }: Plan,
  index: number,
  way: Way,
): 'finishThis' | 'finishEarlier' | 'noWayBack' | undefined {
  const section = sectionOf(ranges, index);
  const isLater = section > sitting.currentSection;
  if (isLater && way === 'list') return 'finishThis';
  if (isLater && way === 'card' && modes[sitting.mode].lockSections) return 'finishEarlier';
  if (isOver(sitting, section) || (way === 'list' && isClosed(sitting, section))) return 'noWayBack';
  return undefined;
}

export const goTo = (sitting: Sitting, { ranges }: Plan, index: number): Sitting => ({
  ...sitting,
  index,
  currentSection: sectionOf(ranges, index),
});

/** Whether the time of a section is up. */
export const isOver = ({ mode, sectionTimeLeft }: Sitting, section: number) =>
  modes[mode].independentTimer && !sectionTimeLeft[section];

/** Whether the plain list shows a section as closed. */
export const isClosed = ({ sectionLocked, currentSection }: Sitting, section: number) =>
  sectionLocked[section]! && section !== currentSection;

/** One second less for the section on screen. */
export function tick(sitting: Sitting): Sitting {
  const sectionTimeLeft = [...sitting.sectionTimeLeft];
  sectionTimeLeft[sitting.currentSection] = Math.max(0, sectionTimeLeft[sitting.currentSection]! - 1);
  return { ...sitting, sectionTimeLeft };
}

export const timeLeft = ({ sectionTimeLeft }: Sitting) =>
  sectionTimeLeft.reduce((sum, seconds) => sum + seconds, 0);

export function closeSection(sitting: Sitting): Sitting {
  const sectionLocked = [...sitting.sectionLocked];
  sectionLocked[sitting.currentSection] = true;
  return { ...sitting, phase: 'transition', sectionLocked };
}

/** Nothing after the last section. */
export function openNextSection(sitting: Sitting, plan: Plan): Sitting | undefined {
  const range = plan.ranges[sitting.currentSection + 1];
  return range && { ...goTo(sitting, plan, range[0]), phase: 'question' };
}

/** Whether the bar offers to hand in; the end of the paper always does. */
export const canHandIn = ({ phase, mode }: Sitting, unanswered: number) =>
  phase === 'question' && (!modes[mode].submitNeedAllDone || !unanswered);
