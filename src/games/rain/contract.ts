/** What word rain publishes, for whoever builds on it. */
import type HanziWriter from 'hanzi-writer';
import type { SyllabusRecord, SyllabusSourceRecord } from '@/syllabus/syllabus-record';
import type { LevelPackageRecord, PublishedSentenceRecord } from '../packages/level-package';
import type { Skill } from '../prep/contract';
import type { Alike } from '../shared/alike';
import type { GameLevel } from '../shared/level';

export type Translations = { fr?: string; en?: string };

export type RainWordRecord = {
  /** "1:w12" is word 12 of HSK 1. */
  key: string;
  n: number;
  hanzi: string;
  pinyin: string;
  pos: string;
  trans: Translations | null;
  audioUrl: string | null;
};
export type RainCharRecord = { key: string; hanzi: string; audioUrl: string | null };
/** A published sentence, or an example of the official list, which has neither pinyin nor translation. */
export type RainSentenceRecord = Pick<PublishedSentenceRecord, 'sentence_id' | 'chinese'> &
  Partial<Omit<PublishedSentenceRecord, 'hsk_level'>> & { hsk_level: number | string };
export type RainGrammarRecord = { key: string; id: string; name: string; sents: RainSentenceRecord[] };

/** How many words, characters to read, characters to write and grammar points. */
export type RainCounts = { w: number; c: number; wc: number; g: number };

/** What falls. Others may put lists of their own here between two runs. */
export type RainLists = {
  words: RainWordRecord[];
  chars: RainCharRecord[];
  sentences: RainSentenceRecord[];
  grammar: RainGrammarRecord[];
};

/** What changes with the level. */
export type RainLevelData = RainLists & {
  level: GameLevel;
  /** What the words of the level mean and how they are read, whichever of them fall. */
  everyWord: RainWordRecord[];
  /** The characters to write. */
  writeSet: Set<string>;
  /** The words that are read exactly so. */
  byPinyin: Map<string, string[]>;
  /** The path of the recording of a text. */
  audioByText: Map<string, string>;
  counts: RainCounts;
  /** The words of the lesson that the page was opened from. What has to do with them falls most. */
  lesson: RainWordRecord[] | null;
  rawPilot: LevelPackageRecord | null;
  alike: Alike;
};

export type RainDataRecord = RainLevelData & {
  levels: Partial<Record<GameLevel, RainCounts>>;
  /** How a character can be read. */
  pinyinOf: Map<string, Set<string>>;
  src: Partial<SyllabusSourceRecord>;
  rawSyl: Partial<SyllabusRecord>;
};

export type ItemType = 'char' | 'word' | 'pinyin' | 'trans' | 'sentence' | 'grammar';

/** Something to fall, before it has a place. */
export type RainContent = {
  type: ItemType;
  /** Under which it is reviewed. */
  key: string;
  text: string;
  /** What may be said for it. */
  say: string[];
  word?: RainWordRecord;
  sent?: RainSentenceRecord;
  audioUrl?: string | null;
  /** The grammar point that it shows. */
  tag?: string;
};

export type RainItemRecord = RainContent & {
  id: number;
  /** The mission asks for it; all others only fall. */
  gold: boolean;
  m: MissionDefRecord | null;
  x: number;
  y: number;
  w: number;
  h: number;
  /** Divides the speed of its fall. */
  slow: number;
  /** Stands above it, for those who can't read it yet. */
  reading?: string | undefined;
  listenTarget?: boolean;
  /** The second step of a mission that has two. */
  step?: 2;
  el: HTMLButtonElement;
};

export type MissionDefRecord = {
  id: string;
  /** What it practises, for learners who leave something out. */
  skill?: Skill;
  /** Played by all who choose no missions themselves. */
  usual?: boolean;
  types: ItemType[];
  slow?: number;
  /** `check` can answer it. */
  voice?: boolean;
  /** Offered only while speech is recognised. */
  needsVoice?: boolean;
  manual?: 'said' | 'choiceWord' | 'pad' | 'copy' | 'tap';
  then?: 'choiceTrans';
  /** Every item that falls is asked for. */
  all?: boolean;
  /** One of the falling items is asked for by its sound. */
  listen?: boolean;
  /** Locked in the settings unless it is chosen already. */
  off?: boolean;
  icon?: string;
  /** Which characters or words it takes. */
  filter?(word: { hanzi: string }, data: RainDataRecord): boolean;
  /** `final` is false while the speaker may go on. */
  check?(item: RainItemRecord, heard: string, final: boolean): boolean;
};

