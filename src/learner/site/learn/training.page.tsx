/*
 * Lays out the training page: a back link, a translated heading and two empty containers,
 * `training` and `trainingTypes`, which scripts can find by id.
 */
import { Page } from '@/frame/page';

/**
 * The services are listed ahead of the inline start scripts. The two scripts with `defer` run only
 * after the document has been parsed, `progress-service.js` among them.
 */
export default () => (
  <Page
    title="training.docTitle"
    lang="fr"
    rail
    css={['/css/training.css', '/css/question-types.css']}
    scripts={[
      '/js/i18n.js',
      '/js/locale-tour.js',
      'common',
      'cloud',
      '/js/services/exam-service.js',
      '/js/services/learning-service.js',
      '/js/services/report-service.js',
      { inline: 'src/learner/training/start.inline.ts' },
      '/js/question-types.js',
      { inline: 'src/practice/types/start.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
      { src: '/js/services/progress-service.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow stack">
      <a class="back-link" href="/pages/learn.html" data-i18n="learn.common.backToLearn" />
      <header class="page-head">
        <h1 data-i18n="screens.training.title" />
        <p data-i18n="screens.training.text" />
      </header>
      <ul id="training" class="stack" />
      <section id="trainingTypes" class="stack" />
    </main>
  </Page>
);
