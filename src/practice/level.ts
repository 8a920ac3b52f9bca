import type { Store } from '@/lib/device/storage';
import { unitHere } from '@/lib/progress/path';
import { trainLevel } from './shell/state';

/** Our level, "1" to "7", for any way to write one: "7-9", "hsk1". */
export const levelOf = (text: string | null | undefined): string | undefined =>
  text?.match(/^(?:hsk)?([1-7])(?:-?9)?$/i)?.[1];

/** What the address asks for, else the unit of the path, else the learner's own level. The address never changes that. */
export const wantedLevel = (address: URLSearchParams, store?: Store): string =>
  levelOf(address.get('level')) ?? unitHere()?.level ?? levelOf(trainLevel(store)) ?? '1';

/** The nearest level that is written: the one below, else the one above. */
export function nearest(level: string, written: string[]): string | undefined {
  const below = written.filter((one) => one <= level).sort();
  return below.at(-1) ?? [...written].sort()[0];
}
