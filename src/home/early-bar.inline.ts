/* Runs inside the bar of the level guide while the page is still being read, so that the bar shows in the right language. */
import { paintBar } from './guide-bar';
import { storedLevel } from './level';

paintBar(storedLevel());
document.documentElement.removeAttribute('data-hsk-bar-pending');
