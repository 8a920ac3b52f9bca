import { accountContext, type ServiceContext, uidOf } from '@/cloud/context';
import { dataOf, isRefusal, messageOf, resultOf } from '@/cloud/request';
import type { Result } from '@/cloud/result';
import type { ProcedureName, Row } from '@/cloud/sdk';
import * as sharedKeys from '@/lib/device/shared-keys';
import {
  idsIn,
  isRecord,
  readJson,
  readText,
  remove,
  type Store,
  safeStore,
  writeJson,
} from '@/lib/device/storage';

/** A call of a procedure that counts once, however often it arrives. */
export type Message = { procedure: ProcedureName; parameters: Row };

/** What the account has answered, and whether the device has the message and will send it again if need be. */
export type Delivery = { result: Result<{ data: unknown }>; kept: boolean };

/** So many messages travel at once. */
const together = 20;

const waitingIds = (store: Store | undefined) => idsIn(store, sharedKeys.waiting).sort();

function read(store: Store | undefined, id: string): Message | undefined {
  const message = readJson(store, sharedKeys.waiting(id));
  return isRecord(message) && isRecord(message['parameters']) ? (message as Message) : undefined;
}

export const waitingMessages = (store: Store | undefined): Message[] =>
  waitingIds(store).flatMap((id) => read(store, id) ?? []);

/** Each message has a key of its own: pages that are open side by side can't lose each other's. */
export const keepMessage = (store: Store | undefined, id: string, message: Message): boolean =>
  writeJson(store, sharedKeys.waiting(id), message);

/** Makes ids that sort in the order of their making. */
export function messageIds(now = Date.now): () => string {
  let last = 0;
  return () => {
    last = Math.max(now() * 1000, last + 1);
    return last + Math.random().toString(36).slice(2, 8);
  };
}

/** The id names the account, which alone can take the message. */
export async function tell(
  { rdb, user }: ServiceContext,
  id: string,
  { procedure, parameters }: Message,
): Promise<unknown> {
  const answer = await dataOf(rdb.rpc(procedure, { ...parameters, p_id: `${uidOf(user)}:${id}` }));
  if (resultOf(answer)?.['reason'] === 'not_logged_in') throw new Error('not_logged_in');
  return answer;
}

async function tellAndForget(
  store: Store | undefined,
  context: ServiceContext,
  id: string,
  message: Message,
) {
  const before = readText(store, sharedKeys.waiting(id));
  const answer = await tell(context, id, message);
  // A session that has gone on meanwhile has more to tell.
  if (readText(store, sharedKeys.waiting(id)) === before) remove(store, sharedKeys.waiting(id));
  return answer;
}

/**
 * Sends what has waited, the oldest first. It ends where nothing gets through; a message that is refused stays and lets the
 * others pass.
 */
export async function sendWaiting(store: Store | undefined, context: ServiceContext, before = '~') {
  const ids = waitingIds(store).filter((id) => id < before);
  const outcome = { total: ids.length, sent: 0, errors: [] as string[], closed: undefined as unknown };
  const send = async (id: string) => {
    const message = read(store, id);
    if (message) await tellAndForget(store, context, id, message);
    else remove(store, sharedKeys.waiting(id));
  };
  while (ids.length && !outcome.closed)
    await Promise.all(
      ids.splice(0, together).map((id) =>
        send(id).then(
          () => outcome.sent++,
          (error) => {
            outcome.errors.push(`${id}: ${messageOf(error)}`);
            if (!isRefusal(error)) outcome.closed = error;
          },
        ),
      ),
    );
  return outcome;
}

/** Sends messages one after the other, each once it is safe on the device. */
export function outbox(
  service: string,
  { store = safeStore(), connect = accountContext }: { store?: Store; connect?: typeof accountContext } = {},
) {
  const newId = messageIds();
  let line: Promise<unknown> = Promise.resolve();

  async function deliver(operation: string, id: string, message: Message) {
    const context = await connect();
    if (!context.ok) return context;
    try {
      const { closed } = await sendWaiting(store, context, id);
      if (closed) throw closed;
      return { ok: true, data: await tellAndForget(store, context, id, message) } as const;
    } catch (error) {
      console.warn(`[${service}] ${operation} failed:`, error);
      return { ok: false, reason: 'RDB_FAILED', error: messageOf(error) } as const;
    }
  }

  return {
    send(operation: string, message: Message, id = newId()): Promise<Delivery> {
      const kept = keepMessage(store, id, message);
      const delivery = line.then(async () => {
        return { result: await deliver(operation, id, message), kept };
      });
      line = delivery;
      return delivery;
    },
  };
}
