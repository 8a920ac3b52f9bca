/*
 * Lays out the inbox: a note, counters and two lists, which are empty or zero until scripts fill
 * them. It shares project-messages.js with the conversation page, but has no `data-project-chat`
 * element, so that script starts only the inbox here.
 */
import { Page } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';

/**
 * Each pair holds the id of the element with the number and the text key of its label. The first
 * gives a `dd` with the id `inboxActionCount`, which reads 0 at the start.
 */
const counters: [string, TextKey][] = [
  ['inboxActionCount', 'messages.inProgress'],
  ['inboxUpdateCount', 'messages.news'],
  ['inboxUnreadCount', 'messages.unread'],
];

export default () => (
  <Page
    title="messages.title"
    lang="fr"
    rail="messages"
    class="inbox-page"
    css={['/css/learning.css', '/css/talk.css', '/css/messages.css']}
    texts={['service.category', 'service.delivery', 'requirement.status']}
    scripts={[
      '/js/i18n.js',
      'common',
      'cloud',
      '/js/services/requirement-service.js',
      '/js/services/messaging-service.js',
      '/js/project-messages.js',
      '/js/remote-lists.js',
      { inline: 'src/live/note/start.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow stack">
      <header class="page-head">
        <h1 data-i18n="messages.title" />
        <p data-i18n="messages.lead" />
      </header>
      <section id="teacherNote" />
      <dl class="figures inbox-figures">
        {counters.map(([id, label]) => (
          <div key={id}>
            <dt data-i18n={label} />
            <dd id={id}>0</dd>
          </div>
        ))}
      </dl>
      <div id="projectConversationList" class="stack" />
      <div id="projectNoticeList" />
    </main>
  </Page>
);
