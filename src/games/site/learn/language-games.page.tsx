/*
 * Lays out the hub around `gamesList`, which holds only a heading until a script fills it. The
 * order of scripts matters: the one that publishes the catalogue stands before the one that shows
 * the hub, which starts as it loads.
 */
import { Page } from '@/frame/page';

export default () => (
  <Page
    title="games.hub.doc"
    lang="fr"
    class="accent-amber"
    rail="games"
    css={['/css/learning.css', '/css/language-games.css']}
    scripts={[
      '/js/i18n.js',
      '/js/locale-tour.js',
      'common',
      '/js/language-games-list.js',
      '/js/language-games.js',
      { inline: 'src/games/hub/start.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
    texts={['games.market']}
  >
    <main class="wrap">
      <div id="gamesList" class="stack">
        {/* The list begins with the same words. */}
        <header class="hb-hero">
          <div>
            <h1 data-i18n="games.hub.title" />
            <p data-i18n="games.hub.intro" />
          </div>
        </header>
      </div>
    </main>
  </Page>
);
