/*
 * Gives ArticlePage its texts, picture and script, with news.html as its list.
 */
import { ArticlePage } from '@/discover/article/page';

export default () => (
  <ArticlePage
    texts="discover.articleDetail"
    picture="papers"
    list="news.html"
    script="/js/discover/article-detail.js"
  />
);
