/*
 * Binds `phrases` to the question texts; the French file gives the type that callers are checked
 * against.
 */
import texts from 'texts:questions';
import { phrases } from '@/i18n/phrases';
import type fr from './texts/fr.json';

export const say = phrases<(typeof fr)['questions']>(texts);
