import { Page, Script } from '@/frame/page';

/** Leads on to the ways of preparing for an exam. */
export default () => (
  <Page
    title="learn.examprep.docTitle"
    lang="fr"
    frame={false}
    head={<Script of={{ inline: 'src/exams/centre/forward.inline.ts' }} />}
  >
    <main class="wrap">
      <a class="btn" href="/learn/exam-prep.html" data-i18n="learn.examprep.title" />
    </main>
  </Page>
);
