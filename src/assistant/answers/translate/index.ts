/** Puts simple French and English into Chinese, from the words and the sentences of the base. */
import type { Foreign } from '../talk';
import { deed } from './deed';
import { formsOf } from './forms';
import { forget } from './remember';
import { quality, thing } from './things';
import { longest, wordsOf } from './words';

export { sentence } from './sentence';

function fewWords(text: string, language: Foreign): string[] | undefined {
  forget();
  const words = wordsOf(text, language);
  return words.length > longest ? undefined : words;
}

/** “My dog” is 我的狗. */
export function thingInChinese(text: string, language: Foreign): string | undefined {
  const words = fewWords(text, language);
  return words && thing(words, language)?.zh;
}

/** The words that are missing in the middle of a Chinese sentence: a thing, a quality or what somebody does. */
export function wordsInChinese(text: string, language: Foreign): string | undefined {
  const words = fewWords(text, language);
  if (!words) return undefined;
  const named = thing(words, language)?.zh ?? quality(words, language);
  if (named) return named;
  for (const { verb } of formsOf(words[0] ?? '', language)) {
    const done = deed(verb, words.slice(1), language);
    if (done) return `${done.scene}${done.verb}${done.object?.zh ?? ''}${done.after}`;
  }
  return undefined;
}
