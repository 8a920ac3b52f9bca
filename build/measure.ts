/** Opens pages in a slowed-down browser and prints what they cost, beside an empty page: `npm run measure all`, or some addresses. */
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { startServer } from '../backend/server.ts';
import { isPrivate } from '../src/frame/private-area.ts';
import { ownCertificate } from './certificate.ts';
import { createBuild } from './site.ts';

const out = join('.data', 'measure');
const { build, dispose } = createBuild({ out, minify: true });
await build();
await dispose();

let pages = process.argv.slice(2);
const isAll = pages[0] === 'all';
if (!pages.length)
  pages = ['index.html', 'pages/learn.html', 'learn/exams.html', 'learn/exam-test.html?paper=hsk1_full'];
if (isAll)
  pages = (readdirSync(out, { recursive: true }) as string[])
    .filter((file) => file.endsWith('.html') && !file.startsWith('components'))
    // These send a stranger to the sign-in page.
    .filter((file) => file !== 'onboarding.html' && !isPrivate(`/${file}`))
    .map((file) => (file === 'learn/exam-test.html' ? `${file}?paper=hsk1_full` : file))
    .sort();

writeFileSync(join(out, 'empty.html'), '<!doctype html><title>Empty</title><p>Empty');
// What every page of the app carries, with nothing of its own.
const hub = readFileSync(join(out, 'pages/learn.html'), 'utf8');
writeFileSync(join(out, 'pages/frame-only.html'), hub.replace(/(<main[^>]*>).*<\/main>/s, '$1</main>'));
const server = await startServer({ site: out, data: 'memory', certificate: ownCertificate() });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });

type Step = {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  tdur?: number;
  args?: { frame?: string; data?: { documentLoaderURL?: string } };
};

/**
 * When something happened on a phone that computes four times as slowly: what the page waited for takes its time, and every
 * task counts with the time that it really computed, so that a busy machine changes little.
 */
function phoneClock(steps: Step[], begin: Step) {
  const tasks = steps
    .filter(({ name, pid, tid, ts }) => {
      const isTask = name === 'RunTask' || name === 'ThreadControllerImpl::RunTask';
      return isTask && pid === begin.pid && tid === begin.tid && ts >= begin.ts;
    })
    .sort((one, other) => one.ts - other.ts);
  return function at({ ts }: Step): number {
    let end = begin.ts;
    let phone = begin.ts;
    let held = 0;
    for (const task of tasks) {
      if (task.ts >= ts) break;
      const { dur = 0, tdur = 0 } = task;
      phone = Math.max(phone, task.ts - held) + 4 * tdur;
      held += Math.max(0, dur - tdur);
      end = task.ts + dur;
    }
    return (phone + Math.max(0, ts - end) - begin.ts) / 1000;
  };
}

async function visit(address: string) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    ignoreHTTPSErrors: true,
  });
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  const client = await context.newCDPSession(page);
  await client.send('Network.enable');
  // A middling connection.
  await client.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 80,
    downloadThroughput: 1_250_000,
    uploadThroughput: 500_000,
  });
  await page.addInitScript(() => {
    new MutationObserver(() => {
      if (!document.documentElement.hasAttribute('data-i18n-pending')) performance.mark('unveiled');
    }).observe(document, { subtree: true, attributeFilter: ['data-i18n-pending'] });
  });
  let requests = 0;
  let bytes = 0;
  client.on('Network.loadingFinished', (event) => {
    requests++;
    bytes += event.encodedDataLength;
  });
  await browser.startTracing(page, { categories: ['toplevel', 'blink.user_timing', 'loading'] });
  await page.goto(`https://localhost:${server.port}/${address}`);
  await page.waitForFunction(() => !document.documentElement.hasAttribute('data-i18n-pending'));
  await page.waitForTimeout(500);
  const { traceEvents: steps }: { traceEvents: Step[] } = JSON.parse(String(await browser.stopTracing()));
  await context.close();

  const begin = steps.find(
    ({ name, args }) => name === 'navigationStart' && args?.data?.documentLoaderURL?.includes(address),
  )!;
  const at = phoneClock(steps, begin);
  // Every SVG picture is a document of its own, with the same events.
  const ofPage = ({ pid, args }: Step) =>
    pid === begin.pid && (!args?.frame || args.frame === begin.args?.frame);
  const of = (name: string) =>
    Math.max(0, ...steps.filter((step) => step.name === name && ofPage(step)).map(at));
  // No text waits behind the veil; then the markup is read and its scripts have run.
  const readable = Math.max(of('firstContentfulPaint'), of('unveiled'));
  return { requests, bytes, readable, usable: Math.max(of('domContentLoadedEventEnd'), readable) };
}

type Cost = Awaited<ReturnType<typeof visit>>;
const best = new Map<string, Cost>();
const failed = new Map<string, string>();

/** Times of the empty page: readable and usable. */
const aims = [2.5, 4] as const;
const timesOf = ({ readable, usable }: Cost) =>
  [readable, usable].map((time) => time / best.get('empty.html')!.readable);
const isWithin = (cost: Cost) => timesOf(cost).every((times, i) => times <= aims[i]!);

/** Whatever else the machine does only adds to a time: the quickest of several visits counts. */
async function measure(address: string) {
  try {
    const now = await visit(address);
    const { readable, usable } = best.get(address) ?? now;
    best.set(address, {
      ...now,
      readable: Math.min(readable, now.readable),
      usable: Math.min(usable, now.usable),
    });
  } catch (error) {
    failed.set(address, (error as Error).message.split('\n')[0]!);
  }
}

// Of all the pages, only those beyond the aims are opened again, while there is time.
const rounds = 5;
const end = isAll ? Date.now() + 4 * 60_000 : Number.POSITIVE_INFINITY;
for (let round = 1; round <= rounds; round++) {
  const left = ['pages/frame-only.html', ...pages].filter((address) => {
    const cost = best.get(address);
    return !failed.has(address) && !(isAll && cost && isWithin(cost));
  });
  for (const [i, address] of left.entries()) {
    if (round > 1 && Date.now() > end) break;
    // Between the others, so that it finds the machine as they do.
    if (i % 5 === 0) await measure('empty.html');
    console.log(`round ${round} of ${rounds}, page ${i + 1} of ${left.length}: ${address}`);
    await measure(address);
  }
}

const rows = [...best].map(([address, cost]) => [
  address,
  {
    requests: cost.requests,
    'kB received': Math.round(cost.bytes / 1000),
    'readable after ms': Math.round(cost.readable),
    'usable after ms': Math.round(cost.usable),
    'times the empty page': timesOf(cost)
      .map((times) => times.toFixed(1))
      .join(' and '),
    'within the aims': isWithin(cost) ? '' : 'no',
  },
]);
console.table(Object.fromEntries(rows));
for (const [address, reason] of failed) console.error(`✗ ${address}: ${reason}`);
await browser.close();
await server.close();
rmSync(out, { recursive: true, force: true });
process.exit(failed.size ? 1 : 0);
