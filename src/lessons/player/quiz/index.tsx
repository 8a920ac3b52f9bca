/** Runs questions in one place at a time, and the exercises step. */
import { render } from 'preact';
import type {} from '@/learner/follow';
import type { LessonWord } from '../../lesson';
import type { Part, Quiz, QuizQuestion, QuizRun } from '../contract';
import { fill, Host } from '../host';
import { report } from '../report';
import { Question } from './question';
import { count, digitOf, inOrder, pool, score } from './rules';
import { ExercisesEnd, ExercisesIntro, NoExercises, TrainEnd, TrainIntro, WrongChips } from './screens';

/**
 * All handlers share player.quiz, the one run in progress. An answer marks the run as answered, is
 * recorded and redraws the question with its feedback; next then moves on, and going past the last
 * question ends the run.
 */
export const quiz: Part<Quiz> = (player) => {
  // Undefined without a run, and also once the index has passed the last question.
  const current = (): QuizQuestion | undefined => player.quiz?.items[player.quiz.i];

  // Redraws the same question in place after a change of state, whereas renderQ sets up a new one.
  function draw(run: QuizRun): void {
    const host = document.getElementById(run.host);
    const question = run.items[run.i];
    if (host && question) render(<Question player={player} run={run} question={question} />, host);
    // Some browsers swallow the keys of a button that has been switched off.
    const focused = document.activeElement;
    // When Vérifier has just been switched off, losing the focus lets key() take the next Enter,
    // since it ignores Enter on a button.
    if (focused instanceof HTMLElement && focused.matches(':disabled')) focused.blur();
  }

  // Having no question at the index means the run is over, or that it never had any. In the second
  // case only a hint is shown and onEnd isn't called, so nothing is added to the progress.
  function renderQ(run: QuizRun): void {
    const question = run.items[run.i];
    if (!question) {
      if (run.items.length) finishQuiz();
      else fill(run.host, <p class="lm-hint">Pas assez de données pour créer des exercices.</p>);
      return;
    }
    // Cleared before drawing, or the new question would appear with the feedback and the marks of
    // the last one.
    Object.assign(run, { answered: false, chosen: undefined });
    fill(run.host, <Question player={player} run={run} question={question} />);
    if (question.say)
      setTimeout(() => {
        // Within the 150 ms the learner may have moved on or started another run. Comparing both
        // objects keeps an old sentence from being spoken over a new question.
        if (player.quiz === run && current() === question)
          player.speak(question.say!, question.extra.audio, true);
      }, 150);
  }

  // Replaces a run in progress without calling its onEnd. The counters come after the options, so
  // they start from zero whatever the options contain.
  const runQuiz: Quiz['runQuiz'] = (host, items, options) => {
    player.quiz = {
      host,
      items,
      ...options,
      i: 0,
      ok: 0,
      wrong: [],
      results: [],
      answered: false,
    };
    renderQ(player.quiz);
  };

  /** Points of grammar are also about words of later lessons, and about forms that are no words: nobody reviews those. */
  const isLearned = (word: LessonWord) => !!player.wordByHz(word.hanzi) || player.srsStatus(word) !== 'new';

  // Each answer counts for the score, but only a learned word is sent for review. A word missed in
  // question 2 and right in question 6 is reviewed once, as missed; missing it again is reviewed
  // again.
  function record(run: QuizRun, question: QuizQuestion, right: boolean): void {
    const word = question.w && isLearned(question.w) ? question.w : undefined;
    const missedBefore = word && run.wrong.some(({ w }) => w?.hanzi === word.hanzi);
    count(run, question, right);
    // What was missed comes back today, even if it was right a few questions later.
    if (word && !(right && missedBefore)) player.srsReview(word, right);
    report(player, word, right);
  }

  function answer(option: number): void {
    const run = player.quiz;
    const question = current();
    // Checking answered here makes a second click or key press harmless, so a question is counted
    // once.
    if (!run || !question || question.type === 'order' || run.answered) return;
    Object.assign(run, { answered: true, chosen: option });
    record(run, question, !!question.opts[option]?.ok);
    draw(run);
    // The button exists only after draw. With the focus on it, Enter goes on to the next question
    // through the button itself.
    document.querySelector<HTMLElement>('#lmFb [data-act]')?.focus({ preventScroll: true });
  }

  /** Changes what was picked of an order question, as long as it isn't answered. */
  function pick(change: (picked: number[]) => number[]): void {
    const run = player.quiz;
    const question = current();
    // Questions of other kinds have no picked list, so nothing happens for them.
    if (!run || run.answered || !question?.picked) return;
    question.picked = change(question.picked);
    draw(run);
  }
  const ordPick = (turn: number) => pick((picked) => (picked.includes(turn) ? picked : [...picked, turn]));

  function ordCheck(): void {
    const run = player.quiz;
    const question = current();
    // Turns that are still unplaced block the check, so that an unfinished order isn't counted as
    // wrong.
    if (!run || run.answered || question?.type !== 'order' || pool(question).length) return;
    run.answered = true;
    record(run, question, inOrder(question));
    draw(run);
  }

  // Doesn't check that there was an answer: its button is drawn only with the feedback, and key()
  // checks before it calls.
  function next(): void {
    const run = player.quiz;
    if (!run) return;
    player.stopAudio();
    run.i++;
    renderQ(run);
  }

  function finishQuiz(timedOut = false): void {
    const run = player.quiz;
    if (!run) return;
    // What is left counts as wrong when time runs out. With ten questions and index 3, that is six
    // if the current one was answered and seven if not, so each question ends up with one result.
    if (timedOut)
      for (const question of run.items.slice(run.i + Number(run.answered))) record(run, question, false);
    // Cleared before onEnd, which may therefore start another run without losing it.
    player.quiz = undefined;
    run.onEnd(score(run), run, timedOut);
    void window.KorvaProgressService?.follow();
  }

  function renderTrainIntro(): void {
    const { session } = player;
    const host = document.getElementById('lmTrain');
    if (!session || !host) return;
    const { best, runs } = player.sp(session.id);
    const points = player.sessionGrammar(session).length;
    render(<TrainIntro session={session} points={points} best={best} runs={runs} />, host);
  }

  function startQuiz(): void {
    // Kept for onEnd, so the result goes to the session that was started even if another is open
    // by then.
    const { session } = player;
    if (!session) return;
    runQuiz('lmTrain', player.buildQuiz(), {
      onEnd(result, run) {
        const kept = player.sp(session.id);
        kept.runs = (kept.runs ?? 0) + 1;
        kept.best = Math.max(kept.best ?? 0, result);
        kept.last = Date.now();
        player.saveProg();
        fill(run.host, <TrainEnd run={run} />);
        player.renderWords();
      },
    });
  }

  function startCtx(): void {
    runQuiz('lmCtx', player.buildCtxItems().items, {
      onEnd(result, run) {
        // The record is created when a first run ends. Until then viewExos spreads undefined,
        // which adds no props.
        const kept = (player.lp()._ctx ??= { best: 0, runs: 0 });
        kept.runs++;
        kept.best = Math.max(kept.best, result);
        player.saveProg();
        player.refreshStep();
        fill(run.host, <ExercisesEnd run={run} />);
      },
    });
  }

  function viewExos() {
    const sources = player.ctxSources();
    // One kind of source is enough for exercises. Without any, the games fall back on all words of
    // the lesson.
    const some = [sources.sents, sources.turns, sources.lyrics].some(({ length }) => length);
    const words = some ? player.textWords() : player.lesson.words.map(({ hanzi }) => hanzi);
    return (
      <>
        {player.contextStripHtml()}
        {some && sources.demo && player.demoBanner()}
        {some ? (
          <Host id="lmCtx">
            <ExercisesIntro sources={sources} canListen={player.canListen()} {...player.lp()._ctx} />
          </Host>
        ) : (
          <NoExercises />
        )}
        <h2>{some ? 'Jeux sur les mots du texte' : 'Jeux sur les mots de la leçon'}</h2>
        {player.gameLinks(words)}
      </>
    );
  }

  // Returns true only for a key that was used, and false for one that has no meaning at this
  // point.
  function key(event: KeyboardEvent): boolean {
    const run = player.quiz;
    const question = current();
    // Another tab of the session may hide the run.
    if (!run || !question || !document.getElementById(run.host)?.offsetParent) return false;
    const digit = digitOf(event);
    if (digit && !run.answered) {
      // For an order question the digit counts what is left, as shown on the buttons: with 2, 0, 1
      // shuffled and 2 picked, key 1 picks turn 0. That turn is why the test is against undefined
      // and not for truth.
      const turn = pool(question)[digit - 1];
      if (question.type === 'order' && turn !== undefined) ordPick(turn);
      else if (question.opts[digit - 1]) answer(digit - 1);
      else return false;
      return true;
    }
    // A focused button or link handles Enter itself; acting here too would do two things at once.
    if (event.key === 'Enter' && !document.activeElement?.closest('button, a')) {
      if (run.answered) next();
      else if (question.picked && !pool(question).length) ordCheck();
      else return false;
      return true;
    }
    if (event.key === 'Backspace' && question.picked?.length && !run.answered) {
      pick((picked) => picked.slice(0, -1));
      return true;
    }
    return false;
  }

  return {
    runQuiz,
    finishQuiz,
    wrongChips: (wrong) => <WrongChips of={wrong} />,
    renderTrainIntro,
    viewExos,
    actions: {
      clicks: {
        opt: (option) => answer(Number(option)),
        ord: (turn) => ordPick(Number(turn)),
      },
      acts: {
        'quiz-start': startQuiz,
        'quiz-next': next,
        'ord-reset'(button) {
          pick(() => []);
          // Enter is for checking from here on.
          button.blur();
        },
        'ord-check': ordCheck,
        'ctx-start': startCtx,
      },
      key,
    },
  };
};
