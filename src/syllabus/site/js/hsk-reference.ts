/*
 * Starts the screen of a list as soon as the script runs.
 */
import { showList } from '@/syllabus/list/screen';

showList();
