import { requester } from '@/cloud/context';
import { dataOf } from '@/cloud/request';
import type { Result } from '@/cloud/result';
import { type ProjectMessage, plainMessages } from '../records/messages';
import { signedIn } from './requirement-service';

export type Conversation = {
  /** The number of the request that it is about. */
  id: string;
  /** The kind of service, by its code. */
  type: string;
  status: string;
  /** When the team last wrote. */
  last_message_at?: string;
  created_at: string;
};

/** What the team writes to an account about its requests. */
export interface MessagingService {
  /** One for each request that was handed in, the latest first, whether or not the team has written. */
  getConversations(): Promise<Result<{ data: Conversation[] }>>;
  /** The team's messages about one request, the oldest first. */
  getMessages(project: string): Promise<Result<{ data: ProjectMessage[] }>>;
}

declare global {
  interface Window {
    KorvaMessagingService?: Readonly<MessagingService>;
  }
}

export function messagingService({ connect = signedIn } = {}): Readonly<MessagingService> {
  const ask = requester('messaging-service', connect);

  return Object.freeze<MessagingService>({
    getConversations: () =>
      ask('getConversations', async (rdb) => {
        const [messages, requests] = await Promise.all([
          dataOf(rdb.from('project_message').select('project, created_at').order('created_at')),
          dataOf(rdb.from('requirement').select('number, category, status, created_at')),
        ]);
        const latest = new Map(messages.map((row) => [row['project'], row['created_at'] as string]));
        return requests
          .filter((row) => row['number'])
          .map((row) => ({
            id: String(row['number']),
            type: String(row['category'] ?? ''),
            status: String(row['status']),
            last_message_at: latest.get(row['number']),
            created_at: String(row['created_at']),
          }))
          .sort((a, b) => Date.parse(timeOf(b)) - Date.parse(timeOf(a)));
      }),

    getMessages: (project) =>
      ask('getMessages', async (rdb) => {
        const rows = await dataOf(
          rdb.from('project_message').select('*').eq('project', project).order('created_at'),
        );
        return plainMessages(rows.map((row) => ({ ...row, createdAt: row['created_at'] })));
      }),
  });
}

const timeOf = ({ last_message_at, created_at }: Conversation) => last_message_at ?? created_at;
