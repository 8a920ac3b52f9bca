/*
 * Builds the game object that the frame runs: `material` reads the word lists, `deal` lays out a
 * round, `paint` draws it and `tick` moves the fuse bar between drawings. Clicks reach `put`,
 * `pass`, `spin` or `answer`, which do nothing while the round is locked or over, and otherwise
 * change the shared `state` in place and have it drawn again. A finished puzzle, a pass and an
 * answer all end in `goOn`, which brings the next task. On the wheel, `spin` chooses the slice
 * first, and `land` opens its puzzle and lights the fuse.
 */
import texts from 'texts:games.wheel';
import { shuffled } from '@/lib/chance';
import type { MiniGame, Play } from '../game';
import { leftMs } from '../rules';
import { type GameWord, lessonMaterial, type PairKind, pairKindOf } from '../words';
import { nextQuestion, type Question } from './bolt';
import { BoltCard } from './bolt-card';
import { type Lists, readLists } from './lists';
import { isSolved, makePuzzle, type Puzzle, place, type Tile, takeBack } from './puzzle';
import { PuzzleCard } from './puzzle-card';
import { settings } from './settings';
import { landingRotation, mostSlices, type Wheel } from './spin';
import { WheelView } from './wheel-view';

/**
 * The state of one round, made by `deal`. Which parts are filled depends on the mode; the others
 * stay null or empty.
 */
export type Board = {
  pairKind: PairKind;
  /** What is to be put in order. */
  puzzle: Puzzle | null;
  wheel: Wheel;
  /** The fuse has burnt out when the clock has so many milliseconds left; `null` while none burns. */
  fuseAt: number | null;
  bolt: Question | null;
  /** What the learner answers to the question. */
  said: boolean | null;
};
export type Turning = Play<Board, GameWord, 'wheel'>;

const fuseMs = 12_000;
const secondBonus = 20;
const boltPoints = 50;
/** Long enough to see that something was right or wrong. */
const glance = 160;
/** A spin that nobody sees has no end of its own. */
const longestSpin = 2700;

/** Burns only while the clock runs, and waits with it. */
const fuseLeft = ({ state }: Turning): number =>
  state.fuseAt === null ? 0 : Math.max(0, leftMs(state, Date.now()) - state.fuseAt);

