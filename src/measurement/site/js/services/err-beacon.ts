/*
 * Starts the error reports once per window, however often the script is loaded, so no problem is
 * heard by two sets of listeners.
 */
import { watchErrors } from '@/measurement/error-beacon';

if (!window.__knErrBeacon) {
  window.__knErrBeacon = true;
  watchErrors();
}
