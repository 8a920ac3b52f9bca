/*
 * Checks the order and the survival of queued messages, with a fake device store and a fake cloud
 * that can be offline or refuse single calls. Each call carries a number `n`, by which the tests
 * recognise it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { fakeCloud } from './fake-cloud';
import { outbox, waitingMessages } from './outbox';

beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));

function setup(store = fakeStore()) {
  const cloud = fakeCloud();
  const box = outbox('test', { store, connect: () => cloud.connect() });
  const send = (n: number) => box.send('answer', { procedure: 'rpc_error_review', parameters: { n } });
  const heard = () => cloud.calls.map(({ parameters }) => parameters['n']);
  return { store, cloud, send, heard };
}

test('what could not be sent goes before what comes later, under the same id', async () => {
  const { store, cloud, send, heard } = setup();
  cloud.offline = true;
  // Both are kept although nothing gets through, because the device is written before the
  // connection is tried.
  expect(await Promise.all([send(1), send(2)])).toMatchObject([
    { result: { ok: false, reason: 'RDB_FAILED' }, kept: true },
    { kept: true },
  ]);
  expect(waitingMessages(store)).toHaveLength(2);
  cloud.offline = false;
  // Forgets the failed attempts, so that `heard` lists only what arrives from here on.
  cloud.calls.length = 0;
  expect(await send(3)).toMatchObject({ result: { ok: true } });
  expect(heard()).toEqual([1, 2, 3]);
  expect(waitingMessages(store)).toEqual([]);
});

test('a message that the database refuses stays and lets the others pass', async () => {
  const { store, cloud, send } = setup();
  cloud.refuses = ({ n }) => n === 1;
  await send(1);
  // A refusal, unlike a lost connection, doesn't end the round.
  expect(await send(2)).toMatchObject({ result: { ok: true } });
  expect(waitingMessages(store)).toMatchObject([{ parameters: { n: 1 } }]);
});
