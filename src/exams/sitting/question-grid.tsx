/*
 * Turns groups of questions into numbered buttons marked as answered, on screen or closed. It
 * holds no state: the caller says which sections are closed and what a choice does.
 */
import type { NavGroup } from '../engine/session';
import { say } from './texts';

type Props = {
  groups: NavGroup[];
  /**
   * Counted from 0 through the whole paper, not within a section; a button shows its index plus
   * one.
   */
  index: number;
  isClosed(section: number): boolean;
  /**
   * Also called for numbers in closed sections, which are marked but not disabled, so refusing is
   * up to the caller.
   */
  onChoose(index: number): void;
};

/** Every question of the paper by its number, for a page without the bars of a computer exam. */
export function QuestionGrid({ groups, index, isClosed, onChoose }: Props) {
  return (
    <>
      {groups.map(({ sectionName, sectionIcon, items }, section) => {
        const closed = isClosed(section);
        return (
          <section key={section}>
            <h3>
              {sectionIcon} {say('navSection', { s: sectionName, n: items.length })}
            </h3>
            <div class="answer-numbers">
              {items.map((item) => {
                // States that don't apply are filtered out: an answered question on screen in an
                // open section gets "answer-number done cur".
                const states = [item.answered && 'done', item.index === index && 'cur', closed && 'locked'];
                return (
                  <button
                    key={item.index}
                    type="button"
                    class={['answer-number', ...states.filter(Boolean)].join(' ')}
                    title={closed ? say('secLocked', { s: sectionName }) : undefined}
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
    </>
  );
}
