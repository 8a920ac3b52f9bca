/*
 * Shows the outcome of a finished step, with a sign, a line of explanation and the ways on.
 * Everything comes from the `Verdict` and the props; it keeps no state, and each button just calls
 * back.
 */
import { starsText } from './step-map';
import type { Step, Verdict } from './steps';
import { say } from './texts';

type Props = {
  step: Step;
  verdict: Verdict;
  /** The device has kept it. */
  saved: boolean;
  again(): void;
  /**
   * Without it, the button for the next step isn't drawn.
   */
  next?: (() => void) | undefined;
  showMap(): void;
};

function signOf({ passed, stars, dead }: Verdict): string {
  if (passed) return stars === 3 ? '🌟' : '🎉';
  return dead ? '💔' : '🌧️';
}

/**
 * Losing all lives is told first, since such a run has mostly ended early too. The share is for
 * runs played to the end, passed or not: 17 of 20 gives "85 % (20)" and two stars.
 */
function lineOf({ accuracy, total, dead, whole, stars }: Verdict): string {
  if (dead) return say('dead');
  if (!whole) return say('short');
  return `${say('acc')} : ${Math.round(100 * accuracy)} % (${total})${stars ? `  ${starsText(stars)}` : ''}`;
}

/** How a step went, and where to go from here. */
export function Result({ step, verdict, saved, again, next, showMap }: Props) {
  const { passed } = verdict;
  return (
    <section class="sheet pp-result">
      <span class="pp-sign" aria-hidden="true">
        {signOf(verdict)}
      </span>
      <h2 id="ppTitle">
        {step.id} · {say(passed ? 'win' : 'lose')}
      </h2>
      <p>{lineOf(verdict)}</p>
      {saved && <p class="soft small">{say('saved')}</p>}
      <div class="pp-ways">
        <button type="button" class={passed ? 'btn btn-secondary' : 'btn'} onClick={again}>
          {say('retry')}
        </button>
        {next && (
          <button type="button" class="btn" onClick={next}>
            {say('next')}
          </button>
        )}
        <button type="button" class="btn btn-quiet" onClick={showMap}>
          {say('back')}
        </button>
      </div>
    </section>
  );
}
