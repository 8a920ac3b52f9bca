/*
 * Draws the two button bars around a question: the upper one with place, clock, answer card and
 * submission, the lower one with the steps between questions. Both only show what their props say
 * and report clicks through callbacks, so the caller must pass new props for a change to appear.
 * Their ids are fixed, so each bar can stand on a page only once.
 */
import { say, sayCommon } from './texts';

/**
 * The times arrive as finished text; nothing is counted or formatted here.
 */
type TopProps = {
  section: string;
  sectionTime: string;
  totalTime: string;
  paper: string;
  hasClock: boolean;
  /** Little time is left for the section. */
  isShort: boolean;
  hasCard: boolean;
  canSubmit: boolean;
  onBack(): void;
  onCard(): void;
  onSubmit(): void;
};

/**
 * The card and submit buttons stay in place and are only disabled when they can't be used, while
 * the clock is left out altogether without hasClock. isShort changes just the class of the
 * section's time.
 */
export function TopBar(props: TopProps) {
  const { section, sectionTime, totalTime, paper, hasClock, isShort, canSubmit } = props;
  // Buttons with a short and a long label hold both, and the phone-only and wide-only classes
  // leave the choice to the stylesheet. The clipboard sign is hidden from screen readers, so the
  // card button has a label of its own.
  return (
    <>
      <button
        type="button"
        class="btn btn-icon btn-quiet"
        aria-label={say('backList')}
        onClick={props.onBack}
      >
        ←
      </button>
      <p class="exam-where">
        <strong id="hsk3SectionName">{section}</strong>
        <span id="hsk3PaperName">{paper}</span>
      </p>
      {hasClock && (
        <p class="exam-clock" role="timer" aria-label={say('timeLeft')}>
          <strong id="hsk3SectionTime" class={isShort ? 'is-short' : undefined}>
            {sectionTime}
          </strong>
          <span id="hsk3TotalTime">{say('totalLeft', { t: totalTime })}</span>
        </p>
      )}
      <button
        id="hsk3AnswerCardBtn"
        type="button"
        class="btn btn-small btn-secondary"
        aria-label={sayCommon('answerCard')}
        disabled={!props.hasCard}
        onClick={props.onCard}
      >
        <span class="phone-only" aria-hidden="true">
          📋
        </span>
        <span class="wide-only">{sayCommon('answerCard')}</span>
      </button>
      <button
        id="hsk3SubmitBtn"
        type="button"
        class={canSubmit ? 'btn btn-small active' : 'btn btn-small'}
        disabled={!canSubmit}
        onClick={props.onSubmit}
      >
        <span class="phone-only">{say('submitShort')}</span>
        <span class="wide-only">{sayCommon('submit')}</span>
      </button>
    </>
  );
}

/**
 * marked is the state to show, not a wish to change it: onMark reports the click and the caller
 * has to pass the new value.
 */
type StepProps = {
  isFirst: boolean;
  isLast: boolean;
  marked: boolean;
  onPrevious(): void;
  onMark(): void;
  onNext(): void;
};

/**
 * A paper with a single question sets both isFirst and isLast, which disables both steps. On the
 * last question Next does nothing; handing in belongs to the upper bar. The mark button tells its
 * state by wording, class and aria-pressed together.
 */
export function StepBar({ isFirst, isLast, marked, onPrevious, onMark, onNext }: StepProps) {
  return (
    <>
      <button
        id="hsk3PrevBtn"
        type="button"
        class="btn btn-secondary"
        disabled={isFirst}
        onClick={onPrevious}
      >
        {say('btnPrev')}
      </button>
      <button
        id="hsk3MarkBtn"
        type="button"
        class={marked ? 'btn btn-quiet marked' : 'btn btn-quiet'}
        aria-pressed={marked}
        onClick={onMark}
      >
        {marked ? say('markedQ') : say('markQ')}
      </button>
      <button id="hsk3NextBtn" type="button" class="btn" disabled={isLast} onClick={onNext}>
        {say('btnNext')}
      </button>
    </>
  );
}
