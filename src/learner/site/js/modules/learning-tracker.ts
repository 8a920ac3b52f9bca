import { activityOf, learningTracker } from '@/learner/tracker';

const { tracker, leave, comeBack } = learningTracker();
window.LearningTracker = tracker;
addEventListener('pagehide', leave);
addEventListener('pageshow', (event) => event.persisted && comeBack());

function startByItself() {
  setTimeout(() => {
    const activity = activityOf(location);
    if (activity && !tracker.isTracking()) tracker.start(activity.type, activity.level);
  }, 300);
}
if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', startByItself);
else startByItself();
