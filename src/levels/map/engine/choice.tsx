/*
 * Shows lettered options and judges them by place, for questions with one right option and for
 * those with several. Both kinds draw the same `Options` list, which keeps no state: the View
 * above it holds the chosen places and passes each change on through `hold`.
 */
import { useState } from 'preact/hooks';
import { hasChinese } from '@/lib/text';
import { letter } from '@/questions/in-words';
import type { ItemOf, Kind } from './kind';
import { useOneChoice } from './one-choice';

type OptionsProps = { opts?: string[]; chosen: number[]; choose(place: number): void };

const Options = ({ opts = [], chosen, choose }: OptionsProps) => (
  <div id="leOptions" class="le-options">
    {opts.map((text, place) => (
      <button
        key={place}
        type="button"
        class={chosen.includes(place) ? 'option le-opt sel' : 'option le-opt'}
        data-i={place}
        aria-pressed={chosen.includes(place)}
        onClick={() => choose(place)}
      >
        <span class="le-opt-key">{letter(place)}</span>
        <span lang={hasChinese(text) ? 'zh-CN' : undefined}>{text}</span>
      </button>
    ))}
  </div>
);

type OneAnswer = ItemOf<'single'> | ItemOf<'translate'> | ItemOf<'read'>;

/**
 * The chosen place may be 0, so the View tests for `undefined` rather than for a falsy value.
 */
export const one: Kind<OneAnswer, number> = {
  View({ item, ...keep }) {
    const { chosen, choose } = useOneChoice<number>(keep);
    return <Options opts={item.opts} chosen={chosen === undefined ? [] : [chosen]} choose={choose} />;
  },
  isRight: (held, { ans }) => held === ans,
  right: '选择正确',
  wrong: '选错了',
};

/**
 * Sorts a copy, so neither the held answer nor the item's `ans` is changed.
 */
const rising = (places: readonly number[]) => [...places].sort((a, b) => a - b);

export const several: Kind<ItemOf<'multi'>, number[]> = {
  View({ item, hold, click }) {
    const [chosen, setChosen] = useState<number[]>([]);
    function choose(place: number) {
      // A second tap takes a place away: with [0, 3] chosen, tapping 0 leaves [3], while tapping 1
      // gives [0, 1, 3].
      const now = chosen.includes(place)
        ? chosen.filter((other) => other !== place)
        : rising([...chosen, place]);
      setChosen(now);
      hold(now);
      click();
    }
    return <Options opts={item.opts} chosen={chosen} choose={choose} />;
  },
  // The whole set must match, in whatever order it was chosen: [3, 0] and [0, 3] both become
  // "0,3", while [0] alone is wrong.
  isRight: (held, { ans }) => held !== null && rising(held).join() === rising(ans).join(),
  // Taking back the last choice leaves an empty list, not null, so the length decides.
  isAnswered: (held) => held.length > 0,
  right: '全选正确',
  wrong: '选择不完整或错误',
};
