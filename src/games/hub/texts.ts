import texts from 'texts:games.hub';
import { phrases } from '@/i18n/phrases';
import { currentLocale } from '@/i18n/t';
import type { games } from '../texts/hub.json';
import type { Skill } from './cards';

type Hub = (typeof games)['hub'];
type Name = Exclude<keyof Hub, 'skills' | 'cards'>;
export const say = phrases<Record<Name, string>>(texts);

type CardTexts = { title: string; text: string; rules: Record<string, string> };

/** What a game's card says; nothing for a game that has only its line in the catalogue. */
export const cardTexts = (id: string): CardTexts | undefined => texts[currentLocale()].cards[id];
export const skillName = (skill: Skill): string => texts[currentLocale()].skills[skill];
