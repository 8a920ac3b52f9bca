/*
 * Explains the guardian's consent in five points, the last of which holds the button for
 * withdrawing it. Three messages for the possible outcomes are already in the markup, all hidden.
 */
import { LegalPage, Point } from '@/live/legal';

/**
 * The failure has the role `alert`, which a screen reader announces at once, while the two others
 * have `status` and wait for a pause.
 */
export default () => (
  <LegalPage
    docTitle="live.guardian.docTitle"
    title="live.guardian.title"
    lead="live.guardian.lead"
    scripts={['/js/services/kn-age.js', { inline: 'src/live/consent/withdraw.inline.ts' }]}
  >
    <Point title="live.guardian.what" text="live.guardian.whatText" />
    <Point title="live.guardian.recording" text="live.guardian.recordingText" />
    <Point title="live.guardian.never" text="live.guardian.neverText" />
    <Point title="live.guardian.kept" text="live.guardian.keptText" />
    <Point title="live.guardian.withdraw" text="live.guardian.withdrawText">
      <button id="withdraw" type="button" class="btn btn-secondary" data-i18n="live.guardian.button" />
      <p id="withdrawn" class="note" role="status" data-i18n="live.guardian.done" hidden />
      <p id="noLessons" class="note note-amber" role="status" data-i18n="live.guardian.noLessons" hidden />
      <p id="notWithdrawn" class="note note-wrong" role="alert" data-i18n="live.guardian.failed" hidden />
    </Point>
  </LegalPage>
);
