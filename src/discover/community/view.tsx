import type { ComponentChild } from 'preact';

type PostProps = {
  /** Under which the device keeps the reader's like. */
  likeKey: string;
  avatar: string;
  bg: string;
  author: ComponentChild;
  sub: ComponentChild;
  title?: ComponentChild;
  /** The page of the post, where it has one. */
  href?: string;
  text: ComponentChild;
  likes: number;
  liked?: boolean;
  /** The reader's own like counts. */
  counts?: boolean;
  comments: number;
  share: ComponentChild;
};

/** A post of the list. Its buttons say by `data-do` what they do. */
export const PostCard = (post: PostProps) => (
  <article class="card post" data-like={post.likeKey} data-likes={post.counts ? post.likes : undefined}>
    <Author {...post} />
    {post.title && (
      <h3>
        <a href={post.href}>{post.title}</a>
      </h3>
    )}
    <p class="post-text">{post.text}</p>
    <div class="post-acts">
      <button type="button" class="btn btn-quiet btn-small" data-do="like" aria-pressed={!!post.liked}>
        👍 <span>{post.likes + (post.counts && post.liked ? 1 : 0)}</span>
      </button>
      <button type="button" class="btn btn-quiet btn-small" data-do="comment">
        💬 <span>{post.comments}</span>
      </button>
      <button type="button" class="btn btn-quiet btn-small" data-do="share">
        {post.share}
      </button>
    </div>
  </article>
);

type AuthorProps = Pick<PostProps, 'avatar' | 'bg' | 'author' | 'sub'>;

export const Author = ({ avatar, bg, author, sub }: AuthorProps) => (
  <div class="person">
    <span class="person-face post-face" style={{ background: bg }} aria-hidden="true">
      {avatar}
    </span>
    <div>
      <strong>{author}</strong>
      <span>{sub}</span>
    </div>
  </div>
);
