/*
 * Runs the whole intake page from one closure: chat, category cards, summary and handing in. What
 * the requester sends goes through say, which appends it to the intake, redraws, saves the draft
 * and lines up the assistant's answer. The step decides which panel shows: 1 for the chat, 2 for
 * the summary, 3 once the request is handed in. The drafts work on the same intake object, so it
 * is changed in place. After a change of the messages, the log, the buttons and the draft each
 * need their own update.
 */
import { render } from 'preact';
import { accountHere } from '@/cloud/owner';
import { followLocale, t } from '@/i18n/t';
import { byId } from '@/lib/by-id';
import { deliveryIn } from '../delivery';
import { newMessageId, type ProjectMessage, type ShownFile } from '../records/messages';
import { readDraft } from '../records/records';
import { categoryLabel } from '../records/titles';
import { attachments } from './attachments';
import { showBrief } from './brief';
import { drafts } from './drafts';
import { hasRequest, type Intake, intakeOf } from './intake';
import { questions } from './questions';
import { speakText } from './read-aloud';
import { nextDimension } from './rules';
import { takeUp } from './take-up';
import { Talk } from './talk';

/** Runs the page on which a request is written like a chat, read once more and handed in. */
export function startIntake(): void {
  const intake: Intake = intakeOf(readDraft());
  const { inTurn, saveDraft, saveRemoteDraft, submit } = drafts(intake);
  const delivery = deliveryIn(byId('requestWaiting'), inTurn);
  const log = byId('chatLog');
  const input = byId<HTMLTextAreaElement>('chatInput');
  const send = byId<HTMLButtonElement>('chatSend');
  const toBrief = byId<HTMLButtonElement>('goStep3');
  const publish = byId<HTMLButtonElement>('publishRequest');
  const boxes = [byId<HTMLInputElement>('confirmAccuracy'), byId<HTMLInputElement>('confirmProcess')];

  let step = 1;
  let opening = t('service.welcomeMessage');
  let lastLine = opening;
  /** Lines of the assistant that it is still writing. */
  const coming = new Set<ProjectMessage>();

  function drawTalk(): void {
    const messages = intake.messages.filter((message) => !coming.has(message));
    render(<Talk opening={opening} messages={messages} remove={remove} />, log);
  }

  // For new lines, which should come into view. Removing a message or changing the language calls
  // drawTalk alone, so the reader keeps their place.
  function added(): void {
    drawTalk();
    log.scrollTop = log.scrollHeight;
  }

  // Nothing calls this by itself: it has to run after a change of the typed text, the waiting
  // files or the messages. Files alone are enough to send, but the summary needs a message of the
  // requester.
  function updateButtons(): void {
    send.disabled = !input.value.trim() && !intake.pending.length;
    toBrief.disabled = !hasRequest(intake);
  }

  function setPending(files: ShownFile[]): void {
    intake.pending = files;
    attached.draw();
    updateButtons();
  }

  function remove(message: ProjectMessage): void {
    // Compares the objects themselves, so another message with the same text stays.
    intake.messages = intake.messages.filter((other) => other !== message);
    drawTalk();
    updateButtons();
    saveDraft();
  }

  /** Adds what the requester says, and what the assistant answers to it a moment later. */
  function say(text: string, files: ShownFile[]): void {
    intake.messages.push({ id: newMessageId(5), role: 'user', text, files });
    added();
    updateButtons();
    saveDraft();
    // A note can still arrive through sendNote after the user has left the chat. It is kept, but
    // gets no answer.
    if (step !== 1) return;
    const dimension = nextDimension(intake.messages, intake.asked);
    // A question is put once, even if the reply doesn't match its pattern. The set isn't part of
    // the saved draft, so after a reload a point that is still untold can be asked for again.
    if (dimension) intake.asked.add(dimension);
    lastLine = t(dimension ? questions[dimension] : 'service.questionThree');
    const answer: ProjectMessage = { id: newMessageId(5), role: 'ai', text: lastLine, files: [] };
    intake.messages.push(answer);
    coming.add(answer);
    // The draft gets the answer now, while the log leaves it out until the timer ends. Closing the
    // page in between doesn't lose it.
    saveDraft();
    setTimeout(() => {
      coming.delete(answer);
      added();
    }, 450);
  }

  function sendMessage(): void {
    const text = input.value.trim();
    // Read before setPending swaps in an empty array; the old array goes on to the message.
    const files = intake.pending;
    if (!text && !files.length) return;
    input.value = '';
    setPending([]);
    attached.closeMenu();
    say(text, files);
  }

  // setPending and sendMessage use this constant, so neither may run before it is set. Here they
  // run only on later events.
  const attached = attachments({
    pending: () => intake.pending,
    setPending,
    // Skips the waiting files and the text box, both of which stay as they are.
    sendNote: (note) => say('', [note]),
  });

  function chooseCategory({ dataset }: HTMLElement): void {
    intake.category = dataset['type'] ?? '';
    intake.icon = dataset['icon'] || '✦';
    markCategory();
    saveDraft();
    window.showToast?.(t('service.serviceSelected', { service: categoryLabel(intake.category) }));
  }

  function markCategory(): void {
    for (const card of document.querySelectorAll<HTMLElement>('.chat-category')) {
      // An intake without a category marks no card, unless a card has an empty type.
      const isChosen = card.dataset['type'] === intake.category;
      card.classList.toggle('active', isChosen);
      card.setAttribute('aria-pressed', String(isChosen));
    }
  }

  function buildBrief(): void {
    showBrief(intake);
    byId('needsAccount').hidden = !!accountHere();
    saveDraft();
  }

  function goTo(next: number): void {
    // Set before the panels are compared with it, and before buildBrief. The number must match a
    // panel's data-step-panel, or no panel is shown.
    step = next;
    for (const panel of document.querySelectorAll<HTMLElement>('[data-step-panel]'))
      panel.hidden = panel.dataset['stepPanel'] !== String(step);
    byId('intakeTalk').hidden = intake.done;
    if (step === 2) buildBrief();
    scrollTo({ top: 0, behavior: 'smooth' });
  }

  const updatePublish = () => {
    // Once the request is handed in, the button stays off whatever the boxes say.
    publish.disabled = intake.done || boxes.some((box) => !box.checked);
  };

  function handIn(): void {
    publish.disabled = true;
    publish.textContent = t('service.submitting');
    // submit gives nothing when the device couldn't keep the request. The draft is then still
    // open, so the label and the state of the button are restored for another try.
    if (!submit()) {
      publish.textContent = t('service.submitRequest');
      updatePublish();
      window.showToast?.(t('service.submitFailed'), 6000);
      return;
    }
    delivery.moveTo(byId('requestSuccess'));
    void delivery.deliver();
    // Comes after submit has set intake.done, which makes goTo hide the talk. Step 3 builds no
    // summary.
    goTo(3);
  }

  /** Shows another request in place of the one that was here. */
  function begin(other: Intake): void {
    // Overwrites the fields of the shared object, since drafts holds a reference to it. An answer
    // still on its way for the old request is not in the new messages, so its timer only redraws.
    Object.assign(intake, other);
    markCategory();
    added();
    updateButtons();
    saveDraft();
  }

  for (const card of document.querySelectorAll<HTMLElement>('.chat-category'))
    card.addEventListener('click', () => chooseCategory(card));
  input.addEventListener('input', updateButtons);
  // Enter sends only on windows wider than 768 pixels: at 768 it makes a new line, at 769 it
  // sends. While an input method is composing, Enter confirms the word and must not send.
  input.addEventListener('keydown', (event) => {
    // On phones Enter begins a new line.
    if (event.key !== 'Enter' || event.shiftKey || event.isComposing || innerWidth <= 768) return;
    event.preventDefault();
    sendMessage();
  });
  send.addEventListener('click', sendMessage);
  byId('speakPrompt').addEventListener('click', () => speakText(lastLine));
  toBrief.addEventListener('click', () => goTo(2));
  byId('backStep2').addEventListener('click', () => goTo(1));
  byId('refreshBrief').addEventListener('click', buildBrief);
  for (const box of boxes) box.addEventListener('change', updatePublish);
  publish.addEventListener('click', handIn);

  // The greeting changes language only while nothing has been said. An open summary is built
  // again, because its texts were made in the language before.
  followLocale(() => {
    if (!intake.messages.length) lastLine = opening = t('service.welcomeMessage');
    drawTalk();
    if (step === 2) buildBrief();
  });
  // The intake may come from a draft, so the cards, the log and the buttons are brought in line
  // with it before the user does anything.
  markCategory();
  added();
  updateButtons();
  updatePublish();
  void delivery.deliver();
  void takeUp({ intake, begin, saveRemoteDraft });
}
