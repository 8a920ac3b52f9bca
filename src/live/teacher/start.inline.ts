import { showTeacherLessons } from './screen';

showTeacherLessons();
