/** 正 in the order in which it is written. */
const strokes = ['M3 3.5h16', 'M11 3.5v15', 'M11 10.5h6.5', 'M6 9.5v9', 'M2 18.5h18'];

type Props = { right: number; label: string };

/** Right answers, a stroke for each. From the fifth character on only the last one is drawn, behind the number. */
export function Tally({ right, label }: Props) {
  const characters = Math.max(1, Math.ceil(right / strokes.length));
  const first = characters > 4 ? characters - 1 : 0;
  return (
    <span class="tally" role="img" aria-label={label}>
      {first > 0 && right}
      {Array.from({ length: characters - first }, (_, i) => (
        <svg key={i} viewBox="0 0 22 22" aria-hidden="true">
          {strokes.map((stroke, n) => (
            <path
              key={stroke}
              d={stroke}
              class={(first + i) * strokes.length + n < right ? undefined : 'is-open'}
            />
          ))}
        </svg>
      ))}
    </span>
  );
}
