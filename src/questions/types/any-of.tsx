/** What questions with several chosen options have in common. */
import type { ComponentChild } from 'preact';
import { Chinese } from '../chinese';
import type { UnifiedOption } from '../unified';
import { type ViewProps, verdict } from './type';

type Props = ViewProps<string[]> & { option: UnifiedOption; isRight: boolean; children: ComponentChild };

/** An option that joins those already chosen, or leaves them. Its sign stands inside. */
export function AnyOf({ option: { key, content }, answer = [], judged, isRight, set, children }: Props) {
  const isChosen = answer.includes(key);
  return (
    <button
      type="button"
      class={`option uqr-opt${verdict(judged, isRight, isChosen)}`}
      data-key={key}
      aria-pressed={isChosen}
      onClick={() => set(isChosen ? answer.filter((one) => one !== key) : [...answer, key])}
    >
      <span class="uqr-key">{children}</span>
      <Chinese of={content} />
    </button>
  );
}
