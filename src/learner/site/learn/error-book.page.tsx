/*
 * Lays out the error book page: back links, a banner and an empty container that
 * `/learn/error-book.js` fills. The visible texts are not written here but named by data-i18n
 * keys. The services are listed ahead of the page's own script.
 */
import { Page } from '@/frame/page';
import { settings } from '@/lib/settings';

/**
 * The ids `errBack` and `errorBook` are looked up by the page's script, so they must change
 * together. Both links lead to the same address, but only the one with the id goes back in the
 * history; the other follows its href.
 */
export default () => (
  <Page
    title="learn.errorBook.docTitle"
    lang="zh-CN"
    rail
    css={['/css/learning.css', '/css/error-book.css']}
    head={
      <>
        <meta name="page-title" data-i18n-content="learn.errorBook.metaTitle" />
        <meta name="description" data-i18n-content="learn.errorBook.metaDesc" />
      </>
    }
    scripts={[
      'common',
      'cloud',
      '/js/services/learning-service.js',
      '/js/services/report-service.js',
      '/js/study-stats.js',
      '/js/services/voice-service.js',
      '/learn/exam-data.js',
      '/learn/mistakes.js',
      '/learn/error-book.js',
      '/js/i18n.js',
      '/js/locale-tour.js',
      { inline: 'src/i18n/start-texts.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap eb">
      <nav class="eb-links" data-i18n-aria-label="learn.errorBook.bannerTitle">
        <a id="errBack" class="back-link" href="../pages/learn.html" data-i18n="learn.errorBook.back" />
        <a class="back-link" href="../pages/learn.html" data-i18n="learn.errorBook.backLink" />
      </nav>
      <header class="page-banner">
        <img
          src={`${settings.hostingOrigin}/images/home/icons/icon-wrong.png`}
          alt=""
          width="56"
          height="56"
        />
        <div>
          <h1 data-i18n="learn.errorBook.bannerTitle" />
          <p class="soft" data-i18n="learn.errorBook.bannerSubHome" />
        </div>
      </header>
      <div id="errorBook" />
    </main>
  </Page>
);
