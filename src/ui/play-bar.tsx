import cross from 'icon:lucide/x';
import type { ComponentChildren } from 'preact';
import { Action, type ActionProps } from './action';
import { Icon } from './icon';
import { Progress, type ProgressProps } from './progress';

type Props = {
  /** The way out; its `aria-label` says so. */
  exit: ActionProps & { 'aria-label': string };
  progress?: ProgressProps;
  /** What counts: a tally, figures, a switch for the sound. */
  children?: ComponentChildren;
};

/** The one line above a task. */
export function PlayBar({ exit, progress, children }: Props) {
  return (
    <header class="play-bar">
      <Action class="btn btn-quiet btn-icon" {...exit}>
        <Icon of={cross} />
      </Action>
      {progress && <Progress {...progress} />}
      {children}
    </header>
  );
}
