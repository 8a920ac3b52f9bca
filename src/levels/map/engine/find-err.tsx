import { useState } from 'preact/hooks';
import type { ItemOf, Kind } from './kind';

export const findErr: Kind<ItemOf<'findErr'>, number> = {
  View({ item, hold, click }) {
    const [chosen, setChosen] = useState<number>();
    function choose(place: number) {
      setChosen(place);
      hold(place);
      click();
    }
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
  wrong: ({ tokens, ans }) => `错误在「${tokens[ans]?.t ?? '?'}」`,
};
