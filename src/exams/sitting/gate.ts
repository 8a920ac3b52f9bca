import { storedLocale } from '@/i18n/preference';
import { safeStore, writeText } from '@/lib/storage';
import { firstLocale } from '../first-locale';
import { isOpen } from './paper';

// Before anything else of the page loads.
if (!isOpen(location.search)) location.replace('exams.html?level=1');

document.documentElement.lang = firstLocale();
// Whoever has never chosen a language keeps the one in which the exam began.
if (!storedLocale()) writeText(safeStore(), 'korva_i18n_locale', firstLocale());
