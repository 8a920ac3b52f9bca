/*
 * Runs `errorText` over typical failures: known codes, messages recognised by their wording, and
 * failures with hardly any content.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { errorText } from './errors';

// No dictionary: the built-in texts are shown.
beforeAll(() => void vi.stubGlobal('window', {}));

// `INVALID_ARGUMENT` isn't in the table; the word "Verification" in its message leads to the
// wrong-code text. The `X` rows likewise depend on their message alone.
test.each([
  [{ code: 'invalid-password', message: 'x' }, '密码不正确'],
  [{ code: 'INVALID-PASSWORD', message: 'x' }, '密码不正确'],
  [{ code: 'INVALID_ARGUMENT', message: 'Verification failed' }, '验证码不正确或已过期'],
  [{ code: 'SIGNUP_NO_VERIFY', message: '没有验证码回调' }, '没有验证码回调'],
  [{ code: 'X', message: 'rpc error: desc = refused' }, '操作失败，请检查输入后重试；如问题持续请联系客服。'],
  [new TypeError('Failed to fetch'), 'CloudBase SDK 加载失败'],
  [{ code: 'X', message: 'The server says why' }, 'The server says why'],
  [{ code: 'X9' }, '操作失败：X9'],
  [undefined, '操作失败，请稍后重试'],
])('%o', (failure, text) => expect(errorText(failure)).toBe(text));
