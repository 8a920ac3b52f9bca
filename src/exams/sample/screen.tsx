/** Runs the sample exam: which screen shows, the clock, the answers and the voices. */
import { type ComponentChild, render } from 'preact';
import type {} from '@/home/study-stats';
import { clock } from '@/lib/clock';
import { safeStore } from '@/lib/device/storage';
import { backCloses } from '@/lib/page/back-closes';
import { byId } from '@/lib/page/by-id';
import { keepFocusInside } from '@/lib/page/focus';
import { wordKey } from '@/lib/progress/review-key';
import { lacksMandarin } from '@/lib/speech/mandarin';
import type { SampleExam } from './exam';
import { addToHistory, clearHistory, historyRecord, readHistory } from './history';
import { History } from './history-view';
import { ExamInfo } from './info-view';
import { partLabel, sectionLabel } from './labels';
import { levelFromAddress, levelOf, levels } from './levels';
import { LevelSelector, Loading, PaperList } from './levels-view';
import { allQuestionsOf, type Hsk3SamplePaperRecord, isFree } from './paper';
import { AnswerInput, Picture, QuestionScreen, Stem } from './question-view';
import { Result } from './result-view';
import { type ExamResults, grade } from './scoring';
import { drawCard, saveCard, shareCard } from './share-image';
import { linesOf, type Reading, readAloud } from './speech';
import { say } from './texts';

/**
 * Builds the exam object and ties it to a page that must already hold the app element and the
 * share dialog; the caller still has to run `init`. State lives in the fields of `exam` and in the
 * variables here, not in components, so a change shows only after `draw` or `show`. Methods call
 * each other through `exam`, so that a method replaced from outside, as the gate does with
 * `selectLevel`, is also used by the calls in here.
 */
