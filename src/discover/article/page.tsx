/*
 * Renders the frame of an article page with its title, tag, source and body still empty. An inline
 * script in the head asks for the text early, and the script given by the caller fills the
 * elements later. That script finds them by id, so the ids here and in the screen have to change
 * together.
 */
import { Script } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';
import { DiscoverPage } from '../page';
import type { PictureName } from '../pictures';

type ArticlePageProps = {
  /** The branch of the page's texts. */
  texts: 'discover.articleDetail' | 'discover.universityDetail';
  picture: PictureName;
  /** The page that lists what is read here. */
  list: string;
  /**
   * The type admits only scripts below `/js/discover/`.
   */
  script: `/js/discover/${string}.js`;
};

/** The page of one article; its script fills it. */
export function ArticlePage({ texts, picture, list, script }: ArticlePageProps) {
  // For example, `docTitle` becomes `discover.universityDetail.docTitle`. The cast hides a missing
  // key from the compiler, so each name used below must exist in both branches.
  const text = (name: string) => `${texts}.${name}` as TextKey;
  return (
    <DiscoverPage
      title={text('docTitle')}
      description={text('pageDescription')}
      class="reading"
      css={['/css/article.css']}
      banner={{ title: text('bannerTitle'), sub: text('bannerSub'), picture, entry: true }}
      back={{ href: list, text: text('back') }}
      texts={['discover.articleDetail']}
      scripts={[script]}
      head={<Script of={{ inline: 'src/discover/article/ahead.inline.ts' }} />}
    >
      <div class="title-row">
        <h1 id="articleTitle" lang="zh-CN" />
        <div class="row">
          <span id="articleTag" class="badge badge-indigo" />
          <span id="articleSource" class="soft small" />
        </div>
        <button type="button" class="btn btn-secondary btn-small" id="btnFav" />
      </div>
      <p class="soft small" data-i18n="discover.discoverShared.simpleChinese" />
      <div id="article" />
    </DiscoverPage>
  );
}
