type Edges = { left: number; top: number; right: number; bottom: number };
type Point = { x: number; y: number };

/** The part of the page that can be seen: without the keyboard of a phone, and of a page zoomed in only that part. */
export function visibleArea(): Edges {
  const {
    offsetLeft: left,
    offsetTop: top,
    width,
    height,
  } = window.visualViewport ?? {
    offsetLeft: 0,
    offsetTop: 0,
    width: innerWidth,
    height: innerHeight,
  };
  return { left, top, right: left + width, bottom: top + height };
}

/**
 * Where the bar stands: below its field, else above it, inside the visible area and off the button that leads on and
 * whatever else can be pressed.
 */
export function placeOf(
  field: Edges,
  { width, height }: { width: number; height: number },
  area: Edges,
  next: Edges | undefined,
  coversControl: (centre: Point) => boolean,
): Point {
  const highest = area.top + 4;
  const above = (edge: number, orElse: number) => (edge - 6 - height >= highest ? edge - 6 - height : orElse);

  let y = field.bottom + 6;
  if (y + height > area.bottom - 6) y = above(field.top, highest);
  y = Math.max(y, highest);
  const x = Math.max(Math.min(field.right - width, area.right - 6 - width), area.left + 6);

  if (
    next &&
    x < next.right + 6 &&
    x + width > next.left - 6 &&
    y < next.bottom + 6 &&
    y + height > next.top - 6
  )
    y = above(next.top, Math.max(highest, field.top + 2));
  if (coversControl({ x: Math.round(x + width / 2), y: Math.round(y + height / 2) })) y = above(field.top, y);
  return { x, y };
}
