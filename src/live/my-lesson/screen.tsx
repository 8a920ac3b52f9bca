/*
 * Runs the page of a learner's lessons. With a number in the address it loads that lesson and its
 * room, then paints; without one it paints at once from the links saved on the device. `language`,
 * `lessons`, `rooms` and `painted` are shared by the inner functions: `paint` renews the texts and
 * the moment in `painted`, while `draw` just renders the list from what is there.
 */
import { render } from 'preact';
import type {} from '@/cloud/cloudbase';
import type { Database } from '@/cloud/sdk';
import { byId } from '@/lib/page/by-id';
import { sha256 } from '../digest';
import { bindLanguages, paintTexts, textIn } from '../head';
import { languageHere } from '../language';
import { savedLinks } from '../links';
import { parameter } from '../parameter';
import { type BookedLessonRecord, isPast, type LessonRoomRecord } from './rules';
import { lessonTexts } from './texts';
import { List } from './view';

const linksShown = 20;

/** The lesson of the link's key, else one that this login knows already. */
async function fetchLessons(database: Database, id: number): Promise<BookedLessonRecord[]> {
  // A digest that can't be made skips the key and leaves the lookup to the view below.
  const digest = await sha256(parameter('k')).catch(() => undefined);
  if (digest) {
    // Wrapped in a promise so that a rejection can be caught here; a failed or empty answer then
    // falls through to the view.
    const found = await Promise.resolve(
      database.rpc<BookedLessonRecord>('lesson_by_key', { p_id: id, p_key: digest }),
    ).catch(() => undefined);
    if (found?.data?.length) return found.data;
  }
  const { data, error } = await database
    .from<'lesson_public', BookedLessonRecord>('lesson_public')
    .select('*')
    .eq('id', id);
  // Nobody is told that a lesson is gone when only the network is.
  if (error) throw new Error(error.message);
  return data;
}

async function fetchRooms(database: Database, id: number): Promise<LessonRoomRecord[]> {
  try {
    const { data } = await database
      .from<'lesson_room', LessonRoomRecord>('lesson_room')
      .select('*')
      .eq('booking_id', id);
    return data ?? [];
  } catch {
    // A lesson can be shown without its room, so this failure isn't reported; `door` then reckons
    // with 60 minutes.
    return [];
  }
}

/** The lesson that the address names, else those that were booked on this device. */
export function showMyLesson(): void {
  let language = languageHere();
  let lessons: BookedLessonRecord[] = [];
  const rooms = new Map<number, LessonRoomRecord>();
  const booking = parameter('b');
  // 0 means not painted yet, for which `List` shows the spinner.
  let painted = 0;

  // Looks up `language` at each call, so the same function follows a change of language.
  const say = (key: string) => textIn(lessonTexts, language)(key);

  function draw(): void {
    render(
      <List
        language={language}
        say={say}
        lessons={lessons}
        rooms={rooms}
        links={booking ? [] : savedLinks().slice(0, linksShown)}
        painted={painted}
        clock={Date.now()}
      />,
      byId('list'),
    );
  }

  function paint(): void {
    paintTexts(language, say);
    painted = Date.now();
    // The note appears just when there are lessons and none of them is past.
    byId('never').hidden = !lessons.length || lessons.some((lesson) => isPast(lesson, painted));
    draw();
  }

  function fail(what: string): void {
    const line = byId('err');
    line.textContent = say('loadErr') + what;
    line.hidden = false;
  }

  // Failures end in `fail` instead of a rejection, so `paint` still follows and takes the spinner
  // away.
  async function load(): Promise<void> {
    const cloud = window.KorvaCloud;
    if (!cloud?.isConfigured()) return fail('KorvaCloud');
    try {
      const database = (await cloud.init()).rdb();
      if (!database) return fail('DB');
      lessons = await fetchLessons(database, Number(booking));
      for (const room of await fetchRooms(database, Number(booking)))
        rooms.set(Number(room.booking_id), room);
    } catch (error) {
      fail((error as Error)?.message || String(error));
    }
  }

  bindLanguages((chosen) => {
    language = chosen;
    paint();
  });
  // Moves the countdowns on; `painted` stays, so a door that was shut remains so until the next
  // `paint`.
  setInterval(draw, 30_000);
  if (language !== 'fr') byId<HTMLAnchorElement>('more').href += `?lang=${language}`;
  paintTexts(language, say);
  draw();
  if (booking) void load().then(paint);
  else paint();
}
