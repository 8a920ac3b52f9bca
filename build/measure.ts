/** Opens the main pages in a slowed-down browser and prints what they cost, beside an empty page. */
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { startServer } from '../backend/server.ts';
import { createBuild } from './site.ts';

const pages = process.argv.slice(2);
if (!pages.length)
  pages.push('index.html', 'pages/learn.html', 'learn/exams.html', 'learn/exam-test.html?paper=hsk1_full');

const out = join('.data', 'measure');
const { build, dispose } = createBuild({ out, minify: true });
await build();
await dispose();
writeFileSync(join(out, 'empty.html'), '<!doctype html><title>Empty</title><p>Empty');
// What every page of the app carries, with nothing of its own.
const hub = readFileSync(join(out, 'pages/learn.html'), 'utf8');
writeFileSync(join(out, 'pages/frame-only.html'), hub.replace(/(<main[^>]*>).*<\/main>/s, '$1</main>'));
const server = await startServer({ site: out, data: 'memory' });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });

type Row = {
  requests: number;
  'kB received': number;
  'readable after ms': number;
  'usable after ms': number;
};
const median = (times: number[]) => Math.round(times.sort((a, b) => a - b)[1]!);

const rows: Record<string, Row> = {};
for (const address of ['empty.html', 'pages/frame-only.html', ...pages]) {
  const readable: number[] = [];
  const usable: number[] = [];
  let requests = 0;
  let bytes = 0;
  for (let run = 0; run < 3; run++) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const client = await page.context().newCDPSession(page);
    await client.send('Network.enable');
    // A middling phone on a middling connection.
    await client.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: 80,
      downloadThroughput: 1_250_000,
      uploadThroughput: 500_000,
    });
    await client.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await page.addInitScript(() => {
      new MutationObserver(() => {
        if (!document.documentElement.hasAttribute('data-i18n-pending')) performance.mark('unveiled');
      }).observe(document, { subtree: true, attributeFilter: ['data-i18n-pending'] });
    });
    requests = bytes = 0;
    client.on('Network.loadingFinished', (event) => {
      requests++;
      bytes += event.encodedDataLength;
    });
    await page.goto(`http://localhost:${server.port}/${address}`);
    await page.waitForFunction(() => !document.documentElement.hasAttribute('data-i18n-pending'));
    await page.waitForTimeout(500);
    const { painted, unveiled, ready } = await page.evaluate(() => {
      const [entry] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
      return {
        painted: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0,
        unveiled: performance.getEntriesByName('unveiled').at(-1)?.startTime ?? 0,
        ready: entry!.domContentLoadedEventEnd,
      };
    });
    // No text waits behind the veil; then the markup is read and its scripts have run.
    readable.push(Math.max(painted, unveiled));
    usable.push(Math.max(ready, unveiled));
    await page.context().close();
  }
  rows[address] = {
    requests,
    'kB received': Math.round(bytes / 1000),
    'readable after ms': median(readable),
    'usable after ms': median(usable),
  };
}
console.table(rows);
await browser.close();
await server.close();
rmSync(out, { recursive: true, force: true });
process.exit();
