/*
 * Gives progressMirror to startBridge with the name `__KORVA_SRS_MIRROR__` on loading.
 */
import { startBridge } from '@/shell/bridge';
import { progressMirror } from '@/shell/progress-mirror';

startBridge('__KORVA_SRS_MIRROR__', progressMirror);
