/*
 * Lays out the sentence list as an empty `#sentenceList`, left to the script. The way back leads
 * to the listening home, which links here.
 */
import { StudyPage } from '@/practice/grammar/page';

export default () => (
  <StudyPage
    title="learn.sentencelist.title"
    heading="learn.sentencelist.title"
    back={{ href: 'listening-home.html', label: 'learn.sentencelist.back' }}
    menu="slLang"
    css="/css/sentences.css"
    script="/js/sentence-list.js"
  >
    <main class="st-main">
      <ul id="sentenceList" />
    </main>
  </StudyPage>
);
