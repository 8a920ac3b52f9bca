import type { ComponentChildren } from 'preact';
import type { Skill } from '../../prep/contract';
import type { MissionDefRecord, RainItemRecord } from '../contract';
import type { Game } from '../game';

/** A mission of ours, in a folder of its own with its texts. */
export type Mission = Omit<MissionDefRecord, 'id'> & {
  skill: Skill;
  usual: boolean;
  /** What its golden item is answered with; nothing where a button, a tap or the voice answers it. */
  ask?(item: RainItemRecord, game: Game): ComponentChildren;
};
