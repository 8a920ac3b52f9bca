/*
 * Draws the note form and sends its text to the class room. The lesson only feeds the title and
 * the line with day and time, so the form can be used before it is known; the note itself goes by
 * the booking number. What stands around the field follows one state, which goes from empty to
 * busy and on to sent or a problem.
 */
import { useState } from 'preact/hooks';
import { currentLocale, t } from '@/i18n/t';
import { Told } from '@/ui/told';
import { askClassRoom } from '../ask';
import type { Lesson } from '../class-room';
import { Problem } from '../problem';
import { teacherName } from '../teacher-name';
import { dayOf, timeOf } from '../when';
import { why } from '../why';

type Props = { booking: number; lesson: Lesson | undefined };

/** One field for a message to the teacher of a lesson. */
export function TeacherNote({ booking, lesson }: Props) {
  const [state, setState] = useState<{ busy?: boolean; sent?: boolean; problem?: string }>({});
  const locale = currentLocale();

  async function send(event: Event): Promise<void> {
    event.preventDefault();
    // Taken before the `await`, because the browser empties `currentTarget` once the event has
    // been handled.
    const form = event.currentTarget as HTMLFormElement;
    // Replaces the whole state, so an older problem disappears while the button is locked.
    setState({ busy: true });
    const text = String(new FormData(form).get('note'));
    const reply = await askClassRoom({ action: 'note', booking_id: booking, text });
    // A refused note stays in the field for another try. A reset fires no input event, so it
    // doesn't wipe the line that says the note was sent.
    if (reply.ok) form.reset();
    setState(reply.ok ? { sent: true } : { problem: why(reply.reason) });
  }

  return (
    <form class="card stack" onSubmit={send} onInput={() => state.sent && setState({})}>
      <h2>{lesson ? t('live.note.titleTo', { name: teacherName(lesson) }) : t('live.note.title')}</h2>
      {lesson && (
        <p class="soft">
          {t('live.note.lesson', {
            day: dayOf(lesson.slot_at, locale),
            time: timeOf(lesson.slot_at, locale),
          })}
        </p>
      )}
      <p class="soft">{t('live.note.answer')}</p>
      <div class="field">
        <label for="teacherNoteText">{t('live.note.field')}</label>
        <textarea id="teacherNoteText" name="note" rows={3} maxLength={2000} required />
      </div>
      {state.problem && <Problem>{state.problem}</Problem>}
      {state.sent && <Told class="note">{t('live.note.sent')}</Told>}
      <button type="submit" class="btn" disabled={state.busy}>
        {t('live.note.send')}
      </button>
    </form>
  );
}
