/*
 * Turns chosen files, typed links and recordings into `ShownFile` entries for a list that the
 * caller owns. Files and links join the waiting list through `setPending`, while a recording goes
 * straight to `sendNote`. Nothing here draws after a change: the caller gets `draw` back and has
 * to call it when its list has changed.
 */
import { render } from 'preact';
import { followLocale, t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { dropDown } from '@/ui/drop-down';
import type { ShownFile } from '../records/messages';
import { PendingFiles } from '../talk/files';
import { voiceNotes } from '../talk/voice-note';
import { linkName } from './rules';

const voiceTexts = {
  unsupported: 'service.recordingUnsupported',
  refused: 'service.microphoneUnavailable',
  recording: 'service.recordingNow',
  done: 'service.voiceSent',
} as const;

type Owner = {
  /**
   * A function, not a list, so that each handler sees the entries as they are when it runs, not as
   * they were at set-up.
   */
  pending(): ShownFile[];
  setPending(files: ShownFile[]): void;
  /** Sends a voice note, and nothing else with it. */
  sendNote(note: ShownFile): void;
};

/** Files, links and voice notes of the message field. Gives what closes the menu, and what draws the files that wait. */
export function attachments({ pending, setPending, sendNote }: Owner) {
  const picker = byId<HTMLInputElement>('filePicker');
  const link = byId<HTMLInputElement>('linkInput');
  const openMenu = dropDown(byId('filePickerBtn'), byId('chatAttachMenu'));

  const draw = () =>
    render(
      <PendingFiles
        files={pending()}
        removeLabel={t('service.removeAttachment')}
        remove={(file) => {
          // Links have no preview URL, so there is nothing to release for them.
          if (file.previewUrl) URL.revokeObjectURL(file.previewUrl);
          // Compares the objects themselves, so removing one of two files with the same name
          // leaves the other.
          setPending(pending().filter((other) => other !== file));
        }}
      />,
      byId('attachmentList'),
    );

  // Every entry opens the same picker; the value of `data-file-kind` isn't read here.
  for (const entry of document.querySelectorAll('[data-file-kind]'))
    entry.addEventListener('click', () => {
      picker.click();
      openMenu(false);
    });
  picker.addEventListener('change', () => {
    // Copied into an array of its own before the picker is cleared below.
    const files = [...(picker.files ?? [])].map((file) => ({
      name: file.name,
      mime: file.type || t('service.projectFile'),
      kind: 'file' as const,
      transcript: '',
      previewUrl: URL.createObjectURL(file),
    }));
    // The same file can be chosen again.
    picker.value = '';
    // One call for the whole choice: one waiting file and two chosen ones give a single update to
    // three.
    setPending([...pending(), ...files]);
  });

  function addLink(): void {
    const address = link.value.trim();
    if (!address) return;
    const name = linkName(address);
    // An address that gives no name is refused but stays in the field, with the focus on it, so it
    // can be corrected.
    if (!name) {
      window.showToast?.(t('service.invalidLink'), 3600);
      link.focus();
      return;
    }
    link.value = '';
    setPending([...pending(), { name, mime: t('service.linkReference'), kind: 'link', transcript: '' }]);
  }
  byId('addLinkBtn').addEventListener('click', addLink);
  link.addEventListener('keydown', (event) => {
    // An Enter that only confirms a word in an input method doesn't add the link.
    if (event.key !== 'Enter' || event.isComposing) return;
    event.preventDefault();
    addLink();
  });

  const record = byId('voiceRecordBtn');
  const toggle = voiceNotes(
    (state) => {
      record.classList.toggle('recording', state === 'recording');
      byId('voiceRecordLabel').textContent = state === 'recording' ? '■' : '🎙️';
      byId('voiceNote').textContent = t(voiceTexts[state]);
    },
    (audio) =>
      sendNote({
        name: t('service.voiceFileName', { time: new Date().toLocaleTimeString() }),
        mime: audio.type,
        kind: 'file',
        transcript: '',
        previewUrl: URL.createObjectURL(audio),
      }),
  );
  record.addEventListener('click', () => void toggle());

  followLocale(draw);
  // `draw` reads `pending()` at each call, so it needs no arguments.
  return { draw, closeMenu: () => openMenu(false) };
}
