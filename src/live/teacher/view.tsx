/*
 * Draws a teacher's lessons as two lists, those to come and those that are over. The components
 * keep no state: everything comes in through the props, and a click on confirm or cancel goes back
 * out through `act`. `now` is one of the props, so all cards of a drawing are measured against the
 * same moment.
 */
import { type Locale, languageOf } from '@/lib/locale';
import type { Lesson } from '../class-room';
import { door, hoursOfRoom } from '../door';
import { Problem } from '../problem';
import { SecondThought } from '../second-thought';
import { dayAndTime, inBeijing, timeOf } from '../when';
import type { teacherTexts } from './texts';

/**
 * Keys are checked against the English texts, so a misspelt one doesn't compile.
 */
export type Say = (key: keyof (typeof teacherTexts)['en'], values?: Record<string, unknown>) => string;

export type Props = {
  say: Say;
  locale: Locale;
  token: string;
  now: number;
  lessons: Lesson[];
  /** What didn't work, by lesson. */
  trouble: { lesson: number; text: string } | undefined;
  /**
   * Nobody here waits for the result; the caller draws again when it has one.
   */
  act(action: 'confirm' | 'cancel', lesson: Lesson): void;
};

/**
 * Any other status, even one added later, counts as still to come.
 */
const isOver = ({ status }: Lesson) => ['done', 'missed', 'cancelled'].includes(status);

export function TeacherLessons(props: Props) {
  const { lessons, say } = props;
  // `filter` makes a new array, so `reverse` leaves the list in the props as it was. If the
  // lessons come in earliest first, the past ones are shown latest first.
  const [past, coming] = [lessons.filter(isOver).reverse(), lessons.filter((lesson) => !isOver(lesson))];
  return (
    <>
      <section class="stack">
        <h2>{say('coming')}</h2>
        {coming.length ? (
          <ul class="stack">
            {coming.map((lesson) => (
              <ComingLesson key={lesson.id} lesson={lesson} {...props} />
            ))}
          </ul>
        ) : (
          <p class="card">{say('none')}</p>
        )}
      </section>
      {past.length > 0 && (
        <section class="stack">
          <h2>{say('past')}</h2>
          <ul class="stack">
            {past.map((lesson) => (
              <li key={lesson.id} class="card stack" data-lesson={String(lesson.id)}>
                <Head lesson={lesson} {...props} />
                {lesson.cancelled_by && (
                  <p class="small soft">
                    {say(lesson.cancelled_by === 'learner' ? 'byLearner' : 'byTeacher')}
                  </p>
                )}
              </li>
            ))}
          </ul>
        </section>
      )}
    </>
  );
}

type LessonProps = Props & { lesson: Lesson };

/**
 * Every status that can occur needs its own text under `st_`, such as `st_pending`.
 */
function Head({ lesson, say, locale }: LessonProps) {
  const { id, slot_at, minutes, status, learner_name } = lesson;
  // Beijing time is shown just where it differs from the reader's. For 23:00 on a Tuesday in Paris
  // in winter it reads `Wed 06:00`, with the weekday because that differs too; a reader in China
  // sees one time.
  const [time, beijing] = [timeOf(slot_at, locale), inBeijing(slot_at, locale)];
  return (
    <div class="own-lesson-head">
      <span
        class={status === 'pending' ? 'badge badge-amber' : isOver(lesson) ? 'badge badge-quiet' : 'badge'}
      >
        {say(`st_${status}`)}
      </span>
      <strong>{dayAndTime(slot_at, locale)}</strong>
      <span class="small soft">
        {time !== beijing && `${say('beijing', { time: beijing })} · `}
        {say('number', { id, minutes })}
      </span>
      {learner_name && <span class="small">{say('learner', { name: learner_name })}</span>}
    </div>
  );
}

/**
 * A refused lesson shows a note in place of the door and can't be confirmed, but it can still be
 * cancelled. Cancelling is possible while the start lies ahead and the lesson isn't live: one at
 * 10:00 can be cancelled at 09:59, but no longer at 10:00.
 */
function ComingLesson(props: LessonProps) {
  const { lesson, say, locale, token, now, trouble, act } = props;
  const { id, slot_at, status, minutes } = lesson;
  // `open` gives the link into the room and `early` the time from which it opens; in any other
  // state the card shows neither.
  const way = door(lesson, { duration_min: minutes, status }, now);
  // The teacher's token goes into the link, so the address of the room is as private as that of
  // this page. `URLSearchParams` escapes the values.
  const room = new URLSearchParams({ b: String(id), tok: token, lang: languageOf(locale) });
  return (
    <li class="card stack" data-lesson={String(id)}>
      <Head {...props} />
      {lesson.refused && <p class="note note-amber">{say('refused')}</p>}
      {!lesson.refused && way.state === 'open' && (
        <a class="btn btn-wide" href={`/learn/live.html?${room}`}>
          {say('enter')}
        </a>
      )}
      {!lesson.refused && way.state === 'early' && (
        <p class="small soft">
          {say('opensAt', { time: timeOf(new Date(hoursOfRoom(slot_at).opens).toISOString(), locale) })}
        </p>
      )}
      {trouble?.lesson === id && <Problem>{trouble.text}</Problem>}
      <SecondThought
        texts={{
          cancel: say('cancel'),
          sure: say('cancelSure'),
          yes: say('cancelYes'),
          no: say('cancelNo'),
        }}
        possible={Date.parse(slot_at) > now && status !== 'live'}
        cancel={() => act('cancel', lesson)}
      >
        {status === 'pending' && !lesson.refused && (
          <button type="button" class="btn btn-secondary btn-small" onClick={() => act('confirm', lesson)}>
            {say('confirm')}
          </button>
        )}
      </SecondThought>
    </li>
  );
}
