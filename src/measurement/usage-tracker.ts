/*
 * Queues usage events in the device's storage and posts them to the usage address in batches.
 * newEvent stamps an event with page, level, language, visitor and session, keep stores it, and
 * send takes the whole queue: at a page view, when six events are waiting, or on flush. A failed
 * send puts its events back, where a later page can pick them up too. measureUse connects a
 * tracker with the document, so that clicks, the view and leaving the page reach it.
 */
import type {} from '@/cloud/endpoints';
import { isOptedOut, optIn, optOut } from '@/cloud/opt-out';
import { storedLocale } from '@/i18n/preference';
import type { DeviceKey } from '@/lib/device/keys';
import { replaceable } from '@/lib/device/room';
import * as sharedKeys from '@/lib/device/shared-keys';
import {
  isRecord,
  readJson,
  readList,
  readText,
  safeStore,
  writeJson,
  writeText,
} from '@/lib/device/storage';
import { settings } from '@/lib/settings';
import { bareAddress } from './addresses';
import {
  clickLabel,
  countPage,
  linkTarget,
  newId,
  pagePath,
  sessionAt,
  type UsageEvent,
} from './usage-events';

/** Measures, without names, which pages and buttons are used. */
export type UsageTracker = {
  event(name: string, options?: { label?: unknown; ms?: unknown }): void;
  /** Records a view of this page. */
  page(): void;
  /**
   * Missing on the tracker of somebody who has opted out, which keeps no queue; hence the optional
   * call in measureUse.
   */
  flush?(): void;
  /** From the next page on. */
  disable(): void;
  enable(): void;
};

declare global {
  interface Window {
    __korvaTrackLoaded?: boolean;
  }
}

const queueKey = replaceable.usage;
const pagesKey = replaceable.pages;
const visitorKey = 'korvaVisitor_v1' as DeviceKey;
const sessionKey = 'korvaSession_v1' as DeviceKey;
const longestQueue = 60;
const fullBatch = 6;

export function usageTracker(device = safeStore(), visit = safeStore('sessionStorage')): UsageTracker {
  // Read once, when the tracker is made. That is why opting in or out changes nothing for a
  // tracker that already exists.
  if (isOptedOut(device)) return { event() {}, page() {}, disable() {}, enable: () => optIn(device) };

  const address = window.KORVA_ENDPOINTS?.usage || `${settings.gatewayOrigin}/usage`;
  const path = pagePath(location.pathname);
  /** Once a send has failed, this page collects, and sends only when it is told to. */
  let unreachable = false;

  const queue = () => readList(device, queueKey) as UsageEvent[];
  // Beyond 60 the oldest events go first, so a device that stays offline can't fill its storage.
  const keep = (events: UsageEvent[]) => writeJson(device, queueKey, events.slice(-longestQueue));

  function visitor(): string {
    const known = readText(device, visitorKey);
    if (known) return known;
    const made = newId('v', 6, Date.now());
    writeText(device, visitorKey, made);
    return made;
  }

  function newEvent(a: string): UsageEvent {
    const t = Date.now();
    const session = sessionAt(readJson(visit, sessionKey), t);
    writeJson(visit, sessionKey, session);
    const level = readText(device, sharedKeys.level);
    return {
      a,
      p: path,
      lv: /^[1-7]$/.test(level) ? level : '1',
      lc: storedLocale(device) || 'en',
      v: visitor(),
      s: session.id,
      t,
    };
  }

  function event(name: string, { label, ms }: { label?: unknown; ms?: unknown } = {}): void {
    if (!name) return;
    const made = newEvent(name);
    const text = String(label ?? '').slice(0, 60);
    if (text) made.lb = text;
    // 12.6 becomes 13; a negative number or something that isn't a number becomes 0.
    if (ms !== undefined) made.ms = Math.max(0, Math.round(Number(ms)) || 0);
    const events = [...queue(), made];
    keep(events);
    if (events.length >= fullBatch && !unreachable) send();
  }

  function page(): void {
    const view = { ...newEvent('page'), r: bareAddress(document.referrer).slice(0, 120) };
    // With nothing stored, counting starts from an empty record. Where readJson gives something
    // that is no record, the stored text is left untouched.
    const counts = readText(device, pagesKey) ? readJson(device, pagesKey) : {};
    if (isRecord(counts)) writeJson(device, pagesKey, countPage(counts, path));
    keep([...queue(), view]);
    send();
  }

  /** A beacon outlives the page, but doesn't tell whether it has arrived. */
  async function send({ beacon = false } = {}): Promise<void> {
    const events = queue();
    if (!events.length) return;
    const body = JSON.stringify({ action: 'track', events });
    // Emptied before the request and not after it: events that come in meanwhile start a new
    // queue, and a second send can't post these again.
    keep([]);
    // A beacon that the browser refuses to queue, or doesn't know, falls through to the fetch.
    if (beacon && navigator.sendBeacon?.(address, new Blob([body], { type: 'application/json' }))) return;
    const headers = { 'Content-Type': 'application/json' };
    // A status below 500 counts as arrived, even a 404: sending the same events again would get
    // the same refusal. Only server errors and failed requests bring them back.
    const arrived = await fetch(address, {
      method: 'POST',
      mode: 'cors',
      keepalive: true,
      headers,
      body,
    }).then(
      ({ status }) => status < 500,
      () => false,
    );
    unreachable = !arrived;
    // The older events go before those that came in meanwhile, since keep cuts from the front.
    if (!arrived) keep([...events, ...queue()]);
  }

  return {
    event,
    page,
    // Nobody would hear that a beacon got lost.
    flush: () => void send({ beacon: !unreachable }),
    disable: () => optOut(device),
    enable: () => optIn(device),
  };
}

const clickable = 'a, button, [role="button"], label, .opt, .wchip, .hsk-picker-item, .sp-lv';

/** Measures the page by itself: its view, and the first click on each label. */
export function measureUse({ event, page, flush }: UsageTracker): void {
  const seen = new Set<string>();
  // Listens while the event is still on its way down, so a handler on the button that stops it
  // can't hide the click.
  document.addEventListener(
    'click',
    ({ target }) => {
      const hit = target instanceof Element && target.closest(clickable);
      if (!hit) return;
      const label = clickLabel(hit);
      // Compared without the link's target: two links with the same label count once, with the
      // target of the first.
      if (seen.has(label)) return;
      seen.add(label);
      event('click', { label: label + linkTarget(hit) });
    },
    true,
  );
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') flush?.();
  });
  // Often follows the change to hidden; the second flush then finds an empty queue and sends
  // nothing.
  addEventListener('pagehide', () => flush?.());
  page();
}
