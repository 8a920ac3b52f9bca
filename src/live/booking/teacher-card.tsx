import { currentLocale, localised, t } from '@/i18n/t';
import type { Locale } from '@/lib/locale';
import type { Offer } from '../class-room';
import { BookingForm, type FormProps } from './form';
import { Problem } from './states';
import { byDay, dateOf, dayOf, inBeijing, timeOf, weekdayOf, zoneName } from './when';

/** So many times show at first; a teacher can have a hundred a day. */
const firstTimes = 6;

export type Choice = { day: number; all?: boolean; at?: string };

type Props = {
  offer: Offer;
  choice: Choice;
  choose(choice: Choice): void;
  form: Omit<FormProps, 'at'>;
};

function spoken(languages: string[]): string {
  const [french, english] = [languages.includes('fr'), languages.includes('en')];
  if (french && english) return t('live.booking.speaks.both');
  return t(
    french ? 'live.booking.speaks.fr' : english ? 'live.booking.speaks.en' : 'live.booking.speaks.chinese',
  );
}

function inBothZones(at: string, locale: Locale): string {
  const [time, beijing] = [timeOf(at, locale), inBeijing(at, locale)];
  if (time === beijing) return t('live.booking.same');
  return t('live.booking.both', { time, zone: zoneName(locale), beijing });
}

export const teacherName = ({ name, sample }: Pick<Offer, 'name' | 'sample'>) =>
  sample ? name + t('live.booking.sample') : name;

/** A teacher with the days and times that are free; the chosen time opens the form. */
export function TeacherCard({ offer, choice, choose, form }: Props) {
  const locale = currentLocale();
  const days = byDay(offer.times);
  const times = days[choice.day] ?? days[0];
  return (
    <article class="card teacher" data-tid={String(offer.id)}>
      <div class="person">
        <span class="person-face">
          {offer.picture && <img src={offer.picture} alt="" width={72} height={72} />}
        </span>
        <div>
          <strong>{teacherName(offer)}</strong>
          <span>
            {spoken(offer.languages)} · {t('live.booking.minutes', { n: offer.minutes })}
          </span>
        </div>
      </div>
      <p class="teacher-about">{localised(offer.about)}</p>
      {times ? (
        <>
          <div class="tabs days" role="group" aria-label={t('live.booking.day')}>
            {days.map(([first], day) => (
              <button
                key={first}
                type="button"
                class="tab"
                aria-pressed={days[day] === times}
                onClick={() => choose({ day })}
              >
                {weekdayOf(first!, locale)} <b>{dateOf(first!, locale)}</b>
              </button>
            ))}
          </div>
          <div
            class="slots"
            role="group"
            aria-label={t('live.booking.times', { day: dayOf(times[0]!, locale) })}
          >
            {(choice.all ? times : times.slice(0, firstTimes)).map((at) => (
              <button
                key={at}
                type="button"
                class="tab"
                data-slot={at}
                aria-pressed={at === choice.at}
                onClick={() => choose({ ...choice, at })}
              >
                {timeOf(at, locale)}
              </button>
            ))}
          </div>
          {!choice.all && times.length > firstTimes && (
            <button
              type="button"
              class="btn btn-quiet btn-small teacher-more"
              onClick={() => choose({ ...choice, all: true })}
            >
              {t('live.booking.more')}
            </button>
          )}
          <p class="small soft">{inBothZones(choice.at ?? times[0]!, locale)}</p>
          {choice.at ? (
            <BookingForm {...form} at={choice.at} />
          ) : (
            form.problem && <Problem>{form.problem}</Problem>
          )}
        </>
      ) : (
        <p class="soft">{t('live.booking.full')}</p>
      )}
    </article>
  );
}
