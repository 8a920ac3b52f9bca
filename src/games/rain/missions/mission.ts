import type { ComponentChildren } from 'preact';
import type { MissionDefRecord, RainItemRecord } from '../contract';
import type { Game } from '../game';

/** A mission of ours, in a folder of its own. */
export type Mission = Omit<MissionDefRecord, 'id'> & {
  /** What its golden item is answered with; nothing where a button, a tap or the voice answers it. */
  ask?(item: RainItemRecord, game: Game): ComponentChildren;
};
