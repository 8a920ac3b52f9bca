/** Opens pages in a slowed-down browser and prints what they cost, beside an empty page: `npm run measure all`, or some addresses. */
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { startServer } from '../backend/local-server.ts';
import { isPrivate } from '../src/frame/private-area.ts';
import { ownCertificate } from './certificate.ts';
import { phoneClock, type Request, type Step } from './phone-clock.ts';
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

const empty = 'empty.html';
writeFileSync(join(out, empty), '<!doctype html><title>Empty</title><p>Empty');
// What every page of the app carries, with nothing of its own.
const hub = readFileSync(join(out, 'pages/learn.html'), 'utf8');
writeFileSync(join(out, 'pages/frame-only.html'), hub.replace(/(<main[^>]*>).*<\/main>/s, '$1</main>'));
const server = await startServer({ site: out, data: 'memory', certificate: ownCertificate() });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });

type Visit = { requests: number; bytes: number; readable: number; usable: number; at: string };

async function visit(address: string, isFirst: boolean): Promise<Visit> {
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
  const requests = new Map<string, Request>();
  let bytes = 0;
  const told = (seconds: number) => seconds * 1_000_000;
  client.on('Network.requestWillBeSent', ({ requestId, timestamp }) => {
    requests.set(requestId, { sent: told(timestamp), come: Number.POSITIVE_INFINITY });
  });
  client.on('Network.responseReceived', ({ requestId, timestamp }) => {
    requests.get(requestId)!.come = told(timestamp);
  });
  client.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  await browser.startTracing(page, { categories: ['toplevel', 'blink.user_timing'] });
  await page.goto(`https://localhost:${server.port}/${address}`, {
    waitUntil: isFirst ? 'load' : 'domcontentloaded',
  });
  await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length);
  const times = await page.evaluate(() => {
    const [paint] = performance.getEntriesByName('first-contentful-paint');
    const [{ domContentLoadedEventEnd }] = performance.getEntriesByType('navigation') as [
      PerformanceNavigationTiming,
    ];
    const { paintTime, startTime } = paint as PerformanceEntry & { paintTime: number };
    return { painted: paintTime, shown: startTime, ready: domContentLoadedEventEnd };
  });
  const at = page.url();
  // What a page fetches afterwards counts among its requests.
  if (isFirst) await page.waitForTimeout(400);
  const { traceEvents: steps }: { traceEvents: Step[] } = JSON.parse(String(await browser.stopTracing()));
  await context.close();

  const starts = steps.filter(
    ({ name, args }) => name === 'navigationStart' && args?.data?.documentLoaderURL?.startsWith('https:'),
  );
  const clock = phoneClock(steps, starts[0]!, [...requests.values()]);
  // One page may lead on to another.
  const on = (time: number) => clock(starts.at(-1)!.ts + time * 1000) / 1000;
  // Scripts that run while a picture is on its way to the screen don't hold it up.
  const readable = on(times.painted) + times.shown - times.painted;
  return { requests: requests.size, bytes, readable, usable: Math.max(on(times.ready), readable), at };
}

const visits = new Map<string, Visit[]>();
const failed = new Map<string, string>();

async function measure(address: string) {
  const before = visits.get(address) ?? [];
  try {
    visits.set(address, [...before, await visit(address, !before.length)]);
  } catch (error) {
    failed.set(address, (error as Error).message.split('\n')[0]!);
  }
}

// The empty page comes between the others, so that it finds the machine as they do.
const rounds = isAll ? 4 : 7;
for (let round = 1; round <= rounds; round++)
  for (const [i, address] of ['pages/frame-only.html', ...pages].entries()) {
    if (i % 5 === 0) await measure(empty);
    console.log(`round ${round} of ${rounds}, page ${i + 1} of ${pages.length + 1}: ${address}`);
    await measure(address);
  }

const sorted = (numbers: number[]) => numbers.toSorted((one, other) => one - other);
/**
 * Whatever else the machine does only adds to a time, so the quickest visit counts. The empty page gets no more tries than the
 * others: this is the middle one of what it takes at best in as many visits.
 */
const tries = visits.get(empty)!.map(({ readable }) => readable);
const bests = tries.slice(rounds - 1).map((_, i) => Math.min(...tries.slice(i, i + rounds)));
const unit = sorted(bests)[Math.floor(bests.length / 2)]!;

/** Times of the empty page. */
const aims = { readable: 2.5, usable: 4 } as const;
const rows = [...visits].map(([address, all]) => {
  const times = (what: keyof typeof aims) => sorted(all.map((one) => one[what] / unit));
  const row = (what: keyof typeof aims) =>
    `${times(what)[0]!.toFixed(2)} (to ${times(what).at(-1)!.toFixed(2)})`;
  const isWithin = times('readable')[0]! <= aims.readable && times('usable')[0]! <= aims.usable;
  const { requests, bytes, at } = all[0]!;
  const path = new URL(at).pathname.slice(1);
  return [
    address.startsWith(path) ? address : `${address} → ${path}`,
    {
      requests,
      'kB received': Math.round(bytes / 1000),
      'readable after': row('readable'),
      'usable after': row('usable'),
      'within the aims': isWithin ? '' : 'no',
    },
  ];
});
console.log(
  `Times of the empty page, which takes ${Math.round(unit)} ms: the quickest of ${rounds} visits (and the slowest)`,
);
console.table(Object.fromEntries(rows));
for (const [address, reason] of failed) console.error(`✗ ${address}: ${reason}`);
await browser.close();
await server.close();
rmSync(out, { recursive: true, force: true });
process.exit(failed.size ? 1 : 0);
