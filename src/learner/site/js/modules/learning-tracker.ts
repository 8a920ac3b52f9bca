/*
 * Puts one tracker on the window and ties its session to the life of the page: leaving ends it,
 * coming back resumes.
 */
import { activityOf, learningTracker } from '@/learner/tracker';
import { whenReady } from '@/lib/page/ready';
import { whenBack } from '@/lib/page/when-back';

const { tracker, leave, comeBack } = learningTracker();
window.LearningTracker = tracker;
addEventListener('pagehide', leave);
whenBack(comeBack);

whenReady(() =>
  setTimeout(() => {
    // The delay gives the page time to start a session of its own, which is then left alone.
    // Addresses without an activity start none.
    const activity = activityOf(location);
    if (activity && !tracker.isTracking()) tracker.start(activity.type, activity.level);
  }, 300),
);
