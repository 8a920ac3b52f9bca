import { render } from 'preact';
import { followLocale } from '@/i18n/t';
import type {} from '@/learner/tracker';
import { readText, safeStore, writeText } from '@/lib/storage';
import type {} from '../engine/engine';
import type { ExamSession } from '../engine/session';
import { Unavailable } from './notice';
import { isAvailable, paperKeyOf } from './paper';
import { examScreen } from './screen';

// A learner who has never chosen a language gets the one in which the page is written.
const store = safeStore();
if (!readText(store, 'korv_ui_locale_v1') && !readText(store, 'korva_i18n_locale'))
  writeText(store, 'korva_i18n_locale', 'zh-CN');

const registry = window.ExamPapersV2;
try {
  if (window.QE) registry?.registerInto?.(window.QE);
} catch (error) {
  console.warn('registerInto warning:', (error as Error).message);
}

const paperKey = paperKeyOf(location.search, registry?.papers);
const session = open();
if (session?.total) examScreen(session);
else followLocale(() => render(<Unavailable paperKey={paperKey} />, document.getElementById('examIntro')!));

/** Nothing when the paper is unknown, closed or incomplete. */
function open(): ExamSession | undefined {
  if (!isAvailable(paperKey, registry?.papers, window.KorvaPaperManifest?.papers)) return undefined;
  try {
    return window.ExamEngine?.start(paperKey);
  } catch (error) {
    console.error(error);
    return undefined;
  }
}

/** The tracker starts by itself; this makes sure of it. */
function track(): void {
  const tracker = window.LearningTracker;
  if (!tracker) setTimeout(track, 200);
  else if (!tracker.isTracking()) tracker.start('exam-test', 'all');
}
setTimeout(track, 500);
addEventListener('pagehide', () => {
  if (window.LearningTracker?.isTracking()) window.LearningTracker.end();
});
