/*
 * Filters the screens already listed on the page while the learner types, and sums up the outcome
 * in a line. `show` works from the field alone, so the first run, typing and a new language can
 * share it.
 */
import { t } from '@/i18n/t';
import { byId } from '@/lib/by-id';
import { hasChinese } from '@/lib/text';
import { matches } from './find';

const field = byId<HTMLInputElement>('searchText');
const result = byId('searchResult');
const hint = byId('searchNone');
const entries = [...document.querySelectorAll<HTMLElement>('#searchList > [data-words]')];
const word = byId('searchWord');

function show(): void {
  const q = field.value.trim();
  for (const entry of entries) entry.hidden = !matches(entry.dataset['words']!, q);
  // Taken before entries are shown again below, so that the line still says that nothing was
  // found.
  const found = entries.some((entry) => !entry.hidden);
  word.hidden = !hasChinese(q);
  word.querySelector('a')!.href = `/learn/officiel-mot.html?w=${encodeURIComponent(q)}`;
  word.querySelector('strong')!.textContent = q;
  // Chinese input offers the link to the word instead of the hint.
  hint.hidden = found || !word.hidden;
  // Whoever looks for a word rather than a page finds it in these.
  if (!hint.hidden) for (const entry of entries) entry.hidden = !('knowsWords' in entry.dataset);
  result.textContent = !q
    ? t('search.all', 'Tous les écrans de l’application')
    : found || !word.hidden
      ? t('search.found', 'Résultats pour « {{q}} »', { q })
      : t('search.none', 'Rien pour « {{q}} »', { q });
}

field.value = new URLSearchParams(location.search).get('q') ?? '';
field.addEventListener('input', show);
document.addEventListener('korva:locale-changed', show);
show();
