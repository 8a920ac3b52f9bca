import { Page } from '@/frame/page';
import { StudyBar } from '@/practice/grammar/bar';

export default () => (
  <Page
    title="learn.grammarlist.docTitle"
    lang="fr"
    class="accent-indigo"
    frame={false}
    css={['/css/learning.css', '/css/study.css', '/css/grammar.css']}
    scripts={[
      '/js/i18n.js',
      '/js/locale-tour.js',
      '/js/services/voice-service.js',
      '/learn/audio-player.js',
      '/js/grammar-list.js',
    ]}
  >
    <StudyBar
      title="learn.grammarlist.title"
      back="vocab-center.html?level=hsk1"
      backLabel="learn.grammarlist.back"
      menu="glLang"
    />
    <main id="grammarList" class="st-main">
      <p class="soft" data-i18n="learn.grammarlist.loading" />
    </main>
  </Page>
);
