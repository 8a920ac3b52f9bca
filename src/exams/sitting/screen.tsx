/*
 * Runs one sitting of a paper: notice, questions, transitions between sections, handing in and the
 * way to the result. The state is in one exam object, whose sitting is replaced as a whole, mostly
 * by the pure functions of the rules. After a change, draw refreshes the surroundings, and render
 * the question as well. Answers, moves and every tenth tick also write the sitting to the device,
 * where a later visit finds it.
 */
import { goOn } from '@/cloud/own-records';
import { followLocale, localised, t } from '@/i18n/t';
import * as sharedKeys from '@/lib/device/shared-keys';
import { remove, safeStore, writeJson } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { whenBack } from '@/lib/page/when-back';
import { escapeMarkup } from '@/lib/text';
import { type ExamSession, hasAnswer } from '../engine/session';
import { handIn } from './hand-in';
import { silence } from './listening';
import { publish } from './page-names';
import { questionView } from './question';
import {
  begin,
  closeSection,
  goTo,
  isOver,
  modes,
  newSitting,
  openNextSection,
  type Plan,
  refusal,
  type Sitting,
  tick,
  type Way,
} from './rules';
import { type SavedSittingRecord, savedSitting } from './saved';
import { sectionOf, sectionRanges, sectionTable } from './sections';
import { say, taskOf, typeLabel } from './texts';
import { type Actions, drawExam, type Exam } from './view';

const toast = (text: string) => window.showToast?.(text);

