import { byId } from '@/lib/by-id';
import { showBooking } from './screen';

showBooking({ mine: byId('mine'), teachers: byId('teachers') });
