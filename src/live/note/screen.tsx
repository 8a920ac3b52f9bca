import { render } from 'preact';
import { followLocale } from '@/i18n/t';
import { askClassRoom } from '../ask';
import type { Lesson } from '../class-room';
import { savedLinks } from '../links';
import { TeacherNote } from './view';

/** The note to the teacher of the lesson that the address names in `b`. */
export function showTeacherNote(root: Element): void {
  const booking = Number(new URLSearchParams(location.search).get('b'));
  let lesson: Lesson | undefined;
  const draw = () => render(<TeacherNote booking={booking} lesson={lesson} />, root);

  async function load(): Promise<void> {
    // The keys of this device admit whoever has signed in since the booking.
    const reply = await askClassRoom({ action: 'lessons', links: savedLinks() });
    if (reply.ok) lesson = reply.lessons.find(({ id }) => id === booking);
    draw();
  }

  if (booking) {
    followLocale(draw);
    void load();
  }
}
