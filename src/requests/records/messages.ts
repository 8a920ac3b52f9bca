import { isRecord, textOf } from '@/lib/device/storage';

export type ProjectFile = {
  name: string;
  /** The media type, or a text in its place for links and for files without one. */
  mime: string;
  kind: 'file' | 'link' | 'voice';
  transcript: string;
};

/** A file on the page that added it: its data can be shown there, and are never stored. */
export type ShownFile = ProjectFile & { previewUrl?: string };

export type ProjectMessage = {
  id: string;
  /** `user` for whoever asks, `ai` for the assistant that takes the request down, anything else for the team. */
  role: string;
  text: string;
  files: ShownFile[];
  createdAt?: string;
};

/** Files in the form in which they are stored, whatever is given. */
export const plainFiles = (files: unknown): ProjectFile[] =>
  (Array.isArray(files) ? files : []).filter(isRecord).map((file) => ({
    name: textOf(file['name']),
    mime: textOf(file['mime']),
    kind: file['kind'] === 'link' || file['kind'] === 'voice' ? file['kind'] : 'file',
    transcript: textOf(file['transcript']),
  }));

/** Messages in the form in which they are stored, whatever is given. */
export const plainMessages = (messages: unknown): ProjectMessage[] =>
  (Array.isArray(messages) ? messages : []).filter(isRecord).map((message) => ({
    id: textOf(message['id']),
    role: textOf(message['role']),
    text: textOf(message['text']),
    files: plainFiles(message['files']),
    ...(textOf(message['createdAt']) && { createdAt: textOf(message['createdAt']) }),
  }));

/** A new id, with up to this many random signs. */
export const newMessageId = (signs: number): string =>
  `message-${Date.now().toString(36)}-${Math.random()
    .toString(36)
    .slice(2, 2 + signs)}`;

/** What a conversation asks for: the requester's words, each with the names of its files. */
export const userDescription = (messages: ProjectMessage[]): string =>
  messages
    .filter(({ role }) => role === 'user')
    .map(({ text, files }) =>
      [text, files.map(({ name }) => `[${name}]`).join(' ')].filter(Boolean).join(' '),
    )
    .join('\n');
