/** The account pages without a backend: accounts live on this device, and the code is shown instead of mailed. */
import {
  type LocalAccount,
  localAccountOf,
  readLocalAccounts,
  writeLocalAccounts,
} from '@/cloud/local-accounts';
import { readAnySession, writeSession } from '@/cloud/session-record';
import { t } from '@/i18n/t';
import { hex } from '@/lib/hex';
import { byId } from '@/lib/page/by-id';
import { settings } from '@/lib/settings';
import { multipleChoice, singleChoice } from './choices';
import { accept, attempt, beginCountdown, bindPasswordToggle, field, leaveTo, notify, refuse } from './form';
import { isEmail, isGoodPassword, normalEmail, returnToQuery, safeReturnTo } from './rules';

/**
 * A falsy `testAccount` switches the test sign-in off, and a falsy `demoCode` makes registration
 * refuse any code.
 */
const { testAccount, testPassword, demoCode } = settings;

/** A notice is to be read before the page is left. */
const leave = async (milliseconds: number, address: string) => {
  await new Promise((done) => setTimeout(done, milliseconds));
  await leaveTo(address);
};

/** Slow on purpose, so that a list of accounts doesn't give its passwords away. */
async function passwordDigest(password: string): Promise<string> {
  const bytes = new TextEncoder();
  const key = await crypto.subtle.importKey('raw', bytes.encode(password), 'PBKDF2', false, ['deriveBits']);
  // Salt, hash and iteration count have to stay as they are: `open` compares a fresh digest with
  // the stored one, so changing any of them would lock out the accounts already on the device.
  const how = { name: 'PBKDF2', hash: 'SHA-256', salt: bytes.encode('korvanest'), iterations: 210_000 };
  return hex(await crypto.subtle.deriveBits(how, key, 256));
}

/**
 * The thrown record ends the caller's work before a session is written or success is announced.
 * Inside `attempt`, `errorText` turns its code into a message.
 */
function keepAccounts(accounts: LocalAccount[]): void {
  if (!writeLocalAccounts(accounts)) throw { code: 'SESSION_NOT_KEPT', message: '无法在此设备上保存账户' };
}

/**
 * `given` is spread last, so it overrides the defaults; the test account uses this to start with
 * onboarding already complete.
 */
const newAccount = (
  given: Pick<LocalAccount, 'id' | 'email' | 'passwordHash'> & Partial<LocalAccount>,
): LocalAccount => ({
  verified: true,
  roles: ['member'],
  activeRole: 'member',
  roleApplications: {},
  onboardingComplete: false,
  createdAt: new Date().toISOString(),
  ...given,
});

/** The account that these words open, if any. The test account comes into being with its first sign-in. */
async function open(identifier: string, password: string): Promise<LocalAccount | undefined> {
  const accounts = readLocalAccounts();
  const passwordHash = await passwordDigest(password);
  const known = accounts.find((account) => account.email === identifier);
  // Nearly everything ends here: a known account is returned if its digest matches, and otherwise
  // the result is undefined. Creation below is reached just for the configured test account with
  // its configured password, while no stored account has that address. Once stored, it is checked
  // by digest like the others.
  if (known || !testAccount || identifier !== testAccount || password !== testPassword)
    return known?.passwordHash === passwordHash ? known : undefined;
  const made = newAccount({
    id: `KU-DEMO-${testAccount}`,
    email: testAccount,
    name: 'Korvanest 测试用户',
    passwordHash,
    onboardingComplete: true,
  });
  keepAccounts([...accounts, made]);
  return made;
}

/**
 * Returns at once on a page without the login form. Both the typed and the demo sign-in end in the
 * submit listener, which checks the input, opens the account, writes the session and then leaves.
 */
export function initDeviceSignIn(): void {
  const form = document.getElementById('loginForm') as HTMLFormElement | null;
  if (!form) return;
  bindPasswordToggle('loginPwd', 'loginPwdToggle');
  document
    .getElementById('forgotPwd')
    ?.addEventListener('click', () =>
      notify(t('auth.forgotPasswordNotice', '找回密码页面将在后端认证阶段接入邮箱验证码。')),
    );
  document.getElementById('demoLoginBtn')?.addEventListener('click', () => {
    field('loginAccount').value = testAccount;
    field('loginPwd').value = testPassword;
    // `requestSubmit` fires the submit event, so the demo button takes the same path as typed
    // input; `submit()` would bypass the listener below.
    form.requestSubmit();
  });

  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    const identifier = normalEmail(field('loginAccount').value);
    const password = field('loginPwd').value;
    // The test account needn't look like an email address. It is compared with the normalised
    // input, so the setting must be spelled the way `normalEmail` returns it.
    if (!isEmail(identifier) && !(testAccount && identifier === testAccount))
      return refuse(
        form,
        t('auth.enterValidEmailOrDemo', '请输入有效的邮箱地址，或使用测试账号 {{account}}', {
          account: testAccount,
        }),
        field('loginAccount'),
      );
    if (!password) return refuse(form, t('auth.enterPasswordNotice', '请输入密码'), field('loginPwd'));
    await attempt(form, t('auth.signingIn', '正在登录…'), async () => {
      const account = await open(identifier, password);
      // Refusing is a normal return, not a throw, so `attempt` releases the button and the message
      // stays in the form.
      if (!account)
        return refuse(form, t('auth.credentialsIncorrect', '邮箱或密码不正确；如果还没有账户，请先注册。'));
      writeSession({ userId: account.id, email: account.email }, field('rememberMe').checked);
      notify(t('auth.loginSuccess', '登录成功，欢迎回来！'));
      // A return address wins over the usual next page. The promise stays pending until the page
      // is hidden, which keeps the button busy and prevents a second submission meanwhile.
      await leave(
        450,
        safeReturnTo() || (account.onboardingComplete ? 'pages/profile.html' : 'onboarding.html'),
      );
    });
  });
}

