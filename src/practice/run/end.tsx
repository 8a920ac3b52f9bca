/** The end of a series: what was right, and when its words come back. */

import { dayKey, daysBetween } from '@/lib/day';
import { isEnough } from '@/lib/progress/path';
import { speak } from '@/lib/speech/chinese-voice';
import type { Parts } from '@/questions/explained';
import type { ActionProps } from '@/ui/action';
import { AppState } from '@/ui/app-state';
import { Dock } from '@/ui/dock';
import { Seal } from '@/ui/seal';
import { Sound } from '@/ui/sound';
import { Tally } from '@/ui/tally';
import { say } from './texts';

/**
 * A word with the day of its next review. No day means that it is known for good.
 */
export type Returning = Parts & { day?: string };

/**
 * Date carries days beyond the end of a month over, so one day after the 31st is the 1st. Counting
 * calendar days instead of milliseconds keeps this right when the clocks change.
 */
const dayAfter = (days: number, now: Date) =>
  dayKey(new Date(now.getFullYear(), now.getMonth(), now.getDate() + days));

/**
 * Names a day as seen from now. The order of the tests matters: the empty day would also pass as
 * "today", and an overdue day is meant to. It relies on day keys sorting as text in the order of
 * their dates.
 */
function nameOfDay(day: string, now: Date): string {
  if (!day) return say('known');
  if (day <= dayAfter(0, now)) return say('today');
  if (day === dayAfter(1, now)) return say('tomorrow');
  return say('inDays', { n: daysBetween(dayKey(now), day) });
}

/** The words by the day of their next review, the nearest first; those that are known for good come last. */
function byDay(words: Returning[]): [string, Returning[]][] {
  const groups = new Map<string, Returning[]>();
  for (const word of words) {
    const day = word.day ?? '';
    groups.set(day, [...(groups.get(day) ?? []), word]);
  }
  // The empty day is compared as "9", which puts it behind day keys that start with a lower digit.
  return [...groups].sort(([a], [b]) => (a || '9').localeCompare(b || '9'));
}

/**
 * What the end of a series shows, and the one or two ways to go on from there.
 */
type Props = {
  right: number;
  total: number;
  words: Returning[];
  /** A unit of the learning path waits for it to be passed. */
  ofUnit: boolean;
  next: ActionProps;
  other?: ActionProps;
};

/**
 * Shows the score, then the words under the day they return. A total of 0 means that nothing was
 * judged, so a text replaces the score. The hint about the unit appears while the score isn't
 * enough to pass it.
 */
export function End({ right, total, words, ofUnit, next, other }: Props) {
  const passed = isEnough({ right, total });
  // One moment serves the whole screen, so that midnight can't fall between two headings.
  const now = new Date();
  return (
    <div class="run pr-run">
      <section class="run-body">
        <header class="finish">
          {passed && <Seal>好</Seal>}
          <h2 tabIndex={-1}>{passed ? say('passed') : say('done')}</h2>
          {total > 0 ? (
            <p class="pr-score">
              <Tally right={right} label="" />
              <span>{say('score', { right, total })}</span>
            </p>
          ) : (
            <p>{say('noScore')}</p>
          )}
          {ofUnit && !passed && <p class="note">{say('unitNeeds')}</p>}
        </header>
        {words.length > 0 && <h3>{say('wordsReturn')}</h3>}
        {byDay(words).map(([day, own]) => (
          <section key={day}>
            <h4 class="small">{nameOfDay(day, now)}</h4>
            <ul class="pr-words">
              {own.map(({ zh, pinyin, meaning }) => (
                <li key={zh} class="word">
                  <b class="hanzi" lang="zh-CN">
                    {zh}
                  </b>
                  <span>
                    <i class="pinyin" lang="zh-Latn">
                      {pinyin}
                    </i>
                    {meaning}
                  </span>
                  <Sound aria-label={say('listen', { text: zh })} onClick={() => speak(zh)} />
                </li>
              ))}
            </ul>
          </section>
        ))}
      </section>
      <Dock {...next} other={other} />
    </div>
  );
}

/** Where there is nothing to ask: why, and what to do instead. */
export const Notice = ({ title, text, next }: { title: string; text: string; next: ActionProps }) => (
  <div class="run pr-run">
    <section class="run-body">
      <AppState title={title} text={text} />
    </section>
    <Dock {...next} />
  </div>
);
