/*
 * Starts reminders through startBridge, under the name where it keeps its state.
 */
import { startBridge } from '@/shell/bridge';
import { reminders } from '@/shell/reminders';

startBridge('__KORVA_REMINDERS__', reminders);
