/*
 * Lays out the sign-up form as plain markup, with no handler and no check in it. Visible texts are
 * translation keys, passed as props or in data-i18n, and the controls are told apart by their ids.
 * A Field and the control inside it carry the same id, so the two must be renamed together.
 */
import { AccountPage, Password, Problem } from '@/accounts/account-page';
import { Field } from '@/ui/field';

/**
 * With noValidate the browser doesn't check the e-mail itself. The code and terms buttons are
 * type="button", so pressing them doesn't submit the form.
 */
export default () => (
  <AccountPage
    title="auth.registerPage"
    heading="auth.startLearning"
    lead="auth.startLearningLead"
    greeting={{ hanzi: '你好', pinyin: 'nǐ hǎo' }}
  >
    <form id="registerForm" method="dialog" class="stack" noValidate>
      <Field id="regAccount" label="auth.email">
        <input id="regAccount" type="email" autocomplete="username" />
      </Field>
      <Field id="regPwd" label="auth.password" hint="auth.passwordHint">
        <Password id="regPwd" autocomplete="new-password" />
      </Field>
      <Field id="regPwd2" label="auth.repeatPassword">
        <Password id="regPwd2" autocomplete="new-password" />
      </Field>
      <button id="sendCodeBtn" class="btn btn-secondary btn-wide" type="button" data-i18n="auth.getCode" />
      <Field id="regCode" label="auth.code">
        <input id="regCode" inputmode="numeric" autocomplete="one-time-code" data-no-voice />
      </Field>
      <div>
        <label class="check">
          <input id="agreeTerms" type="checkbox" />
          <span data-i18n="auth.agree" />
        </label>
        <button id="termsLink" class="account-link" type="button" data-i18n="auth.readTerms" />
      </div>
      <Problem />
      <button class="auth-submit btn btn-wide" type="submit" data-i18n="auth.register" />
    </form>
    <p class="account-other">
      <span data-i18n="auth.haveAccount" /> <a href="login.html" data-i18n="auth.signIn" />
    </p>
  </AccountPage>
);
