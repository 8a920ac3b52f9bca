import { render } from 'preact';
import { currentLocale, followLocale } from '@/i18n/t';
import { remove, type Store, safeStore, writeText } from '@/lib/device/storage';
import { languageOf } from '@/lib/locale';
import { whenBack } from '@/lib/page/when-back';
import { askClassRoom } from '../ask';
import type { Lesson, Offer } from '../class-room';
import { guardianKey } from '../consent/age';
import { formLanguage } from '../consent/keeping';
import type {} from '../consent/recording';
import { type SavedLessonLinkRecord, savedLinks, saveLink } from '../links';
import { notReady, why } from '../why';
import { OwnLessons } from './own-lessons';
import { type Chosen, Teachers } from './teachers';

/** Doors open and times pass while the page is shown. */
const often = 30_000;

type Places = { mine: HTMLElement; teachers: HTMLElement };

export function showBooking({ mine, teachers }: Places, store: Store | undefined = safeStore()): void {
  let offers: Offer[] | undefined;
  let lessons: Lesson[] = [];
  let failed = false;
  let chosen: Chosen | undefined;
  let busy = false;
  /** Why the chosen time isn't booked. */
  let problem: string | undefined;
  /** The lesson that has just been booked. Its link counts even where nothing can be stored. */
  let booked: SavedLessonLinkRecord | undefined;
  /** Why a lesson couldn't be cancelled. */
  let trouble: { lesson: number; text: string } | undefined;

  function draw(): void {
    const language = languageOf(currentLocale());
    // The widgets of the form speak the language that stands here.
    writeText(store, formLanguage, language);
    mine.hidden = !lessons.length;
    render(
      <OwnLessons
        lessons={lessons}
        links={booked ? [booked, ...savedLinks(store)] : savedLinks(store)}
        booked={booked?.b}
        trouble={trouble}
        cancel={cancel}
      />,
      mine.querySelector('ul')!,
    );
    const choose = (next: Chosen) => {
      chosen = next;
      problem = undefined;
      draw();
    };
    render(
      <Teachers
        offers={offers}
        failed={failed}
        retry={load}
        chosen={chosen}
        choose={choose}
        busy={busy}
        problem={problem}
        book={book}
      />,
      teachers,
    );
  }

  async function load(): Promise<void> {
    const [found, own] = await Promise.all([
      askClassRoom({ action: 'offers' }),
      askClassRoom({ action: 'lessons', links: savedLinks(store) }),
    ]);
    failed = !found.ok;
    if (found.ok) offers = found.offers;
    if (own.ok) lessons = own.lessons;
    // The guardian may have withdrawn on a device of their own: the next booking asks anew.
    if (lessons.some(({ refused }) => refused)) remove(store, guardianKey);
    draw();
  }

  async function book(): Promise<void> {
    if (busy || !chosen?.at) return;
    const { teacher, at } = chosen;
    problem = window.KorvaAge && window.KorvaConsent ? window.KorvaAge.blockReason() : notReady();
    busy = !problem;
    draw();
    if (problem) return;

    const reply = await askClassRoom({ action: 'book', offer_id: teacher, slot_at: at });
    if (reply.ok) {
      booked = { b: reply.booking_id, k: reply.key };
      saveLink(booked, store);
      await keepAnswers({ booking_id: reply.booking_id, offer_id: teacher });
      chosen = undefined;
    } else {
      problem = why(reply.reason);
      if (reply.reason === 'taken') chosen = { teacher };
    }
    busy = false;
    await load();
    if (!reply.ok) return;
    mine.querySelector('h2')!.focus({ preventScroll: true });
    mine.scrollIntoView({ block: 'start' });
  }

  async function cancel(lesson: number): Promise<void> {
    const reply = await askClassRoom({ action: 'cancel', booking_id: lesson });
    trouble = reply.ok ? undefined : { lesson, text: why(reply.reason) };
    await load();
  }

  followLocale(draw);
  void load();
  whenBack(load);
  // Whoever looks at it again later finds what is free by then.
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') void load();
  });
  setInterval(draw, often);
}

/** Stores what was said in the form, for the lesson. A failure doesn't undo the booking. */
async function keepAnswers(context: { booking_id: number; offer_id: number }): Promise<void> {
  const { KorvaConsent: recording, KorvaAge: age } = window;
  const nothing = () => null;
  await (recording?.isAccepted() ? recording.record(context) : recording?.decline(context))?.catch(nothing);
  await age?.record(context).catch(nothing);
}
