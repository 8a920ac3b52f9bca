/*
 * Renders what the lesson screen has loaded: a spinner, lesson cards, saved links or a line saying
 * there is nothing. A card shows either the record of a past lesson or a countdown with the way
 * into the room. Two times are passed down: `painted` decides whether a lesson is past and its
 * door open, `clock` just feeds the countdown. Nothing is kept here, so each change comes from a
 * new render by the caller.
 */
import type { ComponentChildren } from 'preact';
import type { Language } from '@/lib/locale';
import { door } from '../door';
import type { SavedLessonLinkRecord } from '../links';
import { type BookedLessonRecord, countdown, dateLine, isPast, type LessonRoomRecord, length } from './rules';

type Say = (key: string) => string;

export type ListProps = {
  language: Language;
  say: Say;
  lessons: BookedLessonRecord[];
  rooms: Map<number, LessonRoomRecord>;
  /** Shown where no lesson was asked for. */
  links: SavedLessonLinkRecord[];
  /** When the list was painted, if it was: rooms and past lessons stay as they were then. */
  painted: number;
  /** What the countdowns go by. */
  clock: number;
};

export function List({ links, lessons, say, rooms, ...rest }: ListProps) {
  // Has to come first: before the first paint, empty lists mean that nothing is known yet, not
  // that there are no lessons.
  if (!rest.painted)
    return (
      <div class="app-state">
        <span class="spinner" />
      </div>
    );
  if (lessons.length)
    return lessons.map((lesson, place) => (
      <LessonCard
        key={lesson.id}
        lesson={lesson}
        room={rooms.get(Number(lesson.id))}
        next={!place}
        say={say}
        {...rest}
      />
    ));
  // Also reached when a lesson was asked for but not found, since no links are passed then.
  if (!links.length)
    return (
      <article class="card">
        <p>{say('empty')}</p>
      </article>
    );
  return links.map(({ b, k }) => (
    <article key={b} class="card saved-lesson">
      <strong>#{b}</strong>
      <a class="btn btn-secondary btn-small" href={`/learn/my-lesson.html?b=${b}&k=${encodeURIComponent(k)}`}>
        {say('enter')}
      </a>
    </article>
  ));
}

type CardProps = Pick<ListProps, 'language' | 'say' | 'painted' | 'clock'> & {
  lesson: BookedLessonRecord;
  /**
   * Undefined when no room was found for the lesson.
   */
  room: LessonRoomRecord | undefined;
  /**
   * True for the first card of the list, in the order in which the lessons came; it just adds a
   * class.
   */
  next: boolean;
};

function LessonCard({ lesson, room, next, say, language, painted, clock }: CardProps) {
  // A lesson without a status is shown as pending; the status picks both the class of the badge
  // and its text key.
  const { id, kind, teacher_name, slot_at, status = 'pending' } = lesson;
  return (
    <article class={next ? 'card stack next' : 'card stack'}>
      <div class="own-lesson-head">
        <span class={`badge b-${status}`}>{say(`st_${status}`)}</span>
        <h2>
          {say(kind === 'trial' ? 'trial' : 'course')}
          {teacher_name && ` ${say('withT')} ${teacher_name}`}
        </h2>
      </div>
      <p>{dateLine(slot_at, language)}</p>
      {isPast(lesson, painted) ? (
        <PastLesson room={room} say={say} />
      ) : (
        <>
          <p class="countdown" data-slot={slot_at}>
            {countdown(slot_at, clock, say)}
          </p>
          <RoomButton lesson={lesson} room={room} say={say} language={language} now={painted} />
          <div class="row">
            <a class="btn btn-quiet btn-small" href={`/pages/messages.html?b=${id}`}>
              {say('write')}
            </a>
            <a class="btn btn-quiet btn-small" href="/learn/teachers.html">
              {say('cancel')}
            </a>
          </div>
        </>
      )}
    </article>
  );
}

function PastLesson({ room, say }: { room: LessonRoomRecord | undefined; say: Say }) {
  // The time is rounded to minutes, so 3000 seconds give 50; 0 or a missing value gives a dash. A
  // recording becomes a link if its address starts with `http:`, `https:` or a slash; otherwise
  // the button is there but disabled.
  const { real_seconds, recording_url } = room ?? {};
  return (
    <>
      <p>
        {say('real')} : {real_seconds ? `${Math.round(real_seconds / 60)} ${say('duration')}` : '—'}
      </p>
      {recording_url && /^(https?:|\/)/.test(recording_url) ? (
        <a class="btn btn-secondary" href={recording_url}>
          {say('replay')}
        </a>
      ) : (
        <button type="button" class="btn btn-secondary" disabled>
          {say('replay')} · {say('soon')}
        </button>
      )}
    </>
  );
}

type RoomProps = Pick<CardProps, 'lesson' | 'room' | 'say' | 'language'> & { now: number };

function RoomButton({ lesson, room, say, language, now }: RoomProps) {
  // Goes by the time of the last paint. For a lesson at 10:00 the door opens at 9:40, so at 9:35
  // the state is `early` with 5 minutes left. A cancelled or missed lesson gives `none`, and no
  // button at all.
  const way = door(lesson, room, now);
  if (way.state === 'none') return null;
  // Early and closed share the disabled button, but just the early one has a line telling how long
  // to wait.
  if (way.state !== 'open')
    return (
      <Way line={way.state === 'early' && `${say('opens')} ${say('clock')} ${length(way.minutes)}`}>
        <button type="button" class="btn btn-wide" disabled>
          {say('enter')}
        </button>
      </Way>
    );
  // The join code goes along when the room has one, and the language unless it is French.
  const code = room?.join_code ? `&code=${encodeURIComponent(room.join_code)}` : '';
  const lang = language === 'fr' ? '' : `&lang=${language}`;
  return (
    <Way line={way.live ? say('open_now') : `${say('opens')} −20 min`}>
      <a class="btn btn-wide" href={`/learn/live.html?b=${lesson.id}${code}${lang}`}>
        {way.live && <span class="pulse" aria-hidden="true" />}
        {say('enter')}
      </a>
    </Way>
  );
}

/**
 * Puts the line under the button; `false` leaves it out.
 */
const Way = ({ line, children }: { line: string | false; children: ComponentChildren }) => (
  <div class="way-in">
    {children}
    {line && <p class="small soft">{line}</p>}
  </div>
);