/** The exam from the notice to the result. */
export function examScreen(session: ExamSession): void {
  const { paper, paperKey, total } = session;
  const store = safeStore();
  const plan: Plan = { sections: sectionTable(paper), ranges: sectionRanges(session.getNavGrid()) };
  // The notice opens in exam mode, the default of newSitting. A kept sitting waits in interrupted
  // until start or discard clears it.
  const exam: Exam = {
    session,
    plan,
    sitting: newSitting(plan),
    interrupted: savedSitting(store, paperKey, total),
    hasBars: false,
    title: '',
    marked: {},
    cardIsOpen: false,
  };
  const drawQuestion = questionView();
  let timer: ReturnType<typeof setInterval> | undefined;
  let ticks = 0;

  const change = (part: Partial<Sitting>) => {
    exam.sitting = { ...exam.sitting, ...part };
  };

  // The method is taken before it is replaced, or the new one would call itself without end.
  // Whoever answers through the session then saves the sitting, too.
  const setAnswer = session.setAnswer.bind(session);
  session.setAnswer = (index, answer) => {
    setAnswer(index, answer);
    keep();
  };

  /** Nothing is kept before the start, nor once the paper is being handed in. */
  function keep(): void {
    // The phase is left out of the record: begin puts a resumed sitting in 'question', and if its
    // section has no time left, startSectionTimer leads back to the transition.
    const { phase, ...place } = exam.sitting;
    if (phase !== 'question' && phase !== 'transition') return;
    const record: SavedSittingRecord = {
      paperKey,
      savedAt: Date.now(),
      ...place,
      answers: Array.from(session.answers, (answer) => answer ?? null),
      startTime: session.startTime,
    };
    writeJson(store, sharedKeys.sitting(paperKey), record);
  }

  function start(saved?: SavedSittingRecord): void {
    const mode = saved?.mode ?? exam.sitting.mode;
    exam.interrupted = undefined;
    exam.sitting = begin(plan, mode, saved);
    exam.hasBars = true;
    // Set back below by the time already spent, in milliseconds: begun at 1,000,000, saved at
    // 1,600,000 and resumed at 5,000,000 gives 4,400,000, so 600,000 count as taken. A record
    // without a start time sets nothing back.
    session.startTime = Date.now();
    if (saved) {
      session.answers = [...saved.answers];
      // Pauses don't count as time taken.
      session.startTime -= saved.startTime ? saved.savedAt - saved.startTime : 0;
    }
    toast(say(saved ? 'resumeDone' : 'toastStart'));
    document.body.classList.add('exam-active');
    document.body.classList.toggle('exam-focus', modes[mode].hideBottomNav);
    // The question is drawn before the timer starts, because a resumed section without time is
    // closed at once by startSectionTimer, and its transition has to be the last thing drawn.
    render();
    startSectionTimer();
    // The next question has its pictures when it is asked for.
    for (const { content } of session.flatItems)
      for (const item of content.items) if (item.kind === 'image') new Image().src = item.src;
  }

  function startSectionTimer(): void {
    clearInterval(timer);
    const { mode, currentSection } = exam.sitting;
    if (isOver(exam.sitting, currentSection)) finishSection();
    else if (modes[mode].independentTimer) timer = setInterval(countDown, 1000);
  }

  // Only the surroundings are redrawn each second; a render would also move the focus and scroll
  // to the top. With one second left, tick gives 0, isOver turns true and the section is closed in
  // the same call.
  function countDown(): void {
    exam.sitting = tick(exam.sitting);
    if (++ticks % 10 === 0) keep();
    draw();
    const { currentSection } = exam.sitting;
    if (!isOver(exam.sitting, currentSection)) return;
    toast(say('partTimeUp', { s: plan.sections[currentSection]!.name }));
    finishSection();
  }

  function finishSection(): void {
    clearInterval(timer);
    silence();
    exam.sitting = closeSection(exam.sitting);
    exam.cardIsOpen = false;
    keep();
    draw();
    byId('transitionTitle').focus();
  }

  function goToNextSection(): void {
    // No next section means that the last one has ended; the phase stays 'transition' while the
    // learner is asked to hand in.
    const next = openNextSection(exam.sitting, plan);
    if (!next) {
      confirmSubmit();
      return;
    }
    exam.sitting = next;
    render();
    toast(say('enterPart', { n: plan.sections[next.currentSection]!.name }));
    startSectionTimer();
  }

  function go(index: number, way: Way): void {
    if (exam.sitting.phase !== 'question' || !session.getQuestion(index)) return;
    const reason = refusal(exam.sitting, plan, index, way);
    if (reason) {
      toast(say(reason, { s: plan.sections[sectionOf(plan.ranges, index)]!.name }));
      return;
    }
    // The countdown needs no restart even when the section changes, because each tick takes its
    // second from whichever section is current by then.
    exam.sitting = goTo(exam.sitting, plan, index);
    exam.cardIsOpen = false;
    render();
  }

  function confirmSubmit(): void {
    const open = session.getUnansweredCount();
    const body = open
      ? `${escapeMarkup(say('confirmUnanswered'))}<b>${open}</b>${escapeMarkup(say('confirmUnansweredTail'))}`
      : escapeMarkup(say('confirmAll'));
    window.openModal?.(say('confirmTitle'), body, () => void submit());
  }

  async function submit(): Promise<void> {
    const { phase } = exam.sitting;
    if (phase === 'handing in' || phase === 'done') return;
    clearInterval(timer);
    silence();
    // From here on keep writes nothing, go refuses to move, and a second submit returns early.
    change({ phase: 'handing in' });
    draw();
    const result = await handIn(session).catch(() => undefined);
    if (result) {
      change({ phase: 'done' });
      await untilReachable(result);
      goOn();
      // The way back leads to the list, not into a paper that is done.
      location.replace(result);
      return;
    }
    change({ phase });
    // In a transition no clock was running, so none is started; a question gets its countdown back
    // with the time it had left.
    if (phase === 'question') startSectionTimer();
    draw();
    window.openModal?.(say('submitFailedTitle'), escapeMarkup(say('submitFailed')), undefined, undefined, {
      confirmText: t('notice.understood', '知道了'),
      showCancel: false,
    });
  }

  /** Without a network, a browser would only have an error page to show in place of the result. */
  async function untilReachable(address: string): Promise<void> {
    // fetch rejects when no response arrives, while an error status such as 404 still resolves and
    // ends the wait. After a rejection it tries again two seconds later.
    while (!(await fetch(address).catch(() => undefined))) {
      draw();
      await new Promise((tryAgain) => setTimeout(tryAgain, 2000));
    }
  }

  const act: Actions = {
    resume: start,
    discard() {
      exam.interrupted = undefined;
      remove(store, sharedKeys.sitting(paperKey));
      draw();
    },
    choose(mode) {
      change({ mode });
      draw();
    },
    start() {
      const { interrupted } = exam;
      // A kept sitting without a single given answer isn't worth asking about: start begins anew,
      // and its render overwrites the record.
      const answered = interrupted?.answers.filter(hasAnswer).length;
      if (!answered) {
        start();
        return;
      }
      // Closing the dialog leaves everything as it is.
      window.openModal?.(
        say('resumeTip'),
        escapeMarkup(say('resumeAsk', { a: answered, b: total })),
        () => start(interrupted),
        () => start(),
        { confirmText: say('resumeContinue'), cancelText: say('resumeDiscard') },
      );
    },
    go,
    mark() {
      const { index } = exam.sitting;
      // Marks are not part of the kept record, so they last only as long as the page.
      if (exam.marked[index]) delete exam.marked[index];
      else exam.marked[index] = true;
      draw();
    },
    openCard() {
      exam.cardIsOpen = true;
      draw();
    },
    closeCard() {
      if (!exam.cardIsOpen) return;
      exam.cardIsOpen = false;
      draw();
      byId('hsk3AnswerCardBtn').focus();
    },
    finishSection,
    goToNextSection,
    confirmSubmit,
  };

  /** Draws everything but the question itself. */
  const draw = () => drawExam(exam, act);

  /** Draws the question, and keeps where the learner is. */
  function render(): void {
    const { index, mode } = exam.sitting;
    const question = session.getQuestion(index)!;
    const { sectionIcon, rawSectionName, partNum } = session.getMeta(index)!;
    draw();
    byId('qIndex').textContent = String(index + 1);
    byId('qTotal').textContent = String(total);
    byId('sectLabel').textContent =
      `${sectionIcon ?? ''} ${localised(rawSectionName)} · P${partNum} · ${typeLabel(question)}`;
    byId('qTask').textContent = taskOf(question);
    drawQuestion({
      question,
      index,
      paperKey,
      answer: session.getAnswer(index),
      limited: modes[mode].audioPlayOnce,
      onAnswer(answer) {
        session.setAnswer(index, answer);
        // Pages can end without a word.
        keep();
        draw();
      },
    });
    // The focus goes to the new question without the browser's own scrolling, so that the next
    // line alone decides where the page stands.
    byId('questionCard').focus({ preventScroll: true });
    scrollTo(0, 0);
    keep();
  }

  publish(exam, act, draw, render);
  addEventListener('pagehide', keep);
  // The exam may have gone on, or ended, since browsers put this page aside.
  whenBack(() => location.reload());
  // Some browsers list their voices late, and the notice tells when none speaks Chinese.
  window.speechSynthesis?.addEventListener?.('voiceschanged', draw);
  followLocale(() => {
    exam.title = localised(paper.title ?? paper.name);
    if (exam.sitting.phase === 'question') render();
    else draw();
  });

  // A practice needs no instructions, and goes on where it was left.
  if (paper.variant === 'practice') {
    // The mode is set first, because start takes it from the sitting when there is no kept record
    // or the record names no mode.
    change({ mode: 'practice' });
    start(exam.interrupted);
  }
}
