/*
 * Lets one character at a time fall while the learner types its pinyin. Typing starts the clock,
 * an animation loop moves the character by the time that has passed on that clock, and either an
 * answer or the ground leads to a judgement, which picks the next character. The position is
 * worked out from the clock at each frame and not stored, so a slow device loses frames but not
 * time.
 */
import texts from 'texts:games.characters';
import { pick } from '@/lib/chance';
import { byId } from '@/lib/page/by-id';
import { asTyped } from '@/ui/as-typed';
import type { GameErrorRecord } from '../../save/contract';
import type { MiniGame, Play } from '../game';
import { isCounting, leftMs } from '../rules';
import { charactersOf, type FallingChar, isReading, type OtherReadings, toneless } from './rules';
import { settings } from './settings';

export type Board = {
  /**
   * Null when the level has no character to fall, which makes the round unplayable.
   */
  target: FallingChar | null;
  /** Tells one fall from the next, even of the same character. */
  fall: number;
  /** The milliseconds left on the clock when it began to fall: it falls only while the clock runs. */
  born: number;
  hits: number;
  /**
   * Kept for the result that is saved at the end; their number is also the number of misses.
   */
  errors: GameErrorRecord[];
  /** The milliseconds left on the clock at the first answer; 0 before. */
  firstAnswer: number;
};
type Rain = Play<Board, FallingChar, 'characters'>;

/** How long a character falls. Phones give more time to type. */
const fallMs = (width: number) => (width < 520 ? 11_000 : 8000);

const left = ({ state }: Rain) => leftMs(state, Date.now());

/** One character at a time falls, and its pinyin is typed before it reaches the ground. */
export function characterRain(othersOf: OtherReadings): MiniGame<Board, FallingChar, 'characters'> {
  // The pending animation frame, kept outside the state so that move can cancel it and a single
  // loop runs.
  let frame = 0;

  // Starts the clock and the first fall together, and does nothing once the clock runs. The clock
  // is armed first, since the start of the fall is measured on it.
  function begin(play: Rain): void {
    if (isCounting(play.state)) return;
    play.arm();
    play.state.born = left(play);
    move(play);
  }

  function move(play: Rain): void {
    cancelAnimationFrame(frame);
    const { state } = play;
    // A loop left over from a finished round ends here.
    if (state.over || !isCounting(state)) return;
    const [field, character] = [byId('hzField'), byId('charEl')];
    // With 45,000 ms at the start of a fall and 41,000 left now, 4,000 have passed: half the way
    // at 8 seconds a fall, about 0.36 on a narrow field at 11. The cap at 1 is what lets the check
    // below compare exactly.
    const share = Math.min(1, (state.born - left(play)) / fallMs(field.clientWidth));
    const way = Math.max(40, field.clientHeight - character.offsetHeight);
    // With reduced motion the character stands still and the shrinking fuse shows the time
    // instead.
    character.style.transform = play.isCalm() ? '' : `translateY(${share * way}px)`;
    byId('fuseFill').style.width = `${(1 - share) * 100}%`;
    if (share === 1) judge(play, false, 'ground');
    frame = requestAnimationFrame(() => move(play));
  }

  // Needs a target. Answers and falls to the ground both end here, so the next character, the new
  // start time and the empty field are set in one place.
  function judge(play: Rain, isRight: boolean, missed: 'miss' | 'ground'): void {
    const { state } = play;
    const target = state.target!;
    const { key, hanzi, pinyin } = target;
    if (isRight) {
      state.hits++;
      play.hit(target, 'hit');
    } else {
      state.errors.push({ key, text: hanzi, answer: pinyin, type: 'char' });
      play.miss(target, missed);
    }
    state.target = pick(play.data.words) ?? null;
    // The number is the key of the painted character, so even the same character twice in a row
    // gets a new element at the top.
    state.fall++;
    state.born = left(play);
    byId<HTMLInputElement>('pyInput').value = '';
    play.draw();
  }

  function submit(play: Rain, event: Event): void {
    event.preventDefault();
    const { state } = play;
    const input = byId<HTMLInputElement>('pyInput');
    // Input without any letter, such as " 3!", is ignored and not judged as wrong.
    if (state.over || !state.target || !toneless(input.value)) return;
    begin(play);
    // Later answers leave the first time as it is.
    state.firstAnswer ||= left(play);
    const { hanzi, pinyins } = state.target;
    // Readings from other words are right too: for 行 the learner may type "hang" as well as
    // "xing".
    judge(play, isReading(input.value, [...pinyins, ...othersOf(hanzi)]), 'miss');
    input.focus({ preventScroll: true });
  }

  return {
    settings,
    texts,

    material({ syllabus }, level) {
      const words = charactersOf(syllabus, level);
      const counts = {
        c: syllabus.readChars[level]?.length ?? 0,
        p: words.length,
        w: syllabus.vocab[level]?.length ?? 0,
      };
      return { words, counts };
    },

    // Counts the characters to read at the level, including those that don't fall because they are
    // no word by themselves.
    sizeOf: ({ syllabus }, level) => syllabus.readChars[level]?.length ?? 0,

    // The number of falls carries on from the last round, so a new round gets a new element as
    // well. At the very first deal the state has no number yet.
    deal: ({ data, state }) => ({
      target: pick(data.words) ?? null,
      fall: (state.fall ?? 0) + 1,
      born: 0,
      hits: 0,
      errors: [],
      firstAnswer: 0,
    }),

    paint(play) {
      const { t, state } = play;
      return (
        <>
          <div id="hzField" class={play.isCalm() ? 'hz-calm' : ''} aria-live="polite">
            <div id="fuse" class="progress" aria-hidden="true" hidden={!play.isCalm()}>
              <span id="fuseFill" />
            </div>
            <p id="charEl" key={state.fall} class="hanzi" lang="zh-CN">
              {state.target?.hanzi ?? '—'}
            </p>
          </div>
          <form id="form" onSubmit={(event) => submit(play, event)}>
            <input
              id="pyInput"
              class="input"
              type="text"
              placeholder={t('ph')}
              aria-label={t('ph')}
              {...asTyped}
              enterkeyhint="done"
              onInput={({ currentTarget }) => {
                // The first letter starts the clock, not the submitted answer. Emptying the field
                // starts nothing.
                if (currentTarget.value && state.target && !state.over) begin(play);
              }}
            />
            {/* The keyboard of a phone stays when it is pressed. */}
            <button id="okBtn" class="btn" type="submit" onPointerDown={(event) => event.preventDefault()}>
              {t('ok')}
            </button>
          </form>
        </>
      );
    },

    isPlayable: ({ state }) => !!state.target,

    report: ({ state }) => ({
      variant: 'caracteres',
      hits: state.hits,
      misses: state.errors.length,
      duration_sec: state.firstAnswer / 1000,
      errors: state.errors,
    }),
  };
}
