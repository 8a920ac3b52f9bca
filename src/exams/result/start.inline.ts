/*
 * Draws the exam result into the page's `result` element.
 */
import { byId } from '@/lib/page/by-id';
import { showResult } from './screen';

showResult(byId('result'));
