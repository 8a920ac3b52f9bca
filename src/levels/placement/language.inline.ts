/*
 * Sets up the language menu and calls `__ltRelang` on a locale change, looked up then, so it may
 * be set late.
 */
import { languageMenu } from '@/i18n/language-menu';

document.addEventListener('korva:locale-changed', () => window.__ltRelang?.());
languageMenu({ id: 'leveltestLang', title: 'learn.leveltest.metaTitle' });
