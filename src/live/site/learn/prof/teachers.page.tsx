import { Page, Script } from '@/frame/page';

/** The former address of the teachers' page. */
export default () => (
  <Page
    title="live.booking.docTitle"
    lang="fr"
    frame={false}
    head={<Script of={{ inline: 'src/live/booking/forward.inline.ts' }} />}
  >
    <main class="wrap">
      <a class="btn" href="/learn/teachers.html" data-i18n="live.booking.title" />
    </main>
  </Page>
);
