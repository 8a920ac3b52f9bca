import { isRecord } from '@/lib/device/storage';
import { loadScript } from '@/lib/page/load-script';
import { settings as deployment, type Settings } from '@/lib/settings';
import { isForeign, isWaiting, tellRecords } from './own-records';
import type { CloudApp, CloudError, CloudSdk, Database, TableName } from './sdk';
import { withTimeout } from './time-out';

/** The one place that loads and initialises the cloud SDK on a page. */
export interface KorvaCloud {
  CONFIG: { envId: string; region: string; publishableKey: string };
  SDK_URL: string;
  isConfigured(): boolean;
  isReady(): boolean;
  loadSDK(): Promise<CloudSdk>;
  /** One app for all callers of a page; after a failure the next call starts afresh. */
  init(): Promise<CloudApp>;
}

declare global {
  interface Window {
    KorvaCloud?: KorvaCloud;
    cloudbase?: CloudSdk;
  }
}

/** What the page shows of a failed download; it carries no code. */
export const sdkFailure = 'CloudBase SDK 加载失败';

const marker = 'data-korva-cb-sdk';

export function korvaCloud(settings: Settings = deployment, page: Window = window): KorvaCloud {
  const CONFIG = { envId: settings.envId, region: 'ap-shanghai', publishableKey: settings.publishableKey };
  const isConfigured = () => CONFIG.envId !== '';

  let sdk: Promise<CloudSdk> | undefined;
  let app: Promise<CloudApp> | undefined;

  function loadSDK(): Promise<CloudSdk> {
    if (page.cloudbase) return Promise.resolve(page.cloudbase);
    sdk ??= withTimeout(sdkElement(page.document, settings.sdkUrl), 8000, 'CloudBase SDK 加载')
      .then(() => {
        if (!page.cloudbase) throw new Error(sdkFailure);
        return page.cloudbase;
      })
      .catch((error) => {
        sdk = undefined;
        page.document.querySelector(`[${marker}]`)?.remove();
        throw error;
      });
    return sdk;
  }

  async function start(): Promise<CloudApp> {
    const cloudbase = await loadSDK();
    const made = cloudbase.init({
      env: CONFIG.envId,
      region: CONFIG.region,
      persistence: 'local',
      ...(CONFIG.publishableKey && { publishableKey: CONFIG.publishableKey }),
    });
    // Whoever signs out leaves the device, too, and has nothing to hear of it.
    made.auth?.onAuthStateChange?.(() => void setTimeout(() => isForeign() || tellRecords()));
    await withTimeout(ensureAnonymousSession(made), 6000, '匿名会话').catch(() => {});
    return forItsLearner(made);
  }

  function init(): Promise<CloudApp> {
    app ??= withTimeout(start(), 12000, 'CloudBase 初始化').catch((error) => {
      app = undefined;
      throw error;
    });
    return app;
  }

  return {
    CONFIG,
    SDK_URL: settings.sdkUrl,
    isConfigured,
    isReady: () => !!page.cloudbase && isConfigured(),
    loadSDK,
    init,
  };
}

const otherLearner: CloudError = {
  code: 'OTHER_LEARNER',
  message: 'Un autre compte est connecté · Another account is signed in · 已登录其他账户',
};

/** A request carries whatever login the device has by then, so none may leave a page once its learner has gone. */
function forItsLearner(app: CloudApp): CloudApp {
  const own =
    <Given extends unknown[], T>(ask: (...given: Given) => T) =>
    (...given: Given): T => {
      if (!isForeign()) return ask(...given);
      tellRecords();
      throw otherLearner;
    };
  const rdb = app.rdb?.bind(app);
  return Object.assign(app, {
    rdb() {
      const database = rdb();
      if (!database) return undefined;
      const from = (name: TableName) => {
        const table = database.from(name);
        // Whoever has asked a table may ask it again when it has answered.
        return {
          select: own(table.select.bind(table)),
          insert: own(table.insert.bind(table)),
          upsert: own(table.upsert.bind(table)),
          update: own(table.update.bind(table)),
        };
      };
      return { from, rpc: own(database.rpc.bind(database)) } as Database;
    },
    ...(app.callFunction && { callFunction: anyway(app, own(app.callFunction.bind(app))) }),
  });
}

type Call = Parameters<CloudApp['callFunction']>[0];

/** Functions answer everybody. Once the learner's login has ended they are asked with an anonymous one. */
function anyway(app: CloudApp, ask: (call: Call) => Promise<{ result: unknown }>): typeof ask {
  return async (call) => {
    if (!isWaiting())
      try {
        return await ask(call);
      } catch (error) {
        // The login may have ended with this very call.
        if (!isWaiting()) throw error;
      }
    await ensureAnonymousSession(app);
    return ask({ ...call, data: withoutLearner(call.data) });
  };
}

/** The anonymous login hears neither what was said before nor under which name the learner's conversation is kept. */
const withoutLearner = (data: unknown) =>
  isRecord(data) && 'session_id' in data ? { ...data, session_id: data['scene'], history: [] } : data;

/** Waits for the page's own SDK element, or adds one. */
function sdkElement(page: Document, url: string): Promise<void> {
  const own = page.querySelector(`[${marker}]`);
  const loaded = own
    ? new Promise<void>((resolve, reject) => {
        own.addEventListener('load', () => resolve());
        own.addEventListener('error', reject);
      })
    : loadScript(url, { page, attributes: { [marker]: 'true' } });
  return loaded.catch(() => {
    throw new Error(sdkFailure);
  });
}

/** Every request to the backend carries a login: the account's, or an anonymous one. */
async function ensureAnonymousSession({ auth }: CloudApp): Promise<void> {
  if (!auth) return;
  const { data } = await auth.getSession();
  if (data?.session && data.user) return;
  if (auth.signInAnonymously) await auth.signInAnonymously();
  else if (auth.anonymousAuthProvider) await auth.anonymousAuthProvider().signIn();
  else return;
  // The SDK stores the new login a moment after it has answered.
  await new Promise((done) => setTimeout(done, 500));
}
