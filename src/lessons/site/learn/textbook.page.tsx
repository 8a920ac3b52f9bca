/*
 * Lays out the textbook page around the empty `#textbook`, which the inline start script renders
 * into. The script in the head comes first because it may leave for a lesson when the address has
 * no hash. The content and voice services are listed before the start script, which uses them.
 */
import arrowLeft from 'icon:lucide/arrow-left';
import { Page, Script } from '@/frame/page';
import { Icon } from '@/ui/icon';

export default () => (
  <Page
    title="textbook.docTitle"
    lang="fr"
    rail
    css={['/css/learning.css', '/css/textbook.css']}
    head={<Script of={{ inline: 'src/lessons/textbook/go-on.inline.ts' }} />}
    scripts={[
      '/js/i18n.js',
      '/js/locale-tour.js',
      'common',
      'cloud',
      '/js/services/content-service.js',
      '/js/services/voice-service.js',
      { inline: 'src/lessons/textbook/start.inline.ts' },
      { inline: 'src/levels/path/finish.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow stack">
      <a class="back-link" href="lecons.html">
        <Icon of={arrowLeft} size={18} /> <span data-i18n="screens.lessons.title" />
      </a>
      <h1 data-i18n="screens.textbook.title" />
      <div id="textbook" class="stack" />
    </main>
  </Page>
);
