/*
 * Serves the backend's routes, its web sockets and the files of a site from one port. Hono tries
 * handlers in the order of their registration, so the API and the further pages come first and the
 * files catch what is left. Files go through one reader that gives undefined for whatever it can't
 * read, which leads to the next handler or the 404 page. The promise resolves once the server
 * listens, and its close function ends the hourly timer, the sockets and the server.
 */
import { readFile } from 'node:fs/promises';
import { createSecureServer } from 'node:http2';
import { extname, join, normalize } from 'node:path';
import { serve } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { compress } from 'hono/compress';
import { etag } from 'hono/etag';
import type { Accounts } from './accounts.ts';
import { beaconRoutes } from './beacons.ts';
import { cloudRoutes } from './cloud.ts';
import type { Database } from './database.ts';
import { logFailure } from './http.ts';
import { liveRooms } from './live-rooms.ts';
import type { Mailbox } from './mailbox.ts';
import { recognitionRoutes } from './recognition.ts';
import { liveRecognition, socketPath } from './recognition-socket.ts';
import { roomPath } from './sdk/video/signals.ts';
import { sockets } from './sockets.ts';

export type SiteOptions = {
  site: string;
  port?: number;
  /** The address to listen on: this machine's own by default. */
  host?: string;
  /** Serves over HTTP/2, as hosts do. */
  certificate?: { key: string | Buffer; cert: string };
  /** What stands there stays as it is until the next release, which names its files anew. */
  isRelease?: boolean;
};

export type Backend = {
  database: Database;
  accounts: Accounts;
  mailbox: Mailbox;
  /** Further pages, which only this server has. */
  pages?: Hono;
};

const hour = 3_600_000;
/** For requests that are under way when the server ends. */
const longestEnd = 10_000;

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

/** Serves a site and its backend. */
export async function serveSite(
  { site, port = 0, host = '127.0.0.1', certificate, isRelease = false }: SiteOptions,
  { database, accounts, mailbox, pages }: Backend,
): Promise<{ port: number; close(): Promise<void> }> {
  const app = new Hono();
  app.get('/health', async (c) => {
    // Postgres accepts a bare `select`, which needs no table. A rejection becomes false and so a
    // 503 instead of an exception.
    const isWell = await database.query('select').then(
      () => true,
      () => false,
    );
    return c.text(isWell ? 'well' : 'no database', isWell ? 200 : 503);
  });
  app.route('/cloud', cloudRoutes(database, accounts, mailbox));
  if (pages) app.route('/', pages);
  app.route('/', beaconRoutes(database));
  app.route('/', recognitionRoutes());
  // Parts are answered before compression and etags are reached, because `content-range` counts
  // the bytes of the file as it is stored.
  app.get('*', async (c, next) => (await partOfFile(c, site)) ?? next());
  // Within one machine it would only take time.
  if (certificate || host !== '127.0.0.1') app.use(compress());
  app.get('*', etag(), (c) => siteFile(c, site, isRelease));

  const { upgrade, close: closeSockets } = sockets({
    [socketPath]: liveRecognition(database),
    [roomPath]: await liveRooms(database),
  });

  // A failed run is only logged, so it neither stops the start nor leaves a rejection unhandled in
  // the interval.
  const tidy = () => database.query('call accounts.tidy()').catch(logFailure);
  await tidy();
  const tidying = setInterval(tidy, hour);

  return new Promise((resolve, reject) => {
    const http2 = certificate && { createServer: createSecureServer, serverOptions: certificate };
    const server = serve({ fetch: app.fetch, port, hostname: host, ...http2 }, (info) =>
      resolve({
        port: info.port,
        /** Requests that are under way get their answers. */
        async close() {
          clearInterval(tidying);
          // Upgraded connections no longer count as HTTP ones: `closeAllConnections` would miss
          // them, and the server would go on waiting for them.
          closeSockets();
          const isOver = new Promise((done) => server.close(done));
          if (!('closeAllConnections' in server)) return void (await isOver);
          // A connection that is kept alive turns idle only after its last answer, so idle ones
          // are closed repeatedly until the server is over.
          const idle = setInterval(() => server.closeIdleConnections(), 50);
          const late = setTimeout(() => server.closeAllConnections(), longestEnd);
          await isOver;
          clearInterval(idle);
          clearTimeout(late);
        },
      }),
    );
    server.on('upgrade', upgrade);
    server.on('error', (error) => {
      clearInterval(tidying);
      reject(error);
    });
  });
}

/** iPhones play no sound or film from a server that can't send them a part of it. */
async function partOfFile(c: Context, site: string) {
  const [, from, to] = c.req.header('range')?.match(/^bytes=(\d+)-(\d*)$/) ?? [];
  const found = from && (await read(site, c.req.path));
  if (!found) return undefined;
  const { length } = found.body;
  // In a file of 1000 bytes, `bytes=200-` gives 200 and 999, thus 800 bytes, while `bytes=1000-`
  // gives 1000 and 999 and ends in a 416. So does any range of an empty file, whose last byte
  // would be -1.
  const [first, last] = [Number(from), Math.min(Number(to || length), length - 1)];
  if (first > last) return c.body(null, 416, { 'content-range': `bytes */${length}` });
  return c.body(found.body.subarray(first, last + 1), 206, {
    'content-type': found.type,
    'content-range': `bytes ${first}-${last}/${length}`,
  });
}

async function siteFile(c: Context, site: string, isRelease: boolean) {
  const found = await read(site, c.req.path);
  if (!found) {
    const page = await read(site, '/404.html');
    const headers = { 'content-type': page?.type ?? 'text/plain', 'cache-control': 'no-cache' };
    return c.body(page?.body ?? 'Not found', 404, headers);
  }
  // Only a release lets browsers keep a file for a year, and only under an address with a
  // non-empty `v`; otherwise they ask again and the etag can spare the body.
  const lasts = isRelease && c.req.query('v');
  return c.body(found.body, 200, {
    'content-type': found.type,
    'cache-control': lasts ? 'public, max-age=31536000, immutable' : 'no-cache',
  });
}

async function read(site: string, path: string) {
  try {
    // Decoding comes first, so that normalizing sees escaped slashes too: `/..%2fa.js` becomes
    // `/../a.js` and then `/a.js`. A broken escape throws and counts as not found, like a missing
    // file.
    const name = normalize(decodeURIComponent(path.endsWith('/') ? `${path}index.html` : path));
    return {
      body: await readFile(join(site, name)),
      type: types[extname(name)] ?? 'application/octet-stream',
    };
  } catch {
    return undefined;
  }
}
