import { Page } from '@/frame/page';

export default () => (
  <Page
    title="textbook.docTitle"
    lang="fr"
    rail
    css={['/css/learning.css', '/css/textbook.css']}
    scripts={[
      '/js/i18n.js',
      '/js/locale-tour.js',
      'common',
      'cloud',
      '/js/services/content-service.js',
      '/js/services/voice-service.js',
      { inline: 'src/lessons/textbook/start.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow stack">
      <a class="back-link" href="/pages/learn.html" data-i18n="learn.common.backToLearn" />
      <h1 data-i18n="screens.textbook.title" />
      <div id="textbook" class="stack" />
    </main>
  </Page>
);
