import texts from 'texts:learn.hskResult';
import { phrases } from '@/i18n/phrases';
import type { Locale } from '@/lib/locale';
import type fr from '../texts/fr.json';

type Texts = (typeof fr)['learn']['hskResult'];
const all: Record<Locale, Texts> = texts;

export const say = phrases(all);

/** Text, icon, and the name that the server uses. */
const sections: [text: keyof Texts, icon: string, key?: string][] = [
  ['secListening', '🎧', 'listening'],
  ['secReading', '📖', 'reading'],
  ['secWriting', '✍️', 'writing'],
  ['secEssay', '✍️'],
  ['secTranslation', '🌐', 'translation'],
  ['secComposition', '✍️'],
  ['secReadAloud', '📣'],
  ['secPictureDescribe', '🖼️'],
  ['secAnswerQuestion', '💬'],
  ['secListenRepeat', '🔁'],
  ['secListenAnswer', '❓'],
  ['sectSpeaking', '📋', 'speaking'],
  ['sectMatch', '📋', 'match'],
];

/** Icon and name of a section that a record names in any language, or by the server's key. */
export function sectionLabel(name = ''): { icon: string; label: string } {
  const found = sections.find(
    ([text, , key]) => name === key || Object.values(all).some((language) => language[text] === name),
  );
  return found ? { icon: found[1], label: say(found[0]) } : { icon: '📋', label: name };
}
