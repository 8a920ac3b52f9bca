import { Page } from '@/frame/page';
import { StudyBar } from '@/practice/grammar/bar';

export default () => (
  <Page
    title="learn.grammarrolling.docTitle"
    lang="fr"
    class="accent-indigo"
    frame={false}
    css={['/css/learning.css', '/css/study.css', '/css/grammar.css']}
    scripts={[
      '/js/i18n.js',
      '/js/locale-tour.js',
      '/js/services/voice-service.js',
      '/learn/audio-player.js',
      '/js/grammar-rolling-practice.js',
    ]}
  >
    <StudyBar
      title="learn.grammarrolling.title"
      titleId="grammarTitle"
      back="grammar-list.html"
      backLabel="learn.grammarrolling.back"
      menu="grLang"
    />
    <main id="rolling" class="gr-main" />
  </Page>
);
