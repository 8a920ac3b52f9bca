import { currentProject, demoProject, type Project } from '../inbox/project';
import { type ProjectMessage, plainMessages } from '../records/messages';
import { updateRequest, writeThread } from '../records/records';

/**
 * Adds a message to the project as the device keeps it now, since another page may have written there. Gives the messages
 * that the project then has, or nothing where they can't be kept.
 */
export function addMessage(project: Project, message: ProjectMessage): ProjectMessage[] | undefined {
  const kept = currentProject(null);
  // Another learner may have signed in meanwhile.
  if (kept?.id !== project.id || kept.id === demoProject) return undefined;
  // Those of this page still show their pictures.
  const shown = new Map(
    project.messages
      .filter(({ files }) => files.some(({ previewUrl }) => previewUrl))
      .map((one) => [one.id, one]),
  );
  const messages = [...kept.messages.map((one) => shown.get(one.id) ?? one), message];
  const isKept = writeThread({
    projectId: project.id,
    title: project.type || '中国服务项目',
    messages,
    updatedAt: new Date().toISOString(),
  });
  if (!isKept) return undefined;
  updateRequest(project.id, { conversation: plainMessages(messages) });
  return messages;
}
