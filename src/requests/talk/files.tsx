import type { ComponentChildren } from 'preact';
import type { ProjectFile, ShownFile } from '../records/messages';

export const isAudio = ({ kind, mime }: ProjectFile) => kind === 'voice' || mime.startsWith('audio/');

export function fileIcon(file: ProjectFile): string {
  if (file.kind === 'link') return '🔗';
  if (isAudio(file)) return '🎙️';
  if (file.mime.startsWith('image/')) return '🖼️';
  return file.mime.startsWith('video/') ? '🎬' : '📄';
}

/** A file of a message. On the page that added it, pictures and recordings are shown as well. */
export function FileView({
  of: file,
  imageAlt,
  children,
}: {
  of: ShownFile;
  imageAlt: string;
  children?: ComponentChildren;
}) {
  return (
    <div class="talk-file">
      <span aria-hidden="true">{fileIcon(file)}</span>
      <span class="talk-file-name">{file.name}</span>
      {file.previewUrl && file.mime.startsWith('image/') && <img src={file.previewUrl} alt={imageAlt} />}
      {file.previewUrl && isAudio(file) && (
        // biome-ignore lint/a11y/useMediaCaption: it is the requester's own recording
        <audio src={file.previewUrl} controls />
      )}
      {children}
    </div>
  );
}

/** Files that wait to be sent with the next message. */
export const PendingFiles = ({
  files,
  removeLabel,
  remove,
}: {
  files: ShownFile[];
  removeLabel: string;
  remove(file: ShownFile): void;
}) => (
  <>
    {files.map((file, place) => (
      <div key={place} class="talk-pending">
        <span aria-hidden="true">{fileIcon(file)}</span>
        <span class="talk-file-name">{file.name}</span>
        <button
          type="button"
          class="btn btn-icon btn-quiet"
          aria-label={removeLabel}
          aria-description={file.name}
          onClick={() => remove(file)}
        >
          ×
        </button>
      </div>
    ))}
  </>
);
