import { test as base, expect } from '@playwright/test';

/** The test of every journey: pages open on the running site, and an error on a page fails the test. */
export const test = base.extend<{ errors: string[] }>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the fixtures' names from this pattern
  baseURL: async ({}, use) => use(process.env.KORVA_TEST_URL),
  errors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.message));
      await use(errors);
      expect(errors, 'errors on the page').toEqual([]);
    },
    { auto: true },
  ],
});

export { expect };
