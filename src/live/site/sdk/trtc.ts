/*
 * Puts the `trtc` client on `window`, for scripts that don't import it.
 */
import { trtc } from '../../../../backend/sdk/video/client';

window.TRTC = trtc;
