/*
 * Puts one set of study figures on the window.
 */
import { studyStats } from '@/home/study-stats';

window.KorvaStats = studyStats();
