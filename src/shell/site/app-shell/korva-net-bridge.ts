/*
 * Passes networkBridge to startBridge together with the name `__KORVA_NET_BRIDGE__`.
 */
import { startBridge } from '@/shell/bridge';
import { networkBridge } from '@/shell/network';

startBridge('__KORVA_NET_BRIDGE__', networkBridge);
