/*
 * Puts the state and the actions of the running exam on `window`. Reads go to the exam at the
 * moment of access, because its sitting is replaced by a new object when it changes. Moves, marks
 * and submission go through the actions handed in, while `draw` and `render` only bring the screen
 * up to date.
 */
import type { ExamSession } from '../engine/session';
import { type ModeKey, modes, type Sitting } from './rules';
import { sayNotice } from './texts';
import { type Actions, drawExam, type Exam } from './view';

declare global {
  /** Other scripts of the page follow and steer the exam by these names. */
  interface Window extends Partial<ReturnType<typeof shellOf>> {
    examSession?: ExamSession;
  }
}

/** The bars of the computer exam and its answer card. */
function shellOf(exam: Exam, act: Actions, draw: () => void) {
  return {
    hsk3: {
      markedQuestions: exam.marked,
      get isExamStarted() {
        return exam.hasBars;
      },
      get currentMode() {
        return exam.sitting.mode;
      },
      // Assigning a mode runs the action for choosing it rather than writing to the sitting.
      set currentMode(mode: ModeKey) {
        act.choose(mode);
      },
    },
    MODE_CONFIG: {
      exam: {
        ...modes.exam,
        get name() {
          return sayNotice('m1');
        },
      },
      practice: {
        ...modes.practice,
        get name() {
          return sayNotice('m2');
        },
      },
    },
    hsk3ShowUI() {
      exam.hasBars = true;
      draw();
    },
    /** An empty text leaves what stands in its place. */
    hsk3UpdateHeader(section?: string, sectionTime?: string, totalTime?: string, title?: string) {
      // A title stays on the exam for later drawings, while the told texts go into a copy made for
      // this one drawing.
      if (title) exam.title = title;
      drawExam({ ...exam, told: { section, sectionTime, totalTime } }, act);
    },
    hsk3OpenAnswerCard: act.openCard,
    hsk3CloseAnswerCard: act.closeCard,
    hsk3RenderAnswerCard: draw,
    hsk3ToggleMark: act.mark,
    hsk3UpdateMarkButton: draw,
    hsk3UpdateNavButtons: draw,
  };
}

export function publish(exam: Exam, act: Actions, draw: () => void, render: () => void): void {
  const place = (name: 'index' | 'currentSection' | 'sectionLocked') => ({
    get: () => exam.sitting[name],
    // Replaces the sitting by a copy with one field changed and draws nothing; that takes a
    // separate call.
    set(value: Sitting[typeof name]) {
      exam.sitting = { ...exam.sitting, [name]: value };
    },
  });
  // `Object.assign` reads a getter once and copies its value, so these three need real accessors
  // to stay live. The getters inside `hsk3` and `MODE_CONFIG` survive the assign below, being one
  // level deeper. The accessors can't be redefined, so publishing twice on a page would throw.
  Object.defineProperties(window, {
    index: place('index'),
    currentSection: place('currentSection'),
    sectionLocked: place('sectionLocked'),
  });
  Object.assign(window, shellOf(exam, act, draw), {
    examSession: exam.session,
    render,
    goToQuestion: (index: number) => act.go(index, 'step'),
    nextQuestion: () => act.go(exam.sitting.index + 1, 'step'),
    prevQuestion: () => act.go(exam.sitting.index - 1, 'step'),
    confirmSubmitExam: act.confirmSubmit,
  });
}
