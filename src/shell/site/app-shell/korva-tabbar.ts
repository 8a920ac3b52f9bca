/*
 * Starts tabBar through startBridge, under the name where it keeps its state.
 */
import { startBridge } from '@/shell/bridge';
import { tabBar } from '@/shell/tab-bar';

startBridge('__KORVA_TABBAR__', tabBar);
