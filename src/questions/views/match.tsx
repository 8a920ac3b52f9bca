/*
 * Draws two columns of buttons and treats the answer as a record from left key to right key. A
 * touch on the left passes on the unchanged answer with that key as held; a touch on the right
 * builds a new record and names the next left key to wait. No state is kept here, so both values
 * have to come back as props.
 */
import { isRecord } from '@/lib/storage';
import type { UnifiedOption } from '../unified';
import { Chinese } from './chinese';
import { say } from './texts';
import type { ViewProps } from './view';

/** Pairs of sentences. One left-hand sentence is always waiting, so that a touch on the right is enough to go on. */
export function Match({ question, answer, held, set }: ViewProps) {
  const pairs = (isRecord(answer) ? answer : {}) as Record<string, string>;
  const lefts = question.options.map((option) => option.key);
  const nextFree = (taken: Record<string, string>) => lefts.find((left) => !taken[left]);
  // Undefined once every left key is paired and none is held; `pair` then does nothing until a
  // left one is touched.
  const waiting = held ?? nextFree(pairs);

  const pair = (right: string) => {
    if (!waiting) return;
    // Drops the old pair of the waiting left and any pair with this right, so neither is used
    // twice. With lefts a and b, pairs {a: 1, b: 2} and b waiting, touching 1 gives {b: 1}, and a
    // waits next.
    const others = Object.entries(pairs).filter(([left, other]) => left !== waiting && other !== right);
    const next = Object.fromEntries([...others, [waiting, right]]);
    set(next, nextFree(next));
  };
  /** Both halves of a pair carry the same number. */
  const mark = (left: string | undefined) => (left && pairs[left] ? lefts.indexOf(left) + 1 : '');
  const item = (side: 'left' | 'right', option: UnifiedOption, left: string | undefined, act: () => void) => (
    <button
      key={option.key}
      type="button"
      class={`option uqr-match-${side}${mark(left) ? ' uqr-paired' : ''}`}
      data-key={option.key}
      aria-pressed={side === 'left' && option.key === waiting}
      onClick={act}
    >
      <span class="uqr-key">{mark(left)}</span>
      <Chinese of={option.content} />
    </button>
  );
  return (
    <fieldset class="uqr-match">
      <legend class="field-hint">{say('match')}</legend>
      <div class="stack">
        {question.options.map((option) => item('left', option, option.key, () => set(answer, option.key)))}
      </div>
      <div class="stack">
        {question.partners.map((option) =>
          item(
            'right',
            option,
            lefts.find((left) => pairs[left] === option.key),
            () => pair(option.key),
          ),
        )}
      </div>
    </fieldset>
  );
}
