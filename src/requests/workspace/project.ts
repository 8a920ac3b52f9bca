/*
 * Turns the stored request into the project that the workspace shows, and its type and date into
 * words. Where there is no request, a complete example at stage 4 takes its place, so the screen
 * needs no case of its own for that.
 */
import { currentLocale, t } from '@/i18n/t';
import { demoProject } from '../inbox/project';
import { clock, isToday } from '../inbox/time';
import { categoryOf } from '../records/categories';
import type { ProjectMessage } from '../records/messages';
import { messagesOf, readRequest } from '../records/records';
import { categoryLabel } from '../records/titles';

export const stages = 9;

export type WorkspaceProject = {
  id: string;
  type: string;
  description: string;
  submittedAt: string;
  stage: number;
  conversation: ProjectMessage[];
};

/**
 * The text is also the id, so two messages with the same text would share one.
 */
const said = (role: string, text: string): ProjectMessage => ({ id: text, role, text, files: [] });

/** What a conversation about a project can look like. */
export const exampleMessages = (): ProjectMessage[] => [
  said('ai', t('project.demoAiOne')),
  said('user', t('project.demoUserOne')),
  said('ai', t('project.demoAiTwo')),
];

/** The latest request of this device; an example where there is none. */
export function workspaceProject(request = readRequest()): WorkspaceProject {
  // Also used for a request without a time, which then shows as today.
  const now = new Date().toISOString();
  if (!request)
    return {
      id: demoProject,
      type: 'procurement',
      description: t('project.fallbackProjectDescription'),
      submittedAt: now,
      stage: 4,
      conversation: exampleMessages(),
    };
  return {
    id: request.id,
    type: request.type || 'other',
    description: request.description || t('project.defaultLatestDescription'),
    submittedAt: request.submittedAt || now,
    stage: request.stage,
    conversation: messagesOf(request),
  };
}

export function serviceTypeLabel(stored: string): string {
  const type = stored.trim();
  const code = categoryOf(type, 'workspace');
  // A known category gets its label, an unknown type stays as written but trimmed, and a blank one
  // gets the default text.
  return (code ? categoryLabel(code) : type) || t('project.defaultProjectType');
}

export function displayDate(written: string): string {
  const time = new Date(written);
  // Text that is no date, also an empty one, gives an invalid date instead of an error.
  if (Number.isNaN(time.getTime())) return t('service.justNow');
  return isToday(time)
    ? `${t('project.today')} ${clock(time)}`
    : time.toLocaleDateString(currentLocale(), { month: 'short', day: 'numeric' });
}
