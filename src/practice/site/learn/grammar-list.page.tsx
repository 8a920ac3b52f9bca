/*
 * Lays out the list of grammar points with nothing but a loading notice in `#grammarList`; the
 * points themselves are left to the script. Title, heading and label are text keys, not texts.
 */
import { StudyPage } from '@/practice/grammar/page';

export default () => (
  <StudyPage
    title="learn.grammarlist.docTitle"
    heading="learn.grammarlist.title"
    back={{ href: 'vocab-center.html?level=hsk1', label: 'learn.grammarlist.back' }}
    menu="glLang"
    css="/css/grammar.css"
    script="/js/grammar-list.js"
  >
    <main id="grammarList" class="st-main">
      <p class="soft" data-i18n="learn.grammarlist.loading" />
    </main>
  </StudyPage>
);
