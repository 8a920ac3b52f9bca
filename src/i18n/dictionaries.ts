/*
 * Loads the language scope and the dictionaries, and looks texts up in them. Both go through load,
 * which sets a time limit and accepts only a JSON record. They part on failure: a dictionary is
 * tried again and finally rejects, while the scope falls back to a built-in one. Promises are
 * kept, so callers share one request.
 */
import { isRecord } from '@/lib/device/storage';
import { settings } from '@/lib/settings';
import type { LanguageScope } from './runtime';

/** Nested records whose leaves are texts. */
export type Dictionary = { [name: string]: string | Dictionary };

const attempts = 4;
/**
 * Milliseconds for each attempt, so a silent server holds a dictionary up for 4 × 6000 ms, or 24
 * seconds.
 */
const patience = 6000;

const open = { direction: 'ltr', status: 'phase-1', userSelectable: true };
const emergencyScope: LanguageScope = {
  defaultLocale: 'en',
  fallbackLocale: 'zh-CN',
  locales: { 'zh-CN': open, en: open, fr: open },
};

export type LocaleFiles = ReturnType<typeof localeFiles>;

/** Fetches the language scope and the dictionaries of a folder, each once for the life of the page. */
export function localeFiles(folder: string, get: typeof fetch = (...request) => fetch(...request)) {
  const requests = new Map<string, Promise<Dictionary>>();
  let scope: Promise<LanguageScope> | undefined;

  async function load(file: string, priority?: RequestPriority): Promise<Record<string, unknown>> {
    const abort = new AbortController();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const late = new Promise<never>((_, reject) => {
      timer = setTimeout(() => {
        // Rejected before the abort, so the caller gets this error even if the request never
        // reacts to being aborted.
        reject(new Error(`Timeout loading ${file}`));
        abort.abort();
      }, patience);
    });
    const read = async () => {
      const response = await get(`${folder}${file}?v=${settings.release}`, {
        signal: abort.signal,
        priority,
      });
      if (!response.ok) throw new Error(`Cannot load ${file} (${response.status})`);
      const body: unknown = await response.json();
      if (!isRecord(body)) throw new Error(`Cannot load ${file}`);
      return body;
    };
    try {
      return await Promise.race([read(), late]);
    } finally {
      // Without this the timer would still fire after a finished load.
      clearTimeout(timer);
    }
  }

  async function loadDictionary(code: string, priority?: RequestPriority): Promise<Dictionary> {
    for (let i = 0; i < attempts; i++) {
      try {
        return (await load(`${code}.json`, priority)) as Dictionary;
      } catch {}
    }
    throw new Error(`Cannot load dictionary ${code}`);
  }

  return {
    // Tried once and never rejects: a failed load and a file without locales both give the
    // emergency scope.
    scope: () =>
      (scope ??= load('language-scope.json').then(
        (file) => (isRecord(file['locales']) ? (file as LanguageScope) : emergencyScope),
        () => emergencyScope,
      )),

    /** A failed request stays failed, so that a broken dictionary is not asked for again and again. */
    dictionary(code: string, priority?: RequestPriority): Promise<Dictionary> {
      // The promise is stored before it settles, so calls made meanwhile join it. The priority of
      // a later call has no effect.
      const request = requests.get(code) ?? loadDictionary(code, priority);
      requests.set(code, request);
      return request;
    },
  };
}

/** The text at a dotted key. */
export function find(texts: Dictionary | undefined, key: string): string | undefined {
  let at: Dictionary | string | undefined = texts;
  // For nav.home this steps into nav, then home. Only own names count, so toString finds nothing,
  // and once a step fails the rest stay undefined.
  for (const name of key.split('.')) at = isRecord(at) && Object.hasOwn(at, name) ? at[name] : undefined;
  return typeof at === 'string' ? at : undefined;
}
