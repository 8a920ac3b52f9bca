import { t } from '@/i18n/t';
import { isOver, statusLabel } from '../lists/requirements';
import type { ProjectMessage } from '../records/messages';
import { messagesOf, readRequest } from '../records/records';
import { numbersToSend } from '../services/to-send';

/** The latest request as a conversation with the team. */
export type Project = {
  /** The number of the request. */
  id: string;
  /** The kind of service that it was stored with. */
  type: string;
  createdAt: string;
  messages: ProjectMessage[];
};

/** What the workspace shows before anything was handed in. It has no conversation. */
export const demoProject = 'KN-DEMO-1024';

/** The project of this device; nothing where the address names another one. */
export function currentProject(
  named = new URLSearchParams(location.search).get('project'),
): Project | undefined {
  const request = readRequest();
  if (!request || (named !== null && named !== request.id)) return undefined;
  return {
    id: request.id,
    type: request.type,
    createdAt: request.submittedAt || new Date().toISOString(),
    messages: messagesOf(request),
  };
}

/** It was handed in, and the team doesn't have it yet. */
export const waitsToBeSent = (id: string): boolean => numbersToSend().includes(id);

function accountStatusOf(id: string): string {
  const request = readRequest();
  return (request?.id === id && request.accountStatus) || '';
}

export const isClosed = (id: string): boolean => isOver(accountStatusOf(id));

/** A page that shows it lists the texts `requirement.status`. */
export function statusText(id: string): string {
  const status = accountStatusOf(id);
  if (status && status !== 'pending') return statusLabel(status);
  return t(waitsToBeSent(id) ? 'messages.notSent' : 'messages.reviewing');
}

export const metaLine = (id: string): string => `${t('messages.projectId', { id })} · ${statusText(id)}`;

/** What the team says where nothing was written. */
export const opening: ProjectMessage = { id: 'demo-1', role: 'team', text: '', files: [] };

export const messageText = (message: ProjectMessage | undefined): string =>
  message?.id === opening.id ? t('messages.demoTeamOne') : (message?.text ?? '');
