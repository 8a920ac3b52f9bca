/*
 * Sets up the language menu `lpLang`, titled by a text key.
 */
import { languageMenu } from '@/i18n/language-menu';

languageMenu({ id: 'lpLang', title: 'learn.learningpath.metaTitle' });
