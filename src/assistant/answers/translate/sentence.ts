/** Puts simple French and English sentences into Chinese, word by word; nothing where it isn't sure of every word. */
import { plain } from '@/lib/text';
import type { Foreign } from '../talk';
import { placeOf } from './deed';
import { formsOf } from './forms';
import { type Frame, takeOut } from './frame';
import { predicate } from './predicate';
import { question } from './question';
import { forget } from './remember';
import { type Thing, thing } from './things';
import { longest, wordsOf } from './words';

const pronouns: [RegExp, string][] = [
  [/^(?:i|je)$/, '我'],
  [/^(?:you|tu|vous)$/, '你'],
  [/^(?:he|il)$/, '他'],
  [/^(?:she|elle)$/, '她'],
  [/^(?:we|nous|on)$/, '我们'],
  [/^(?:they|ils|elles)$/, '他们'],
  [/^(?:it|this|ce|cela|ca)$/, '这'],
  [/^that$/, '那'],
];

const there: Record<Foreign, RegExp> = {
  en: /^there (?:is|are) (not )?(?:any |no )?/,
  fr: /^il (?:ne )?(?:y|n'y) a (pas )?/,
};

/** 桌子上有一本书. */
function thereIs(words: string[], frame: Frame): string | undefined {
  const text = words
    .map(plain)
    .join(' ')
    .replace(/^il ne y/, 'il y');
  const found = text.match(there[frame.language]);
  if (!found || (/^ne$/i.test(words[1] ?? '') && !found[1])) return undefined;
  const rest = words.slice(words.length - text.slice(found[0].length).split(' ').length);
  const has = found[1] || / no /.test(found[0]) ? '没有' : '有';
  for (let end = rest.length; end > 0; end--) {
    const what = thing(rest.slice(0, end), frame.language)?.zh;
    const where = end < rest.length ? placeOf(rest.slice(end), frame.language) : '';
    if (what && where !== undefined)
      return `${frame.when}${where}${has}${has === '有' ? what : what.replace(/^一./, '')}`;
  }
  return undefined;
}

const weather: [RegExp, string][] = [
  [/^(?:il pleut|it (?:is )?rain(?:s|ing))$/, '在下雨'],
  [/^(?:il neige|it (?:is )?snow(?:s|ing))$/, '在下雪'],
  [/^(?:il fait|it is) (?:tres |very |so )?(?:froid|cold)(?: outside| dehors)?$/, '天气很冷'],
  [/^(?:il fait|it is) (?:tres |very |so )?(?:chaud|hot)(?: outside| dehors)?$/, '天气很热'],
  [/^(?:il fait (?:tres )?beau|the weather is (?:very )?(?:nice|good))$/, '天气很好'],
];

/** Who, and what is told of them. */
function statement(words: string[], frame: Frame): string | undefined {
  const text = words.map(plain).join(' ');
  const sky = weather.find(([said]) => said.test(text))?.[1];
  if (sky && !frame.how) return frame.when + sky;
  const place = thereIs(words, frame);
  if (place) return place;
  const pronoun = pronouns.find(([word]) => word.test(plain(words[0] ?? '')))?.[1];
  for (let end = 1; end < words.length; end++) {
    const isVerb =
      /^(?:ne|not)$/.test(words[end]!) ||
      formsOf(words[end]!, frame.language).length ||
      /^(?:will|would|can|must|should)$/.test(words[end]!);
    if (!isVerb) continue;
    const subject: Thing | undefined =
      pronoun && end === 1 ? { zh: pronoun } : thing(words.slice(0, end), frame.language);
    const told = subject && predicate(words.slice(end), frame, subject);
    if (told) return `${subject.zh}${frame.when}${frame.how}${told}`;
  }
  return undefined;
}

/** “I want to eat noodles tomorrow” is 我明天想吃面条。 */
export function sentence(text: string, language: Foreign): string | undefined {
  const { rest, frame } = takeOut(
    text
      .normalize('NFC')
      .replace(/[‘’]/g, "'")
      .replace(/[.!\s]+$/, ''),
    language,
  );
  const asks = /\?\s*$/.test(text);
  const words = wordsOf(rest, language);
  forget();
  if (words.length > longest || /[:;]/.test(text)) return undefined;
  if (!words.length && frame.when) return `${frame.when}。`;
  if (!asks) {
    const told = statement(words, frame);
    return told && `${told}。`;
  }
  const { open, ways } = question(words, frame);
  for (const way of ways) {
    const told = statement(way, frame)?.replace('或者', '还是').replace('为什么很', '为什么这么');
    if (told?.includes('还是')) return `${told}？`;
    if (told)
      return open || /什么|谁|哪|几/.test(told)
        ? `${told}？`
        : `${told.replace(/^(.{1,4}?)很(?!多)/, '$1')}吗？`;
  }
  return undefined;
}
