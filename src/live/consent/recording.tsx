/*
 * Draws the checkbox by which a learner agrees to be recorded, and stores the answer as a row. The
 * tick is kept in memory and, through `mark`, on the device. `mount` brings a stored tick back
 * into the box, and `isAccepted` looks at both places. `record` and `decline` both go through
 * `keep` and don't consult the tick, so the caller decides which of them applies.
 */
import { render } from 'preact';
import type { LearnerKey } from '@/lib/device/keys';
import { safeStore } from '@/lib/device/storage';
import type { Language } from '@/lib/locale';
import { sha256 } from '../digest';
import {
  answered,
  type BookingContextRecord,
  type Kept,
  keepRow,
  mark,
  noDigest,
  widgetLanguage,
} from './keeping';
import { recordingText, version } from './version';

/** The box of the booking form by which a learner agrees to be recorded. */
export interface KorvaConsent {
  version: string;
  /** Builds the box into the element of that id. */
  mount(id?: string): void;
  isAccepted(): boolean;
  textHash(): Promise<string>;
  /** Stores that the learner agrees. */
  record(context?: BookingContextRecord): Promise<Kept>;
  /** Stores that the learner refuses. */
  decline(context?: BookingContextRecord): Promise<Kept>;
  reset(): void;
}

declare global {
  interface Window {
    KorvaConsent?: KorvaConsent;
  }
}

const texts: Record<Language, { box: string; more: string }> = {
  fr: {
    box: 'J’accepte que ce cours soit enregistré pour que je puisse le revoir.',
    more: 'Qui voit, combien de temps, comment supprimer',
  },
  zh: { box: '我同意录制本节课，以便之后复习。', more: '谁能看、保存多久、如何删除' },
  en: {
    box: 'I agree that this lesson may be recorded so I can review it.',
    more: 'Who can see it, for how long, how to delete',
  },
};

export function korvaConsent(store = safeStore()): KorvaConsent {
  const ticked = mark(store, 'kn_consent_v1' as LearnerKey<'accountsFirst'>);
  let accepted = false;

  // Both places change together: if just `accepted` were cleared, `isAccepted` would still find
  // the mark on the device.
  function change(now: boolean): void {
    accepted = now;
    ticked.set(now);
  }

  async function keep(granted: boolean, context: BookingContextRecord = {}): Promise<Kept> {
    // A width of 0 counts as 1024 and so as desktop; 639 gives mobile, and 640 to 1023 tablet.
    const width = window.innerWidth || 1024;
    return keepRow('class_consent', {
      booking_id: context.booking_id || null,
      offer_id: context.offer_id || null,
      class_session: context.class_session || null,
      role: context.role || 'student',
      consent_version: version,
      text_sha: (await sha256(recordingText)) ?? noDigest,
      ...answered(granted),
      device: width < 640 ? 'mobile' : width < 1024 ? 'tablet' : 'desktop',
      lang: widgetLanguage(store),
    });
  }

  return {
    version,
    mount(id = 'consentSlot') {
      const slot = document.getElementById(id);
      if (!slot) return;
      accepted ||= ticked.isSet();
      const { box, more } = texts[widgetLanguage(store)];
      // Takes an earlier box away first. `defaultChecked` sets the tick of a new input, but one
      // that the learner has already clicked would keep its own state.
      render(null, slot);
      render(
        <>
          <label class="check">
            <input
              id="knConsentCb"
              type="checkbox"
              defaultChecked={accepted}
              onChange={({ currentTarget }) => change(currentTarget.checked)}
            />
            <span>{box}</span>
          </label>
          <p class="field-hint">
            <a href="/legal/consentement-enregistrement.html" target="_blank" rel="noopener">
              {more}
            </a>
            {` · ${version}`}
          </p>
        </>,
        slot,
      );
    },
    isAccepted: () => accepted || ticked.isSet(),
    textHash: async () => (await sha256(recordingText)) ?? '',
    record: (context) => keep(true, context),
    decline: (context) => keep(false, context),
    // A box already on the page isn't redrawn; the next `mount` shows it without the tick.
    reset: () => change(false),
  };
}
