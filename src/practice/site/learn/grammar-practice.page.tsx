import arrow from 'icon:lucide/arrow-left';
import { Page } from '@/frame/page';
import { Icon } from '@/ui/icon';

/** In Chinese, with the explanation in French and English as well. */
export default () => (
  <Page
    title="learn.grammarfill.docTitle"
    lang="zh-CN"
    frame={false}
    oneLanguage
    css={['/css/learning.css', '/css/study.css', '/css/grammar.css']}
    scripts={['/js/grammar-practice.js']}
  >
    <header class="title-bar">
      <div>
        <a class="btn btn-quiet btn-icon" href="grammar-list.html" aria-label="返回语法点列表">
          <Icon of={arrow} />
        </a>
        <h1>语法点练习</h1>
      </div>
    </header>
    <main id="contentArea" class="st-main">
      加载中...
    </main>
  </Page>
);
