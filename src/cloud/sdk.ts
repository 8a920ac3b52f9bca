/** What the pages use of the cloud SDK, whichever implementation stands behind it. */

export type CloudError = { code: string; message: string };
/** Data or an error, never both. */
export type Answer<T> = { data: T; error: null } | { data: null; error: CloudError };

export type CloudUser = {
  /** Digits for an account, anything else for the anonymous login. */
  id?: string | number;
  uid?: string;
  email?: string;
  nickname?: string;
  is_anonymous?: boolean;
};
export type CloudSession = { access_token: string; refresh_token: string; user: CloudUser };
export type SessionData = { session?: CloudSession | null; user?: CloudUser | null };

export interface CloudAuth {
  getSession(): Promise<Answer<SessionData>>;
  signInAnonymously?(): Promise<Answer<SessionData>>;
  anonymousAuthProvider?(): { signIn(): Promise<unknown> };
  /** Mails a one-time code; `verifyOtp` makes the account and signs it in. */
  signUp(account: {
    email: string;
    password: string;
  }): Promise<Answer<{ verifyOtp?(code: { token: string }): Promise<Answer<SessionData>> }>>;
  signInWithPassword(account: { email: string; password: string }): Promise<Answer<SessionData>>;
  setSession(tokens: { access_token: string; refresh_token: string }): Promise<Answer<SessionData>>;
  signOut(options?: { options?: { clearStorage?: boolean } }): Promise<Answer<unknown>>;
  onAuthStateChange(listener: (event: string, session: CloudSession | null) => void): {
    data: { subscription: { unsubscribe(): void } };
  };
  getCurrentUser?(): Promise<CloudUser | null>;
}

export type Row = Record<string, unknown>;

/** A request to one table. It is sent when it is awaited. */
export interface Query<T = Row> extends PromiseLike<Answer<T[]>> {
  select(columns?: string): Query<T>;
  eq(column: string, value: unknown): Query<T>;
  order(column: string, options?: { ascending?: boolean }): Query<T>;
  limit(count: number): Query<T>;
  offset(count: number): Query<T>;
  /** Rows `from` to `to`, both included, counted from 0. */
  range(from: number, to: number): Query<T>;
}
export interface Table<T = Row> {
  select(columns?: string): Query<T>;
  insert(rows: Row | Row[]): Query<T>;
  /** Changes only the columns that are sent; `onConflict` names the unique columns, joined by commas. */
  upsert(rows: Row | Row[], options: { onConflict: string }): Query<T>;
  update(values: Row): Query<T>;
}
export interface Database {
  from<T = Row>(table: string): Table<T>;
  rpc<T = Row>(procedure: string, parameters?: Row): PromiseLike<Answer<T[]>>;
}

export interface CloudApp {
  auth?: CloudAuth;
  rdb(): Database | undefined;
  callFunction<T = unknown>(call: { name: string; data?: unknown }): Promise<{ result: T }>;
}
export interface CloudSdk {
  init(options: { env: string; region: string; persistence: 'local'; publishableKey?: string }): CloudApp;
}
