/* Runs before anything shows. */
import { meetLearner } from '@/cloud/visit';
import { localeKey, storedLocale, storeLocale } from '@/i18n/preference';
import { readText, safeStore } from '@/lib/device/storage';
import { localeOf } from '@/lib/locale';

// This page shows the learner's figures before the cloud is there.
meetLearner();

const root = document.documentElement;
storeLocale(readText(safeStore(), localeKey));
// A new visitor gets the wizard, which takes its first guess from the browser; the page behind it speaks the same language.
if (!storedLocale()) root.lang = localeOf(navigator.language) ?? 'en';

root.setAttribute('data-hsk-bar-pending', '');
setTimeout(() => root.removeAttribute('data-hsk-bar-pending'), 8000);
