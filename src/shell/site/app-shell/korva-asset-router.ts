/*
 * Hands assetRouter to startBridge under its global name as the script loads.
 */
import { assetRouter } from '@/shell/assets/router';
import { startBridge } from '@/shell/bridge';

startBridge('__KORVA_ASSETS__', assetRouter);
