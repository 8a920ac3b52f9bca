/** Draws all that surrounds the question, from the state of the sitting. */
import { render } from 'preact';
import { localised } from '@/i18n/t';
import { clock } from '@/lib/clock';
import { byId } from '@/lib/page/by-id';
import type { ExamSession } from '../engine/session';
import { AnswerCard } from './answer-card';
import { StepBar, TopBar } from './bars';
import { isMute } from './listening';
import { Notice } from './notice';
import { drawPlainControls } from './plain-controls';
import { ResumeBar } from './resume-bar';
import { canHandIn, type ModeKey, modes, type Plan, type Sitting, timeLeft, type Way } from './rules';
import type { SavedSittingRecord } from './saved';
import { say } from './texts';
import { Transition } from './transition';

export type Exam = {
  session: ExamSession;
  plan: Plan;
  /**
   * Its phase decides which areas are visible, its index and currentSection what the bars show.
   */
  sitting: Sitting;
  /** An earlier sitting that can go on. */
  interrupted?: SavedSittingRecord;
  /**
   * Without bars, header and footer stay hidden and the bars and the answer card are not drawn at
   * all.
   */
  hasBars: boolean;
  /** The paper's, in the top bar. */
  title: string;
  /** What another script puts into the top bar until the next drawing. */
  told?: { section?: string; sectionTime?: string; totalTime?: string };
  /**
   * Keyed by question index. An unmarked question has no entry, hence the fallback to false in the
   * step bar.
   */
  marked: Record<number, true>;
  cardIsOpen: boolean;
};

/** What a learner can do beside answering. */
export type Actions = {
  resume(saved: SavedSittingRecord): void;
  discard(): void;
  choose(mode: ModeKey): void;
  start(): void;
  /**
   * The way tells a step to a neighbour from a jump out of the answer card.
   */
  go(index: number, way: Way): void;
  mark(): void;
  openCard(): void;
  closeCard(): void;
  finishSection(): void;
  goToNextSection(): void;
  confirmSubmit(): void;
};

/**
 * Can be called after every change: each call sets all the visibility anew and lets Preact update
 * what the containers already hold. The containers must be in the page beforehand.
 */
export function drawExam(exam: Exam, act: Actions): void {
  const { session, sitting, interrupted, hasBars } = exam;
  const { phase } = sitting;
  const asks = phase === 'question';
  document.title = say('metaTitle');
  byId('bannerTitle').textContent = localised(session.paper.name);
  // Every area gets its state on every drawing, so none is left over from the phase before. The
  // footer shows only in the notice and question phases: during a transition the step bar is still
  // drawn, but hidden.
  for (const [id, isShown] of Object.entries({
    resumeBar: !!interrupted,
    examIntro: phase === 'notice',
    examArea: asks,
    sectionTransition: phase === 'transition',
    examWait: phase === 'handing in' || phase === 'done',
    hsk3Header: hasBars,
    hsk3Footer: hasBars && (asks || phase === 'notice'),
  }))
    byId(id).hidden = !isShown;
  byId('examWaitText').textContent = phase === 'done' ? say('resultWaits') : say('submitting');

  // Without an interrupted sitting this renders nothing, which also clears a bar drawn earlier.
  render(
    interrupted && (
      <ResumeBar saved={interrupted} onResume={() => act.resume(interrupted)} onDiscard={act.discard} />
    ),
    byId('resumeBar'),
  );
  // Leaving the notice phase renders false, which takes the notice out of its container instead of
  // merely hiding it.
  render(
    phase === 'notice' && (
      <Notice
        session={session}
        mode={sitting.mode}
        isMute={isMute(session.flatItems)}
        onMode={act.choose}
        onStart={act.start}
      />
    ),
    byId('candidateNotice'),
  );
  if (hasBars) drawBars(exam, act);
  if (asks) drawPlainControls(exam, act);
  if (phase === 'transition') drawTransition(exam, act);
}

/**
 * currentSection indexes the plan's sections and the remaining times alike, so the two lists must
 * keep the same order.
 */
function drawBars(exam: Exam, act: Actions): void {
  const { session, plan, sitting, title, told, marked, cardIsOpen } = exam;
  const { phase, mode, index, currentSection, sectionTimeLeft } = sitting;
  // Text from another script wins over the computed one, but an empty string doesn't, because of
  // the || operator. A section counts as short below 300: 299 does, 300 doesn't. Back goes to the
  // exam list when the history has no earlier page.
  render(
    <TopBar
      paper={title}
      section={told?.section || say('secPart', { s: plan.sections[currentSection]!.name })}
      sectionTime={told?.sectionTime || clock(sectionTimeLeft[currentSection]!)}
      totalTime={told?.totalTime || clock(timeLeft(sitting))}
      hasClock={modes[mode].independentTimer}
      isShort={sectionTimeLeft[currentSection]! < 300}
      hasCard={phase === 'question'}
      canSubmit={canHandIn(sitting, session.getUnansweredCount())}
      onBack={() => (history.length > 1 ? history.back() : location.assign('exams.html?level=1'))}
      onCard={act.openCard}
      onSubmit={act.confirmSubmit}
    />,
    byId('hsk3Header'),
  );
  // Indexes count from 0 through the whole paper, not within a section: of 40 questions, the first
  // is 0 and the last 39.
  render(
    <StepBar
      isFirst={index === 0}
      isLast={index === session.total - 1}
      marked={marked[index] ?? false}
      onPrevious={() => act.go(index - 1, 'step')}
      onMark={act.mark}
      onNext={() => act.go(index + 1, 'step')}
    />,
    byId('hsk3Footer'),
  );
  // A closed card renders as false and is removed, so opening it builds it afresh from the current
  // answers and marks.
  render(
    cardIsOpen && (
      <AnswerCard
        sections={plan.sections}
        groups={session.getNavGrid()}
        index={index}
        currentSection={currentSection}
        marked={marked}
        locks={modes[mode].lockSections}
        onChoose={(chosen) => act.go(chosen, 'card')}
        onClose={act.closeCard}
      />
    ),
    byId('answerCard'),
  );
}

/**
 * Relies on the plan, the paper and the navigation grid listing the sections in the same order.
 */
function drawTransition({ session, plan, sitting }: Exam, act: Actions): void {
  const { currentSection } = sitting;
  // After the last section both lookups at currentSection + 1 give undefined: with three sections
  // and currentSection 2, index 3 is past the end. Transition takes that as the end of the paper.
  render(
    <Transition
      finished={plan.sections[currentSection]!}
      next={plan.sections[currentSection + 1]}
      record={session.paper.sections[currentSection + 1]}
      questions={session.getNavGrid()[currentSection]!.items}
      onGo={act.goToNextSection}
    />,
    byId('sectionTransition'),
  );
}
