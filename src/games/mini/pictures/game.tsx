/*
 * Runs a game in which the learner finds the picture for a Chinese word. `material` joins the
 * level's words with the lines of `pictures.txt`, `deal` draws one word and its choices from them,
 * and `paint` shows these as buttons. A tap is scored through `play`, then a new deal is laid over
 * the same state. The code compares words by identity, so answer, choices and tapped word must be
 * the same objects.
 */
import texts from 'texts:games.pictures';
import { pick, shuffled } from '@/lib/chance';
import { plain } from '@/lib/text';
import { Sound } from '@/ui/sound';
import type { MiniGame, Play } from '../game';
import { type GameWord, translationView, wordsOf } from '../words';
import lines from './pictures.txt' with { type: 'text' };
import { settings } from './settings';
import { type Picture, picturesIn } from './table';

type PicturedWord = GameWord & { picture: Picture };
type Board = {
  /** The word on screen with up to four pictures, or none where a level has too few. */
  round: { answer: PicturedWord; choices: PicturedWord[] } | null;
  /** The picture that was tapped, until the next word comes. */
  tapped: PicturedWord | null;
};
type Pictures = Play<Board, PicturedWord, 'pictures'>;

const choices = 4;
const addressOf = ({ picture }: PicturedWord) => `../images/games/${picture.symbol}.svg`;

function deal({ data }: Pictures): Board {
  const answer = pick(data.words);
  // One word alone would leave a single picture and nothing to choose. With two or three words
  // there are just as many choices.
  if (!answer || data.words.length < 2) return { round: null, tapped: null };
  const others = shuffled(data.words.filter((word) => word !== answer)).slice(0, choices - 1);
  return { round: { answer, choices: shuffled([answer, ...others]) }, tapped: null };
}

/**
 * `answer` is read before the next deal replaces `state.round`. That deal overwrites only `round`
 * and `tapped`, so score and clock stay in the state.
 */
function tap(play: Pictures, word: PicturedWord): void {
  const { state } = play;
  // Buttons stay enabled during the pause, so a second tap is dropped here and can't score the
  // same word twice.
  if (state.over || state.lock || !state.round) return;
  play.arm();
  state.tapped = word;
  const { answer } = state.round;
  if (word === answer) play.hit(answer, 'hit');
  else play.miss(answer, 'miss');
  play.pause(play.isCalm() ? 0 : 180, () => Object.assign(state, deal(play)));
  play.draw();
}

function paint(play: Pictures) {
  const { t, state, locale } = play;
  if (!state.round) return <p class="game-note ti-empty">{t('few')}</p>;
  const { answer } = state.round;
  const meaning = translationView(answer, locale());
  return (
    <>
      <p class="game-hint ti-hint">{t('hint')}</p>
      <div class="ti-prompt">
        <p id="promptHz" class="hanzi hanzi-big" lang="zh-CN">
          {answer.hanzi}
        </p>
        <p class="pinyin">{answer.pinyin}</p>
        {meaning && (
          <p class="meaning" lang={meaning.lang}>
            {meaning.text}
          </p>
        )}
        <Sound
          class="sound ti-audio"
          aria-label={t('listen')}
          on={play.speaking === answer.key}
          onClick={() => play.speak(answer)}
        />
      </div>
      <div id="grid">
        {state.round.choices.map((word, place) => {
          const label = t('choice', { i: place + 1, desc: word.picture.seen[locale()] });
          // Only the tapped tile is marked. After a wrong tap the right picture stays unmarked.
          const mark = word === state.tapped && (word === answer ? 'ok' : 'bad');
          return (
            // By its place, so that whoever plays by keyboard stays there.
            <button
              key={place}
              type="button"
              class={mark ? `tile ti-pic ${mark}` : 'tile ti-pic'}
              data-hanzi={word.hanzi}
              disabled={state.over}
              aria-label={label}
              onClick={() => tap(play, word)}
            >
              <img src={addressOf(word)} alt={label} width="96" height="96" draggable={false} />
            </button>
          );
        })}
      </div>
    </>
  );
}

/** A word, and the picture that goes with it among three others. */
export function pictures(): MiniGame<Board, PicturedWord, 'pictures'> {
  // A word listed twice in the file keeps its later line.
  const pictureOf = new Map(picturesIn(lines).map((picture) => [picture.hanzi, picture]));
  /** The next word comes fast, so its pictures must be there. */
  const fetched = new Map<string, HTMLImageElement>();

  return {
    settings,
    texts,

    material(library, level) {
      const all = wordsOf(library, level, (pinyin) => plain(pinyin).replace(/[^a-z]/g, ''));
      const words = all.flatMap((word) => {
        // The exact spelling goes first, then the one without brackets, whose content stays:
        // `（一）点儿` also finds the picture of `一点儿`. A word with neither drops out.
        const picture = pictureOf.get(word.hanzi) ?? pictureOf.get(word.hanzi.replace(/[（）()]/g, ''));
        return picture ? [{ ...word, audioUrl: null, picture }] : [];
      });
      // The map outlives a change of level, so an address is requested once for each call of
      // `pictures`.
      for (const address of words.map(addressOf))
        if (!fetched.has(address)) fetched.set(address, Object.assign(new Image(), { src: address }));
      // `w` and `tr` count the whole level, `p` only the words that can be dealt. The names are
      // those that `figures` refers to in the settings.
      return {
        words,
        counts: { w: all.length, p: words.length, tr: all.filter(({ trans }) => trans).length },
      };
    },

    deal,
    paint,
    isPlayable: ({ state }) => !!state.round,
  };
}
