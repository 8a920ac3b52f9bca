/** The flash round, in which meanings are picked against the clock, and the links to the games. */
import { type ComponentChildren, render } from 'preact';
import { shuffled } from '@/lib/chance';
import type { Flash, Part } from '../contract';
import { fill } from '../host';
import { report } from '../report';
import { games, gamesOpen, points, timeOf } from './rules';
import { End, GameLinks, GamesToCome, Intro, type Round, Word } from './view';

const longestRound = 15;

/**
 * All state lives in this closure. A round runs from startFlash to nextFlash, then back and forth
 * between flashAnswer and nextFlash until the words run out and endFlash shows the score. An
 * undefined `round` means that none is running.
 */
export const flash: Part<Flash> = (player) => {
  let round: Round | undefined;
  let bar = 0;
  // Holds either the deadline of a word or the pause after its answer. One variable is enough,
  // since flashAnswer clears the deadline before it sets the pause.
  let waiting = 0;

  const host = () => document.getElementById('lmFlash');
  const draw = (content: ComponentChildren) => {
    const element = host();
    if (element) render(content, element);
  };
  const drawWord = () => draw(round && <Word round={round} meaning={player.mapTr} />);

  function stopTimers(): void {
    clearInterval(bar);
    clearTimeout(waiting);
  }
  /** Whoever comes back finds the start, not half a round. */
  function stopFlash(): void {
    stopTimers();
    // Only a running round is replaced by the start. After endFlash there is none, so the final
    // score stays on screen.
    if (round) renderFlashIntro();
    round = undefined;
  }
  function renderFlashIntro(): void {
    if (player.session) draw(<Intro best={player.sp(player.session.id).flash} />);
  }

  function startFlash(time: number): void {
    const { session } = player;
    if (!session) return;
    stopFlash();
    // Words without a French meaning can't be asked here. Shuffling before the cut lets a session
    // of 40 words give a different 15 each time.
    const words = shuffled(session.words.filter(({ fr }) => fr)).slice(0, longestRound);
    // `i` starts at -1 because nextFlash moves on before it reads, and `answered` is true so that
    // no answer counts before the first word is up. With no words at all, nextFlash goes straight
    // to the end.
    round = { words, i: -1, ok: 0, time, streak: 0, score: 0, opts: [], answered: true, since: 0 };
    nextFlash();
    host()?.scrollIntoView({ block: 'start', behavior: 'instant' });
  }

  function nextFlash(): void {
    if (!round) return;
    const word = round.words[++round.i];
    if (!word) {
      endFlash();
      return;
    }
    const { time } = round;
    const since = Date.now();
    round.opts = shuffled([word, ...player.distract(word, 'fr', 2)]);
    // The last choice must go before the redraw, and `answered` must be false, or the new options
    // would come up disabled.
    Object.assign(round, { answered: false, chosen: undefined, since });
    drawWord();
    host()?.querySelector<HTMLElement>('[data-fopt]')?.focus({ preventScroll: true });
    // The bar is set directly on its element, without a redraw: after 1000 of 2500 ms it is 60%
    // wide.
    bar = window.setInterval(() => {
      const left = document.getElementById('lmFTime');
      if (left) left.style.width = `${Math.max(0, 100 - (100 * (Date.now() - since)) / time)}%`;
    }, 60);
    // No option has the place -1, so running out of time counts as a wrong answer.
    waiting = window.setTimeout(() => flashAnswer(-1), time);
  }

  function flashAnswer(option: number): void {
    if (!round || round.answered) return;
    stopTimers();
    const { time, since, words, i, opts } = round;
    const word = words[i]!;
    const ms = Date.now() - since;
    const correct = opts[option] === word;
    Object.assign(round, { answered: true, chosen: option });
    // The streak is updated before the points are counted, because `points` expects it to include
    // the present answer: the third in a row already earns the extra.
    round.streak = correct ? round.streak + 1 : 0;
    if (correct) {
      round.ok++;
      round.score += points(ms, time, round.streak);
    }
    player.srsReview(word, correct);
    report(player, word, correct);
    drawWord();
    waiting = window.setTimeout(nextFlash, correct ? 700 : 1500);
  }

  function endFlash(): void {
    if (!round || !player.session) return;
    const kept = player.sp(player.session.id);
    // Equalling the best score is no record, and neither is a first round that ends with 0.
    const record = round.score > (kept.flash ?? 0);
    if (record) {
      kept.flash = round.score;
      player.saveProg();
    }
    fill('lmFlash', <End round={round} record={record} />);
    round = undefined;
  }

  const open = () =>
    gamesOpen(
      document.querySelector<HTMLMetaElement>('meta[name="korva-games-levels"]')?.content,
      player.lesson.level,
    );

  const gameLinks: Flash['gameLinks'] = (words) =>
    open() ? <GameLinks games={games(player.lesson, words)} /> : <GamesToCome level={player.lesson.level} />;

  return {
    renderFlashIntro,
    stopFlash,
    gameLinks,
    renderGames() {
      const element = document.getElementById('lmGames');
      const words = player.session?.words.map(({ hanzi }) => hanzi);
      if (!element || !words) return;
      render(
        <>
          {open() && (
            <p>
              Les jeux s’ouvrent avec les {words.length} mots de cette séance (paramètre <code>words</code>).
              Touche l’image n’est pas proposé pour cette leçon.
            </p>
          )}
          {gameLinks(words)}
        </>,
        element,
      );
    },
    actions: {
      clicks: {
        fopt: (option) => flashAnswer(Number(option)),
        flash: (time) => startFlash(timeOf(time)),
      },
    },
  };
};
