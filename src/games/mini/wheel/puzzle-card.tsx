/*
 * Draws one puzzle: the clue, the slots, the pool of tiles and the button to give up. A tile in
 * the pool goes out through `put` and one in a slot through `takeBack`; both change the puzzle
 * outside, and the next drawing shows the result. The card itself keeps no state.
 */
import { Sound } from '@/ui/sound';
import { translationView } from '../words';
import type { Turning } from './game';
import { isSolved, type Puzzle, type Tile } from './puzzle';

type Props = {
  play: Turning;
  puzzle: Puzzle;
  put(tile: Tile, button: Element): void;
  takeBack(tile: Tile): void;
  pass(): void;
};

/** So many tiles fit side by side on a phone. More stand in two rows of equal length. */
const row = { hz: 4, py: 6 };

/** What the word means or how it is written, and its tiles. */
export function PuzzleCard({ play, puzzle, put, takeBack, pass }: Props) {
  const { t, state } = play;
  const { kind, word, target, tiles, placed } = puzzle;
  // For tiles of characters the meaning is the clue, with the pinyin below it, or the pinyin alone
  // if there is no meaning. For tiles of pinyin the characters are the clue, and the pinyin stays
  // hidden because it is the answer.
  const meaning = translationView(word, play.locale());
  const meaningLine = meaning && (
    <p class="meaning" lang={meaning.lang}>
      {meaning.text}
    </p>
  );
  // Stops the slots, the pool and the pass button together.
  const isLocked = state.lock || state.over;
  // Judged only once the pool is empty, so a half-filled row gives nothing away.
  const verdict = tiles.length ? '' : isSolved(puzzle) ? 'ok' : 'bad';
  const lang = kind === 'hz' ? 'zh-CN' : undefined;
  // Six letters stay in one row of six; seven make two rows with ceil(7 / 2) = 4 columns. Five
  // characters, over their limit of four, get 3 columns.
  const columns = target.length > row[kind] ? Math.ceil(target.length / 2) : target.length;
  return (
    <div id="puzzle" style={{ '--columns': columns }}>
      <div class="re-clue">
        <p class="re-label">{t(kind === 'py' ? 'clueHz' : meaning ? 'clueTr' : 'cluePy')}</p>
        {kind === 'py' ? (
          <>
            <p id="clue" class="hanzi hanzi-big" lang="zh-CN">
              {word.hanzi}
            </p>
            {meaningLine}
          </>
        ) : (
          <>
            <p id="clue" class="re-text" lang={meaning?.lang}>
              {meaning?.text ?? word.pinyin}
            </p>
            {meaning && <p class="pinyin">{word.pinyin}</p>}
          </>
        )}
        <Sound
          class="sound re-audio"
          aria-label={t('listen')}
          on={play.speaking === word.key}
          onClick={() => play.speak(word)}
        />
      </div>
      {play.prefs.mode === 'wheel' && (
        <div id="fuse" class="progress" aria-hidden="true">
          <span id="fuseFill" />
        </div>
      )}
      <div id="slots" class={verdict} role="group" aria-label={t('faceSlots')}>
        {target.map((_, place) => {
          // Undefined for a slot that is still free; its button is then shown empty and disabled.
          // Placed tiles fill the slots from the left without gaps.
          const tile = placed[place];
          return (
            <button
              key={place}
              type="button"
              class={tile ? 'tile on' : 'tile'}
              data-id={tile?.id}
              lang={lang}
              disabled={!tile || isLocked}
              onClick={() => tile && takeBack(tile)}
            >
              {tile?.ch}
            </button>
          );
        })}
      </div>
      <div id="pool" role="group" aria-label={t('facePool')}>
        {tiles.map((tile) => (
          <button
            key={tile.id}
            type="button"
            class={kind === 'py' ? 'tile py' : 'tile'}
            data-id={tile.id}
            data-ch={tile.ch}
            style={{ order: tile.home }}
            lang={lang}
            disabled={isLocked}
            onClick={({ currentTarget }) => put(tile, currentTarget)}
          >
            {tile.ch}
          </button>
        ))}
        {/* The others stay where they are, under a fast finger. */}
        {placed.map(({ id, home }) => (
          <span key={id} class="re-gap" style={{ order: home }} />
        ))}
      </div>
      <button id="passBtn" type="button" class="btn btn-quiet" disabled={isLocked} onClick={pass}>
        {t('pass')}
      </button>
    </div>
  );
}
