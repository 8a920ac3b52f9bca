/*
 * Loads the SDK, the cloud settings and the content service into a bare page, then reads the
 * library as a visitor who hasn't logged in to an account. The service reports failure through an
 * ok flag and a reason, so the second test checks those values and expects no exception.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/cloud/content-service';
import { defaults } from '../src/lib/settings';
import { expect, test } from './kit/test';

async function openLibrary(page: Page) {
  await page.goto('/dev/mail');
  // Each script is awaited before the next is added, so it can build on the ones before it.
  for (const url of [defaults.sdkUrl, '/js/config/cloudbase.js', '/js/services/content-service.js'])
    await page.addScriptTag({ url });
}

test('a visitor reads the published library', async ({ page }) => {
  await openLibrary(page);
  const [words, grammar, levels, lessons] = await page.evaluate(async () => {
    const library = window.KorvaContentService!;
    // A failed read turns into an empty list, which the checks on words, levels and lessons then
    // catch.
    return [
      await library.getVocab(),
      await library.getGrammar(),
      await library.getLevelMap(),
      await library.getLessons(),
    ].map((answer) => (answer.ok ? answer.data : []));
  });
  const keys = words!.map((row) => String(row['stable_key']));
  expect(keys.length).toBeGreaterThan(0);
  // Sorts a copy, because sort works in place and would otherwise compare the list with itself.
  expect(keys).toEqual([...keys].sort());
  expect([...words!, ...grammar!, ...lessons!].every((row) => row['is_published'])).toBe(true);
  expect(levels!.length).toBeGreaterThan(0);
  expect(lessons![0]!['lesson_sentence']).toContainEqual(
    expect.objectContaining({ sentence: expect.any(String) }),
  );
});

test('a library out of reach is an answer, not an error', async ({ page }) => {
  await openLibrary(page);
  const read = () => page.evaluate(() => window.KorvaContentService!.getVocab());
  await page.route('**/cloud/table', (route) => route.abort());
  expect(await read()).toMatchObject({ ok: false, reason: 'RDB_FAILED', error: expect.any(String) });
  await page.evaluate(() => {
    window.KorvaCloud!.CONFIG.envId = '';
  });
  // Requests are still being aborted, yet the reason differs: a missing login is told apart from a
  // failed read.
  expect(await read()).toEqual({ ok: false, reason: 'NOT_LOGGED_IN' });
});
