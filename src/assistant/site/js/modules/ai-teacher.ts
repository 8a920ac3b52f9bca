/*
 * Makes one local teacher and shares it as `window.AITeacher`.
 */
import { localTeacher } from '@/assistant/local-teacher/teacher';

window.AITeacher = localTeacher();
