/** Runs the set of a page in the frame of the practice centres. */
import { type ComponentChildren, render } from 'preact';
import { currentLocale, reloadWithLocale } from '@/i18n/t';
import type {} from '@/learner/follow';
import { safeStore } from '@/lib/device/storage';
import { whenReady } from '@/lib/page/ready';
import { lessonAddress, lessonNow } from '@/lib/progress/lesson-now';
import { metAt } from '@/lib/progress/met';
import { finishUnit, unitHere } from '@/lib/progress/path';
import { wordsDue } from '@/lib/progress/review-plans';
import { canHear, hush, maySpeak, speak, voicesKnown } from '@/lib/speech/chinese-voice';
import { partsOf } from '@/questions/explained';
import type { RawAnswer } from '@/questions/record';
import { bandOf } from '@/syllabus/levels';
import type { ActionProps } from '@/ui/action';
import { fetchWords, type Levels } from '../data';
import { type Item, type Sound, soundOf } from '../item';
import { nearest, wantedLevel } from '../level';
import type { PageName } from '../pages';
import { record } from '../record';
import { sets } from '../sets';
import { introduced } from '../sets/fitting';
import { moreQuick } from '../sets/quick';
import { keyOf, onlyDue } from '../sets/vocabulary';
import type {} from '../shell/shell';
import type { ShellState } from '../shell/state';
import { wayOf } from '../ways';
import { End, Notice, type Returning } from './end';
import { frameOf, wayBack } from './frame';
import { keptSeries } from './kept';
import { followKeys } from './keys';
import { knownWords } from './known-words';
import {
  begin,
  current,
  firstFromBelow,
  isJudged,
  isOver,
  isPassageKnown,
  judged,
  next,
  type Series,
  score,
  withLength,
  withOthers,
  without,
  wordsOf,
} from './series';
import { say } from './texts';
import { Run } from './view';

/** A right answer against the clock needs no second look. */
const glance = 700;

/** Voices are told so soon after a page opens, if ever. */
const patience = 400;

/**
 * A recording is enough by itself; a text without one needs a voice that can be heard here.
 */
const isAudible = ({ recording }: Sound) => !!recording || canHear();
/** Whether one can hear here what has to be heard for an answer. */
function canBeAsked(item: Item): boolean {
  const sound = soundOf(item);
  return !sound || isAudible(sound);
}

/** Two questions a minute. */
const countFor = ({ trainMinutes }: ShellState) => 2 * trainMinutes;

/**
 * Runs one page from its first item to the end screen. The show function puts up an item, settle
 * judges it and goOn leads to the next, until the series is over and end takes its place. Series
 * values are replaced at these steps, and settle and goOn also keep them on the device, so that a
 * series left in the middle can be taken up.
 */
