import type { CloudCall } from '../index.ts';
import type { LessonNow } from './lesson.ts';

const subjects = {
  booked: '新预约 · New lesson · Nouveau cours',
  cancelled: '课程已取消 · Lesson cancelled · Cours annulé',
  note: '学生留言 · A message from your student · Un message de votre élève',
};

/** Mails the teacher what happened to a lesson, with the address of their screen. */
export async function tellTeacher(
  { mailbox, origin }: Pick<CloudCall, 'mailbox' | 'origin'>,
  lesson: Pick<LessonNow, 'id' | 'slot_at' | 'minutes' | 'email' | 'token'>,
  event: keyof typeof subjects,
  words?: string,
): Promise<void> {
  const when = new Intl.DateTimeFormat('zh-CN', {
    dateStyle: 'full',
    timeStyle: 'short',
    timeZone: 'Asia/Shanghai',
  }).format(lesson.slot_at);
  // Whoever books names the host of the request: it must not lead the teacher's token elsewhere.
  const { port } = new URL(origin);
  const site = process.env['KORVA_HOSTING_ORIGIN'] || `http://localhost${port && `:${port}`}`;
  await mailbox.send({
    to: lesson.email,
    subject: `${subjects[event]} · #${lesson.id}`,
    text: [
      `#${lesson.id} · ${when}（北京时间 · Beijing time · heure de Pékin）· ${lesson.minutes} min`,
      words,
      `你的课程 · Your lessons · Vos cours :\n${site}/learn/prof/lessons.html?tok=${lesson.token}`,
    ]
      .filter(Boolean)
      .join('\n\n'),
  });
}
