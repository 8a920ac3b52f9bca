import { projectThread, requestDraft, requestLatest, requestToSend } from '@/lib/device/shared-keys';
import { readText, remove, type Store, safeStore, writeJson, writeText } from '@/lib/device/storage';
import { plainMessages } from '../records/messages';
import { type ProjectThread, type SubmittedRequest, writeThread } from '../records/records';
import { keepRequest, type RequestToSend } from '../services/to-send';

type HandedIn = {
  request: Omit<SubmittedRequest, 'stage'>;
  thread: ProjectThread;
  toSend: RequestToSend;
};

/** Takes a request from draft to handed in, on the device: all of it, or nothing has changed. */
export function handIn(
  { request, thread, toSend }: HandedIn,
  store: Store | undefined = safeStore(),
): boolean {
  const keys = [requestLatest, projectThread, requestToSend(toSend.number), requestDraft];
  const before = keys.map((key) => readText(store, key));
  const isKept =
    writeJson(store, requestLatest, { ...request, conversation: plainMessages(request.conversation) }) &&
    writeThread(thread, store) &&
    keepRequest(toSend, store);
  if (isKept) remove(store, requestDraft);
  if (isKept && !readText(store, requestDraft)) return true;
  const changed = [...keys.entries()].filter(([place, key]) => readText(store, key) !== before[place]);
  // What is new goes first, to make room for what was there.
  for (const [, key] of changed) remove(store, key);
  for (const [place, key] of changed) if (before[place]) writeText(store, key, before[place]);
  return false;
}
