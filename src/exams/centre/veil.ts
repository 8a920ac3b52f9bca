/*
 * Settles the first locale, marks the document with it, stores it and raises the veil over the
 * listed elements.
 */
import { storeLocale } from '@/i18n/preference';
import { raiseVeil } from '@/i18n/veil';
import { firstLocale } from '../first-locale';

const locale = firstLocale();
document.documentElement.lang = locale;
storeLocale(locale);
raiseVeil(['[data-i18n]', '[data-i18n-content]', '.kn-rail', '.bottom-nav', '#header-placeholder']);
