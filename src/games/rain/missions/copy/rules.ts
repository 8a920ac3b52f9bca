import { comparable } from '@/lib/speech/match';
import { plain } from '@/lib/text';

const toneless = (text: string): string => plain(text).replace(/[^a-z]/g, '');

/** The sentence itself was typed, or its pinyin, with or without tones. */
export function isCopy(typed: string, sentence: string, pinyin = ''): boolean {
  const text = comparable(typed);
  if (!text) return false;
  return text === comparable(sentence) || (toneless(pinyin) !== '' && toneless(typed) === toneless(pinyin));
}
