/*
 * Creates the level profile and puts it on the window.
 */
import { levelProfile } from '@/learner/level-profile';

window.KorvaLevelProfile = levelProfile();
