import { byId } from '@/lib/by-id';
import { isToCome } from './soon';

/** The page for missing addresses knows which of them will open later. */
if (isToCome(location.pathname)) {
  byId('missing').hidden = true;
  byId('toCome').hidden = false;
  document.querySelector('title')!.dataset['i18n'] = 'toCome.title';
}
