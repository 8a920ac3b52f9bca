/* The window of the home page has a title of its own, whatever the menus call the page. */
import { currentLocale } from '@/i18n/t';
import type { Locale } from '@/lib/locale';

const titles: Record<Locale, string> = {
  fr: 'KorvaNest — Apprendre le chinois',
  en: 'KorvaNest — Learn Chinese',
  'zh-CN': '首页',
};
const write = () => {
  document.title = titles[currentLocale()];
};
write();
document.addEventListener('korva:locale-changed', write);
