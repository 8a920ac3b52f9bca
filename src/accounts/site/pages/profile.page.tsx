/*
 * Lays out the profile page: a head for avatar and name, a form for name, country and usual
 * language, the level card, the choice about measuring use, and the sign-out button. The head is
 * left empty in the markup and has to be filled by script. The languages come from the same list
 * as on the onboarding page, so both offer the same codes.
 */
import { Problem } from '@/accounts/account-page';
import { LevelCard } from '@/accounts/level-card';
import { usualLanguages } from '@/accounts/profile-choices';
import { Page } from '@/frame/page';
import { Field } from '@/ui/field';

/**
 * `profile.js` starts its screen the moment it runs, so keep its place after the service scripts
 * and the guard. The empty first option stands for a language not chosen yet. A language without a
 * name has `data-i18n` on the option itself, because an option holds plain text, where the
 * onboarding button can use a span.
 */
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
      '/js/services/report-service.js',
      '/js/study-stats.js',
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
          <input id="profileName" autocomplete="nickname" data-no-voice />
        </Field>
        <Field id="profileCountry" label="auth.country">
          <input id="profileCountry" autocomplete="country-name" data-no-voice />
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

      <LevelCard />

      <label class="check">
        <input id="measureUse" type="checkbox" />
        <span data-i18n="auth.profile.measureUse" />
      </label>

      <button id="signOut" class="btn btn-secondary" type="button" data-i18n="auth.profile.signOut" />
    </main>
  </Page>
);
