/*
 * Starts the booking screen in the elements `mine` and `teachers`; `mine` needs a `ul` and an `h2`
 * inside.
 */
import { byId } from '@/lib/page/by-id';
import { showBooking } from './screen';

showBooking({ mine: byId('mine'), teachers: byId('teachers') });
