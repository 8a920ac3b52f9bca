/*
 * Connects the level buttons and the three figures to the learner's records. `draw` reads the
 * current level, marks its button and has the figures counted; it runs at the start, on return to
 * the page, when progress arrives and after a choice. Choosing stores the level on the device
 * first and then offers it to the account. The returned choice lets the caller see whether a level
 * is marked.
 */
import type {} from '@/home/study-stats';
import { t } from '@/i18n/t';
import type {} from '@/learner/level-profile';
import type {} from '@/learner/report-service';
import { safeStore } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { whenBack } from '@/lib/page/when-back';
import { whenProgressArrives } from '@/lib/progress/arrived';
import { chooseLevel, lessonNow } from '@/lib/progress/lesson-now';
import { wordsMetAt } from '@/lib/progress/met';
import { ownLevel, villageOf } from '@/lib/progress/own-level';
import { singleChoice } from './choices';
import { notify } from './form';
import { learned } from './learned';

/** Lets learners choose their level, and tells what they have learned. */
export function showLevel() {
  const levels = singleChoice('data-level', choose);
  /** The account counts the days on all devices. */
  let daysInAccount = 0;

  async function choose(level: string): Promise<void> {
    chooseLevel(level);
    draw();
    // Without the profile service there is no answer, which counts as not saved. An unsynced
    // answer fails just for `CLOUD_FAILED`.
    const answer = await window.KorvaLevelProfile?.saveLevel(villageOf(Number(level)));
    // Guests keep it on the device.
    const isSaved = answer?.ok && (answer.synced || answer.reason !== 'CLOUD_FAILED');
    notify(isSaved ? t('auth.profile.levelSaved', '水平已保存') : notSaved());
  }

  function draw(): void {
    const { begun, level } = lessonNow();
    // A level that is merely assumed isn't marked, so `value()` stays empty and the profile page
    // can fill in the account's level. Marking it this way doesn't call `onChoice`, so drawing
    // never saves.
    if (begun || ownLevel(safeStore())) levels.choose(level);
    void tell(level);
  }

  async function tell(level: string): Promise<void> {
    // If the words can't be loaded, the figures are still shown, with what the statistics know.
    const met = await wordsMetAt(level).catch(() => []);
    const { words, lessons, days } = learned(level, met, window.KorvaStats);
    byId('learnedWords').textContent = String(words);
    byId('learnedLessons').textContent = String(lessons);
    // The larger count wins rather than the sum, as the same days may be in both: 2 here and 5 in
    // the account show 5.
    byId('learnedDays').textContent = String(Math.max(days, daysInAccount));
  }

  draw();
  whenBack(draw);
  whenProgressArrives(draw);
  void window.KorvaReportService?.getLearningStats().then((answer) => {
    // A failed answer or a value that isn't a number becomes 0, which leaves the device's count in
    // place.
    daysInAccount = (answer.ok && Number(answer.stats['study_days'])) || 0;
    draw();
  });
  return levels;
}

export const notSaved = () => t('auth.profile.notSaved', '未能保存到你的账户，请检查网络后重试');
