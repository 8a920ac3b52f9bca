import type {
  Answer,
  CloudApp,
  CloudAuth,
  CloudSdk,
  CloudSession,
  CloudUser,
  Database,
  Row,
  SessionData,
} from '@/cloud/sdk';
import { login, serverLanguage } from '@/lib/device/shared-keys';
import { isRecord, readJson, readText, remove, safeStore, writeJson } from '@/lib/device/storage';
import type { TableRequest } from '../statements';

/** The cloud SDK of the local backend. Its login lies in local storage, where every page of the site finds it. */
export const sdk: CloudSdk = { init: ({ env }) => cloudApp(env) };

/** `sub` is the user's id: other parts of the app read it, with the refresh token, from the storage. */
type StoredLogin = CloudSession & { sub: string };

function cloudApp(env: string, storage = safeStore(), page = window): CloudApp {
  const loginKey = login(env);
  const listeners = new Set<(event: string, session: CloudSession | null) => void>();
  let renewal: Promise<StoredLogin | undefined> | undefined;
  /** The login about which the server has been asked on this page. */
  let checked = '';
  /** A login that can't be stored lasts as long as the page. */
  let unstored: StoredLogin | undefined;

  function stored(): StoredLogin | undefined {
    const value = readJson(storage, loginKey) ?? unstored;
    return isRecord(value) && value['refresh_token'] && value['user'] ? (value as StoredLogin) : undefined;
  }

  function keep(session: CloudSession | undefined): void {
    const before = stored()?.sub;
    const login = session && { ...session, sub: String(session.user.id) };
    if (!login) remove(storage, loginKey);
    unstored = login && !writeJson(storage, loginKey, login) ? login : undefined;
    checked = session?.refresh_token ?? '';
    if (stored()?.sub !== before) announce();
  }

  function announce(): void {
    const login = stored();
    for (const listener of listeners) listener(login ? 'SIGNED_IN' : 'SIGNED_OUT', login ?? null);
  }
  page.addEventListener('storage', (event) => {
    if (event.key === loginKey) announce();
  });

  async function post<T>(path: string, body: unknown, token = '', keepalive = false): Promise<Answer<T>> {
    try {
      const response = await fetch(`/cloud/${path}`, {
        method: 'POST',
        keepalive,
        headers: {
          'content-type': 'application/json',
          'accept-language': readText(storage, serverLanguage(env)) || 'fr',
          ...(token && { authorization: `Bearer ${token}` }),
        },
        body: JSON.stringify(body ?? {}),
      });
      return await response.json();
    } catch {
      // Some screens show it as it comes, whatever their reader speaks.
      return {
        data: null,
        error: { code: 'network', message: 'Pas de connexion · No connection · 无法连接' },
      };
    }
  }

  /** Posts with the login, renewed once when it has run out. */
  async function ask<T>(path: string, body?: unknown): Promise<Answer<T>> {
    const login = stored();
    const answer = await post<T>(path, body, login?.access_token);
    if (answer.error?.code !== 'login-expired' || !login) return answer;
    renewal ??= renew(login).finally(() => {
      renewal = undefined;
    });
    const renewed = await renewal;
    // Somebody else may have signed in meanwhile; what was asked isn’t theirs.
    return renewed?.sub === login.sub ? post<T>(path, body, renewed.access_token) : answer;
  }

  async function renew({ refresh_token }: StoredLogin): Promise<StoredLogin | undefined> {
    const { data, error } = await post<CloudSession>('auth/refresh', { refresh_token });
    // Another page may have signed in or out meanwhile; its word holds.
    if (stored()?.refresh_token === refresh_token) {
      if (data) keep(data);
      else if (error.code === 'login-ended') keep(undefined);
    }
    return error?.code === 'network' ? undefined : stored();
  }

  function current(): Answer<SessionData> {
    const session = stored() ?? null;
    return { data: { session, user: session?.user ?? null }, error: null };
  }

  async function enter(path: string, body?: unknown): Promise<Answer<SessionData>> {
    const answer = await post<CloudSession>(`auth/${path}`, body, stored()?.access_token);
    if (answer.error) return answer;
    keep(answer.data);
    return { data: { session: answer.data, user: answer.data.user }, error: null };
  }

  const auth: CloudAuth = {
    async getSession() {
      const login = stored();
      if (login && login.refresh_token !== checked) {
        await ask<CloudUser>('auth/user');
        checked = login.refresh_token;
      }
      return current();
    },
    async signInAnonymously() {
      const answer = await post<CloudSession>('auth/anonymous', {});
      if (answer.error) return answer;
      // Whoever has signed in meanwhile, here or on another page, stays signed in.
      if (!stored()) keep(answer.data);
      return current();
    },
    async signUp(account) {
      const answer = await post<{ request: string }>('auth/sign-up', account);
      if (answer.error) return answer;
      const { request } = answer.data;
      return { data: { verifyOtp: ({ token }) => enter('verify', { request, code: token }) }, error: null };
    },
    signInWithPassword: (account) => enter('sign-in', account),
    setSession: ({ refresh_token }) => enter('refresh', { refresh_token }),
    async signOut() {
      const login = stored();
      keep(undefined);
      // This device has forgotten the login. The server hears of it while the learner goes on.
      if (login) post('auth/sign-out', { refresh_token: login.refresh_token }, '', true);
      return { data: null, error: null };
    },
    onAuthStateChange(listener) {
      listeners.add(listener);
      return { data: { subscription: { unsubscribe: () => void listeners.delete(listener) } } };
    },
    getCurrentUser: async () => (await auth.getSession()).data?.user ?? null,
  };

  const database = {
    from: (table: string) => ({
      select: (columns = '*') => query({ table, action: 'select', columns }),
      insert: (rows: Row | Row[]) => query({ table, action: 'insert', rows: [rows].flat() }),
      upsert: (rows: Row | Row[], { onConflict }: { onConflict: string }) =>
        query({ table, action: 'upsert', rows: [rows].flat(), onConflict }),
      update: (values: Row) => query({ table, action: 'update', rows: [values] }),
    }),
    rpc: (procedure: string, parameters?: Row) => ask(`procedure/${procedure}`, parameters),
  } as Database;

  function query(request: TableRequest) {
    const set = (more: Partial<TableRequest>) => {
      Object.assign(request, more);
      return chain;
    };
    const chain = {
      select: (columns = '*') => set({ columns }),
      // An unset value is sent as null and fits no row; left out, the request would reach all of them.
      eq: (column: string, value: unknown) =>
        set({ filters: [...(request.filters ?? []), [column, value ?? null]] }),
      order: (column: string, { ascending = true } = {}) =>
        set({ order: [...(request.order ?? []), [column, ascending]] }),
      limit: (limit: number) => set({ limit }),
      offset: (offset: number) => set({ offset }),
      range: (from: number, to: number) => set({ offset: from, limit: to - from + 1 }),
      // biome-ignore lint/suspicious/noThenProperty: a query is sent when it is awaited
      then: (...then: Parameters<Promise<Answer<Row[]>>['then']>) =>
        ask<Row[]>('table', request).then(...then),
    };
    return chain;
  }

  return {
    auth,
    rdb: () => database,
    async callFunction({ name, data }) {
      const answer = await ask(`function/${name}`, data);
      if (answer.error) throw Object.assign(new Error(answer.error.message), { code: answer.error.code });
      return { result: answer.data as never };
    },
  };
}
