import type { CharacterJson } from 'hanzi-writer';
import { fetchJSON } from './load';

/** Fetches how a character is written. */
export const strokesOf = (character: string): Promise<CharacterJson> =>
  fetchJSON(`hanzi/g/u${character.codePointAt(0)!.toString(16).padStart(4, '0')}.json`);
