import texts from 'texts:learn.aiTeacher.notices';
import { phrases } from '@/i18n/phrases';
import type own from '../texts/teacher.json';

type Notices = (typeof own)['learn']['aiTeacher']['notices'];

/** What to do when the microphone fails, in the reader's language: whoever begins can't read the teacher's own. */
export const notice = phrases<Record<keyof Notices, string>>(texts);
