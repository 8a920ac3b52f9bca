/*
 * Filters the timeline by the pressed tab. Searching inside newsTimeline matters, because the tab
 * buttons carry data-cat too.
 */
import { belongsTo, startTabs } from '@/discover/tabs';
import { byId } from '@/lib/page/by-id';

const items = [...byId('newsTimeline').querySelectorAll<HTMLElement>('[data-cat]')];

startTabs(byId('newsTabs'), (category) => {
  for (const item of items) item.hidden = !belongsTo(category, item.dataset['cat']);
  // Runs after the loop, so it judges the new hidden states.
  byId('newsNone').hidden = items.some((item) => !item.hidden);
});
