import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'tests',
  outputDir: '.data/test-results',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  reporter: [['list']],
  // A busy machine may take its time.
  timeout: 60_000,
  // One that passes only the second time is reported as flaky: its race is worth looking for.
  retries: 1,
  expect: { timeout: 10_000 },
  globalSetup: './tests/kit/server.ts',
  use: {
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    },
    locale: 'en-US',
    trace: 'on-first-retry',
  },
});
