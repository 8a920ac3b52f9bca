import { useLayoutEffect, useRef } from 'preact/hooks';
import { currentLocale, t } from '@/i18n/t';
import type {} from '../consent/age';
import type {} from '../consent/recording';
import { Problem } from '../problem';
import { dayOf, timeOf } from '../when';

export type FormProps = {
  /** The time to book. */
  at: string;
  busy: boolean;
  /** Why it isn't booked. */
  problem: string | undefined;
  book(): void;
};

/** Builds both widgets in the language of now, with everything that was typed before. */
function mountWidgets(form: HTMLElement): void {
  const typed = [...form.querySelectorAll<HTMLInputElement>('input, select')].map(
    ({ id, value, checked }) => ({
      id,
      value,
      checked,
    }),
  );
  window.KorvaAge?.mount();
  window.KorvaConsent?.mount();
  for (const { id, value, checked } of typed) {
    const field = form.querySelector<HTMLInputElement>(`#${id}`);
    if (!field) continue;
    if (field.type === 'checkbox') field.checked = checked;
    else field.value = value;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  }
}

/** What has to be said before a lesson is booked: no name, no address. */
export function BookingForm({ at, busy, problem, book }: FormProps) {
  const locale = currentLocale();
  const form = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => mountWidgets(form.current!), [locale]);
  // On phones it opens below what shows.
  useLayoutEffect(() => form.current!.querySelector('.field')?.scrollIntoView({ block: 'nearest' }), []);
  return (
    <div ref={form} class="stack booking-form">
      <div id="ageSlot" class="stack" />
      <div id="consentSlot" />
      {problem && <Problem>{problem}</Problem>}
      <button id="book" type="button" class="btn btn-wide" disabled={busy} onClick={book}>
        {busy
          ? t('live.booking.booking')
          : t('live.booking.book', { day: dayOf(at, locale), time: timeOf(at, locale) })}
      </button>
    </div>
  );
}
