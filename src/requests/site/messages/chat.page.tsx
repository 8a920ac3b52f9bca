/*
 * Lays out the page of a single conversation as a frame without content: a head, a log, a bar to
 * write in and a card about the project. Fixed words come from the text keys in the `data-i18n`
 * attributes, and what changes goes into elements with an id that start empty. project-messages.js
 * finds the chat by `data-project-chat`; without that attribute it would start the inbox alone. It
 * opens the answers if the address names a `conversation`, and the project chat otherwise.
 */
import plus from 'icon:lucide/plus';
import send from 'icon:lucide/send-horizontal';
import { Page } from '@/frame/page';
import { Icon } from '@/ui/icon';

/**
 * The service scripts are listed ahead of project-messages.js because they put their services on
 * `window` as they run, so keep that order. The send button starts disabled, as the box is still
 * empty. The log has the role `log` and the help line the role `status`, so screen readers
 * announce what is added later; both elements must therefore be in the page from the start. The
 * three links at the end have a plain address that already leads somewhere before a script changes
 * it.
 */
export default () => (
  <Page
    title="messages.conversation"
    lang="fr"
    rail="messages"
    css={['/css/learning.css', '/css/talk.css', '/css/messages.css']}
    texts={['service.category', 'requirement.status']}
    scripts={[
      '/js/i18n.js',
      'common',
      'cloud',
      '/js/services/requirement-service.js',
      '/js/services/messaging-service.js',
      '/js/project-messages.js',
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow stack">
      <a class="back-link" href="/pages/messages.html">
        ← <span data-i18n="messages.title" />
      </a>
      <div data-project-chat="" class="stack">
        <header class="chat-head">
          <div>
            <h1 id="projectChatTitle" />
            <p id="projectChatStatus" class="soft" />
          </div>
          <button
            type="button"
            id="projectChatMore"
            class="btn btn-icon btn-quiet"
            data-i18n-aria-label="messages.more"
          >
            ⋯
          </button>
        </header>
        <section class="talk card">
          <div id="projectChatLog" class="talk-log" role="log" data-i18n-aria-label="messages.conversation" />
          <p id="projectChatHelp" class="small soft" role="status" />
          <div id="projectChatPending" />
          <div class="talk-bar">
            <textarea
              id="projectChatInput"
              class="input"
              rows={1}
              data-no-voice
              data-i18n-placeholder="messages.addNote"
              data-i18n-aria-label="messages.addNote"
            />
            <button
              type="button"
              id="projectAttachBtn"
              class="btn btn-icon btn-quiet"
              data-i18n-aria-label="messages.attach"
            >
              <Icon of={plus} />
            </button>
            <button
              type="button"
              id="projectVoiceBtn"
              class="btn btn-icon btn-quiet"
              data-i18n-aria-label="messages.record"
            >
              🎙️
            </button>
            <button
              type="button"
              id="projectSendBtn"
              class="btn btn-icon"
              disabled
              data-i18n-aria-label="messages.send"
            >
              <Icon of={send} size={20} />
            </button>
            <input type="file" id="projectFilePicker" multiple hidden />
          </div>
        </section>
        <section class="card chat-project">
          <strong id="projectChatProjectTitle" />
          <span id="projectChatProjectMeta" class="soft small" />
          <span class="row">
            <a
              id="projectDetailLink"
              href="/publish/requirement-detail.html"
              data-i18n="messages.toProject"
            />
            <a id="projectAnswersLink" href="/pages/messages.html" data-i18n="messages.answers" />
            <a id="projectMoreLink" href="/pages/publish.html" data-i18n="messages.tellTeam" />
          </span>
        </section>
      </div>
    </main>
  </Page>
);
