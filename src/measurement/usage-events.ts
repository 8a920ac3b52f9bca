import { isRecord } from '@/lib/device/storage';
import { bareAddress } from './addresses';

export type UsageEvent = {
  /** "page", "click" or another name. */
  a: string;
  p: string;
  lv: string;
  lc: string;
  v: string;
  s: string;
  t: number;
  lb?: string;
  ms?: number;
  r?: string;
};

const signs = 'abcdefghijklmnopqrstuvwxyz0123456789';

/** A random id that also tells when it was made. */
export const newId = (prefix: string, length: number, now: number) =>
  `${prefix}_${now.toString(36)}${Array.from({ length }, () => signs[Math.floor(Math.random() * signs.length)]).join('')}`;

/** `/learn/exams.html` is counted as `/learn/exams`, and an index page as its folder. */
export const pagePath = (path: string) => path.replace(/\/index\.html$/, '/').replace(/\.html$/, '') || '/';

type Session = { id: string; last: number };
const longestPause = 30 * 60_000;

/** A session ends when nothing has happened for half an hour. */
export function sessionAt(stored: unknown, now: number): Session {
  const kept = isRecord(stored) && stored['id'] && now - Number(stored['last']) <= longestPause;
  return { id: kept ? String(stored['id']) : newId('s', 4, now), last: now };
}

const mostPages = 40;

/** Adds a view; when there are too many pages, the one seen least and longest ago goes. */
export function countPage(counts: Record<string, unknown>, path: string): Record<string, unknown> {
  const next = { ...counts, [path]: (Number(counts[path]) || 0) + 1 };
  const pages = Object.entries(next) as [string, number][];
  if (pages.length > mostPages)
    delete next[pages.reduce((least, page) => (page[1] < least[1] ? page : least))[0]];
  return next;
}

/** How a click is named: after what the learner sees, and where it leads. */
export function clickLabel(element: Element): string {
  const text =
    element.getAttribute('data-track') || element.getAttribute('aria-label') || element.textContent;
  let label = (text ?? '').replace(/\s+/g, ' ').trim() || element.querySelector('img')?.alt || '';
  if (label.length > 34) label = `${label.slice(0, 34)}…`;
  return label || element.tagName.toLowerCase();
}

export function linkTarget(element: Element): string {
  const target = bareAddress(element.getAttribute('href') ?? '').replace(/\.html.*$/, '');
  return target && ` → ${target}`;
}
