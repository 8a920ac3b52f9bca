/*
 * Lays out the sign-in page. Texts are named by `data-i18n` keys, and the sign-in script finds the
 * form, its fields and the forgotten-password button by their ids, so an id can't be changed here
 * alone.
 */
import { AccountPage, Password, Problem } from '@/accounts/account-page';
import { LevelCard } from '@/accounts/level-card';
import { Field } from '@/ui/field';

/**
 * `noValidate` leaves the checks to the script and its translated messages. `whyMessages` stays
 * hidden unless the return target is the messages page. The link's `href` must remain exactly
 * `register.html`, because `carryReturnTo` selects it by that value before adding the target.
 */
export default () => (
  <AccountPage
    title="auth.signInPage"
    heading="auth.welcome"
    lead="auth.welcomeLead"
    greeting={{ hanzi: '欢迎', pinyin: 'huānyíng' }}
    more={
      <LevelCard>
        <p class="small soft" data-i18n="auth.withoutAccount" />
      </LevelCard>
    }
  >
    {/* Pressed before its script has arrived, a form of this method keeps what stands in it, and the address, too. */}
    <form id="loginForm" method="dialog" class="stack" noValidate>
      <p id="whyMessages" class="note" data-i18n="auth.whyMessages" hidden />
      <Field id="loginAccount" label="auth.email">
        <input id="loginAccount" type="email" autocomplete="username" />
      </Field>
      <Field id="loginPwd" label="auth.password">
        <Password id="loginPwd" autocomplete="current-password" />
      </Field>
      <div class="account-line">
        <label class="check">
          <input id="rememberMe" type="checkbox" defaultChecked />
          <span data-i18n="auth.rememberMe" />
        </label>
        <button id="forgotPwd" class="account-link" type="button" data-i18n="auth.forgotPassword" />
      </div>
      <Problem />
      <button class="auth-submit btn btn-wide" type="submit" data-i18n="auth.signIn" />
    </form>
    <p class="account-other">
      <span data-i18n="auth.noAccount" /> <a href="register.html" data-i18n="auth.createAccount" />
    </p>
  </AccountPage>
);
