import { clock } from './sections';
import { say, sayCommon } from './texts';

type TopProps = {
  paper: string;
  section: string;
  /** Seconds; nothing while no clock runs. */
  sectionTime?: number;
  totalTime: number;
  canSubmit: boolean;
  onBack(): void;
  onCard(): void;
  onSubmit(): void;
};

export function TopBar({
  paper,
  section,
  sectionTime,
  totalTime,
  canSubmit,
  onBack,
  onCard,
  onSubmit,
}: TopProps) {
  return (
    <>
      <button type="button" class="btn btn-icon btn-quiet" aria-label={say('backList')} onClick={onBack}>
        ←
      </button>
      <p class="exam-where">
        <strong id="hsk3SectionName">{section}</strong>
        <span id="hsk3PaperName">{paper}</span>
      </p>
      {sectionTime !== undefined && (
        <p class="exam-clock" role="timer" aria-label={say('timeLeft')}>
          <strong id="hsk3SectionTime" class={sectionTime < 300 ? 'is-short' : undefined}>
            {clock(sectionTime)}
          </strong>
          <span id="hsk3TotalTime">{say('totalLeft', { t: clock(totalTime) })}</span>
        </p>
      )}
      <button
        id="hsk3AnswerCardBtn"
        type="button"
        class="btn btn-small btn-secondary"
        aria-label={sayCommon('answerCard')}
        onClick={onCard}
      >
        <span class="exam-narrow" aria-hidden="true">
          📋
        </span>
        <span class="exam-wide">{sayCommon('answerCard')}</span>
      </button>
      <button
        id="hsk3SubmitBtn"
        type="button"
        class={canSubmit ? 'btn btn-small active' : 'btn btn-small'}
        disabled={!canSubmit}
        onClick={onSubmit}
      >
        <span class="exam-narrow">{say('submitShort')}</span>
        <span class="exam-wide">{sayCommon('submit')}</span>
      </button>
    </>
  );
}

type StepProps = {
  isFirst: boolean;
  isLast: boolean;
  marked: boolean;
  onPrevious(): void;
  onMark(): void;
  onNext(): void;
};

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
