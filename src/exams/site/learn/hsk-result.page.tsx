/*
 * Lays out the result page, whose main element holds just a spinner at first. The start script is
 * listed after the cloud, exam, voice and mistakes scripts.
 */
import { Page } from '@/frame/page';

export default () => (
  <Page
    title="learn.hskResult.docTitle"
    lang="fr"
    rail
    css={['/css/learning.css', '/css/exams.css']}
    scripts={[
      'common',
      'cloud',
      '/js/services/exam-service.js',
      '/js/services/voice-service.js',
      '/learn/mistakes.js',
      { inline: 'src/exams/result/start.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main id="result" class="wrap stack">
      <div class="spinner" />
    </main>
  </Page>
);
