/*
 * Searches the listed screens and, once something is typed, an index of words and grammar that
 * arrives in two files. `show` draws what is known so far and starts `loadIndex`, which calls
 * `show` again after each file. `index`, `indexed` and `isLoading` tie the two together.
 */
import arrow from 'icon:lucide/chevron-right';
import { render } from 'preact';
import { currentLocale, t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { pointHref, wordHref } from '@/syllabus/links';
import { fetchJSON } from '@/syllabus/load';
import { type Entry, lookUp, readIndex } from '@/syllabus/lookup/rules';
import { Icon } from '@/ui/icon';
import { matches } from './find';
import { screens } from './screens';

const field = byId<HTMLInputElement>('searchText');
const result = byId('searchResult');
const hint = byId('searchNone');
const entries = [...document.querySelectorAll<HTMLElement>('#searchList > [data-words]')];
const assistant = document.querySelector<HTMLAnchorElement>(`#searchList a[href="${screens.assistant}"]`);

/** Words and points of grammar in the reader's language, as far as they have arrived. */
let index: ReturnType<typeof readIndex> = [];
let indexed = '';
/** Words are still on their way. */
let isLoading = false;

async function loadIndex(): Promise<void> {
  const language = currentLocale() === 'fr' ? 'fr' : 'en';
  // `indexed` is set before the first wait, so the calls that `show` makes meanwhile end here and
  // start no second load.
  if (indexed === language) return;
  indexed = language;
  index = [];
  const files = [language, `${language}-79`];
  isLoading = true;
  for (const file of files) {
    const more = await fetchJSON<{ lines: string }>(`lookup/${file}.json`).catch(() => undefined);
    // The language changed during the wait. A newer run owns the index by now, so this one leaves
    // everything alone.
    if (indexed !== language) return;
    // Stays true between the two files, so that nothing is called missing too early.
    isLoading = !!more && file !== files.at(-1);
    if (more) index = [...index, ...readIndex(more.lines)];
    show();
    // Without a network the screens are found, and words the next time.
    if (!more) {
      // Only after `show`: emptied before, it would let `show` start the load again at once, and a
      // lost network would make that endless. Now the next input tries again.
      indexed = '';
      return;
    }
  }
}

/**
 * An entry with pinyin is a word, one without is a point of grammar. A last digit is dropped from
 * the word shown, `好1` to `好`, but stays in the link.
 */
const Found = ({ level, n, zh, pinyin, meaning }: Entry) => (
  <a
    class="card found-screen"
    href={`/learn/${pinyin ? wordHref({ w: zh, lv: level, n }) : pointHref(level, n)}`}
  >
    <span>
      <span>
        <strong class="found-word" lang="zh-CN">
          {pinyin ? zh.replace(/\d$/, '') : zh}
        </strong>{' '}
        {pinyin}
      </span>
      <span class="soft">{meaning}</span>
    </span>
    <span class="badge badge-quiet">HSK {level}</span>
    <Icon of={arrow} />
  </a>
);

function show(): void {
  const q = field.value.trim();
  if (q) void loadIndex();
  for (const entry of entries) entry.hidden = !matches(entry.dataset['words']!, q);
  const hasScreens = entries.some((entry) => !entry.hidden);
  // Fewer words when screens were found as well.
  const words = lookUp(index, q, hasScreens ? 5 : 12);
  render(
    words.map((word) => (
      <li key={`${word.level}-${word.n}-${word.zh}`}>
        <Found {...word} />
      </li>
    )),
    byId('searchWords'),
  );
  const found = hasScreens || words.length > 0;
  const isMissing = !found && !isLoading;
  hint.hidden = !isMissing;
  // Korva AI answers whole questions, too.
  if (assistant)
    assistant.href = isMissing ? `${screens.assistant}?q=${encodeURIComponent(q)}` : screens.assistant;
  // Whoever looks for a word rather than a page finds it in these.
  if (isMissing) for (const entry of entries) entry.hidden = !('knowsWords' in entry.dataset);
  result.textContent = !q
    ? t('search.all', 'Tous les écrans de l’application')
    : t(found ? 'search.found' : isMissing ? 'search.none' : 'search.searching', { q });
}

field.value = new URLSearchParams(location.search).get('q') ?? '';
field.addEventListener('input', show);
document.addEventListener('korva:locale-changed', show);
show();
