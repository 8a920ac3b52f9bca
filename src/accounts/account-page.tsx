/*
 * Lays out the pages that consist of one form: a logo that leads home, then a card with greeting,
 * heading and lead, and the form inside it. The caller supplies the form as children and can build
 * it from the password field and the problem note below. All of it is static markup without
 * handlers; scripts find the parts by their ids, classes and `data-i18n` attributes.
 */
import type { ComponentChildren } from 'preact';
import { Logo } from '@/frame/logo';
import { Page } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';

type AccountPageProps = {
  title: TextKey;
  /**
   * A key and not the text itself: the element stays empty in the markup and carries the key in
   * `data-i18n`, as the lead does.
   */
  heading: TextKey;
  lead: TextKey;
  /** A greeting to learn, above the heading. */
  greeting: { hanzi: string; pinyin: string };
  children: ComponentChildren;
  /** What stands below the form. */
  more?: ComponentChildren;
};

/** A page with nothing but one form. */
export function AccountPage({ title, heading, lead, greeting, children, more }: AccountPageProps) {
  // The page is declared French, but the greeting marks itself as `zh-CN` and untranslatable, so
  // that screen readers can pronounce it as Chinese and browser translation leaves it alone.
  return (
    <Page
      title={title}
      lang="fr"
      frame={false}
      class="account-page"
      css={['/css/accounts.css']}
      scripts={[
        '/js/i18n.js',
        'common',
        'cloud',
        '/js/services/exam-service.js',
        '/js/services/learning-service.js',
        '/js/services/level-profile-service.js',
        '/js/services/progress-service.js',
        '/js/study-stats.js',
        '/js/auth-live.js',
        '/js/lang-switch.js',
      ]}
    >
      <header class="account-top">
        <a class="account-logo" href="/index.html">
          <Logo size={36} />
          KorvaNest
        </a>
      </header>
      <main class="account-main">
        <div class="account-card card">
          <div class="account-head">
            <p class="account-greeting" lang="zh-CN" translate={false}>
              <span class="hanzi">{greeting.hanzi}</span> <span class="pinyin">{greeting.pinyin}</span>
            </p>
            <h1 data-i18n={heading} />
            <p class="soft" data-i18n={lead} />
          </div>
          {children}
        </div>
        {more}
      </main>
    </Page>
  );
}

/**
 * The button's id derives from the field's: `pw` gives `pwToggle`, so two fields on one page need
 * different ids. `type="button"` keeps a click from submitting the form around it.
 */
export const Password = ({ id, autocomplete }: { id: string; autocomplete: string }) => (
  <span class="account-password">
    <input class="input" id={id} type="password" autocomplete={autocomplete} />
    <button
      class="btn btn-quiet btn-icon"
      type="button"
      id={`${id}Toggle`}
      aria-pressed="false"
      data-i18n-aria-label="auth.showPassword"
    >
      👁
    </button>
  </span>
);

/** What went wrong stays here until the next try. */
export const Problem = () => <p class="auth-problem note note-wrong" role="alert" hidden />;
