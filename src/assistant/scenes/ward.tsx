/*
 * Paints the ward from back to front, with the doctor last so that his arm reaches over the bed.
 * The blanket is drawn after the boy and hides where his body ends at 244 + 1.5 × 104 = 400, and
 * his arms come after the blanket to rest on it. `flip` mirrors only his face, not the body or the
 * stripes. What stands inside a `Person` is measured from the chin, but the doctor's glasses and
 * stethoscope use picture coordinates: they fit a face centred near 206, 162 and have to be moved
 * by hand if he moves.
 */
import { Arm, Person, Thing } from './parts';

/**
 * Shared by the doctor's body and the two rectangles that lengthen it. They run from 129 to 283
 * because the body is 206 ± 0.62 × 124 wide; a new size or place for him needs new rectangles. The
 * second one is painted over the trousers, which therefore show only from 418 to 446.
 */
const coat = '#f7fafc';

/** A doctor with glasses talks with a boy who sits in his bed. */
export const Ward = () => (
  <>
    <rect width="640" height="480" fill="#e3f3f4" />
    <rect y="404" width="640" height="76" fill="#bcd9dc" />
    <rect y="398" width="640" height="8" fill="#fff" />
    {/* window and red cross */}
    <rect x="30" y="40" width="150" height="150" rx="6" fill="#fff" />
    <rect x="40" y="50" width="130" height="130" fill="#aee0fb" />
    <path d="M40 180V150Q72 120 104 148T170 140V180Z" fill="#7bc67e" />
    <path d="M105 50V180" stroke="#fff" stroke-width="8" />
    <rect x="288" y="40" width="88" height="88" rx="12" fill="#fff" />
    <path d="M320 54h24v18h18v24h-18v18h-24V96h-18V72h18Z" fill="#e0382c" />

    {/* drip */}
    <path d="M590 70V430M560 70H610M566 432H614" stroke="#8fa5ad" stroke-width="7" stroke-linecap="round" />
    <path d="M548 74h30v52q-15 14-30 0Z" fill="#fff" stroke="#8fa5ad" stroke-width="3" />
    <path d="M549 92h28v33q-14 13-28 0Z" fill="#8fd0f0" />
    <path d="M563 134V190Q566 286 520 318" fill="none" stroke="#8fa5ad" stroke-width="3" />

    <Thing name="potted-plant" x={56} y={352} size={112} />

    {/* bed with the boy */}
    <rect x="536" y="232" width="22" height="210" rx="8" fill="#7e97a0" />
    <rect x="268" y="396" width="290" height="20" fill="#7e97a0" />
    <rect x="268" y="346" width="20" height="96" rx="8" fill="#7e97a0" />
    <rect x="282" y="352" width="256" height="46" rx="12" fill="#fff" />
    <rect x="470" y="236" width="70" height="120" rx="26" fill="#fff" />
    <Person face="boy-light" x={452} y={244} size={104} clothes="#8cc4ee" flip>
      <path d="M-50 50V156M-22 34V156M22 34V156M50 50V156" stroke="#fff" stroke-width="7" opacity="0.7" />
    </Person>
    <path d="M276 410Q268 336 330 332Q420 322 530 344Q548 350 546 410Z" fill="#4fb3a5" />
    <path d="M420 329Q490 330 530 344Q545 350 546 372Q490 352 414 356Z" fill="#fff" />
    <Arm clothes="#8cc4ee" width={24} d="M398 284Q376 326 410 336" hand={[414, 336]} />
    <Arm clothes="#8cc4ee" width={24} d="M508 284Q530 322 500 332" hand={[496, 332]} />

    {/* doctor */}
    <Person face="man-light" x={206} y={214} size={124} clothes={coat}>
      <path d="M-32 14 0 70 32 14Z" fill="#5aa7d8" />
      <path d="M-8 24h16l5 44L0 82l-13-14Z" fill="#e0382c" />
      <path d="M-34 12-44 40 0 92 44 40 34 12 0 74Z" fill="#dfe8ee" />
      <path d="M0 92V186" stroke="#cbd8df" stroke-width="4" />
    </Person>
    <path d="M129 396H283V330H129Z" fill={coat} />
    <path d="M140 396H272V446H140Z" fill="#48606b" />
    <path d="M129 300H283V418H129Z" fill={coat} />
    <path d="M206 306V418" stroke="#cbd8df" stroke-width="4" />
    <g fill="none" stroke="#2d3b45" stroke-width="5">
      <circle cx="185" cy="163" r="16" fill="#fff" fill-opacity="0.2" />
      <circle cx="228" cy="163" r="16" fill="#fff" fill-opacity="0.2" />
      <path d="M201 161h11" />
    </g>
    <path
      d="M172 236Q168 300 190 304M240 236Q246 300 222 304"
      fill="none"
      stroke="#3d5a80"
      stroke-width="6"
      stroke-linecap="round"
    />
    <circle cx="206" cy="316" r="11" fill="#3d5a80" />
    <path d="M188 303Q206 296 206 306Q206 296 224 303" fill="none" stroke="#3d5a80" stroke-width="6" />
    <Arm clothes="#e4edf2" width={34} d="M146 270Q120 350 158 362" hand={[166, 362]} />
    <Arm clothes="#e4edf2" width={34} d="M266 270Q300 320 330 296" hand={[340, 288]} />
  </>
);
