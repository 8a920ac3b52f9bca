/*
 * Puts the table of question types on the window for other scripts.
 */
import { questionTypes } from '@/practice/types/table';

window.KORVA_QUESTION_TYPES = questionTypes;
