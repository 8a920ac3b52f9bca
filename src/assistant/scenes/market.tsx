/*
 * Paints the shop from back to front: shelves, assistant, counter, then the customer. The counter
 * hides the assistant's body and the lower part of his hands, and each crate hides the lower part
 * of its fruit, so neither may move ahead of what it covers. The apple and the basket are placed
 * by hand next to the customer's hands and must be moved along with her.
 */
import { Arm, Person, Thing } from './parts';

/**
 * Each row hangs on its `y`: for 62 the back panel starts at 22 and the board at 94. Every name is
 * drawn twice, 75 units apart from the next, so the eighth ends at 599 + 20 = 619, inside the
 * panel's edge at 626. Names are keys and may not repeat within a row.
 */
const shelves: [y: number, things: string[]][] = [
  [62, ['carrot', 'tomato', 'broccoli', 'eggplant', 'cucumber', 'leafy-green', 'potato', 'bell-pepper']],
  [150, ['grapes', 'watermelon', 'pineapple', 'mango', 'melon', 'strawberry', 'kiwi-fruit', 'lemon']],
];
/**
 * Crates stand 84 apart and are 78 wide, so the fifth runs from 552 to 630; a sixth would leave
 * the picture.
 */
const crates = ['red-apple', 'tangerine', 'banana', 'pear', 'mango'];

/** A woman chooses fruit; the shop assistant smiles behind the counter. */
export const Market = () => (
  <>
    <rect width="640" height="480" fill="#eaf6e6" />
    <rect y="410" width="640" height="70" fill="#d5dde0" />
    {shelves.map(([y, things]) => (
      <g key={y}>
        <rect x="14" y={y - 40} width="612" height="84" rx="4" fill="#f8fbf4" />
        {things.map((name, i) => (
          <g key={name}>
            <Thing name={name} x={46 + i * 75} y={y + 6} size={44} />
            <Thing name={name} x={74 + i * 75} y={y + 12} size={40} flip />
          </g>
        ))}
        <rect x="8" y={y + 32} width="624" height="14" rx="3" fill="#b98a55" />
      </g>
    ))}

    {/* assistant */}
    <Person face="man-light" x={488} y={248} size={118} clothes="#5d8fc9">
      <path
        d="M-34 46V200H34V46ZM-34 50-24 12M34 50 24 12"
        fill="#f6c330"
        stroke="#f6c330"
        stroke-width="12"
      />
    </Person>
    <Arm clothes="#5d8fc9" width={32} d="M424 300Q410 352 446 356" hand={[454, 356]} />
    <Arm clothes="#5d8fc9" width={32} d="M552 300Q568 352 532 356" hand={[524, 356]} />

    {/* counter with crates of fruit */}
    <path d="M196 362H640V470H196Z" fill="#8bbf6a" />
    <path d="M186 350H640V372H186Z" fill="#6fa551" />
    {crates.map((name, i) => (
      <g key={name}>
        {[0, 1, 2].map((j) => (
          <Thing key={j} name={name} x={236 + i * 84 + j * 22} y={394 - (j % 2) * 12} size={36} />
        ))}
        <path d={`M${216 + i * 84} 398h78l-6 50h-66Z`} fill="#d9a566" />
        <path d={`M${218 + i * 84} 414h74M${220 + i * 84} 431h70`} stroke="#b98243" stroke-width="4" />
      </g>
    ))}

    {/* customer */}
    <path d="M88 430H128V480H88ZM140 430H180V480H140Z" fill="#3b4a66" />
    <Person face="woman-light" x={134} y={244} size={122} clothes="#e06a6a" />
    <path d="M58 400H210V446H58Z" fill="#e06a6a" />
    <path d="M176 268 66 372" stroke="#e0a800" stroke-width="9" />
    <rect x="30" y="352" width="76" height="70" rx="12" fill="#f6c330" />
    <path d="M30 372h76" stroke="#d99f10" stroke-width="5" />
    <circle cx="68" cy="374" r="6" fill="#fff3c4" />
    <Arm clothes="#cf5656" width={32} d="M198 296Q232 346 262 356" hand={[272, 360]} />
    <Thing name="red-apple" x={284} y={346} size={42} />
    <Thing name="basket" x={176} y={424} size={96} />
    <Arm clothes="#cf5656" width={32} d="M78 300Q84 380 156 384" hand={[166, 384]} />
  </>
);
