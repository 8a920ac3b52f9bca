/*
 * Offers the teacher texts to other scripts through a global.
 */
import { korvaTeacherI18n } from '@/live/teacher/i18n';
import { teacherTexts } from '@/live/teacher/texts';

window.KorvaTeacherI18n = korvaTeacherI18n(teacherTexts);
