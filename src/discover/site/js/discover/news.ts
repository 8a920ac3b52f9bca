import { byId } from '@/lib/by-id';

/** Shows the news of the chosen category. */
const tabs = byId('newsTabs').querySelectorAll('button');
const items = byId('newsTimeline').querySelectorAll<HTMLElement>('[data-cat]');

for (const tab of tabs)
  tab.addEventListener('click', () => {
    for (const one of tabs) {
      one.classList.toggle('active', one === tab);
      one.setAttribute('aria-pressed', String(one === tab));
    }
    const category = tab.dataset['cat']!;
    for (const item of items)
      item.hidden = category !== 'all' && !item.dataset['cat']!.split(/\s+/).includes(category);
  });
