import texts from 'texts:learn.exams';
import type { Locale } from '@/lib/locale';
import { phrases } from '../phrases';
import type fr from '../texts/fr.json';

export type Text = keyof (typeof fr)['learn']['exams'];

export const say = phrases(texts as Record<Locale, Record<Text, string>>);
