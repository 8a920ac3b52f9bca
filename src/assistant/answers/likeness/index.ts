/** How like one another two texts are in what they say, also in French, English and Chinese. */
import { readFileSync } from 'node:fs';
import type { Language } from '@/lib/locale';
import { once } from '@/lib/once';
import { signsOf } from './signs';

/** Where each word lies, as `learning.ts` found out: words that mean the same lie near one another. */
const places = once(() => {
  const all = new Map<string, Int8Array>();
  for (const line of readFileSync('src/assistant/answers/likeness/learnt.txt', 'utf8')
    .trimEnd()
    .split('\n')) {
    const [sign = '', place = ''] = line.split(' ');
    all.set(sign, new Int8Array(Buffer.from(place, 'base64')));
  }
  return { all, dimensions: all.values().next().value!.length };
});

export type Place = Float32Array;

/** Where a text lies; nowhere if it has no known word. */
export const placeOf = (text: string, language: Language): Place => placeOfSigns(signsOf(text, language));

export const dimensions = (): number => places().dimensions;

/** `sum` may be a part of a longer row. */
export function placeOfSigns(signs: Iterable<string>, sum: Place = new Float32Array(dimensions())): Place {
  const { all, dimensions } = places();
  for (const sign of signs) {
    const own = all.get(sign);
    if (own) for (let d = 0; d < dimensions; d++) sum[d]! += own[d]!;
  }
  const length = Math.sqrt(likeness(sum, sum)) || 1;
  for (let d = 0; d < dimensions; d++) sum[d]! /= length;
  return sum;
}

/** 1 for texts that say the same, about 0 for those that have nothing in common. */
export function likeness(a: Place, b: Place): number {
  let sum = 0;
  for (let d = 0; d < a.length; d++) sum += a[d]! * b[d]!;
  return sum;
}

/** The places of single words, of length 1. */
const single = new Map<string, Place | undefined>();
export function placeOfWord(sign: string): Place | undefined {
  if (!single.has(sign)) single.set(sign, places().all.has(sign) ? placeOfSigns([sign]) : undefined);
  return single.get(sign);
}
