import hsk1 from 'words:1';
import { isForeign } from '@/cloud/own-records';
import { login, reviewsToRemind } from '@/lib/device/shared-keys';
import { readRecord, readText, type Store, safeStore, writeText } from '@/lib/device/storage';
import { wordKey } from '@/lib/progress/review-key';
import {
  isDue,
  type Plan,
  planAfter,
  planFor,
  plansKey,
  plansOf,
  type VocabState,
} from '@/lib/progress/review-plans';
import { settings } from '@/lib/settings';

/**
 * Spaced repetition on this device. Words go by the key of `@/lib/progress/review-key`, grammar points by one that begins with
 * "gram_", sentences by "line_" and their text.
 */
export interface Vocab {
  getStatus(key: string): VocabState;
  setStatus(key: string, state: VocabState): void;
  /** Notes an answer and gives the plan that follows from it. */
  review(key: string, isCorrect: boolean): Plan;
  getEntry(key: string): Plan | null;
  /** What is due today, the longest due first: among these keys, or of all there is. */
  getDueQueue(keys?: readonly string[]): string[];
  getStats(keys?: readonly string[]): Record<VocabState | 'total' | 'due', number>;
}

declare global {
  interface Window {
    KorvaVocab?: Vocab;
  }
}

const reminded = new Set(hsk1.map(wordKey));

export function vocab(store: Store | undefined = safeStore(), now = () => new Date()): Vocab {
  let read = { text: '', plans: new Map<string, Plan>() };

  /** A list asks for thousands of words in a row, so the record is taken apart only when it has changed. */
  function plans(): Map<string, Plan> {
    const text = readText(store, plansKey);
    if (text !== read.text) read = { text, plans: plansOf(parsed(text)) };
    return read.plans;
  }

  function write(key: string, plan: Plan | undefined): void {
    const all = new Map(plans());
    if (plan) all.set(key, plan);
    else all.delete(key);
    const text = textOf([...all]);
    if (writeText(store, plansKey, text)) read = { text, plans: all };
    remind();
  }

  /** Guests have a login, too, once a page has asked the cloud for something. */
  function remind(): void {
    if (isForeign()) return;
    const user = readRecord(store, login(settings.envId))['sub'];
    const text = textOf([...plans()].filter(([name]) => reminded.has(name)));
    if (user && readText(store, reviewsToRemind(String(user))) !== text)
      writeText(store, reviewsToRemind(String(user)), text);
  }
  // The words may have been learned before this login, or on the way here with another one.
  if (plans().size) remind();

  const among = (keys: readonly string[] | undefined) => [...new Set(keys ?? plans().keys())];

  function getDueQueue(keys?: readonly string[]): string[] {
    const all = plans();
    const today = now();
    return among(keys)
      .flatMap((key) => {
        const plan = all.get(key);
        return plan && isDue(plan, today) ? { key, day: plan.nextDue } : [];
      })
      .sort((a, b) => (a.day < b.day ? -1 : a.day > b.day ? 1 : 0))
      .map(({ key }) => key);
  }

  return {
    getStatus: (key) => plans().get(key)?.state ?? 'new',
    getEntry: (key) => plans().get(key) ?? null,
    getDueQueue,

    setStatus(key, state) {
      write(key, state === 'new' ? undefined : planFor(state, plans().get(key), now()));
    },

    review(key, isCorrect) {
      const before = plans().get(key);
      const plan = planAfter(before, isCorrect, now());
      if (plan !== before) write(key, plan);
      return plan;
    },

    getStats(keys) {
      const all = plans();
      const listed = among(keys);
      const stats = { new: 0, learning: 0, reviewing: 0, mastered: 0, total: listed.length, due: 0 };
      for (const key of listed) stats[all.get(key)?.state ?? 'new']++;
      return { ...stats, due: getDueQueue(listed).length };
    },
  };
}

const textOf = (entries: [string, Plan][]) => JSON.stringify({ items: Object.fromEntries(entries) });

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
