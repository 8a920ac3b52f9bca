/*
 * Counts the answers, points and seconds of one learning activity and passes them on while it
 * runs, when it ends and when its page is left. The session lives in variables that the inner
 * functions share, so start has to come before answerQuestion and end, which otherwise warn and do
 * nothing. Each answer is kept on the device at once, or sent as a check-in if it can't be kept.
 * Ending sends a practice record and a check-in and adds to the totals on the device. Leaving the
 * page does its part without the service, and the key it sets stops a later end from adding to the
 * totals again.
 */
import { dayKey } from '@/lib/day';
import { type Store, safeStore } from '@/lib/device/storage';
import { addToDay, addToTotals, type Counts } from './kept';
import { keep, practiceList } from './kept-lists';
import type { LearningService } from './learning-service';
import { keepMessage, messageIds } from './outbox';
import { practiceCopy } from './practice';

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

/**
 * Order in the list decides, because a longer word can contain a shorter one:
 * "/Grammar-Practice.html?lv=2" gives grammar-practice with level "2", and would give
 * grammar-learning if "grammar" came first. An empty "lv" falls through to "level", then to "all".
 * A path with none of the words gives undefined.
 */
export function activityOf({
  pathname,
  search,
}: Pick<Location, 'pathname' | 'search'>): { type: string; level: string } | undefined {
  const path = pathname.toLowerCase();
  const type = activities.find(([word]) => path.includes(word))?.[1];
  const query = new URLSearchParams(search);
  return type && { type, level: query.get('lv') || query.get('level') || 'all' };
}

/**
 * Every session starts from this one object, so counts must be replaced by a new object and not
 * changed in place.
 */
const none: Counts = { questions: 0, correct: 0, duration_sec: 0, points: 0 };

/**
 * The service is looked up anew for each save, so one that is put on the window after this call is
 * still found.
 */
export function learningTracker({
  store = safeStore(),
  service = () => window.KorvaLearningService,
  now = Date.now,
}: {
  store?: Store;
  service?: () => LearningService | undefined;
  now?: () => number;
} = {}) {
  const newId = messageIds(now);
  let type = 'unknown';
  let level = 'unknown';
  let startedAt: number | undefined;
  let counted = none;
  /** The account adds up what a session of this name tells it. */
  let session = '';
  /** The page was left during this session: its counts stand in the totals, and its practice is kept, under this key. */
  let left = '';
  // Not reset by begin, so that keys stay different across sessions, too.
  let lastStamp = 0;

  // Compares with undefined, since a clock that reads 0 is a valid start.
  const tracking = () => startedAt !== undefined;
  const seconds = () => (startedAt === undefined ? 0 : Math.round((now() - startedAt) / 1000));
  const counts = (): Counts => ({ ...counted, duration_sec: seconds() });
  const today = () => dayKey(new Date(now()));

  function begin(): void {
    startedAt = now();
    counted = none;
    session = newId();
    left = '';
  }

  // The stamp is the time, but at least one more than the last: two calls at 1000 get 1000 and
  // 1001, so their keys differ even within a millisecond. After the page was left, the key from
  // then is used again, so that both records stand for the same practice.
  function practice(of: Counts) {
    lastStamp = Math.max(now(), lastStamp + 1);
    return { ref_key: left || `${type}-${today()}-${lastStamp}`, progress: 100, day: today(), ...of };
  }

  function report(
    what: string,
    saving: Promise<{ ok: boolean; source?: string; reason?: string }> | undefined,
  ): void {
    // Without a service there is no promise and nothing is logged. A rejection ends here as a
    // warning, so callers need not wait or catch.
    saving?.then(
      ({ ok, source = 'cloud', reason }) =>
        console.info(`[learning-tracker] ${what} ${ok ? `saved (${source})` : `not saved: ${reason}`}`),
      (error) => console.warn(`[learning-tracker] ${what} failed:`, error),
    );
  }

  // Sends the running sum of the session, not what was added since the last check-in, along with
  // the session's name.
  const saveDay = () => report('check-in', service()?.saveCheckIn({ day: today(), ...counts(), session }));

  function addToTotalsOnce(of: Counts): void {
    if (!left && !addToTotals(store, of)) console.warn('[learning-tracker] totals not saved');
  }

  const tracker: LearningTracker = {
    start(newType, newLevel) {
      if (tracking()) {
        console.warn('[learning-tracker] a session was still running and has been recorded');
        // Has to run before type and level change, because the record of the old session is named
        // after its type.
        tracker.end();
      }
      type = newType || 'unknown';
      level = newLevel || 'unknown';
      begin();
    },

    answerQuestion(isCorrect, points) {
      if (!tracking()) return console.warn('[learning-tracker] no session is running');
      counted = {
        ...counted,
        questions: counted.questions + 1,
        correct: counted.correct + (isCorrect ? 1 : 0),
      };
      // Points are added before the message below is built, so that it includes them.
      tracker.addScore(points);
      // Pages can end without a word, so each answer is made safe at once.
      if (!keepMessage(store, session, addToDay(today(), counts()))) saveDay();
    },

    addScore(points) {
      // Missing points or ones that are not a number count as 0; otherwise one NaN would spoil the
      // sum for the rest of the session.
      counted = { ...counted, points: counted.points + (Number(points) || 0) };
    },

    // Can still be read after the end: answers and points stay until the next start, while the
    // duration is 0 once no session runs. Accuracy is a whole percentage, so 2 of 3 gives 67.
    getStats: () => ({
      activityType: type,
      activityLevel: level,
      questionsAnswered: counted.questions,
      questionsCorrect: counted.correct,
      totalScore: counted.points,
      durationSec: seconds(),
      accuracy: counted.questions ? Math.round((counted.correct / counted.questions) * 100) : 0,
    }),

    end(overrides) {
      if (!tracking()) return console.warn('[learning-tracker] no session is running');
      const { questions, correct, duration_sec, score } = overrides ?? {};
      const tracked = counts();
      // An override of 0 counts as not given: with 5 tracked questions, { questions: 0 } still
      // records 5.
      const whole = {
        questions: questions || tracked.questions,
        correct: correct || tracked.correct,
        duration_sec: duration_sec || tracked.duration_sec,
        points: score || tracked.points,
      };
      report('practice', service()?.savePracticeRecord(practice(whole)));
      saveDay();
      addToTotalsOnce(whole);
      // Cleared last, because the check-in above still takes its seconds from the start time.
      startedAt = undefined;
    },

    saveProgress() {
      if (tracking()) report('practice', service()?.savePracticeRecord(practice(counts())));
    },

    isTracking: tracking,
  };

  return {
    tracker,
    /** The page is being left: a last chance to count, without any request. */
    leave() {
      if (!tracking() || !counted.questions) return;
      // Must come before the key is set below, which makes addToTotalsOnce skip. If the page is
      // left a second time, the totals stay as they are and the practice is kept under the same
      // key.
      addToTotalsOnce(counts());
      const copy = practiceCopy(practice(counts()));
      keep(store, practiceList, copy);
      left = copy.ref_key;
    },
    /** The browser shows the page again as it was left; what follows is a session of its own. */
    comeBack() {
      // Starting ends the old session first. That one is recorded under the key it was left with
      // and adds nothing more to the totals, and the new one begins at zero with the same type and
      // level.
      if (tracking() && left) tracker.start(type, level);
    },
  };
}
