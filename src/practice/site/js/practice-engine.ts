/*
 * Puts the engine on the window at once but holds `init` back until the page is ready, so later
 * scripts can find it early.
 */
import { whenReady } from '@/lib/page/ready';
import { practiceEngine } from '@/practice/mock/screen';

const engine = practiceEngine();
window.PracticeEngine = engine;
whenReady(() => void engine.init());
