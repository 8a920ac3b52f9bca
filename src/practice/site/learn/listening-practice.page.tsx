/*
 * Lays out listening practice as two empty places, `#listeningBar` and `#listening`, next to the
 * language menu, and names the scripts. Their order counts: `exam-data.js` is listed before
 * `hsk7-grammar-index.js`, which hands `window.ExamData` to its merge as it runs.
 */
import { Page } from '@/frame/page';
import { LanguageMenu } from '@/i18n/language-menu-view';

export default () => (
  <Page
    title="learn.listeningPractice.title"
    lang="fr"
    frame={false}
    css={['/css/learning.css', '/css/study.css']}
    scripts={[
      '/js/i18n.js',
      '/js/study-stats.js',
      '/js/services/voice-service.js',
      '/learn/audio-player.js',
      '/js/modules/learning-tracker.js',
      '/learn/exam-data.js',
      '/learn/hsk7-grammar-index.js',
      '/js/listening-practice.js',
      'cloud',
      '/js/services/learning-service.js',
    ]}
  >
    <div class="title-bar">
      <div id="listeningBar" />
      <LanguageMenu id="lxLang" />
    </div>
    <main id="listening" />
  </Page>
);
