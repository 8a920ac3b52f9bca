/*
 * Lets the learner build a sentence by moving pieces between two rows, the picked ones and those
 * left. Each tap goes through `moved` and then `show`, which redraws both rows and reports the
 * picked one as the answer.
 */
import { useState } from 'preact/hooks';
import type { ItemOf, Kind } from './kind';

type RowProps = { pieces: string[]; picked?: boolean; take(place: number): void };

/**
 * The piece itself is the key, so the pieces within a row are expected to differ.
 */
const Pieces = ({ pieces, picked, take }: RowProps) =>
  pieces.map((piece, place) => (
    <button
      key={piece}
      type="button"
      class={picked ? 'le-sort-word picked' : 'le-sort-word'}
      onClick={() => take(place)}
    >
      {piece}
    </button>
  ));

/** Takes a piece from one row and puts it at the end of the other. */
function moved(from: string[], to: string[], place: number): [from: string[], to: string[]] {
  // Builds new arrays and leaves the old ones alone: moving place 1 from [我, 爱, 你] to [] gives [我,
  // 你] and [爱].
  return [from.filter((_, other) => other !== place), [...to, from[place]!]];
}

export const sort: Kind<ItemOf<'sort'>, string[]> = {
  View({ item, hold, click }) {
    // Both rows sit in one state, so a piece can't be seen in both or in neither between two
    // updates.
    const [{ picked, left }, setRows] = useState({ picked: [] as string[], left: [...item.blocks] });
    function show(picked: string[], left: string[]) {
      setRows({ picked, left });
      hold([...picked]);
      click();
    }
    function pick(place: number) {
      // `moved` returns the shrunken row first, but `show` wants the picked row first, so the two
      // are swapped here; in `putBack` the order already fits.
      const [rest, all] = moved(left, picked, place);
      show(all, rest);
    }
    function putBack(place: number) {
      show(...moved(picked, left, place));
    }
    return (
      <>
        <div id="leSortAns" class="le-sort-ans">
          {picked.length ? (
            <Pieces pieces={picked} picked take={putBack} />
          ) : (
            <span class="le-sort-placeholder">点击下方词语组成句子</span>
          )}
        </div>
        <div id="leSortBlocks" class="le-sort-blocks">
          {left.length ? (
            <Pieces pieces={left} take={pick} />
          ) : (
            <span class="le-sort-empty">已全部选中 ✓</span>
          )}
        </div>
      </>
    );
  },
  // Compares the joined sentence, not the pieces: 我爱 and 你 equal 我, 爱 and 你.
  isRight: (held, { answer }) => held !== null && held.join('') === answer.join(''),
  right: '排序正确',
  wrong: ({ answer }) => `排序有误，正确为：${answer.join('')}`,
};
