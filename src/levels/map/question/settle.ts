import type { LevelJudgeRecord } from '../engine/engine';
import type { LevelMapItemRecord } from '../level-data';

/** How the right answer is marked among those shown. */
function rightOnes(item: LevelMapItemRecord): string[] {
  if (item.type === 'illSent') return [`[data-v="${item.valid}"]`];
  return 'ans' in item ? [item.ans].flat().map((place) => `[data-i="${place}"]`) : [];
}

/** Marks what was right and what wasn't, and lets nobody change the answer any more. */
export function settle(
  host: HTMLElement,
  item: LevelMapItemRecord,
  { right, detail }: LevelJudgeRecord,
): void {
  host.querySelector('.le-status')!.textContent = detail;
  host.dataset['right'] = String(right);
  for (const button of host.querySelectorAll<HTMLButtonElement>('button:not(.le-speak)'))
    button.disabled = true;
  for (const input of host.querySelectorAll('input')) input.readOnly = true;
  const isRight = rightOnes(item).join();
  if (!isRight) return;
  for (const button of host.querySelectorAll('[data-i], [data-v]')) {
    // A needless word that is found is the right answer, too.
    if (button.matches(isRight)) button.classList.add('is-right');
    else if (button.classList.contains('sel')) button.classList.add('is-wrong');
  }
}
