/*
 * Lays out the list of exams: a banner and two empty sections, one for choosing a level and one
 * for the groups of exams. The catalogue and the papers are listed before the page's own inline
 * script, which comes after the data it can draw on.
 */
import { Page, Script } from '@/frame/page';

/**
 * The locale script, the localiser and i18n.js stand in the head in this order, ahead of the
 * markup whose text keys need filling.
 */
export default () => (
  <Page
    title="learn.exams.docTitle"
    lang="fr"
    rail
    css={['/css/exams.css']}
    head={
      <>
        <meta name="description" data-i18n-content="learn.exams.metaDesc" />
        <Script of={{ inline: 'src/exams/keep-locale.inline.ts' }} />
        <Script of="/learn/exam-ui-l10n.js" />
        <Script of="/js/i18n.js" />
      </>
    }
    scripts={[
      'common',
      '/learn/exam-data.js',
      '/learn/exam-papers-hsk1-hsk2.js',
      '/learn/hsk1-full-paper.js',
      '/learn/hsk2-full-paper.js',
      { inline: 'src/exams/hsk4-papers.inline.ts' },
      '/learn/hsk-real-papers-manifest.js',
      { inline: 'src/exams/centre/exams.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="page-content wrap stack">
      <a class="back-link" href="/pages/learn.html" data-i18n="learn.common.backToLearn" />
      <header class="page-banner">
        <img src="/images/home/icons/icon-hsk.png" alt="" width="64" height="64" />
        <div>
          <h1 data-i18n="learn.exams.bannerTitle" />
          <p id="examsBannerSub" class="soft" data-i18n="learn.exams.bannerSub" />
        </div>
      </header>
      <section id="hskLevelSelect" class="stack" />
      <section id="examGroups" class="stack" />
    </main>
  </Page>
);
