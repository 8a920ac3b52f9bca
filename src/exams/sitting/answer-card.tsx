/*
 * Draws a modal dialog with a numbered button for each question, grouped by section, and a legend
 * of their states. It keeps no state of its own: the session's groups, marks and position come in
 * as props, and choosing or closing goes back through callbacks. Once mounted, it takes the focus
 * and handles Escape, clicks beside the dialog and the Tab key.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { t } from '@/i18n/t';
import { keepFocusInside } from '@/lib/page/focus';
import type { NavGroup } from '../engine/session';
import type { Section } from './sections';
import { say, sayCommon } from './texts';

/**
 * sections and groups run in parallel: the name of a group is looked up at the same place in
 * sections. index and the keys of marked count from 0 over the whole paper.
 */
type Props = {
  sections: Section[];
  groups: NavGroup[];
  index: number;
  currentSection: number;
  marked: Record<number, true>;
  /** Whether later sections are still closed. */
  locks: boolean;
  onChoose(index: number): void;
  onClose(): void;
};

/**
 * The order counts: it is that of the legend, of the class names and of the words read out for a
 * question. Each name also forms a text key, state_ plus the name.
 */
const states = ['open', 'answered', 'marked', 'locked', 'current'] as const;

/** Every question of the paper by its number. */
export function AnswerCard(props: Props) {
  const { sections, groups, index, currentSection, marked, locks, onChoose, onClose } = props;
  const mask = useRef<HTMLDivElement>(null);
  // Runs once, before the first paint, so focus is inside the dialog when it appears. The handlers
  // keep the onClose of the first render, so it has to stay usable while the card is open.
  useLayoutEffect(() => {
    const around = mask.current!;
    const dialog = around.querySelector<HTMLElement>('#hsk3AnswerModal')!;
    // A click inside the dialog bubbles up to the mask with another target, so only a click on the
    // mask itself closes.
    around.onclick = ({ target }) => target === around && onClose();
    around.onkeydown = (event) => (event.key === 'Escape' ? onClose() : keepFocusInside(dialog, event));
    dialog.querySelector<HTMLElement>('button.current')?.focus();
  }, []);
  // A paper without locks leaves the locked state out of the legend, and through it out of the
  // spoken labels.
  const legend = states.filter((state) => locks || state !== 'locked');
  return (
    <div id="hsk3AnswerMask" class="show" ref={mask}>
      <div
        id="hsk3AnswerModal"
        class={locks ? 'locks' : undefined}
        role="dialog"
        aria-modal="true"
        aria-labelledby="answerCardTitle"
      >
        <div class="row">
          <h2 id="answerCardTitle">{sayCommon('answerCard')}</h2>
          <button
            id="hsk3CloseModal"
            type="button"
            class="btn btn-icon btn-quiet"
            aria-label={t('common.close', '关闭')}
            onClick={onClose}
          >
            ×
          </button>
        </div>
        <ul class="answer-legend">
          {legend.map((state) => (
            <li key={state}>
              <span class={`answer-number ${state}`} aria-hidden="true" />
              {say(`state_${state}`)}
            </li>
          ))}
        </ul>
        <div id="hsk3ModalContent" class="stack">
          {groups.map(({ items }, section) => {
            // Indexes 10 to 19 are shown as 11 to 20. A group must have at least one question, or
            // reading its first item fails.
            const [a, b] = [items[0]!.index + 1, items.at(-1)!.index + 1];
            const isLater = section > currentSection;
            return (
              <section key={a}>
                <h3>{say('sectionRange', { s: sections[section]!.name, a, b })}</h3>
                <div class="answer-numbers">
                  {items.map((item) => {
                    // A question can have several states at once. open stays false, as it serves
                    // the legend and needs no class or word on a question.
                    const is = {
                      open: false,
                      answered: item.answered,
                      marked: marked[item.index],
                      locked: isLater,
                      current: item.index === index,
                    };
                    // Question 5, answered and marked, is read as its number followed by those two
                    // words. The classes are taken from all states instead, so a later section
                    // gets locked even without locks; the dialog's locks class tells the two cases
                    // apart. The button isn't disabled, so onChoose must decide about a locked
                    // question.
                    const said = legend.filter((state) => is[state]).map((state) => say(`state_${state}`));
                    return (
                      <button
                        key={item.index}
                        type="button"
                        class={['answer-number', ...states.filter((state) => is[state])].join(' ')}
                        data-index={item.index}
                        aria-label={[item.index + 1, ...said].join(', ')}
                        onClick={() => onChoose(item.index)}
                      >
                        {item.index + 1}
                      </button>
                    );
                  })}
                </div>
              </section>
            );
          })}
        </div>
      </div>
    </div>
  );
}
