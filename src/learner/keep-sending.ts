import { isSignedIn } from '@/cloud/own-records';
import { whenReady } from '@/lib/page/ready';
import { somethingWaits } from './kept';
import type { LearningService } from './learning-service';

/** Sends an account's records that have stayed on the device: when a page opens, and when the network is back. */
export function keepSending(service: LearningService): void {
  const send = () => {
    if (isSignedIn() && somethingWaits()) void service.syncLocalToCloud();
  };
  addEventListener('online', send);
  // The page itself comes first.
  whenReady(() => setTimeout(send, 500));
}
