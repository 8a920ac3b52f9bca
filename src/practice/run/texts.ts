/*
 * Gives `say` the wording of a run, with its keys checked.
 */
import texts from 'texts:practice.run';
import { phrases } from '@/i18n/phrases';
import type all from '../texts/run.json';

export const say = phrases<Record<keyof (typeof all)['practice']['run'], string>>(texts);
