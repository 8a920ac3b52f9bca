/*
 * Adds the language switcher once, even when the script runs twice.
 */
import { addLanguageSwitcher } from '@/i18n/language-switcher';
import { whenReady } from '@/lib/page/ready';

if (!window.__korvaLangSwitch) {
  window.__korvaLangSwitch = true;
  whenReady(addLanguageSwitcher);
}
