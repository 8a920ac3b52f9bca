/*
 * Draws toggle buttons over an answer kept as an array of option keys. A press hands a new array
 * to `set`, and in order mode the positions in that array are the numbers shown on the buttons.
 */
import { Chinese } from './chinese';
import { say } from './texts';
import type { ViewProps } from './view';

/** Several options; where their order counts, each shows its place in the answer. */
export function Several({ question, answer, set }: ViewProps) {
  const chosen = Array.isArray(answer) ? answer : [];
  const ordered = question.responseMode === 'order';
  const toggle = (key: string) => {
    // New keys go to the end, so the array keeps the order of touch. Taking A out of [B, A, C]
    // moves C from place 3 to 2.
    const next = chosen.includes(key) ? chosen.filter((one) => one !== key) : [...chosen, key];
    // Without any choice, the question counts as not answered.
    set(next.length ? next : '');
  };
  return (
    <fieldset class={ordered ? 'uqr-order' : 'uqr-options'}>
      <legend class="field-hint">{ordered ? say('order') : say('several')}</legend>
      {question.options.map(({ key, content }) => {
        // Counts from 1, so that 0 can mean "not chosen": it leaves the button unpressed and, in
        // order mode, its number blank.
        const place = chosen.indexOf(key) + 1;
        return (
          <button
            key={key}
            type="button"
            class="option uqr-opt"
            data-key={key}
            aria-pressed={place > 0}
            onClick={() => toggle(key)}
          >
            <span class="uqr-key">{ordered ? place || '' : key}</span>
            <Chinese of={content} />
          </button>
        );
      })}
    </fieldset>
  );
}