/** Words on a wheel, characters and pinyin to put in order, and quick questions. */
export function wheel(): MiniGame<Board, GameWord, 'wheel'> {
  // Filled by `material`, which has to run before `deal`: with this empty start, puzzles that also
  // spell another word would get through.
  let lists: Lists = { spelled: [], isReading: () => false };

  // At most `count` puzzles, from words in random order. Words that make no puzzle are passed
  // over, so there may be fewer, or none.
  function puzzles(words: readonly GameWord[], count: number): Puzzle[] {
    const found: Puzzle[] = [];
    for (const word of shuffled(words)) {
      if (found.length === count) break;
      const puzzle = makePuzzle(word, lists.spelled);
      if (puzzle) found.push(puzzle);
    }
    return found;
  }

  /** Not the same word twice in a row, where there are others. */
  function nextPuzzle(words: readonly GameWord[], last?: Puzzle | null): Puzzle | null {
    // Two are enough, as at most one of them is the last word. If that word alone makes a puzzle,
    // it comes again.
    const some = puzzles(words, 2);
    return some.find(({ word }) => word !== last?.word) ?? some[0] ?? null;
  }

  const question = ({ data, locale }: Turning, kind: PairKind) =>
    nextQuestion(data.words, kind, locale(), data.alike, lists.isReading);

  /** After an answer, something new. */
  function goOn(play: Turning): void {
    const { state, prefs, data } = play;
    // Has to come after the bonus is counted in `put`, since a fuse of `null` has no time left.
    state.fuseAt = null;
    play.pause(play.isCalm() ? 0 : glance, () => {
      if (prefs.mode === 'bolt') Object.assign(state, { bolt: question(play, state.pairKind), said: null });
      else if (prefs.mode === 'wheel') {
        // Without a puzzle, `board` shows the spin button again in place of the card.
        state.puzzle = null;
        state.wheel.index = -1;
      } else state.puzzle = nextPuzzle(data.words, state.puzzle);
    });
    play.draw();
  }

  function put(play: Turning, tile: Tile, button: Element): void {
    const { state } = play;
    const { puzzle } = state;
    if (!puzzle || state.lock || state.over) return;
    play.arm();
    place(puzzle, tile);
    // While tiles remain nothing is judged, and the learner can still take some back.
    if (puzzle.tiles.length) {
      play.draw();
      return;
    }
    if (isSolved(puzzle)) {
      // Whole seconds count: 7.4 s of fuse left give 7 × 20 = 140 points. Outside the wheel mode
      // no fuse burns, so the bonus is 0.
      const bonus = Math.floor(fuseLeft(play) / 1000) * secondBonus;
      play.hit(puzzle.word, 'pairOk', button);
      state.score += bonus;
    } else play.miss(puzzle.word, 'miss');
    goOn(play);
  }

  function pass(play: Turning): void {
    const { state } = play;
    if (!state.puzzle || state.lock || state.over) return;
    play.arm();
    // Giving up counts as a miss, whatever has been placed so far.
    play.miss(state.puzzle.word, 'miss');
    goOn(play);
  }

  function spin(play: Turning): void {
    const { state } = play;
    const { wheel } = state;
    const slices = wheel.words.length;
    if (state.over || state.lock || state.puzzle || wheel.spinning) return;
    play.arm();
    play.sound('spin');
    // The result is settled before the wheel moves; the rotation is then worked out so that it
    // ends on this slice.
    const index = Math.floor(Math.random() * slices);
    const rot = landingRotation(wheel.rot, index, slices, play.isCalm());
    Object.assign(wheel, { index, rot, spinning: true });
    // Without motion there is no transition to wait for. Otherwise the end of the transition in
    // `WheelView` calls `land` too, and `land` returns at once if the wheel no longer spins.
    if (play.isCalm()) land(play, wheel);
    else setTimeout(() => land(play, wheel), longestSpin);
    play.draw();
  }

  /** The wheel stands still. Each round has one of its own, so that a spin of the last round changes nothing. */
  function land(play: Turning, wheel: Wheel): void {
    const { state } = play;
    if (!wheel.spinning || wheel !== state.wheel || state.over) return;
    // Drops the whole turns, which look the same: 2047.5° becomes 247.5°.
    Object.assign(wheel, { spinning: false, rot: wheel.rot % 360 });
    // The words on the wheel have already made a puzzle once in `deal`; here the tiles are
    // shuffled afresh.
    state.puzzle = makePuzzle(wheel.words[wheel.index]!, lists.spelled) ?? null;
    // With 40 s on the clock the fuse burns out at 28 s. With 5 s left the mark is −7 s, so the
    // clock runs down first.
    state.fuseAt = leftMs(state, Date.now()) - fuseMs;
    play.draw();
  }

  function answer(play: Turning, said: boolean, button: Element): void {
    const { state } = play;
    if (!state.bolt || state.lock || state.over) return;
    play.arm();
    state.said = said;
    // Saying no to a pair that doesn't belong together is a hit as well.
    if (said === state.bolt.ok) play.hit(state.bolt.word, 'pairOk', button, boltPoints);
    else play.miss(state.bolt.word, 'miss');
    goOn(play);
  }

  // Gives `null` without a puzzle, which `board` relies on to show the spin button instead.
  const card = (play: Turning) =>
    play.state.puzzle && (
      <PuzzleCard
        play={play}
        puzzle={play.state.puzzle}
        put={(tile, button) => put(play, tile, button)}
        takeBack={(tile) => {
          takeBack(play.state.puzzle!, tile);
          play.draw();
        }}
        pass={() => pass(play)}
      />
    );

  function board(play: Turning) {
    // A falsy result makes `paint` show the note for an empty board: no question, no puzzle, or
    // fewer than two words on the wheel.
    const { state, prefs } = play;
    if (prefs.mode === 'bolt')
      return state.bolt && <BoltCard play={play} answer={(said, button) => answer(play, said, button)} />;
    if (prefs.mode === 'anagram') return card(play);
    return (
      state.wheel.words.length > 1 && (
        <>
          <WheelView play={play} land={() => land(play, state.wheel)} />
          {card(play) ?? (
            <button
              id="spinBtn"
              type="button"
              class="btn btn-wide"
              aria-disabled={state.wheel.spinning}
              onClick={() => spin(play)}
            >
              {play.t('spin')}
            </button>
          )}
        </>
      )
    );
  }

  return {
    settings,
    texts,

    material(library, level) {
      lists = readLists(library);
      return lessonMaterial(library, level);
    },

    deal(play) {
      const { data, prefs } = play;
      const pairKind = pairKindOf(data.words);
      // Only words that make a puzzle get a slice, so the wheel can have fewer than eight.
      const slices = prefs.mode === 'wheel' ? puzzles(data.words, mostSlices) : [];
      return {
        pairKind,
        puzzle: prefs.mode === 'anagram' ? nextPuzzle(data.words) : null,
        wheel: { words: slices.map(({ word }) => word), rot: 0, spinning: false, index: -1 },
        fuseAt: null,
        bolt: prefs.mode === 'bolt' ? question(play, pairKind) : null,
        said: null,
      };
    },

    paint(play) {
      const { t, state, prefs } = play;
      // The anagram mode has no entry of its own and takes the fallback.
      const hint = ({ wheel: 'hintWheel', bolt: 'hintBolt' } as const)[prefs.mode!] ?? 'hintAnagram';
      return (
        <>
          {state.pairKind === 'py' && (
            <p id="reBanner" class="game-banner">
              {t('pyBanner')}
            </p>
          )}
          <p class="game-hint">{t(hint)}</p>
          <div class="re-board">{board(play) || <p class="game-note re-empty">{t('empty')}</p>}</div>
        </>
      );
    },

    tick(play) {
      const fill = document.getElementById('fuseFill');
      // The bar is full while no fuse burns. Its width is set straight on the element, so a tick
      // needs no drawing; the bar exists only while a puzzle is open on the wheel.
      const share = play.state.fuseAt === null ? 1 : fuseLeft(play) / fuseMs;
      if (fill) fill.style.width = `${Math.min(1, share) * 100}%`;
    },

    settle: (play) => play.hush(),
    stage: ({ t }) => t('stage'),
  };
}
