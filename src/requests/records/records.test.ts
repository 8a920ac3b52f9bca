/*
 * Checks how service requests are read from and written to the device's storage, and the helpers
 * for categories and descriptions that work on them. A fake store takes the place of the
 * browser's, filled with sound or broken values under the real key names. The tests share one
 * sample file and otherwise build their own data, so they can run in any order.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { categoryOf } from './categories';
import { userDescription } from './messages';
import {
  messagesOf,
  readDraft,
  readRequest,
  readThread,
  readUnread,
  updateRequest,
  writeDraft,
} from './records';

const file = { name: 'plan.pdf', mime: 'application/pdf', kind: 'file' as const, transcript: '' };

test('whatever stands in the storage, the records are sound or absent', () => {
  // Each part breaks another rule: the type is a number, two messages and one file are no records,
  // and icon and draft id are absent. Only the parts that cannot be read are lost, not the draft.
  const broken = { version: 3, type: 7, messages: [null, 'x', { role: 'user', files: [{ name: 'a' }, 1] }] };
  expect(readDraft(fakeStore({ korv_request_draft_v3: broken }))).toEqual({
    version: 3,
    type: '',
    icon: '✦',
    remoteDraftId: null,
    messages: [
      { id: '', role: 'user', text: '', files: [{ name: 'a', mime: '', kind: 'file', transcript: '' }] },
    ],
  });
  // Cut-off JSON, a list, an older version, and a version that is text: the check is strict, so
  // '3' does not pass for 3.
  for (const draft of ['{', '[]', { ...broken, version: 2 }, { ...broken, version: '3' }])
    expect(readDraft(fakeStore({ korv_request_draft_v3: draft }))).toBeUndefined();
  for (const request of ['"KN-1"', {}, { id: '' }])
    expect(readRequest(fakeStore({ korv_request_latest: request }))).toBeUndefined();
  // An absent stage, 0 and 'x' fall back to 4, since NaN and 0 are both falsy. Other numbers are
  // held within 1 to 9, so -2 gives 1 and 12 gives 9.
  for (const [stage, step] of [
    [undefined, 4],
    [0, 4],
    ['x', 4],
    [-2, 1],
    [12, 9],
    ['7', 7],
  ])
    expect(readRequest(fakeStore({ korv_request_latest: { id: 'KN-1', stage } }))?.stage).toBe(step);
});

test('a draft is stored without the data of its files, and tells whether it was', () => {
  const store = fakeStore();
  // The preview address holds only on the page that made it, so it must be gone when the draft is
  // read back.
  const messages = [{ id: 'a', role: 'user', text: 'Tea', files: [{ ...file, previewUrl: 'blob:1' }] }];
  const draft = { version: 3 as const, type: 'procurement', icon: '📦', remoteDraftId: '5', messages };
  expect(writeDraft(draft, store)).toBe(true);
  expect(readDraft(store)).toEqual({ ...draft, messages: [{ ...messages[0], files: [file] }] });
  // From here on the store refuses to write, which must come back as false and not as an
  // exception.
  store.full = true;
  expect(writeDraft(draft, store)).toBe(false);
});

test('a thread counts only for its own request, and a late change not for the next one', () => {
  const said = (text: string) => [{ id: text, role: 'user', text, files: [] }];
  const store = fakeStore({
    korv_request_latest: { id: 'KN-2', conversation: said('request'), other: 1 },
    korv_project_thread_latest: { projectId: 'KN-2', messages: said('thread') },
  });
  expect(messagesOf(readRequest(store)!, readThread(store))).toEqual(said('thread'));
  // The thread now belongs to another request, so the conversation kept with the request counts
  // again.
  store.setItem('korv_project_thread_latest', '{"projectId":"KN-1","messages":[]}');
  expect(messagesOf(readRequest(store)!, readThread(store))).toEqual(said('request'));
  expect(updateRequest('KN-1', { sent: true }, store)).toBe(false);
  expect(updateRequest('KN-2', { sent: true }, store)).toBe(true);
  // The member other is unknown to readRequest, yet it outlasts the update, because the changes
  // are laid over the raw record.
  expect(store.read('korv_request_latest')).toMatchObject({ other: 1, sent: true });
  // No entry means never opened and gives 1; a stored 0 must stay 0.
  expect([
    readUnread('KN-2', store),
    readUnread('KN-2', fakeStore({ korv_project_unread_v1: { 'KN-2': 0 } })),
  ]).toEqual([1, 0]);
});

// After the label come the codes expected for intake, workspace and project, in that order. The
// row with 'constructor' guards the own-property check: a plain lookup would find the member that
// objects inherit.
test.each([
  ['寻找中国工厂', undefined, 'factory', 'factory'],
  ['来华商务', 'business', 'business', 'business'],
  ['采购', undefined, undefined, 'procurement'],
  ['翻译陪同', undefined, undefined, 'translation'],
  ['study', undefined, undefined, 'study'],
  ['constructor', undefined, undefined, undefined],
])('%s is a kind of service for the screens that know it', (label, ...codes) => {
  expect((['intake', 'workspace', 'project'] as const).map((screen) => categoryOf(label, screen))).toEqual(
    codes,
  );
});

test('a description holds what the requester said, with the names of files', () => {
  // The assistant's message must not appear, and the last one has no text, so its line starts with
  // the file name and no space.
  const messages = [
    { id: '1', role: 'user', text: 'Tea', files: [file, { ...file, name: 'b.png' }] },
    { id: '2', role: 'ai', text: 'How much?', files: [] },
    { id: '3', role: 'user', text: '', files: [file] },
  ];
  expect(userDescription(messages)).toBe('Tea [plan.pdf] [b.png]\n[plan.pdf]');
});
