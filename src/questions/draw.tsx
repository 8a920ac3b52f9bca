/** Puts questions into a page, for scripts that know its elements only. */
import { render } from 'preact';
import { currentLocale } from '@/i18n/t';
import { Chinese } from './chinese';
import { Controls } from './controls';
import { seenIn } from './in-words';
import type { MaterialItem, RawAnswer } from './record';
import { say } from './texts';
import { typeOf } from './types';
import type { UnifiedQuestion } from './unified';

/** Callers empty containers by themselves, so each drawing gets an element of its own. */
function fresh(container: Element): HTMLElement {
  const element = document.createElement('div');
  container.replaceChildren(element);
  return element;
}

/** What one reads and sees. What one hears, and the Chinese for a picture, would give the answer away. */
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
          <img
            key={item.src}
            src={item.src}
            alt={seenIn(item, currentLocale()) || say('picture')}
            width="480"
            height="360"
          />
        ),
      )}
    </div>,
    fresh(container),
  );
}

export type Drawing = {
  /** What was answered before. */
  answer?: RawAnswer;
  locked?: boolean;
  judged?: boolean;
  onChange?(answer: RawAnswer): void;
};

/** Without any choice, a question counts as not answered. */
const isBlank = (answer: RawAnswer) => !answer || (typeof answer === 'object' && !Object.keys(answer).length);

/** The controls. The answer given so far stands on their element, for `collect`. */
export function drawInteraction(
  container: Element,
  question: UnifiedQuestion,
  { answer: before, locked, judged, onChange }: Drawing = {},
): void {
  const element = fresh(container);
  // Drawn at once after each step: a caller may press several controls in a row.
  const draw = (answer: RawAnswer, held?: string) =>
    render(
      <Controls
        question={question}
        answer={answer}
        held={held}
        locked={locked}
        judged={judged}
        set={(next, nextHeld) => {
          draw(next, nextHeld);
          if (next === answer || (isBlank(next) && isBlank(answer))) return;
          const given = isBlank(next) ? '' : next;
          element.dataset['answer'] = JSON.stringify(given);
          onChange?.(given);
        }}
      />,
      element,
    );
  const start = typeOf(question.responseMode).restore(before, question);
  draw(start);
  if (!isBlank(start)) element.dataset['answer'] = JSON.stringify(start);
}

/** The answer that the controls in a container hold, or null. */
export function collect(container: Element): RawAnswer {
  const answer = container.querySelector<HTMLElement>('[data-answer]')?.dataset['answer'];
  return answer === undefined ? null : JSON.parse(answer);
}
