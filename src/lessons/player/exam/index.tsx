/** The exam that ends a lesson and opens the next one. */
import { shuffled } from '@/lib/chance';
import type { Exam, Part, QuizQuestion, QuizRun } from '../contract';
import { fill, Host } from '../host';
import { clock, opened, sections, starsFor } from './rules';
import { Card, Result } from './view';

/**
 * Runs the exam of a lesson from its start card to its result. `startExam` gathers the questions
 * section by section, hands them to the player's quiz and, if asked to, starts a countdown. Either
 * the last answer or the clock ends the quiz, which then calls `examEnd` to keep the score and
 * draw the result.
 */
const asksWords = 8;
const usualMinutes = 15;

export const exam: Part<Exam> = (player) => {
  // The id of the running countdown; clearing 0 or a finished one does nothing, so `stopExamTimer`
  // may be called at any moment.
  let ticker = 0;

  const plan = (): string[] => player.lesson.exam.sections ?? Object.keys(sections);
  // A missing, zero or non-numeric setting falls back to 15 minutes.
  const minutes = () => Number(player.lesson.exam.timer_min) || usualMinutes;
  const nextLessonInfo = () => opened(player.index, player.lesson.id);
  const stopExamTimer = () => clearInterval(ticker);

  /** What each section asks. */
  const makers: Record<string, () => QuizQuestion[]> = {
    // The three kinds take turns, so eight words give three `sens`, three `char` and two `pinyin`.
    // A word for which no question can be made is skipped, not replaced.
    vocab: () =>
      shuffled(player.lesson.words)
        .slice(0, asksWords)
        .flatMap(
          (word, i) =>
            player.wordQ(word, (['sens', 'char', 'pinyin'] as const)[i % 3]!, player.lesson.words) ?? [],
        ),
    grammar: () => player.lesson.grammar.flatMap((point) => player.grammarQ(point) ?? []),
    text: () => player.buildCtxItems({ comp: 5, tcloze: 2, order: 0, lyric: 0, listen: 0 }).items,
    listening: () => player.buildCtxItems({ comp: 0, tcloze: 0, order: 0, lyric: 0, listen: 3 }).items,
  };
  // The section is put on a copy of each question, for `sectionOf` and the tally. A section name
  // without a maker adds nothing.
  const examItems = () =>
    plan().flatMap((section) => (makers[section]?.() ?? []).map((question) => ({ ...question, section })));

  function viewExam() {
    const { sents, questions, demo } = player.ctxSources();
    const canListen = player.canListen();
    const there: Record<string, boolean> = {
      listening: canListen,
      text: sents.length + questions.length > 0,
    };
    return (
      <>
        {player.contextStripHtml()}
        {demo && player.demoBanner()}
        <Host id="lmExam">
          <Card
            number={player.lesson.lesson}
            asked={plan().filter((name) => there[name] ?? true)}
            canListen={canListen}
            pass={player.examPass()}
            minutes={minutes()}
            kept={player.lp()._exam}
          />
        </Host>
      </>
    );
  }

  function startExam(): void {
    const timer = (document.getElementById('lmTimerOn') as HTMLInputElement | null)?.checked;
    stopExamTimer();
    const items = examItems();
    player.runQuiz('lmExam', items, {
      timer,
      sectionOf: ({ section = '' }) => sections[section]?.title ?? '',
      onEnd: examEnd,
    });
    if (!timer || !items.length) return;
    // Time is measured against a fixed end, so late ticks don't lengthen the exam.
    const end = Date.now() + minutes() * 60_000;
    const tick = () => {
      const { seconds, text } = clock(end - Date.now());
      const slot = document.getElementById('lmTimer');
      if (slot) {
        slot.textContent = `⏱ ${text}`;
        slot.classList.toggle('low', seconds <= 60);
      }
      // Seconds are rounded, so 499 ms left already counts as 0. The countdown stops before the
      // quiz is finished, so that no later tick finishes it again.
      if (seconds) return;
      stopExamTimer();
      player.finishQuiz(true);
    };
    ticker = window.setInterval(tick, 500);
    // Shows the time at once instead of after half a second.
    tick();
  }

  function examEnd(score: number, run: QuizRun, timedOut: boolean): void {
    stopExamTimer();
    const pass = player.examPass();
    const stars = starsFor(score, pass);
    const next = nextLessonInfo();
    const kept = (player.lp()._exam ??= { best: 0, runs: 0 });
    kept.runs++;
    kept.last = score;
    kept.at = Date.now();
    kept.best = Math.max(kept.best, score);
    // A later failure takes nothing back: with a pass mark of 0.8, scores of 0.9 and then 0.5
    // leave `best` at 0.9, `last` at 0.5, two stars and `passed` set.
    if (score >= pass) {
      kept.passed = true;
      kept.stars = Math.max(kept.stars ?? 0, stars);
    }
    player.saveProg();
    player.refreshStep();
    fill(
      run.host,
      <Result
        run={run}
        score={score}
        stars={stars}
        pass={pass}
        timedOut={timedOut}
        next={next}
        isLast={!!player.index && !next}
      >
        {player.wrongChips(run.wrong)}
      </Result>,
    );
  }

  return {
    viewExam,
    stopExamTimer,
    nextLessonInfo,
    actions: { acts: { 'exam-start': startExam, 'exam-again': () => player.openStep('exam') } },
  };
};
