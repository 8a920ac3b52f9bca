import { projectThread, projectUnread, requestDraft, requestLatest } from '@/lib/device/shared-keys';
import {
  isRecord,
  readJson,
  readRecord,
  type Store,
  safeStore,
  textOf,
  writeJson,
} from '@/lib/device/storage';
import { type ProjectMessage, plainMessages } from './messages';

/** What the device keeps of service requests: the one that is being written, and the latest that was handed in. */

export type RequestDraft = {
  version: 3;
  /** A category, or the label of an older version; empty before one is chosen. */
  type: string;
  icon: string;
  /** The account's copy of this draft. */
  remoteDraftId: string | null;
  messages: ProjectMessage[];
};

export type SubmittedRequest = {
  /** `KN-` and eight digits; what people call the number of the request. */
  id: string;
  status: string;
  submittedAt: string;
  type: string;
  description: string;
  conversation: ProjectMessage[];
  /** The step that the project has reached, 1 to 9. */
  stage: number;
  /** The account's copy. */
  remoteId?: string;
  /** The team has it. Until then it is on this device only. */
  sent?: boolean;
  /** How far it is, as the account has it. */
  accountStatus?: string;
};

export type ProjectThread = {
  projectId: string;
  title: string;
  messages: ProjectMessage[];
  updatedAt?: string;
};

const idOf = (value: unknown) => (typeof value === 'number' ? String(value) : textOf(value));

export function readDraft(store: Store | undefined = safeStore()): RequestDraft | undefined {
  const stored = readRecord(store, requestDraft);
  if (stored['version'] !== 3) return undefined;
  return {
    version: 3,
    type: textOf(stored['type']),
    icon: textOf(stored['icon']) || '✦',
    remoteDraftId: idOf(stored['remoteDraftId']) || null,
    messages: plainMessages(stored['messages']),
  };
}

/** Tells whether the draft is safe now. */
export const writeDraft = (draft: RequestDraft, store: Store | undefined = safeStore()): boolean =>
  writeJson(store, requestDraft, { ...draft, messages: plainMessages(draft.messages) });

/** A handed-in request, whatever is given; nothing where no request can be made out. */
function requestOf(stored: unknown): SubmittedRequest | undefined {
  if (!isRecord(stored) || !textOf(stored['id'])) return undefined;
  const stage = Math.trunc(Number(stored['stage'])) || 4;
  return {
    id: textOf(stored['id']),
    status: textOf(stored['status']),
    submittedAt: textOf(stored['submittedAt']),
    type: textOf(stored['type']),
    description: textOf(stored['description']),
    conversation: plainMessages(stored['conversation']),
    stage: Math.min(9, Math.max(1, stage)),
    ...(idOf(stored['remoteId']) && { remoteId: idOf(stored['remoteId']) }),
    ...(stored['sent'] === true && { sent: true }),
    ...(textOf(stored['accountStatus']) && { accountStatus: textOf(stored['accountStatus']) }),
  };
}

/** The latest request that was handed in on this device. */
export const readRequest = (store: Store | undefined = safeStore()): SubmittedRequest | undefined =>
  requestOf(readJson(store, requestLatest));

/** Changes members of the latest request, if it still is the one with this id. Tells whether they are safe now. */
export function updateRequest(
  id: string,
  changes: Partial<SubmittedRequest>,
  store: Store | undefined = safeStore(),
): boolean {
  const stored = readRecord(store, requestLatest);
  return stored['id'] === id && writeJson(store, requestLatest, { ...stored, ...changes });
}

export function readThread(store: Store | undefined = safeStore()): ProjectThread | undefined {
  const stored = readRecord(store, projectThread);
  // A thread without a list says nothing about its conversation.
  if (!textOf(stored['projectId']) || !Array.isArray(stored['messages'])) return undefined;
  return {
    projectId: textOf(stored['projectId']),
    title: textOf(stored['title']),
    messages: plainMessages(stored['messages']),
    ...(textOf(stored['updatedAt']) && { updatedAt: textOf(stored['updatedAt']) }),
  };
}

/** Tells whether the conversation is safe now. */
export const writeThread = (thread: ProjectThread, store: Store | undefined = safeStore()): boolean =>
  writeJson(store, projectThread, { ...thread, messages: plainMessages(thread.messages) });

/** The conversation of a request: its thread's, if that belongs to it, else the one it was handed in with. */
export const messagesOf = (request: SubmittedRequest, thread = readThread()): ProjectMessage[] =>
  thread?.projectId === request.id ? thread.messages : request.conversation;

/** Unread messages of the team. A project that was never opened has one. */
export function readUnread(project: string, store: Store | undefined = safeStore()): number {
  const counts = readRecord(store, projectUnread);
  return Object.hasOwn(counts, project) ? Number(counts[project]) || 0 : 1;
}

export const writeUnread = (
  project: string,
  count: number,
  store: Store | undefined = safeStore(),
): boolean => writeJson(store, projectUnread, { ...readRecord(store, projectUnread), [project]: count });
