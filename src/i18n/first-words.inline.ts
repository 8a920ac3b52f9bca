/** Runs right behind the markup: it speaks the reader's language before any other script has arrived. */
import { localeOf } from '@/lib/locale';
import { showPageIn } from './page-texts';
import type {} from './veil';

showPageIn(localeOf(document.documentElement.lang)!);
window.__korvaClearI18nPending?.();
