/** What the learner sees of the path while playing. */
import { passing } from '../rain/fall/effects';
import { bonusAfter, isBoss, mostLives, type Step } from './steps';
import { say } from './texts';

type Now = { step: Step | undefined; lives: number; streak: number };

const textOf = (step: Step, lives: number, streak: number) =>
  [
    isBoss(step) ? `${step.id} 👑` : step.id,
    '❤️'.repeat(lives) + '🤍'.repeat(mostLives - lives),
    `🔥 ${streak}/${bonusAfter}`,
  ].join(' · ');

/** The step, the lives and the right answers in a row, beside the score. */
export function showIndicator({ step, lives, streak }: Now): void {
  const bar = document.querySelector('.pl-hud');
  if (!bar) return;
  let pill = document.getElementById('ppHud');
  if (!pill) {
    pill = Object.assign(document.createElement('span'), { id: 'ppHud', className: 'pl-pill' });
    bar.insertBefore(pill, bar.children[1] ?? null);
  }
  pill.hidden = !step;
  pill.textContent = step ? textOf(step, lives, streak) : '';
}

export function showBonus(): void {
  const stage = document.getElementById('stage');
  if (stage) passing(stage, 'pp-bonus', 1600, say('bonus'));
}
