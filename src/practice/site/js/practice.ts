/*
 * Starts a practice from the body's `data-page` and `data-levels`; the latter must hold JSON, or
 * parsing throws before anything starts.
 */
import type { PageName } from '@/practice/pages';
import { startPractice } from '@/practice/run/screen';

const { page, levels } = document.body.dataset;
startPractice(page as PageName, JSON.parse(levels!));
