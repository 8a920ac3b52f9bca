/*
 * Puts one bubble tour on the window for other scripts.
 */
import { bubbleTour } from '@/home/first-visit/bubble-tour';

window.KorvaOnboarding = bubbleTour();
