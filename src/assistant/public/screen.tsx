/*
 * Runs the chat page of the assistant: it gathers text and files, sends them and shows both sides
 * of the talk. boot keeps the turns, the pending files and the busy flag in its closure, and the
 * handlers change them and then redraw what depends on them. A submit moves the input into the
 * thread, locks sending, prepares the files and waits for the reply; finish unlocks it for answers
 * and failures alike. paintTexts stands apart from that state and may run at any time to renew the
 * labels.
 */
import { render } from 'preact';
import type { ChatTurnRecord } from '../router';
import { callAssistant } from './ask';
import { setupMic } from './dictation';
import { prepareAttachments } from './reduce';
import {
  failureOf,
  kindOf,
  MAX_BYTES,
  MAX_FILES,
  messageWith,
  type PendingAttachmentRecord,
  withTurn,
} from './rules';
import { type AssistantText, text } from './texts';
import { Message, PendingFile, Typing } from './views';

/**
 * The element type is the caller's claim and isn't checked; null means the page lacks that id, and
 * most callers go on without it.
 */
const find = <T extends HTMLElement = HTMLElement>(id: string) => document.getElementById(id) as T | null;

/** Writes the texts of the present language into the page. */
export function paintTexts() {
  if (!find('aiThread')) return;
  const ids: [string, AssistantText][] = [
    ['aiTitle', 'title'],
    ['aiStatus', 'status'],
    ['aiHello', 'hello'],
    ['aiIntro', 'intro'],
    ['aiNote', 'note'],
    ['aiHint', 'hint'],
  ];
  const put = (element: Element | null, value: string) => {
    // Writing only a changed text leaves the DOM untouched when a repaint brings nothing new.
    if (element && element.textContent !== value) element.textContent = value;
  };
  for (const [id, key] of ids) put(find(id), text(key));
  for (const chip of document.querySelectorAll<HTMLElement>('#aiChips .ai-chip'))
    put(chip, text((chip.dataset['q'] ?? 'q1') as AssistantText));
  for (const feature of document.querySelectorAll<HTMLElement>('#aiFeats [data-f]'))
    put(feature, text(feature.dataset['f'] as AssistantText));
  const input = find<HTMLTextAreaElement>('aiInput');
  const attach = find('aiPlus');
  const send = find('aiSend');
  const mic = find('aiMic');
  if (input) input.placeholder = input.ariaLabel = text('placeholder');
  if (attach) attach.ariaLabel = attach.title = text('attach');
  if (send) send.ariaLabel = text('send');
  // A repaint can come during a dictation, and then the button must go on offering to stop.
  if (mic?.classList.contains('is-live')) mic.ariaLabel = text('dictStop');
  else if (mic) mic.ariaLabel = mic.title = text('dict');
}

