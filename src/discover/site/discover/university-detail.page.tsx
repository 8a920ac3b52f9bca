/*
 * Renders the university detail page from the shared article layout and its script.
 */
import { ArticlePage } from '@/discover/article/page';

export default () => (
  <ArticlePage
    texts="discover.universityDetail"
    picture="campus"
    list="universities.html"
    script="/js/discover/university-detail.js"
  />
);
