/*
 * Keeps the chat log, the text box and the waiting files in step with the shared intake object. A
 * sent message goes from sendMessage to say, which appends it, redraws, saves the draft and, while
 * the chat is seen, has answer append the next question. The messages live only in the intake, so
 * a change to them is followed by a redraw and a save. The function handed back redraws and
 * scrolls down, for a caller that has changed the intake's content.
 */
import { render } from 'preact';
import { followLocale, t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { newMessageId, type ProjectMessage, type ShownFile } from '../records/messages';
import { attachments } from './attachments';
import { hasRequest, type Intake } from './intake';
import { questionFor } from './questions';
import { speakText } from './read-aloud';
import { nextDimension } from './rules';
import { Talk } from './talk';

type Owner = {
  intake: Intake;
  saveDraft(): void;
  /** The assistant answers as long as the conversation can be seen. */
  isSeen(): boolean;
};

/** The chat with the assistant. Gives what shows it anew, from its end. */
export function conversation({ intake, saveDraft, isSeen }: Owner): () => void {
  const log = byId('chatLog');
  const input = byId<HTMLTextAreaElement>('chatInput');
  const send = byId<HTMLButtonElement>('chatSend');
  let opening = '';
  let lastLine = '';
  /** Lines of the assistant that it is still writing. */
  const coming = new Set<ProjectMessage>();

  function draw(): void {
    const messages = intake.messages.filter((message) => !coming.has(message));
    render(<Talk opening={opening} messages={messages} remove={remove} />, log);
    byId<HTMLButtonElement>('goStep3').disabled = !hasRequest(intake);
  }

  function show(): void {
    draw();
    log.scrollTop = log.scrollHeight;
  }

  const updateSend = () => {
    send.disabled = !input.value.trim() && !intake.pending.length;
  };

  function setPending(files: ShownFile[]): void {
    intake.pending = files;
    attached.draw();
    updateSend();
  }

  function remove(message: ProjectMessage): void {
    intake.messages = intake.messages.filter((other) => other !== message);
    draw();
    saveDraft();
  }

  function say(text: string, files: ShownFile[]): void {
    intake.messages.push({ id: newMessageId(5), role: 'user', text, files });
    show();
    saveDraft();
    if (isSeen()) answer();
  }

  /** The answer belongs to the conversation at once, and shows a moment later. */
  function answer(): void {
    // Marking the question as asked moves the talk on even when the reply doesn't match its
    // pattern: after “tea” come quantity, spec, destination and budget, then the closing line.
    const dimension = nextDimension(intake.messages, intake.asked);
    if (dimension) intake.asked.add(dimension);
    lastLine = t(dimension ? questionFor(dimension, intake.category) : 'service.questionThree');
    const message: ProjectMessage = { id: newMessageId(5), role: 'ai', text: lastLine, files: [] };
    intake.messages.push(message);
    // Saved before the delay, so the draft has the line even if the page closes within the 450
    // milliseconds.
    saveDraft();
    coming.add(message);
    setTimeout(() => {
      coming.delete(message);
      show();
    }, 450);
  }

  function sendMessage(): void {
    const text = input.value.trim();
    // Taken before setPending puts a new empty array in place, so the message keeps its files.
    const files = intake.pending;
    if (!text && !files.length) return;
    input.value = '';
    setPending([]);
    attached.closeMenu();
    input.focus({ preventScroll: true });
    say(text, files);
  }

  const attached = attachments({
    pending: () => intake.pending,
    setPending,
    // A note goes out at once without text; what is typed or waiting stays for the next message.
    sendNote: (note) => say('', [note]),
  });
  input.addEventListener('input', updateSend);
  input.addEventListener('keydown', (event) => {
    // On phones Enter begins a new line.
    if (event.key !== 'Enter' || event.shiftKey || event.isComposing || innerWidth <= 768) return;
    event.preventDefault();
    sendMessage();
  });
  send.addEventListener('click', sendMessage);
  byId('speakPrompt').addEventListener('click', () => speakText(lastLine));

  // The greeting is set while it is still empty, even for a draft with messages. After that it
  // changes only as long as there are none.
  followLocale(() => {
    // What has been said keeps its language.
    if (!intake.messages.length || !opening) lastLine = opening = t('service.welcomeMessage');
    draw();
  });
  updateSend();
  show();
  return show;
}
