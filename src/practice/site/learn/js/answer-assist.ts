/*
 * Puts `answerAssist` on the window as it stands, without calling it.
 */
import { answerAssist } from '@/practice/drills/assist';

window.KorvAssist = answerAssist;
