import { byId } from '@/lib/by-id';
import { showTeacherNote } from './screen';

showTeacherNote(byId('teacherNote'));
