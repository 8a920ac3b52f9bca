import { render } from 'preact';
import { byId } from '@/lib/by-id';
import type { Exam } from './exam';
import { sectionOf } from './sections';
import { say } from './texts';

/**
 * The controls of a question for a page without the bars of a computer exam. They are strict: later sections wait, closed ones
 * stay closed, and the last question of a section ends it. Gives back what draws them.
 */
export function plainControls(exam: Exam): () => void {
  const { session, sections, ranges, goToQuestion, finishSection, confirmSubmit } = exam;
  const last = session.total - 1;

  const isClosed = (section: number) => {
    const { sectionLocked, currentSection } = exam.sitting();
    return sectionLocked[section]! && section !== currentSection;
  };

  function choose(index: number): void {
    const section = sectionOf(ranges, index);
    if (section > exam.sitting().currentSection) window.showToast?.(say('finishThis'));
    else if (isClosed(section)) window.showToast?.(say('noWayBack', { s: sections[section]!.name }));
    else goToQuestion(index);
  }

  byId('btnPrev').onclick = () => choose(exam.sitting().index - 1);
  byId('btnNext').onclick = () => {
    const { index, currentSection } = exam.sitting();
    if (index === last) confirmSubmit();
    else if (index === ranges[currentSection]![1]) finishSection();
    else goToQuestion(index + 1);
  };
  byId('btnSubmit').onclick = confirmSubmit;

  return () => {
    const { index } = exam.sitting();
    byId<HTMLButtonElement>('btnPrev').disabled = index === 0;
    byId('btnNext').textContent = index === last ? say('btnFinishSubmit') : say('btnNext');
    byId('btnNext').classList.toggle('is-last', index === last);
    byId('answeredNum').textContent = String(session.getAnsweredCount());
    byId('answeredTotal').textContent = String(session.total);
    render(
      session.getNavGrid().map(({ items }, section) => {
        const { name, icon } = sections[section]!;
        const closed = isClosed(section);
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
                  onClick={() => choose(item.index)}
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
  };
}
