/*
 * Leads the learner through rounds of questions in one village. Once the bank is loaded, begin
 * reads the progress and builds a round; then ask, check and goOn take turns until the round is
 * over or the village is cleared. They share the variables of startVillage, and draw shows
 * whatever `screen` and `verdict` say at that moment, so these have to be set before it is called.
 */
import type {} from '@/home/study-stats';
import type {} from '@/learner/level-profile';
import type {} from '@/learner/tracker';
import { shuffled } from '@/lib/chance';
import { safeStore } from '@/lib/device/storage';
import type { Bank } from '../bank';
import type { LevelJudgeRecord } from '../engine/engine';
import {
  clearedFrom,
  isVillage,
  keepVerdict,
  last,
  nextOf,
  readProgress,
  scoreOf,
  type VillageProgress,
} from '../progress';
import { Notice } from '../question/notice';
import { followKeys, questionScreen, type Shown } from '../question/screen';
import { say, sayOnMap } from '../texts';
import { isOver, judged, next, type Round, roundOf } from './rules';
import { Cleared, Pause, QuestionScreen } from './view';

export function startVillage(v: number): void {
  const store = safeStore();
  let bank: Bank;
  let round: Round;
  let progress: VillageProgress;
  let shown: Shown;
  // Undefined while the question is open. check and goOn both test it, so a question is judged
  // once and can't be left unjudged.
  let verdict: LevelJudgeRecord | undefined;
  // Set by the answer that clears the village and kept until goOn, so the explanation is still
  // shown first.
  let hasCleared = false;
  let screen: 'question' | 'pause' | 'cleared' | 'unwritten' = 'question';

  const { draw, start, show, arrive } = questionScreen(
    (loaded) => {
      // begin reads `bank`, so it has to be set first.
      bank = loaded;
      begin();
    },
    () => {
      // There may be no such level when v is no village, hence the test before the name is read
      // below.
      const village = bank.data.LEVELS[v]!;
      if (screen === 'unwritten')
        return (
          <Notice
            title={isVillage(v) ? village.name : sayOnMap('title')}
            text={sayOnMap('unwritten')}
            next={{ href: 'level-map.html', children: say('toMap') }}
          />
        );
      if (screen === 'pause')
        return <Pause village={village} round={round} progress={progress} goOn={begin} />;
      if (screen === 'cleared') {
        const onward = v < last ? bank.data.LEVELS[v + 1] : undefined;
        return <Cleared village={village} onward={onward} isWritten={!!bank.data.BANK[v + 1]} />;
      }
      // draw stays the same function throughout, as `changed` must: Asked adds its listeners again
      // for each new one.
      const { engine } = bank;
      return (
        <QuestionScreen
          {...{ engine, shown, round, progress, check, changed: draw }}
          judged={verdict}
          next={goOn}
        />
      );
    },
  );

  function begin(): void {
    const entries = bank.entriesOf(v);
    if (!entries.length) {
      screen = 'unwritten';
      draw();
      return;
    }
    // Read again for every round, so that verdicts from the last one decide what is still open.
    progress = readProgress(store).villages[v]!;
    // roundOf keeps the order among equals, so shuffling first varies which questions are taken.
    round = roundOf(shuffled(entries), progress);
    window.LearningTracker?.start('level-map', level());
    ask();
  }
  const level = () => String(window.KorvaLevelProfile?.villageToHsk(v) ?? 1);

  function ask(): void {
    screen = 'question';
    // Cleared before drawing, or the new question would be marked with the old verdict.
    verdict = undefined;
    shown = show(round.entries[round.at]!);
    draw();
    arrive('.le-dict-input, #question');
  }

  // Serves both a given answer and giving up, where nothing has been entered.
  function check(): void {
    if (screen !== 'question' || verdict) return;
    const { engine } = bank;
    const { item, entry, since } = shown;
    verdict = engine.judge(item);
    const { right } = verdict;
    if (right) engine.sndRight();
    else engine.sndWrong();
    round = judged(round, right);
    const { isNew, ...now } = keepVerdict(store, v, entry.id, right);
    // Has to be set before tellAccount, which takes its score from here.
    progress = now;
    hasCleared ||= isNew;
    if (isNew) tellAccount();
    window.KorvaStats?.add({ level: level(), correct: right, ms: Date.now() - since });
    window.LearningTracker?.answerQuestion(right, right ? 10 : 0);
    draw();
    document.getElementById('next')?.focus({ preventScroll: true });
  }

  /** The way goes on from the next village, unless the learner is further already. */
  function tellAccount(): void {
    // Having cleared village 3 while standing in 5, the learner gets to = 4 and nothing is sent.
    // `done` can't be 0 here, as clearing takes enough answers.
    const to = nextOf(v);
    if (readProgress(store).current >= to) return;
    const { done, right } = scoreOf(progress);
    void window.KorvaLevelProfile?.saveLevel(to, {
      source: clearedFrom,
      acc: Math.round((100 * right) / done),
      right,
      total: done,
    });
  }

  function goOn(): void {
    if (!verdict) return;
    round = next(round);
    // Clearing ends the round at once, even with questions left in it.
    if (!hasCleared && !isOver(round)) {
      ask();
      return;
    }
    window.LearningTracker?.end();
    // Chosen before the flag is reset, or the pause would always come.
    screen = hasCleared ? 'cleared' : 'pause';
    hasCleared = false;
    draw();
    arrive('h1');
  }

  // Enter on an empty line must not count as giving up.
  followKeys(() => bank.engine.hasAnswer(shown.item) && check());
  start();
}
