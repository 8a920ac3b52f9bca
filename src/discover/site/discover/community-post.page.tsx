/*
 * Lays out the page of one community post, with its comments and a form to add one. The card, the
 * number of comments and the list are empty in the markup, and community-post.js is loaded with
 * the page.
 */
import { DiscoverPage } from '@/discover/page';

/**
 * The comment field has no visible label, so its placeholder text serves as aria-label too. Its
 * maxLength holds back typing beyond 140 characters, but not a value set by a script.
 */
export default () => (
  <DiscoverPage
    title="discover.communityPost.docTitle"
    class="community"
    css={['/css/community.css']}
    banner={{
      title: 'discover.communityPost.bannerTitle',
      sub: 'discover.communityPost.bannerSub',
      picture: 'community-banner',
      entry: true,
    }}
    back={{ href: 'community.html', text: 'discover.communityPost.back' }}
    texts={['discover.communityPost']}
    scripts={['/js/discover/community-post.js']}
  >
    <article class="card post" id="postCard" />
    <p class="soft small" data-i18n="discover.communityPost.communityTip" />
    <section>
      <h2>
        <span data-i18n="discover.communityPost.comment" /> <span id="commentCount" class="soft" />
      </h2>
      <form id="commentForm" class="comment-field">
        <input
          id="commentText"
          class="input"
          maxLength={140}
          autocomplete="off"
          data-i18n-placeholder="discover.communityPost.commentPlaceholder"
          data-i18n-aria-label="discover.communityPost.commentPlaceholder"
        />
        <button type="submit" class="btn" data-i18n="discover.communityPost.send" />
      </form>
      <ul class="comments" id="comments" />
    </section>
  </DiscoverPage>
);
