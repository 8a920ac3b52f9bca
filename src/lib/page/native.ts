/** What the native app offers to the pages that it shows. A browser has none of it. */
export type NativeBridge = {
  isNative?(): boolean;
  /** Those that have been registered. */
  plugins?: Partial<NativePlugins>;
  /** Makes a plugin ready and lists it among the others. */
  register?<Name extends keyof NativePlugins>(name: Name): NativePlugins[Name] | undefined;
  /** The address under which pages can load a file of the phone. */
  fileUrl?(uri: string): string;
  /** Where the site is published: the app leaves big files there. */
  hostingOrigin?: string;
  /** The app's own copy of the cloud SDK. */
  sdkPath?: string;
};

/** Every operation takes one record and answers with one. */
type Operation<Question, Answer = unknown> = (question: Question) => Promise<Answer>;
type Nothing = Record<string, never>;
type Events<Details> = {
  on<Name extends keyof Details>(event: Name, listener: (detail: Details[Name]) => void): unknown;
};

/** "data" stays until it is deleted; the phone may empty "cache". */
export type NativeFile = { folder: 'data' | 'cache'; path: string };
export type Permission = 'granted' | 'ask' | 'explain' | 'refused';
export type ShareOptions = {
  title?: string;
  text?: string;
  url?: string;
  files?: string[];
  dialogTitle?: string;
};
export type NativeTab = { icon: string; label: string; href: string; active: boolean };

export type NativePlugins = {
  Lifecycle: Events<{ resume: unknown; pause: unknown; back: { canGoBack: boolean } }> & {
    exit: Operation<Nothing>;
  };
  Network: Events<{ change: { connected: boolean } }> & {
    status: Operation<Nothing, { connected: boolean }>;
  };
  Files: {
    write: Operation<NativeFile & { base64: string }, { uri: string }>;
    uri: Operation<NativeFile, { uri: string }>;
    delete: Operation<NativeFile>;
  };
  /** Texts by key, in the group that was named last. */
  Preferences: {
    group: Operation<{ name: string }>;
    keys: Operation<Nothing, { keys: string[] }>;
    get: Operation<{ key: string }, { value: string | null }>;
    set: Operation<{ key: string; value: string }>;
    remove: Operation<{ key: string }>;
  };
  Notifications: {
    permission: Operation<Nothing, { state: Permission }>;
    ask: Operation<Nothing, { state: Permission }>;
    /** `at` in milliseconds; `whileIdle` also wakes a sleeping phone. */
    schedule: Operation<{ id: number; title: string; body: string; at: number; whileIdle: boolean }>;
    cancel: Operation<{ id: number }>;
  };
  ShareSheet: { open: Operation<ShareOptions> };
  KorvaTabBar: Events<{ tabSelected: { index: number; href?: string } }> & {
    setTabs: Operation<{ tabs: NativeTab[] }>;
    hide: Operation<Nothing>;
  };
};

declare global {
  interface Window {
    KorvaNative?: NativeBridge;
  }
}

export function inNativeApp(): boolean {
  return window.KorvaNative?.isNative?.() === true;
}
