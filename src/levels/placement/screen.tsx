/** Runs the placement test: intro, questions, result. */
import { render } from 'preact';
import type {} from '@/home/study-stats';
import type {} from '@/learner/level-profile';
import type { LearnerKey } from '@/lib/device/keys';
import { isRecord, readList, safeStore, writeJson } from '@/lib/device/storage';
import type { Locale } from '@/lib/locale';
import { byId } from '@/lib/page/by-id';
import { digitsChoose } from '@/lib/page/digits-choose';
import { loadScript } from '@/lib/page/load-script';
import { whenBack } from '@/lib/page/when-back';
import { chooseLevel } from '@/lib/progress/lesson-now';
import { setLevel, trainAfterFailing, villageOf } from '@/lib/progress/own-level';
import {
  keepProven,
  lastResult,
  type PlacementResultRecord,
  provenLevel,
  resultKey,
} from '@/lib/progress/placement';
import { wordKey } from '@/lib/progress/review-key';
import { canHear, hush, speak, voicesKnown } from '@/lib/speech/chinese-voice';
import { PlayBar } from '@/ui/play-bar';
import { standAt } from '../map/progress';
import { itemFor, type PlacementItemRecord, soundOf } from './item';
import { type Answer, judge } from './judge';
import { Told } from './parts';
import { Question, type SoundState } from './question-view';
import { Result, trainingFor } from './result-view';
import {
  advance,
  begin,
  type Decision,
  decide,
  isLast,
  isOver,
  modeOf,
  type Test,
  withoutSound,
} from './rules';
import { curLang, say, T } from './texts';

/**
 * The address is relative, so it is looked up beside the page that runs the test.
 */
const bankFile = 'placement-bank-v1.json?v=20261026a';

/** The sources of the questions that were answered last, the latest at the end. */
const latelyKey = 'korv_level_test_asked' as LearnerKey<'laterLast'>;
/** Two checks of a level. */
const latelyMost = 40;

/** Some browsers tell their voices only after a moment; nobody waits longer for them. */
const patience = 400;
/** Nor for an account that is slow to take a level. */
const patienceWithAccount = 2000;

/**
 * Both are set at the end of `startPlacement` and read its variables through the closure.
 */
declare global {
  interface Window {
    /** For scripts that try the test from outside. */
    __LT?: { state(): Record<string, unknown> };
    /** Repaints the test after a change of language. */
    __ltRelang?(): void;
  }
}

/**
 * `fetch` also resolves for answers such as 404, so the status is checked here and thrown for
 * `start` to catch. JSON without an `items` list gives an empty bank instead of an error. The
 * items themselves are not checked.
 */
async function loadBank(): Promise<PlacementItemRecord[]> {
  const answer = await fetch(bankFile);
  if (!answer.ok) throw new Error(`${bankFile}: ${answer.status}`);
  const bank: unknown = await answer.json();
  return isRecord(bank) && Array.isArray(bank['items']) ? bank['items'] : [];
}

/** What judges the answers. A bad connection may have kept it away when the page was opened. */
async function loadGrader(): Promise<void> {
  // The page normally loads both scripts itself, so this usually returns at once.
  if (window.UnifiedGrader) return;
  // The two are loaded one after the other: the grader is asked for only when the engine is there.
  if (!window.QE) await loadScript('question-engine.js');
  await loadScript('unified-grader.js');
}

/**
 * All state of a run lives in the variables below, and `draw` shows whatever they hold, so each
 * change needs a `draw` after it. `test` is replaced, not altered, by what the rules return. The
 * usual round is `ask`, `submit`, `goOn` and back to `ask`, until no question is left and `finish`
 * takes over.
 */
