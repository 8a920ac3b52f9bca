import type {} from '@/frame/dialogs';
import { tt } from './tt';

/** Tells the reader that the device has not taken what they wanted to keep. */
export const tellNotKept = (): void =>
  window.showToast?.(tt('discover.discoverShared.notKept', '设备没有空间了，没有保存。'));
