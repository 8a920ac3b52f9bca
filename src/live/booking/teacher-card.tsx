/*
 * Shows a teacher and lets the learner go from day to time to booking form. The chosen time lives
 * in the booking screen and comes down as `at`, while the open day and the length of the list are
 * state of `FreeTimes`. Choosing a time calls `choose`, the screen draws again, and the form
 * appears because `at` is now set. The remaining form properties pass through untouched.
 */
import { useState } from 'preact/hooks';
import { currentLocale, localised, t } from '@/i18n/t';
import type { Locale } from '@/lib/locale';
import { Mixed } from '@/ui/mixed';
import type { Offer } from '../class-room';
import { Problem } from '../problem';
import { teacherName } from '../teacher-name';
import { byDay, dateOf, dayOf, inBeijing, timeOf, weekdayOf, zoneName } from '../when';
import { BookingForm, type FormProps } from './form';

/** So many times show at first; a teacher can have a hundred a day. */
const firstTimes = 6;

/**
 * `at` is left out and declared anew, because here it may be undefined, while the form can't exist
 * without a time.
 */
type Props = Omit<FormProps, 'at'> & {
  offer: Offer;
  /** The time that is to be booked. */
  at: string | undefined;
  choose(at: string | undefined): void;
};

/**
 * Falls back step by step: both languages, French alone, English alone, else Chinese. A list of
 * `fr` and `de` gives the French text, an empty list the Chinese one.
 */
function spoken(languages: string[]): string {
  const [french, english] = [languages.includes('fr'), languages.includes('en')];
  if (french && english) return t('live.booking.speaks.both');
  return t(
    french ? 'live.booking.speaks.fr' : english ? 'live.booking.speaks.en' : 'live.booking.speaks.chinese',
  );
}

/**
 * Compares the times as they are displayed, not the zones: a reader in Singapore, at the same hour
 * as Beijing, gets the short sentence instead of one time printed twice.
 */
function inBothZones(at: string, locale: Locale): string {
  const [time, beijing] = [timeOf(at, locale), inBeijing(at, locale)];
  if (time === beijing) return t('live.booking.same');
  return t('live.booking.both', { time, zone: zoneName(locale), beijing });
}

/** A teacher with the days and times that are free; a time opens the form. */
export function TeacherCard({ offer, ...times }: Props) {
  // The face without a picture is the first code point of the name; spreading the text keeps a
  // rare character whole where `name[0]` would cut it in half. `FreeTimes` is drawn only when
  // there is a time, which it relies on.
  return (
    <article class="card teacher" data-tid={String(offer.id)}>
      <div class="person">
        <span class="person-face">
          {offer.picture ? (
            <img src={offer.picture} alt="" width={72} height={72} />
          ) : (
            <b aria-hidden="true">{[...offer.name][0]}</b>
          )}
        </span>
        <div>
          <strong>
            <Mixed text={teacherName(offer)} />
          </strong>
          <span>
            {spoken(offer.languages)} · {t('live.booking.minutes', { n: offer.minutes })}
          </span>
        </div>
      </div>
      <p class="teacher-about">{localised(offer.about)}</p>
      {offer.times.length ? (
        <FreeTimes days={byDay(offer.times)} {...times} />
      ) : (
        <p class="soft">{t('live.booking.full')}</p>
      )}
    </article>
  );
}

/**
 * Needs at least one day with at least one time. A problem can outlast the form: when a time turns
 * out to be taken, the screen drops `at` but keeps the teacher, and the text then stands alone.
 */
function FreeTimes({ days, at, choose, ...form }: Omit<Props, 'offer'> & { days: Map<string, string[]> }) {
  const [chosenDay, setDay] = useState('');
  // With 6 times or fewer there is no button for more; with 7 the first 6 show until it is
  // pressed.
  const [all, showAll] = useState(false);
  const locale = currentLocale();
  // The first day shows until a tab is pressed, and again if the pressed day is gone after the
  // offers were loaded anew.
  const [day, times] = [...days].find(([name]) => name === chosenDay) ?? [...days][0]!;
  // Stands for the whole day in the label, and in the line on time zones until a time is chosen.
  const first = times[0]!;
  return (
    <>
      <div class="tabs days" role="group" aria-label={t('live.booking.day')}>
        {[...days].map(([name, [first]]) => (
          <button
            key={name}
            type="button"
            class="tab"
            aria-pressed={name === day}
            onClick={() => {
              setDay(name);
              showAll(false);
              // Closes the form, whose time belongs to the day just left.
              choose(undefined);
            }}
          >
            {weekdayOf(first!, locale)} <b>{dateOf(first!, locale)}</b>
          </button>
        ))}
      </div>
      <div class="slots" role="group" aria-label={t('live.booking.times', { day: dayOf(first, locale) })}>
        {(all ? times : times.slice(0, firstTimes)).map((time) => (
          <button
            key={time}
            type="button"
            class="tab"
            data-slot={time}
            aria-pressed={time === at}
            onClick={() => choose(time)}
          >
            {timeOf(time, locale)}
          </button>
        ))}
      </div>
      {!all && times.length > firstTimes && (
        <button type="button" class="btn btn-quiet btn-small teacher-more" onClick={() => showAll(true)}>
          {t('live.booking.more')}
        </button>
      )}
      <p class="small soft">{inBothZones(at ?? first, locale)}</p>
      {at ? <BookingForm at={at} {...form} /> : form.problem && <Problem>{form.problem}</Problem>}
    </>
  );
}
