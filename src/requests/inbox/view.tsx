/*
 * Draws the inbox parts for the device's one project: its row, its notices, or an invitation to
 * write a request when there is none. The views keep no state. Title, status and waiting state are
 * looked up while drawing, so whoever renders them has to render again after a change.
 */
import { t } from '@/i18n/t';
import { AppState } from '@/ui/app-state';
import { titleForService } from '../records/titles';
import { messageText, metaLine, type Project, waitsToBeSent } from './project';
import { formatTime } from './time';

export const NoProject = ({ title, hint }: { title: string; hint: string }) => (
  <AppState icon="📭" title={title} text={hint}>
    <a class="btn" href="/pages/publish.html">
      {t('messages.writeRequest')}
    </a>
  </AppState>
);

/**
 * `unread` decides the look of the whole row: 3 gives the unread class and a badge with 3, while 0
 * gives neither and shows the tick for read.
 */
export function ProjectRow({ project, unread }: { project: Project; unread: number }) {
  const { id, type, createdAt, messages } = project;
  // Undefined for an empty conversation. The row then takes the time of the project and the text
  // that the team will update. A last message with files but no text gets that same text, yet
  // keeps its own time.
  const last = messages.at(-1);
  return (
    <a
      class={unread ? 'card conversation is-unread' : 'card conversation'}
      href={`/messages/chat.html?project=${encodeURIComponent(id)}`}
    >
      <span class="conversation-face" aria-hidden="true">
        ✦
      </span>
      <span class="conversation-head">
        <strong>{titleForService(type)}</strong>
        <time>{formatTime(last?.createdAt || createdAt)}</time>
      </span>
      <span class="soft small">{metaLine(id)}</span>
      <span class="conversation-foot">
        <span class="conversation-last">{messageText(last) || t('messages.teamWillUpdate')}</span>
        {unread ? (
          <span
            class="notification-badge"
            role="img"
            aria-label={t('common.unreadMessages', { count: unread })}
          >
            {unread}
          </span>
        ) : (
          <span class="soft" role="img" aria-label={t('messages.read')}>
            ✓
          </span>
        )}
      </span>
    </a>
  );
}

export function Notices({ id }: { id: string }) {
  // Read once for both heading and text, so the first notice can't mix the two cases. The second
  // notice is the same either way.
  const isWaiting = waitsToBeSent(id);
  return (
    <>
      <article class="card notice is-new">
        <span aria-hidden="true">✦</span>
        <h3>{t(isWaiting ? 'messages.notSent' : 'messages.projectEnteredReview')}</h3>
        <p>{t(isWaiting ? 'messages.notSentNotice' : 'messages.reviewNotice')}</p>
        <p class="soft small">{t('messages.projectId', { id })}</p>
      </article>
      <article class="card notice">
        <span aria-hidden="true">🛡️</span>
        <h3>{t('messages.paymentSafety')}</h3>
        <p>{t('messages.paymentSafetyNotice')}</p>
        <p class="soft small">{t('messages.serviceRules')}</p>
      </article>
    </>
  );
}