/**
 * Registration needs a click on the code button first, then a submit that `objection` lets
 * through. The account is stored before the session is written, and onboarding follows.
 */
export function initDeviceRegister(): void {
  const form = document.getElementById('registerForm') as HTMLFormElement | null;
  if (!form) return;
  bindPasswordToggle('regPwd', 'regPwdToggle');
  bindPasswordToggle('regPwd2', 'regPwd2Toggle');
  const account = field('regAccount');
  const code = field('regCode');
  const codeButton = byId<HTMLButtonElement>('sendCodeBtn');
  // Set by the code button and read by `objection`, so typing the right code without having asked
  // for one isn't enough.
  let asked = false;

  codeButton.addEventListener('click', () => {
    if (!isEmail(normalEmail(account.value)))
      return refuse(form, t('auth.enterValidEmail', '请先输入有效的邮箱地址'), account);
    accept(form);
    asked = true;
    beginCountdown(codeButton);
    const ready = '前端演示验证码已准备：请输入 {{code}}。真实邮件将在后端接入后发送。';
    notify(t('auth.demoCodeReady', ready, { code: demoCode }));
  });

  /** The first thing that stands in the way of the account, with the field to mend. */
  function objection(): [string, HTMLElement?] | undefined {
    // The values are read anew on each submit. The checks run in the order in which the form is
    // filled in, and the first that fails decides the message; no result means that nothing is in
    // the way.
    const email = normalEmail(account.value);
    const password = field('regPwd');
    const repeated = field('regPwd2');
    if (!isEmail(email)) return [t('auth.enterValidEmail', '请输入有效的邮箱地址'), account];
    if (!asked) return [t('auth.getCodeFirst', '请先获取邮箱验证码'), codeButton];
    if (!demoCode || code.value.trim() !== demoCode)
      return [t('auth.demoCodeOnly', '前端演示验证码为 {{code}}', { code: demoCode }), code];
    if (!isGoodPassword(password.value))
      return [t('auth.passwordRuleNotice', '密码需要为 8–20 位，并同时包含字母和数字'), password];
    if (repeated.value !== password.value)
      return [t('auth.passwordMismatch', '两次输入的密码不一致'), repeated];
    // No field is returned here, so `refuse` shows the message without marking or focusing
    // anything.
    if (!field('agreeTerms').checked) return [t('auth.mustAgree', '请先同意服务协议和隐私政策')];
    // Stored addresses are compared with the normalised one, the same form in which a new account
    // is saved, so differences that `normalEmail` removes can't lead to a duplicate.
    if (readLocalAccounts().some((one) => one.email === email))
      return [t('auth.emailTaken', '该邮箱已经注册，请直接登录'), account];
  }

  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    const problem = objection();
    if (problem) return refuse(form, ...problem);
    await attempt(form, t('auth.creatingAccount', '正在创建账户…'), async () => {
      const passwordHash = await passwordDigest(field('regPwd').value);
      // The id is the current time in base 36: 1700000000000 milliseconds gives `KU-LOYW3V28`.
      const made = newAccount({
        id: `KU-${Date.now().toString(36).toUpperCase()}`,
        email: normalEmail(account.value),
        passwordHash,
      });
      // The list is read again after the slow digest and extended, so accounts stored in the
      // meantime are kept. Storing comes before `writeSession`, because a session without its
      // account would be of no use to onboarding.
      keepAccounts([...readLocalAccounts(), made]);
      writeSession({ userId: made.id, email: made.email }, true);
      notify(t('auth.accountCreated', '账户已创建。接下来花一分钟告诉我们您的偏好。'));
      await leave(450, `onboarding.html${returnToQuery(safeReturnTo())}`);
    });
  });
}

export function initDeviceOnboarding(): void {
  const form = document.getElementById('onboardingForm') as HTMLFormElement | null;
  if (!form) return;
  const session = readAnySession();
  if (!session) {
    // The two return addresses are nested: after login the learner comes back to onboarding, which
    // still knows the page they first wanted.
    location.href = `login.html${returnToQuery(`onboarding.html${returnToQuery(safeReturnTo())}`)}`;
    return;
  }
  const language = singleChoice('data-language').value;
  const goals = multipleChoice('data-goal');

  async function finish(skipped: boolean) {
    const accounts = readLocalAccounts();
    // The account has to be the very object inside `accounts`: `Object.assign` below changes it in
    // place, and `keepAccounts` then stores the whole list. With a copy, the choices would be
    // lost.
    const account = localAccountOf(session, accounts);
    if (!account) {
      location.href = 'login.html';
      return;
    }
    // Skipping waives just the language. Whatever has been filled in is still saved, and
    // onboarding counts as complete either way.
    if (!skipped && !language())
      return refuse(form!, t('auth.chooseLanguage', '请选择您的常用语言，或选择“稍后设置”'));
    Object.assign(account, {
      name: field('onboardingName').value.trim(),
      language: language(),
      country: field('onboardingCountry').value.trim(),
      goals: goals(),
      onboardingComplete: true,
    });
    keepAccounts(accounts);
    notify(t('auth.onboardingDone', '设置完成，欢迎来到 Korvanest！'));
    await leave(420, safeReturnTo() || 'pages/profile.html');
  }
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    finish(false);
  });
  document.getElementById('onboardingSkip')?.addEventListener('click', () => finish(true));
}
