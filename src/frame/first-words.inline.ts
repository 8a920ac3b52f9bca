/** Runs right behind the markup: the page speaks the reader's language before any other script has arrived. */
import { meetLearnerInTime } from '@/cloud/visit';
import { showPageIn } from '@/i18n/page-texts';
import type {} from '@/i18n/veil';
import { localeOf } from '@/lib/locale';
import { keepInCopy } from './own-copy';
import { staysWithLearner } from './same-learner';

showPageIn(localeOf(document.documentElement.lang)!);
window.__korvaClearI18nPending?.();
keepInCopy();
meetLearnerInTime();
addEventListener('load', staysWithLearner);
