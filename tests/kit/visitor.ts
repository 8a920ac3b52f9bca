import type { Page } from '@playwright/test';

/** Makes the visitor somebody who has been here before and reads this language; `kept` is what the device has from then. */
export const returning = (page: Page, locale: string, kept: Record<string, string> = {}) =>
  page.addInitScript(
    (kept) => {
      if (localStorage.getItem('korv_ui_locale_v1')) return;
      for (const [key, value] of Object.entries(kept)) localStorage.setItem(key, value);
    },
    { korv_ui_locale_v1: locale, korv_onboarded_v1: '1', ...kept },
  );

/** Fills in the sign-in form and sends it. */
export async function signIn(page: Page, email: string, password: string): Promise<void> {
  await page.locator('#loginAccount').fill(email);
  await page.locator('#loginPwd').fill(password);
  await page.locator('.auth-submit').click();
}
