import { Page } from '@/frame/page';

/** Tries the centres on sample questions. Its texts stand in Chinese and English. */
export default () => (
  <Page
    title="practice.mockTitle"
    lang="zh-CN"
    frame={false}
    oneLanguage
    css={['/css/learning.css', '/css/practice-center.css']}
    scripts={['/js/practice-engine.js']}
  >
    <main id="app" class="wrap wrap-narrow">
      <section class="stack">
        <header class="page-head">
          <h1>🎯 统一练习中心</h1>
        </header>
      </section>
    </main>
  </Page>
);
