/*
 * Starts the drill when the body names a level; without one, only the language menu `unLang` is
 * set up.
 */
import { languageMenu } from '@/i18n/language-menu';
import { startDrill } from '@/practice/drills/screen';

const { level, label } = document.body.dataset;
if (level) startDrill(level, label!);
else languageMenu({ id: 'unLang' });
