import type { GameLevel } from '../shared/level';

/** What a game hands over when it ends. */
export type GameResultRecord = {
  /** The name of its page. */
  game: string;
  variant?: 'mots' | 'caracteres';
  level: GameLevel;
  score: number;
  hits?: number;
  misses?: number;
  duration_sec?: number;
  errors?: GameErrorRecord[];
};

/** A wrong answer. */
export type GameErrorRecord = {
  /** Names the item, always in the same way within its game. */
  key: string;
  /** What was shown. */
  text: string;
  /** "char", "word", "sentence" and the like. */
  type: string;
  /** The right answer; without one it is the text itself. */
  answer?: string;
  /** The mission of word rain that was running. */
  mission?: string;
};

/** A step of the HSK 1 path after it was played. */
export type PathStationRecord = {
  /** "pluie:hsk1:" and the step, such as "3.5". */
  ref_key: string;
  /** The best share of right answers so far, 0 to 100. */
  progress: number;
  duration_sec: number;
  payload: {
    game: 'pluie-de-mots';
    level: 1;
    stage: number;
    sub: number;
    boss: boolean;
    stars: number;
    best: number;
    plays: number;
    last: { acc: number; hits: number; misses: number; lives: number; dead: boolean; passed: boolean };
  };
};

/** A row of the account; what stands in it may come from anywhere. */
export type StationRow = { ref_key: string; progress: number; duration_sec: number; payload: unknown };

export type GameFlushResultRecord =
  | { ok: true; sent: number; pending: number }
  | { ok: false; reason: 'NOT_LOGGED_IN'; pending: number }
  | { ok: false; reason: 'BUSY' | 'FAILED' };

/** Keeps what was played on the device and tells it to the learner's account. Nothing here throws or rejects. */
export interface GameSave {
  VERSION: string;
  result(record: GameResultRecord): void;
  station(record: PathStationRecord): void;
  /** The account's steps whose `ref_key` begins with the prefix. */
  loadStations(prefix: string): Promise<StationRow[]>;
  flush(): Promise<GameFlushResultRecord>;
  localErrorCount(): number;
}

declare global {
  interface Window {
    KorvaGameSave?: GameSave;
  }
}
