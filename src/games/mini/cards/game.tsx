/*
 * Plays a board of cards on which the characters of a word are matched with its meaning or pinyin.
 * The deal draws the words and lays out the tiles, a tap turns one through the rules, and the
 * outcome decides whether the frame is told of a hit, a miss or the end. Tiles are changed in
 * place within the shared state, so a tap ends with a draw to show them. Memory mode differs from
 * the other mode in that unfound cards lie face down.
 */
import texts from 'texts:games.cards';
import { Sound } from '@/ui/sound';
import type { MiniGame, Play } from '../game';
import { type GameWord, lessonMaterial, type PairKind, pairKindOf, translationView } from '../words';
import { drawWords, layBack, makeTiles, type Tile, turn } from './rules';
import { settings } from './settings';

type Board = {
  tiles: Tile[];
  /** Pairs still to find. */
  left: number;
  /**
   * Fixed at the deal for the whole board. The words were told apart by this kind of answer, so
   * the faces must show the same kind.
   */
  pairKind: PairKind;
  /** Pairs asked for. */
  boardN: number;
  /** The level has too few words. */
  short: boolean;
  /** The card that was turned up last, for those who can't see it. */
  turned?: Tile;
};
type Cards = Play<Board, GameWord, 'cards'>;

const secondBonus = 20;
const isWide = () => innerWidth >= 800;
const hides = ({ prefs }: Cards) => prefs.mode === 'memory';

/**
 * The lock keeps a third card from being turned while two wrong ones are still shown. A tap on the
 * card that is already picked closes it again, which neither starts the clock nor leaves anything
 * to announce. Any other tap that gets past the first check arms the clock, and arming a running
 * clock does nothing.
 */
function tap(play: Cards, tile: Tile, card: Element): void {
  const { state } = play;
  if (state.over || state.lock || tile.done) return;
  const result = turn(state.tiles, tile, hides(play));
  if (result !== 'closed') play.arm();
  state.turned = result === 'closed' ? undefined : tile;
  if (result === 'pair') {
    play.hit(tile.word, 'pairOk', card);
    // The count goes down once a pair, not once a card: with 6 pairs the sixth match brings it to
    // 0 and ends the round.
    if (--state.left === 0) play.finish('clear');
  }
  if (result === 'miss') {
    // Nobody can know what lies face down.
    play.miss(hides(play) ? undefined : tile.word, 'pairNo');
    // The wrong pair stays in view for 650 ms, or 320 ms with reduced motion. If the round ends
    // within that time the callback is dropped, and settle lays the cards back instead.
    play.pause(play.isCalm() ? 320 : 650, () => {
      layBack(state.tiles, hides(play));
      state.turned = undefined;
    });
  }
  play.draw();
}

/** What a card shows once it lies open. */
function faceOf({ state, locale }: Cards, { word, kind }: Tile) {
  // Without a translation view the face falls back to pinyin, so a board of pinyin pairs takes the
  // same path with a null meaning.
  const meaning = kind === 'ans' && state.pairKind === 'trans' ? translationView(word, locale()) : null;
  return { meaning, text: kind === 'hz' ? word.hanzi : (meaning?.text ?? word.pinyin) };
}

