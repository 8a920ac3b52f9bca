import { render as draw } from 'preact';
import { followLocale, localised, t } from '@/i18n/t';
import { byId } from '@/lib/by-id';
import { remove, safeStore, writeJson } from '@/lib/storage';
import { escapeMarkup } from '@/lib/text';
import type { ExamSession } from '../engine/session';
import type { Exam } from './exam';
import { handIn } from './hand-in';
import { silence } from './listening';
import { Notice } from './notice';
import { plainControls } from './plain-controls';
import { questionView } from './question';
import { ResumeBar } from './resume-bar';
import { clock, sectionRanges, sectionTable } from './sections';
import { examShell } from './shell';
import {
  closeSection,
  goTo,
  MODE_CONFIG,
  newSitting,
  resume,
  type SavedSittingRecord,
  type Sitting,
  savedSitting,
  saveKey,
  tick,
  timeLeft,
} from './sitting';
import { say, typeLabel } from './texts';
import { Transition } from './transition';

const toast = (text: string) => window.showToast?.(text);

/** The exam from the notice to the result. */
export function examScreen(session: ExamSession) {
  const { paper, paperKey, total } = session;
  const store = safeStore();
  const sections = sectionTable(paper);
  const ranges = sectionRanges(session.getNavGrid());
  const drawQuestion = questionView();

  let phase: 'notice' | 'question' | 'transition' | 'handing in' | 'done' = 'notice';
  let sitting = newSitting(sections, true);
  let interrupted = savedSitting(store, paperKey, total);
  let timer: ReturnType<typeof setInterval> | undefined;
  let ticks = 0;

  const exam: Exam = {
    session,
    sections,
    ranges,
    sitting: () => sitting,
    asks: () => phase === 'question',
    goToQuestion,
    finishSection,
    confirmSubmit,
  };
  const shell = examShell(exam);
  const drawPlainControls = plainControls(exam);
  const { hsk3 } = shell;
  const setAnswer = session.setAnswer.bind(session);
  session.setAnswer = (index, answer) => {
    setAnswer(index, answer);
    persistSession();
  };
  const rules = () => MODE_CONFIG[hsk3.currentMode];

  /** Nothing is kept before the start, nor once the paper is being handed in. */
  function persistSession(): void {
    if (phase !== 'question' && phase !== 'transition') return;
    const record: SavedSittingRecord = {
      paperKey,
      savedAt: Date.now(),
      ...sitting,
      answers: Array.from(session.answers, (answer) => answer ?? null),
      startTime: session.startTime,
    };
    writeJson(store, saveKey(paperKey), record);
  }

  function start(saved?: SavedSittingRecord): void {
    sitting = newSitting(sections, rules().lockSections);
    session.startTime = Date.now();
    if (saved) {
      sitting = resume(sitting, saved, ranges);
      session.answers = [...saved.answers];
      // Pauses don't count as time taken.
      session.startTime -= saved.startTime ? saved.savedAt - saved.startTime : 0;
      toast(say('resumeDone'));
    } else toast(say('toastStart'));
    phase = 'question';
    document.body.classList.add('exam-active');
    shell.hsk3ShowUI();
    render();
    startSectionTimer();
    // The next question has its pictures when it is asked for.
    for (const { content } of session.flatItems)
      for (const item of content.items) if (item.kind === 'image') new Image().src = item.src;
  }

  const isOver = (section: number) => rules().independentTimer && !sitting.sectionTimeLeft[section];

  function startSectionTimer(): void {
    clearInterval(timer);
    if (isOver(sitting.currentSection)) finishSection();
    else if (rules().independentTimer) timer = setInterval(countDown, 1000);
  }

  function countDown(): void {
    sitting = tick(sitting);
    if (++ticks % 10 === 0) persistSession();
    drawHeader();
    if (!isOver(sitting.currentSection)) return;
    toast(say('partTimeUp', { s: sections[sitting.currentSection]!.name }));
    finishSection();
  }

  function finishSection(): void {
    clearInterval(timer);
    sitting = closeSection(sitting);
    phase = 'transition';
    shell.hsk3CloseAnswerCard();
    persistSession();
    drawFrame();
    byId('transitionTitle').focus();
  }

  function goToNextSection(): void {
    const next = sections[sitting.currentSection + 1];
    if (!next) {
      confirmSubmit();
      return;
    }
    sitting = {
      ...sitting,
      currentSection: sitting.currentSection + 1,
      index: ranges[sitting.currentSection + 1]![0],
    };
    phase = 'question';
    render();
    toast(say('enterPart', { n: next.name }));
    startSectionTimer();
  }

  function goToQuestion(index: number): void {
    if (phase !== 'question' || index < 0 || index >= total) return;
    const next = goTo(sitting, index, ranges);
    if (isOver(next.currentSection)) {
      toast(say('noWayBack', { s: sections[next.currentSection]!.name }));
      return;
    }
    sitting = next;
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
    if (phase === 'handing in' || phase === 'done') return;
    const before = phase;
    phase = 'handing in';
    clearInterval(timer);
    drawFrame();
    const result = await handIn(session).catch(() => undefined);
    if (result) {
      phase = 'done';
      remove(store, saveKey(paperKey));
      await untilReachable(result);
      // The way back leads to the list, not into a paper that is done.
      location.replace(result);
      return;
    }
    phase = before;
    if (phase === 'question') startSectionTimer();
    drawFrame();
    window.openModal?.(say('submitFailedTitle'), escapeMarkup(say('submitFailed')), undefined, undefined, {
      confirmText: t('notice.understood', '知道了'),
      showCancel: false,
    });
  }

  /** Without a network, a browser would only have an error page to show in place of the result. */
  async function untilReachable(address: string): Promise<void> {
    while (!(await fetch(address).catch(() => undefined))) {
      drawFrame();
      await new Promise((tryAgain) => setTimeout(tryAgain, 2000));
    }
  }

  function drawHeader(): void {
    const { currentSection, sectionTimeLeft } = sitting;
    shell.hsk3UpdateHeader(
      say('secPart', { s: sections[currentSection]!.name }),
      clock(sectionTimeLeft[currentSection]!),
      clock(timeLeft(sitting)),
    );
  }

  /** How much is answered, wherever it shows. */
  function drawAnswered(): void {
    drawHeader();
    drawPlainControls();
  }

  /** Everything but the question itself. */
  function drawFrame(): void {
    byId('examIntro').hidden = phase !== 'notice';
    byId('examArea').hidden = phase !== 'question';
    byId('sectionTransition').hidden = phase !== 'transition';
    byId('examWait').hidden = phase !== 'handing in' && phase !== 'done';
    byId('examWaitText').textContent = phase === 'done' ? say('resultWaits') : say('submitting');
    byId('hsk3Footer').hidden = phase !== 'question';
    document.title = say('metaTitle');
    byId('bannerTitle').textContent = localised(paper.name);

    const saved = interrupted;
    byId('resumeBar').hidden = !saved;
    draw(
      saved && (
        <ResumeBar
          saved={saved}
          onResume={() => {
            interrupted = undefined;
            start(saved);
          }}
          onDiscard={() => {
            interrupted = undefined;
            remove(store, saveKey(paperKey));
            drawFrame();
          }}
        />
      ),
      byId('resumeBar'),
    );

    if (phase === 'notice') {
      draw(
        <Notice
          session={session}
          mode={hsk3.currentMode}
          onMode={(chosen) => {
            hsk3.currentMode = chosen;
            drawFrame();
          }}
          onStart={() => start()}
        />,
        byId('candidateNotice'),
      );
      return;
    }
    if (phase !== 'question') silence();
    drawAnswered();
    shell.hsk3UpdateNavButtons();
    if (phase === 'transition') {
      const { currentSection } = sitting;
      draw(
        <Transition
          finished={sections[currentSection]!}
          next={sections[currentSection + 1]}
          record={paper.sections[currentSection + 1]}
          questions={session.getNavGrid()[currentSection]!.items}
          onGo={goToNextSection}
        />,
        byId('sectionTransition'),
      );
    }
  }

  /** Draws the question, and keeps where the learner is. */
  function render(): void {
    const { index } = sitting;
    const question = session.getQuestion(index)!;
    const { sectionIcon, rawSectionName, partNum } = session.getMeta(index)!;
    drawFrame();
    byId('qIndex').textContent = String(index + 1);
    byId('qTotal').textContent = String(total);
    byId('sectLabel').textContent =
      `${sectionIcon ?? ''} ${localised(rawSectionName)} · P${partNum} · ${typeLabel(question.interaction.type)}`;
    drawQuestion({
      question,
      index,
      paperKey,
      answer: session.getAnswer(index),
      limited: rules().audioPlayOnce,
      onAnswer(answer) {
        session.setAnswer(index, answer);
        drawAnswered();
      },
    });
    byId('questionCard').focus({ preventScroll: true });
    scrollTo(0, 0);
    persistSession();
  }

  // Other scripts of the page follow and steer the exam by these names.
  const change = (part: Partial<Sitting>) => {
    sitting = { ...sitting, ...part };
  };
  Object.defineProperties(window, {
    index: { get: () => sitting.index, set: (index) => change({ index }) },
    currentSection: {
      get: () => sitting.currentSection,
      set: (currentSection) => change({ currentSection }),
    },
    sectionLocked: { get: () => sitting.sectionLocked, set: (sectionLocked) => change({ sectionLocked }) },
  });
  Object.assign(window, {
    ...shell,
    MODE_CONFIG,
    examSession: session,
    render,
    goToQuestion,
    nextQuestion: () => goToQuestion(sitting.index + 1),
    prevQuestion: () => goToQuestion(sitting.index - 1),
    confirmSubmitExam: confirmSubmit,
  });

  addEventListener('pagehide', persistSession);
  followLocale(() => {
    shell.hsk3UpdateHeader('', '', '', localised(paper.title ?? paper.name));
    if (phase === 'question') render();
    else drawFrame();
  });

  // A practice needs no instructions, and goes on where it was left.
  if (paper.variant === 'practice') {
    const saved = interrupted;
    interrupted = undefined;
    hsk3.currentMode = 'practice';
    start(saved);
  }
}
