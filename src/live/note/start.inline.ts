/*
 * Starts the note form inside the page's `teacherNote` element.
 */
import { byId } from '@/lib/page/by-id';
import { showTeacherNote } from './screen';

showTeacherNote(byId('teacherNote'));
