/*
 * Starts the textbook in the page's `#textbook` element.
 */
import { byId } from '@/lib/page/by-id';
import { showTextbook } from './screen';

showTextbook(byId('textbook'));
