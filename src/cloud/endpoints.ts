import type { DeviceKey } from '@/lib/device/keys';
import { readText, safeStore } from '@/lib/device/storage';

/** Web routes that pages reach without the cloud SDK; an empty one switches its feature off. */
export interface Endpoints {
  asr: string;
  oralEval: string;
  usage?: string;
  supportPhone?: string;
  supportUrl?: string;
}

declare global {
  interface Window {
    KORVA_ENDPOINTS?: Endpoints;
  }
}

/** Keys under which an administrator can give one device another route. */
const overrides = {
  asr: 'korvAsrUrl' as DeviceKey,
  oralEval: 'korvOralEvalUrl' as DeviceKey,
  supportPhone: 'korvSupportPhone' as DeviceKey,
  supportUrl: 'korvSupportUrl' as DeviceKey,
};

/** The route for this device, or an empty text. */
export function endpoint(name: keyof typeof overrides, storage = safeStore()): string {
  return readText(storage, overrides[name]) || window.KORVA_ENDPOINTS?.[name] || '';
}
