/*
 * Lays out the sample exam: a title bar, an empty main element for the exam's screen, and a dialog
 * for sharing the result as an image. The inline start script creates the exam and draws it. It is
 * listed before i18n.js and can do without it, since the texts fall back to the page's own and to
 * built-in ones.
 */
import { Page } from '@/frame/page';
import { BottomNav } from '@/frame/rail';
import { LanguageMenu } from '@/i18n/language-menu-view';

/**
 * The id h3Lang must match the one start.inline.ts gives to languageMenu. The lang attribute
 * matters beyond markup, as the exam's texts take their locale from the document's language.
 */
export default () => (
  <Page
    title="learn.hsk3Exam.docTitle"
    lang="fr"
    rail
    frame={false}
    css={['/css/learning.css', '/css/hsk3-exam.css']}
    texts={['learn.hsk3Exam']}
    scripts={[
      '/js/study-stats.js',
      { inline: 'src/exams/sample/start.inline.ts' },
      '/js/i18n.js',
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <header class="title-bar">
      <div>
        <a
          class="btn btn-icon btn-quiet"
          href="exam-prep.html"
          data-i18n-aria-label="learn.hsk3Exam.toPreparation"
        >
          ←
        </a>
        <a class="h3-logo" href="/index.html">
          KorvaNest
        </a>
      </div>
      <LanguageMenu id="h3Lang" />
    </header>
    <main id="app" class="wrap wrap-narrow stack" />
    <div id="shareModal" class="sheet-back">
      <section class="sheet" role="dialog" aria-modal="true" aria-labelledby="shareHeading">
        <div class="sheet-head">
          <h2 id="shareHeading" data-i18n="learn.hsk3Exam.shareTitle" />
          <button
            id="shareClose"
            type="button"
            class="btn btn-icon btn-quiet"
            data-i18n-aria-label="learn.hsk3Exam.close"
          >
            ✕
          </button>
        </div>
        <canvas id="shareCanvas" width="400" height="500" />
        <div class="h3-actions">
          <button id="shareSave" type="button" class="btn" data-i18n="learn.hsk3Exam.saveImage" />
          <button
            id="shareNative"
            type="button"
            class="btn btn-secondary"
            data-i18n="learn.hsk3Exam.shareImage"
          />
        </div>
      </section>
    </div>
    <BottomNav />
  </Page>
);
