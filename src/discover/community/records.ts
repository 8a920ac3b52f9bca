/** What a reader writes and likes in the community. It stays on the device. */
import type { LearnerKey } from '@/lib/device/keys';
import {
  isRecord,
  readList,
  readRecord,
  type Store,
  safeStore,
  textOf,
  writeJson,
} from '@/lib/device/storage';

const postsKey = 'korv_community_posts' as LearnerKey<'laterFirst'>;
const likesKey = 'korv_community_likes' as LearnerKey<'laterLast'>;
const commentsKey = 'korv_community_comments' as LearnerKey<'laterAnswers'>;
const mostPosts = 30;

export type OwnPost = {
  author: string;
  sub: string;
  initial: string;
  avatarBg: string;
  title: string;
  text: string;
  likes: number;
  comments: number;
  ts: number;
};

/** A comment below a post that has a page of its own. */
export type PostComment = { n: string; t: string; c: string; like: number };
/** A comment in the sheet of a post without one. */
export type SheetComment = { name: string; avatar: string; text: string; time: string };

const countOf = (value: unknown) => (Number(value) > 0 ? Math.floor(Number(value)) : 0);

export const readPosts = (store = safeStore()): OwnPost[] =>
  readList(store, postsKey)
    .filter(isRecord)
    .map((post) => ({
      author: textOf(post['author']),
      sub: textOf(post['sub']),
      initial: textOf(post['initial']),
      avatarBg: textOf(post['avatarBg']),
      title: textOf(post['title']),
      text: textOf(post['text']),
      likes: countOf(post['likes']),
      comments: countOf(post['comments']),
      ts: countOf(post['ts']),
    }));

/** Keeps a new post before the others; tells whether the device has taken it. */
export const addPost = (post: OwnPost, store = safeStore()): boolean =>
  writeJson(store, postsKey, [post, ...readList(store, postsKey)].slice(0, mostPosts));

/** The beginning of its text names a post that has no page of its own. */
export const likeKeyOf = (text: string) => `text:${text.replace(/\n/g, '').slice(0, 12)}`;

export const isLiked = (key: string, store = safeStore()): boolean => readList(store, likesKey).includes(key);

/** Notes or forgets a like, beside those of other tabs. */
export function setLiked(key: string, liked: boolean, store = safeStore()): boolean {
  const others = readList(store, likesKey).filter((one) => one !== key);
  return writeJson(store, likesKey, liked ? [...others, key] : others);
}

const toPostComment = (comment: Record<string, unknown>): PostComment => ({
  n: textOf(comment['n']),
  t: textOf(comment['t']),
  c: textOf(comment['c']),
  like: countOf(comment['like']),
});

const toSheetComment = (comment: Record<string, unknown>): SheetComment => ({
  name: textOf(comment['name']),
  avatar: textOf(comment['avatar']),
  text: textOf(comment['text']),
  time: textOf(comment['time']),
});

function listUnder(key: string, store: Store | undefined): Record<string, unknown>[] | undefined {
  const all = readRecord(store, commentsKey);
  const list = Object.hasOwn(all, key) ? all[key] : undefined;
  return Array.isArray(list) ? list.filter(isRecord) : undefined;
}

/** The comments of a post, or none at all when nothing was ever written under it. */
export const postComments = (title: string, store = safeStore()) =>
  listUnder(title, store)?.map(toPostComment);
export const sheetComments = (key: string, store = safeStore()) =>
  listUnder(key, store)?.map(toSheetComment) ?? [];

/** Replaces the comments under a key. What other tabs have written under other keys stays. */
export const saveComments = (key: string, comments: (PostComment | SheetComment)[], store = safeStore()) =>
  writeJson(store, commentsKey, { ...readRecord(store, commentsKey), [key]: comments });
