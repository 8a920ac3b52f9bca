/*
 * Fills the page's "training" element with links to what the learner can do next, the first one
 * standing out. The open exam and the local mistakes are read once when the script runs, and
 * stepsFor chooses the steps from them at each drawing. The account's error book arrives later,
 * replaces the list of mistakes and causes another drawing.
 */
import reading from 'icon:lucide/book-open';
import textbook from 'icon:lucide/book-text';
import papers from 'icon:lucide/graduation-cap';
import headphones from 'icon:lucide/headphones';
import notebook from 'icon:lucide/notebook-pen';
import play from 'icon:lucide/play';
import texts from 'texts:training';
import { render } from 'preact';
import type {} from '@/home/study-stats';
import { phrases } from '@/i18n/phrases';
import { followLocale } from '@/i18n/t';
import { byId } from '@/lib/by-id';
import { sharedKeys } from '@/lib/shared-keys';
import { readRecord, safeStore } from '@/lib/storage';
import { Icon } from '@/ui/icon';
import { localItems, withAccount } from '../error-book/items';
import { tally } from '../error-book/rules';
import type {} from '../report-service';
import type fr from '../texts/fr.json';
import { openSitting, type Step, stepsFor } from './steps';

const say = phrases<(typeof fr)['training']>(texts);
const icons = { sitting: play, textbook, listening: headphones, reading, mistakes: notebook, papers };

const store = safeStore();
const local = localItems(store);
const sitting = openSitting(store);
/**
 * Begins with the device's own mistakes, so that the list needn't wait for the account. Drawing
 * uses whatever stands here at the time.
 */
let items = local as Parameters<typeof tally>[0];

/**
 * Built once, as the open exam doesn't change after loading. Without one its address has an empty
 * paper, but then stepsFor doesn't offer that step.
 */
const addresses: Record<Step, string> = {
  sitting: `exam-test.html?paper=${encodeURIComponent(sitting?.paperKey ?? '')}`,
  textbook: 'textbook.html',
  listening: 'exam-test.html?paper=hsk1_listening',
  reading: 'exam-test.html?paper=hsk1_reading',
  mistakes: 'error-book.html',
  papers: 'exams.html?level=1',
};

function draw(): void {
  const { total, pending } = tally(items, readRecord(store, sharedKeys.mastered));
  // One entry in the error book or one counted question is enough. Someone with neither, and no
  // open exam, gets the textbook first.
  const answered = total > 0 || !!window.KorvaStats?.total('1').questions;
  const steps = stepsFor({ sitting: !!sitting, answered, mistakes: pending });
  const values = { a: sitting?.answered, b: sitting?.total, n: pending };
  render(
    steps.map((step, place) => (
      <li key={step}>
        <a class={place ? 'card step' : 'card step step-first'} href={addresses[step]}>
          <span class="icon-tile">
            <Icon of={icons[step]} />
          </span>
          <span class="step-text">
            {!place && <span class="small">{say('now')}</span>}
            <strong>{say(step, values)}</strong>
            <span class="soft">{say(`${step}Text`, values)}</span>
          </span>
          <span class={place ? 'step-go' : 'btn'}>{say(`${step}Go`)}</span>
        </a>
      </li>
    )),
    byId('training'),
  );
}
followLocale(draw);

/** The account knows the mistakes made on other devices, too. */
void window.KorvaReportService?.getErrorBook({ limit: 500 }).then((answer) => {
  // The local mistakes and the list already drawn then stay as they are.
  if (!answer.ok) return;
  // Merges with the local list as first read, not with what items holds now.
  items = withAccount(answer.data, local);
  draw();
});
