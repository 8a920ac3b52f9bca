/*
 * Adds rows to the conversation. `addRow` renders a face and its content into a new element, puts
 * that into `chatArea` and scrolls down; without a `chatArea` it does nothing.
 */
import { type ComponentChildren, render } from 'preact';

export const TeachersFace = ({ size }: { size: number }) => (
  <img src="/images/teacher/lanxi.svg" alt="" width={size} height={size} />
);

const toEnd = (chat: HTMLElement) => {
  chat.scrollTop = chat.scrollHeight;
};

type Row = { face: ComponentChildren; children: ComponentChildren; id?: string };

/** Goes on with the conversation and shows its end. */
export function addRow(who: 'user' | 'ai', { face, children, id = '' }: Row): void {
  const chat = document.getElementById('chatArea');
  if (!chat) return;
  const row = document.createElement('div');
  row.className = `message-row ${who}`;
  row.id = id;
  // Each row is a Preact root of its own, so rendering one leaves the earlier ones alone.
  render(
    <>
      <span class="message-face" aria-hidden="true">
        {face}
      </span>
      {children}
    </>,
    row,
  );
  chat.append(row);
  toEnd(chat);
}
