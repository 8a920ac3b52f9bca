/*
 * Draws the conversation as a row of bubbles. The opening line is shaped like any other message,
 * so that one component draws them all. The messages belong to the caller: deleting one only calls
 * `remove`, and the bubble goes when a shorter list is handed in.
 */
import { useEffect, useRef } from 'preact/hooks';
import { t } from '@/i18n/t';
import { dropDown } from '@/ui/drop-down';
import type { ProjectMessage } from '../records/messages';
import { FileView, isAudio } from '../talk/files';

type Changes = { remove(message: ProjectMessage): void };

/** The conversation, after the line that opens it. */
export const Talk = ({
  opening,
  messages,
  remove,
}: { opening: string; messages: ProjectMessage[] } & Changes) => (
  <>
    <Said message={{ id: 'opening', role: 'ai', text: opening, files: [] }} remove={remove} />
    {messages.map((message) => (
      <Said key={message.id} message={message} remove={remove} />
    ))}
  </>
);

function Said({ message, remove }: { message: ProjectMessage } & Changes) {
  const { id, role, text, files } = message;
  // Each role but 'user' is drawn on the assistant's side, without a menu, so the opening line
  // can't be deleted.
  const isMine = role === 'user';
  // The face is the first character of the reader's word for "you". Spreading the text keeps a
  // character made of two code units whole.
  return (
    <article class={isMine ? 'said said-mine' : 'said'} data-message-id={id} data-role={role}>
      <span class="said-face" aria-hidden="true">
        {isMine ? [...t('service.you')][0] : '✦'}
      </span>
      <div class={isMine ? 'bubble bubble-mine' : 'bubble'}>
        {text && <p>{text}</p>}
        {files.map((file, place) => (
          <FileView key={place} of={file} imageAlt={t('service.userImageAlt')}>
            {isAudio(file) && (
              <p class={file.transcript ? 'said-transcript is-ready' : 'said-transcript'}>
                <strong>{t('service.voiceTranscript')}</strong>{' '}
                {file.transcript || t('service.transcriptPending')}
              </p>
            )}
          </FileView>
        ))}
      </div>
      <footer class="said-foot">
        <span>{t(isMine ? 'service.justNow' : 'service.aiAssistant')}</span>
        {isMine && <Actions message={message} remove={remove} />}
      </footer>
    </article>
  );
}

/**
 * The menu opens and closes outside the rendering: `dropDown` gets both elements once and returns
 * a function, which `copy` and `ask` call with false to close it.
 */
function Actions({ message, remove }: { message: ProjectMessage } & Changes) {
  const button = useRef<HTMLButtonElement>(null);
  const menu = useRef<HTMLDivElement>(null);
  // Does nothing until the effect has put the real function in its place. A ref holds it because
  // changing it needs no new drawing.
  const open = useRef((_: boolean) => {});
  // Runs once for each mounted message. Both elements are drawn unconditionally, so the refs are
  // filled by then.
  useEffect(() => {
    open.current = dropDown(button.current!, menu.current!);
  }, []);

  async function copy() {
    open.current(false);
    try {
      // Outside a secure context `navigator.clipboard` is undefined; the error this raises, like a
      // refused permission, lands in the `catch`.
      await navigator.clipboard.writeText(message.text);
      window.showToast?.(t('service.textCopied'));
    } catch {
      // Without a clipboard nothing is copied, and nothing says so.
    }
  }
  function ask() {
    // Comes before `confirm`, which holds up the script until it is answered.
    open.current(false);
    if (confirm(t('service.confirmDeleteMessage'))) remove(message);
  }
  return (
    <span class="said-actions">
      <button
        ref={button}
        type="button"
        class="btn btn-icon btn-quiet"
        aria-label={t('service.userMessageActions')}
        aria-expanded="false"
      >
        ⋯
      </button>
      <div ref={menu} class="menu" hidden>
        <button type="button" disabled={!message.text} onClick={copy}>
          {t('service.copyText')}
        </button>
        <button type="button" onClick={ask}>
          {t('service.deleteMessage')}
        </button>
      </div>
    </span>
  );
}
