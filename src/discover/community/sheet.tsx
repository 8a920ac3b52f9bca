/*
 * Runs the one comment sheet that posts without their own page share. `commentSheet` attaches the
 * closing listeners once and returns a function that opens the sheet for a storage key. Each
 * opening renders a form bound to that key into `#commentBack`; sending stores the comment, draws
 * the sheet again and then calls `said`, so that the page behind can catch up.
 */
import x from 'icon:lucide/x';
import { render } from 'preact';
import { backCloses } from '@/lib/page/back-closes';
import { byId } from '@/lib/page/by-id';
import { keepFocusInside } from '@/lib/page/focus';
import type { TextBelow } from '@/lib/text-key';
import { Icon } from '@/ui/icon';
import { tellNotKept } from '../not-kept';
import { tt } from '../tt';
import { type SheetComment, saveComments, sheetComments } from './records';

const word = (name: TextBelow<'discover.community'>, fallback: string) =>
  tt(`discover.community.${name}`, fallback);
/**
 * This and `justNow` are stored in Chinese and translated on display, so older comments follow the
 * language too. Changing either would leave stored comments untranslated.
 */
const me = '我';
const justNow = '刚刚';
/**
 * For minutes only: five past nine is written `9:05`.
 */
const two = (number: number) => String(number).padStart(2, '0');

const Comment = ({ name, avatar, text, time }: SheetComment) => (
  <li class="comment">
    <span class="person-face" aria-hidden="true">
      {avatar || '👤'}
    </span>
    <div>
      <strong>{name === me ? word('me', me) : name}</strong>{' '}
      <small>{time.replace(justNow, tt('discover.communityPost.timeJust', justNow))}</small>
      <p>{text}</p>
    </div>
  </li>
);

/** The comments of a post without a page of its own. `said` hears of each new one. */
export function commentSheet(said: () => void): (key: string) => void {
  const back = byId('commentBack');
  // Shared by all openings: the element that had the focus gets it back on closing, so keyboard
  // users return to where they were.
  let opener: Element | null = null;

  function close(): void {
    back.hidden = true;
    if (opener instanceof HTMLElement) opener.focus();
  }
  const opens = backCloses(() => !back.hidden, close);
  // Clicks inside the form bubble up here too; only one on the backdrop itself has `back` as its
  // target.
  back.addEventListener('click', ({ target }) => target === back && close());
  back.addEventListener('keydown', (event) => {
    keepFocusInside(back, event);
    if (event.key === 'Escape') close();
  });

  // Rendering into the same element swaps the form's handler, so `send` always writes under the
  // key opened last.
  return (key) => {
    function send(event: Event): void {
      event.preventDefault();
      const field = byId<HTMLInputElement>('commentText');
      const text = field.value.trim();
      if (!text) return;
      const now = new Date();
      const time = `${justNow} ${now.getHours()}:${two(now.getMinutes())}`;
      // Reads the list again just before saving, which keeps comments added under this key since
      // the sheet was drawn. If the device refuses, the text stays in the field.
      if (!saveComments(key, [...sheetComments(key), { name: me, avatar: '🙋', text, time }])) {
        tellNotKept();
        return;
      }
      // The input has no `value` of its own in the markup, so drawing again wouldn't empty it.
      field.value = '';
      draw();
      said();
      window.showToast?.(word('toastCommented', '💬 评论已发表'));
    }

    function draw(): void {
      const comments = sheetComments(key);
      const field = word('sheetField', '写下你的评论…');
      render(
        <form class="sheet comment-sheet" onSubmit={send}>
          <div class="sheet-head">
            <h2 id="commentTitle">{word('sheetTitle', '💬 评论 — 帖子')}</h2>
            <button
              type="button"
              class="btn btn-quiet btn-icon"
              aria-label={tt('common.close', '关闭')}
              onClick={close}
            >
              <Icon of={x} />
            </button>
          </div>
          {comments.length ? (
            <ul class="comments">
              {comments.map((comment, i) => (
                <Comment key={i} {...comment} />
              ))}
            </ul>
          ) : (
            <p class="soft">{word('sheetEmpty', '还没有评论，来抢沙发吧！')}</p>
          )}
          <div class="dock comment-field">
            <input id="commentText" class="input" placeholder={field} aria-label={field} autocomplete="off" />
            <button type="submit" class="btn">
              {word('sheetSend', '发送')}
            </button>
          </div>
        </form>,
        back,
      );
    }
    // The order matters: the opener must be noted before the focus moves, the field exists only
    // after `draw`, and a hidden element can't take the focus.
    opener = document.activeElement;
    draw();
    back.hidden = false;
    opens();
    byId('commentText').focus();
  };
}
