import type { Alike } from '../../../shared/alike';
import type { RainWordRecord } from '../../contract';

const meaningsOf = ({ trans }: RainWordRecord): string[] =>
  Object.values(trans ?? {}).flatMap((text) => text.toLowerCase().split(/\s*[,;/]\s*/));

/** One that means much the same would be no wrong answer. */
export function isOther(word: RainWordRecord, other: RainWordRecord, alike: Alike): boolean {
  if (other.hanzi === word.hanzi || alike(word.hanzi, other.hanzi)) return false;
  const taken = meaningsOf(word);
  return !meaningsOf(other).some((one) => taken.includes(one));
}