/** Runs the screen of the public assistant, on a page that has its thread. */
export function boot(): void {
  const thread = find('aiThread');
  if (!thread) return;
  const input = find<HTMLTextAreaElement>('aiInput');
  const send = find<HTMLButtonElement>('aiSend');
  const attach = find('aiPlus');
  const chooser = find<HTMLInputElement>('aiFile');
  const mic = find('aiMic');
  const list = find('aiAttachList');

  let turns: ChatTurnRecord[] = [];
  // addFiles replaces this array and removePending changes it in place, so submit must swap in a
  // new array before it lets go of the old one.
  let pending: PendingAttachmentRecord[] = [];
  let busy = false;
  let stopDictation = () => {};

  const scrollDown = () => {
    thread.scrollTop = thread.scrollHeight;
  };

  function updateSend() {
    if (!send || !input) return;
    const ready = !busy && (!!input.value.trim() || pending.length > 0);
    send.disabled = !ready;
    send.classList.toggle('is-ready', ready);
  }

  function autoGrow() {
    if (!input) return;
    // scrollHeight is never less than the present height, so without this reset the field could
    // grow but not shrink when text is deleted.
    input.style.height = 'auto';
    input.style.height = `${input.scrollHeight}px`;
  }

  function changed() {
    autoGrow();
    updateSend();
  }

  function write(value: string) {
    if (!input) return;
    input.value = value;
    changed();
  }

  function bubble(mine: boolean, said: string, files: PendingAttachmentRecord[] = []): HTMLElement {
    const block = document.createElement('div');
    block.className = `ai-msg ai-msg--${mine ? 'me' : 'ai'}`;
    render(<Message mine={mine} said={said} files={files} />, block);
    return block;
  }

  function showTyping(on: boolean) {
    // Removing first makes the call repeatable: there is never a second row with this id.
    find('aiTyping')?.remove();
    if (!on) return;
    const row = document.createElement('div');
    row.id = 'aiTyping';
    row.className = 'ai-msg ai-msg--ai ai-typing';
    render(<Typing />, row);
    thread!.append(row);
    scrollDown();
  }

  function renderPending() {
    const bar = find('aiAttachBar');
    if (!bar || !list) return;
    bar.hidden = !pending.length;
    // The position goes along with each file, and a click on its remove button hands one back. The
    // list is drawn again after each change, so the positions keep matching the array.
    render(
      pending.map((file, i) => <PendingFile key={file.url} of={file} at={i} />),
      list,
    );
    updateSend();
  }

  function addFiles(files: Iterable<File>) {
    for (const file of files) {
      // With five files pending and three added, the first is taken, then the user is told once
      // and the rest are dropped.
      if (pending.length >= MAX_FILES) {
        alert(text('tooMany'));
        break;
      }
      // A file that is too big is skipped by itself; the ones after it are still tried.
      if (file.size > MAX_BYTES) alert(text('tooBig') + file.name);
      else pending = [...pending, { file, kind: kindOf(file), url: URL.createObjectURL(file) }];
    }
    renderPending();
  }

  function removePending(at: number) {
    const [removed] = pending.splice(at, 1);
    // The file was never sent, so nothing else shows this address and its memory can be freed.
    if (removed) URL.revokeObjectURL(removed.url);
    renderPending();
  }

  /** Ends the wait with an answer, or with what went wrong. */
  function finish(reply: Parameters<typeof failureOf>[0]) {
    // The lock is lifted before the reply is looked at, so a failure leaves the learner able to
    // send again.
    showTyping(false);
    busy = false;
    updateSend();
    const failure = failureOf(reply);
    const block = bubble(false, failure ? text(failure) : reply.text!);
    block.classList.toggle('ai-err', !!failure);
    thread!.append(block);
    // A failure text is shown but not remembered, so the model doesn't get it as something it
    // said. The user's turn before it stays in the history.
    if (!failure) turns = withTurn(turns, 'assistant', reply.text!);
    scrollDown();
  }

  async function submit() {
    const said = (input?.value ?? '').trimEnd();
    // Stopping comes before the field is emptied; otherwise words still being recognised could
    // land in the cleared field.
    stopDictation();
    const files = pending;
    // Enter calls submit even while the button is disabled, so the same conditions have to be
    // tested here.
    if ((!said && !files.length) || busy) return;
    find('aiWelcome')?.classList.add('is-hidden');
    thread!.append(bubble(true, said, files));
    // The turns keep file names only. The contents go out once, with this message.
    const message = messageWith(
      said,
      files.map(({ file }) => file.name),
    );
    turns = withTurn(turns, 'user', message);
    // The thread goes on showing the files, so their addresses stay valid.
    pending = [];
    renderPending();
    write('');
    // Set before the first await, so a second Enter during the preparation finds the screen busy.
    busy = true;
    updateSend();
    showTyping(true);
    try {
      // finish is given the reply whether it is good or not; a rejected call ends in the catch,
      // whose empty record reads as a network failure.
      finish(await callAssistant(message, turns, await prepareAttachments(files)));
    } catch {
      finish({});
    }
  }

  paintTexts();
  if (input) {
    input.addEventListener('input', changed);
    input.addEventListener('keydown', (event) => {
      // With an input method, as for Chinese, Enter may only confirm the characters being
      // composed; Shift with Enter makes a new line.
      if (event.key !== 'Enter' || event.shiftKey || event.isComposing) return;
      event.preventDefault();
      void submit();
    });
    input.addEventListener('paste', (event) => {
      const files = event.clipboardData?.files;
      // Pasted text without files takes the browser's usual way.
      if (!files?.length) return;
      event.preventDefault();
      addFiles(files);
    });
  }
  send?.addEventListener('click', () => void submit());
  attach?.addEventListener('click', () => chooser?.click());
  chooser?.addEventListener('change', () => {
    // The list is copied into an array before the chooser is reset. The reset lets the same file
    // be chosen again, which would otherwise fire no change event.
    addFiles([...(chooser.files ?? [])]);
    chooser.value = '';
  });
  if (mic && input) stopDictation = setupMic({ button: mic, input, note: find('aiDict'), changed });
  find('aiChips')?.addEventListener('click', (event) => {
    const chip = (event.target as Element).closest('.ai-chip');
    if (!chip || !input) return;
    // A suggestion is only written into the field, with the cursor at its end, so it can be edited
    // before it is sent.
    write(chip.textContent ?? '');
    input.focus();
    input.setSelectionRange(input.value.length, input.value.length);
  });
  // One listener on the list serves every remove button, however often the files are drawn again.
  list?.addEventListener('click', (event) => {
    const button = (event.target as Element).closest<HTMLElement>('.ai-chipfile-x');
    if (button) removePending(Number(button.dataset['i']));
  });
  for (const type of ['dragenter', 'dragover', 'dragleave', 'drop'] as const)
    thread.addEventListener(type, (event) => {
      // Without this on dragover the browser allows no drop, and on drop it may open the file in
      // place of the page.
      event.preventDefault();
      thread.classList.toggle('is-drag', type === 'dragenter' || type === 'dragover');
      const files = type === 'drop' ? event.dataTransfer?.files : undefined;
      if (!files?.length) return;
      event.stopPropagation();
      addFiles(files);
    });
  // The search hands over what it has no page for.
  const asked = new URLSearchParams(location.search).get('q');
  // The question is filled in but not sent; that is left to the user.
  if (asked) write(asked);
  updateSend();
  // Only the labels set by paintTexts change; messages already in the thread stay as they were
  // drawn.
  document.addEventListener('korva:locale-changed', paintTexts);
  // The login takes a moment; the first question shouldn't wait for it.
  window.KorvaCloud?.init().catch(() => {});
  // The runtime may come late, or not at all.
  for (const delay of [600, 1600]) setTimeout(paintTexts, delay);
}
