/*
 * Checks that handing in writes its records together or leaves the store as it found it. A store
 * with an earlier request and a draft gets too little room at several sizes, then enough, and its
 * whole content is compared.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { handIn } from './hand-in';
import { payloadOf } from './rules';

test('a request is handed in as a whole, or everything stays as it was', () => {
  // The text is 80 characters long and goes into the request, the thread and the payload, so that
  // each takes up noticeable room.
  const conversation = [{ id: 'a', role: 'user', text: 'Tea '.repeat(20), files: [] }];
  const request = { id: 'KN-2', status: '', submittedAt: '', type: '', description: 'Tea', conversation };
  const thread = { projectId: 'KN-2', title: '', messages: conversation };
  const toSend = { number: 'KN-2', remoteId: null, payload: payloadOf(conversation, '', '') };
  const before = {
    korv_request_latest: { id: 'KN-1' },
    korv_project_thread_latest: { projectId: 'KN-1' },
    korv_request_draft_v3: { version: 3 },
  };
  const all = (store: ReturnType<typeof fakeStore>) =>
    Object.fromEntries(
      Array.from({ length: store.length }, (_, i) => [store.key(i), store.read(store.key(i)!)]),
    );

  // Room for the first record, for the first two, and for all of them.
  for (const room of [0, 300, 600, 900]) {
    const store = fakeStore(before);
    store.room = room;
    expect(handIn({ request, thread, toSend }, store), `room ${room}`).toBe(false);
    store.room = Number.POSITIVE_INFINITY;
    // Comparing the whole store also finds a leftover to-send record, whose key wasn't there
    // before.
    expect(all(store)).toEqual(before);
  }
  const store = fakeStore(before);
  expect(handIn({ request, thread, toSend }, store)).toBe(true);
  expect(all(store)).toMatchObject({
    korv_request_latest: request,
    korv_project_thread_latest: thread,
    'korv_request_to_send_KN-2': toSend,
  });
  expect(store.getItem('korv_request_draft_v3')).toBeNull();
});
