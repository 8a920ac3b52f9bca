/*
 * Starts share through startBridge, under the name that holds its calls.
 */
import { startBridge } from '@/shell/bridge';
import { share } from '@/shell/share';

startBridge('__KORVA_SHARE__', share);
