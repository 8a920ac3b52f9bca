/*
 * Starts the usage tracker once per window and measures the page where the tracker has a `flush`.
 */
import { measureUse, usageTracker } from '@/measurement/usage-tracker';

if (!window.__korvaTrackLoaded) {
  window.__korvaTrackLoaded = true;
  const tracker = usageTracker();
  window.KorvaTrack = tracker;
  if (tracker.flush) measureUse(tracker);
}
