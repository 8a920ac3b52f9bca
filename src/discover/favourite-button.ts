/*
 * Keeps the favourite button in step with the store. A click toggles the entry, tells the outcome
 * and draws again; draw reads the store each time instead of remembering a state, so a change made
 * elsewhere shows at the next draw.
 */
import type {} from '@/frame/dialogs';
import { byId } from '@/lib/page/by-id';
import { whenBack } from '@/lib/page/when-back';
import { type Entry, isFavourite, toggleFavourite } from './kept';
import { tellNotKept } from './not-kept';
import type { OpportunityKind } from './opportunity/kinds';
import { tt } from './tt';

type Branch = 'discover.articleDetail' | 'discover.cityDetail' | OpportunityKind['texts'];

/** Wires the button that keeps an entry. `texts` is the branch with its four texts. */
export function favouriteButton(entry: Entry, texts: Branch): void {
  const button = byId('btnFav');
  const word = (name: 'fav' | 'faved' | 'toastFav' | 'toastUnfav', fallback: string) =>
    tt(`${texts}.${name}`, fallback);

  function draw(): void {
    const kept = isFavourite(entry);
    button.textContent = kept ? word('faved', '⭐ 已收藏') : word('fav', '☆ 收藏');
    button.classList.toggle('is-kept', kept);
  }
  button.removeAttribute('data-i18n');
  button.addEventListener('click', () => {
    // A refused write comes first, since the entry is then unchanged and neither toast would be
    // true. After that the store tells which way it went.
    if (!toggleFavourite(entry)) tellNotKept();
    else if (isFavourite(entry)) window.showToast?.(word('toastFav', '已收藏到个人收藏'));
    else window.showToast?.(word('toastUnfav', '已取消收藏'));
    draw();
  });
  draw();
  document.addEventListener('korva:locale-changed', draw);
  whenBack(draw);
}
