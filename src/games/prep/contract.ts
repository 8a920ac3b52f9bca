import type { GameLevel } from '../shared/level';

export type Skill = 'listen' | 'write' | 'oral';
export type Check = 'sound' | 'mic' | 'write' | 'type';

/** One text per language of the games; French stands in for a missing one. */
export type GameText = { fr: string; en?: string; zh?: string };

export type GamePrepConfigRecord = {
  /** The choice is kept under this id. */
  game: string;
  title?: GameText | string;
  /** What the game practises. */
  skills?: Skill[];
  /** The equipment that can be checked. */
  tests?: Check[];
  modes?: [
    id: string,
    label: GameText | string | ((selection: GamePrepSelectionRecord) => GameText | string),
  ][];
  modeVisible?(mode: string, selection: GamePrepSelectionRecord): boolean;
  /** Chosen when the window first opens, whatever was chosen last time: a lesson's words are for one mode alone. */
  modeAtFirst?: string;
  /** The microphone is checked in Chinese and in English. */
  bilingualMic?: boolean;
  /** Mounts without opening. */
  defer?: boolean;
  onStart?(selection: GamePrepSelectionRecord): void;
};

export type GamePrepSelectionRecord = {
  level: GameLevel;
  skills: Record<Skill, boolean>;
  /** "noasr" has recorded, and nothing could be recognised: speaking is answered by hand. */
  mic: 'ok' | 'noasr' | 'fail' | 'untested';
  sound: 'ok' | 'fail' | 'untested';
  write: 'ok' | 'untested';
  mode: string | null;
  game: string;
};

/** The window before a game: level, skills, mode and equipment. */
export interface GamePrep {
  VERSION: string;
  mount(config: GamePrepConfigRecord): void;
  open(): void;
  close(): void;
  /** What the latest Start has handed over. */
  last(): GamePrepSelectionRecord | null;
}

declare global {
  interface Window {
    KorvaGamePrep?: GamePrep;
  }
}
