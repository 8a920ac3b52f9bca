/*
 * Runs the sign-in form: it checks the fields, logs in through the account service, remembers the
 * session, syncs, and leaves for the return target or the profile. The steps inside `attempt`
 * depend on their order, each one starting only when the one before has succeeded.
 */
import { t } from '@/i18n/t';
import { accountService, attempt, bindPasswordToggle, field, inTime, leaveTo, notify, refuse } from './form';
import { showLevel } from './level';
import { isEmail, normalEmail, safeReturnTo } from './rules';
import { rememberSession, syncAfterSignIn } from './signed-in';

/** The sign-in page. */
export function initSignIn(): void {
  const form = document.getElementById('loginForm') as HTMLFormElement | null;
  if (!form) return;
  bindPasswordToggle('loginPwd', 'loginPwdToggle');
  showLevel();

  document.getElementById('forgotPwd')?.addEventListener('click', (event) => {
    event.preventDefault();
    notify(t('auth.forgotPasswordNotice', '找回密码功能将在认证完整接入后提供，请先使用邮箱登录。'));
  });

  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    const email = normalEmail(field('loginAccount').value);
    const password = field('loginPwd').value;
    if (!isEmail(email))
      return refuse(form, t('auth.enterValidEmail', '请输入有效的邮箱地址'), field('loginAccount'));
    // Only an empty password is refused here; the length and character rules are applied when
    // registering.
    if (!password) return refuse(form, t('auth.enterPasswordNotice', '请输入密码'), field('loginPwd'));

    await attempt(form, t('auth.signingIn', '正在登录…'), async () => {
      await inTime(accountService().login({ email, password }));
      const user = await inTime(accountService().getCurrentUser());
      // A login that went through without yielding a user counts as failed, so no session is
      // remembered for it.
      if (!user) throw { code: 'CLOUDBASE_SESSION_MISSING', message: 'CloudBase 登录未建立真实会话' };
      // Throws when the session can't be stored, and then neither the success notice nor the sync
      // follows.
      rememberSession(user, field('rememberMe').checked);
      notify(t('auth.loginSuccess', '登录成功，欢迎回来！正在同步学习数据...'));
      await syncAfterSignIn();
      // The return target is an empty string when missing or refused, which lets the profile page
      // take its place.
      await leaveTo(safeReturnTo() || 'pages/profile.html');
    });
  });
}
