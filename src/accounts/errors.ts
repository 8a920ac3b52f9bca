/*
 * Turns whatever an account operation throws into one sentence for the learner. The code is looked
 * up in a table first; if that fails, patterns in the code and message decide. The text found goes
 * through `t`, while a readable message that matches nothing is shown as it came.
 */
import { sdkFailure } from '@/cloud/cloudbase';
import type { CloudError } from '@/cloud/sdk';
import { t } from '@/i18n/t';
import type { TextKey } from '@/lib/text-key';
import { unknownError } from './auth-service';

/** Without a built-in text of its own, an error falls back on its message. */
type ErrorText = [key: TextKey, fallback?: string];

const wrongCode: ErrorText = ['auth.errors.wrongCode', '验证码不正确或已过期'];

const unreachable: ErrorText = ['auth.errors.unreachable', sdkFailure];

/**
 * Lower-case keys are found in any case, since the lookup is repeated with the code in lower case.
 * Keys with capitals, such as `TIMEOUT`, need the exact spelling.
 */
const byCode = new Map<string, ErrorText>([
  [
    'AUTH_NOT_CONFIGURED',
    [
      'auth.errors.notConfigured',
      '认证服务尚未配置：请在 CloudBase 控制台「环境设置 → API Key」创建 Publishable Key，并填入 js/config/cloudbase',
    ],
  ],
  ['user-not-found', ['auth.errors.unknownEmail', '该邮箱尚未注册，请先注册']],
  ['invalid-password', ['auth.errors.wrongPassword', '密码不正确']],
  ['password-too-weak', ['auth.errors.weakPassword', '密码太弱，请使用 8 位以上且包含字母和数字的密码']],
  ['email-already-exists', ['auth.errors.emailTaken', '该邮箱已注册，请直接登录']],
  ['resource-exhausted', ['auth.errors.tooOften', '操作太频繁，请稍后再试']],
  ['invalid-otp', wrongCode],
  ['otp-expired', ['auth.errors.expiredCode', '验证码已过期，请重新获取']],
  [
    'smtp-not-configured',
    ['auth.errors.noMail', '验证码邮件服务尚未配置，请在 CloudBase 控制台配置邮件服务后重试'],
  ],
  ['SIGNUP_NO_VERIFY', ['auth.errors.noMail']],
  ['CLOUDBASE_SESSION_MISSING', ['auth.errors.noSession']],
  ['SESSION_NOT_KEPT', ['auth.errors.notKept']],
  ['TIMEOUT', ['auth.errors.timeout']],
  ['internal', ['auth.errors.failed']],
  ['network', unreachable],
  ['invalid-email', ['auth.enterValidEmail', '请输入有效的邮箱地址']],
]);

/**
 * Traces of RPC and formatting errors, such as `desc = refused`, which would tell a learner
 * nothing.
 */
const technical = /%!\(|rpc error|code\s*=|desc\s*=|invalidargument/i;

/** What a learner reads when an account operation has failed. */
export function errorText(failure: unknown): string {
  // A thrown `undefined` or `null` ends up as two empty strings, and a plain `TypeError` as a
  // message without a code; both go on to `guess`.
  const { code = '', message = '' } = (failure ?? {}) as Partial<CloudError>;
  // An entry without a text of its own takes the message as fallback, so `SIGNUP_NO_VERIFY` shows
  // the sentence that `register` threw.
  const [key, fallback = message] =
    byCode.get(code) ?? byCode.get(code.toLowerCase()) ?? guess(code, message);
  return key ? t(key, fallback, { code }) : message;
}

/** The backend also reports wrong codes and lost connections in other ways. */
function guess(code: string, message: string): ErrorText | [] {
  // The order matters: this test comes before the technical one, so a raw RPC error that mentions
  // an OTP still tells the learner that the code is wrong.
  if (/otp|verification|verify|captcha/i.test(`${code} ${message}`)) return wrongCode;
  if (message === sdkFailure || /failed to fetch|load failed|networkerror/i.test(message)) return unreachable;
  if (technical.test(message))
    return ['auth.errors.checkInput', '操作失败，请检查输入后重试；如问题持续请联系客服。'];
  if (message === unknownError) return ['auth.errors.failed', unknownError];
  // The empty result leaves `key` undefined, and `errorText` then returns the message untouched.
  if (message) return [];
  return code
    ? ['auth.errors.failedWithCode', '操作失败：{{code}}']
    : ['auth.errors.failed', '操作失败，请稍后重试'];
}
