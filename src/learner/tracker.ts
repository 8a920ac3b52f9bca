import { readSession } from '@/cloud/session-record';
import { dayKey } from '@/lib/day';
import { readRecord, type Store, safeStore, writeJson } from '@/lib/storage';
import {
  addToTotals,
  type Counts,
  countNames,
  countsOf,
  keepCheckIn,
  keptCheckIn,
  larger,
  somethingWaits,
} from './kept';
import type { LearningService } from './learning-service';

export type TrackerStats = {
  activityType: string;
  activityLevel: string;
  questionsAnswered: number;
  questionsCorrect: number;
  totalScore: number;
  durationSec: number;
  accuracy: number;
};

/** Counts the answers of one activity and records it when it ends. */
export interface LearningTracker {
  start(type?: string, level?: string): void;
  answerQuestion(isCorrect: boolean, score?: number): void;
  addScore(score?: number): void;
  getStats(): TrackerStats;
  end(overrides?: { questions?: number; correct?: number; score?: number; duration_sec?: number }): void;
  saveProgress(): void;
  isTracking(): boolean;
}

declare global {
  interface Window {
    LearningTracker?: LearningTracker;
  }
}

/** What an address is about: the first word that its path contains. */
const activities = [
  ['flash-practice', 'flash-practice'],
  ['listening-practice', 'listening-practice'],
  ['speaking-practice', 'speaking-practice'],
  ['sentence-making', 'sentence-making'],
  ['grammar-practice', 'grammar-practice'],
  ['auto-listening', 'auto-listening'],
  ['quick-practice', 'quick-practice'],
  ['vocab', 'vocab-learning'],
  ['grammar', 'grammar-learning'],
  ['exam', 'exam-test'],
  ['ai-teacher', 'ai-teacher'],
  ['learn', 'learning'],
] as const;

export function activityOf({
  pathname,
  search,
}: Pick<Location, 'pathname' | 'search'>): { type: string; level: string } | undefined {
  const path = pathname.toLowerCase();
  const type = activities.find(([word]) => path.includes(word))?.[1];
  const query = new URLSearchParams(search);
  return type && { type, level: query.get('lv') || query.get('level') || 'all' };
}

/** A day as it stood when a session began. */
type Day = {
  date: string;
  /** Counted by this device. */
  own: Counts;
  /** What the account has, or will have once the device's copy has gone up. */
  known: Counts;
  /** The account has answered. */
  read?: true;
  caughtUp?: Promise<void>;
};

type Saved = { ok: boolean; source?: string; reason?: string };

const none = countsOf(undefined);
const ownKey = 'korva_learning_today';

function sum(a: Counts, b: Counts, sign = 1): Counts {
  return countsOf(Object.fromEntries(countNames.map((name) => [name, a[name] + sign * b[name]])));
}

