/*
 * Draws a text area that passes its whole text to `set` on each input; an answer that isn't a
 * string shows as empty.
 */
import { say } from './texts';
import type { ViewProps } from './view';

export function Writing({ answer, set }: ViewProps) {
  return (
    <textarea
      class="input uqr-write-area"
      rows={4}
      aria-label={say('write')}
      value={typeof answer === 'string' ? answer : ''}
      onInput={(event) => set(event.currentTarget.value)}
    />
  );
}
