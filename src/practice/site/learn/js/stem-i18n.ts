/*
 * Calls `stemTranslation` once and shares the result through the window.
 */
import { stemTranslation } from '@/practice/drills/stem';

window.KorvStem = stemTranslation();
