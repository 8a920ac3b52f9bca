import { render as draw } from 'preact';
import { followLocale } from '@/i18n/t';
import { remove, safeStore, writeJson } from '@/lib/storage';
import { escapeMarkup } from '@/lib/text';
import { localised } from '../engine/localised';
import type { ExamSession } from '../engine/session';
import { AnswerCard } from './answer-card';
import { StepBar, TopBar } from './bars';
import { handIn } from './hand-in';
import { Notice } from './notice';
import { questionView } from './question';
import { ResumeBar } from './resume-bar';
import { sectionRanges, sectionTable } from './sections';
import {
  closeSection,
  goTo,
  MODE_CONFIG,
  type ModeKey,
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

const byId = (id: string) => document.getElementById(id)!;
const toast = (text: string) => window.showToast?.(text);

/** The exam from the notice to the result. */
export function examScreen(session: ExamSession) {
  const { paper, paperKey, total } = session;
  const store = safeStore();
  const sections = sectionTable(paper);
  const ranges = sectionRanges(session.getNavGrid());
  const drawQuestion = questionView();

  let phase: 'notice' | 'question' | 'transition' | 'handing in' = 'notice';
  let mode: ModeKey = 'exam';
  let sitting = newSitting(sections, true);
  let interrupted = savedSitting(store, paperKey, total);
  let cardIsOpen = false;
  const marked = new Set<number>();
  let timer: ReturnType<typeof setInterval> | undefined;
  let ticks = 0;

  const rules = () => MODE_CONFIG[mode];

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
    document.body.classList.toggle('exam-focus', rules().hideBottomNav);
    startSectionTimer();
    render();
    // The next question has its pictures when it is asked for.
    for (const { content } of session.flatItems)
      for (const item of content.items) if (item.kind === 'image') new Image().src = item.src;
  }

  function startSectionTimer(): void {
    clearInterval(timer);
    if (!rules().independentTimer) return;
    timer = setInterval(() => {
      sitting = tick(sitting);
      if (++ticks % 10 === 0) persistSession();
      if (sitting.sectionTimeLeft[sitting.currentSection]! > 0) return drawFrame();
      toast(say('partTimeUp', { s: sections[sitting.currentSection]!.name }));
      finishSection();
    }, 1000);
  }

  function finishSection(): void {
    clearInterval(timer);
    sitting = closeSection(sitting);
    phase = 'transition';
    cardIsOpen = false;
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
    startSectionTimer();
    render();
    toast(say('enterPart', { n: next.name }));
  }

  function goToQuestion(index: number): void {
    if (phase !== 'question' || index < 0 || index >= total) return;
    sitting = goTo(sitting, index, ranges);
    render();
  }

  function toggleMark(): void {
    if (!marked.delete(sitting.index)) marked.add(sitting.index);
    drawFrame();
  }

  function openCard(open: boolean): void {
    cardIsOpen = open;
    drawFrame();
  }

  function confirmSubmit(): void {
    const open = session.getUnansweredCount();
    const body = open
      ? `${escapeMarkup(say('confirmUnanswered'))}<b>${open}</b>${escapeMarkup(say('confirmUnansweredTail'))}`
      : escapeMarkup(say('confirmAll'));
    window.openModal?.(say('confirmTitle'), body, () => void submit());
  }

  async function submit(): Promise<void> {
    if (phase === 'handing in') return;
    const before = phase;
    phase = 'handing in';
    clearInterval(timer);
    drawFrame();
    const result = await handIn(session).catch(() => undefined);
    if (result) {
      remove(store, saveKey(paperKey));
      // The way back leads to the list, not into a paper that is done.
      location.replace(result);
      return;
    }
    phase = before;
    if (phase === 'question') startSectionTimer();
    drawFrame();
    window.openModal?.(say('submitFailedTitle'), escapeMarkup(say('submitFailed')), undefined, undefined, {
      showCancel: false,
    });
  }

  /** Everything but the question itself. */
  function drawFrame(): void {
    const { index, currentSection, sectionTimeLeft } = sitting;
    const section = sections[currentSection]!;
    byId('examIntro').hidden = phase !== 'notice';
    byId('examArea').hidden = phase !== 'question';
    byId('sectionTransition').hidden = phase !== 'transition';
    byId('examWait').hidden = phase !== 'handing in';
    byId('hsk3Header').hidden = phase === 'notice';
    byId('hsk3Footer').hidden = phase !== 'question';
    document.title = say('metaTitle');

    draw(
      interrupted && (
        <ResumeBar
          saved={interrupted}
          onResume={() => {
            const saved = interrupted;
            interrupted = undefined;
            start(saved);
          }}
          onDiscard={() => {
            remove(store, saveKey(paperKey));
            interrupted = undefined;
            drawFrame();
          }}
        />
      ),
      byId('resumeBar'),
    );
    byId('resumeBar').hidden = !interrupted;

    if (phase === 'notice') {
      const choose = (chosen: ModeKey) => {
        mode = chosen;
        drawFrame();
      };
      draw(
        <Notice session={session} mode={mode} onMode={choose} onStart={() => start()} />,
        byId('examIntro'),
      );
      return;
    }

    draw(
      <TopBar
        paper={localised(paper.title ?? paper.name)}
        section={say('secPart', { s: section.name })}
        sectionTime={rules().independentTimer ? sectionTimeLeft[currentSection] : undefined}
        totalTime={timeLeft(sitting)}
        canSubmit={phase === 'question' && (!rules().submitNeedAllDone || !session.getUnansweredCount())}
        onBack={() => (history.length > 1 ? history.back() : location.assign('exams.html?level=1'))}
        onCard={() => openCard(true)}
        onSubmit={confirmSubmit}
      />,
      byId('hsk3Header'),
    );
    draw(
      <StepBar
        isFirst={index === 0}
        isLast={index === total - 1}
        marked={marked.has(index)}
        onPrevious={() => goToQuestion(index - 1)}
        onMark={toggleMark}
        onNext={() => goToQuestion(index + 1)}
      />,
      byId('hsk3Footer'),
    );
    draw(
      cardIsOpen && (
        <AnswerCard
          groups={session.getNavGrid()}
          index={index}
          currentSection={currentSection}
          isMarked={(i) => marked.has(i)}
          onChoose={(i, locked) => {
            if (locked && rules().lockSections) return toast(say('finishEarlier'));
            cardIsOpen = false;
            goToQuestion(i);
          }}
          onClose={() => openCard(false)}
        />
      ),
      byId('answerCard'),
    );
    if (phase === 'transition')
      draw(
        <Transition
          finished={section}
          next={sections[currentSection + 1]}
          record={paper.sections[currentSection + 1]}
          questions={session.getNavGrid()[currentSection]!.items}
          onGo={goToNextSection}
        />,
        byId('sectionTransition'),
      );
  }

  /** Draws the question, and keeps where the learner is. */
  function render(): void {
    const { index } = sitting;
    const question = session.getQuestion(index)!;
    const { sectionIcon, rawSectionName, partNum } = session.getMeta(index)!;
    drawFrame();
    byId('qIndex').textContent = String(index + 1);
    byId('qTotal').textContent = String(total);
    byId('btnNext').textContent = say('btnFinishSubmit');
    byId('btnNext').hidden = index < total - 1;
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
        persistSession();
        drawFrame();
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
    MODE_CONFIG,
    examSession: session,
    render,
    goToQuestion,
    nextQuestion: () => goToQuestion(sitting.index + 1),
    prevQuestion: () => goToQuestion(sitting.index - 1),
    confirmSubmitExam: confirmSubmit,
  });

  byId('btnNext').onclick = confirmSubmit;
  addEventListener('pagehide', persistSession);
  followLocale(() => {
    if (phase === 'question') render();
    else drawFrame();
  });
}
