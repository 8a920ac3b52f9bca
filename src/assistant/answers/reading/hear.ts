import type { Locale } from '@/lib/locale';
import { plain } from '@/lib/text';
import type { Foreign, Heard } from '../talk';
import { readPinyin } from './pinyin';

export function hear(message: string): Heard {
  const text = message.trim();
  if (/^(?:ok|okay)[.! ]*$/i.test(text)) return { text, zh: '好', fromPinyin: false };
  // A number is one in any language.
  if (/\p{Script=Han}/u.test(text) || /^\d{1,4}[.! ]*$/.test(text))
    return { text, zh: text, fromPinyin: false };
  const read = readPinyin(text);
  return { text, zh: read ?? '', fromPinyin: read !== undefined };
}

const marks = {
  fr: /[àâçèêëîïôùûœ]|\b(?:je|tu|il|elle|nous|vous|est|les|des|une?|le|la|et|pas|que|qui|quoi|dans|pour|avec|mon|ma|bonjour|merci|oui|non|comment|veut|dire)\b|\b[cdjlmnst]['’]/gi,
  en: /\b(?:i|you|he|she|we|they|is|are|am|the|an?|and|not|what|who|how|in|for|with|my|your|hello|hi|thanks?|yes|no|do|does|can|to|of|it)\b/gi,
};

/** The language of a text that isn't Chinese; where it doesn't tell, the reader's own. */
export function foreignOf(text: string, reader: Locale | 'zh'): Foreign {
  const french = text.match(marks.fr)?.length ?? 0;
  const english = plain(text).match(marks.en)?.length ?? 0;
  if (french !== english) return french > english ? 'fr' : 'en';
  return reader === 'fr' ? 'fr' : 'en';
}
