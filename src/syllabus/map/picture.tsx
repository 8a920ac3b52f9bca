/** The row of blocks above a map, like the parts of a character that add up to it. */
import type { MindMapPicture } from './options';
import { textWidth } from './plan';

/**
 * The block stands 30 below the top and ends at 76, which leaves another 30 free under it.
 */
const size = { height: 106, top: 30, block: 46, gap: 26, edge: 8 };

/**
 * Blocks without a text go first, so that widths, gaps and operators are counted for the shown
 * ones only; if none is left, nothing is drawn. Three short blocks of the least width 78 make 234,
 * two gaps 52 and both edges 16: 302 in all.
 */
export function Picture({ title, aria, caption, blocks = [] }: MindMapPicture) {
  const shown = blocks.filter(({ text }) => text);
  if (!shown.length) return null;
  const widths = shown.map(({ text }) => Math.max(78, textWidth(text, 15) + 40));
  const width = widths.reduce((a, b) => a + b, 0) + size.gap * (shown.length - 1) + 2 * size.edge;
  const middle = size.top + size.block / 2;
  let x = size.edge;
  return (
    <div class="ch-pic">
      {title && <p class="ch-pich">{title}</p>}
      <svg
        class="ch-picsvg"
        viewBox={`0 0 ${width} ${size.height}`}
        width={width}
        role="img"
        aria-label={aria}
      >
        {shown.map(({ text, color = '#0d9488', soft = '#eef7f5', op = '=' }, i) => {
          // `x` is carried from one block to the next, so the blocks must be run through once and
          // in order. Three blocks of 78 begin at 8, 112 and 216, which also makes `left` a
          // distinct key.
          const left = x;
          const block = widths[i]!;
          x += block + size.gap;
          return (
            <g key={left}>
              <rect
                x={left}
                y={size.top}
                width={block}
                height={size.block}
                rx={12}
                fill={soft}
                stroke={color}
                stroke-width={1.6}
              />
              <text
                x={left + block / 2}
                y={size.top + 29}
                font-size={15}
                font-weight={700}
                fill="#0f2a3a"
                text-anchor="middle"
              >
                {text}
              </text>
              {i < shown.length - 1 && (
                <text
                  x={left + block + size.gap / 2}
                  y={middle + 7}
                  font-size={20}
                  fill="#55697a"
                  text-anchor="middle"
                >
                  {op}
                </text>
              )}
            </g>
          );
        })}
      </svg>
      {caption && <p class="ch-piccap">{caption}</p>}
    </div>
  );
}
