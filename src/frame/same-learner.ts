import { accountHere } from '@/cloud/owner';
import { readAnySession } from '@/cloud/session-record';
import { whenBack } from '@/lib/when-back';

/** A page that was made for one learner begins anew when it comes back to another, or to nobody. */
export function staysWithLearner(): void {
  const who = () => `${accountHere()} ${readAnySession()?.userId ?? ''}`;
  const then = who();
  whenBack(() => {
    if (who() === then) return;
    document.body.hidden = true;
    location.reload();
  });
}
