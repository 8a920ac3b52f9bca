import type { Alike } from '../../../mini/alike';
import type { RainWordRecord } from '../../contract';

const meaningsOf = ({ trans }: RainWordRecord): string[] =>
  Object.values(trans ?? {}).flatMap((text) => text.toLowerCase().split(/\s*[,;/]\s*/));

/** Words that would be wrong: one that means much the same is no wrong answer. */
export function otherWords(word: RainWordRecord, words: readonly RainWordRecord[], alike: Alike): string[] {
  const taken = new Set(meaningsOf(word));
  return words
    .filter((other) => other.hanzi !== word.hanzi && !alike(word.hanzi, other.hanzi))
    .filter((other) => !meaningsOf(other).some((one) => taken.has(one)))
    .map(({ hanzi }) => hanzi);
}
