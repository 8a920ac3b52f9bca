/*
 * Works out which times the listed teachers still have free. freeOffers reads offers and taken
 * lessons side by side and lets freeTimes compare them teacher by teacher; the cloud function
 * shapes the result for the page.
 */
import type { Offer, Reply } from '../../../src/live/class-room.ts';
import { freeTimes, type Hours, type Taken } from '../../../src/live/times.ts';
import type { Database } from '../../database.ts';
import type { CloudFunction } from '../index.ts';

export type OfferRow = Omit<Offer, 'times'> & Hours;

/** The teachers, or one of them, with the times that are free now. */
export async function freeOffers(database: Database, id?: number) {
  // An id of 0 stands for all teachers, and an unlisted one isn't found even by id. A lesson
  // cancelled by anyone but the learner still takes up its time.
  const [offers, lessons] = await Promise.all([
    database.query<OfferRow>(
      'select * from lesson_offer where listed and $1::integer in (id, 0) order by id',
      [id ?? 0],
    ),
    database.query<Taken & { offer_id: number }>(
      `select offer_id, slot_at, minutes from live_lesson
       where slot_at > now() - interval '1 hour' and cancelled_by is distinct from 'learner'`,
    ),
  ]);
  return offers.map((offer) => ({
    offer,
    times: freeTimes(
      offer,
      lessons.filter((lesson) => lesson.offer_id === offer.id),
      Date.now(),
    ),
  }));
}

/**
 * Fields are picked one by one because the row, read with select *, also holds the teacher's
 * token.
 */
export const offers: CloudFunction = async (_, { database }): Promise<Reply<{ offers: Offer[] }>> => ({
  ok: true,
  offers: (await freeOffers(database)).map(({ offer, times }) => ({
    id: offer.id,
    name: offer.name,
    sample: offer.sample,
    languages: offer.languages,
    about: offer.about,
    picture: offer.picture,
    minutes: offer.minutes,
    times: times.map((time) => new Date(time).toISOString()),
  })),
});
