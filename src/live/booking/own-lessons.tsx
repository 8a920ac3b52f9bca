/*
 * Draws the learner's own lessons as list items, which the booking screen renders into its `ul`.
 * `OwnLessons` matches the lessons with the links of this device and with what was just booked or
 * couldn't be cancelled; `OwnLesson` then decides by status, refusal and clock what to offer.
 * Nothing is fetched here: `cancel` runs back up to the screen, which asks the cloud, loads anew
 * and draws again. The clock is read while drawing, so a door opens on the page only with the next
 * draw.
 */
import { useState } from 'preact/hooks';
import { currentLocale, t } from '@/i18n/t';
import { languageOf } from '@/lib/locale';
import { Told } from '@/ui/told';
import type { Lesson } from '../class-room';
import { door, hoursOfRoom } from '../door';
import { lessonAddress, type SavedLessonLinkRecord } from '../links';
import { lessonTexts } from '../my-lesson/texts';
import { Problem } from '../problem';
import { SecondThought } from '../second-thought';
import { teacherName } from '../teacher-name';
import { dayAndTime, inBeijing, timeOf } from '../when';

type ListProps = {
  lessons: Lesson[];
  /** The links of this device: their keys open the lessons elsewhere, too. */
  links: SavedLessonLinkRecord[];
  /** The number of the one that has just been booked. */
  booked: SavedLessonLinkRecord['b'] | undefined;
  /**
   * Holds one failure at a time; the card whose id equals `lesson` shows the text.
   */
  trouble: { lesson: number; text: string } | undefined;
  cancel(lesson: number): void;
};

/**
 * A link's `b` is turned into a number before it is compared, so that "12" finds lesson 12. A
 * lesson without a link on this device still gets an address, made from its id alone.
 */
export const OwnLessons = ({ lessons, links, booked, trouble, cancel }: ListProps) =>
  lessons.map((lesson) => (
    <OwnLesson
      key={lesson.id}
      lesson={lesson}
      address={lessonAddress(
        links.find(({ b }) => Number(b) === lesson.id) ?? { b: lesson.id, k: '' },
        languageOf(currentLocale()),
      )}
      now={Date.now()}
      isNew={lesson.id === booked}
      problem={trouble?.lesson === lesson.id ? trouble.text : undefined}
      cancel={() => cancel(lesson.id)}
    />
  ));

type Props = {
  lesson: Lesson;
  /** Their own page of this lesson. */
  address: string;
  /**
   * One moment for the whole card, so that the door and the cancelling are judged by the same
   * clock.
   */
  now: number;
  /** It has just been booked. */
  isNew: boolean;
  problem: string | undefined;
  cancel(): void;
};

/** A lesson that the learner has before them, with the way into its room. */
function OwnLesson({ lesson, address, now, isNew, problem, cancel }: Props) {
  const locale = currentLocale();
  const lang = languageOf(locale);
  const { id, slot_at, status, minutes, join_code } = lesson;
  // Shown only if it differs from the reader's own time as text, so a reader on Beijing time
  // doesn't see the same hour twice.
  const beijing = inBeijing(slot_at, locale);
  const gone = status === 'cancelled';
  // Two states matter below: `open` gives the link into the room, `early` the time when it opens.
  // With any other state the card shows neither.
  const way = door(lesson, { duration_min: minutes, status }, now);
  const room = `/learn/live.html?${new URLSearchParams({ b: String(id), code: join_code, lang })}`;
  // A cancelled lesson has neither door nor cancelling; a refused one loses the door but can still
  // be cancelled. Cancelling needs a start later than `now`: a lesson at 10:00 has it at 9:59 and
  // no longer at 10:00 sharp.
  return (
    <li class="card stack" data-lesson={String(id)}>
      <div class="own-lesson-head">
        <span class={gone ? 'badge badge-quiet' : 'badge'}>{lessonTexts[lang][`st_${status}`]}</span>
        <strong>{dayAndTime(slot_at, locale)}</strong>
        <span class="small soft">
          {t('live.booking.with', { name: teacherName(lesson) })}
          {beijing !== timeOf(slot_at, locale) && ` · ${t('live.booking.inBeijing', { time: beijing })}`}
        </span>
      </div>
      {isNew && <NewLink address={address} />}
      {gone && <p>{t('live.booking.byTeacher')}</p>}
      {!gone && lesson.refused && <p class="note note-amber">{t('live.booking.refused')}</p>}
      {!gone && !lesson.refused && way.state === 'open' && (
        <a class="btn btn-wide" href={room}>
          {t('live.booking.enter')}
        </a>
      )}
      {!gone && !lesson.refused && way.state === 'early' && (
        <p class="small soft">
          {t('live.booking.opensAt', {
            time: timeOf(new Date(hoursOfRoom(slot_at).opens).toISOString(), locale),
          })}
        </p>
      )}
      {problem && <Problem>{problem}</Problem>}
      {!gone && (
        <SecondThought
          texts={{
            cancel: t('live.booking.cancel'),
            sure: t('live.booking.cancelSure'),
            yes: t('live.booking.cancelYes'),
            no: t('live.booking.cancelNo'),
          }}
          possible={Date.parse(slot_at) > now && status !== 'live'}
          cancel={cancel}
        >
          <a class="btn btn-quiet btn-small" href={address}>
            {t('live.booking.details')}
          </a>
        </SecondThought>
      )}
    </li>
  );
}

/** The link of a new lesson, to be copied. */
function NewLink({ address }: { address: string }) {
  // Stays true while the card is mounted; the regular redraws of the screen don't reset it.
  const [copied, setCopied] = useState(false);
  // Made absolute against the page, because a copied link has to work outside this site.
  const link = new URL(address, location.href).href;
  // The button passes its previous sibling as `field`, so the input has to stay directly before
  // the button in the markup.
  async function copy(field: HTMLInputElement): Promise<void> {
    // Comes before the clipboard, so that the selection is there whether copying works, is refused
    // or isn't offered. A refusal is swallowed and the button keeps its label.
    field.select();
    // Without a clipboard the link is at least selected.
    await navigator.clipboard?.writeText(link).then(
      () => setCopied(true),
      () => {},
    );
  }
  return (
    <Told class="note stack">
      <p>
        <strong>{t('live.booking.booked')}</strong>
        <br />
        {t('live.booking.keepLink')}
      </p>
      <div class="copy-link">
        <input class="input" readOnly value={link} aria-label={t('live.booking.link')} />
        <button
          type="button"
          class="btn btn-secondary btn-small"
          onClick={({ currentTarget }) => copy(currentTarget.previousElementSibling as HTMLInputElement)}
        >
          {t(copied ? 'live.booking.copied' : 'live.booking.copy')}
        </button>
      </div>
    </Told>
  );
}
