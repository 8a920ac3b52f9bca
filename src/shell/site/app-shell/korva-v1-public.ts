/*
 * Starts publicEdition through startBridge, under the name where it keeps its state.
 */
import { startBridge } from '@/shell/bridge';
import { publicEdition } from '@/shell/public-edition';

startBridge('__KORVA_V1_PUBLIC__', publicEdition);
