/**
 * What the parts of word rain share. A part reaches the others only through the game, and only once something happens,
 * never while the game is being put together.
 */
import type {
  ItemType,
  KorvaPluie,
  MicReason,
  MissionDefRecord,
  RainAudio,
  RainContent,
  RainItemRecord,
} from './contract';
import type { SoundName } from './fall/sounds';

export type Game = Pick<
  KorvaPluie,
  'data' | 'state' | 'prefs' | 'missions' | 'engines' | 'makers' | 'srs' | 'selectLevel'
> & {
  run: Run;
  field: Field;
  panel: Panel;
  tasks: Tasks;
  ear: Ear;
  audio: RainAudio;
  screen: Screen;
};

/** One run, from its start to its end. */
export type Run = {
  start(): void;
  end(): void;
  pause(on: boolean): void;
  isActive(): boolean;
  /** An item was answered or missed. Each counts once. */
  settle(item: RainItemRecord, ok: boolean): void;
  /** Takes away a golden item that can't be answered here; it counts for nothing. */
  drop(item: RainItemRecord): void;
};

/** Where the words fall. */
export type Field = {
  readonly stage: HTMLElement;
  readonly width: number;
  readonly height: number;
  /** Something is on its way to its place. */
  readonly isBusy: boolean;
  /** Gives something a place below the upper edge, in the next frame; nothing falls where there is no room for it. */
  add(content: RainContent | null, gold: boolean): void;
  /** Lets everything fall and answers what has reached the ground. */
  fall(seconds: number, factor: number): RainItemRecord[];
  /** Puts an item above or beside the panel that answers it, with time to do so. */
  lift(item: RainItemRecord): void;
  /** Shows which items can be pressed, and what for. */
  mark(item: RainItemRecord): void;
  remove(item: RainItemRecord): void;
  clear(): void;
};

/** What an item is answered with, in the lower part of the stage. */
export type Panel = {
  show(item: RainItemRecord): void;
  hide(): void;
  /** How far down an item can fall before it meets the panel. */
  above(item: Pick<RainItemRecord, 'x' | 'w'>): number;
  /** How much room it leaves beside it. */
  readonly free: number;
};

/** The missions: which one it is, and what counts as an answer to it. */
export type Tasks = {
  current(): MissionDefRecord | undefined;
  /** The golden item that waits for an answer. */
  gold(): RainItemRecord | undefined;
  target(): RainItemRecord | undefined;
  /** The kinds of items that a mission can have now. */
  typesOf(mission: MissionDefRecord): ItemType[];
  rotate(first?: boolean): void;
  rotateIfDue(): void;
  /** Chooses what to listen for, once there is a choice. */
  pickTarget(): void;
  tap(item: RainItemRecord): void;
  /** The learner says that it was said. */
  said(): void;
  /** The golden item can be answered by saying so. */
  canBeSaid(): RainItemRecord | undefined;
  heard(text: string, final: boolean): boolean;
};

/** Recognises speech, or knows why it doesn't. */
export type Ear = {
  start(): void;
  stop(): void;
  isOn(): boolean;
  /** The permission for the microphone is being asked for: nobody can play now. */
  isAsking(): boolean;
  isManual(): boolean;
  showStatus(): void;
  matches(heard: string, target: string): boolean;
};

export type OverlayKind = 'ready' | 'pause' | 'end' | 'loading' | 'error';

/** Everything around the stage. */
export type Screen = {
  hud(): void;
  buttons(): void;
  settings(): void;
  overlay(kind?: OverlayKind): void;
  /** Says something for a moment, at the upper edge or below an item. */
  toast(text: string, item?: RainItemRecord): void;
  /** What was heard, or is to be heard. */
  tell(text: string): void;
  status(kind: string, why?: MicReason | ''): void;
  /** What a settled item was: its Chinese, how it is read and what it means. */
  explain(item: RainItemRecord): void;
  play(sound: SoundName): void;
  /** Lets the browser play sounds; call it in a press. */
  unlockSound(): void;
  /** Brings the stage into view, at its upper edge or in the middle. */
  showStage(block: 'start' | 'center'): void;
};
