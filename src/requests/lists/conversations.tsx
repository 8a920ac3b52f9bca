import { t } from '@/i18n/t';
import { titleForService } from '../records/titles';
import type { Conversation } from '../services/messaging-service';
import { dayOf, statusLabel } from './requirements';

/** The conversations of an account with the team. */
export const ConversationRows = ({ conversations }: { conversations: Conversation[] }) => (
  <>
    {conversations.map(({ id, type, status, last_message_at, created_at }) => (
      <a
        key={id}
        class="card conversation"
        href={`/messages/chat.html?conversation=${encodeURIComponent(id)}`}
      >
        <span class="conversation-face" aria-hidden="true">
          ✦
        </span>
        <span class="conversation-head">
          <strong>{titleForService(type)}</strong>
          <time>{dayOf(last_message_at || created_at)}</time>
        </span>
        <span class="soft small">
          {t('requirement.conversation', { id })} · {statusLabel(status)}
        </span>
        <span>{t('requirement.openConversation')}</span>
      </a>
    ))}
  </>
);
