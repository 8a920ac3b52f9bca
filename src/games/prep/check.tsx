/*
 * Draws the frame shared by the equipment checks: title, state, controls and message. It holds no
 * state; the caller passes in the outcome and the buttons.
 */
import type { ComponentChildren } from 'preact';
import { type Key, say } from './texts';

/**
 * Without `good` the message is styled as a bad one.
 */
export type Message = { key: Key; good?: boolean };

type Props = {
  title: Key;
  state: 'ok' | 'noasr' | 'fail' | 'untested';
  message?: Message;
  children: ComponentChildren;
};

/** One piece of equipment: how it stands, what to do, and what came of it. */
export function Check({ title, state, message, children }: Props) {
  // `noasr` counts as passed, because the recording itself worked.
  const passed = state === 'ok' || state === 'noasr';
  return (
    <div class="gp-check" data-check={title} data-state={state}>
      <h4>{say(title)}</h4>
      <span class="gp-state">{passed ? '✓' : say(state === 'fail' ? 'fail' : 'untested')}</span>
      <div class="gp-action">{children}</div>
      <p class={`gp-message ${message ? (message.good ? 'is-good' : 'is-bad') : ''}`} role="status">
        {message && say(message.key)}
      </p>
    </div>
  );
}
