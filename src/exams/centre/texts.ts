/*
 * Gives the exam screens their texts by typed key, through `say`.
 */
import texts from 'texts:learn.exams';
import { phrases } from '@/i18n/phrases';
import type fr from '../texts/fr.json';

export type Text = keyof (typeof fr)['learn']['exams'];

export const say = phrases<Record<Text, string>>(texts);
