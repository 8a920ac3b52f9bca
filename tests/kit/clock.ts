import { expect, type Page } from '@playwright/test';

/**
 * Stops the clock of this page and of all that it leads to. Only `page.clock.runFor` moves it on, so that a slow machine has
 * as much time as a fast one.
 */
export async function stopClock(page: Page, at = new Date()): Promise<void> {
  await page.clock.install({ time: at.getTime() - 60_000 });
  await page.clock.pauseAt(at);
}

/** Moves the clock on bit by bit until something has happened that also needs the network or the browser. */
export const runUntil = (page: Page, hasHappened: () => boolean | Promise<boolean>) =>
  expect.poll(async () => (await hasHappened()) || page.clock.runFor(250), { intervals: [20] }).toBe(true);
