import { once } from 'node:events';
import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer, type Socket } from 'node:net';
import { dirname, resolve } from 'node:path';

/**
 * Keeps a folder for this process. The lock is an open socket, so the system takes it back however the process ends.
 * `answer` serves other processes that reach it. Gives the function that releases it.
 */
export async function lock(
  folder: string,
  answer: (socket: Socket) => unknown = (socket) => socket.destroy(),
): Promise<() => void> {
  mkdirSync(dirname(folder), { recursive: true });
  const address = addressOfLock(folder);
  if (await answers(address))
    throw Object.assign(new Error(`Another server is using the data in ${folder}.`), { code: 'ELOCKED' });
  rmSync(address, { force: true });
  const holder = createServer({ allowHalfOpen: true }, answer).listen(address);
  await once(holder, 'listening');
  holder.unref();
  return () => void holder.close();
}

export const addressOfLock = (folder: string): string =>
  process.platform === 'win32' ? `\\\\.\\pipe\\${resolve(folder)}` : `${folder}.lock`;

function answers(address: string): Promise<boolean> {
  return new Promise((done) => {
    const probe = connect(address, () => {
      probe.destroy();
      done(true);
    });
    probe.on('error', () => done(false));
  });
}
