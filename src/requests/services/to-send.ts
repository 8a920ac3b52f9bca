import type { Result } from '@/cloud/result';
import * as sharedKeys from '@/lib/device/shared-keys';
import { idsIn, isRecord, readRecord, remove, type Store, safeStore, writeJson } from '@/lib/device/storage';
import { updateRequest } from '../records/records';
import type { RequirementPayload, RequirementService } from './requirement-service';

/**
 * What was handed in stays on the device until the team has it, each request under its number: neither a lost network nor the
 * next request takes it away.
 */

export type RequestToSend = { number: string; remoteId: string | null; payload: RequirementPayload };

/** Tells the page that the requests were tried, and that some may have arrived. */
export const requestsSent = 'korva:requests-sent';

const keyOf = sharedKeys.requestToSend;

/** Tells whether the request is safe now. */
export const keepRequest = (request: RequestToSend, store: Store | undefined = safeStore()): boolean =>
  writeJson(store, keyOf(request.number), request);

const forgetRequest = (number: string, store: Store | undefined = safeStore()): void =>
  remove(store, keyOf(number));

/** The numbers of the requests that the team doesn't have yet. */
export const numbersToSend = (store: Store | undefined = safeStore()): string[] => idsIn(store, keyOf).sort();

function read(number: string, store: Store | undefined): RequestToSend | undefined {
  const { remoteId, payload } = readRecord(store, keyOf(number));
  return isRecord(payload) && isRecord(payload['metadata']) && Array.isArray(payload['metadata']['messages'])
    ? {
        number,
        remoteId: typeof remoteId === 'string' ? remoteId : null,
        payload: payload as unknown as RequirementPayload,
      }
    : undefined;
}

/** However often it is sent, the team gets it once. */
async function send(
  service: RequirementService,
  { number, remoteId, payload }: RequestToSend,
  store: Store | undefined,
): Promise<Result> {
  if (remoteId) {
    const updated = await service.updateDraft(remoteId, payload);
    if (!updated.ok && updated.reason !== 'NOT_DRAFT') return updated;
    // Also where it is no draft any more: it may have arrived under this very number, and only the answer was lost.
    const published = await service.publish(remoteId, number);
    if (published.ok || published.reason !== 'NOT_DRAFT') return published;
  }
  const made = await service.createDraft(payload);
  if (!made.ok) return made;
  keepRequest({ number, payload, remoteId: made.data.id }, store);
  updateRequest(number, { remoteId: made.data.id }, store);
  return service.publish(made.data.id, number);
}

/** Sends all that waits. What doesn't get through stays for the next time. */
export async function sendRequests(
  service: RequirementService | undefined,
  store: Store | undefined = safeStore(),
): Promise<void> {
  for (const number of numbersToSend(store)) {
    const request = read(number, store);
    if (!request) {
      forgetRequest(number, store);
      continue;
    }
    const result: { ok: boolean; reason?: string } = service
      ? await send(service, request, store)
      : { ok: false, reason: 'NOT_READY' };
    if (result.ok) {
      updateRequest(number, { sent: true }, store);
      forgetRequest(number, store);
    } else console.warn(`Request ${number} waits to be sent: ${result.reason}`);
  }
}

/** Runs one thing after the other, also beside other pages that are open where the browser can. */
export function turns(name: string) {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(run: () => Promise<T>): Promise<T> => {
    const turn = last.then((): Promise<T> => (navigator.locks ? navigator.locks.request(name, run) : run()));
    last = turn.catch(() => {});
    return turn;
  };
}
