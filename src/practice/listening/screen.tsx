/** Listening practice: what to hear, a series of sentences, its result. */
import { render } from 'preact';
import type {} from '@/home/study-stats';
import { languageMenu } from '@/i18n/language-menu';
import { currentLocale, t } from '@/i18n/t';
import type {} from '@/learner/tracker';
import { readText, safeStore } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { whenBack } from '@/lib/page/when-back';
import { metAll, metAt } from '@/lib/progress/met';
import { finishUnit, unitHere } from '@/lib/progress/path';
import { wordKey } from '@/lib/progress/review-key';
import { canHear, voicesKnown } from '@/lib/speech/chinese-voice';
import type {} from '@/speech/player/korva-audio';
import { levelOf } from '../level';
import { type BankSentence, emptyBank, loadSentenceDatabase, type SentenceBank } from './bank';
import { Bar } from './bar';
import { readAloudKey } from './hub/settings';
import { type Hint, PracticeScreen } from './question-view';
import { type Choice, generateOptions, generateQuestions, type Mode } from './questions';
import { ResultScreen } from './result-view';
import { answered, currentOf, isOver, newRun, nextSpeed, type Run, wentOn } from './rules';
import { modeNames, type Settings, StartScreen } from './start-view';

/** Some browsers tell their voices only after a moment. Until then, nobody is told that there is none. */
const patience = 400;

/** A question comes into view before it speaks. */
const beforeSound = 500;

/** What a link asks for; the learner can still change it. */
function wanted(address = new URLSearchParams(location.search)): Settings {
  // Level 4 becomes hsk4 and 7 becomes hsk79, the one key for levels 7 to 9. Where levelOf finds
  // none, it is hsk1.
  const level = levelOf(address.get('level'));
  // An unknown mode falls back to zh2en. Object.hasOwn looks at own keys alone, so that a word
  // like toString does not pass for a mode.
  const mode = address.get('mode') ?? '';
  return {
    mode: Object.hasOwn(modeNames, mode) ? (mode as Mode) : 'zh2en',
    level: `hsk${level === '7' ? '79' : (level ?? '1')}`,
    speed: 1,
  };
}

/**
 * Holds the whole state of the page in local variables. Handlers replace a value and then call
 * draw; nothing is redrawn by itself, so a change without draw stays unseen.
 */
