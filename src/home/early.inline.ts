/* Runs at the end of the markup, before anything shows: the learner's level and progress stand on the device. */
import { paintBar } from './guide-bar';
import { levelHere } from './level';
import { renderContinue, renderStats } from './progress-cards';

const level = levelHere();
paintBar(level);
document.documentElement.removeAttribute('data-hsk-bar-pending');
renderContinue();
renderStats(level);
