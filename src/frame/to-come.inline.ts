import { byId } from '@/lib/by-id';
import { toCome } from '../../build/to-come';

/** The page for missing addresses knows which of them will open later. */
if (toCome.some((address) => location.pathname.endsWith(`/${address}`))) {
  byId('missing').hidden = true;
  byId('toCome').hidden = false;
  document.querySelector('title')!.dataset['i18n'] = 'toCome.title';
}
