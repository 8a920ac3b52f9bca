/*
 * Builds the booking page with headings that carry text keys instead of texts, and two places for
 * teachers. The section `mine` starts hidden and `teachers` starts empty.
 */
import { Page } from '@/frame/page';

/**
 * The heading in `mine` has `tabIndex={-1}`, so a script can move the focus there while the Tab
 * key passes it by.
 */
export default () => (
  <Page
    title="live.booking.docTitle"
    lang="fr"
    rail="teachers"
    css={['/css/learning.css', '/css/teachers.css']}
    scripts={[
      '/js/i18n.js',
      { inline: 'src/live/booking/visit-language.inline.ts' },
      'common',
      'cloud',
      '/js/services/kn-consent.js',
      '/js/services/kn-age.js',
      { inline: 'src/live/booking/start.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap stack">
      <header class="page-head">
        <h1 data-i18n="live.booking.title" />
        <p data-i18n="live.booking.lead" />
        <p class="small" data-i18n="live.booking.free" />
      </header>
      <section id="mine" class="stack" hidden>
        <h2 tabIndex={-1} data-i18n="live.booking.mine" />
        <ul class="teachers" />
      </section>
      <section id="teachers" class="teachers" />
    </main>
  </Page>
);
