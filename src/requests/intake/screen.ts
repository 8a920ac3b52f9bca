/*
 * Joins the parts of the intake page around one intake object: the category cards, the chat, the
 * summary and the handing in. Step 1 shows the chat and step 2 the summary, which is built anew on
 * entering. Handing in goes through submit, which must succeed on the device before delivery
 * starts and the success panel takes over. The chat, the drafts and this code share the same
 * object, so it is changed in place and never replaced.
 */
import { isSignedIn } from '@/cloud/own-records';
import { followLocale, t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { deliveryIn } from '../delivery';
import { readDraft } from '../records/records';
import { categoryLabel } from '../records/titles';
import { showBrief } from './brief';
import { conversation } from './conversation';
import { drafts } from './drafts';
import { type Intake, intakeOf } from './intake';
import { takeUp } from './take-up';

/** Runs the page on which a request is written like a chat, read once more and handed in. */
export function startIntake(): void {
  const intake = intakeOf(readDraft());
  const { inTurn, saveDraft, saveRemoteDraft, submit } = drafts(intake);
  // Delivery gets the same queue as the draft saves, so that the two can take turns.
  const delivery = deliveryIn(byId('requestWaiting'), inTurn);
  const publish = byId<HTMLButtonElement>('publishRequest');
  const boxes = [byId<HTMLInputElement>('confirmAccuracy'), byId<HTMLInputElement>('confirmProcess')];
  const cards = [...document.querySelectorAll<HTMLElement>('.chat-category')];
  let step = 1;

  function markCategory(): void {
    for (const card of cards) {
      const isChosen = card.dataset['type'] === intake.category;
      card.classList.toggle('active', isChosen);
      card.setAttribute('aria-pressed', String(isChosen));
    }
  }

  function chooseCategory({ dataset }: HTMLElement): void {
    intake.category = dataset['type'] ?? '';
    intake.icon = dataset['icon'] || '✦';
    markCategory();
    saveDraft();
    window.showToast?.(t('service.serviceSelected', { service: categoryLabel(intake.category) }));
  }

  function buildBrief(): void {
    showBrief(intake);
    byId('needsAccount').hidden = isSignedIn();
    saveDraft();
  }

  function goTo(next: 1 | 2): void {
    step = next;
    for (const panel of document.querySelectorAll<HTMLElement>('[data-step-panel]')) {
      panel.hidden = panel.dataset['stepPanel'] !== String(step);
      // The button that was pressed has gone.
      if (!panel.hidden) panel.focus({ preventScroll: true });
    }
    if (step === 2) buildBrief();
    scrollTo({ top: 0, behavior: 'smooth' });
  }

  const updatePublish = () => {
    publish.disabled = boxes.some((box) => !box.checked);
  };

  function handIn(): void {
    publish.disabled = true;
    publish.textContent = t('service.submitting');
    // Without a number nothing was handed in: the button gets its label back and follows the boxes
    // again, so the user can try once more.
    if (!submit()) {
      publish.textContent = t('service.submitRequest');
      updatePublish();
      window.showToast?.(t('service.submitFailed'), 6000);
      return;
    }
    byId('intakeTalk').hidden = true;
    // The list doesn't have it yet.
    byId('myRequests').hidden = true;
    delivery.moveTo(byId('requestSuccess'));
    void delivery.deliver();
    byId('requestSuccess').focus({ preventScroll: true });
    scrollTo({ top: 0, behavior: 'smooth' });
  }

  /** Goes on with another request in place of the one that was here. */
  function begin(other: Intake): void {
    // Copied into the existing object, because the drafts and the conversation hold on to that
    // one. A new object would leave them with the old request.
    Object.assign(intake, other);
    markCategory();
    showTalk();
    saveDraft();
  }

  for (const card of cards) card.addEventListener('click', () => chooseCategory(card));
  byId('goStep3').addEventListener('click', () => goTo(2));
  byId('backStep2').addEventListener('click', () => goTo(1));
  byId('refreshBrief').addEventListener('click', buildBrief);
  for (const box of boxes) box.addEventListener('change', updatePublish);
  publish.addEventListener('click', handIn);

  markCategory();
  updatePublish();
  // Has to be set before takeUp gets begin, which calls showTalk. The step is read at each call,
  // so the assistant stops answering once the summary is open.
  const showTalk = conversation({ intake, saveDraft, isSeen: () => step === 1 });
  // The chat follows the language by itself; only an open summary has to be rebuilt here.
  followLocale(() => {
    if (step === 2) buildBrief();
  });
  void delivery.deliver();
  void takeUp({ intake, begin, saveRemoteDraft });
}
