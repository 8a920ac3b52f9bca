/*
 * Gives the hub its texts in the current language; the names of skills lie one step deeper and are
 * read apart.
 */
import texts from 'texts:games.hub';
import { phrases } from '@/i18n/phrases';
import { currentLocale } from '@/i18n/t';
import type { games } from '../texts/hub.json';
import type { Skill } from './rules';

type Hub = (typeof games)['hub'];
type Name = Exclude<keyof Hub, 'skills'>;
export const say = phrases<Record<Name, string>>(texts);

export const skillName = (skill: Skill): string => texts[currentLocale()].skills[skill];
