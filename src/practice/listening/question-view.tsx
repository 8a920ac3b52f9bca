/*
 * Shows the question on screen, takes its answer and gives the verdict. What is visible follows
 * from the run: while it has no given answer, the options or the dictation form are open; once it
 * has one, they are locked and the feedback appears with the button that leads on. Answers,
 * replays and the step to the next question go up through callbacks, and the new run comes back as
 * a prop. Just the text of a dictation lives here, in its input, until it is sent.
 */
import { useEffect, useRef } from 'preact/hooks';
import { t } from '@/i18n/t';
import { hasChinese } from '@/lib/text';
import { asTyped } from '@/ui/as-typed';
import { Figure } from '@/ui/figure';
import { Hanzi } from '@/ui/hanzi';
import { Sound } from '@/ui/sound';
import { Told } from '@/ui/told';
import type { ListeningQuestion } from './questions';
import { accuracyOf, currentOf, isOver, levelLabel, placeOf, type Run, stopAfter } from './rules';
import { modeNames } from './start-view';

/** What stands below the play button. */
export type Hint = 'hintClick' | 'playing' | 'hintReplay';

type Props = {
  hidden: boolean;
  run: Run;
  options: readonly string[];
  hint: Hint;
  playAudio(): void;
  give(answer: string): void;
  nextQuestion(): void;
};

/**
 * The text of an option is also its key, so no two may be alike; generateOptions sees to that by
 * removing repeats and adding the answer once.
 */
function Options({ run, options, answer, give }: Props & { answer: string }) {
  return (
    <>
      {options.map((option) => {
        // Nothing is marked before an answer. If A is right and B was chosen, A becomes correct, B
        // wrong and the rest stay plain. The test for the right answer comes first, because a
        // right choice equals both texts.
        const judged =
          run.given === undefined
            ? ''
            : option === answer
              ? ' correct'
              : option === run.given
                ? ' wrong'
                : '';
        // Text with Chinese in it gets its own lang, so that fonts and screen readers treat it as
        // Chinese even when the page is in another language.
        return (
          <button
            key={option}
            type="button"
            class={`option-btn option${judged}`}
            disabled={run.given !== undefined}
            onClick={() => give(option)}
          >
            {hasChinese(option) ? (
              <span class="hanzi" lang="zh-CN">
                {option}
              </span>
            ) : (
              option
            )}
          </button>
        );
      })}
    </>
  );
}

/**
 * The input is not controlled: redrawing, as when the hint changes, leaves the typed text alone. A
 * new key for each question gives a fresh, empty form.
 */
function Dictation({ isOpen, give }: { isOpen: boolean; give(answer: string): void }) {
  const input = useRef<HTMLInputElement>(null);
  // Runs once for each form, thus once for each dictation. On a new question the screen first puts
  // the focus on its heading, and the delay lets the field take it afterwards. If the form goes
  // away sooner, the timer is cleared.
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus({ preventScroll: true }), 120);
    return () => clearTimeout(timer);
  }, []);
  const submitDictation = (event: Event) => {
    // Otherwise the browser would send the form and load the page anew, and the run would be lost.
    event.preventDefault();
    // Blank input is not an answer: it costs nothing, and the focus returns to the field.
    const text = input.current!.value.trim();
    if (text) give(text);
    else input.current!.focus();
  };
  return (
    <form class="lp-dictation" onSubmit={submitDictation}>
      <label for="dictationInput">{t('learn.listeningPractice.write')}</label>
      <input
        id="dictationInput"
        ref={input}
        class="input hanzi"
        lang="zh-CN"
        {...asTyped}
        disabled={!isOpen}
      />
      <button id="dictationSubmit" type="submit" class="btn btn-wide" disabled={!isOpen}>
        {t('learn.listeningPractice.check')}
      </button>
    </form>
  );
}

/**
 * Drawn only once an answer is given. The count has risen by then, so after the last answer isOver
 * already holds and the button says finish instead of next.
 */
