import type { Reply } from '../../../src/live/class-room.ts';
import { perHour } from '../../limit.ts';
import type { CloudFunction } from '../index.ts';
import { ownLesson } from './lesson.ts';
import { tellTeacher } from './mail.ts';
import { refuse } from './refuse.ts';

const mayWrite = perHour('note', 20);

/** Mails a learner's words to their teacher, who answers in the lesson. */
export const note: CloudFunction = async ({ booking_id, text }, call): Promise<Reply> => {
  const words = typeof text === 'string' ? text.trim().slice(0, 2000) : '';
  if (!words) return refuse('bad-request');
  const lesson = await ownLesson(call.database, call.caller, { booking_id });
  if (!lesson) return refuse('unknown');
  if (!(await mayWrite(call.database, call.address))) return refuse('too-many');
  // Marked line by line, so that none passes for ours.
  await tellTeacher(call, lesson, 'note', words.replace(/^/gm, '> '));
  return { ok: true };
};
