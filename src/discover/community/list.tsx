/*
 * Runs the community list, where the reader's own posts come from the device and are rendered into
 * `#ownPosts`, while the sample posts are already in the page. A single click listener serves both
 * kinds. Changes are written to the device first and shown only if it took them; own posts are
 * then drawn again from what is stored.
 */
import { render } from 'preact';
import { dateInWords } from '@/i18n/date';
import { byId } from '@/lib/page/by-id';
import { copy } from '@/lib/page/copy';
import type { TextBelow } from '@/lib/text-key';
import { tellNotKept } from '../not-kept';
import { tt } from '../tt';
import { addPost, isLiked, likeKeyOf, type OwnPost, readPosts, setLiked, sheetComments } from './records';
import { commentSheet } from './sheet';
import { PostCard } from './view';

const word = (name: TextBelow<'discover.community'>, fallback: string) =>
  tt(`discover.community.${name}`, fallback);
const background = 'linear-gradient(135deg,#4336B8,#7A5CF0)';

/** All posts without a page share one conversation, but for the reader's own. */
const commentsOf = (card: HTMLElement) => (card.dataset['own'] ? `帖子|${card.dataset['own']}` : '帖子');

/** So long a post was written "just now". */
const hour = 3600_000;
/**
 * `sub` was stored when the post was written, so it can only stand for a while: after 59 minutes
 * it still shows, after 61 the date does.
 */
const whenOf = ({ sub, ts }: OwnPost) => (Date.now() - ts < hour ? sub : dateInWords(new Date(ts)));

/** Shows the reader's own posts above the samples, and makes the buttons of all of them work. */
export function startCommunity(): void {
  const list = byId('postList');
  const own = byId('ownPosts');
  const field = byId<HTMLTextAreaElement>('postText');

  function makePostCard(post: OwnPost) {
    const likeKey = likeKeyOf(post.text);
    // This key must match what `commentsOf` builds from `data-own`, or the count and the sheet
    // would speak of different comments. With none stored, the number kept in the post is shown.
    const said = sheetComments(`帖子|${post.ts}`).length;
    return (
      <div key={post.ts} data-own={post.ts}>
        <PostCard
          likeKey={likeKey}
          avatar={post.initial}
          bg={post.avatarBg || background}
          author={post.author}
          sub={whenOf(post)}
          text={post.text}
          likes={post.likes}
          liked={isLiked(likeKey)}
          counts
          comments={said || post.comments}
          share={word('share', '↗ 分享')}
        />
      </div>
    );
  }
  // Reads the device anew each time, so likes, new posts and comments show up without any copy
  // held here.
  const drawOwn = () => render(readPosts().map(makePostCard), own);

  function publish(): void {
    const text = field.value.trim();
    if (!text) {
      window.showToast?.(word('toastEmpty', '请先输入想分享的内容'));
      return;
    }
    const me = word('me', '我');
    // `ts` is more than a date: it also serves as render key, as `data-own` and as part of the key
    // for the post's comments.
    const kept = addPost({
      author: `${me}${word('user', ' · KorvaNest 用户')}`,
      sub: word('justNow', '刚刚发布'),
      initial: me,
      avatarBg: background,
      title: '',
      text,
      likes: 1,
      comments: 0,
      ts: Date.now(),
    });
    // Leaves before the field is emptied, so that a post the device refused isn't lost.
    if (!kept) return void tellNotKept();
    field.value = '';
    drawOwn();
    window.showToast?.(word('toastPosted', '✅ 发布成功'));
  }

  function like(card: HTMLElement, button: HTMLElement): void {
    // The button shows the present state, so the wish is its opposite.
    const liked = button.getAttribute('aria-pressed') !== 'true';
    if (!setLiked(card.dataset['like']!, liked)) return void tellNotKept();
    button.setAttribute('aria-pressed', String(liked));
    // A card with `data-likes` also shows a number, which must be worked out again. For the others
    // the attribute set above is enough.
    if (card.dataset['likes']) drawOwn();
    window.showToast?.(liked ? word('toastLiked', '👍 感谢你的点赞') : word('toastUnliked', '已取消点赞'));
  }

  // A card without a title link passes undefined, and so shares the path of this page, without
  // query or hash.
  async function share(href = location.pathname): Promise<void> {
    const copied = await copy(new URL(href, location.href).href);
    window.showToast?.(
      copied
        ? word('toastShareLink', '已复制分享链接')
        : word('toastNoCopy', '没有复制成功，请从地址栏复制。'),
    );
  }
  const openCommentBox = commentSheet(drawOwn);

  // Listening on the list means that cards drawn later need no listeners of their own.
  list.addEventListener('click', ({ target }) => {
    const button = (target as Element).closest<HTMLElement>('[data-do]');
    const card = button?.closest<HTMLElement>('.post');
    if (!button || !card) return;
    const href = card.querySelector<HTMLAnchorElement>('h3 > a')?.href;
    if (button.dataset['do'] === 'like') like(card, button);
    else if (button.dataset['do'] === 'share') void share(href);
    else if (href) location.assign(href);
    else openCommentBox(commentsOf(card.parentElement!));
  });
  byId('btnPublish').addEventListener('click', publish);

  drawOwn();
  document.addEventListener('korva:locale-changed', drawOwn);
  // Sample cards aren't rendered here, so their stored likes are marked once by hand. Own posts
  // get theirs in `makePostCard`.
  for (const card of list.querySelectorAll<HTMLElement>('[data-like]:not([data-likes])'))
    card
      .querySelector('[data-do="like"]')!
      .setAttribute('aria-pressed', String(isLiked(card.dataset['like']!)));
}
