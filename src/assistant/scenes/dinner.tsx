/*
 * Draws a family at the table by painting from back to front, since in SVG what comes later covers
 * what came before. Chairs come first, then the people, then the cloth, which hides where the
 * bodies end, and last the dishes and arms, which lie on top. Chairs, people, bowls, sleeves and
 * chopsticks are all worked out from the `family` entries, so they move together, while the room,
 * the table and the shared dishes have fixed places.
 */
import { Arm, Person, Thing } from './parts';

/**
 * `x` and `y` are the middle of the chin, and `x` is also the key, so no two people may share it.
 * Widths follow `size`: the man at 105 with size 104 gets a chair from about 47 to 163 and sleeves
 * 20.8 wide. His body ends at 222 + 1.5 × 104 = 378, just above 380, where the front of the cloth
 * begins; a larger or lower figure could show below the table top.
 */
const family = [
  { face: 'man-light', x: 105, y: 222, size: 104, clothes: '#3b82c4' },
  { face: 'boy-light', x: 250, y: 240, size: 88, clothes: '#f59e0b' },
  { face: 'girl-light', x: 392, y: 240, size: 88, clothes: '#e5679a' },
  { face: 'woman-light', x: 535, y: 222, size: 104, clothes: '#0d9488' },
];

/** A family of four at dinner, below a lamp. */
export const Dinner = () => (
  <>
    <rect width="640" height="480" fill="#fdeccd" />
    <rect y="300" width="640" height="180" fill="#e8c894" />
    {/* window */}
    <rect x="30" y="36" width="130" height="104" rx="6" fill="#fff" />
    <rect x="39" y="45" width="112" height="86" fill="#2f4a7a" />
    <circle cx="122" cy="70" r="13" fill="#ffe9a8" />
    <path d="M95 45v86M39 88h112" stroke="#fff" stroke-width="7" />
    <Thing name="framed-picture" x={540} y={76} size={84} />
    {/* lamp and its light */}
    <path d="M320 78 150 330H490Z" fill="#fff3b8" opacity="0.55" />
    <path d="M320 0V40" stroke="#6b4a32" stroke-width="5" />
    <path d="M262 88q4-50 58-50t58 50Z" fill="#e2553d" />
    <path d="M302 88a18 14 0 0 0 36 0Z" fill="#fff7cf" />

    {family.map(({ x, y, size }) => (
      <rect key={x} x={x - size * 0.56} y={y - 6} width={size * 1.12} height="150" rx="12" fill="#a86f44" />
    ))}
    {family.map((person) => (
      <Person key={person.x} {...person} />
    ))}

    {/* table with its cloth */}
    <path d="M40 318H600L640 380H0Z" fill="#fff" />
    <path d="M0 380H640V480H0Z" fill="#f1f6f5" />
    <g stroke="#7cc7bd" stroke-width="9" opacity="0.55">
      <path d="M0 398H640M0 436H640M0 474H640" />
      {Array.from({ length: 13 }, (_, i) => (
        <path key={i} d={`M${20 + i * 50} 380V480`} />
      ))}
    </g>
    <path d="M0 380H640" stroke="#7cc7bd" stroke-width="4" />

    {/* dishes */}
    <ellipse cx="322" cy="352" rx="62" ry="17" fill="#cfdfe6" />
    <ellipse cx="322" cy="348" rx="62" ry="17" fill="#f7fbfd" />
    <Thing name="leafy-green" x={298} y={332} size={44} />
    <Thing name="leafy-green" x={346} y={332} size={44} flip />
    <Thing name="leafy-green" x={322} y={324} size={46} turn={20} />
    <Thing name="banana" x={466} y={334} size={50} />
    <Thing name="red-apple" x={442} y={346} size={36} />
    <Thing name="tangerine" x={476} y={350} size={34} />
    <Thing name="grapes" x={178} y={342} size={48} />
    {family.map(({ x, clothes, size }) => (
      <g key={x}>
        <Arm
          clothes={clothes}
          width={size * 0.2}
          d={`M${x - size * 0.5} 300Q${x - size * 0.6} 342 ${x - size * 0.28} 348`}
          hand={[x - size * 0.24, 348]}
        />
        <Thing name="cooked-rice" x={x} y={344} size={50} />
        <Arm
          clothes={clothes}
          width={size * 0.2}
          d={`M${x + size * 0.5} 300Q${x + size * 0.62} 330 ${x + size * 0.42} 322`}
          hand={[x + size * 0.38, 320]}
        />
        <path
          d={`M${x + size * 0.5} 300L${x + 2} 326M${x + size * 0.54} 306L${x + 6} 331`}
          stroke="#7a2f25"
          stroke-width="4"
          stroke-linecap="round"
        />
      </g>
    ))}
  </>
);
