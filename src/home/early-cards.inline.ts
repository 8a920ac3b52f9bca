/* Runs behind the cards while the page is still being read: the learner's progress stands on the device. */
import { storedLevel } from './level';
import { renderContinue, renderStats } from './progress-cards';

renderContinue(storedLevel());
renderStats(storedLevel());
