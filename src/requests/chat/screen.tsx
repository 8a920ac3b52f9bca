/*
 * Runs the conversation page: `openProjectChat` picks the project or an empty view, and `run`
 * wires up the page's existing elements. `project.messages`, `pending` and `help` hold the state,
 * and the draw functions write it into the page. Typed text, chosen files and voice notes meet in
 * `sendMessage`, which stores through `addMessage` before it changes anything on the page.
 */
import { render } from 'preact';
import { followLocale, t } from '@/i18n/t';
import { nameWindow } from '@/i18n/window-title';
import { byId } from '@/lib/page/by-id';
import type { TextKey } from '@/lib/text-key';
import { currentProject, isClosed, metaLine, opening, type Project, statusText } from '../inbox/project';
import { formatTime } from '../inbox/time';
import { NoProject } from '../inbox/view';
import { newMessageId, type ShownFile } from '../records/messages';
import { writeUnread } from '../records/records';
import { titleForService } from '../records/titles';
import { requestsSent } from '../services/to-send';
import { PendingFiles } from '../talk/files';
import { voiceNotes } from '../talk/voice-note';
import { addMessage } from './keeping';
import { Messages } from './view';

const voiceTexts = {
  unsupported: 'messages.recordingUnsupported',
  refused: 'messages.microphoneUnavailable',
  recording: 'messages.recordingNow',
  done: 'messages.voiceAdded',
} as const;

/** The conversation about the project of this device. What is added to it stays here. */
export function openProjectChat(root: HTMLElement, showUnread: (count: number) => void): void {
  // Gives nothing both when the device has no request and when the address names a different one,
  // so either case leads to the empty view.
  const project = currentProject();
  if (project) {
    writeUnread(project.id, 0);
    run(project);
  } else
    followLocale(() => {
      const title = t('messages.noProjectChatTitle');
      nameWindow(`${title} · Korvanest`);
      render(<NoProject title={title} hint={t('messages.noProjectChatHint')} />, emptied(root));
    });
  showUnread(0);
}

/**
 * A new element for each drawing removes whatever `root` held and gives Preact an empty container
 * to start from.
 */
function emptied(root: HTMLElement): HTMLElement {
  const part = document.createElement('div');
  root.replaceChildren(part);
  return part;
}

