import type { Page } from '@playwright/test';

/** Makes the visitor somebody who has been here before and reads this language. */
export const returning = (page: Page, locale: string) =>
  page.addInitScript((code) => {
    if (localStorage.getItem('korv_ui_locale_v1')) return;
    localStorage.setItem('korv_ui_locale_v1', code);
    localStorage.setItem('korv_onboarded_v1', '1');
  }, locale);

/** Fills in the sign-in form and sends it. */
export async function signIn(page: Page, email: string, password: string): Promise<void> {
  await page.locator('#loginAccount').fill(email);
  await page.locator('#loginPwd').fill(password);
  await page.locator('.auth-submit').click();
}
