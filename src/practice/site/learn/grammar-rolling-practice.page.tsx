/*
 * Lays out the rolling grammar practice around an empty `#rolling`, which is left to the script.
 * The way back leads to the grammar list, not to the listening home that also links here.
 */
import { StudyPage } from '@/practice/grammar/page';

export default () => (
  <StudyPage
    title="learn.grammarrolling.docTitle"
    heading="learn.grammarrolling.title"
    headingId="grammarTitle"
    back={{ href: 'grammar-list.html', label: 'learn.grammarrolling.back' }}
    menu="grLang"
    css="/css/grammar.css"
    script="/js/grammar-rolling-practice.js"
  >
    <main id="rolling" class="gr-main" />
  </StudyPage>
);
