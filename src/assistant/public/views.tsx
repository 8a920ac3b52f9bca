/*
 * Renders the conversation of the assistant: sent messages with their attachments, files still
 * waiting to be sent, and the dots shown while an answer is on its way. The components hold no
 * state; they draw what they are given and fetch labels through `text` at render time. Only the
 * assistant's words pass through `Answer`, which turns page lines into links, while the visitor's
 * own words stay plain text.
 */
import { humanSize, type PendingAttachmentRecord } from './rules';
import { text } from './texts';

/**
 * There is no entry for images because `PendingFile` shows those as a preview; any other kind
 * needs an icon here.
 */
const icons = { video: '🎬', audio: '🎵', file: '📄' };

/** A sent file, shown from the device itself. */
function AttachmentView({ of: { file, kind, url } }: { of: PendingAttachmentRecord }) {
  return (
    <div class="ai-att">
      {kind === 'image' && <img src={url} alt={file.name} />}
      {kind === 'video' && (
        // biome-ignore lint/a11y/useMediaCaption: it is the visitor's own video
        <video src={url} controls preload="metadata" />
      )}
      {kind === 'audio' && (
        <>
          {/* biome-ignore lint/a11y/useMediaCaption: it is the visitor's own recording */}
          <audio src={url} controls preload="metadata" />
          <span class="ai-att-name">{file.name}</span>
        </>
      )}
      {kind === 'file' && (
        <a class="ai-att-file" href={url} download={file.name}>
          📄 {file.name} · {humanSize(file.size)}
        </a>
      )}
    </div>
  );
}

/** A file that waits to be sent. */
export const PendingFile = ({ of: { file, kind, url }, at }: { of: PendingAttachmentRecord; at: number }) => (
  <li class="ai-chipfile">
    {kind === 'image' ? (
      <img src={url} alt={file.name} />
    ) : (
      <span class="ai-chipfile-ico" aria-hidden="true">
        {icons[kind]}
      </span>
    )}
    <span class="ai-chipfile-meta">
      <b>{file.name}</b>
      <span>{humanSize(file.size)}</span>
    </span>
    <button
      type="button"
      class="ai-chipfile-x"
      data-i={at}
      aria-label={text('remove')}
      aria-description={file.name}
    >
      ×
    </button>
  </li>
);

const Avatar = () => (
  <span class="ai-msg-avatar" aria-hidden="true">
    AI
  </span>
);

/** An answer ends with the page that has more: “→ Cities and travel /discover/cities.html”. */
const pageLine = /^(→ .+ \/[\w/-]+\.html(?:#[\w-]+|\?c=\p{Script=Han})?)$/mu;

const Answer = ({ said }: { said: string }) => (
  <>
    {said.split(pageLine).map((part) => {
      // `split` keeps the captured page lines as parts of their own, so text and links stay in
      // order. The path holds no space, so the last ' /' is where it begins: for “→ Cities and
      // travel /discover/cities.html” `at` is 19, the label is what comes before it and the link
      // starts at 20.
      const at = part.lastIndexOf(' /');
      return pageLine.test(part) ? <a href={part.slice(at + 1)}>{part.slice(0, at)}</a> : part;
    })}
  </>
);

export const Message = ({
  mine,
  said,
  files,
}: {
  mine: boolean;
  said: string;
  /**
   * The `url` of a file is also its key, so it must be unique within a message.
   */
  files: PendingAttachmentRecord[];
}) => (
  <>
    {mine ? <span class="ai-msg-label">{text('you')}</span> : <Avatar />}
    <div class="ai-msg-body">
      {said && <div class="ai-msg-txt">{mine ? said : <Answer said={said} />}</div>}
      {files.length > 0 && (
        <div class="ai-att-grid">
          {files.map((file) => (
            <AttachmentView key={file.url} of={file} />
          ))}
        </div>
      )}
    </div>
  </>
);

export const Typing = () => (
  <>
    <Avatar />
    <div class="ai-msg-body">
      <i class="ai-dot" />
      <i class="ai-dot" />
      <i class="ai-dot" />
    </div>
  </>
);
