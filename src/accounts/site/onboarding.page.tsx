/*
 * Lays out the onboarding form: a usual language, goals, a name and a country, with a button to
 * finish and one to skip. The choices come from the shared lists in `profile-choices`, so a new
 * language or goal is added there and appears here by itself.
 */
import { AccountPage, Problem } from '@/accounts/account-page';
import { goals, usualLanguages } from '@/accounts/profile-choices';
import { Field } from '@/ui/field';

/**
 * The choices are buttons of type `button`, since a plain button inside a form would submit it.
 * Each starts unpressed and carries its value in `data-language` or `data-goal`, apart from the
 * text shown. A language without a name of its own gets the translated text for another language,
 * and each goal key needs a text under `auth.goals`.
 */
export default () => (
  <AccountPage
    title="auth.onboardingPage"
    heading="auth.onboardingTitle"
    lead="auth.onboardingLead"
    greeting={{ hanzi: '很高兴认识你', pinyin: 'hěn gāoxìng rènshi nǐ' }}
  >
    <form id="onboardingForm" method="dialog" class="stack" noValidate>
      <fieldset>
        <legend class="field-label" data-i18n="auth.usualLanguage" />
        <div class="account-choices">
          {usualLanguages.map(({ code, name }) => (
            <button key={code} class="option" type="button" data-language={code} aria-pressed="false">
              {name ?? <span data-i18n="auth.otherLanguage" />}
            </button>
          ))}
        </div>
      </fieldset>
      <fieldset>
        <legend class="field-label" data-i18n="auth.goalsQuestion" />
        <div class="account-choices">
          {goals.map(({ key, icon }) => (
            <button key={key} class="option" type="button" data-goal={key} aria-pressed="false">
              <span aria-hidden="true">{icon}</span> <span data-i18n={`auth.goals.${key}`} />
            </button>
          ))}
        </div>
      </fieldset>
      <Field id="onboardingName" label="auth.name">
        <input id="onboardingName" autocomplete="nickname" data-no-voice />
      </Field>
      <Field id="onboardingCountry" label="auth.country">
        <input id="onboardingCountry" autocomplete="country-name" data-no-voice />
      </Field>
      <Problem />
      <button class="auth-submit btn btn-wide" type="submit" data-i18n="auth.finish" />
      <button id="onboardingSkip" class="btn btn-quiet btn-wide" type="button" data-i18n="auth.later" />
    </form>
  </AccountPage>
);
