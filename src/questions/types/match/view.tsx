/*
 * Draws the two columns of a matching question and turns touches into pairs. A touch on the left
 * only moves the wait to that item; a touch on the right pairs it with the waiting one and hands
 * on the whole record with the next free left item. The caller keeps both and passes them back as
 * `answer` and `held`.
 */
import { Chinese } from '../../chinese';
import type { UnifiedOption } from '../../unified';
import { type ViewProps, verdict } from '../type';
import type { Pairs } from '.';

/** One left-hand sentence is always waiting, so that a touch on the right is enough to go on. */
export function Match({ question, answer: pairs = {}, held, judged, set }: ViewProps<Pairs>) {
  const lefts = question.options.map((option) => option.key);
  // Undefined once all have a partner; then nothing waits until a left item is touched.
  const nextFree = (taken: Pairs) => lefts.find((left) => !taken[left]);
  // Nothing waits after judging, so `pair` returns at once.
  const waiting = judged ? undefined : (held ?? nextFree(pairs));

  const pair = (right: string) => {
    if (!waiting) return;
    // A right item has one partner at most: with L1→R2 given, pairing L2 with R2 drops the old
    // pair, and L1 waits again.
    const others = Object.entries(pairs).filter(([left, other]) => left !== waiting && other !== right);
    const next = Object.fromEntries([...others, [waiting, right]]);
    set(next, nextFree(next));
  };

  // `left` is the left key of the pair that this item is in; a right item without a partner has
  // none.
  const item = (side: 'left' | 'right', option: UnifiedOption, left: string | undefined, act: () => void) => {
    const right = left && pairs[left];
    return (
      <button
        key={option.key}
        type="button"
        class={`option uqr-match-${side}${right ? ' uqr-paired' : ''}${verdict(judged, !!right && judged?.model?.[left] === right, !!right)}`}
        data-key={option.key}
        aria-pressed={side === 'left' && option.key === waiting}
        onClick={act}
      >
        {/* Both halves of a pair carry the same number. */}
        <span class="uqr-key">{right && lefts.indexOf(left) + 1}</span>
        <Chinese of={option.content} />
      </button>
    );
  };
  return (
    <div class="uqr-match">
      <div class="stack">
        {question.options.map((option) => item('left', option, option.key, () => set(pairs, option.key)))}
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
    </div>
  );
}
