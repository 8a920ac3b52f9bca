/** One run of the journeys: the site built afresh, served on a free port with a database of its own. */

import { startServer } from '../../backend/server.ts';
import { createBuild } from '../../build/site.ts';

export default async function setup() {
  const out = `.data/test-site-${process.pid}`;
  const { build, dispose } = createBuild({ out });
  const { problems } = await build();
  await dispose();
  if (problems.length) throw new Error(`The site has problems:\n${problems.join('\n')}`);
  process.env.KORVA_HEARS = '你好。我想学中文。';
  process.env.KORVA_DEMO_PASSWORD = 'demo-for-tests';
  const server = await startServer({ site: out, data: 'memory' });
  process.env.KORVA_TEST_URL = `http://localhost:${server.port}`;
  return async () => {
    await server.close();
    const { rmSync } = await import('node:fs');
    rmSync(out, { recursive: true, force: true });
  };
}
