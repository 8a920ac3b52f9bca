/*
 * Offers the wording of the sets through say, its keys typed from sets.json.
 */
import texts from 'texts:practice.sets';
import { phrases } from '@/i18n/phrases';
import type all from '../texts/sets.json';

export const say = phrases<Record<keyof (typeof all)['practice']['sets'], string>>(texts);
