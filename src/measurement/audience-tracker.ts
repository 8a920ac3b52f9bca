/*
 * Collects events in a queue in the browser's storage and writes them to the database in batches.
 * `track` adds to the queue and `flush` empties it, when five events wait, on a timer, or when the
 * page is hidden. Because the queue is in storage, what one page couldn't send can go out from the
 * next. Errors while sending are swallowed, so that measuring never disturbs the page.
 */
import type {} from '@/cloud/cloudbase';
import { isOptedOut } from '@/cloud/opt-out';
import { dataOf, isRefusal } from '@/cloud/request';
import type { Database, Row, ValuesOf } from '@/cloud/sdk';
import type { DeviceKey } from '@/lib/device/keys';
import { replaceable } from '@/lib/device/room';
import { isRecord, readList, readText, safeStore, writeJson, writeText } from '@/lib/device/storage';
import { hex } from '@/lib/hex';

/** Counts visits and interest in teachers, under a random id. */
export type AudienceTracker = {
  sid?: string;
  track(kind: string, meta?: Row): void;
  flush(): void;
  /** True where nothing is measured. */
  off?: true;
};

type QueuedEvent = { k: string; p: string; m: Row | null; t: number };

const sessionKey = 'kn_sid' as DeviceKey;
const queueKey = replaceable.audience;
/**
 * Beyond this the oldest events are dropped, so a browser that can't send doesn't fill its
 * storage.
 */
const longestQueue = 120;
const fullBatch = 5;

export function audienceTracker(store = safeStore()): AudienceTracker {
  // Callers get the same methods, which do nothing, and can tell by `off` that they needn't listen
  // for anything.
  if (navigator.doNotTrack === '1' || location.pathname.startsWith('/admin/') || isOptedOut(store))
    return { track() {}, flush() {}, off: true };

  const sid = sessionId();
  let sending = false;
  let database: Database | undefined;

  const queue = () => readList(store, queueKey).filter(isRecord) as QueuedEvent[];
  const keep = (events: QueuedEvent[]) => writeJson(store, queueKey, events.slice(-longestQueue));

  function sessionId(): string | undefined {
    const known = readText(store, sessionKey);
    if (known) return known;
    try {
      const made = hex(crypto.getRandomValues(new Uint8Array(12)));
      // An id that can't be stored isn't used, since every page would then count as a new session.
      // Without an id `flush` sends nothing.
      return writeText(store, sessionKey, made) ? made : undefined;
    } catch {
      return undefined;
    }
  }

  function track(kind: string, meta?: Row): void {
    const event = { k: String(kind), p: location.pathname, m: meta ?? null, t: Date.now() };
    const events = [...queue(), event];
    keep(events);
    if (events.length >= fullBatch) flush();
  }

  async function flush(): Promise<void> {
    // A timer, a full batch and the closing of the page can ask at nearly the same time, but one
    // sending runs at once. Events added meanwhile wait for the next.
    if (sending || !sid || !queue().length) return;
    sending = true;
    try {
      // The connection is kept once there is one; until then each flush tries again, and the queue
      // stays untouched.
      database ??= await connect();
      if (database) await send(database);
    } catch {
      // The queue waits for the next try.
    } finally {
      sending = false;
    }
  }

  async function send(to: Database): Promise<void> {
    const events = queue();
    // Emptied before the insert, so that events tracked while it runs aren't sent twice or
    // overwritten. What has to wait is put back in front of them.
    keep([]);
    const left = await insert(events, to);
    if (left.length) keep([...left, ...queue()]);
  }

  /** Gives back what has to wait. An event that the database won't have is let go, so that it holds up no others. */
  async function insert(events: QueuedEvent[], to: Database): Promise<QueuedEvent[]> {
    try {
      await dataOf(to.from('analytics_event').insert(events.map(rowOf)));
      return [];
    } catch (error) {
      // Anything but a refusal, such as a lost network, says nothing against the events, so the
      // whole batch waits.
      if (!isRefusal(error)) return events;
      // A refused batch of three is tried again as three batches of one. The event refused on its
      // own is dropped, and the others are stored or come back to wait.
      return events.length > 1 ? (await Promise.all(events.map((event) => insert([event], to)))).flat() : [];
    }
  }

  const rowOf = ({ k, p, m }: QueuedEvent): ValuesOf<'analytics_event'> => ({
    session_id: sid,
    kind: k,
    path: (p || location.pathname).slice(0, 200),
    ref_host: hostOf(document.referrer).slice(0, 100),
    lang: (document.documentElement.lang || navigator.language || '').slice(0, 12),
    meta: m ?? null,
  });

  return { sid, track, flush };
}

async function connect(): Promise<Database | undefined> {
  const cloud = window.KorvaCloud;
  return cloud?.isConfigured() ? (await cloud.init()).rdb() : undefined;
}

function hostOf(address: string): string {
  try {
    // An empty referrer isn't a valid address, so the constructor throws and the host is empty.
    return new URL(address).hostname;
  } catch {
    return '';
  }
}

/** Measures the page by itself. */
export function measureAudience({ track, flush }: AudienceTracker): void {
  track('page_view');
  if (location.pathname.endsWith('book.html')) track('booking_start');
  document.addEventListener(
    'click',
    (event) => {
      // The click is caught on its way down, so it counts even if a handler of the page stops it.
      // A plain link has no teacher's id and is counted with `tid` null.
      const hit = (event.target as Element).closest?.(
        '[data-tid], [data-teacher-id], a[href*="book.html"], a[href*="teacher"]',
      );
      if (!hit) return;
      const tid = hit.getAttribute('data-tid') || hit.getAttribute('data-teacher-id') || null;
      track('teacher_view', { tid, from: location.pathname });
    },
    true,
  );
  addEventListener('pagehide', flush);
  // Phones often end a hidden page without a `pagehide`, so this may be the last chance to send.
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') flush();
  });
  // A visit with fewer than five events is sent after four seconds, without waiting for the longer
  // interval.
  setTimeout(flush, 4000);
  setInterval(flush, 20_000);
}
