/*
 * Draws one option as a radio button inside its label, checked when the answer equals the option's
 * key. Inputs with the same question id share a name, so the browser groups them.
 */
import type { ComponentChildren } from 'preact';
import type { ViewProps } from './view';

type Props = ViewProps & { option: string; class: string; children: ComponentChildren };

/** An option that takes the place of any other. */
export function OneOf({ question, answer, set, option, class: name, children }: Props) {
  return (
    <label class={`option ${name}${answer === option ? ' selected' : ''}`} data-key={option}>
      <input
        type="radio"
        class="visually-hidden"
        name={`uqr-${question.id}`}
        checked={answer === option}
        onChange={() => set(option)}
      />
      {children}
    </label>
  );
}
