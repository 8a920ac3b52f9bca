/** What the assistant's screen decides without looking at the page. */
import type { AiRouterReplyRecord, ChatTurnRecord } from '../router';

export type Kind = 'image' | 'video' | 'audio' | 'file';
export type PendingAttachmentRecord = { file: File; kind: Kind; url: string };

export const MAX_FILES = 6;
export const MAX_BYTES = 60 * 1024 * 1024;

export const kindOf = ({ type }: Pick<File, 'type'>): Kind =>
  (['image', 'video', 'audio'] as const).find((kind) => type.startsWith(`${kind}/`)) ?? 'file';

export const isText = (name: string) => /\.(?:txt|md|csv|tsv|json|srt|vtt|log)$/i.test(name);

export function humanSize(bytes: number): string {
  if (bytes >= 1_048_576) return `${(bytes / 1_048_576).toFixed(1).replace('.0', '')} Mo`;
  return bytes >= 1024 ? `${Math.round(bytes / 1024)} Ko` : `${bytes} o`;
}

/** The second of a video that shows what it is about. */
export const frameTime = (duration: number): number =>
  Math.max(0.1, Math.min(1, (Number.isFinite(duration) && duration > 0 ? duration : 2) / 3));

/** What is sent as text: the message, then the names of the files in every language alike. */
export const messageWith = (message: string, names: string[]): string =>
  [message, ...(names.length ? [`[Pièces jointes : ${names.join(', ')}]`] : [])].filter(Boolean).join('\n\n');

const keptTurns = 8;
export const withTurn = (turns: ChatTurnRecord[], role: ChatTurnRecord['role'], content: string) =>
  [...turns, { role, content }].slice(-keptTurns);

/** The text of a failure; nothing where the reply is one. */
export function failureOf({ ok, text, reason, error_code }: Partial<AiRouterReplyRecord>) {
  if (ok && text) return undefined;
  return (reason || error_code) === 'RATE_LIMITED' ? 'errBusy' : 'errNet';
}

const base36 = () => Math.floor(Math.random() * 36).toString(36);
export const newSessionId = (now = Date.now()) =>
  `v1_${Array.from({ length: 8 }, base36).join('')}${now.toString(36)}`;
