/** A sitting as it is kept on the device, so that it can go on later. */
import * as sharedKeys from '@/lib/device/shared-keys';
import { isRecord, readJson, remove, type Store } from '@/lib/device/storage';
import type { RawAnswer } from '@/questions/record';
import { type ModeKey, modes, type Place } from './rules';

export type SavedSittingRecord = Place & {
  paperKey: string;
  savedAt: number;
  answers: RawAnswer[];
  /** When it was begun. */
  startTime?: number;
  /** A free training goes on as one. */
  mode?: ModeKey;
};

/** Makes a sound record of what was kept. Without answers there is nothing to go on with. */
function sittingOf(kept: unknown): SavedSittingRecord | undefined {
  if (!isRecord(kept) || !Array.isArray(kept['answers'])) return undefined;
  const number = (value: unknown) => (Number.isInteger(value) ? (value as number) : 0);
  const list = (value: unknown) => (Array.isArray(value) ? value : []);
  const mode = String(kept['mode']);
  return {
    paperKey: String(kept['paperKey']),
    savedAt: number(kept['savedAt']),
    startTime: number(kept['startTime']),
    answers: kept['answers'],
    index: number(kept['index']),
    currentSection: number(kept['currentSection']),
    sectionTimeLeft: list(kept['sectionTimeLeft']).map(number),
    sectionLocked: list(kept['sectionLocked']).map(Boolean),
    ...(Object.hasOwn(modes, mode) && { mode: mode as ModeKey }),
  };
}

/** The kept sitting of a paper. One that no longer fits the paper is removed. */
export function savedSitting(
  store: Store | undefined,
  paperKey: string,
  questions: number,
): SavedSittingRecord | undefined {
  const kept = readJson(store, sharedKeys.sitting(paperKey));
  if (!isRecord(kept) || !kept['answers'] || kept['paperKey'] !== paperKey) return undefined;
  const saved = sittingOf(kept);
  if (saved?.answers.length === questions) return saved;
  remove(store, sharedKeys.sitting(paperKey));
  return undefined;
}
