/*
 * Shows a sentence as a row of token buttons and takes the place of the tapped one as the answer,
 * right when it equals `ans`.
 */
import type { ItemOf, Kind } from './kind';
import { useOneChoice } from './one-choice';

export const findErr: Kind<ItemOf<'findErr'>, number> = {
  View({ item, ...keep }) {
    const { chosen, choose } = useOneChoice<number>(keep);
    return (
      <div id="leTokens" class="le-tokens">
        {item.tokens.map(({ t }, place) => (
          <button
            key={place}
            type="button"
            class={chosen === place ? 'le-token sel' : 'le-token'}
            data-i={place}
            aria-pressed={chosen === place}
            onClick={() => choose(place)}
          >
            {t}
          </button>
        ))}
      </div>
    );
  },
  isRight: (held, { ans }) => held === ans,
  right: '找对了',
  // Names the faulty token after a wrong answer, or a question mark if `ans` points outside the
  // tokens.
  wrong: ({ tokens, ans }) => `错误在「${tokens[ans]?.t ?? '?'}」`,
};
