/** An answer of one's own, to compare with a model. */
import { asTyped } from '@/ui/as-typed';
import type { AnswerWay } from './way';

/**
 * Nothing here decides whether the text is right: `judge` gives null whatever was written.
 */
export const open: AnswerWay = {
  isOpen: true,
  takesWork: true,
  // Spaces alone are no answer, and an answer of another shape than text doesn't count either.
  isComplete: (answer) => typeof answer === 'string' && !!answer.trim(),
  judge: () => null,
  View: ({ item, answer, judged, set }) => (
    <textarea
      class="input"
      {...asTyped}
      rows={item.type === 'write_sentence_guided' ? 6 : 3}
      lang="zh-CN"
      aria-label={item.stem}
      disabled={judged}
      value={typeof answer === 'string' ? answer : ''}
      onInput={({ currentTarget }) => set(currentTarget.value)}
    />
  ),
};
