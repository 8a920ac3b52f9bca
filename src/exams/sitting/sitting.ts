/** Where a learner stands in a paper: the question on screen, and what is open and left of each section. */
import { sharedKeys } from '@/lib/shared-keys';
import { isRecord, readJson, remove, type Store } from '@/lib/storage';
import type { RawAnswer } from '@/questions/record';
import { type Range, type Section, sectionOf } from './sections';
import { sayNotice } from './texts';

export type Sitting = {
  index: number;
  currentSection: number;
  sectionLocked: boolean[];
  /** In seconds. */
  sectionTimeLeft: number[];
};

/** The two ways to take a paper. */
export const MODE_CONFIG = {
  exam: {
    get name() {
      return sayNotice('m1');
    },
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
    get name() {
      return sayNotice('m2');
    },
    lockSections: false,
    independentTimer: false,
    audioPlayOnce: false,
    hideBottomNav: false,
    freeJump: true,
    submitNeedAllDone: false,
  },
};

export type ModeKey = keyof typeof MODE_CONFIG;

export function newSitting(sections: Section[], locked: boolean): Sitting {
  return {
    index: 0,
    currentSection: 0,
    sectionLocked: locked ? [false, true, true] : sections.map(() => false),
    sectionTimeLeft: sections.map(({ duration }) => duration),
  };
}

export function goTo(sitting: Sitting, index: number, ranges: Range[]): Sitting {
  return { ...sitting, index, currentSection: sectionOf(ranges, index) };
}

/** One second less for the section on screen. */
export function tick(sitting: Sitting): Sitting {
  const sectionTimeLeft = [...sitting.sectionTimeLeft];
  sectionTimeLeft[sitting.currentSection] = Math.max(0, sectionTimeLeft[sitting.currentSection]! - 1);
  return { ...sitting, sectionTimeLeft };
}

export function closeSection(sitting: Sitting): Sitting {
  const sectionLocked = [...sitting.sectionLocked];
  sectionLocked[sitting.currentSection] = true;
  return { ...sitting, sectionLocked };
}

export const timeLeft = ({ sectionTimeLeft }: Sitting) =>
  sectionTimeLeft.reduce((sum, seconds) => sum + seconds, 0);

/** A sitting as it is kept on the device after every answer. */
export type SavedSittingRecord = Sitting & {
  paperKey: string;
  savedAt: number;
  answers: RawAnswer[];
  /** When it was begun. */
  startTime?: number;
};

export const saveKey = (paperKey: string) => sharedKeys.sitting + paperKey;

/** The kept sitting of a paper. One that no longer fits the paper is removed. */
export function savedSitting(
  store: Store | undefined,
  paperKey: string,
  questions: number,
): SavedSittingRecord | undefined {
  const kept = readJson(store, saveKey(paperKey));
  if (!isRecord(kept) || !kept['answers'] || kept['paperKey'] !== paperKey) return undefined;
  if (Array.isArray(kept['answers']) && kept['answers'].length === questions)
    return kept as SavedSittingRecord;
  remove(store, saveKey(paperKey));
  return undefined;
}

/** Puts a kept sitting in the place of a new one. */
export function resume(fresh: Sitting, saved: SavedSittingRecord, ranges: Range[]): Sitting {
  const index = ranges.some(([first, last]) => saved.index >= first && saved.index <= last) ? saved.index : 0;
  const { sectionTimeLeft, sectionLocked } = saved;
  return {
    index,
    currentSection:
      fresh.sectionTimeLeft[saved.currentSection] === undefined || !saved.currentSection
        ? sectionOf(ranges, index)
        : saved.currentSection,
    sectionTimeLeft:
      sectionTimeLeft?.length === fresh.sectionTimeLeft.length ? [...sectionTimeLeft] : fresh.sectionTimeLeft,
    sectionLocked:
      sectionLocked?.length === fresh.sectionLocked.length ? [...sectionLocked] : fresh.sectionLocked,
  };
}