export function sampleExam(store = safeStore()) {
  const app = byId('app');
  const synthesis: SpeechSynthesis | undefined = window.speechSynthesis;

  let screen: () => ComponentChild = () => null;
  /** Of several papers asked for, only the latest may show. */
  let asked = 0;
  /** Seconds that the running exam has left. */
  let left = 0;
  let reading: Reading | undefined;
  /** The latest question could not be heard. */
  let isSilent = false;
  let isKept = false;

  const draw = () => render(screen(), app);

  /** A new screen begins at its top, for eyes and for screen readers. */
  function show(view: () => ComponentChild): void {
    // The function is kept, not its output, so each later `draw` reads the state as it is then.
    screen = view;
    draw();
    scrollTo(0, 0);
    app.querySelector('h1')?.focus({ preventScroll: true });
  }

  // At zero the exam is handed in instead of drawn again. One minute starts at 60, so the sixtieth
  // tick submits.
  function tick(): void {
    left--;
    if (left <= 0) exam.submitExam();
    else draw();
  }

  function reportToStatistics({ results }: ExamResults): void {
    // The time is an average over all questions, answered or not: 10 minutes for 40 questions give
    // 15,000 ms each. Only answered questions that can be judged are reported.
    const ms = (Date.now() - exam.startTime) / results.length;
    for (const { question, userAnswer, isCorrect } of results)
      if (userAnswer && !isFree(question))
        window.KorvaStats?.add({
          // Statistics call the band 7-9 level 7.
          level: String((exam.currentLevel ?? levels[0]).num).charAt(0),
          correct: isCorrect,
          ms,
          vocab: question.word ? [wordKey(question.word)] : [],
        });
  }

  const modal = () => byId('shareModal');
  const canvas = () => byId<HTMLCanvasElement>('shareCanvas');
  // The open dialog is recognised by its class, so `openShareModal` sets `show` before it calls
  // this.
  const shareOpens = backCloses(
    () => modal().classList.contains('show'),
    () => exam.closeShareModal(),
  );
  /** What opened the share dialog gets the focus back. */
  let opener: Element | null = null;

  // The usual path is `selectLevel`, `startPaper`, `startExam`, `submitExam`, each leaving behind
  // what the next one reads. `isExamStarted` stays true after submitting; an exam is running only
  // while `isExamFinished` is false as well.
  const exam: SampleExam = {
    currentLevel: null,
    examData: null,
    currentQuestion: 0,
    answers: {},
    startTime: 0,
    timerInterval: undefined,
    isExamStarted: false,
    isExamFinished: false,
    levels,
    allQuestions: [],
    examResults: null,
    isAudioPlaying: false,
    audioSpeed: 0.9,
    useDualVoice: true,

    init() {
      // Browsers list their voices only once somebody has asked.
      synthesis?.getVoices();
      synthesis?.addEventListener?.('voiceschanged', draw);
      // The first screen is set without `show`, so loading the page neither scrolls nor moves the
      // focus.
      screen = () => <LevelSelector exam={exam} />;
      draw();
      exam.autoSelectUserLevel();
    },
    autoSelectUserLevel() {
      const level = levelFromAddress(new URLSearchParams(location.search).get('level'));
      if (level === undefined) return;
      // The level is chosen only if its element is on the page when the delay ends; a learner who
      // has moved on to a screen without it is left alone.
      setTimeout(() => {
        if (app.querySelector(`[data-level="${level}"]`)) exam.selectLevel(level);
      }, 300);
    },
    renderLevelSelector: () => show(() => <LevelSelector exam={exam} />),
    selectLevel(num) {
      const level = levelOf(num);
      if (!level) return;
      exam.currentLevel = level;
      exam.renderPaperList();
    },
    renderPaperList: () => show(() => <PaperList exam={exam} level={exam.currentLevel ?? levels[0]} />),

    async startPaper(file) {
      // Each request takes a number. If paper A gets 1 and paper B then gets 2, a late reply for A
      // finds that 1 is no longer `asked` and is dropped. Comparing `screen` also drops a reply
      // once the learner has gone to another screen.
      const mine = ++asked;
      let failure = '';
      const loading = () => <Loading level={exam.currentLevel} failure={failure} />;
      /** The learner still waits for this paper. */
      const isWaiting = () => mine === asked && screen === loading;
      show(loading);
      try {
        const paper = (await (await fetch(`../data/hsk3/${file}`)).json()) as Hsk3SamplePaperRecord;
        // The result is not used here. If the paper's structure makes this call throw, the failure
        // shows on the loading screen, before the paper reaches `examData`.
        allQuestionsOf(paper);
        if (!isWaiting()) return;
        exam.examData = paper;
        exam.renderExamInfoPage();
      } catch (error) {
        // `loading` reads this variable at each draw, so drawing again is enough to show the
        // failure.
        failure = error instanceof Error ? error.message : String(error);
        if (isWaiting()) draw();
      }
    },

    sectionLabel,
    partLabel,
    questionStemHtml: (question) => <Stem of={question} />,
    imageHtml: (question) => <Picture of={question} />,
    renderExamInfoPage() {
      const { examData: paper, currentLevel } = exam;
      if (!paper) return;
      const level = currentLevel ?? levels[0];
      // The voices are checked at each draw, since `voiceschanged` may bring a Mandarin voice
      // after this screen has opened.
      show(() => (
        <ExamInfo
          exam={exam}
          level={level}
          paper={paper}
          isMute={!synthesis || lacksMandarin(synthesis.getVoices())}
        />
      ));
    },

    startExam() {
      const questions = exam.examData ? allQuestionsOf(exam.examData) : [];
      if (!questions.length) return alert(say('alertNoSample'));
      // A new `answers` object keeps an earlier attempt out of this one. This reset comes before
      // the clock and the first question, because `startTimer` must set `left` before
      // `renderQuestion` shows it.
      Object.assign(exam, {
        allQuestions: questions,
        isExamStarted: true,
        isExamFinished: false,
        currentQuestion: 0,
        answers: {},
        startTime: Date.now(),
      });
      exam.startTimer();
      exam.renderQuestion();
    },
    startTimer() {
      // Without this, a second start would leave two intervals running, and the clock would lose
      // two seconds each second.
      clearInterval(exam.timerInterval);
      left = exam.examData!.duration * 60;
      exam.timerInterval = window.setInterval(tick, 1000);
    },
    renderQuestion() {
      isSilent = false;
      show(() => <QuestionScreen exam={exam} clock={clock(left)} isSilent={isSilent} />);
    },
    renderQuestionInput: (question) => <AnswerInput exam={exam} question={question} />,

    playListeningAudio() {
      // The same button starts and stops: a press during playback only stops it.
      if (exam.isAudioPlaying) {
        exam.stopListeningAudio();
        return draw();
      }
      if (!synthesis) return alert(say('alertNoTTS'));
      const question = exam.allQuestions[exam.currentQuestion]!;
      const lines = linesOf(question, synthesis.getVoices(), exam.useDualVoice);
      if (!lines.length) return;
      exam.isAudioPlaying = true;
      isSilent = false;
      draw();
      // The callback reports whether anything was heard; if not, the question screen is told
      // through `isSilent`. A speed of 0 falls back to 0.9.
      reading = readAloud(synthesis, lines, exam.audioSpeed || 0.9, (heard) => {
        exam.isAudioPlaying = false;
        isSilent = !heard;
        draw();
      });
    },
    setAudioSpeed(speed) {
      exam.audioSpeed = speed;
      draw();
    },
    toggleDualVoice() {
      exam.useDualVoice = !exam.useDualVoice;
      draw();
    },
    stopListeningAudio() {
      // This does not draw, so callers that stay on the same screen must do so themselves.
      if (!exam.isAudioPlaying) return;
      reading?.stop();
      exam.isAudioPlaying = false;
    },

    selectAnswer(answer) {
      exam.answers[exam.currentQuestion] = answer;
      draw();
    },
    saveWritingAnswer(text) {
      // Unlike `selectAnswer` this stores without drawing; the text shows up in the state at once,
      // and the clock draws within a second anyway.
      exam.answers[exam.currentQuestion] = text;
    },
    prevQuestion() {
      // The voice belongs to the question being left, so it stops before the place changes.
      exam.stopListeningAudio();
      if (exam.currentQuestion === 0) return;
      exam.currentQuestion--;
      exam.renderQuestion();
    },
    nextQuestion() {
      exam.stopListeningAudio();
      // Places count from 0: with 40 questions the last is 39, and going on from there does
      // nothing.
      if (exam.currentQuestion >= exam.allQuestions.length - 1) return;
      exam.currentQuestion++;
      exam.renderQuestion();
    },

    submitExam() {
      // A second press on the way to the result counts for nothing.
      if (!exam.isExamStarted || exam.isExamFinished) return;
      exam.stopListeningAudio();
      clearInterval(exam.timerInterval);
      // The flag is set before grading, so a further call returns at the check above. The results
      // must be stored before `saveExamResult`, which reads them from `exam`, and `isKept` must be
      // known before the result is drawn.
      exam.isExamFinished = true;
      const { allQuestions, answers, examData, startTime } = exam;
      exam.examResults = grade(allQuestions, answers, examData!.totalScore, Date.now() - startTime);
      isKept = exam.saveExamResult();
      reportToStatistics(exam.examResults);
      exam.renderResult();
    },
    saveExamResult() {
      const { examResults, currentLevel, examData } = exam;
      // Returns whether the record was kept, which decides if the result page shows its notice. A
      // stored history that cannot be read is left as it is and gives false.
      return addToHistory(
        store,
        historyRecord(examResults!, currentLevel ?? levels[0], examData!.totalScore),
      );
    },
    getExamHistory: () => readHistory(store),
    clearExamHistory() {
      if (!confirm(say('confirmClear'))) return;
      clearHistory(store);
      alert(say('alertCleared'));
      exam.renderHistoryPage();
    },

    openShareModal() {
      // This must be read before the focus moves into the dialog, or closing could not return it
      // to the button that was pressed.
      opener = document.activeElement;
      modal().classList.add('show');
      // The card is drawn anew at each opening, so it shows the latest results in the language now
      // chosen.
      exam.generateShareImage();
      modal().querySelector('button')?.focus();
      shareOpens();
    },
    closeShareModal() {
      modal().classList.remove('show');
      if (opener instanceof HTMLElement) opener.focus();
    },
    generateShareImage: () =>
      drawCard(canvas(), exam.examResults!, exam.currentLevel ?? levels[0], exam.examData!.totalScore),
    saveShareImage: () => saveCard(canvas(), exam.currentLevel ?? levels[0]),
    nativeShare: () => shareCard(canvas(), exam.currentLevel ?? levels[0], exam.examResults!),

    renderResult() {
      const { examResults: results, examData } = exam;
      if (!results || !examData) return;
      const { totalScore } = examData;
      show(() => <Result exam={exam} results={results} totalScore={totalScore} isKept={isKept} />);
    },
    reviewQuestions() {
      // The rectangle is measured from the visible area, so `scrollY` turns it into a place on the
      // page; 80 pixels stay free above. With a top of 300 and a scroll of 500 the target is 720.
      const top = byId('resultDetails').getBoundingClientRect().top + scrollY - 80;
      scrollTo({ top, behavior: 'smooth' });
    },
    // The history is read inside the view, so each draw shows what is stored at that moment.
    renderHistoryPage: () => show(() => <History exam={exam} records={exam.getExamHistory()} />),
  };

  const inModal: [string, () => void][] = [
    ['shareSave', () => exam.saveShareImage()],
    ['shareNative', () => exam.nativeShare()],
    ['shareClose', () => exam.closeShareModal()],
  ];
  for (const [id, run] of inModal) byId(id).addEventListener('click', run);
  modal().addEventListener('click', (event) => {
    // A click inside the dialog has an inner element as its target; only a click on the
    // surrounding area closes it.
    if (event.target === modal()) exam.closeShareModal();
  });
  modal().addEventListener('keydown', (event) => {
    if (event.key === 'Escape') exam.closeShareModal();
    keepFocusInside(modal(), event);
  });
  // Nothing of a running exam is kept, so nobody should lose it by a slip of the thumb.
  addEventListener('beforeunload', (event) => {
    // Cancelling this event makes the browser ask before it leaves the page.
    if (exam.isExamStarted && !exam.isExamFinished) event.preventDefault();
  });

  return { exam, draw };
}
