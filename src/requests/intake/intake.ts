import { categoryOf } from '../records/categories';
import { newMessageId, type ProjectMessage, type ShownFile } from '../records/messages';
import type { RequestDraft } from '../records/records';
import type { Dimension } from './rules';

/** A request that is being written. */
export type Intake = {
  category: string;
  icon: string;
  messages: ProjectMessage[];
  /** Files that wait for the next message. */
  pending: ShownFile[];
  /** What the assistant has asked for on this page. */
  asked: Set<Dimension>;
  /** The account's draft. */
  remoteId: string | null;
  /** Handed in: from now on nothing may write a draft. */
  done: boolean;
};

export function intakeOf(draft?: RequestDraft): Intake {
  const type = draft?.type ?? '';
  return {
    category: categoryOf(type, 'intake') ?? type,
    icon: draft?.icon ?? '✦',
    messages: (draft?.messages ?? []).map((message) => ({
      ...message,
      id: message.id || newMessageId(5),
      role: message.role === 'ai' ? 'ai' : 'user',
    })),
    pending: [],
    asked: new Set(),
    remoteId: draft?.remoteDraftId ?? null,
    done: false,
  };
}

export const hasRequest = ({ messages }: Intake) => messages.some(({ role }) => role === 'user');
