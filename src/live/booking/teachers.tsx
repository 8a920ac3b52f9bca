/*
 * Chooses what the place of the teachers shows: loading, failure, emptiness or a card for each
 * offer. It keeps no state; choices go up to the booking screen and come back as `chosen`.
 */
import { t } from '@/i18n/t';
import { Loading } from '@/ui/app-state';
import type { Offer } from '../class-room';
import { Empty, Failed } from './states';
import { TeacherCard } from './teacher-card';

/** A time with one of the teachers. */
export type Chosen = { teacher: number; at?: string };

type Props = {
  /** Not there yet, or out of reach. */
  offers: Offer[] | undefined;
  /**
   * Matters only while there are no offers: after a failed reload the earlier list stays.
   */
  failed: boolean;
  retry(): void;
  chosen: Chosen | undefined;
  choose(chosen: Chosen): void;
  busy: boolean;
  problem: string | undefined;
  book(): void;
};

export function Teachers({ offers, failed, retry, chosen, choose, busy, problem, book }: Props) {
  if (!offers) return failed ? <Failed retry={retry} /> : <Loading>{t('live.booking.loading')}</Loading>;
  if (!offers.length) return <Empty />;
  return offers.map((offer) => {
    // Time and problem reach this card alone, so one form is open at a time. The form's fields are
    // found by id and must not exist twice.
    const isOpen = chosen?.teacher === offer.id;
    return (
      <TeacherCard
        key={offer.id}
        offer={offer}
        at={isOpen ? chosen.at : undefined}
        choose={(at) => choose({ teacher: offer.id, at })}
        busy={busy}
        problem={isOpen ? problem : undefined}
        book={book}
      />
    );
  });
}