function Card({ play, tile }: { play: Cards; tile: Tile }) {
  const { t, state } = play;
  const { word, kind, done, selected, bad } = tile;
  // A found card counts as open whatever its down flag says.
  const isDown = tile.down && !done;
  const { meaning, text } = faceOf(play, tile);
  const label = kind === 'hz' ? 'tileHz' : meaning ? 'tileTr' : 'tilePy';
  const marks = [isDown && 'down', done && 'ok', selected && !done && 'on', bad && !done && 'bad'];
  return (
    <div class="cp-slot">
      <button
        type="button"
        class={['tile cp-tile', ...marks].filter(Boolean).join(' ')}
        data-kind={kind}
        data-pair={tile.pairId}
        disabled={done || state.over}
        aria-label={isDown ? t('faceDown') : done ? `${text} · ${t('matched')}` : text}
        aria-pressed={selected}
        onClick={({ currentTarget }) => tap(play, tile, currentTarget)}
      >
        {isDown ? (
          <span class="cp-back" lang="zh-CN" aria-hidden="true">
            词
          </span>
        ) : (
          <>
            <small class="cp-label">{t(label)}</small>
            {kind === 'hz' ? (
              <span class="hanzi" data-long={Math.min([...text].length, 4)} lang="zh-CN">
                {text}
              </span>
            ) : (
              <span class={meaning ? 'cp-meaning' : 'pinyin'} lang={meaning?.lang}>
                {text}
              </span>
            )}
            {kind === 'hz' && state.pairKind === 'trans' && word.pinyin && (
              <span class="pinyin">{word.pinyin}</span>
            )}
          </>
        )}
      </button>
      {kind === 'hz' && !isDown && (
        <Sound
          class="sound cp-audio"
          aria-label={t('listen')}
          on={play.speaking === word.key}
          onClick={() => play.speak(word)}
        />
      )}
    </div>
  );
}

/** A screen reader doesn't tell by itself that the name of a button has changed. */
function Turned({ play }: { play: Cards }) {
  // The status element stays in the page while its content changes, because screen readers
  // announce changes within a live region. It is painted in memory mode alone, where turning a
  // card changes the name of its button.
  const { turned } = play.state;
  const face = turned && faceOf(play, turned);
  return (
    <p class="visually-hidden" role="status">
      {face && <span lang={face.meaning?.lang ?? 'zh-CN'}>{face.text}</span>}
    </p>
  );
}

function paint(play: Cards) {
  const { t, state, prefs } = play;
  const isPinyin = state.pairKind === 'py';
  return (
    <>
      {isPinyin && (
        <p id="cpBanner" class="game-banner">
          {t('pyBanner')}
        </p>
      )}
      {state.short ? (
        <p class="game-note cp-empty">{t('empty')}</p>
      ) : (
        <>
          <p id="hint" class="game-hint">
            {t(prefs.mode === 'memory' ? 'hintMemory' : isPinyin ? 'hintPairsPy' : 'hintPairs')}
          </p>
          {hides(play) && <Turned play={play} />}
          <div id="grid">
            {state.tiles.map((tile) => (
              <Card key={tile.id} play={play} tile={tile} />
            ))}
          </div>
        </>
      )}
    </>
  );
}

/** Every hanzi has its answer on another card: found by turning two at a time, or by linking what lies open. */
export const cards: MiniGame<Board, GameWord, 'cards'> = {
  settings,
  texts,

  material: lessonMaterial,

  // The width is read here, so resizing the window doesn't change a board in play: 800 pixels or
  // more ask for 6 pairs, less for 4. Fewer may be drawn when words clash or lack an answer, hence
  // the count of pairs left comes from the drawn words. One pair alone is no game and counts as
  // short.
  deal(play) {
    const { words, alike } = play.data;
    const pairKind = pairKindOf(words);
    const boardN = isWide() ? 6 : 4;
    const drawn = drawWords(words, boardN, pairKind, play.locale(), alike);
    return {
      tiles: makeTiles(drawn, hides(play)),
      left: drawn.length,
      pairKind,
      boardN,
      short: drawn.length < 2,
    };
  },

  paint,

  // Runs as the round ends, before the last draw. It clears a picked card or a wrong pair that was
  // still waiting to be turned back.
  settle(play) {
    play.hush();
    layBack(play.state.tiles, hides(play));
  },

  // Clearing the board with 12.7 seconds left counts 12 whole seconds and gives 240 points;
  // running out of time gives none.
  bonus: (reason, secondsLeft) => (reason === 'clear' ? secondsLeft * secondBonus : 0),
  endTitle: (play, reason) => (reason === 'clear' ? play.t('cleared') : undefined),
  stage: ({ t, prefs }) => t(prefs.mode === 'memory' ? 'stageMemory' : 'stagePairs'),
};
