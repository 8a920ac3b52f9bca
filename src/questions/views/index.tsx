import { render } from 'preact';
import type { ResponseMode } from '../grading';
import type { MaterialItem, RawAnswer } from '../record';
import type { UnifiedQuestion } from '../unified';
import { Chinese } from './chinese';
import { Choice } from './choice';
import { Match } from './match';
import { Several } from './several';
import { say } from './texts';
import { TrueFalse } from './true-false';
import type { View } from './view';
import { Writing } from './writing';

const views: Record<ResponseMode, View> = {
  select_one: Choice,
  true_false: TrueFalse,
  select_multi: Several,
  order: Several,
  match: Match,
  type_text: Writing,
};

/** Callers empty containers by themselves, so each drawing gets an element of its own. */
function fresh(container: Element): HTMLElement {
  const element = document.createElement('div');
  container.replaceChildren(element);
  return element;
}

/** What one reads and sees. What one hears, and what a picture shows, would give the answer away. */
export function drawMaterials(container: Element, items: readonly MaterialItem[]): void {
  const shown = items.filter((item) => item.kind !== 'audio');
  if (!shown.length) {
    // Pages close the gap that an empty container would leave.
    container.replaceChildren();
    return;
  }
  render(
    <div class="uqr-materials">
      {shown.map((item) =>
        item.kind === 'text' ? (
          <p key={item.text}>
            <Chinese of={item.text} />
          </p>
        ) : (
          <img key={item.src} src={item.src} alt={say('picture')} width="480" height="360" />
        ),
      )}
    </div>,
    fresh(container),
  );
}

/** The controls. The answer given so far stands on their element, for `collect`. */
export function drawInteraction(
  container: Element,
  question: UnifiedQuestion,
  onChange?: (answer: RawAnswer) => void,
): void {
  const element = fresh(container);
  const Controls = views[question.responseMode];
  // Drawn at once after each step: a caller may press several controls in a row.
  const draw = (answer: RawAnswer, held?: string) =>
    render(
      <Controls
        question={question}
        answer={answer}
        held={held}
        set={(next, nextHeld) => {
          draw(next, nextHeld);
          if (next === answer) return;
          element.dataset['answer'] = JSON.stringify(next);
          onChange?.(next);
        }}
      />,
      element,
    );
  draw(null);
}

/** The answer that the controls in a container hold, or null. */
export function collect(container: Element): RawAnswer {
  const answer = container.querySelector<HTMLElement>('[data-answer]')?.dataset['answer'];
  return answer === undefined ? null : JSON.parse(answer);
}
