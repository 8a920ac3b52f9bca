import { isFull, isWaiting, watchRecords } from '@/cloud/own-records';
import { accountHere } from '@/cloud/owner';
import { readAnySession } from '@/cloud/session-record';
import { loadScript } from '@/lib/page/load-script';
import { whenBack } from '@/lib/page/when-back';
import { settings } from '@/lib/settings';
import { rootOf } from './own-copy';

/** A page that was made for one learner begins anew when it comes back to another, or to nobody. */
export function staysWithLearner(): void {
  const who = () => `${accountHere()} ${readAnySession()?.userId ?? ''}`;
  const then = who();
  whenBack(() => {
    if (who() === then) return;
    document.body.hidden = true;
    location.reload();
  });

  let told = false;
  /** The script goes on by itself from there. */
  function tell(): void {
    if (told || !(isWaiting() || isFull())) return;
    told = true;
    loadScript(`${rootOf()}js/records-notice.js?v=${settings.release}`).catch(() => {
      told = false;
    });
  }
  tell();
  watchRecords(tell);
}
