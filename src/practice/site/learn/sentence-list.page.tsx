import { Page } from '@/frame/page';
import { StudyBar } from '@/practice/grammar/bar';

export default () => (
  <Page
    title="learn.sentencelist.title"
    lang="fr"
    class="accent-indigo"
    frame={false}
    css={['/css/learning.css', '/css/study.css', '/css/sentences.css']}
    scripts={[
      '/js/i18n.js',
      '/js/locale-tour.js',
      '/js/services/voice-service.js',
      '/learn/audio-player.js',
      '/js/sentence-list.js',
    ]}
  >
    <StudyBar
      title="learn.sentencelist.title"
      back="listening-home.html"
      backLabel="learn.sentencelist.back"
      menu="slLang"
    />
    <main class="st-main">
      <ul id="sentenceList" />
    </main>
  </Page>
);
