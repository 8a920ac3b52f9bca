import { t } from '@/i18n/t';
import { byId } from '@/lib/by-id';
import { matches } from './find';

const field = byId<HTMLInputElement>('searchText');
const result = byId('searchResult');
const hint = byId('searchNone');
const entries = [...document.querySelectorAll<HTMLElement>('#searchList > li')];

function show(): void {
  const q = field.value.trim();
  for (const entry of entries) entry.hidden = !matches(entry.dataset['words']!, q);
  const found = entries.some((entry) => !entry.hidden);
  hint.hidden = found;
  result.textContent = !q
    ? t('search.all', 'Tous les écrans de l’application')
    : found
      ? t('search.found', 'Résultats pour « {{q}} »', { q })
      : t('search.none', 'Rien pour « {{q}} »', { q });
}

field.value = new URLSearchParams(location.search).get('q') ?? '';
field.addEventListener('input', show);
document.addEventListener('korva:locale-changed', show);
show();