export function startPlacement(): void {
  const store = safeStore();
  const mode = modeOf(new URLSearchParams(location.search));
  const quiz = byId('quizWrap');
  let test: Test | undefined;
  let bankSize = 0;
  let failures = 0;
  let startedAt = 0;
  let shownAt = 0;
  let answer: Answer = '';
  // Undefined while the question is open. Once it is true or false, the answer can't be changed or
  // handed in again, and `goOn` may move on.
  let verdict: boolean | undefined;
  let sound: SoundState = 'silent';
  let locale: Locale = curLang();

  // Gives something falsy before the start and after the last question, so callers need a single
  // check for both.
  const current = () => test && !isOver(test) && test.queue[test.idx];
  const show = (area: 'introWrap' | 'quizWrap' | 'resultWrap') => {
    for (const id of ['introWrap', 'quizWrap', 'resultWrap']) byId(id).hidden = id !== area;
  };

  // Serves the first view, loading, a failed try and a change of language alike, because it reads
  // the button's state and `failures` afresh.
  function paintIntro(): void {
    const { target, name } = mode;
    byId('introTitle').textContent = target
      ? T('targetTitle', { lv: target })
      : T(name === 'quick' ? 'quickTitle' : 'testTitle');
    byId('introDesc').textContent = T(target ? 'targetDesc' : name === 'quick' ? 'quickDesc' : 'desc');
    byId('statQ').textContent = String(mode.size * mode.count);
    byId('statMin').textContent = target ? '7' : name === 'quick' ? '4' : '8';
    byId('statQName').textContent = T('qLabel');
    byId('statMinName').textContent = T('minute');
    byId('statTypesName').textContent = T('typeLabel');
    const button = byId<HTMLButtonElement>('startBtn');
    // The order matters: loading hides all else, and a failure before makes the button offer
    // another try even in a check of one level.
    byId('startBtnTxt').textContent = button.disabled
      ? T('loading')
      : T(failures ? 'retry' : target ? 'targetHint' : 'start');
    // One note for each failed try. The box is a status region, so a second failure adds a
    // paragraph that can be announced, where the same text again would change nothing.
    render(
      Array.from({ length: failures }, (_, i) => (
        <p key={i} class="note note-wrong">
          {T('loadFail')}
        </p>
      )),
      byId('loadFailures'),
    );
    paintLastResult();
  }

  function paintLastResult(): void {
    // A check of one level doesn't show the result of an earlier test.
    const last = mode.target ? undefined : lastResult(store);
    const box = byId('lastResultBox');
    box.hidden = !last;
    if (!last) return;
    render(
      <>
        📌 <Told text="lastResult" lv={last.level} date={last.at.slice(0, 10)} />
        <a href={trainingFor(last.level)} onClick={() => chooseLevel(String(last.level), store)}>
          {T('startLearn', { lv: last.level })} →
        </a>
      </>,
      box,
    );
  }

  // Runs again for each new try. The button is disabled before anything is awaited, so a second
  // click can't start a second run.
  async function start(): Promise<void> {
    const button = byId<HTMLButtonElement>('startBtn');
    button.disabled = true;
    paintIntro();
    let bank: PlacementItemRecord[];
    try {
      // All three run side by side, and one rejection ends the try. The result of `voicesKnown` is
      // dropped: it is awaited only so that `canHear` is asked after the voices had time to
      // appear.
      [bank] = await Promise.all([loadBank(), loadGrader(), voicesKnown(patience)]);
    } catch (error) {
      console.warn('[level-test]', error);
      // Counted before painting, since `paintIntro` takes the notes and the button's text from it.
      failures++;
      button.disabled = false;
      paintIntro();
      return;
    }
    bankSize = bank.length;
    // Without a Chinese voice, what only the device can say is left out.
    const canAsk = (item: PlacementItemRecord) => canHear() || !!soundOf(item)?.refId || !soundOf(item);
    // With no voice, an item whose sound has a `refId` stays, one whose sound has none goes, and
    // one without any sound stays.
    test = begin(mode, bank.filter(canAsk), readList(store, latelyKey).map(String));
    if (!test.queue.length) {
      quiz.hidden = false;
      quiz.textContent = T('loadFail');
      return;
    }
    startedAt = Date.now();
    // Removes the page's own link back, whose place the `PlayBar` takes in `draw`.
    byId('testBar').replaceChildren();
    // Must come before `ask`: nothing inside a hidden section can take the focus.
    show('quizWrap');
    ask();
  }

  /** The current question as it comes up. */
  function ask(): void {
    // `advance` or `withoutSound` may have left no further question; then the test ends here.
    const item = current();
    if (!item) {
      finish();
      return;
    }
    hush();
    // The empty answer has the shape of the question: a list where several options are chosen or
    // put in order, a string elsewhere.
    answer = item.responseMode === 'select_multi' || item.responseMode === 'order' ? [] : '';
    [verdict, sound, shownAt] = [undefined, 'silent', Date.now()];
    // Draws first, because the stem that takes the focus below has to exist.
    draw();
    scrollTo({ top: 0, behavior: 'instant' });
    quiz.querySelector<HTMLElement>('.lt-stem')?.focus({ preventScroll: true });
  }

  // Giving up comes through here too, with an empty answer. The check of `verdict` lets a question
  // count only once, however often the button or a key fires.
  function submit(given: Answer): void {
    const item = current();
    if (!item || verdict !== undefined) return;
    hush();
    answer = given;
    // Judged against the item in the language shown, the same form that `draw` hands to the view.
    verdict = judge(itemFor(item, curLang()), given);
    // With 40 sources kept already, the new one makes 41 and the oldest falls out. `begin` gets
    // this list at the next start.
    writeJson(store, latelyKey, [...readList(store, latelyKey), item.sourceRef].slice(-latelyMost));
    window.KorvaStats?.add({
      level: String(item.level),
      correct: verdict,
      ms: Date.now() - shownAt,
      vocab: (item.words ?? []).map(wordKey),
    });
    // The button is looked up only after the drawing that shows the verdict, so that the keyboard
    // can go straight on.
    draw();
    byId('mainBtn').focus({ preventScroll: true });
  }

  function goOn(): void {
    if (!test || verdict === undefined) return;
    test = advance(test, verdict);
    ask();
  }

  // `sound` goes from silent to playing, and `onEnd` brings it back to silent, or to failed if
  // nothing was heard.
  function play(): void {
    const item = current();
    const material = item && soundOf(item);
    if (!material) return;
    sound = 'playing';
    draw();
    speak(material.say ?? '', {
      recording: material.refId && `../${material.refId}`,
      onEnd(silent) {
        // The end may be told late, when another question is up or `ask` has reset the sound.
        // Without this check it would change the state of the wrong question.
        if (current() !== item || sound !== 'playing') return;
        sound = silent ? 'failed' : 'silent';
        draw();
      },
    });
  }

  function draw(): void {
    const item = current();
    if (!test || !item) return;
    const { queue, idx, log, segNo } = test;
    render(
      <PlayBar
        exit={{
          href: 'level-center.html',
          'aria-label': say('exit'),
          onClick: (event) => {
            // Before the first answer there is nothing to lose, so the link works without asking.
            if (log.length && !confirm(say('leave'))) event.preventDefault();
          },
        }}
        progress={{ done: idx, of: queue.length, label: say('progress') }}
      >
        <span class="lt-place">{T('ofQ', { x: idx + 1, y: queue.length })}</span>
      </PlayBar>,
      byId('testBar'),
    );
    // The key gives each question a fresh component, so nothing typed or chosen in the one before
    // is carried over.
    render(
      <Question
        key={item.id}
        item={itemFor(item, curLang())}
        stage={mode.target ? undefined : { x: segNo + 1, y: mode.count }}
        answer={answer}
        verdict={verdict}
        isLast={isLast(test)}
        sound={sound}
        set={(given) => {
          // What was judged has to stay on show, so later changes are ignored.
          if (verdict !== undefined) return;
          answer = given;
          draw();
        }}
        submit={() => submit(answer)}
        giveUp={() => submit('')}
        next={goOn}
        play={play}
        other={() => {
          // `draw` has returned already if there is no test, hence the `!`. The question that is
          // current in the new test starts afresh.
          test = withoutSound(test!);
          ask();
        }}
      />,
      quiz,
    );
  }

  /** From now on this is the learner's level everywhere. A check that failed has told the account nothing yet. */
  async function learn(event: Event, { level, passed }: Decision): Promise<void> {
    chooseLevel(String(level), store);
    const profile = window.KorvaLevelProfile;
    // In all other cases the link is simply followed. Only a failed check with the account's
    // script present has to save first, and the link must be stopped before the first `await`, as
    // the browser would have followed it by then.
    if (!mode.target || passed || !profile) return;
    event.preventDefault();
    // Saving gets two seconds at most; after that the page moves on without waiting for it.
    await Promise.race([
      profile.saveLevel(villageOf(level)),
      new Promise((done) => setTimeout(done, patienceWithAccount)),
    ]);
    location.href = trainingFor(level);
  }

  // Keeps the result on the device first, then tells the account without waiting, and shows the
  // result last.
  function finish(): void {
    const decision = decide(test!);
    const { level, right, total, acc, bySkill } = decision;
    const seconds = Math.round((Date.now() - startedAt) / 1000);
    const at = new Date().toISOString();
    const record: PlacementResultRecord = {
      level,
      deep: false,
      right,
      total,
      acc,
      bySkill,
      mode: mode.name,
      at,
    };
    // A check of one level can't lower what is proven: with 5 stored and 3 proven now, 5 is handed
    // on. A full or quick test hands on its own finding, here 3.
    keepProven(store, mode.target ? Math.max(decision.proven, provenLevel(store)) : decision.proven);
    writeJson(store, resultKey, record);
    const profile = window.KorvaLevelProfile;
    if (mode.target && !decision.passed) trainAfterFailing(store, String(level));
    else setLevel(store, String(level));
    // The account hears of a placement with its figures, and of a passed check as a new level.
    // After a failed check it hears nothing until the learner follows the link, which `learn`
    // handles.
    if (!mode.target) void profile?.saveLevel(villageOf(level), { source: 'placement', acc, right, total });
    else if (decision.passed) {
      standAt(store, level);
      void profile?.saveProfile({ hskLevel: level });
    }
    render(null, byId('testBar'));
    render(
      <Result
        decision={decision}
        mode={mode}
        seconds={seconds}
        retake={() => location.reload()}
        learn={(event) => void learn(event, decision)}
      />,
      byId('resultWrap'),
    );
    // Shown before the heading gets the focus, which a hidden one couldn't take.
    show('resultWrap');
    scrollTo({ top: 0, behavior: 'instant' });
    byId('resultWrap').querySelector('h1')?.focus({ preventScroll: true });
  }

  // Each call reads the variables anew. Before the start it gives an empty queue and the level at
  // which the mode begins.
  window.__LT = {
    state: () => ({
      queue: (test?.queue ?? []).map(({ id, type, level, responseMode: rm, correct, options }) => ({
        id,
        type,
        level,
        rm,
        correct,
        options,
      })),
      idx: test?.idx ?? 0,
      level: test?.level ?? mode.start,
      segNo: test?.segNo ?? 0,
      segCount: mode.count,
      segSize: mode.size,
      answered: test?.log.length ?? 0,
      bankSize,
      target: !!mode.target,
      quick: mode.quick,
    }),
  };
  window.__ltRelang = () => {
    // The runtime also reports the language that shows already; that costs nobody what he has typed.
    const changed = locale !== curLang();
    locale = curLang();
    paintIntro();
    // The quiz is hidden before the start and after the end, when only the intro needed new texts.
    if (!changed || quiz.hidden || !current()) return;
    // An open question is asked again with an empty answer and a new start of its time; a judged
    // one is only redrawn, so its verdict stays.
    if (verdict === undefined) ask();
    else draw();
  };

  paintIntro();
  byId('startBtn').addEventListener('click', start);
  digitsChoose(quiz, '.option');
  // A page that the browser brings back may belong to another learner by now.
  whenBack(() => location.reload());
}
