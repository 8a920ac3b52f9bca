import { dayKey, daysBetween } from '@/lib/day';
import { write } from '../write';

type Reading = {
  number: string;
  unit: '天' | '开放' | '截止';
  status?: ['进行中', 'open'] | ['已截止', 'done'];
};

/** What a card says of its day, `2026-09-13`, on which something closes or `opens`, perhaps `until` another day. */
export function readingOf(deadline: string, opens: boolean, now = new Date(), until?: string): Reading {
  const days = daysBetween(dayKey(now), deadline);
  if (days > 0) return { number: String(days), unit: '天' };
  return opens && !(until && until < dayKey(now))
    ? { number: '已', unit: '开放', status: ['进行中', 'open'] }
    : { number: '已', unit: '截止', status: ['已截止', 'done'] };
}

/** Writes into each card how far its day is. */
export function startCountdown(): void {
  for (const card of document.querySelectorAll<HTMLElement>('[data-deadline]')) {
    const part = (name: string) => card.querySelector<HTMLElement>(`.day-${name}`)!;
    const { deadline, kind, until } = card.dataset;
    const { number, unit, status } = readingOf(deadline!, kind === 'open', new Date(), until);
    write(part('number'), number);
    write(part('unit'), unit);
    if (!status) continue;
    const [text, style] = status;
    write(part('status'), text).className = `day-status badge is-${style}`;
  }
}
