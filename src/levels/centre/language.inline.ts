/*
 * Sets up the level centre's language menu on load.
 */
import { languageMenu } from '@/i18n/language-menu';

languageMenu({ id: 'levelcenterLang', title: 'learn.levelcenter.metaTitle' });
