/*
 * Runs the practice centres: it loads the questions, shows the choice of centres, leads through a
 * run and ends with its results. One engine object holds the state and the actions, and the views
 * get it as props. An action changes the engine and then draws the whole screen again through
 * Preact. init() comes first, then startCenter(), and for each question submitAnswer() and
 * nextQuestion(), until no question is left.
 */
import { type ComponentChildren, render } from 'preact';
import { shuffled } from '@/lib/chance';
import { safeStore } from '@/lib/device/storage';
import { Answer, Choices, Matching, Ordering } from './answers';
import type {
  MockAnswer,
  MockOption,
  MockQuestion,
  PracticeAnswerRecord,
  PracticeCentre,
  TranslatableText,
} from './contract';
import { QuestionView } from './question-view';
import { Results } from './results';
import {
  checkPinyin,
  checkTextAnswer,
  formatAnswer,
  isRight,
  keepRecord,
  keepSettings,
  type Language,
  pickText,
  readSettings,
} from './rules';
import { Selection } from './selection';

/** A mixed run draws so many. */
const mixedLength = 8;
/** The pretended recording ends by itself after so many ms. */
const longestRecording = 3000;

/**
 * A function rather than a constant, so that a new question gets empty lists of its own.
 * renderQuestion() spreads these over the engine, which clears the answer before.
 */
const fresh = () => ({
  isAnswered: false,
  selectedChoices: [] as string[],
  orderingPool: [] as MockOption[],
  orderingAnswer: [] as MockOption[],
  matchingAnswers: {} as Record<string, string>,
  matchingSelectedLeft: null as string | null,
  matchedRight: [] as string[],
  hasRecorded: false,
});

