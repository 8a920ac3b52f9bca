/*
 * Gives appFrame to startBridge with the name `__KORVA_SHELL__` on loading.
 */
import { appFrame } from '@/shell/app-frame';
import { startBridge } from '@/shell/bridge';

startBridge('__KORVA_SHELL__', appFrame);
