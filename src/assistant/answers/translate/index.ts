/** Puts simple French and English into Chinese, from its own lists of words and of ways to say things. */
import { hasChinese } from '@/lib/text';
import type { Foreign } from '../talk';
import { deedIn } from './deed';
import { tell } from './joined';
import { qualities } from './qualities';
import { things } from './things';
import { toldOf } from './told';
import { longest, read } from './words';

export { sentence } from './sentence';

/** “My dog” is 我的狗. */
export function thingInChinese(said: string, language: Foreign): string | undefined {
  const { words, text } = read(said, language, tell);
  if (words.length > longest) return undefined;
  return things(words, text).find(({ rest }) => !rest.length)?.value.zh || undefined;
}

/** The words that are missing in the middle of a Chinese sentence: a thing, a quality or what somebody does. */
export function wordsInChinese(said: string, language: Foreign): string | undefined {
  const { words, text } = read(said, language, tell);
  if (words.length > longest) return undefined;
  const named = thingInChinese(said, language);
  if (named && hasChinese(named)) return named;
  const how = qualities(words, text).find(({ rest }) => !rest.length)?.value.zh;
  const done = how ? undefined : deedIn(words, text);
  return how ?? (done && toldOf(done)) ?? named;
}
