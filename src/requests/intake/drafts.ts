import { t } from '@/i18n/t';
import { type Store, safeStore } from '@/lib/device/storage';
import { userDescription } from '../records/messages';
import { writeDraft } from '../records/records';
import { categoryLabel } from '../records/titles';
import { turns } from '../services/to-send';
import { handIn } from './hand-in';
import { hasRequest, type Intake } from './intake';
import { payloadOf, requestNumber } from './rules';

const notReady = { ok: false, reason: 'NOT_READY' } as const;

/** Keeps a request while it is written: on the device at once, in the account a moment later. */
export function drafts(intake: Intake, store: Store | undefined = safeStore()) {
  const inTurn = turns('korva-requests');
  let timer: ReturnType<typeof setTimeout>;

  const title = () => categoryLabel(intake.category) || t('service.serviceProject');
  const payload = () => payloadOf(intake.messages, intake.category, title());

  /** One conversation has one draft in the account, so its saves follow each other. */
  const saveRemoteDraft = () =>
    inTurn(async () => {
      const service = window.KorvaRequirementService;
      if (!service || !hasRequest(intake) || intake.done) return notReady;
      if (intake.remoteId) {
        const updated = await service.updateDraft(intake.remoteId, payload());
        if (updated.ok || updated.reason !== 'NOT_DRAFT') return updated;
      }
      const made = await service.createDraft(payload());
      if (made.ok) intake.remoteId = made.data.id;
      return made;
    });

  function saveDraft(): void {
    if (intake.done) return;
    const { category: type, icon, remoteId: remoteDraftId, messages } = intake;
    writeDraft({ version: 3, type, icon, remoteDraftId, messages }, store);
    clearTimeout(timer);
    timer = setTimeout(() => void saveRemoteDraft().catch(() => {}), 650);
  }

  /** Gives the number under which the request is handed in, or nothing when the device can't keep it. */
  function submit(now = Date.now()): string | undefined {
    const number = requestNumber(now);
    const { category: type, messages: conversation, remoteId } = intake;
    intake.done = handIn(
      {
        request: {
          id: number,
          status: t('service.submittedAwaitingReview'),
          submittedAt: new Date(now).toISOString(),
          type,
          description: userDescription(conversation),
          conversation,
          ...(remoteId && { remoteId }),
        },
        thread: { projectId: number, title: title(), messages: conversation },
        toSend: { number, remoteId, payload: payload() },
      },
      store,
    );
    return intake.done ? number : undefined;
  }

  return { inTurn, saveDraft, saveRemoteDraft, submit };
}
