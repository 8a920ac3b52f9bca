import { showPageIn } from '@/i18n/page-texts';
import type {} from '@/i18n/runtime';
import { localeOf } from '@/lib/locale';

// A language that the address names holds for this visit only.
const locale = localeOf(new URLSearchParams(location.search).get('lang') ?? '');
const runtime = window.KorvaI18n;
if (locale && runtime) {
  showPageIn(locale);
  const { init } = runtime;
  runtime.init = (options) => init({ ...options, locale, persist: false });
}
