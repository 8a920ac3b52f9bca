/*
 * Draws what surrounds a question: the top bar, the step bar and the answer card, each rendered by
 * Preact into its own element. They share the marks and the mode in hsk3, the last header texts
 * and whether the card is open. Nothing here follows changes by itself: the place in the paper is
 * read through sitting() at each draw, so the functions have to be called again after a change.
 * Moves and handing in are passed on to goToQuestion and confirmSubmit.
 */
import { render } from 'preact';
import { byId } from '@/lib/by-id';
import { AnswerCard } from './answer-card';
import { StepBar, TopBar } from './bars';
import type { Exam } from './exam';
import { MODE_CONFIG, type ModeKey } from './sitting';
import { say } from './texts';

type ExamShell = ReturnType<typeof examShell>;

declare global {
  /** Other scripts of the page know the shell of the exam by these names. */
  interface Window extends Partial<ExamShell> {}
}

/** What surrounds a question in a computer exam: a bar above, a bar below, and the card of all answers. */
export function examShell({ session, sections, sitting, asks, goToQuestion, confirmSubmit }: Exam) {
  // This very object is returned, so a mode or mark that a caller sets on it counts from the next
  // draw.
  const hsk3 = {
    markedQuestions: {} as Record<number, true>,
    isExamStarted: false,
    currentMode: 'exam' as ModeKey,
  };
  const header = { section: '', sectionTime: '', totalTime: '', paper: '' };
  let cardIsOpen = false;

  // A function rather than a value, because currentMode can change after the shell is made.
  const rules = () => MODE_CONFIG[hsk3.currentMode];

  function hsk3ShowUI(): void {
    hsk3.isExamStarted = true;
    byId('hsk3Header').hidden = byId('hsk3Footer').hidden = false;
    document.body.classList.toggle('exam-focus', rules().hideBottomNav);
  }

  /** An empty text leaves what stands in its place. */
  function hsk3UpdateHeader(
    section?: string,
    sectionTime?: string,
    totalTime?: string,
    paper?: string,
  ): void {
    // A call without arguments therefore just redraws the bar with the texts it had, for instance
    // when the count of unanswered questions has changed.
    for (const [name, text] of Object.entries({ section, sectionTime, totalTime, paper }))
      if (text) header[name as keyof typeof header] = text;
    // Time counts as short below 300 seconds: 300 is not yet short, 299 is.
    const { currentSection, sectionTimeLeft } = sitting();
    render(
      <TopBar
        {...header}
        hasClock={rules().independentTimer}
        isShort={sectionTimeLeft[currentSection]! < 300}
        hasCard={asks()}
        canSubmit={asks() && (!rules().submitNeedAllDone || !session.getUnansweredCount())}
        onBack={() => (history.length > 1 ? history.back() : location.assign('exams.html?level=1'))}
        onCard={hsk3OpenAnswerCard}
        onSubmit={confirmSubmit}
      />,
      byId('hsk3Header'),
    );
  }

  function drawSteps(): void {
    const { index } = sitting();
    render(
      <StepBar
        isFirst={index === 0}
        isLast={index === session.total - 1}
        marked={hsk3.markedQuestions[index] ?? false}
        onPrevious={() => goToQuestion(index - 1)}
        onMark={hsk3ToggleMark}
        onNext={() => goToQuestion(index + 1)}
      />,
      byId('hsk3Footer'),
    );
  }

  function hsk3ToggleMark(): void {
    const { index } = sitting();
    if (hsk3.markedQuestions[index]) delete hsk3.markedQuestions[index];
    else hsk3.markedQuestions[index] = true;
    drawSteps();
  }

  function hsk3RenderAnswerCard(): void {
    const { index, currentSection } = sitting();
    // While the card is closed this renders false, which empties the element.
    render(
      cardIsOpen && (
        <AnswerCard
          sections={sections}
          groups={session.getNavGrid()}
          index={index}
          currentSection={currentSection}
          marked={hsk3.markedQuestions}
          locks={rules().lockSections}
          onChoose={(chosen, isLater) => {
            if (isLater && rules().lockSections) return window.showToast?.(say('finishEarlier'));
            // The card closes first, so that the focus returns to its button before goToQuestion
            // runs and not after it.
            hsk3CloseAnswerCard();
            goToQuestion(chosen);
          }}
          onClose={hsk3CloseAnswerCard}
        />
      ),
      byId('answerCard'),
    );
  }

  function hsk3OpenAnswerCard(): void {
    cardIsOpen = true;
    hsk3RenderAnswerCard();
  }

  function hsk3CloseAnswerCard(): void {
    if (!cardIsOpen) return;
    cardIsOpen = false;
    hsk3RenderAnswerCard();
    byId('hsk3AnswerCardBtn').focus();
  }

  return {
    hsk3,
    hsk3ShowUI,
    hsk3UpdateHeader,
    hsk3OpenAnswerCard,
    hsk3CloseAnswerCard,
    hsk3RenderAnswerCard,
    hsk3ToggleMark,
    hsk3UpdateMarkButton: drawSteps,
    hsk3UpdateNavButtons: drawSteps,
  };
}
