import { once } from 'node:events';
import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { dirname, resolve } from 'node:path';

/**
 * Keeps a folder for this process. The lock is an open socket, so the system takes it back however the process ends.
 * Gives the function that releases it.
 */
export async function lock(folder: string): Promise<() => void> {
  mkdirSync(dirname(folder), { recursive: true });
  const address = process.platform === 'win32' ? `\\\\.\\pipe\\${resolve(folder)}` : `${folder}.lock`;
  if (await answers(address))
    throw Object.assign(new Error(`Another server is using the data in ${folder}.`), { code: 'ELOCKED' });
  rmSync(address, { force: true });
  const holder = createServer((socket) => socket.destroy()).listen(address);
  await once(holder, 'listening');
  holder.unref();
  return () => void holder.close();
}

function answers(address: string): Promise<boolean> {
  return new Promise((done) => {
    const probe = connect(address, () => {
      probe.destroy();
      done(true);
    });
    probe.on('error', () => done(false));
  });
}
