import type { ComponentChild } from 'preact';
import { render } from 'preact';
import { followLocale, t } from '@/i18n/t';
import { readUnread } from '../records/records';
import { requestsSent } from '../services/to-send';
import { currentProject, isClosed } from './project';
import { NoProject, Notices, ProjectRow } from './view';

/** Shows the project of this device in the inbox, on a page that has one. */
export function startInbox(showUnread: (count: number) => void): void {
  const list = document.getElementById('projectConversationList');
  if (!list) return;

  function renderInbox(): void {
    const project = currentProject();
    const isOpen = !!project && !isClosed(project.id);
    const unread = isOpen ? readUnread(project.id) : 0;
    put(
      list,
      project ? (
        <ProjectRow project={project} unread={unread} />
      ) : (
        <NoProject title={t('messages.noProjectTitle')} hint={t('messages.noProjectHint')} />
      ),
    );
    put(document.getElementById('projectNoticeList'), isOpen && <Notices id={project.id} />);
    const counts = {
      inboxActionCount: isOpen ? 1 : 0,
      inboxUpdateCount: isOpen ? 1 : 0,
      inboxUnreadCount: unread,
    };
    for (const [id, count] of Object.entries(counts)) {
      const counter = document.getElementById(id);
      if (counter) counter.textContent = String(count);
    }
    showUnread(unread);
  }

  followLocale(renderInbox);
  document.addEventListener(requestsSent, renderInbox);
}

/** Always into an element of its own: the account's conversations may have taken the place of the last one. */
function put(place: Element | null, view: ComponentChild): void {
  const part = document.createElement('div');
  part.className = 'stack';
  render(view, part);
  place?.replaceChildren(...(view ? [part] : []));
}
