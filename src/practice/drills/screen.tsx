/** The drill of a level: its types, a series of questions, and the result. */
import { render } from 'preact';
import type {} from '@/home/study-stats';
import { languageMenu } from '@/i18n/language-menu';
import { currentLocale, t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { digitsChoose } from '@/lib/page/digits-choose';
import { whenBack } from '@/lib/page/when-back';
import { metAt } from '@/lib/progress/met';
import { wordKey } from '@/lib/progress/review-key';
import { canHear, speak, voicesKnown } from '@/lib/speech/chinese-voice';
import type { Parts } from '@/questions/explained';
import type {} from '@/speech/player/korva-audio';
import { knownWords } from '../run/known-words';
import { neededBy } from '../sets/fitting';
import { understood } from '../understood';
import { Bar } from './bar';
import { type Feedback, feedbackOf } from './feedback';
import { type Answer, grade } from './grading';
import { type DrillFile, type DrillItem, isHeard, spokenBy } from './item';
import { PracticeScreen, type SoundState } from './question-view';
import { ResultScreen } from './result-view';
import {
  advanced,
  atFirst,
  begun,
  chosenTypes,
  doneCount,
  isOver,
  judged,
  restored,
  skipped,
  type UnitDrillState,
  withTypes,
} from './rules';
import { type Loaded, StartScreen } from './start-view';
import { unitStats } from './stats';
import type {} from './stem';

const LITE_V = '20261002b';

/** A beginner of the level is asked the first questions of the course, as many as a series can have. */
const longestSeries = 50;

/** Some browsers tell their voices only after a moment; nobody waits longer for them. */
const patience = 400;

/**
 * Throws on a bad status and on a file without items, so that `load` has one way to fail for both.
 */
async function fetchItems(level: string): Promise<DrillFile> {
  const answer = await fetch(`${level}-questions-lite.json?v=${LITE_V}`, { cache: 'no-store' });
  if (!answer.ok) throw new Error(`${answer.status}`);
  const file: DrillFile = await answer.json();
  if (!file.items?.length) throw new Error('no items');
  return file;
}

/** The words of a level in the language of its items. */
function wordsFor(level: string) {
  const words = knownWords(currentLocale() === 'fr' ? 'fr' : 'en');
  // "hsk3" gives "3". The words arrive later while the object is returned at once; a failed load
  // is swallowed because they only add to the verdict.
  words.learn(level.slice(3)).catch(() => undefined);
  return words;
}

/** `level` is one of "hsk3" to "hsk7", `label` its name. */
export function startDrill(level: string, label: string): void {
  const stats = unitStats(level);
  // This and the variables below are all that the screens are drawn from. Changing one shows
  // nothing until `draw` runs.
  let state = atFirst;
  let file: Loaded = 'loading';
  let screen: 'start' | 'practice' | 'result' = 'start';
  let stem = '';
  let sound: SoundState = 'play';
  let silent = false;
  let feedback: Feedback | undefined;
  let chosen: Parts | undefined;
  let words = wordsFor(level);
  let shownAt = 0;

  /** What the learner has met, or comes next. */
  let inReach: DrillItem[] = [];

  /** Without a Chinese voice, what only the device can say is left out. */
  const audible = (items: DrillItem[]) => (canHear() ? items : items.filter((item) => !spokenBy(item)));
  // Worked out anew on each call, because `canHear` can change when voices arrive late.
  const available = (): DrillItem[] => audible(inReach);

  const update = (next: UnitDrillState) => {
    state = next;
    draw();
  };
  const save = () => window.KorvAssist?.saveSeries(level, state);

  // Sound can come from the player or straight from the device's speech, so both are stopped.
  function stopCur(): void {
    window.KorvaAudio?.stop();
    window.speechSynthesis?.cancel();
  }

  // Draws before anything else, since a section that is still hidden can't take the focus that
  // `nextQuestion` sets afterwards.
  function show(name: typeof screen): void {
    screen = name;
    draw();
    scrollTo({ top: 0, behavior: 'instant' });
  }

  function startPractice(): void {
    if (typeof file !== 'object') return;
    // Held apart from `state` until it is known to have items, so that a refused start leaves the
    // present state alone.
    const next = begun(state, available());
    if (!next.pool.length) {
      alert(t(next.types.length ? 'learn.unit.noQAlert' : 'learn.unit.pickTypeAlert'));
      return;
    }
    state = next;
    window.KorvAssist?.clearSeries(level);
    nextQuestion();
  }

  // The one way forward for a new, a resumed and a skipped series. The end is checked first,
  // because `advanced` reads the item at `idx` and needs one there.
  function nextQuestion(): void {
    stopCur();
    if (isOver(state)) {
      showResult();
      return;
    }
    state = advanced(state, currentLocale());
    const { stem: given } = state.current!;
    // Translated once as the question comes up, and kept as it is until the next one. Without the
    // translator the item's own instruction is shown.
    stem = window.KorvStem?.translate(given) ?? given ?? '';
    [sound, silent, feedback, shownAt] = ['play', false, undefined, Date.now()];
    // The item is still open, so `saveSeries` keeps `idx` less 1 and a reload asks the same
    // question again.
    save();
    show('practice');
    byId('stemArea').focus({ preventScroll: true });
  }

  function play(): void {
    const { current } = state;
    const first = current?.materials[0];
    if (!first || !('kind' in first)) return;
    const refId = first.refId ?? '';
    sound = 'playing';
    silent = false;
    draw();
    // The text of a recording stays away: the device would read out what is to be written.
    window.KorvaAudio?.play(
      { refId, alt: refId ? '' : first.say },
      {
        playbackRate: 1,
        onEnd(isSilent) {
          // A late end is ignored when another item is on screen or when an answer has already set
          // the sound to `replay`.
          if (state.current?.id !== current!.id || sound !== 'playing') return;
          sound = 'replay';
          silent = !!isSilent && !state.answered;
          draw();
        },
      },
    );
  }

  function give(answer: Answer, text: string): void {
    const item = state.current;
    // Counts an answer once: a second click or key press finds `answered` set and changes neither
    // score nor statistics.
    if (!item || state.answered) return;
    stopCur();
    if (sound === 'playing') sound = 'replay';
    silent = false;
    const right = grade(item, answer);
    stats.add(right);
    window.KorvaStats?.add({
      level: String(item.level ?? level.slice(3)),
      correct: right,
      ms: Date.now() - shownAt,
      vocab: (item.words ?? []).map(wordKey),
    });
    feedback = feedbackOf(item, right, text, window.KORV_PY);
    // Looked up only for a wrong choice of one option; a right answer clears the word of an
    // earlier question.
    chosen = !right && item.rm === 'select_one' ? words.find(text) : undefined;
    // Drawn before the focus moves below, as `nextBtn` sits in a section that is hidden until
    // there is feedback. The save that follows finds the item done and keeps the place behind it,
    // so a reload goes on with the next question.
    update(judged(state, right));
    save();
    byId('nextBtn').focus({ preventScroll: true });
  }

  function skip(): void {
    // `skipped` moves `idx` back by one and takes the item out, so the following item slides into
    // its place. At place 3 of 10 the series goes on at place 3 of 9.
    state = skipped(state);
    nextQuestion();
  }

  function showResult(): void {
    window.KorvAssist?.clearSeries(level);
    feedback = undefined;
    // Nothing was answered when every question had to be skipped.
    show(doneCount(state) ? 'result' : 'start');
  }

  // The kept series is not cleared here, so a later load of the page can take it up again.
  function backToStart(): void {
    stopCur();
    show('start');
  }

  function restoreSeries(): void {
    const kept = window.KorvAssist?.loadSeries(level);
    if (!kept) return;
    // Looks through the whole file and not just `inReach`, so that items already in the series
    // aren't dropped for being out of reach now.
    const next = restored(state, kept, typeof file === 'object' ? audible(file.items) : []);
    if (!next) {
      window.KorvAssist?.clearSeries(level);
      return;
    }
    state = next;
    // Read before `nextQuestion`, which moves `idx`: on the last item it would be over afterwards
    // although a question is open.
    const goesOn = !isOver(state);
    nextQuestion();
    if (goesOn) window.KorvAssist?.toast(`Série reprise — ${doneCount(state)} / ${state.pool.length}`, 3200);
  }

  function draw(): void {
    const isRunning = screen === 'practice';
    document.title = `${label} ${t('learn.unit.unitTraining')} — KorvaNest`;
    render(<Bar title={label} state={isRunning ? state : undefined} leave={backToStart} />, byId('drillBar'));
    render(
      <>
        <StartScreen
          hidden={screen !== 'start'}
          file={file}
          items={available()}
          state={state}
          stats={stats.read()}
          hears={canHear() || available().some(isHeard)}
          flip={(type) => {
            const types = chosenTypes(state);
            // Turns over exactly one type: for the flipped one the comparison gives the opposite
            // of its present state, for the others the same state as before.
            update(withTypes(state, (one) => (one === type) !== types.includes(one)));
          }}
          setAllTypes={(on) => update(withTypes(state, () => on))}
          setSize={(size) => update({ ...state, size })}
          start={startPractice}
        />
        <PracticeScreen
          hidden={!isRunning}
          state={state}
          stem={stem}
          sound={sound}
          silent={silent}
          feedback={feedback}
          chosen={chosen}
          play={play}
          skip={skip}
          give={give}
          next={nextQuestion}
          say={canHear() ? (text) => speak(text) : undefined}
        />
        <ResultScreen
          hidden={screen !== 'result'}
          state={state}
          again={startPractice}
          toTypes={backToStart}
        />
      </>,
      byId('drill'),
    );
  }

  async function load(): Promise<void> {
    try {
      // All three run side by side; if one rejects, the page shows the failed state.
      const [fetched, met] = await Promise.all([
        fetchItems(level),
        metAt(level.slice(3)),
        voicesKnown(patience),
      ]);
      inReach = understood(fetched.items, neededBy, met, longestSeries);
      file = fetched;
    } catch (error) {
      console.warn(`[${level}]`, error);
      file = 'failed';
      draw();
      return;
    }
    window.KORV_PY = window.KorvAssist?.buildPinyinMap(file.items);
    draw();
    // Needs `file` to be set, as the kept ids are matched against its items.
    restoreSeries();
  }

  draw();
  languageMenu({ id: 'unLang' });
  digitsChoose(byId('drill'), '.opt-btn');
  document.addEventListener('korva:locale-changed', () => {
    if (sound === 'replay') sound = 'play';
    words = wordsFor(level);
    draw();
  });
  // Voices that come late bring their dictations.
  window.speechSynthesis?.addEventListener?.('voiceschanged', draw);
  // A page that the browser brings back may belong to another learner by now.
  whenBack(() => location.reload());
  void load();
}