export function startPractice(page: PageName, levels: Levels): void {
  const store = safeStore();
  const address = new URLSearchParams(location.search);
  const kept = keptSeries(page, address, store);
  const locale = currentLocale();
  const root = document.createElement('div');
  const words = knownWords(locale);
  const { readings } = words;
  const { isHome, ...back } = wayBack(address);

  let shell: InstanceType<NonNullable<typeof window.PracticeShell>>;
  let series: Series | undefined;
  // The level asked for. The series may have another, the nearest one that the page offers.
  let wanted = wantedLevel(address, store);
  // What has been entered but not judged yet. Once an item is judged, its answer is read from the
  // results of the series.
  let answer: RawAnswer = null;
  let held: string | undefined;
  let shownAt = 0;
  /** New words and explanations belong to the time of the answer that follows. */
  let countedAt = Date.now();
  // Shared by the clock of a question and the short glance after a right answer, so clearing it
  // stops whichever is running.
  let timer = 0;
  /** The learner still has words to meet at this level. */
  let isEarly = false;
  /** Who has just arrived on the page needs twice the time for the first word. */
  let isNew = true;

  const draw = (content: ComponentChildren) => {
    render(content, root);
    // Takes the place of whatever the frame has shown so far.
    shell.render();
  };
  // The name is also the key of the texts: "noVoice" has its title there and "noVoiceText" its
  // explanation.
  const notice = (
    name: 'nothingDue' | 'noVoice' | 'nothing' | 'tooEarly' | 'failed',
    to: Parameters<typeof Notice>[0]['next'],
  ) => draw(<Notice title={say(name)} text={say(`${name}Text`)} next={to} />);

  // Gives undefined if there is no fitting level or nothing can be asked. On the way it sets
  // isEarly, which the function nothing needs to choose its reason.
  async function makeSeries(state: ShellState): Promise<Series | undefined> {
    const level = nearest(wanted, Object.keys(levels));
    if (!level) return undefined;
    // Browsers may list their voices late. This wait has to come before canHear, whose answer
    // decides which questions are made.
    await voicesKnown(patience);
    const count = countFor(state);
    const hears = canHear() || 'recorded' in document.body.dataset;
    const met = await metAt(level, store);
    isEarly = met.ahead.length > 0;
    const path = unitHere();
    // The unit of the path counts if the series is at its level; otherwise the set is made without
    // one.
    const unit = path?.level === level ? path.unit : undefined;
    const items = await sets[page]!({ level, levels, locale, address, count, hears, met, unit });
    // The set knows whether the page can be heard as a whole, but a single item may still lack
    // both recording and voice.
    const askable = items.filter(canBeAsked);
    if (!askable.length) return undefined;
    const words = met.ahead.length ? await fetchWords(locale, level) : [];
    return begin(introduced(askable, met, words, level), level, locale);
  }

  // Takes up a kept series or makes a new one; "fresh" passes over what was kept. A failure shows
  // a notice whose button tries the same again.
  async function start(fresh: boolean): Promise<void> {
    const before = fresh ? undefined : kept.read();
    // A kept series holds items of one locale and level, so it is dropped from use when either has
    // changed.
    const goesOn = before?.locale === locale && before.level === nearest(wanted, Object.keys(levels));
    try {
      series = goesOn ? before : await makeSeries(shell.state);
    } catch (error) {
      console.warn(`[${page}]`, error);
      return notice('failed', { onClick: () => void start(fresh), children: say('retry') });
    }
    if (!series) return nothing();
    // The tracker is already running on the first start. After the end of a series it has been
    // stopped, and another round has to start it again.
    if (!window.LearningTracker?.isTracking()) window.LearningTracker?.start(page, series.level);
    show();
    // Not awaited, so the first item doesn't wait for the word lists. If they fail to load, the
    // practice goes on without their help.
    words.learn(series.level).catch(() => undefined);
    if (page === 'quick-practice') void addQuestions();
  }

  /** Questions that arrive later take the places that nobody has come to yet. */
  async function addQuestions(): Promise<void> {
    // The scripts that know the account run after this one.
    await new Promise((ready) => whenReady(() => ready(undefined)));
    if (!(await moreQuick()) || !series || isOver(series)) return;
    const others = (await makeSeries(shell.state))?.items ?? [];
    // Checked again because the learner may have finished while the questions were being made.
    if (!series || isOver(series)) return;
    series = withOthers(series, others);
    kept.keep(series);
  }

  function nothing(): void {
    // Page and types are joined so that one pattern covers both. An address without types adds
    // "null", which matches none of these words.
    const isHeard = /story|listen|speak_|shadow_/.test(page + address.get('types'));
    if (page === 'flash-practice' || onlyDue(address)) notice('nothingDue', newWords());
    else if (isHeard && !canHear()) notice('noVoice', toTraining);
    else if (isEarly) notice('tooEarly', toLearn());
    else notice('nothing', toTraining);
  }

  /** The item on screen as it comes up. */
  function show(): void {
    // A kept series may hold items that were made where a voice was there. Those that can't be
    // heard now are taken out before they come up.
    while (series && current(series) && !canBeAsked(current(series)!)) series = without(series);
    if (!series) return;
    if (isOver(series)) {
      end();
      return;
    }
    [answer, held] = [null, undefined];
    shownAt = Date.now();
    drawItem();
    scrollTo({ top: 0, behavior: 'instant' });
    const item = current(series)!;
    const field = root.querySelector<HTMLElement>('textarea, .pr-stem');
    // A series can be taken up at an item that was judged but not left. Then its result is shown,
    // without focus on the field, clock or voice.
    if (!isJudged(series)) field?.focus({ preventScroll: true });
    if (isJudged(series)) return;
    startClock();
    if (!isPassageKnown(series)) readAloud(soundOf(item));
  }

  // Starts the time of the item anew. Items without seconds have no clock, and neither has a
  // judged item or a hidden page.
  function startClock(): void {
    clearTimeout(timer);
    const item = series && current(series);
    if (!item?.seconds || isJudged(series!) || document.hidden) return;
    // Time running out counts as an answer of null. Ten seconds become 20,000 ms for somebody new
    // and 10,000 ms after the first answer.
    timer = window.setTimeout(() => settle(null), item.seconds * 1000 * (isNew ? 2 : 1));
  }
  // Nobody answers while the page is out of sight.
  document.addEventListener('visibilitychange', () => {
    // Whoever comes back gets the doubled time again. Hiding the page also passes here, and
    // startClock then just stops the clock.
    isNew = true;
    startClock();
  });

  function readAloud(sound: Sound | undefined): void {
    if (!sound?.text || !shell.state.autoRead || !isAudible(sound)) return;
    const play = () => speak(sound.text, { recording: sound.recording });
    // Browsers hold back sound until somebody has acted on the page. Until then the gate is shown,
    // and a click on it plays the text.
    if (maySpeak() || shell.state.audioUnlocked) {
      play();
      return;
    }
    document.getElementById('audioGate')!.hidden = false;
    // With "once", a later click on the gate doesn't repeat this text.
    document.getElementById('audioGateBtn')!.addEventListener('click', play, { once: true });
  }

  function drawItem(): void {
    const item = series && current(series);
    if (!series || !item) return;
    const told = { wanted: bandOf(wanted), level: bandOf(item.level) };
    // The note about another level belongs to the first item, unless the address asked for certain
    // words. Otherwise a note stands at the first item that comes from a lower level.
    const note =
      series.at === 0 && series.level !== wanted && address.get('words') === null
        ? say('newLevel', { ...told, level: bandOf(series.level) })
        : series.at === firstFromBelow(series)
          ? say('textFromBelow', told)
          : undefined;
    draw(
      <Run
        series={series}
        answer={isJudged(series) ? series.results[series.at]!.answer : answer}
        held={held}
        note={note}
        seconds={(item.seconds ?? 0) * (isNew ? 2 : 1)}
        set={set}
        check={() => settle(answer)}
        giveUp={() => settle(null)}
        next={goOn}
        glossOf={words.chosen}
      />,
    );
  }

  // Takes in what the learner enters. An instant way is settled as soon as its answer is complete;
  // others are redrawn and wait for the check. After the verdict nothing changes any more.
  function set(given: RawAnswer, nowHeld?: string): void {
    const item = series && current(series);
    if (!item || isJudged(series!)) return;
    [answer, held] = [given, nowHeld];
    const way = wayOf(item.rm);
    if (way.isInstant && way.isComplete(given, item, readings)) settle(given);
    else drawItem();
  }

  // Listeners sit on the root, which stays the same element while its content is redrawn, so they
  // are added once.
  followKeys(root);
  /** A line is finished with Enter; a text has several. Typing Chinese needs the key for itself. */
  root.addEventListener('keydown', (event) => {
    const item = series && current(series);
    const isLine = event.target instanceof HTMLTextAreaElement && event.target.rows < 6;
    if (!item || !isLine || event.key !== 'Enter' || event.isComposing || event.shiftKey) return;
    // Stops the line break even if the answer isn't complete yet and so isn't settled.
    event.preventDefault();
    if (wayOf(item.rm).isComplete(answer, item, readings)) settle(answer);
  });

  /** The answer counts. */
  function settle(given: RawAnswer): void {
    const item = series && current(series);
    // The clock, a click and a key can all lead here. Whichever comes second finds the item judged
    // and doesn't count again.
    if (!item || isJudged(series!)) return;
    clearTimeout(timer);
    isNew = false;
    const now = Date.now();
    const right = wayOf(item.rm).judge(given, item, readings);
    const result = { answer: given, right };
    // Two times are measured. After 12 seconds on a word that was only shown and 8 on its
    // question, "spent" grows by 8 seconds, while record gets 20.
    series = judged({ ...series!, spent: series!.spent + now - shownAt }, result);
    kept.keep(series);
    record(item, result, now - countedAt);
    countedAt = now;
    drawItem();
    // With the focus on the button, Enter leads on.
    document.getElementById('next')?.focus({ preventScroll: true });
    if (item.seconds && right) {
      // Returns before the answer is read aloud, as the next item is about to come. A wrong answer
      // stays until the learner goes on.
      timer = window.setTimeout(goOn, glance);
      return;
    }
    // Speaks if that is already allowed, so that the audio gate doesn't open over a verdict.
    if (maySpeak()) readAloud({ text: partsOf(item.analysis.text).zh });
  }

  function goOn(): void {
    if (!series || isOver(series)) return;
    // Without this, going on by hand during the glance would let the timer skip the following
    // item.
    clearTimeout(timer);
    hush();
    // What was only shown asks nothing.
    if (!isJudged(series)) series = judged(series, { answer: null, right: null });
    // The chosen length is passed in milliseconds, the unit of "spent": 15 minutes are 900,000.
    series = next(series, shell.state.trainMinutes * 60_000);
    kept.keep(series);
    show();
  }

  // Closes the series: the kept copy goes first, so a reload begins a new one, then the score is
  // reported and the returning words are shown.
  function end(): void {
    const done = series!;
    kept.drop();
    window.LearningTracker?.end();
    const { right, total } = score(done);
    // Read before the unit is finished, so the screen speaks of the unit that this series was done
    // for.
    const ofUnit = !!unitHere();
    finishUnit({ right, total });
    void window.KorvaProgressService?.follow();
    const returning = wordsOf(done).flatMap((word): Returning[] => {
      // The explanation of an item stands in for a word that the lists don't have, or that hasn't
      // been loaded.
      const own = done.items.map((item) => partsOf(item.analysis.text)).find(({ zh }) => zh === word);
      const parts = words.find(word) ?? own;
      const plan = window.KorvaVocab?.getEntry(keyOf({ text: word }));
      // A word without a review plan is left out. A graduated one loses its day, which puts it
      // last on the end screen.
      return parts && plan ? [{ ...parts, day: plan.graduated ? undefined : plan.nextDue }] : [];
    });
    const [main, other] = onward();
    draw(<End right={right} total={total} words={returning} ofUnit={ofUnit} next={main} other={other} />);
    scrollTo({ top: 0, behavior: 'instant' });
    root.querySelector<HTMLElement>('h2')?.focus({ preventScroll: true });
  }

  const toTraining = { href: 'training.html', children: say('toTraining') };
  const newWords = () => ({ href: `vocab-center.html?level=${wanted}&words=new`, children: say('learnNew') });

  /** Lessons are explained in French alone. */
  function toLearn(): ActionProps {
    const lesson = lessonNow(store);
    const goesOn = lesson.id && (lesson.begun || locale === 'fr');
    return goesOn ? { href: lessonAddress(lesson), children: say('continueLesson') } : newWords();
  }

  /** What to do after a series: the more useful first. */
  function onward(): [ActionProps, ActionProps] {
    const again = { id: 'again', onClick: () => void start(true), children: say('again') };
    // Who came from a lesson or the path is led back there first; from the training centre another
    // round comes first.
    if (!onlyDue(address)) return isHome ? [again, back] : [back, again];
    const learn = lessonNow(store).begun ? toLearn() : newWords();
    // While words are still due, another round of reviews comes before learning.
    return wordsDue(store) ? [again, learn] : [learn, back];
  }

  /** Another length or level, chosen in the settings, counts at once. */
  function followSettings(): void {
    document.getElementById('lvlRow')!.addEventListener('click', () => {
      // A click that leaves the level as it is must not throw away the running series. This needs
      // the shell to have updated its state before the click arrives here.
      if (shell.state.trainLevel === wanted) return;
      wanted = shell.state.trainLevel;
      void start(true);
    });
    document.getElementById('durRow')!.addEventListener('click', async () => {
      const count = countFor(shell.state);
      if (!series || isOver(series) || page === 'flash-practice') return;
      // If no further items can be made, the series is still fitted to the new length with those
      // it has.
      const spare = await makeSeries(shell.state).catch(() => undefined);
      series = withLength(series, count, spare?.items ?? []);
      drawItem();
    });
  }

  shell = new window.PracticeShell!({
    ...frameOf(page, address),
    renderPassage: (_state, place) => place(root),
  });
  followSettings();
  // Before it begins by itself.
  window.LearningTracker?.start(page, wanted);
  // Comes after the shell is built, since starting reads its state and draws into it.
  void start(false);

  reloadWithLocale();
}
