/*
 * Wraps the cloud SDK's auth object in account operations that return plain data or throw a
 * failure. Operations that need the auth object get it through one inner function, which throws
 * NOT_CONFIGURED before the SDK is initialised, and `dataOf` then unpacks the SDK's answers.
 * Signing up takes two steps: `register` hands back a callback, and the caller passes that with
 * the mailed code to `verifyOtp`. Login, verification and logout also call `changeLearner` or
 * `handOver`, so the order of steps inside them matters.
 */
import type { KorvaCloud } from '@/cloud/cloudbase';
import { changeLearner } from '@/cloud/own-records';
import { handOver } from '@/cloud/owner';
import type { Answer, CloudAuth, CloudError, CloudSession, CloudUser, SessionData } from '@/cloud/sdk';

type Account = { email: string; password: string };
type AuthListener = Parameters<CloudAuth['onAuthStateChange']>[0];
type Subscription = ReturnType<CloudAuth['onAuthStateChange']>;
export type VerifyCode = (code: { token: string }) => Promise<Answer<SessionData>>;

/** The account operations of a page. A failure is a record with `code` and `message`. */
export interface KorvaAuth {
  /** Mails a one-time code to the address; the account exists once the code is verified. */
  register(account: Account): Promise<{ verifyOtp: VerifyCode }>;
  verifyOtp(verify: VerifyCode, code: string): Promise<SessionData>;
  login(account: Account): Promise<SessionData>;
  logout(): Promise<unknown>;
  /** The anonymous login counts as a session, but never as a user. */
  getSession(): Promise<CloudSession | null>;
  getCurrentUser(): Promise<CloudUser | null>;
  onAuthStateChange(listener: AuthListener): Promise<Subscription>;
  isConfigured(): boolean;
  NOT_CONFIGURED: CloudError;
}

declare global {
  interface Window {
    KorvaAuth?: KorvaAuth;
  }
}

const NOT_CONFIGURED: CloudError = {
  code: 'AUTH_NOT_CONFIGURED',
  message: '认证服务尚未配置：请在 CloudBase 控制台创建 Publishable Key 并填入 frontend/js/config/cloudbase',
};

export const unknownError = '认证服务未知错误';

const sessionMissing = (message: string): CloudError => ({ code: 'CLOUDBASE_SESSION_MISSING', message });

/**
 * The cloud is passed as a function, so `window.KorvaCloud` is looked up at the time of use and
 * may be set after the service has been created.
 */
export function authService(cloud: () => KorvaCloud | undefined = () => window.KorvaCloud): KorvaAuth {
  const isConfigured = () => !!cloud()?.isConfigured();

  async function auth(): Promise<CloudAuth> {
    if (!isConfigured()) throw NOT_CONFIGURED;
    return (await cloud()!.init()).auth!;
  }

  // Without a configured cloud this reads as signed out instead of failing; an error that the SDK
  // reports is still thrown.
  async function getSession() {
    if (!isConfigured()) return null;
    return dataOf(await (await auth()).getSession())?.session ?? null;
  }

  return {
    async register({ email, password }) {
      const verifyOtp = dataOf(await (await auth()).signUp({ email, password }))?.verifyOtp;
      if (!verifyOtp)
        throw { code: 'SIGNUP_NO_VERIFY', message: '注册流程未返回验证码回调，请检查控制台邮件服务配置' };
      return { verifyOtp };
    },

    async verifyOtp(verify, code) {
      const data = dataOf(await verify({ token: code }));
      changeLearner();
      return data;
    },

    async login({ email, password }) {
      const service = await auth();
      // The empty object stands in for a missing session, so the check below catches both that and
      // a session with one token missing.
      const { access_token, refresh_token } =
        dataOf(await service.signInWithPassword({ email, password }))?.session ?? {};
      if (!access_token || !refresh_token) throw sessionMissing('登录未返回有效的 CloudBase session');
      const stored = dataOf(await service.setSession({ access_token, refresh_token }));
      // A login counts once `setSession` gives back a session with a user. `changeLearner` comes
      // after this check, so a failed login never reaches it.
      if (!stored?.session?.user) throw sessionMissing('CloudBase session 未能持久化');
      changeLearner();
      return stored;
    },

    async logout() {
      try {
        return dataOf(await (await auth()).signOut({ options: { clearStorage: true } }));
      } finally {
        // Runs even if the backend refuses the sign-out or isn't configured; the failure still
        // reaches the caller afterwards.
        handOver();
      }
    },

    getSession,

    async getCurrentUser() {
      const user = (await getSession())?.user;
      return user && !user.is_anonymous ? user : null;
    },

    async onAuthStateChange(listener) {
      try {
        return (await auth()).onAuthStateChange(listener);
      } catch {
        // Callers can unsubscribe without checking whether the service was available; the listener
        // is simply never called.
        return { data: { subscription: { unsubscribe() {} } } };
      }
    },

    isConfigured,
    NOT_CONFIGURED,
  };
}

function dataOf<T>({ data, error }: Answer<T>): T {
  // Failures with a code pass through unchanged. One without a code or message becomes `UNKNOWN`
  // with `unknownError`, a text that `errorText` recognises.
  if (!error) return data;
  if (error.code) throw error;
  throw { code: 'UNKNOWN', message: error.message || unknownError };
}
