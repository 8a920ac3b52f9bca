/*
 * Puts a card on the page when records wait for their account or the device is full. `notice`
 * works out from the present state what to say, and `draw` shows it; changes of language or
 * records call `draw` again. Between two draws only `read` and `knowsFull` are remembered.
 */
import texts from 'texts:records';
import { render } from 'preact';
import { isForeign, isFull, isWaiting, watchRecords } from '@/cloud/own-records';
import { accountHere } from '@/cloud/owner';
import { clearSession } from '@/cloud/session-record';
import { leaveDevice } from '@/cloud/visit';
import { phrases } from '@/i18n/phrases';
import { followLocale } from '@/i18n/t';
import type { DeviceKey } from '@/lib/device/keys';
import { readText, safeStore, writeText } from '@/lib/device/storage';
import { addStyle } from '@/ui/add-style';
import { rootOf } from '../own-copy';
import style from './notice.css' with { type: 'text' };

type Text =
  | 'other'
  | 'nobody'
  | 'kept'
  | 'goOn'
  | 'signInAgain'
  | 'notMe'
  | 'full'
  | 'fullGuest'
  | 'fullAccount'
  | 'understood'
  | 'signIn';
/**
 * `title` also tells one notice from another when `draw` checks what has been closed. Without
 * `signIn` the card has no link to the login page.
 */
type Notice = { title: Text; text: Text; done: Text; signIn?: Text };

const say = phrases<Record<Text, string>>(texts);

const fullKey = 'korva_full_told' as DeviceKey;

/** Tells what becomes of what the learner does here: when somebody else is signed in by now, or the device is full. */
export function showRecordsNotice(visit = safeStore('sessionStorage')): void {
  addStyle('recordsNoticeStyle', style);
  const card = document.createElement('aside');
  card.id = 'recordsNotice';
  card.setAttribute('role', 'status');
  document.body.append(card);
  // Read once, before the first draw. `notice` sets this mark itself, so reading it there would
  // take the card away at the next draw, before anybody has closed it.
  const knowsFull = !!readText(visit, fullKey);
  // The title of the notice that was closed, as long as that notice still holds.
  let read: Text | undefined;

  function notice(): Notice | undefined {
    const account = accountHere();
    // Whoever has come to sign in again needs the form below.
    if (isWaiting() && document.body.matches('.account-page')) return undefined;
    if (isWaiting())
      return { title: account ? 'other' : 'nobody', text: 'kept', done: 'goOn', signIn: 'signInAgain' };
    // Waiting records go first: the full device is told only when nothing waits, and not again in
    // a visit that already has the mark.
    if (!isFull() || knowsFull) return undefined;
    writeText(visit, fullKey, '1');
    return account
      ? { title: 'full', text: 'fullAccount', done: 'understood' }
      : { title: 'full', text: 'fullGuest', done: 'understood', signIn: 'signIn' };
  }

  /** Whoever uses the device now begins as a guest. */
  function leave(): void {
    leaveDevice();
    clearSession();
    location.assign(`${rootOf()}index.html`);
  }

  function draw(): void {
    const now = notice();
    // Closing counts for one notice only. If `full` was closed and `other` comes, `read` is
    // emptied and the card shows; should `full` return on this page, it shows again, too.
    if (now?.title !== read) read = undefined;
    card.hidden = !now || !!read;
    // The address within the site, for the way back after signing in. With a root of `/a/`,
    // `/a/learn/x.html?n=2` becomes `learn/x.html?n=2`; a part after `#` is not kept.
    const here = location.pathname.slice(rootOf().length) + location.search;
    const close = () => {
      read = now?.title;
      draw();
    };
    // Without a notice this renders nothing, which empties the card as well as hiding it.
    render(
      now && (
        <>
          <strong>{say(now.title)}</strong>
          <p>{say(now.text)}</p>
          <div>
            <button type="button" class="btn btn-small" onClick={close}>
              {say(now.done)}
            </button>
            {now.signIn && (
              <a
                class="btn btn-secondary btn-small"
                href={`${rootOf()}login.html?returnTo=${encodeURIComponent(here)}`}
              >
                {say(now.signIn)}
              </a>
            )}
            {now.title === 'nobody' && !isForeign() && (
              <button type="button" class="btn btn-quiet btn-small" onClick={leave}>
                {say('notMe')}
              </button>
            )}
          </div>
        </>
      ),
      card,
    );
  }
  followLocale(draw);
  watchRecords(draw);
}
