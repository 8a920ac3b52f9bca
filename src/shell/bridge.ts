/**
 * What the bridges between the pages and the native app share. They run before anything else of a page, change none of its
 * code, and never disturb it: the page's own call always goes through first, and what fails in a bridge stays there.
 */

import { browserStore } from '@/lib/device/storage';
import { inNativeApp, type NativePlugins } from '@/lib/page/native';

/** The objects that the bridges publish: a look inside for developers, and the sign that a bridge has started. */
type StateName = Extract<keyof Window, `__KORVA_${string}__`>;

/** Starts a bridge once on a page, and only in the native app. */
export function startBridge(state: StateName, start: () => void): void {
  quietly(() => {
    if (inNativeApp() && !window[state]) start();
  });
}

export function quietly<Result>(work: () => Result): Result | undefined {
  try {
    return work();
  } catch {
    return undefined;
  }
}

/** Nothing where the phone lacks it. */
export function plugin<Name extends keyof NativePlugins>(name: Name): NativePlugins[Name] | undefined {
  const bridge = window.KorvaNative;
  return bridge?.plugins?.[name] ?? quietly(() => bridge?.register?.(name)) ?? undefined;
}

type Call = (this: unknown, ...values: unknown[]) => unknown;

/** Changes what a page hands to a function of the web view. When that fails, the page's own values go on. */
export function changeCalls(
  owner: object,
  name: string,
  change: (values: unknown[], self: unknown) => unknown[],
): void {
  const functions = owner as Record<string, Call>;
  const own = functions[name]!;
  functions[name] = function (...values) {
    return own.apply(this, quietly(() => change(values, this)) ?? values);
  };
}

/** Tells what pages do with a record of the device, after it is done: its key, and the text that was read or written. */
export function watchDevice(
  name: 'getItem' | 'setItem' | 'removeItem',
  tell: (key: string, text: string | null) => void,
): void {
  const functions = Storage.prototype as unknown as Record<string, Call>;
  const own = functions[name]!;
  functions[name] = function (...values) {
    const answer = own.apply(this, values);
    quietly(() => {
      if (this !== browserStore()) return;
      tell(String(values[0]), name === 'setItem' ? String(values[1]) : ((answer ?? null) as string | null));
    });
    return answer;
  };
}