export function learningTracker({
  store = safeStore(),
  service = () => window.KorvaLearningService,
  now = Date.now,
  who = () => String(readSession()?.userId ?? ''),
}: {
  store?: Store;
  service?: () => LearningService | undefined;
  now?: () => number;
  who?: () => string;
} = {}) {
  let type = 'unknown';
  let level = 'unknown';
  let startedAt: number | undefined;
  let answered = 0;
  let correct = 0;
  let score = 0;
  /** The page was left during this session, and its counts stand in the totals already. */
  let inTotals = false;
  let lastStamp = 0;
  let day = openDay();

  const tracking = () => startedAt !== undefined;
  const seconds = () => (startedAt === undefined ? 0 : Math.round((now() - startedAt) / 1000));
  const counts = (): Counts => ({ questions: answered, correct, duration_sec: seconds(), points: score });

  function openDay(): Day {
    const date = dayKey(new Date(now()));
    return { date, own: ownCounts(date), known: countsOf(keptCheckIn(store, date)) };
  }

  /** What this device has counted on a day for whoever is signed in now. */
  function ownCounts(date: string): Counts {
    const stored = readRecord(store, ownKey);
    return stored['day'] === date && stored['who'] === who() ? countsOf(stored) : none;
  }

  async function readDay(opened: Day, from: LearningService): Promise<void> {
    const answer = await from.getTodayProgress();
    if (!answer.ok || answer.source === 'local') return;
    opened.known = larger(opened.known, countsOf(answer.data));
    opened.read = true;
  }

  /** Sends whatever an earlier page couldn't, and reads what the account has of the day. */
  async function catchUp(opened: Day, from: LearningService): Promise<void> {
    await readDay(opened, from);
    if (!opened.read || !somethingWaits(store)) return;
    await from.syncLocalToCloud();
    await readDay(opened, from);
  }

  /**
   * A check-in replaces the day's row, so it carries the whole day: the session added to what was known when it began,
   * and never less than what this device alone has counted.
   */
  async function checkIn(session: Counts, to: LearningService): Promise<Saved> {
    const date = dayKey(new Date(now()));
    const opened = day.date === date ? day : openDay();
    const own = sum(ownCounts(date), session);
    writeJson(store, ownKey, { day: date, who: who(), ...own });
    const whole = () => ({
      day: date,
      ...larger(own, sum(opened.known, sum(own, opened.own, -1))),
    });
    // The page may be gone before the cloud answers.
    const kept = keepCheckIn(store, whole());
    if (!opened.read) {
      await opened.caughtUp;
      if (!opened.read) await readDay(opened, to);
      // Without its copy, the day has gone up with the things that waited.
      if (kept && !keptCheckIn(store, date)) return { ok: true };
    }
    return to.saveCheckIn({ ...whole(), counted: true });
  }

  function savePractice(session: Counts): void {
    const date = dayKey(new Date(now()));
    lastStamp = Math.max(now(), lastStamp + 1);
    const record = { ref_key: `${type}-${date}-${lastStamp}`, progress: 100, day: date, ...session };
    const to = service();
    if (to) report('practice', to.savePracticeRecord(record));
  }

  function report(what: string, saving: Promise<Saved>): void {
    saving.then(
      ({ ok, source = 'cloud', reason }) =>
        console.info(`[learning-tracker] ${what} ${ok ? `saved (${source})` : `not saved: ${reason}`}`),
      (error) => console.warn(`[learning-tracker] ${what} failed:`, error),
    );
  }

  function addOnce(session: Counts): void {
    if (!inTotals && !addToTotals(store, session)) console.warn('[learning-tracker] totals not saved');
    inTotals = true;
  }

  const tracker: LearningTracker = {
    start(newType, newLevel) {
      if (tracking()) {
        console.warn('[learning-tracker] a session was still running and has been recorded');
        tracker.end();
      }
      type = newType || 'unknown';
      level = newLevel || 'unknown';
      startedAt = now();
      answered = correct = score = 0;
      inTotals = false;
      day = openDay();
      const from = service();
      if (from) day.caughtUp = catchUp(day, from);
    },

    answerQuestion(isCorrect, points) {
      if (!tracking()) return console.warn('[learning-tracker] no session is running');
      answered++;
      if (isCorrect) correct++;
      tracker.addScore(points);
    },

    addScore(points) {
      score += Number(points) || 0;
    },

    getStats: () => ({
      activityType: type,
      activityLevel: level,
      questionsAnswered: answered,
      questionsCorrect: correct,
      totalScore: score,
      durationSec: seconds(),
      accuracy: answered ? Math.round((correct / answered) * 100) : 0,
    }),

    end(overrides = {}) {
      if (!tracking()) return console.warn('[learning-tracker] no session is running');
      const tracked = counts();
      const session = {
        questions: overrides.questions || tracked.questions,
        correct: overrides.correct || tracked.correct,
        duration_sec: overrides.duration_sec || tracked.duration_sec,
        points: overrides.score || tracked.points,
      };
      savePractice(session);
      const to = service();
      if (to) report('check-in', checkIn(tracked, to));
      addOnce(session);
      startedAt = undefined;
    },

    saveProgress() {
      if (tracking()) savePractice(counts());
    },

    isTracking: tracking,
  };

  return {
    tracker,
    /** The page is being left: a last chance to count, without any request. */
    leave() {
      if (tracking() && answered) addOnce(counts());
    },
    /** The browser shows the page again as it was left; what follows is a session of its own. */
    comeBack() {
      if (tracking() && inTotals) tracker.start(type, level);
    },
  };
}
