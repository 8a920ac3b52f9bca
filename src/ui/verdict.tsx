import type { ComponentChildren } from 'preact';
import { Action, type ActionProps } from './action';
import { Seal } from './seal';
import { Told } from './told';

type Props = {
  title: string;
  wrong?: boolean;
  /** The character of the seal, where something was achieved. */
  seal?: string;
  next: ActionProps;
  /** The right answer and one reason. */
  children?: ComponentChildren;
};

/** What comes from below after an answer, and at the end of a game. */
export function Verdict({ title, wrong, seal, next, children }: Props) {
  return (
    <section class={wrong ? 'verdict is-wrong' : 'verdict'}>
      {seal && <Seal>{seal}</Seal>}
      <Told>
        <h2>{title}</h2>
        {children}
      </Told>
      <Action class="btn btn-wide" {...next} />
    </section>
  );
}
