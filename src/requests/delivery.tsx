import { render } from 'preact';
import { isSignedIn } from '@/cloud/own-records';
import { followLocale, t } from '@/i18n/t';
import { AppState } from '@/ui/app-state';
import { numbersToSend, requestsSent, sendRequests, turns } from './services/to-send';

const inbox = '/pages/messages.html';

type State = 'sending' | 'sent' | 'guest' | 'unsent';

const icons: Record<State, string> = { sending: '⏳', sent: '✓', guest: '👤', unsent: '📡' };

function Delivery({ state, number, again }: { state: State; number: string; again(): void }) {
  return (
    <AppState
      icon={icons[state]}
      title={t(`service.delivery.${state}`)}
      text={t(`service.delivery.${state}Text`, { number })}
    >
      {state === 'guest' && (
        <a class="btn" href="/login.html?returnTo=pages/messages.html">
          {t('service.delivery.signIn')}
        </a>
      )}
      {state === 'unsent' && (
        <button type="button" class="btn" onClick={again}>
          {t('service.delivery.again')}
        </button>
      )}
      {state === 'sent' && !location.pathname.endsWith(inbox) && (
        <a class="btn" href={inbox}>
          {t('service.delivery.toMessages')}
        </a>
      )}
    </AppState>
  );
}

/**
 * Sends the requests that were handed in on this device and haven't reached the team, and tells in an element what becomes of
 * them. Without any it stays as it is. Pages that use it list the texts `service.delivery`.
 */
export function deliveryIn(root: HTMLElement, inTurn = turns('korva-requests')) {
  let state: State | undefined;
  let numbers: string[] = [];
  let tries = 0;

  function draw(): void {
    if (state) render(<Delivery state={state} number={numbers.join(', ')} again={deliver} />, root);
  }

  /** Tells of it in another element from now on. */
  function moveTo(other: HTMLElement): void {
    root.hidden = true;
    root = other;
  }

  async function deliver(): Promise<void> {
    const waiting = numbersToSend();
    if (!waiting.length) return;
    numbers = waiting;
    root.hidden = false;
    state = isSignedIn() ? 'sending' : 'guest';
    draw();
    const now = ++tries;
    await inTurn(() => sendRequests(window.KorvaRequirementService)).catch(() => {});
    if (now !== tries) return;
    const isSent = !numbersToSend().some((number) => waiting.includes(number));
    state = isSent ? 'sent' : isSignedIn() ? 'unsent' : 'guest';
    draw();
    document.dispatchEvent(new Event(requestsSent));
  }

  followLocale(draw);
  addEventListener('online', () => void deliver());
  return { deliver, moveTo };
}
