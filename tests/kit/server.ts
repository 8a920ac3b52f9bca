/** One run of the journeys: the site, served on a free port with a database of its own, or with the one that `KORVA_TEST_DATA` names. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, renameSync, rmSync } from 'node:fs';
import { startServer } from '../../backend/local-server.ts';
import { lock } from '../../backend/lock.ts';
import { createBuild } from '../../build/site.ts';
import { filesIn, stampOf } from '../../build/sources.ts';
import { prepareAnswers } from '../../src/assistant/answers/index.ts';

const sites = '.data/test-sites';

/** Builds the site, unless it stands there since an earlier run. Another run may still need an older one. */
async function siteOfNow(): Promise<string> {
  const sources = ['src', 'build', 'backend/sdk', 'package-lock.json'];
  const stamp = stampOf(
    '.',
    sources.flatMap((path) => filesIn('.', path)),
  );
  const out = `${sites}/${createHash('sha1').update(stamp).digest('hex')}`;
  if (existsSync(out)) return out;
  mkdirSync(sites, { recursive: true });
  for (const old of readdirSync(sites).filter((name) => !name.includes('.')))
    await lock(`${sites}/${old}`).then(
      (release) => {
        rmSync(`${sites}/${old}`, { recursive: true });
        release();
      },
      () => {},
    );
  const unfinished = `${out}.${process.pid}`;
  const { build, dispose } = createBuild({ out: unfinished });
  const { problems } = await build();
  await dispose();
  if (!problems.length) renameSync(unfinished, out);
  rmSync(unfinished, { recursive: true, force: true });
  if (problems.length) throw new Error(`The site has problems:\n${problems.join('\n')}`);
  return out;
}

export default async function setup() {
  const site = await siteOfNow();
  const release = await lock(site).catch(() => () => {});
  process.env.KORVA_HEARS = '你好。我想学中文。';
  process.env.KORVA_DEMO_PASSWORD = 'demo-for-tests';
  const server = await startServer({ site, data: process.env.KORVA_TEST_DATA ?? 'memory' });
  prepareAnswers();
  process.env.KORVA_TEST_URL = `http://localhost:${server.port}`;
  return async () => {
    await server.close();
    release();
  };
}
