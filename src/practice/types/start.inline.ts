/*
 * Puts the choice of question types into the element with the id `trainingTypes`.
 */
import { byId } from '@/lib/page/by-id';
import { showTypes } from './screen';

showTypes(byId('trainingTypes'));
