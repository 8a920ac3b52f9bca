import { render } from 'preact';
import { currentLocale, followLocale } from '@/i18n/t';
import { type Store, safeStore, writeText } from '@/lib/storage';
import { whenBack } from '@/lib/when-back';
import { askClassRoom, type Failure } from '../ask';
import type { Booked, Lesson, Offer } from '../class-room';
import { languageOf } from '../language';
import { lessonAddress, savedLinks, saveLink } from '../links';
import { OwnLesson } from './own-lesson';
import { Empty, Failed, Loading } from './states';
import { type Choice, TeacherCard } from './teacher-card';
import { notReady, why } from './why';

/** Doors open and times pass while the page is shown. */
const often = 30_000;

export function showBooking(
  root: { mine: Element; teachers: Element },
  store: Store | undefined = safeStore(),
) {
  let offers: Offer[] | undefined;
  let failed = false;
  let lessons: Lesson[] = [];
  const days = new Map<number, Choice>();
  /** The teacher whose form is open. */
  let open: number | undefined;
  let busy = false;
  let problem: string | undefined;
  let booked: number | undefined;
  let trouble: { lesson: number; text: string } | undefined;

  function choose(teacher: number, choice: Choice): void {
    days.set(teacher, choice);
    open = choice.at ? teacher : open === teacher ? undefined : open;
    problem = undefined;
    draw();
  }

  async function book({ id }: Offer): Promise<void> {
    const slot_at = days.get(id)?.at;
    problem = window.KorvaAge && window.KorvaConsent ? window.KorvaAge.blockReason() : notReady();
    if (problem || busy) return draw();
    busy = true;
    draw();
    const reply = await askClassRoom<Booked>({ action: 'book', offer_id: id, slot_at });
    if (reply.ok) {
      const { booking_id, key } = reply;
      saveLink({ b: booking_id, k: key }, store);
      await keepAnswers({ booking_id, offer_id: id });
      booked = booking_id;
      open = undefined;
      days.delete(id);
    } else {
      problem = why(reply.reason);
      if (reply.reason === 'taken') days.set(id, { ...days.get(id)!, at: undefined });
    }
    busy = false;
    if (reply.ok || reply.reason === 'taken') await load();
    else draw();
    if (reply.ok) root.mine.scrollIntoView({ block: 'start' });
  }

  async function cancel({ id }: Lesson): Promise<void> {
    const reply = await askClassRoom({ action: 'cancel', booking_id: id });
    trouble = reply.ok ? undefined : { lesson: id, text: why(reply.reason as Failure) };
    await load();
  }

  function draw(): void {
    const locale = currentLocale();
    // The widgets of the form speak the language that stands here.
    writeText(store, 'kn_book_lang', languageOf(locale));
    const links = new Map(savedLinks(store).map((link) => [String(link.b), link.k]));
    const addressOf = ({ id }: Lesson) =>
      lessonAddress({ b: id, k: links.get(String(id)) ?? '' }, languageOf(locale));

    (root.mine as HTMLElement).hidden = !lessons.length;
    render(
      lessons.map((lesson) => (
        <OwnLesson
          key={lesson.id}
          lesson={lesson}
          address={addressOf(lesson)}
          now={Date.now()}
          isNew={lesson.id === booked}
          problem={trouble?.lesson === lesson.id ? trouble.text : undefined}
          cancel={() => cancel(lesson)}
        />
      )),
      root.mine.querySelector('ul')!,
    );
    render(
      offers ? (
        offers.length ? (
          offers.map((offer) => {
            const choice = days.get(offer.id) ?? { day: 0 };
            return (
              <TeacherCard
                key={offer.id}
                offer={offer}
                choice={open === offer.id ? choice : { ...choice, at: undefined }}
                choose={(next) => choose(offer.id, next)}
                form={{
                  busy,
                  problem: open === offer.id ? problem : undefined,
                  book: () => book(offer),
                }}
              />
            );
          })
        ) : (
          <Empty />
        )
      ) : failed ? (
        <Failed retry={load} />
      ) : (
        <Loading />
      ),
      root.teachers,
    );
  }

  async function load(): Promise<void> {
    const [found, mine] = await Promise.all([
      askClassRoom<{ offers: Offer[] }>({ action: 'offers' }),
      askClassRoom<{ lessons: Lesson[] }>({ action: 'lessons', links: savedLinks(store).slice(0, 20) }),
    ]);
    failed = !found.ok;
    if (found.ok) offers = found.offers;
    if (mine.ok) lessons = mine.lessons;
    draw();
  }

  followLocale(draw);
  void load();
  whenBack(load);
  setInterval(draw, often);
}

/** What was said in the form, for the lesson. A failure doesn't undo the booking. */
async function keepAnswers(context: { booking_id: number; offer_id: number }): Promise<void> {
  const { KorvaConsent, KorvaAge } = window;
  await (KorvaConsent?.isAccepted() ? KorvaConsent.record(context) : KorvaConsent?.decline(context))?.catch(
    () => null,
  );
  await KorvaAge?.record(context).catch(() => null);
}
