/*
 * Reads the latest request as a project and writes it into elements that the page already has.
 * Single texts and links are set directly, while files and messages are drawn by Preact into
 * places of their own. Each run of `renderProjectWorkspace` reads the project anew and replaces
 * what is there, so it can be handed to `followLocale` and run again. The progress text, the
 * timeline and the ring all follow from one `stage`, which counts from 1.
 */
import { type ComponentChild, render } from 'preact';
import { followLocale, t } from '@/i18n/t';
import { nameWindow } from '@/i18n/window-title';
import { isClosed, statusText } from '../inbox/project';
import type { ProjectFile, ProjectMessage } from '../records/messages';
import { fileIcon } from '../talk/files';
import { displayDate, exampleMessages, serviceTypeLabel, stages, workspaceProject } from './project';

/** Shows the latest request as a project, on a page that has a workspace. Whatever element is missing is left out. */
export function startWorkspace(): void {
  if (document.querySelector('.project-workspace')) followLocale(renderProjectWorkspace);
}

function renderProjectWorkspace(): void {
  const { id, type, description, submittedAt, stage, conversation } = workspaceProject();
  const label = serviceTypeLabel(type);
  const title = `${label} · ${t('project.projectSuffix')}`;
  // The files of the whole conversation, so the counts may be higher than the number of files
  // listed.
  const files = conversation.flatMap((message) => message.files);
  nameWindow(`${title} — Korvanest`);

  // Each key is the id of the element that takes the text. For the materials, a closed project
  // comes first, then the number of files. The current stage isn't completed yet, so stage 4 reads
  // as 3 of 9.
  const texts = {
    projectTitle: title,
    projectId: id,
    projectState: statusText(id),
    projectDescription: description,
    projectCreatedAt: displayDate(submittedAt),
    projectType: label,
    projectMaterialState: isClosed(id)
      ? statusText(id)
      : files.length
        ? t('project.submittedFilesWaitingReview', { count: files.length })
        : t('project.submittedWaitingReview'),
    projectStageNumber: String(stage),
    projectProgressCopy: t('project.completedProgress', { completed: stage - 1, total: stages }),
    projectFileCount: t('project.fileCount', { count: files.length }),
  };
  // Set as `textContent`, so markup in a description shows as plain characters.
  for (const [place, text] of Object.entries(texts)) {
    const element = document.getElementById(place);
    if (element) element.textContent = text;
  }

  const links = {
    projectMessageLink: '/pages/messages.html',
    projectConversationLink: '/pages/messages.html',
    projectAddMaterial: '/pages/publish.html',
  };
  // The whole address is set again, so a second run doesn't add a second `project`. Encoding keeps
  // an `&` or `#` in the id from ending the value early.
  for (const [place, address] of Object.entries(links))
    document.getElementById(place)?.setAttribute('href', `${address}?project=${encodeURIComponent(id)}`);

  updateTimeline(stage);
  draw('projectFileList', <Files files={files} />);
  draw('projectMessagePreview', <LastMessages messages={conversation} />);
}

function draw(place: string, view: ComponentChild): void {
  const element = document.getElementById(place);
  if (element) render(view, element);
}

/**
 * At stage 4, items 1 to 3 are done, 4 is current and 5 to 9 are upcoming. Each class is set or
 * taken away explicitly, so nothing remains from an earlier run.
 */
function updateTimeline(stage: number): void {
  for (const item of document.querySelectorAll<HTMLElement>('#projectTimeline [data-stage]')) {
    const number = Number(item.dataset['stage']);
    item.classList.toggle('is-done', number < stage);
    item.classList.toggle('is-current', number === stage);
    item.classList.toggle('is-upcoming', number > stage);
    if (number === stage) item.setAttribute('aria-current', 'step');
    else item.removeAttribute('aria-current');
  }
  const orbit = document.querySelector<HTMLElement>('.project-stage-orbit');
  orbit?.setAttribute('aria-label', t('project.stageAria', { current: stage, total: stages }));
  // The share of completed stages: stage 1 gives 0%, stage 4 gives 100 × 3 / 9, about 33%, and
  // stage 9 about 89%, as the last one is still under way.
  orbit?.style.setProperty('--score', `${(100 * (stage - 1)) / stages}%`);
}

/**
 * Lists the first four files in the order of the messages. A file without a name gets a general
 * one.
 */
const Files = ({ files }: { files: ProjectFile[] }) => (
  <>
    {!files.length && <p class="soft">{t('project.noFiles')}</p>}
    {files.slice(0, 4).map((file, place) => (
      <p key={place} class="project-file">
        <span aria-hidden="true">{fileIcon(file)}</span> <span>{file.name || t('service.projectFile')}</span>
      </p>
    ))}
  </>
);

/**
 * Shows the last three messages, or the example if there are none. A message without text is
 * described by whether it brought files.
 */
const LastMessages = ({ messages }: { messages: ProjectMessage[] }) => (
  <>
    {(messages.length ? messages : exampleMessages()).slice(-3).map(({ role, text, files }, place) => (
      <p
        key={place}
        class={
          role === 'user'
            ? 'project-preview-message project-preview-message--user'
            : 'project-preview-message'
        }
      >
        <strong>{t(role === 'user' ? 'service.you' : 'project.projectAssistant')}</strong>
        <span>{text || t(files.length ? 'project.sentMaterials' : 'project.projectMessage')}</span>
      </p>
    ))}
  </>
);
