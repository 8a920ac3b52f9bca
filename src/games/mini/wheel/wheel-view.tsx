import type { Turning } from './game';
import { middleOf } from './spin';

/** How far from the middle the words stand, as a share of the wheel's size. */
const distance = 34;

/** While a word is being put in order, only the slice under the pointer shows, and its word doesn't if it is the answer. */
export function WheelView({ play, land }: { play: Turning; land(): void }) {
  const { wheel, puzzle } = play.state;
  const slices = wheel.words.length;
  return (
    <div class={puzzle ? 're-dial re-open' : 're-dial'}>
      <div
        id="wheel"
        class={[wheel.spinning && 'spinning', play.isCalm() && 'instant'].filter(Boolean).join(' ')}
        style={{ transform: `rotate(${wheel.rot}deg)`, '--slice': `${360 / slices}deg` }}
        onTransitionEnd={land}
      >
        {wheel.words.map(({ key, hanzi }, index) => {
          const angle = middleOf(index, slices);
          const turn = (angle * Math.PI) / 180;
          const isAnswer = puzzle?.kind === 'hz' && index === wheel.index;
          return (
            <span
              key={key}
              data-index={index}
              data-long={Math.min(hanzi.length, 5)}
              lang="zh-CN"
              style={{
                left: `${50 + distance * Math.sin(turn)}%`,
                top: `${50 - distance * Math.cos(turn)}%`,
                transform: `translate(-50%, -50%) rotate(${angle}deg)`,
              }}
            >
              {isAnswer ? '？' : hanzi}
            </span>
          );
        })}
      </div>
      <span class="re-pointer" aria-hidden="true" />
    </div>
  );
}
