/*
 * Lays out the community page: an editor, an empty place for own posts, then the sample posts, and
 * a hidden dialog. The sample posts are written into the markup from posts, with their words left
 * as text keys, while the Chinese texts are imported only to make like keys.
 */
import chinese from 'chinese:discover.comm';
import { postHref, posts } from '@/discover/community/posts';
import { likeKeyOf } from '@/discover/community/records';
import { PostCard } from '@/discover/community/view';
import { DiscoverPage } from '@/discover/page';
import type { TextKey } from '@/lib/text-key';

export default () => (
  <DiscoverPage
    title="discover.community.pageTitle"
    class="community"
    css={['/css/community.css']}
    banner={{ title: 'discover.community.h1', sub: 'discover.community.bannerSub', emoji: '🌐' }}
    scripts={['/js/discover/community.js']}
  >
    <section class="card editor">
      <textarea
        id="postText"
        class="input"
        rows={3}
        data-i18n-placeholder="discover.community.postPlaceholder"
        data-i18n-aria-label="discover.community.postPlaceholder"
      />
      <p class="soft small" data-i18n="discover.community.postHint" />
      <button type="button" class="btn" id="btnPublish" data-i18n="discover.community.btnPublish" />
    </section>
    <section id="postList">
      <div id="ownPosts" />
      {posts.map(({ title, prefix, avatar, bg, likes, listed, linked }) => {
        // The key is put together from the prefix, so the cast hides a misspelt one from the
        // compiler.
        const text = (name: string) => <span data-i18n={`discover.comm.${prefix}${name}` as TextKey} />;
        // Only a linked post has an address, and with it a title. Its address is also its like
        // key; another post takes its key from its Chinese body, so rewording that body can change
        // the key.
        const href = linked ? postHref(title) : undefined;
        return (
          <PostCard
            key={prefix}
            likeKey={href ?? likeKeyOf(chinese[`${prefix}b`]!)}
            avatar={avatar}
            bg={bg}
            author={text('u')}
            sub={text('m')}
            title={href && text('t')}
            href={href}
            text={text('b')}
            likes={likes}
            comments={listed}
            share={<span data-i18n="discover.community.share" />}
          />
        );
      })}
    </section>
    <div
      id="commentBack"
      class="sheet-back"
      role="dialog"
      aria-modal="true"
      aria-labelledby="commentTitle"
      hidden
    />
  </DiscoverPage>
);