/** Tries the practice centres on sample questions, in the element `app` of its page. */
export function practiceEngine(store = safeStore()) {
  // Looked up at each draw; the page must contain the element by then.
  const host = () => document.getElementById('app')!;
  // Null when the question on screen has no text field.
  const field = () => document.getElementById('user-input') as HTMLInputElement | null;
  const draw = (content: ComponentChildren) => render(content, host());
  /** What the language and the switches draw again. */
  let isSelecting = true;
  /** Whether each answer of the run could be kept. */
  let areKept = true;

  const state = {
    questions: [] as MockQuestion[],
    centers: [] as PracticeCentre[],
    currentCenter: null as PracticeCentre | null,
    currentQuestions: null as MockQuestion[] | null,
    currentQuestionIndex: 0,
    currentQuestion: null as MockQuestion | null,
    sessionResults: [] as PracticeAnswerRecord[],
    showPinyin: true,
    showTranslation: true,
    currentLang: 'en' as Language,
    isRecording: false,
    ...fresh(),
  };

  // `engine` is declared further down, which works because this runs only after it is set.
  const t = (text: TranslatableText | undefined, name = 'zh') => pickText(text, engine.currentLang, name);

  /** Redraws the question as it stands; its answer stays. */
  function drawQuestion(): void {
    // After the last question currentQuestion still holds it while the index has moved on: in a
    // run of 8 the index is 8 and finds nothing. The comparison then keeps a late redraw from
    // covering the results.
    const { currentQuestion: question, currentQuestions, currentQuestionIndex: at } = engine;
    // A recording may end after the run.
    if (!question || currentQuestions?.[at] !== question) return;
    // The key joins question and place. While it stays the same, a redraw keeps the text field and
    // what was typed in it; the next question gets a new field, as its place differs.
    draw(
      <QuestionView
        key={`${question.question_id} ${at}`}
        question={question}
        at={at}
        total={currentQuestions.length}
        state={engine}
        actions={engine}
        result={engine.sessionResults.at(-1)}
      />,
    );
  }

  // Gives the answer the shape that isRight compares for the mode. Typed text is read from the
  // page, as the state does not hold it.
  function givenAnswer({ answer_mode }: MockQuestion): MockAnswer {
    switch (answer_mode) {
      case 'choice':
        return engine.selectedChoices[0];
      case 'multi_select':
        // Sorted as a copy, because sort() works in place and would reorder the selection.
        return [...engine.selectedChoices].sort();
      case 'input':
        return field()?.value.trim() ?? '';
      case 'ordering':
        return engine.orderingAnswer.map(({ zh }) => zh);
      case 'matching':
        return { ...engine.matchingAnswers };
      case 'speech':
        return 'recording_submitted';
      default:
        return field()?.value ?? '';
    }
  }

  /** What a touch changes, as long as the question is open. */
  const whileOpen =
    <T extends unknown[]>(change: (...given: T) => void) =>
    (...given: T): void => {
      // Once submitted, an answer is final: later clicks on options, words or pairs change
      // nothing.
      if (engine.isAnswered) return;
      change(...given);
      drawQuestion();
    };

  // Saves after the change and then redraws what is on screen. After a run renderQuestion() finds
  // no question and leads on to the results, so these follow a new language too.
  const change = (settings: () => void) => {
    settings();
    engine.saveSettings();
    if (isSelecting) engine.renderCenterSelection();
    else engine.renderQuestion();
  };

  // Object.assign returns `state` itself, so engine and state are one object. The actions name
  // `engine` instead of `this`, which lets them be passed as bare click handlers.
  const engine = Object.assign(state, {
    async init(): Promise<void> {
      try {
        const answer = await fetch('../data/mock-questions.json');
        // fetch also resolves for a status such as 404, so this is turned into an error for the
        // catch below.
        if (!answer.ok) throw new Error(String(answer.status));
        const { centers = [], questions = [] } = await answer.json();
        engine.centers = centers;
        // Filtered once here, so the counts and the runs see published questions only.
        engine.questions = questions.filter(({ qa_status }: MockQuestion) => qa_status === 'published');
      } catch (error) {
        console.error('Failed to load mock questions:', error);
        draw(<p class="mock-failed">Failed to load questions. Please check data/mock-questions.json</p>);
        return;
      }
      // Must come before the first draw, so that it already uses the stored language and switches.
      engine.loadSettings();
      engine.renderCenterSelection();
    },
    // With nothing stored readSettings() gives undefined, which Object.assign ignores, and the
    // defaults stay.
    loadSettings: () => void Object.assign(engine, readSettings(store)),
    saveSettings: () => {
      const { showPinyin, showTranslation, currentLang } = engine;
      keepSettings(store, { showPinyin, showTranslation, currentLang });
    },
    t,
    togglePinyin: () => change(() => (engine.showPinyin = !engine.showPinyin)),
    toggleTranslation: () => change(() => (engine.showTranslation = !engine.showTranslation)),
    setLang: (language: string) => change(() => (engine.currentLang = language as Language)),

    renderCenterSelection(): void {
      // Tells change() which screen to redraw, and keeps a recording that ends later from drawing
      // its question over this one.
      isSelecting = true;
      const counts = new Map<string, number>();
      // Counts the questions of each centre; a centre without questions gets no entry.
      for (const { primary_center: id } of engine.questions) counts.set(id, (counts.get(id) ?? 0) + 1);
      draw(
        <Selection
          centers={engine.centers}
          counts={counts}
          total={engine.questions.length}
          settings={engine}
          togglePinyin={engine.togglePinyin}
          toggleTranslation={engine.toggleTranslation}
          setLang={engine.setLang}
          startCenter={engine.startCenter}
        />,
      );
    },
    startCenter(id: string): void {
      engine.currentCenter = engine.centers.find((center) => center.id === id) ?? null;
      // A mixed run is shuffled first and then cut to 8, so it can draw from any centre; with
      // fewer questions it takes them all. A centre's own run keeps the order of the file. An
      // empty list leads straight to the results.
      engine.currentQuestions =
        id === 'mixed'
          ? shuffled(engine.questions).slice(0, mixedLength)
          : engine.questions.filter(({ primary_center }) => primary_center === id);
      // A new list of results and a fresh areKept, so nothing of an earlier run counts in this
      // one.
      Object.assign(engine, { currentQuestionIndex: 0, sessionResults: [] });
      areKept = true;
      engine.renderQuestion();
    },
    renderQuestion(): void {
      isSelecting = false;
      // Beyond the last question this is undefined, which ends the run.
      const question = engine.currentQuestions?.[engine.currentQuestionIndex];
      if (!question) {
        engine.renderResults();
        return;
      }
      // The order counts: fresh() empties the pool, and the later object fills it with a copy of
      // the options.
      Object.assign(engine, fresh(), {
        currentQuestion: question,
        orderingPool: [...(question.options ?? [])],
      });
      drawQuestion();
      scrollTo(0, 0);
    },
    nextQuestion(): void {
      engine.currentQuestionIndex++;
      engine.renderQuestion();
    },
    renderResults(): void {
      const { currentCenter, centers, sessionResults, currentLang } = engine;
      // The note about saved records needs at least one answer, as areKept starts out true even
      // when nothing was stored.
      draw(
        <Results
          center={currentCenter ?? undefined}
          centers={centers}
          results={sessionResults}
          language={currentLang}
          areKept={areKept && sessionResults.length > 0}
          retry={() => engine.startCenter(currentCenter?.id ?? '')}
          leave={engine.renderCenterSelection}
        />,
      );
    },
    // One failed write is enough: areKept stays false until the next run starts.
    saveLearningRecord(question: MockQuestion, right: boolean): void {
      if (!keepRecord(store, question, right)) areKept = false;
    },

    renderAnswerInput: (question: MockQuestion) => (
      <Answer question={question} state={engine} actions={engine} />
    ),
    renderChoice: (question: MockQuestion) => <Choices question={question} state={engine} actions={engine} />,
    renderOrdering: (question: MockQuestion) => (
      <Ordering question={question} state={engine} actions={engine} />
    ),
    renderMatching: (question: MockQuestion) => (
      <Matching question={question} state={engine} actions={engine} />
    ),
    updateOrderingUI: drawQuestion,
    selectChoice: whileOpen((letter: string, several: boolean) => {
      // With several allowed, a click switches a letter: from A, a click on B gives A and B, and
      // another on A leaves B.
      const { selectedChoices: chosen } = engine;
      if (!several) engine.selectedChoices = [letter];
      else if (chosen.includes(letter)) engine.selectedChoices = chosen.filter((one) => one !== letter);
      else engine.selectedChoices = [...chosen, letter];
    }),
    addToOrder: whileOpen((id: string) => {
      // A word that has already moved is not found, so a click that comes too late does nothing.
      const word = engine.orderingPool.find((one) => one.id === id);
      if (!word) return;
      // Compares the objects rather than ids, so exactly the word found above leaves the pool.
      engine.orderingPool = engine.orderingPool.filter((one) => one !== word);
      engine.orderingAnswer = [...engine.orderingAnswer, word];
    }),
    removeFromOrder: whileOpen((id: string) => {
      const word = engine.orderingAnswer.find((one) => one.id === id);
      if (!word) return;
      engine.orderingAnswer = engine.orderingAnswer.filter((one) => one !== word);
      // The word returns to the end of the pool, not to its former place.
      engine.orderingPool = [...engine.orderingPool, word];
    }),
    selectMatchingLeft: whileOpen((id: string) => {
      engine.matchingSelectedLeft = id;
    }),
    selectMatchingRight: whileOpen((id: string) => {
      // A right item can only complete a pair, so without a waiting left item the click has no
      // effect.
      if (engine.matchingSelectedLeft === null) return;
      // With { a: '1' }, b waiting and a click on 2, the pairs become { a: '1', b: '2' }. Clearing
      // the waiting item below means that the next pair starts on the left again.
      engine.matchingAnswers = { ...engine.matchingAnswers, [engine.matchingSelectedLeft]: id };
      engine.matchedRight = [...engine.matchedRight, id];
      engine.matchingSelectedLeft = null;
    }),

    playAudio(text: string): void {
      if (!window.speechSynthesis) {
        alert('Speech synthesis not supported in this browser.');
        return;
      }
      // A rate below 1 speaks more slowly than normal. Texts are queued, so a second click is
      // heard after the first has ended.
      speechSynthesis.speak(Object.assign(new SpeechSynthesisUtterance(text), { lang: 'zh-CN', rate: 0.85 }));
    },
    /** Nothing is heard or sent: the button only shows how it will be. */
    startRecording(): void {
      engine.isRecording = true;
      drawQuestion();
      // The check runs when the time is up, so a recording stopped by hand before is not ended
      // twice.
      setTimeout(() => engine.isRecording && engine.stopRecording(), longestRecording);
    },
    stopRecording(): void {
      Object.assign(engine, { isRecording: false, hasRecorded: true });
      // The learner may have gone back to the centres meanwhile. The end of the run needs no check
      // here, as drawQuestion() tests for it.
      if (!isSelecting) drawQuestion();
    },

    submitAnswer(): void {
      const question = engine.currentQuestion;
      // Enter in the read-only field can still arrive after the answer. Without this check the
      // question would be counted and stored twice.
      if (!question || engine.isAnswered) return;
      const user_answer = givenAnswer(question);
      const is_correct = isRight(question, user_answer);
      engine.isAnswered = true;
      // Has to come before the redraw, since the question view takes the last result for its
      // explanation.
      engine.sessionResults.push({
        question_id: question.question_id,
        type: question.type,
        center: question.primary_center,
        user_answer,
        correct_answer: question.answer,
        is_correct,
        timestamp: new Date().toISOString(),
      });
      engine.saveLearningRecord(question, is_correct);
      engine.showExplanation();
      // Works only after the redraw above, because the next button is hidden until the question is
      // answered.
      document.getElementById('next-btn')?.scrollIntoView({ block: 'nearest' });
    },
    checkTextAnswer,
    checkPinyin,
    /** The answer of the question on screen, with what was right. */
    showExplanation: drawQuestion,
    formatAnswer,
  });
  return engine;
}

declare global {
  // Optional, so code that reads it from the window must allow for its absence. The type follows
  // whatever practiceEngine() returns.
  interface Window {
    PracticeEngine?: ReturnType<typeof practiceEngine>;
  }
}
