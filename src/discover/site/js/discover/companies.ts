/*
 * Filters the company cards by the pressed tab; the cards are collected once, so later additions
 * are not filtered.
 */
import { belongsTo, startTabs } from '@/discover/tabs';
import { byId } from '@/lib/page/by-id';

const cards = [...document.querySelectorAll<HTMLElement>('.company')];

startTabs(byId('industryTabs'), (category) => {
  for (const card of cards) card.hidden = !belongsTo(category, card.dataset['cat']);
  // Must follow the loop, since it reads the hidden states just set.
  byId('noCompany').hidden = cards.some((card) => !card.hidden);
});
