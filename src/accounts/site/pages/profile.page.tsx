import { Problem } from '@/accounts/account-page';
import { usualLanguages } from '@/accounts/profile-choices';
import { Page } from '@/frame/page';
import { Field } from '@/ui/field';

const levels = ['1', '2', '3', '4', '5', '6', '7'];

export default () => (
  <Page
    title="auth.profile.page"
    lang="fr"
    rail="profile"
    class="profile-page"
    css={['/css/accounts.css']}
    scripts={[
      'common',
      'cloud',
      '/js/services/learning-service.js',
      '/js/services/level-profile-service.js',
      '/js/auth-guard.js',
      '/js/profile-auth-preview.js',
      '/js/profile.js',
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow stack">
      <header class="profile-head">
        <span id="profileAvatar" class="profile-avatar" aria-hidden="true" />
        <div>
          <h1 id="profileUserName" />
          <p id="profileUserSub" class="soft" />
        </div>
      </header>

      <form id="profileForm" class="card stack" noValidate>
        <h2 data-i18n="auth.profile.about" />
        <Field id="profileName" label="auth.name">
          <input id="profileName" autocomplete="nickname" />
        </Field>
        <Field id="profileCountry" label="auth.country">
          <input id="profileCountry" autocomplete="country-name" />
        </Field>
        <Field id="profileLanguage" label="auth.usualLanguage">
          <select id="profileLanguage">
            <option value="" data-i18n="auth.profile.notChosen" />
            {usualLanguages.map(({ code, name }) =>
              name ? (
                <option key={code} value={code}>
                  {name}
                </option>
              ) : (
                <option key={code} value={code} data-i18n="auth.otherLanguage" />
              ),
            )}
          </select>
        </Field>
        <Problem />
        <button class="auth-submit btn" type="submit" data-i18n="auth.profile.save" />
      </form>

      <section class="card stack" aria-labelledby="profileLevel">
        <div>
          <h2 id="profileLevel" data-i18n="auth.profile.level" />
          <p class="soft" data-i18n="auth.profile.levelLead" />
        </div>
        <div class="profile-levels">
          {levels.map((level) => (
            <button key={level} class="option" type="button" data-level={level} aria-pressed="false">
              HSK {level === '7' ? '7–9' : level}
            </button>
          ))}
        </div>
      </section>

      <label class="check">
        <input id="measureUse" type="checkbox" />
        <span data-i18n="auth.profile.measureUse" />
      </label>

      <button id="signOut" class="btn btn-secondary" type="button" data-i18n="auth.profile.signOut" />
    </main>
  </Page>
);
