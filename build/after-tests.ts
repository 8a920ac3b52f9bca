import { afterAll, vi } from 'vitest';

/** Each file of tests leaves the world to the next as it was. */
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
