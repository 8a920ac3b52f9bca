/** What the pages use of the cloud SDK, whichever implementation stands behind it. */
import type { ProcedureName, Tables } from '../../.data/types/tables.ts';

export type { ProcedureName };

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

export type TableName = keyof Tables;
export type RowOf<Name extends TableName> = Tables[Name];
/** What is written into a row. The database checks the values. */
type Values<T> = { [Column in keyof T]?: unknown };
export type ValuesOf<Name extends TableName> = Values<RowOf<Name>>;

type Trimmed<Text extends string> = Text extends ` ${infer Rest}` ? Trimmed<Rest> : Text;
type Named<List extends string> = List extends `${infer First},${infer Rest}`
  ? Trimmed<First> | Named<Rest>
  : Trimmed<List>;
/** A list of columns as text: only those that the table has, and tables that belong to it as `table(*)`. */
type Columns<T, List extends string> = string extends List
  ? List
  : Named<List> extends keyof T | '*' | `${TableName}(*)`
    ? List
    : `There is no column ${Exclude<Named<List>, keyof T | '*'>}`;
type Selected<T, List extends string> = string extends List
  ? T
  : '*' extends Named<List>
    ? T
    : Pick<T, Named<List> & keyof T>;

/** A request to one table. It is sent when it is awaited. */
export interface Query<T = Row, Answered = T> extends PromiseLike<Answer<Answered[]>> {
  select<const List extends string = '*'>(columns?: Columns<T, List>): Query<T, Selected<T, List>>;
  eq(column: keyof T & string, value: unknown): Query<T, Answered>;
  order(column: keyof T & string, options?: { ascending?: boolean }): Query<T, Answered>;
  limit(count: number): Query<T, Answered>;
  offset(count: number): Query<T, Answered>;
  /** Rows `from` to `to`, both included, counted from 0. */
  range(from: number, to: number): Query<T, Answered>;
}
export interface Table<T = Row> {
  select<const List extends string = '*'>(columns?: Columns<T, List>): Query<T, Selected<T, List>>;
  insert(rows: Values<T> | Values<T>[]): Query<T>;
  /** Changes only the columns that are sent; `onConflict` names the unique columns, joined by commas. */
  upsert<const List extends string>(
    rows: Values<T> | Values<T>[],
    options: { onConflict: Columns<T, List> },
  ): Query<T>;
  update(values: Values<T>): Query<T>;
}
/** Rows of which more is known, such as what stands in their JSON. Every column exists. */
type Known<Row, Name extends TableName> = {
  [Column in keyof Row]: Column extends keyof RowOf<Name> ? unknown : never;
};
export interface Database {
  from<Name extends TableName>(table: Name): Table<RowOf<Name>>;
  from<Name extends TableName, Row extends Known<Row, Name>>(table: Name): Table<Row>;
  rpc<T = Row>(procedure: ProcedureName, parameters?: Row): PromiseLike<Answer<T[]>>;
}

export interface CloudApp {
  auth?: CloudAuth;
  rdb(): Database | undefined;
  callFunction<T = unknown>(call: { name: string; data?: unknown }): Promise<{ result: T }>;
}
export interface CloudSdk {
  init(options: { env: string; region: string; persistence: 'local'; publishableKey?: string }): CloudApp;
}
