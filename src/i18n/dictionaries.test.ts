/*
 * Tests how languages are loaded, looked up, guessed from the browser and remembered. Files come
 * from a small server inside the test whose answers are listed in advance, and fake timers let the
 * time limits pass at once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { find, localeFiles } from './dictionaries';
import { browserLocale } from './localisation';
import { recallLocale, storeLocale } from './preference';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A server that answers each request for a file with the next of its outcomes, and repeats the last. */
function server(files: Record<string, (object | string | number)[]>) {
  // Notes every request by its bare file name, so a test can count attempts.
  const asked: string[] = [];
  const get = async (address: string) => {
    const file = address.replace(/^\/locales\/(.*)\?v=.*$/, '$1');
    asked.push(file);
    // A file that is not listed answers 404.
    const outcomes = files[file] ?? [404];
    const outcome = outcomes.length > 1 ? outcomes.shift()! : outcomes[0]!;
    // This promise never settles, not even on abort, so only the loader's own time limit can end
    // the wait.
    if (outcome === 'silence') return new Promise<Response>(() => {});
    if (typeof outcome === 'number') return new Response('', { status: outcome });
    return new Response(typeof outcome === 'string' ? outcome : JSON.stringify(outcome));
  };
  return { asked, files: localeFiles('/locales/', get as typeof fetch) };
}

test('a dictionary is fetched once, after up to four attempts', async () => {
  const texts = { nav: { home: 'Accueil' } };
  // The French file fails in three ways, by status, by a body that is no JSON and by silence, and
  // arrives at the fourth attempt. The English one is valid JSON but no record, so each attempt
  // fails.
  const { files, asked } = server({ 'fr.json': [500, '<html>', 'silence', texts], 'en.json': ['null'] });
  const both = Promise.all([files.dictionary('fr'), files.dictionary('fr')]);
  // Only the silent attempt has to run into its limit, so one span of 6000 ms is enough.
  await vi.advanceTimersByTimeAsync(6000);
  expect(await both).toEqual([texts, texts]);
  // Two callers share one request; apart they would have asked eight times.
  expect(asked).toHaveLength(4);

  await expect(files.dictionary('en')).rejects.toThrow('Cannot load dictionary en');
  await expect(files.dictionary('en')).rejects.toThrow('Cannot load dictionary en');
  // Four attempts for each language. The second call for English gets the failure that was kept
  // and asks nothing.
  expect(asked).toHaveLength(8);
});

test('without a usable scope file the three languages stand', async () => {
  // An error status, broken JSON, a record without locales and no answer at all must end alike.
  for (const outcome of [404, 'no json', {}, 'silence']) {
    const { files } = server({ 'language-scope.json': [outcome] });
    const scope = files.scope();
    await vi.advanceTimersByTimeAsync(6000);
    expect(await scope).toMatchObject({ defaultLocale: 'en', fallbackLocale: 'zh-CN' });
    expect(Object.keys((await scope).locales)).toEqual(['zh-CN', 'en', 'fr']);
  }
});

test('a key leads to a text of the dictionary and to nothing else', () => {
  const texts = { language: { 'zh-CN': '中文' }, empty: '' };
  expect(find(texts, 'language.zh-CN')).toBe('中文');
  expect(find(texts, 'empty')).toBe('');
  // These end on a record, go on past a text, name something inherited, or are empty. None is a
  // text of the dictionary's own.
  for (const key of ['language', 'language.zh-CN.length', 'toString', 'language.constructor.name', ''])
    expect(find(texts, key)).toBeUndefined();
});

test('the browser gives Chinese or English, never French', async () => {
  // The server has no scope file, so this is the built-in scope.
  const scope = await server({}).files.scope();
  expect(browserLocale(scope, ['fr-FR', 'en-US'])).toBe('en');
  expect(browserLocale(scope, ['zh-Hant-TW', 'en'])).toBe('zh-CN');
  expect(browserLocale(scope, ['fr-FR', 'de'])).toBeUndefined();
  // With English in draft, the search goes on to the next language of the browser.
  scope.locales = { ...scope.locales, en: { direction: 'ltr', status: 'draft', userSelectable: true } };
  expect(browserLocale(scope, ['en', 'zh'])).toBe('zh-CN');
});

test('every key of the language follows the main one', () => {
  // The main key says English while an older key and a foreign one say French. Recalling brings
  // the first into line and leaves lang_other alone.
  const store = fakeStore({ korva_i18n_locale: 'en', 'LANG_KORVANEST-old': 'fr', lang_other: 'fr' });
  expect(recallLocale(store)).toBe('en');
  for (const [key, language] of [
    ['korv_ui_locale_v1', 'en'],
    ['korva_i18n_locale', 'en'],
    ['lang_korvanest-local', 'en'],
    ['LANG_KORVANEST-old', 'en'],
    ['lang_other', 'fr'],
  ] as const)
    expect([key, store.getItem(key)]).toEqual([key, language]);
  // Storing no language leaves the choice as it was.
  storeLocale(undefined, store);
  expect(recallLocale(store)).toBe('en');
});
