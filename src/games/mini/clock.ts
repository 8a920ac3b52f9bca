import { isCounting, leftMs, type Round } from './rules';

/** The clock of a round. It follows the time of day, so that it never drifts. */
export function gameClock(round: Round, tick: () => void, end: () => void) {
  let ticking = 0;
  const stop = () => clearInterval(ticking);

  function run(milliseconds: number): void {
    stop();
    round.endAt = Date.now() + milliseconds;
    round.banked = 0;
    ticking = window.setInterval(() => (leftMs(round, Date.now()) ? tick() : end()), 200);
    tick();
  }

  // Whoever is called away, by the phone or by another page, loses no time.
  document.addEventListener('visibilitychange', () => {
    if (round.over || !isCounting(round)) return;
    const left = leftMs(round, Date.now());
    if (!document.hidden) return run(left);
    stop();
    if (left) Object.assign(round, { banked: left, endAt: 0 });
    else end();
  });

  return { run, stop };
}
