/*
 * Shows a sentence with two buttons, for sound and for faulty, and holds the choice as true or
 * false.
 */
import type { ItemOf, Kind } from './kind';
import { useOneChoice } from './one-choice';

export const illSent: Kind<ItemOf<'illSent'>, boolean> = {
  View({ item, ...keep }) {
    const { chosen, choose } = useOneChoice<boolean>(keep);
    return (
      <>
        <p class="le-ill-sentence">{item.sentence}</p>
        <div class="le-options">
          {[true, false].map((valid) => (
            <button
              key={String(valid)}
              type="button"
              class={chosen === valid ? 'option le-opt le-yn sel' : 'option le-opt le-yn'}
              data-v={String(valid)}
              aria-pressed={chosen === valid}
              onClick={() => choose(valid)}
            >
              {valid ? '✅ 通顺' : '❌ 不通顺'}
            </button>
          ))}
        </div>
      </>
    );
  },
  // Strict comparison matters: before a choice `held` is null, which must not pass for false when
  // the sentence is faulty.
  isRight: (held, { valid }) => held === valid,
  right: '判断正确',
  // Tells what the sentence is, not what the learner chose.
  wrong: ({ valid }) => (valid ? '句子是通顺的' : '句子不通顺'),
};