export type MicReason =
  'forced' | 'unasked' | 'denied' | 'none' | 'insecure' | 'silent' | 'network' | 'nomic';
export type MicPermission = 'unknown' | 'granted' | 'denied' | 'prompt';

export type EngineHandlersRecord = {
  text(text: string, final: boolean): void;
  started(): void;
  fail(reason: MicReason): void;
};
/** A way to recognise speech. */
export type EngineDefRecord = {
  available(): boolean;
  start(handlers: EngineHandlersRecord): void;
  stop(): void;
};

export type RainPrefsRecord = {
  level: GameLevel;
  /** Missions in the order in which they come. */
  modes: string[];
  types: ItemType[];
  speed: number;
  /** Seconds; 0 has no end. */
  dur: number;
  mic: 'auto' | 'manual';
  sound: boolean;
};

export type RainMissRecord = { key: string; text: string; type: ItemType; mission: string; answer?: string };

export type RainStateRecord = {
  running: boolean;
  paused: boolean;
  /** A run has ended on this page. */
  played: boolean;
  /** The oldest first. */
  items: RainItemRecord[];
  score: number;
  hits: number;
  misses: number;
  /** Seconds of play. */
  elapsed: number;
  /** When the latest frame was drawn, in milliseconds. */
  last: number;
  /** Seconds since the latest filler. */
  spawnAcc: number;
  mission: string | null;
  missionSince: number;
  /** Answered or missed since the mission began. */
  goldsDone: number;
  /** Seconds until the next golden item. */
  goldCool: number;
  engine: string;
  why: MicReason | '';
  micPerm: MicPermission;
  vmax: number;
  uid: number;
  act: { item: RainItemRecord; quiz?: HanziWriter } | null;
  errList: RainMissRecord[];
};

export type RainEndRecord = { hits: number; misses: number; score: number; elapsed: number };

/** Another module may follow the runs, and decide whether one begins. */
export interface KorvaPluieHook {
  /** False keeps the run from beginning. */
  beforeStart?(): unknown;
  /** How something that falls is read, for those who can't read it yet. */
  reading?(item: RainContent): string | undefined;
  resolve?(ok: boolean, item: RainItemRecord): void;
  end?(record: RainEndRecord): void;
}

export interface KorvaPluie {
  version: string;
  missions: Record<string, MissionDefRecord>;
  engines: Record<string, EngineDefRecord>;
  makers: Record<ItemType, (fits?: (word: { hanzi: string }) => boolean) => RainContent | null>;
  srs: {
    db: Record<string, { o: number; m: number; t: number }>;
    weight(key: string): number;
    record(key: string, ok: boolean): void;
  };
  /** The three that follow are in use: what others change in them holds from the next run on. */
  data: RainDataRecord;
  state: RainStateRecord;
  prefs: RainPrefsRecord;
  registerMission(id: string, mission: Omit<MissionDefRecord, 'id'>): void;
  registerEngine(id: string, engine: EngineDefRecord): void;
  /** Answers as if this had been heard; tells whether it answered anything. */
  simulateSpeech(text: string, final?: boolean): boolean | undefined;
  matches(heard: string, target: string): boolean;
  audio: RainAudio;
  listenTarget(): RainItemRecord | null;
  /** Plays another level from when its files are there. */
  selectLevel(level: string): void;
  /** Everything of a level, whatever is played now: what a lesson or another module narrows down is whole here. */
  listsOf(level: GameLevel): Promise<RainLevelData>;
  /** Puts the game's own lists back in the place of those that others have set, and shows the settings as they are now. */
  restoreLists(): void;
  start(): void;
  end(): void;
  pause(on: boolean): void;
}

export type RainAudio = {
  speak(item: RainItemRecord): void;
  stop(): void;
  getZhVoice(): SpeechSynthesisVoice | undefined;
  pinyinHint(item: RainContent): string;
  lastSource: '' | 'mp3' | 'tts' | 'fallback';
};

declare global {
  interface Window {
    KorvaPluie?: KorvaPluie;
    KorvaPluieHook?: KorvaPluieHook;
  }
}
