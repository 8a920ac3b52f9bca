/*
 * Runs the registration form in two steps that share `request`. The code button sends the address
 * and password to the account service and keeps the verify function that comes back; submitting
 * the form then spends the typed code on that function, remembers the session, syncs and leaves
 * for onboarding. A request counts only while the fields still hold the address and password it
 * was made with, so a submit is refused before a code was asked for and after either field has
 * changed.
 */
import { t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import type { VerifyCode } from './auth-service';
import { errorText } from './errors';
import {
  accept,
  accountService,
  attempt,
  beginCountdown,
  bindPasswordToggle,
  field,
  inTime,
  leaveTo,
  notify,
  refuse,
} from './form';
import { isEmail, isGoodPassword, normalEmail, returnToQuery, safeReturnTo } from './rules';
import { rememberSession, syncAfterSignIn } from './signed-in';

/** What the account will be made of: the backend keeps the address and password that came with the code request. */
type CodeRequest = { email: string; password: string; verify: VerifyCode; verified?: boolean };

/** The registration page. */
export function initRegister(): void {
  const form = document.getElementById('registerForm') as HTMLFormElement | null;
  if (!form) return;
  const codeButton = byId<HTMLButtonElement>('sendCodeBtn');
  const account = field('regAccount');
  const password = field('regPwd');
  const repeated = field('regPwd2');
  const code = field('regCode');
  const agree = field('agreeTerms');
  bindPasswordToggle('regPwd', 'regPwdToggle');
  bindPasswordToggle('regPwd2', 'regPwd2Toggle');

  let request: CodeRequest | undefined;
  let endCountdown = () => {};
  // Before the first request `request?.email` is undefined, which equals no typed address, so the
  // password of an absent request is never read. The address is compared in its normal form: added
  // capitals or outer spaces keep the request current, while a single changed character in the
  // password doesn't.
  const isCurrent = () =>
    request?.email === normalEmail(account.value) && request.password === password.value;
  /** Whoever corrects the address or the password needs another code, and need not wait for it. */
  const freeCodeButton = () => {
    if (request && !isCurrent()) endCountdown();
  };
  account.addEventListener('input', freeCodeButton);
  password.addEventListener('input', freeCodeButton);

  codeButton.addEventListener('click', async () => {
    const email = normalEmail(account.value);
    if (!isEmail(email)) return refuse(form, t('auth.enterValidEmail', '请先输入有效的邮箱地址'), account);
    if (!isGoodPassword(password.value))
      return refuse(form, t('auth.passwordRuleNotice', '密码需要为 8–20 位，并同时包含字母和数字'), password);

    accept(form);
    codeButton.disabled = true;
    // Copied before the wait, because the fields can be edited while the request is under way and
    // `request` must describe what was really sent.
    const sent = { email, password: password.value };
    try {
      const { verifyOtp } = await inTime(accountService().register(sent));
      request = { ...sent, verify: verifyOtp };
      endCountdown = beginCountdown(codeButton);
      // An edit made during the wait was judged against the older request, so the check is
      // repeated now that `request` and `endCountdown` belong to this one.
      freeCodeButton();
      notify(t('auth.codeSent', '验证码已发送到您的邮箱，请查收。'));
    } catch (failure) {
      codeButton.disabled = false;
      refuse(form, errorText(failure));
    }
  });

  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    // Held in a constant, so that the steps below stay with one request even when another code is
    // asked for meanwhile.
    const current = isCurrent() ? request : undefined;
    const typed = code.value.trim();
    if (!isEmail(normalEmail(account.value)))
      return refuse(form, t('auth.enterValidEmail', '请输入有效的邮箱地址'), account);
    if (!current)
      return refuse(form, t('auth.getCodeFirst', '请先点击「获取验证码」，获取邮箱验证码'), codeButton);
    if (!typed) return refuse(form, t('auth.enterCode', '请输入邮箱收到的验证码'), code);
    if (repeated.value !== password.value)
      return refuse(form, t('auth.passwordMismatch', '两次输入的密码不一致'), repeated);
    if (!agree.checked) return refuse(form, t('auth.mustAgree', '请先同意服务协议和隐私政策'), agree);

    await attempt(form, t('auth.creatingAccount', '正在创建账户…'), async () => {
      // A code works once: when a later step has failed, the next try goes on from there.
      if (!current.verified) await inTime(accountService().verifyOtp(current.verify, typed));
      // Set on the request object itself, so it outlasts a failed attempt. A new code request
      // makes a new object without the mark, and its code is verified again.
      current.verified = true;
      const user = await inTime(accountService().getCurrentUser());
      if (user) rememberSession(user, true);
      notify(t('auth.accountCreated', '账户已创建。正在同步学习数据...'));
      await syncAfterSignIn();
      await leaveTo(`onboarding.html${returnToQuery(safeReturnTo())}`);
    });
  });

  document.getElementById('termsLink')?.addEventListener('click', (event) => {
    event.preventDefault();
    notify(t('auth.termsToCome', '《服务协议》正式版将在部署阶段上线。'));
  });
}
