import { AccountPage, Field, Problem } from '@/accounts/account-page';

export default () => (
  <AccountPage
    title="auth.registerPage"
    heading="auth.startLearning"
    lead="auth.startLearningLead"
    greeting={{ hanzi: '你好', pinyin: 'nǐ hǎo' }}
  >
    <form id="registerForm" class="stack" noValidate>
      <Field id="regAccount" label="auth.email" type="email" autocomplete="username" />
      <Field
        id="regPwd"
        label="auth.password"
        type="password"
        autocomplete="new-password"
        hint="auth.passwordHint"
      />
      <Field id="regPwd2" label="auth.repeatPassword" type="password" autocomplete="new-password" />
      <div class="account-code">
        <Field id="regCode" label="auth.code" autocomplete="one-time-code" inputmode="numeric" />
        <button id="sendCodeBtn" class="btn btn-secondary" type="button" data-i18n="auth.getCode" />
      </div>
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
