/*
 * Draws the kitten from back to front, so the order of the elements matters. The desk board is
 * painted after the lamp, book and plant and covers their lower edges, which makes them stand on
 * it. The kitten comes after the desk: first the tail, then the body over its root, and last the
 * head over the top of the body.
 */
import { Thing } from './parts';

/**
 * Colours the body alone. The head is the symbol `cat-face` with colours of its own, so it does
 * not follow a change here.
 */
const fur = '#f7a03c';
/**
 * For the tail and the four side stripes, which mirror each other around x = 320.
 */
const dark = '#e07b1a';

/** A kitten sits below a desk with an open book on it. */
export const Kitten = () => (
  <>
    <rect width="640" height="480" fill="#f3e9f7" />
    <rect y="396" width="640" height="84" fill="#dbb588" />
    <rect y="390" width="640" height="8" fill="#fff" />
    <ellipse cx="320" cy="436" rx="214" ry="28" fill="#8fc7c0" />
    <ellipse cx="320" cy="434" rx="178" ry="20" fill="#b4ded8" />
    <Thing name="framed-picture" x={110} y={84} size={104} />
    <rect x="486" y="36" width="92" height="74" rx="5" fill="#8a5a35" />
    <rect x="495" y="45" width="74" height="56" fill="#fff" />
    <Thing name="cat-face" x={532} y={73} size={44} />

    {/* lamp, book and plant on the desk */}
    <path d="M440 158 372 214H520Z" fill="#fff3b8" opacity="0.8" />
    <path d="M486 212V166L452 116" fill="none" stroke="#3f6f8f" stroke-width="8" stroke-linejoin="round" />
    <rect x="462" y="204" width="48" height="11" rx="5" fill="#3f6f8f" />
    <path d="M416 158 434 112 470 126 466 170Z" fill="#e2553d" />
    <Thing name="open-book" x={306} y={176} size={104} />
    <Thing name="potted-plant" x={176} y={168} size={94} />

    <rect x="96" y="212" width="448" height="24" rx="6" fill="#c98b4f" />
    <rect x="116" y="236" width="408" height="30" fill="#b27a45" />
    <path d="M116 236H140V426H116ZM500 236H524V426H500Z" fill="#a86f3d" />
    <Thing name="potted-plant" x={590} y={346} size={124} />
    <Thing name="potted-plant" x={48} y={362} size={96} />

    {/* kitten */}
    <path
      d="M376 424Q440 426 436 374 434 350 418 356"
      fill="none"
      stroke={dark}
      stroke-width="18"
      stroke-linecap="round"
    />
    <path d="M262 436Q250 352 320 340 390 352 378 436Z" fill={fur} />
    <path d="M296 436Q290 380 320 372 350 380 344 436Z" fill="#ffe3bd" />
    <g fill="#ffe3bd">
      <ellipse cx="296" cy="434" rx="22" ry="11" />
      <ellipse cx="344" cy="434" rx="22" ry="11" />
    </g>
    <path
      d="M266 384l18 6M264 402l18 4M374 384l-18 6M376 402l-18 4"
      stroke={dark}
      stroke-width="7"
      stroke-linecap="round"
    />
    <Thing name="cat-face" x={320} y={318} size={108} />
  </>
);