function run(project: Project): void {
  const log = byId('projectChatLog');
  const input = byId<HTMLTextAreaElement>('projectChatInput');
  const send = byId<HTMLButtonElement>('projectSendBtn');
  const picker = byId<HTMLInputElement>('projectFilePicker');
  // Files chosen or recorded but not sent yet. Change it through `setPending`, which also redraws
  // the list and the send button.
  let pending: ShownFile[] = [];
  // The key of the last help text, not its words, so that a change of locale can say the same
  // thing again.
  let help: TextKey = 'messages.staysHere';

  // Reads the status anew at each call, so it can run again once requests were sent. A closed
  // project shows its status alone, without the promise of an update.
  function drawHead(): void {
    const { id, type } = project;
    const title = titleForService(type);
    nameWindow(`${title} · ${t('messages.projectChatPageTitle')}`);
    const texts = {
      projectChatTitle: `${title} · ${t('messages.projectCommunication')}`,
      projectChatStatus: isClosed(id)
        ? statusText(id)
        : `${statusText(id)} · ${t('messages.teamWillUpdate')}`,
      projectChatProjectTitle: title,
      projectChatProjectMeta: metaLine(id),
    };
    for (const [place, text] of Object.entries(texts)) byId(place).textContent = text;
    const number = encodeURIComponent(id);
    byId<HTMLAnchorElement>('projectDetailLink').href = `/publish/requirement-detail.html?project=${number}`;
    byId<HTMLAnchorElement>('projectAnswersLink').href = `/messages/chat.html?conversation=${number}`;
    byId<HTMLAnchorElement>('projectMoreLink').href = `/pages/publish.html?project=${number}`;
  }

  function drawLog(): void {
    // The opening stands in for an empty conversation on screen only. It never enters
    // `project.messages`, so it isn't stored with the first message.
    const messages = project.messages.length ? project.messages : [opening];
    render(<Messages messages={messages} since={project.createdAt} />, log);
    // Must follow the render: only then does `scrollHeight` include the newest message.
    log.scrollTop = log.scrollHeight;
  }

  function say(text: TextKey): void {
    help = text;
    byId('projectChatHelp').textContent = t(text);
  }

  const updateSend = () => {
    // Spaces alone don't count as text, but one waiting file is enough to send without any.
    send.disabled = !input.value.trim() && !pending.length;
  };

  function renderPending(): void {
    render(
      <PendingFiles
        files={pending}
        removeLabel={t('messages.deleteAttachment')}
        remove={(file) => {
          // Frees the blob behind the preview. This is done only for a file that is taken out,
          // since a sent one is still shown in the log by the same URL.
          if (file.previewUrl) URL.revokeObjectURL(file.previewUrl);
          setPending(pending.filter((other) => other !== file));
        }}
      />,
      byId('projectChatPending'),
    );
    updateSend();
  }

  function setPending(files: ShownFile[]): void {
    pending = files;
    renderPending();
  }

  // Each call builds on the current `pending`, which `setPending` replaces at once. With one file
  // waiting, picking two more runs this twice and leaves three.
  const addFile = (name: string, data: Blob, kind: ShownFile['kind']) =>
    setPending([
      ...pending,
      {
        name,
        mime: data.type || t('service.projectFile'),
        kind,
        transcript: '',
        previewUrl: URL.createObjectURL(data),
      },
    ]);

  function sendMessage(): void {
    const text = input.value.trim();
    // Repeats the test of the button because the Enter key gets here without it, even while the
    // button is disabled.
    if (!text && !pending.length) return;
    const createdAt = new Date().toISOString();
    const messages = addMessage(project, {
      id: newMessageId(4),
      role: 'user',
      text,
      files: pending,
      createdAt,
    });
    // What can't be kept stays in its field.
    if (!messages) {
      say('messages.notKept');
      return;
    }
    // The returned list can hold messages that another page added. Keeping it here also lets the
    // next `addMessage` find the previews of this page.
    project.messages = messages;
    drawLog();
    // Setting the value from code fires no `input` event. The button is brought up to date by
    // `setPending` below, so the field has to be empty before that call.
    input.value = '';
    setPending([]);
    input.focus({ preventScroll: true });
    say('messages.messageSent');
  }

  input.addEventListener('input', updateSend);
  input.addEventListener('keydown', (event) => {
    // Shift with Enter keeps its usual line break, and an Enter that confirms a word in an input
    // method doesn't send.
    if (event.key !== 'Enter' || event.shiftKey || event.isComposing) return;
    event.preventDefault();
    sendMessage();
  });
  send.addEventListener('click', sendMessage);
  byId('projectAttachBtn').addEventListener('click', () => picker.click());
  picker.addEventListener('change', () => {
    for (const file of picker.files ?? [])
      addFile(file.name, file, file.type.startsWith('audio/') ? 'voice' : 'file');
    // The same file can be chosen again.
    picker.value = '';
  });
  byId('projectChatMore').addEventListener('click', () =>
    window.showToast?.(t('messages.projectMessageRetained'), 3600),
  );

  const voice = byId('projectVoiceBtn');
  const toggle = voiceNotes(
    (state) => {
      voice.classList.toggle('is-recording', state === 'recording');
      voice.textContent = state === 'recording' ? '■' : '🎙️';
      // The state also goes through `help`, so a recording hint survives a change of locale.
      say(voiceTexts[state]);
    },
    (audio) => addFile(t('messages.voiceFileName', { time: formatTime() }), audio, 'voice'),
  );
  voice.addEventListener('click', () => void toggle());

  document.addEventListener(requestsSent, drawHead);
  // Redraws everything that holds translated words. The typed text and the waiting files stay as
  // they are.
  followLocale(() => {
    drawHead();
    drawLog();
    renderPending();
    say(help);
  });
}
