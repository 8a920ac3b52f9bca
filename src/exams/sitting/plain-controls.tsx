/*
 * Fills controls that already stand in the page: buttons and counters are found by id and given
 * new texts and handlers, and the question numbers are rendered into `navSections`. The handlers
 * keep the index of the drawing that made them, so it has to run again after each move or answer.
 */
import { render } from 'preact';
import { byId } from '@/lib/page/by-id';
import { isClosed } from './rules';
import { say } from './texts';
import type { Actions, Exam } from './view';

/** The controls of a question for a page without the bars of a computer exam: the last question of a section ends it. */
export function drawPlainControls({ session, plan, sitting }: Exam, act: Actions): void {
  const { index, currentSection } = sitting;
  const isLast = index === session.total - 1;
  const [previous, next] = [byId<HTMLButtonElement>('btnPrev'), byId('btnNext')];
  previous.disabled = index === 0;
  previous.onclick = () => act.go(index - 1, 'list');
  next.textContent = isLast ? say('btnFinishSubmit') : say('btnNext');
  next.classList.toggle('is-last', isLast);
  // Assigning `onclick` replaces the handler of the drawing before; added listeners would pile up,
  // and one click would act several times.
  next.onclick = () => {
    // Tested first, since the last question also ends its section. With ranges 0 to 19 and 20 to
    // 39, Next finishes the section at 19 and asks to submit at 39.
    if (isLast) act.confirmSubmit();
    else if (index === plan.ranges[currentSection]![1]) act.finishSection();
    else act.go(index + 1, 'list');
  };
  byId('btnSubmit').onclick = act.confirmSubmit;
  byId('answeredNum').textContent = String(session.getAnsweredCount());
  byId('answeredTotal').textContent = String(session.total);

  render(
    session.getNavGrid().map(({ items }, section) => {
      // Groups and sections are matched by position, so both must come in the same order.
      const { name, icon } = plan.sections[section]!;
      const closed = isClosed(sitting, section);
      return (
        <section key={section}>
          <h3>
            {icon} {say('navSection', { s: name, n: items.length })}
          </h3>
          <div class="answer-numbers">
            {items.map((item) => (
              <button
                key={item.index}
                type="button"
                class={[
                  'answer-number',
                  item.answered && 'done',
                  item.index === index && 'cur',
                  closed && 'locked',
                ]
                  .filter(Boolean)
                  .join(' ')}
                title={closed ? say('secLocked', { s: name }) : undefined}
                onClick={() => act.go(item.index, 'list')}
              >
                {item.index + 1}
              </button>
            ))}
          </div>
        </section>
      );
    }),
    byId('navSections'),
  );
}
