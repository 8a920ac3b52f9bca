/*
 * Puts service addresses on the window, with `asr` below the gateway's origin.
 */
import type {} from '@/cloud/endpoints';
import { settings } from '@/lib/settings';

window.KORVA_ENDPOINTS = { asr: `${settings.gatewayOrigin}/asr`, oralEval: '' };
