import type { KorvaPluieHook, RainLists } from '../rain/contract';
import type { PathProgress } from './progress';
import type { Step } from './steps';

/** The path of steps, or word rain as it comes. */
export type PathMode = 'parcours' | 'libre';

export interface KorvaPluieParcours {
  showMap(): void;
  setMode(mode: PathMode): void;
  progress(): PathProgress;
  /** What falls in a step. */
  pool(stage: number, step: number): RainLists;
  state(): { mode: PathMode; cur: Step | null; lives: number; streak: number };
  /** Prepares word rain for a step, and makes it the one that is played. */
  configure(stage: number, step: number): void;
  hook: KorvaPluieHook;
}

declare global {
  interface Window {
    KorvaPluieParcours?: KorvaPluieParcours;
  }
}
