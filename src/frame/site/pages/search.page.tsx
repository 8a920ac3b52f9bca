/*
 * Renders the search page with its whole list already in it: first the screens, then the topics of
 * discover. While the module loads, the words an entry is found by are gathered from the texts of
 * every locale, so that a reader finds a screen in any of these languages whichever one the page
 * is shown in. The words travel in data-words on each list item, whereas the visible title and
 * text are only keys.
 */
import arrow from 'icon:lucide/chevron-right';
import cities from 'texts:discover.cities';
import technologies from 'texts:discover.techAdaptation.names';
import topics from 'texts:discover.topics';
import games from 'texts:games';
import texts from 'texts:screens';
import { Page } from '@/frame/page';
import { alsoCalled, type Screen, screens } from '@/frame/screens';
import { type Locale, locales } from '@/lib/locale';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';

/** The list of games is found by each of them. */
const gamesIn = (code: Locale) =>
  Object.values<{ title?: string; titleZh?: string }>(games[code]).flatMap(({ title, titleZh }) =>
    titleZh ? [title, titleZh] : [],
  );

/** What a screen is found by: its texts in every language. */
const wordsOf = (name: Screen) =>
  locales
    .flatMap((code) => [
      texts[code][name].title,
      texts[code][name].text,
      name === 'games' ? gamesIn(code) : [],
    ])
    .flat()
    .concat(alsoCalled[name] ?? [])
    .join(' ');

/** These topics are found by each city and each technology, too. */
const within: Record<string, Record<Locale, object>> = { cities, technology: technologies };

/**
 * Title and text are keys for data-i18n, words is the joined text itself. When knowsWords is false
 * or absent, the attribute is left off the list item altogether.
 */
type Found = { href: string; title: TextKey; text: TextKey; words: string; knowsWords?: boolean };

/**
 * Topic names come from the French texts, and each must exist in every other locale too, since
 * Object.values throws on undefined and the module would not load. A topic called cities leads to
 * /discover/cities.html and adds the values of the cities texts to its own; a topic that within
 * does not list adds nothing. The address is also the key of the list item, so no two entries may
 * share one.
 */
const found: Found[] = [
  ...(Object.keys(screens) as Screen[]).map((name) => ({
    href: screens[name],
    title: `screens.${name}.title` as const,
    text: `screens.${name}.text` as const,
    words: wordsOf(name),
    knowsWords: /^(reference|assistant)$/.test(name),
  })),
  ...Object.keys(topics.fr).map((name) => ({
    href: `/discover/${name}.html`,
    title: `discover.topics.${name}.title` as TextKey,
    text: `discover.topics.${name}.desc` as TextKey,
    words: locales
      .flatMap((code) => [topics[code][name], within[name]?.[code] ?? {}].flatMap(Object.values))
      .join(' '),
  })),
];

/**
 * Without any script the form still loads search.html with the text in q. The list starts
 * complete, the hint for no result hidden and searchWords empty.
 */
export default () => (
  <Page
    title="search.docTitle"
    lang="fr"
    rail
    css={['/css/frame-pages.css']}
    scripts={[
      { inline: 'src/frame/search.inline.tsx' },
      '/js/i18n.js',
      '/js/locale-tour.js',
      'common',
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow stack">
      <h1 data-i18n="search.title" />
      <form class="search-form" id="searchForm" role="search" action="search.html">
        <input
          class="input"
          id="searchText"
          name="q"
          type="search"
          autocomplete="off"
          data-i18n-aria-label="search.title"
          data-i18n-placeholder="search.hint"
        />
        <button class="btn" type="submit" data-i18n="search.submit" />
      </form>
      <h2 id="searchResult" aria-live="polite" data-i18n="search.all" />
      <p id="searchNone" class="soft" data-i18n="search.noneHint" hidden />
      <ul class="stack" id="searchWords" />
      <ul class="stack" id="searchList">
        {found.map(({ href, title, text, words, knowsWords }) => (
          <li key={href} data-words={words} data-knows-words={knowsWords || undefined}>
            <a class="card found-screen" href={href}>
              <span>
                <strong data-i18n={title} />
                <span class="soft" data-i18n={text} />
              </span>
              <Icon of={arrow} />
            </a>
          </li>
        ))}
      </ul>
    </main>
  </Page>
);
