import { t } from '@/i18n/t';
import { messageText } from '../inbox/project';
import { formatTime } from '../inbox/time';
import type { ProjectMessage } from '../records/messages';
import { FileView, isAudio } from '../talk/files';

/** A conversation with the team. What was written while the request was taken down has the time of the request. */
export const Messages = ({ messages, since }: { messages: ProjectMessage[]; since: string }) => (
  <>
    {messages.map((message, place) => (
      <Message key={place} message={message} since={since} />
    ))}
  </>
);

/** Whom a message is from. The assistant's questions came while the request was taken down. */
const writerOf = ({ role }: ProjectMessage) =>
  role === 'user' ? t('messages.you') : role === 'ai' ? t('service.aiAssistant') : t('messages.team');

function Message({ message, since }: { message: ProjectMessage; since: string }) {
  const isMine = message.role === 'user';
  const text = messageText(message);
  return (
    <article class={isMine ? 'written is-user' : 'written'} data-message-id={message.id}>
      <span class="written-by">{writerOf(message)}</span>
      <div class={isMine ? 'bubble bubble-mine' : 'bubble'}>
        {text && <p>{text}</p>}
        {message.files.map((file, place) => (
          <FileView
            key={place}
            of={{ ...file, name: file.name || t('service.projectFile') }}
            imageAlt={t('messages.sentImageAlt')}
          >
            {isAudio(file) && (
              <p class="small">
                {file.transcript
                  ? t('messages.voiceTranscript', { text: file.transcript })
                  : t('messages.transcriptPending')}
              </p>
            )}
          </FileView>
        ))}
      </div>
      <time>{formatTime(message.createdAt || since)}</time>
    </article>
  );
}
