/** The native app around a page, and the phone that it runs on. */
import type { Page } from '@playwright/test';
import type {
  NativeFile,
  NativePlugins,
  NativeTab,
  Permission,
  ShareOptions,
} from '../../src/lib/page/native';

declare global {
  interface Window {
    /** Something happens on the phone. */
    __phone(event: string, detail: object): void;
    __askPhone(plugin: string, operation: string, question: object): Promise<object>;
  }
}

type Operation = (question: object) => unknown;

/**
 * Shows the page in the native app. The phone lives in the test, so that it keeps what it has over pages and a storage that is
 * emptied; what it lacks, refuses or does late can change at any time.
 */
export async function fakeNative(
  page: Page,
  { hostingOrigin, lacks = [] }: { hostingOrigin?: string; lacks?: (keyof NativePlugins)[] } = {},
) {
  const phone = {
    online: true,
    /** Milliseconds until it answers. */
    late: 0,
    /** What it refuses, like "Preferences.set", and with which words. */
    refuses: {} as Record<string, string>,
    permission: 'ask' as Permission,
    /** What its owner says when asked for it. */
    answer: 'granted' as Permission,
    preferences: new Map<string, string>(),
    /** By place: `data/packs/…`, `cache/share/…`. */
    files: new Map<string, Buffer>(),
    notifications: new Map<number, { title: string; body: string; at: number }>(),
    shared: [] as ShareOptions[],
    /** Every list of tabs that it was given; nothing for a hidden bar. */
    tabs: [] as (NativeTab[] | undefined)[],
    exits: 0,
    /** Lets something happen on the phone. */
    tell: (event: string, detail: object = {}) =>
      page.evaluate(([event, detail]) => window.__phone(event, detail), [event, detail] as const),
    async connect(online: boolean) {
      phone.online = online;
      await phone.tell('change', { connected: online });
    },
  };

  let group = '';
  const place = ({ folder, path }: NativeFile) => `${folder}/${path}`;
  const uri = async (file: NativeFile) => ({ uri: `phone:${place(file)}` });
  const operations: { [Name in keyof NativePlugins]: Omit<NativePlugins[Name], 'on'> } = {
    Lifecycle: { exit: async () => phone.exits++ },
    Network: { status: async () => ({ connected: phone.online }) },
    Files: {
      write(file) {
        phone.files.set(place(file), Buffer.from(file.base64, 'base64'));
        return uri(file);
      },
      uri,
      delete: async (file) => phone.files.delete(place(file)),
    },
    Preferences: {
      group: async ({ name }) => (group = `${name}/`),
      keys: async () => ({
        keys: [...phone.preferences.keys()]
          .filter((key) => key.startsWith(group))
          .map((key) => key.slice(group.length)),
      }),
      get: async ({ key }) => ({ value: phone.preferences.get(group + key) ?? null }),
      set: async ({ key, value }) => void phone.preferences.set(group + key, value),
      remove: async ({ key }) => phone.preferences.delete(group + key),
    },
    Notifications: {
      permission: async () => ({ state: phone.permission }),
      ask: async () => ({ state: (phone.permission = phone.answer) }),
      schedule: async ({ id, ...notification }) => void phone.notifications.set(id, notification),
      cancel: async ({ id }) => phone.notifications.delete(id),
    },
    ShareSheet: { open: async (options) => phone.shared.push(options) },
    KorvaTabBar: {
      setTabs: async ({ tabs }) => phone.tabs.push(tabs),
      hide: async () => phone.tabs.push(undefined),
    },
  };

  await page.exposeFunction('__askPhone', async (plugin: string, operation: string, question: object) => {
    if (phone.late) await new Promise((done) => setTimeout(done, phone.late));
    const refusal = phone.refuses[`${plugin}.${operation}`];
    if (refusal) throw new Error(refusal);
    return (operations as unknown as Record<string, Record<string, Operation>>)[plugin]![operation]!(
      question,
    );
  });
  // Where the app shows files of the phone to its pages.
  await page.route('**/_phone/**', (route) => {
    const body = phone.files.get(new URL(route.request().url()).pathname.replace('/_phone/', ''));
    return route.fulfill({ status: body ? 200 : 404, body: body ?? '' });
  });
  await page.addInitScript(
    ({ plugins, hostingOrigin }) => {
      const listeners: Record<string, ((detail: object) => void)[]> = {};
      const registered: Record<string, object> = {};
      window.__phone = (event, detail) => {
        for (const listener of listeners[event] ?? []) listener(detail);
      };
      window.KorvaNative = {
        isNative: () => true,
        plugins: registered,
        register(name) {
          const operations = plugins[name];
          if (!operations) throw new Error(`${name} is not there`);
          const plugin = {
            on: (event: string, listener: () => void) => (listeners[event] ??= []).push(listener),
            ...Object.fromEntries(
              operations.map((one) => [one, (question: object) => window.__askPhone(name, one, question)]),
            ),
          };
          registered[name] = plugin;
          return plugin as never;
        },
        fileUrl: (uri) => uri.replace('phone:', `${location.origin}/_phone/`),
        hostingOrigin,
      };
    },
    {
      hostingOrigin,
      plugins: Object.fromEntries(
        Object.entries(operations).flatMap(([name, all]) =>
          lacks.includes(name as keyof NativePlugins) ? [] : [[name, Object.keys(all)]],
        ),
      ),
    },
  );
  return phone;
}
