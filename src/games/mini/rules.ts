/** The clock, the points and the choices of a game, without a page. */
import { clock } from '@/lib/clock';
import type { LearnerKey } from '@/lib/device/keys';
import { readRecord, type Store, writeJson } from '@/lib/device/storage';
import { type GameLevel, isLevel, levelOf } from '../shared/level';
import { prefsKey } from '../shared/prefs-key';
import type { GameSettings } from './game';

export type Prefs = {
  level: GameLevel;
  /** Only in games that have modes. */
  mode?: string;
  /** How long a round lasts. */
  seconds: number;
  sound: boolean;
};

const recordsKey = (game: string) => `korv_${game}_records_v1` as LearnerKey<'higher'>;

/** The learner's choices; those in the address hold for this visit. */
export function readPrefs(settings: GameSettings, store: Store | undefined, address = ''): Prefs {
  const { modes, lengths, usual } = settings;
  const kept = readRecord(store, prefsKey(settings.key));
  const query = new URLSearchParams(address);
  const modeOf = (name: unknown) =>
    modes && Object.hasOwn(modes, String(name)) ? modes[String(name)] : undefined;
  const lengthOf = (value: unknown) => lengths.find((length) => length === Number(value));
  const asked = query.get('level');
  return {
    level: isLevel(asked) ? asked : levelOf(kept['level']),
    ...(modes && { mode: modeOf(query.get('mode')) ?? modeOf(kept['mode']) ?? Object.values(modes)[0] }),
    seconds:
      lengths.find((length) => String(length) === query.get('time')) ?? lengthOf(kept['seconds']) ?? usual,
    sound: kept['sound'] === undefined || Boolean(kept['sound']),
  };
}

export const keepPrefs = (settings: GameSettings, store: Store | undefined, prefs: Prefs) =>
  writeJson(store, prefsKey(settings.key), prefs);

/** The best score of a level, and of a mode where there are any. */
export function best(settings: GameSettings, store: Store | undefined, { level, mode }: Prefs): number {
  const score = Number(readRecord(store, recordsKey(settings.key))[mode ? `${level}|${mode}` : level]);
  return Math.max(score || 0, 0);
}

/** Tells whether the score is a new record. */
export function keepBest(
  settings: GameSettings,
  store: Store | undefined,
  prefs: Prefs,
  score: number,
): boolean {
  if (score <= best(settings, store, prefs)) return false;
  const { level, mode } = prefs;
  const records = readRecord(store, recordsKey(settings.key));
  writeJson(store, recordsKey(settings.key), { ...records, [mode ? `${level}|${mode}` : level]: score });
  return true;
}

export type EndReason = 'clear' | 'time';
export type RoundEnd = {
  reason: EndReason;
  bonus: number;
  isRecord: boolean;
  score: number;
  maxCombo: number;
};

export type Round = {
  score: number;
  /** Right answers in a row. */
  combo: number;
  maxCombo: number;
  /** When the time is up; 0 while the clock stands. */
  endAt: number;
  /** The milliseconds left while the page is hidden. */
  banked: number;
  /** What the clock shows after the end. */
  freezeMs: number | null;
  /** Answers are refused while one is being shown. */
  lock: boolean;
  over: boolean;
  end: RoundEnd | null;
};

export const newRound = (): Round => ({
  score: 0,
  combo: 0,
  maxCombo: 0,
  endAt: 0,
  banked: 0,
  freezeMs: null,
  lock: false,
  over: false,
  end: null,
});

/** The clock has been started and goes on, or waits for the page to be seen again. */
export const isCounting = ({ endAt, banked }: Round): boolean => endAt > 0 || banked > 0;

export const leftMs = ({ endAt, banked }: Round, now: number): number =>
  endAt ? Math.max(0, endAt - now) : banked;

export function shownMs(round: Round, seconds: number, now: number): number {
  if (round.freezeMs !== null) return Math.max(0, round.freezeMs);
  return isCounting(round) ? leftMs(round, now) : seconds * 1000;
}

export const clockText = (ms: number): string => clock(Math.ceil(ms / 1000));

/** Adds a right answer, and gives its points. */
export function score(round: Round, base: number): number {
  round.combo++;
  round.maxCombo = Math.max(round.maxCombo, round.combo);
  const points = base * round.combo;
  round.score += points;
  return points;
}
