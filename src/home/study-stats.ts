/*
 * Keeps a record of answered questions in the device's storage, nested by day, then by level, down
 * to a small bucket of counts. Every method reads the record afresh, so nothing is held in memory
 * between calls and pages that share the storage see the same figures. Writing goes through add,
 * which also drops old days and then tells the page; the reading methods reduce buckets to
 * figures. Stored data passes through dayOf and bucketOf first, so damaged parts count as zero.
 */
import { dayKey } from '@/lib/day';
import type { LearnerKey } from '@/lib/device/keys';
import { isRecord, readRecord, remove, type Store, safeStore, writeJson } from '@/lib/device/storage';

/** One answered question. */
export type StudyAnswer = {
  /** The training level, "1" to "7"; "7" stands for the band 7–9. */
  level?: string | number;
  correct?: unknown;
  /** Time spent on the question, in milliseconds. */
  ms?: number | string;
  /** Ids of the words that the question exercises. */
  vocab?: readonly string[];
};

/**
 * The stored form: questions, right answers, milliseconds, and word ids as keys. Keys make a
 * repeated word count once and let buckets be merged by plain assignment.
 */
export type StudyBucket = { q: number; ok: number; ms: number; words: Record<string, 1> };
export type StudyDayFigures = {
  questions: number;
  correct: number;
  words: number;
  ms: number;
  /** Whole percent of correct answers. */
  rate: number;
};
/**
 * Here days counts the days with at least one question, and wordCount the different words over all
 * of them.
 */
export type StudyLevelTotal = {
  questions: number;
  correct: number;
  ms: number;
  days: number;
  words: Record<string, 1>;
  wordCount: number;
};

/** What the learner did, by day and level. */
export type StudyStats = ReturnType<typeof studyStats>;

declare global {
  interface Window {
    KorvaStats?: StudyStats;
  }
  interface DocumentEventMap {
    'korva:stats-changed': CustomEvent<{ level: string }>;
  }
}

/**
 * The figures of studyStats and figuresOfToday both come from this key; under another name the
 * record kept so far would no longer be found.
 */
const key = 'korvaStats_v1' as LearnerKey<'sum', 'follows'>;
const daysKept = 120;
/** A question left open counts no longer than this. */
const longestAnswer = 180_000;

/**
 * Storage, page and clock can be handed in. The methods lean on these arguments and not on this,
 * so one can be passed along by itself, as in map(stats.fmtMinutes).
 */
export function studyStats(store: Store | undefined = safeStore(), page = document, now = () => new Date()) {
  const today = () => dayKey(now());

  return {
    KEY: key,
    dateKey: (date = now()) => dayKey(date),

    add(answer?: StudyAnswer): StudyBucket {
      const { level, correct, ms, vocab } = answer ?? {};
      // A missing, empty or zero level counts as level 1, and 3 and '3' share one bucket.
      const levelKey = String(level || '1');
      const record = readRecord(store, key);
      const day = dayOf(record, today());
      const bucket = bucketOf(day[levelKey]);

      bucket.q += 1;
      if (correct) bucket.ok += 1;
      const time = Number(ms);
      // Text that is no number gives NaN, which is not above zero, so it adds nothing, like a
      // negative time. 200,000 is cut to 180,000.
      if (time > 0) bucket.ms += Math.min(time, longestAnswer);
      // Words count only with a right answer, and empty ids are passed over.
      if (correct && Array.isArray(vocab)) for (const id of vocab) if (id) bucket.words[id] = 1;

      // The date is moved in place, so the clock must give a fresh one at each call. Keys begin
      // with the year, so comparing them as text compares the days. A day exactly 120 days back is
      // kept.
      const oldest = now();
      oldest.setDate(oldest.getDate() - daysKept);
      for (const date of Object.keys(record)) if (date < dayKey(oldest)) delete record[date];
      // Today's other levels are spread in again; without that, an answer at one level would wipe
      // the rest of the day.
      writeJson(store, key, { ...record, [today()]: { ...day, [levelKey]: bucket } });

      // Sent after the write, because listeners read the store again to draw the new figures.
      page.dispatchEvent(new CustomEvent('korva:stats-changed', { detail: { level: levelKey } }));
      return bucket;
    },

    get(level: string | number = '1', date = today()): StudyDayFigures {
      return figuresOf([dayOf(readRecord(store, key), date)[String(level)]]);
    },

    // Keys that look like whole numbers come out in rising order, so level 1 precedes 3 even when
    // 3 was answered first.
    levels(date = today()): string[] {
      const day = dayOf(readRecord(store, key), date);
      return Object.keys(day).filter((level) => bucketOf(day[level]).q > 0);
    },

    // Adds up the days still kept, so a total can shrink once old days are dropped.
    total(level: string | number): StudyLevelTotal {
      const total: StudyLevelTotal = { questions: 0, correct: 0, ms: 0, days: 0, words: {}, wordCount: 0 };
      const record = readRecord(store, key);
      for (const date of Object.keys(record)) {
        const { q, ok, ms, words } = bucketOf(dayOf(record, date)[String(level)]);
        total.questions += q;
        total.correct += ok;
        total.ms += ms;
        if (q > 0) total.days += 1;
        Object.assign(total.words, words);
      }
      total.wordCount = Object.keys(total.words).length;
      return total;
    },

    // Halves round up: 30,000 ms gives 1 and 29,999 gives 0. What is no number gives 0.
    fmtMinutes: (ms: number) => Math.round((Number(ms) || 0) / 60_000),

    clear: () => remove(store, key),
  };
}

/** What was done today, at whatever level. Of its words only those count that no earlier day has. */
export function figuresOfToday(store = safeStore(), today = dayKey()): StudyDayFigures {
  const record = readRecord(store, key);
  const bucketsOf = (date: string) => Object.values(dayOf(record, date));
  // Every level of every earlier day is gathered, so a word met before at another level is not new
  // either.
  const earlier = wordsOf(
    Object.keys(record)
      .filter((date) => date < today)
      .flatMap(bucketsOf),
  );
  const buckets = bucketsOf(today);
  return { ...figuresOf(buckets), words: [...wordsOf(buckets)].filter((word) => !earlier.has(word)).length };
}

const wordsOf = (stored: unknown[]) =>
  new Set(stored.flatMap((bucket) => Object.keys(bucketOf(bucket).words)));

/** Some stored buckets of a day together. A word counts once. */
function figuresOf(stored: unknown[]): StudyDayFigures {
  // Repaired before summing, so one damaged bucket cannot turn the sums into NaN.
  const buckets = stored.map(bucketOf);
  const sum = (name: 'q' | 'ok' | 'ms') => buckets.reduce((all, bucket) => all + bucket[name], 0);
  const [questions, correct] = [sum('q'), sum('ok')];
  return {
    questions,
    correct,
    words: wordsOf(stored).size,
    ms: sum('ms'),
    rate: questions ? Math.round((100 * correct) / questions) : 0,
  };
}

/**
 * A day that is missing or no record reads as empty. A day that is found is the record's own
 * object, not a copy.
 */
function dayOf(record: Record<string, unknown>, date: string): Record<string, unknown> {
  const day = record[date];
  return isRecord(day) ? day : {};
}

/** The stored bucket with what is missing or damaged put right. */
function bucketOf(value: unknown): StudyBucket {
  const { q, ok, ms, words } = isRecord(value) ? value : {};
  return {
    q: Number(q) || 0,
    ok: Number(ok) || 0,
    ms: Number(ms) || 0,
    words: isRecord(words) ? (words as Record<string, 1>) : {},
  };
}
