import { hasChinese } from '@/lib/text';
import { say, type Text } from './tt';

/**
 * Writes a text into its place, where no pass over the marked texts replaces it any more. Chinese that stays in every language
 * is marked, for browsers to translate it and to read it aloud.
 */
export function write<T extends HTMLElement>(element: T, text: Text): T {
  element.removeAttribute('data-i18n');
  element.textContent = say(text);
  if (typeof text === 'string' && hasChinese(text)) element.lang = 'zh-CN';
  else element.removeAttribute('lang');
  return element;
}
