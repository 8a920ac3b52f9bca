/*
 * Starts the exam page: it registers the papers with the engine, opens a session for the paper
 * named in the address, and hands it to the exam screen or shows a notice that the paper is
 * unavailable. It also sees to the learning tracker, which is ended when the page is left.
 */
import { render } from 'preact';
import { followLocale, t } from '@/i18n/t';
import type {} from '@/learner/tracker';
import { byId } from '@/lib/page/by-id';
import type {} from '../engine/engine';
import type { ExamSession } from '../engine/session';
import { listeningBar } from './listening-bar';
import { Unavailable } from './notice';
import { isAvailable, paperKeyOf } from './paper';
import { examScreen } from './screen';

window.tt = t;

const registry = window.ExamPapersV2;
// A failure here is only logged, and the page goes on to open the paper.
try {
  if (window.QE) registry?.registerInto?.(window.QE);
} catch (error) {
  console.warn('registerInto warning:', (error as Error).message);
}

const paperKey = paperKeyOf(location.search, registry?.papers);
const session = open();
if (session?.total) examScreen(session);
else followLocale(() => render(<Unavailable paperKey={paperKey} />, byId('candidateNotice')));
listeningBar(paperKey);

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
  // Asks again every 200 milliseconds until the tracker exists.
  if (!tracker) setTimeout(track, 200);
  else if (!tracker.isTracking()) tracker.start('exam-test', 'all');
}
setTimeout(track, 500);
addEventListener('pagehide', () => {
  if (window.LearningTracker?.isTracking()) window.LearningTracker.end();
});
