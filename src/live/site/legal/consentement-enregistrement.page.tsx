/*
 * Explains the recording of lessons in four points of text, with a link to the contact page under
 * the one about deletion. It names no scripts of its own.
 */
import { LegalPage, Point } from '@/live/legal';

export default () => (
  <LegalPage docTitle="live.recording.docTitle" title="live.recording.title" lead="live.recording.now">
    <Point title="live.recording.who" text="live.recording.whoText" />
    <Point title="live.recording.long" text="live.recording.longText" />
    <Point title="live.recording.delete" text="live.recording.deleteText">
      <a href="/user_feedback.html" data-i18n="live.recording.contact" />
    </Point>
    <Point title="live.recording.refuse" text="live.recording.refuseText" />
  </LegalPage>
);