export function startListening(): void {
  const path = unitHere();
  let settings = wanted();
  let bank: SentenceBank = emptyBank;
  let isLoading = true;
  // What the current run was started with, kept apart from the settings. Options of a running
  // series thus keep its level and language, even if the reader changes the language midway.
  let choice: Choice = { ...settings, locale: currentLocale() };
  let run: Run = newRun([]);
  let options: string[] = [];
  let hint: Hint = 'hintClick';
  let screen: 'start' | 'practice' | 'result' = 'start';
  let shownAt = 0;
  let soon = 0;
  let isWaiting = true;

  // A sentence with a refId counts as audible even without a Chinese voice on the device.
  const isAudible = ({ refId }: BankSentence) => !!refId || canHear();
  // True while the voices are still awaited, so that the notice about a missing voice does not
  // flash up. Later one audible sentence in the bank is enough.
  const hears = () =>
    isWaiting || canHear() || Object.values(bank.byLevel).some((list) => list.some(isAudible));

  const set = (change: Partial<Settings>) => {
    settings = { ...settings, ...change };
    draw();
  };
  const setHint = (next: Hint) => {
    hint = next;
    draw();
  };

  function playAudio(): void {
    // A click on the play button within the first half second would otherwise be followed by the
    // automatic start, and the sentence would begin twice.
    clearTimeout(soon);
    const question = currentOf(run);
    if (!question) return;
    const { zh, refId } = question;
    const { speed } = settings;
    // The end may be told late, when another question is on screen. Comparing the question keeps
    // it from changing the hint of the new one.
    const onEnd = () => {
      if (hint === 'playing' && currentOf(run) === question) setHint('hintReplay');
    };
    setHint('playing');
    if (window.KorvaAudio) {
      window.KorvaAudio.play({ refId, alt: zh, lang: 'zh-CN' }, { playbackRate: speed, rate: speed, onEnd });
      return;
    }
    // Without the player nobody will report an end, so the hint leaves "playing" here.
    onEnd();
    alert(t('learn.listeningPractice.noTts'));
  }

  function stopAudio(): void {
    // The hint changes before the player stops: should stopping call onEnd, that finds nothing
    // left to do. Nothing is drawn here; nextQuestion, give and backToStart draw soon after.
    if (hint === 'playing') hint = 'hintReplay';
    window.KorvaAudio?.stop();
  }

  function show(name: typeof screen): void {
    // Whoever leaves a question before it speaks hears nothing on the next screen.
    clearTimeout(soon);
    screen = name;
    // The new screen must be drawn before its heading is focused, because a hidden element takes
    // no focus.
    draw();
    scrollTo({ top: 0, behavior: 'instant' });
    document.querySelector<HTMLElement>(`#${name}Screen h2[tabindex]`)?.focus({ preventScroll: true });
  }

  async function startPractice(): Promise<void> {
    choice = { mode: settings.mode, level: settings.level, locale: currentLocale() };
    // The level is the fourth character: "4" of hsk4, "7" of hsk79, and nothing of "all". If the
    // lookup fails, metAll stands in and practice can still begin.
    const met = await metAt(choice.level.slice(3, 4)).catch(() => metAll);
    const isKnown = ({ zh }: BankSentence) => !met.newIn(zh).length;
    const questions = generateQuestions(bank, choice, (one) => isAudible(one) && isKnown(one));
    if (!questions.length) {
      // Asked again without the filter for known words: if there are questions now, the learner is
      // too early for them; if not, the level has nothing to hear. Either way the screen and the
      // old run stay as they are.
      const isEarly = generateQuestions(bank, choice, isAudible).length > 0;
      alert(t(isEarly ? 'learn.listeningPractice.tooEarly' : 'learn.listeningPractice.noQuestion'));
      return;
    }
    run = newRun(questions);
    nextQuestion();
  }

  function nextQuestion(): void {
    stopAudio();
    // Only a run with every question answered gets here as over, since a new run has at least one.
    // Below this point a next question exists, which is why currentOf is taken as given.
    if (isOver(run)) {
      finishUnit({ right: run.correct, total: run.count });
      show('result');
      return;
    }
    run = wentOn(run);
    options = generateOptions(bank, choice, currentOf(run)!);
    hint = 'hintClick';
    shownAt = Date.now();
    show('practice');
    // The timer is set after show, which clears it. The setting is read from the store for each
    // question, so a change made in another tab counts from the next one.
    if (readText(safeStore(), readAloudKey) !== '0') soon = window.setTimeout(playAudio, beforeSound);
  }

  function give(answer: string): void {
    const question = currentOf(run);
    // answered would ignore a second answer too, but the tracker and the statistics below would
    // count it.
    if (!question || run.given !== undefined) return;
    stopAudio();
    run = answered(run, answer);
    const right = !!run.right;
    // The 10 has to match the points in rules.ts, which adds up the score on its own.
    window.LearningTracker?.answerQuestion(right, right ? 10 : 0);
    window.KorvaStats?.add({
      level: question.level.slice(3, 4),
      correct: right,
      ms: Date.now() - shownAt,
      vocab: question.words.map(wordKey),
    });
    draw();
    // The button exists only after draw. With the focus on it, Enter leads straight on.
    byId('nextBtn').focus({ preventScroll: true });
  }

  function backToStart(): void {
    stopAudio();
    show('start');
  }

  // Draws the bar and the page into two separate places. All three screens stay mounted and are
  // merely hidden, so each must cope with an empty run.
  function draw(): void {
    const isRunning = screen === 'practice';
    render(
      <Bar
        run={isRunning ? run : undefined}
        speed={settings.speed}
        toggleSpeed={() => set({ speed: nextSpeed(settings.speed) })}
        backToStart={backToStart}
      />,
      byId('listeningBar'),
    );
    render(
      <>
        <StartScreen
          hidden={screen !== 'start'}
          bank={bank}
          isLoading={isLoading}
          hears={hears()}
          settings={settings}
          selectMode={(mode) => set({ mode })}
          selectLevel={(level) => set({ level })}
          selectSpeed={(speed) => set({ speed })}
          startPractice={() => void startPractice()}
        />
        <PracticeScreen
          hidden={!isRunning}
          run={run}
          options={options}
          hint={hint}
          playAudio={playAudio}
          give={give}
          nextQuestion={nextQuestion}
        />
        <ResultScreen
          hidden={screen !== 'result'}
          run={run}
          path={path}
          startPractice={() => void startPractice()}
          backToStart={backToStart}
        />
      </>,
      byId('listening'),
    );
  }

  /** Ends with the page, and begins anew when the browser brings the page back. */
  function track(): void {
    const begin = () => window.LearningTracker?.start('listening-practice', 'all');
    begin();
    // The pending sound is cancelled along with the playing one, so that a page kept by the
    // browser does not begin to speak.
    addEventListener('pagehide', () => {
      clearTimeout(soon);
      stopAudio();
      if (window.LearningTracker?.isTracking()) window.LearningTracker.end();
    });
    whenBack(begin);
  }

  draw();
  languageMenu({ id: 'lxLang' });
  // Setting the hint is also what redraws the page, now in the new language.
  document.addEventListener('korva:locale-changed', () => setHint('hintClick'));
  window.speechSynthesis?.addEventListener?.('voiceschanged', draw);
  void voicesKnown(patience).then(() => {
    isWaiting = false;
    draw();
  });
  track();
  const take = (loaded: SentenceBank) => {
    bank = loaded;
    draw();
  };
  // take may already have received part of the bank before the whole arrives. isLoading changes
  // first, so that the draw inside take shows the numbers instead of the loading text.
  void loadSentenceDatabase(take).then((whole) => {
    isLoading = false;
    take(whole);
    const { totalSentences, official } = whole;
    console.info(`[listening] ${totalSentences} sentences, files for ${Object.keys(official).join(', ')}`);
  });
}
