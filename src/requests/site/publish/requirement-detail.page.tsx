/*
 * Lays out the workspace of one project: progress, facts, files and last messages. Apart from the
 * labels it is empty; project-dashboard.js starts the code that fills it. That code runs only
 * where it finds the class `project-workspace`, and it passes over an id that it can't find, so a
 * renamed id leaves its place blank without an error.
 */
import { Page } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';
import { stages } from '@/requests/workspace/project';

/**
 * Each pair holds the id of the `dd` that the workspace fills and the text key of its label.
 */
const facts: [string, TextKey][] = [
  ['projectType', 'project.type'],
  ['projectCreatedAt', 'project.submitted'],
  ['projectMaterialState', 'project.materials'],
];

/**
 * The list has one item for each of the 9 stages. `data-stage` counts from 1, as the stage of a
 * project does, but the text keys count from 0: the first item has stage 1 and the text
 * `project.stage.0`, the last has stage 9 and `project.stage.8`. The ring has the role `img` and
 * gets its `aria-label` together with the timeline, since that text names the current stage.
 */
const Progress = () => (
  <section class="card stack" aria-labelledby="progress">
    <header class="project-progress">
      <span class="ring project-stage-orbit" role="img">
        <span id="projectStageNumber" />
      </span>
      <div>
        <h2 id="progress" data-i18n="project.progress" />
        <p id="projectProgressCopy" class="soft" />
      </div>
    </header>
    <ol id="projectTimeline" class="project-stages">
      {Array.from({ length: stages }, (_, place) => (
        <li key={place} data-stage={place + 1} data-i18n={`project.stage.${place}` as TextKey} />
      ))}
    </ol>
  </section>
);

/**
 * The links to the messages and to the page for more material have plain addresses here; the
 * workspace adds `?project=` with the id once it is drawn. The ids `progress`, `facts`, `files`
 * and `lastMessages` name their sections through `aria-labelledby`, so each must stay the same in
 * both places.
 */
export default () => (
  <Page
    title="project.page"
    lang="fr"
    rail="messages"
    class="project-workspace"
    css={['/css/learning.css', '/css/talk.css', '/css/messages.css']}
    texts={['service.category', 'requirement.status']}
    scripts={[
      '/js/i18n.js',
      'common',
      'cloud',
      '/js/project-dashboard.js',
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap stack">
      <header class="stack">
        <div class="row">
          <span id="projectState" class="badge" />
          <span id="projectId" class="soft small" />
        </div>
        <h1 id="projectTitle" />
        <p id="projectDescription" class="project-text" />
      </header>
      <div class="project-columns">
        <Progress />
        <div class="stack">
          <section class="card stack" aria-labelledby="facts">
            <h2 id="facts" data-i18n="project.facts" />
            <dl class="project-facts">
              {facts.map(([id, label]) => (
                <div key={id}>
                  <dt data-i18n={label} />
                  <dd id={id} />
                </div>
              ))}
            </dl>
          </section>
          <section class="card stack" aria-labelledby="files">
            <header class="row">
              <h2 id="files" data-i18n="project.files" />
              <span id="projectFileCount" class="badge badge-quiet" />
            </header>
            <div id="projectFileList" />
            <a
              id="projectAddMaterial"
              class="btn btn-secondary btn-small"
              href="/pages/publish.html"
              data-i18n="project.addMaterial"
            />
          </section>
          <section class="card stack" aria-labelledby="lastMessages">
            <header class="row">
              <h2 id="lastMessages" data-i18n="project.lastMessages" />
              <a
                id="projectConversationLink"
                class="small"
                href="/pages/messages.html"
                data-i18n="project.allMessages"
              />
            </header>
            <div id="projectMessagePreview" class="stack" />
            <a
              id="projectMessageLink"
              class="btn"
              href="/pages/messages.html"
              data-i18n="project.toMessages"
            />
          </section>
        </div>
      </div>
    </main>
  </Page>
);
