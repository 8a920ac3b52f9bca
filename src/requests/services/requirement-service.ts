import { requester, serviceContext } from '@/cloud/context';
import { dataOf } from '@/cloud/request';
import type { Result } from '@/cloud/result';
import type { Row } from '@/cloud/sdk';
import type { ProjectMessage } from '../records/messages';
import { readRequest } from '../records/records';

/** What a conversation has come to so far, as the account keeps it. */
export type RequirementPayload = {
  title: string;
  category: string | null;
  requirement_type: string;
  description: string;
  status: 'draft';
  visibility: 'private';
  metadata: {
    source: string;
    message_count: number;
    attachment_count: number;
    /** The requester's own. */
    messages: Pick<ProjectMessage, 'id' | 'text' | 'files'>[];
  };
};

export type Requirement = {
  id: string;
  title: string;
  status: string;
  description: string;
  destination_country: string;
  /** The number that its learner knows; empty for a draft. */
  number: string;
  category: string | null;
  requirement_type: string;
  metadata: Row;
  created_at: string;
  updated_at: string;
};

/** The requests of an account. Without one every call answers `NOT_LOGGED_IN`. */
export interface RequirementService {
  /** One conversation has one draft: trying again gives the same. */
  createDraft(payload: RequirementPayload): Promise<Result<{ data: { id: string } }>>;
  /** Answers `NOT_DRAFT` where there is none: it was handed in, closed, or belongs to another account. */
  updateDraft(id: string, payload: RequirementPayload): Promise<Result>;
  /** Hands a draft in to the team, under the number of the latest request unless told another. Twice is as good as once. */
  publish(id: string, number?: string): Promise<Result>;
  /** The latest changed first. */
  getMine(): Promise<Result<{ data: Requirement[] }>>;
  close(id: string): Promise<Result>;
}

declare global {
  interface Window {
    KorvaRequirementService?: Readonly<RequirementService>;
  }
}

/** For what belongs to accounts alone. */
export async function signedIn(): ReturnType<typeof serviceContext> {
  const context = await serviceContext();
  return context.ok && context.user.is_anonymous ? { ok: false, reason: 'NOT_LOGGED_IN' } : context;
}

const notDraft = { ok: false, reason: 'NOT_DRAFT' } as const;
const isId = (id: unknown) => /^\d{1,18}$/.test(String(id));

export function requirementService({ connect = signedIn } = {}): Readonly<RequirementService> {
  const ask = requester('requirement-service', connect);

  return Object.freeze<RequirementService>({
    createDraft: (payload) =>
      ask('createDraft', async (rdb) => {
        const table = rdb.from('requirement');
        const intake = payload.metadata.messages[0]?.id ?? '';
        const [there] = intake
          ? await dataOf(table.select('id').eq('intake', intake).eq('status', 'draft').limit(1))
          : [];
        const [row] = await dataOf(
          there
            ? table.update(payload).eq('id', there['id']).eq('status', 'draft').select('id')
            : table.insert({ ...payload, intake }).select('id'),
        );
        return { id: String(row!['id']) };
      }),

    async updateDraft(id, payload) {
      if (!isId(id)) return notDraft;
      const answer = await ask('updateDraft', (rdb) =>
        dataOf(rdb.from('requirement').update(payload).eq('id', id).eq('status', 'draft').select('id')),
      );
      return answer.ok && !answer.data.length ? notDraft : answer;
    },

    async publish(id, number = readRequest()?.id ?? '') {
      if (!isId(id)) return notDraft;
      const answer = await ask('publish', async (rdb) => {
        const table = rdb.from('requirement');
        const handIn = table.update({ status: 'pending', number }).eq('id', id).eq('status', 'draft');
        if ((await dataOf(handIn.select('id'))).length) return true;
        // The answer to an earlier call may have been lost on its way.
        const [row] = await dataOf(table.select('number').eq('id', id).limit(1));
        return !!number && row?.['number'] === number;
      });
      return answer.ok && !answer.data ? notDraft : answer;
    },

    getMine: () =>
      ask('getMine', async (rdb) => {
        const rows = rdb
          .from<'requirement', Requirement>('requirement')
          .select('*')
          .order('updated_at', { ascending: false });
        return (await dataOf(rows)) ?? [];
      }),

    async close(id) {
      const answer = await ask('close', (rdb) =>
        dataOf(rdb.from('requirement').update({ status: 'closed' }).eq('id', id).select('id')),
      );
      return answer.ok && !answer.data.length ? { ok: false, reason: 'NO_CLOUD_ROW' } : answer;
    },
  });
}