function Feedback({ run, question, nextQuestion }: Props & { question: ListeningQuestion }) {
  const { given, right } = run;
  // In zh2en the meaning is the answer itself, so it is not repeated below the sentence; the other
  // types show it there.
  const { type, answer, zh, pinyin, meaning } = question;
  return (
    <>
      <Told>
        <div class="lp-verdict">
          <span id="feedbackIcon" aria-hidden="true">
            {right ? '✅' : '❌'}
          </span>
          <h2 id="feedbackTitle" class={`feedback-title ${right ? 'correct' : 'wrong'}`}>
            {t(right ? 'learn.listeningPractice.fbCorrectScore' : 'learn.listeningPractice.fbWrong')}
          </h2>
        </div>
        <div id="feedbackContent">
          {right ? (
            t('learn.listeningPractice.praise')
          ) : (
            <>
              {t('learn.listeningPractice.ansPre')}
              <b>{answer}</b>
              {stopAfter(answer)}
              {t('learn.listeningPractice.ansPost')}
            </>
          )}
          {type === 'dictation' && (
            <p class="dictation-user">
              {t('learn.listeningPractice.yourAnswer')}
              <span lang="zh-CN">{given}</span>
            </p>
          )}
        </div>
        <div class="lp-sentence">
          <p id="answerZh">
            <Hanzi text={zh} />
          </p>
          <p id="answerPinyin" class="pinyin" lang="zh-Latn">
            {pinyin}
          </p>
          {type !== 'zh2en' && <p class="meaning">{meaning}</p>}
        </div>
      </Told>
      <button id="nextBtn" type="button" class="btn btn-wide" onClick={nextQuestion}>
        {t(isOver(run) ? 'learn.listeningPractice.finish' : 'learn.listeningPractice.next')}
      </button>
    </>
  );
}

/**
 * Stays in the page while hidden, also before the first run. That run has no questions, so the
 * question may be undefined and each use of it is guarded.
 */
export function PracticeScreen(props: Props) {
  const { hidden, run, hint, playAudio, give } = props;
  const question = currentOf(run);
  // Answering keeps the same question on screen: with 2 answered the place is 3, and after the
  // third answer the count is 3 and the place still 3.
  const isAnswered = run.given !== undefined;
  const isDictation = question?.type === 'dictation';
  const verdict = isAnswered ? (run.right ? 'verdict show' : 'verdict is-wrong show') : 'verdict';
  return (
    <section id="practiceScreen" class="run lp-run" hidden={hidden}>
      <div class="run-body">
        <div class="lp-place">
          <h2 id="questionType" tabIndex={-1}>
            {question && t(modeNames[question.type])}
          </h2>
          <span id="questionLevel" class="badge">
            {question && levelLabel(question.level)}
          </span>
        </div>
        <div class="lp-player">
          <Sound
            id="playerIcon"
            big
            on={hint === 'playing'}
            class={hint === 'playing' ? 'sound sound-big playing' : 'sound sound-big'}
            aria-label={t('learn.listeningPractice.play')}
            onClick={playAudio}
          />
          <p id="playerHint" class="soft small">
            {t(`learn.listeningPractice.${hint}`)}
          </p>
        </div>
        <div id="optionsGrid" class="options" hidden={isDictation}>
          {question && <Options {...props} answer={question.answer} />}
        </div>
        <div id="dictationArea" hidden={!isDictation}>
          {isDictation && <Dictation key={placeOf(run)} isOpen={!isAnswered} give={give} />}
        </div>
        <dl class="figures lp-figures">
          <Figure id="scoreValue" name={t('learn.listeningPractice.score')} value={run.score} />
          <Figure id="countValue" name={t('learn.listeningPractice.count')} value={run.count} />
          <Figure id="accuracyValue" name={t('learn.listeningPractice.accuracy')} value={accuracyOf(run)} />
        </dl>
      </div>
      <section id="feedbackArea" class={verdict} hidden={!isAnswered}>
        {isAnswered && <Feedback {...props} question={question!} />}
      </section>
    </section>
  );
}
