/*
 * Draws the list of next steps for a learner and keeps it up to date. What is on the device is
 * read again at each drawing, while the mistakes from the account are held between drawings and
 * fetched by load. Events that can change the device's data, the day or the language draw again;
 * coming back to the page also asks the account again.
 */
import { render } from 'preact';
import { currentLocale, followLocale } from '@/i18n/t';
import * as sharedKeys from '@/lib/device/shared-keys';
import { idsIn, readJson, readRecord, safeStore } from '@/lib/device/storage';
import { whenBack } from '@/lib/page/when-back';
import { whenProgressArrives } from '@/lib/progress/arrived';
import { lessonNow } from '@/lib/progress/lesson-now';
import { wordsDue } from '@/lib/progress/review-plans';
import { localItems, withAccount } from '../error-book/items';
import { tally } from '../error-book/rules';
import type {} from '../report-service';
import { openSitting } from './rules';
import { Steps } from './view';

export function showTraining(root: Element): void {
  const store = safeStore();
  /** The account knows the mistakes made on other devices, too. */
  let inAccount: Parameters<typeof withAccount>[0] | undefined;

  function draw(): void {
    const local = localItems(store);
    const items = inAccount ? withAccount(inAccount, local) : local;
    const { pending } = tally(items, readRecord(store, sharedKeys.mastered));
    const known = {
      sitting: openSitting(
        idsIn(store, sharedKeys.sitting).map((paper) => readJson(store, sharedKeys.sitting(paper))),
      ),
      lesson: lessonNow(store),
      readsFrench: currentLocale() === 'fr',
      due: wordsDue(store),
      mistakes: pending,
    };
    render(<Steps known={known} />, root);
  }

  async function load(): Promise<void> {
    const answer = await window.KorvaReportService?.getErrorBook({ limit: 500 });
    // Without the service or a good answer, the mistakes on this device are what counts.
    inAccount = answer?.ok ? answer.data : undefined;
    draw();
  }

  followLocale(draw);
  void load();
  // Whoever comes back from a practice has another step to take.
  whenBack(load);
  // Drawing is enough here, since draw reads the store afresh.
  whenProgressArrives(draw);
  // A page that was left open overnight has other words due.
  document.addEventListener('visibilitychange', draw);
}
