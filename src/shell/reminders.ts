/** One notification at most waits on the phone: for the evening on which the learner's next words of HSK 1 are due. */
import type { DeviceKey } from '@/lib/device/keys';
import { login, reviewsToRemind as reviewsKey } from '@/lib/device/shared-keys';
import { browserStore, isRecord, readRecord, readText, type Store } from '@/lib/device/storage';
import { settings } from '@/lib/settings';
import { plugin, quietly, watchDevice } from './bridge';

declare global {
  interface Window {
    __KORVA_REMINDERS__?: {
      /** When the next reminder should come, and when the phone was told to show it. */
      last?: string;
      scheduled?: string;
      cancelled: number;
      /** This page has asked for the permission. */
      asked: boolean;
      errors: number;
      ready?: Promise<void>;
      refresh(): Promise<void>;
    };
  }
}

/**
 * With one fixed id, a page can cancel what an earlier page scheduled without knowing anything
 * about it.
 */
const id = 5101;
const hour = 19;
/**
 * Kept in the device's store, so that the question is not put again on the next page.
 */
const askedKey = 'korva_app_notif_asked_v1' as DeviceKey;
const loginKey = login(settings.envId);

/** When to remind whoever is signed in on this device, the anonymous login included. */
export function nextReminder(now: Date, store: Store | undefined = browserStore()): Date | undefined {
  const { refresh_token, sub } = readRecord(store, loginKey);
  if (!refresh_token || !sub || typeof sub !== 'string') return undefined;
  const { items } = readRecord(store, reviewsKey(sub));
  const days = Object.values(isRecord(items) ? items : {}).flatMap((item) => {
    // A graduated item gives false here and drops out. Any other value becomes text first, so null
    // or 7 simply fails the pattern below.
    const day = isRecord(item) && !item['graduated'] && String(item['nextDue']);
    return day && /^\d{4}-\d\d-\d\d$/.test(day) ? [day] : [];
  });
  // Dates written year first sort as text in the order of time, so the first is the earliest. An
  // empty list leaves it undefined.
  const [due] = days.sort();
  if (!due) return undefined;
  // Without a zone the text is read as local time, so this is 19:00 where the phone is.
  const evening = new Date(`${due}T${hour}:00`);
  if (evening > now) return evening;
  // The due evening has passed, so the next 19:00 counts. For a word due on 2 January, 30 January
  // at 18:00 gives 19:00 that day; 31 January at 19:00 gives 1 February, as setDate carries over
  // the month's end.
  const next = new Date(now);
  next.setHours(hour, 0, 0, 0);
  if (next <= now) next.setDate(next.getDate() + 1);
  return next;
}

export function reminders(): void {
  const notifications = plugin('Notifications');
  const store = browserStore();
  if (!notifications || !store) return;

  let running: Promise<void> | undefined;
  const state: NonNullable<Window['__KORVA_REMINDERS__']> = {
    cancelled: 0,
    asked: false,
    errors: 0,
    refresh() {
      // Calls during a run share its promise, so two runs never cancel and schedule across each
      // other. A failure is only counted, and the promise still fulfils.
      running ??= renew()
        .catch(() => void state.errors++)
        .finally(() => {
          running = undefined;
        });
      return running;
    },
  };
  window.__KORVA_REMINDERS__ = state;

  async function schedule(time: Date): Promise<void> {
    // A failed cancel must not keep the new reminder from being scheduled.
    await notifications!.cancel({ id }).catch(() => {});
    await notifications!.schedule({
      id,
      title: 'KorvaNest',
      body: 'Vos révisions HSK 1 vous attendent aujourd’hui.',
      at: time.getTime(),
      whileIdle: true,
    });
    // Set only once the phone has accepted the reminder; a rejection goes to the error count in
    // refresh instead.
    state.scheduled = time.toISOString();
  }

  // Catches its own failure, so the removeItem watcher can call it without waiting for it.
  async function cancel(): Promise<void> {
    state.scheduled = undefined;
    state.cancelled++;
    try {
      await notifications!.cancel({ id });
    } catch {
      state.errors++;
    }
  }

  async function renew(): Promise<void> {
    const time = nextReminder(new Date(), store);
    state.last = time?.toISOString();
    if (!time) return cancel();
    // When the permission can't be read it counts as refused, which leads to a cancel and not to a
    // question.
    const { state: permission } = await notifications!.permission({}).catch(() => ({ state: 'refused' }));
    if (permission === 'granted') return schedule(time);
    if (permission === 'refused' || readText(store, askedKey) === '1') return cancel();
    // Written before the question, so that a page left while the question is open doesn't lead to
    // a second one.
    store!.setItem(askedKey, '1');
    state.asked = true;
    if ((await notifications!.ask({})).state === 'granted') await schedule(time);
  }

  let soon = 0;
  watchDevice('setItem', (key) => {
    // The key for an empty sub serves as the prefix, so that a write counts whichever learner it
    // belongs to.
    if (!key.startsWith(reviewsKey(''))) return;
    clearTimeout(soon);
    // Several writes in a row lead to one refresh, 300 ms after the last.
    soon = window.setTimeout(state.refresh, 300);
  });
  watchDevice('removeItem', (key) => {
    if (key === loginKey || key === 'hsk1_offline_pass_v1') cancel();
  });
  const lifecycle = plugin('Lifecycle');
  // On pause the reminder is worked out again from the reviews as they stand when the learner
  // leaves.
  for (const event of ['resume', 'pause'] as const) quietly(() => lifecycle?.on(event, state.refresh));
  state.ready = state.refresh();
}
