/*
 * Shows one sample post, chosen by the title in the address, with its likes, sharing and comments.
 * The texts come from the language files by the post's prefix, while likes and comments live on
 * the device. Each action reads the stored state, writes the new one and renders again only if the
 * write succeeded. A change of language or a return to the page draws everything afresh.
 */
import chinese from 'chinese:discover.communityPost';
import { render } from 'preact';
import { nameWindow } from '@/i18n/window-title';
import { byId } from '@/lib/page/by-id';
import { copy } from '@/lib/page/copy';
import { whenBack } from '@/lib/page/when-back';
import type { TextBelow } from '@/lib/text-key';
import { tellNotKept } from '../not-kept';
import { titleFrom } from '../title';
import { counted, say, tt } from '../tt';
import { posts } from './posts';
import { isLiked, type PostComment, postComments, saveComments, setLiked } from './records';
import { Author } from './view';

/**
 * Unless told otherwise, falls back to the Chinese text of the same name, and to nothing if there
 * is none.
 */
const word = (name: TextBelow<'discover.communityPost'>, fallback = chinese[name] ?? '') =>
  tt(`discover.communityPost.${name}`, fallback);
const own = counted('discover.communityPost', chinese);
const tell = (text: string) => window.showToast?.(text);

/** Shows the post that the address names, with its comments. */
export function startPost(): void {
  const title = titleFrom(location.search, posts[0].title);
  const post = posts.find((one) => one.title === title) ?? posts[0];
  const likeKey = `post|${title}`;
  /** Comments whose like button is pressed; the device doesn't keep which. */
  const pressed = new Set<number>();

  const field = (name: string) => say(own(`${post.prefix}_${name}`));
  // The numbers in `post.comments` are likes, and their places name the texts: for `p1`, [3, 7, 4]
  // makes three comments, the second from `p1_c2_n`, `p1_c2_t` and `p1_c2_c` with 7 likes. They
  // are made in Chinese whatever the language, since `renderComments` recognizes them by the
  // Chinese name.
  const seeds = () =>
    post.comments.map((like, i): PostComment => {
      const said = (part: string) => chinese[`${post.prefix}_c${i + 1}_${part}`]!;
      return { n: said('n'), t: said('t'), c: said('c'), like };
    });
  // A stored list wins even when it is empty; the seeds stand in only when nothing is stored under
  // the title.
  const comments = () => postComments(title) ?? seeds();

  function renderPost(): void {
    const liked = isLiked(likeKey);
    const author = field('author');
    // Only the part of the author's line before the first `·` goes into the window title.
    nameWindow(`${author.split('·')[0]!.trim()}${word('suffix')}— KorvaNest 社区`);
    render(
      <>
        <Author avatar={post.avatar} bg={post.bg} author={author} sub={field('sub')} />
        <h1>{field('title')}</h1>
        <div class="post-text">
          {['text', ...Array.from({ length: post.extra }, (_, i) => `e${i + 1}`)].map((name) => (
            <p key={name}>{field(name)}</p>
          ))}
        </div>
        <div class="post-acts">
          <button type="button" class="btn btn-quiet btn-small" aria-pressed={liked} onClick={like}>
            👍 <span>{post.likes + Number(liked)}</span>
          </button>
          <button type="button" class="btn btn-quiet btn-small" onClick={share}>
            {word('share')}
          </button>
        </div>
      </>,
      byId('postCard'),
    );
  }

  function renderComments(): void {
    const all = comments();
    byId('commentCount').textContent = String(all.length);
    render(
      all.length ? (
        all.map((comment, i) => {
          /** The comments it begins with are known in every language. */
          const said = (part: 'n' | 't' | 'c') =>
            comment.n === chinese[`${post.prefix}_c${i + 1}_n`] ? field(`c${i + 1}_${part}`) : comment[part];
          return (
            <li key={i} class="comment">
              <span class="person-face" aria-hidden="true">
                {[...comment.n][0] ?? 'U'}
              </span>
              <div>
                <strong>{said('n')}</strong> <small>{said('t')}</small>
                <p>{said('c')}</p>
              </div>
              <button
                type="button"
                class="btn btn-quiet btn-small"
                aria-pressed={pressed.has(i)}
                onClick={() => likeComment(i)}
              >
                👍 <span>{comment.like}</span>
              </button>
            </li>
          );
        })
      ) : (
        <li class="soft">{word('emptyComments')}</li>
      ),
      byId('comments'),
    );
  }

  // Another tab may have changed the list meanwhile, so the pressed places are forgotten before it
  // is read again. The counts stay, as they are stored.
  function draw(): void {
    pressed.clear();
    renderPost();
    renderComments();
  }

  // Goes by the device, not by the button. The number is the sample's own plus one for the reader:
  // 128 becomes 129, and 128 again when the like is taken back.
  function like(): void {
    const liked = !isLiked(likeKey);
    if (!setLiked(likeKey, liked)) return void tellNotKept();
    renderPost();
    tell(word(liked ? 'toastLike' : 'toastUnlike'));
  }

  async function share(): Promise<void> {
    const copied = await copy(location.href);
    // The message for a failed copy is shared with the list page, hence the full key instead of
    // `word`.
    tell(
      copied ? word('toastShare') : tt('discover.community.toastNoCopy', '没有复制成功，请从地址栏复制。'),
    );
  }

  function likeComment(place: number): void {
    // Reads the list afresh, so the change is made to what is stored now; the place may no longer
    // exist there.
    const all = comments();
    const comment = all[place];
    if (!comment) return;
    const less = pressed.has(place);
    // A first press turns 3 into 4 and a second one back into 3; the count never falls below 0.
    comment.like = Math.max(0, comment.like + (less ? -1 : 1));
    if (!saveComments(title, all)) return void tellNotKept();
    // Noted only after saving, so that button and stored count can't disagree when the device
    // refuses.
    if (less) pressed.delete(place);
    else pressed.add(place);
    renderComments();
  }

  function addComment(event: Event): void {
    event.preventDefault();
    const input = byId<HTMLInputElement>('commentText');
    const text = input.value.trim();
    if (!text) return void tell(word('toastCommentEmpty'));
    // Name and time are stored in the language of the moment and stay in it, unlike those of the
    // first comments.
    const comment = { n: word('meName'), t: word('timeJust'), c: text, like: 0 };
    // Puts the new comment after the full current list, because saving replaces everything under
    // the title.
    if (!saveComments(title, [...comments(), comment])) return void tellNotKept();
    input.value = '';
    pressed.clear();
    renderComments();
    tell(word('toastCommentOk'));
  }

  // On a first visit the seeds are stored as the beginning of the conversation. If that fails
  // nothing is said, as `comments()` falls back to them anyway.
  if (!postComments(title)) saveComments(title, seeds());
  byId('commentForm').addEventListener('submit', addComment);
  draw();
  document.addEventListener('korva:locale-changed', draw);
  whenBack(draw);
}
