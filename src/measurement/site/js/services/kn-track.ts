import { audienceTracker, measureAudience } from '@/measurement/audience-tracker';

// Pages that measure their use already keep their own tracker.
if (!window.KorvaTrack) {
  const tracker = audienceTracker();
  window.KorvaTrack = tracker;
  if (!tracker.off) measureAudience(tracker);
}
