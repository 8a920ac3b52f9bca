/** Playing with the arrow keys: they lead from one button of a board to the next. */

const directions: Record<string, [x: number, y: number]> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

type Place = { x: number; y: number };

function placeOf(element: Element): Place {
  const { left, top, width, height } = element.getBoundingClientRect();
  return { x: left + width / 2, y: top + height / 2 };
}

/** What can be played, not what can only be heard. */
const buttonsOf = (board: Element) => [
  ...board.querySelectorAll<HTMLElement>('button:not(:disabled, .sound)'),
];

function nearest(buttons: HTMLElement[], distanceTo: (place: Place) => number): HTMLElement | undefined {
  const [first] = buttons
    .map((button) => ({ button, distance: distanceTo(placeOf(button)) }))
    .filter(({ distance }) => distance < Number.POSITIVE_INFINITY)
    .sort((a, b) => a.distance - b.distance);
  return first?.button;
}

/** Whatever lies straight ahead comes before what lies aside. */
function ahead(from: Place, [x, y]: [number, number]) {
  return (to: Place) => {
    const [right, down] = [to.x - from.x, to.y - from.y];
    const along = right * x + down * y;
    return along > 1 ? along + 3 * Math.abs(right * y + down * x) : Number.POSITIVE_INFINITY;
  };
}

export function followArrows(board: HTMLElement): void {
  board.addEventListener('keydown', (event) => {
    const direction = directions[event.key];
    if (!direction || !(event.target instanceof HTMLButtonElement)) return;
    event.preventDefault();
    nearest(buttonsOf(board), ahead(placeOf(event.target), direction))?.focus();
  });
}

/**
 * Runs changes of the board. If one takes away the button that has the focus, the nearest gets it: at once, or when a later
 * change brings buttons again.
 */
export function focusKeeper(board: HTMLElement): (change: () => void) => void {
  let lost: Place | undefined;
  return (change) => {
    const focused = document.activeElement ?? document.body;
    const from = board.contains(focused) ? placeOf(focused) : focused === document.body ? lost : undefined;
    change();
    lost = undefined;
    if (!from || (board.contains(focused) && !focused.matches(':disabled'))) return;
    const next = nearest(buttonsOf(board), (to) => Math.hypot(to.x - from.x, to.y - from.y));
    if (next) next.focus({ preventScroll: true });
    else lost = from;
  };
}

export const focusBoard = (board: HTMLElement): void =>
  (board.querySelector('input') ?? buttonsOf(board)[0])?.focus({ preventScroll: true });
