import { readFile } from 'node:fs/promises';
import { createSecureServer } from 'node:http2';
import { extname, join, normalize } from 'node:path';
import { serve } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { compress } from 'hono/compress';
import { etag } from 'hono/etag';
import { openAccounts } from './accounts.ts';
import { beaconRoutes } from './beacons.ts';
import { cloudRoutes } from './cloud.ts';
import { openDatabase } from './database.ts';
import { openDemo } from './demo.ts';
import { liveRooms } from './live-rooms.ts';
import { mailbox } from './mailbox.ts';
import { recognitionRoutes } from './recognition.ts';
import { liveRecognition, socketPath } from './recognition-socket.ts';
import { openSampleStaff } from './sample-staff.ts';
import { openSampleTeachers } from './sample-teachers.ts';
import { roomPath } from './sdk/video/signals.ts';
import { sockets } from './sockets.ts';

export type ServerOptions = {
  site: string;
  port?: number;
  /** The address to listen on: this machine's own by default. */
  host?: string;
  /** The folder of the database; `memory` keeps none. */
  data?: string;
  /** Serves over HTTP/2, as hosts do. */
  certificate?: { key: string | Buffer; cert: string };
};

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
};

export async function startServer({
  site,
  port = 0,
  host = '127.0.0.1',
  data = 'memory',
  certificate,
}: ServerOptions) {
  const database = await openDatabase(data);
  const mails = mailbox();
  const accounts = await openAccounts(database, mails);
  const demo = await openDemo(database, accounts);
  await openSampleTeachers(database);
  const staff = await openSampleStaff(database, accounts, demo.password);

  const app = new Hono();
  app.route('/cloud', cloudRoutes(database, accounts, mails));
  app.route('/', mails.pages);
  app.route('/', beaconRoutes(database));
  app.route('/', recognitionRoutes());
  app.get('*', async (c, next) => (await partOfFile(c, site)) ?? next());
  // Within one machine it would only take time.
  if (certificate || host !== '127.0.0.1') app.use(compress());
  app.get('*', etag(), (c) => siteFile(c, site));

  const { upgrade, close: closeSockets } = sockets({
    [socketPath]: liveRecognition,
    [roomPath]: liveRooms(database),
  });

  type Running = { port: number; demo: typeof demo; staff: typeof staff; close(): Promise<void> };
  return new Promise<Running>((resolve, reject) => {
    const http2 = certificate && { createServer: createSecureServer, serverOptions: certificate };
    const server = serve({ fetch: app.fetch, port, hostname: host, ...http2 }, (info) =>
      resolve({
        port: info.port,
        demo,
        staff,
        async close() {
          closeSockets();
          await new Promise((done) => {
            server.close(done);
            if ('closeAllConnections' in server) server.closeAllConnections();
          });
          await database.close();
        },
      }),
    );
    server.on('upgrade', upgrade);
    server.on('error', (error) => void database.close().then(() => reject(error)));
  });
}

/** iPhones play no sound or film from a server that can't send them a part of it. */
async function partOfFile(c: Context, site: string) {
  const [, from, to] = c.req.header('range')?.match(/^bytes=(\d+)-(\d*)$/) ?? [];
  const found = from && (await read(site, c.req.path));
  if (!found) return undefined;
  const { length } = found.body;
  const [first, last] = [Number(from), Math.min(Number(to || length), length - 1)];
  if (first > last) return c.body(null, 416, { 'content-range': `bytes */${length}` });
  return c.body(found.body.subarray(first, last + 1), 206, {
    'content-type': found.type,
    'content-range': `bytes ${first}-${last}/${length}`,
  });
}

async function siteFile(c: Context, site: string) {
  const found = await read(site, c.req.path);
  if (!found) {
    const page = await read(site, '/404.html');
    return page ? c.body(page.body, 404, { 'content-type': page.type }) : c.text('Not found', 404);
  }
  return c.body(found.body, 200, { 'content-type': found.type, 'cache-control': 'no-cache' });
}

async function read(site: string, path: string) {
  try {
    const name = normalize(decodeURIComponent(path.endsWith('/') ? `${path}index.html` : path));
    return {
      body: await readFile(join(site, name)),
      type: types[extname(name)] ?? 'application/octet-stream',
    };
  } catch {
    return undefined;
  }
}
