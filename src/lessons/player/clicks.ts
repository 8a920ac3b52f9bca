/** One listener for all clicks of the page, and one for its keys. */
import type { Actions, Player } from './contract';

/** The order in which the attributes of a button are looked at: the first one that it carries decides. */
const order = [
  'step',
  'ltab',
  'sess',
  'tab',
  'char',
  'word',
  'read',
  'say',
  'opt',
  'ord',
  'fopt',
  'flash',
  'line',
  'mode',
  'guideStage',
  'guide',
  'tgl',
  'know',
  'act',
] as const;

const inField = (element: Element | null) => !!element?.closest('input, textarea, select');

export function listen(player: Player, parts: Actions[]): void {
  const clicks = Object.assign({}, ...parts.map((part) => part.clicks));
  const acts = Object.assign({}, ...parts.map((part) => part.acts));

  document.addEventListener('click', (event) => {
    const button = (event.target as Element | null)?.closest<HTMLElement>('button, a');
    if (!button) return;
    const name = order.find((one) => button.dataset[one] !== undefined);
    if (!name) return;
    if (name === 'act') acts[button.dataset['act']!]?.(button);
    else clicks[name]?.(button.dataset[name]!, button, event);
  });

  document.addEventListener('keydown', (event) => {
    if (event.key === 'Escape' && player.sheetOpen()) {
      player.closeSheet();
      return;
    }
    if (player.sheetOpen() || event.ctrlKey || event.metaKey || event.altKey) return;
    if (inField(document.activeElement)) return;
    if (parts.some(({ key }) => key?.(event))) event.preventDefault();
  });
}
